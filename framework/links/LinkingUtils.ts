import { reportError } from '@/platform/errors/errors';
import { canOpenLink, openLink } from '@/platform/launch/links';

async function open(url: string) {
  if (!(await canOpenLink(url))) throw new Error(`Trying to open an unsupported url ${url}`);
  await openLink(url);
}

export const LinkingUtils = {
  /** Opens an external link or one of the app's deep links. Errors are reported. */
  openUrl(url: string): void {
    open(url.trim()).catch(error => reportError(error));
  },
};
