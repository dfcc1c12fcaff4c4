const PARAM = 'link';

/**
 * Deep links are passed as a query parameter, e.g. `?link=trivelon://weight`. It is removed from
 * the address, so that a reload doesn't open the link again.
 */
export async function getLaunchUrl(): Promise<string | null> {
  const address = new URL(location.href);
  const link = address.searchParams.get(PARAM);
  if (link === null) return null;
  address.searchParams.delete(PARAM);
  history.replaceState(history.state, '', address);
  return link;
}
