const PARAM = 'link';

/**
 * In a browser the link is given in the address: `?link=trivelon://weight`. It is taken out of the
 * address, so that a reload doesn't open it again.
 */
export async function getLaunchUrl(): Promise<string | null> {
  const address = new URL(location.href);
  const link = address.searchParams.get(PARAM);
  if (link === null) return null;
  address.searchParams.delete(PARAM);
  history.replaceState(history.state, '', address);
  return link;
}
