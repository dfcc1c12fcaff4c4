import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';

const VIDEO_PATH = /\/yoga\/(ex_[1-4]|warm[-_]up|cool[-_]down)\.mp4$/;
const folder = fileURLToPath(new URL('videos/', import.meta.url));

/** Parses `bytes=from-to`, `bytes=from-` and `bytes=-count`. */
export function readRange(header, size) {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return undefined;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return { start, end };
}

/** Supports range requests, which players use for seeking. */
export async function sendVideo(req, res, path, cacheControl = 'no-cache') {
  const { size } = await stat(path);
  const range = readRange(req.headers.range, size);
  if (range && range.start > range.end) {
    return res.writeHead(416, { 'Content-Range': `bytes */${size}` }).end();
  }
  const { start, end } = range ?? { start: 0, end: size - 1 };
  res.writeHead(range ? 206 : 200, {
    'Content-Type': 'video/mp4',
    'Content-Length': end - start + 1,
    'Accept-Ranges': 'bytes',
    'Cache-Control': cacheControl,
    ...(range && { 'Content-Range': `bytes ${start}-${end}/${size}` }),
  });
  if (req.method === 'HEAD') return res.end();
  const file = createReadStream(path, { start, end });
  // Players close the connection when they seek.
  res.on('close', () => file.destroy());
  file.on('error', () => res.destroy());
  return file.pipe(res);
}

/**
 * Serves the yoga videos. At `YOGA_ALT_MEDIA_URL`, "warm-up" and "cool-down" have an underscore.
 * @returns {false | Promise<true>}
 */
export function handleVideoRequest(req, res) {
  const [, name] = VIDEO_PATH.exec(req.url.split('?')[0]) ?? [];
  if (!name) return false;
  const file = name.startsWith('ex') ? name : name.replace('_', '-');
  return sendVideo(req, res, `${folder}${file}.mp4`)
    .catch(() => res.writeHead(404).end())
    .then(() => true);
}
