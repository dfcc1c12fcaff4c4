import { fileURLToPath } from 'node:url';
import serveStatic from 'serve-static';

const VIDEO_PATH = /\/yoga\/(ex_[1-4]|warm[-_]up|cool[-_]down)\.mp4$/;
const sendFile = serveStatic(fileURLToPath(new URL('videos/', import.meta.url)));

/**
 * Serves the yoga videos. At `YOGA_ALT_MEDIA_URL`, "warm-up" and "cool-down" have an underscore.
 * @returns {boolean}
 */
export function handleVideoRequest(req, res) {
  const [, name] = VIDEO_PATH.exec(req.url.split('?')[0]) ?? [];
  if (!name) return false;
  req.url = `/${name.startsWith('ex') ? name : name.replace('_', '-')}.mp4`;
  sendFile(req, res, () => res.writeHead(404).end());
  return true;
}
