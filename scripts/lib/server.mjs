import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { createDevServer } from '../../devserver/devServer.mjs';
import { sendVideo } from '../../devserver/videos.mjs';

const CONTENT_TYPES = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/**
 * Creates the page's content security policy. Allows https, since builds with API keys connect to
 * external services, and prevents clickjacking by blocking frames on other sites.
 */
function createSecurityPolicy(page) {
  const inline = [...page.matchAll(/<script>([^]*?)<\/script>/g)].map(
    ([, code]) => `'sha256-${createHash('sha256').update(code).digest('base64')}'`,
  );
  return [
    "default-src 'self'",
    `script-src 'self' 'wasm-unsafe-eval' ${inline.join(' ')}`,
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' blob: data: https:",
    "media-src 'self' blob: data: https:",
    "font-src 'self' data:",
    "connect-src 'self' blob: data: https:",
    "object-src 'none'",
    "base-uri 'none'",
    "frame-ancestors 'self'",
  ].join('; ');
}

const COMPRESSIBLE_TYPES = new Set([
  '.css',
  '.html',
  '.js',
  '.json',
  '.map',
  '.svg',
  '.ttf',
  '.wasm',
]);
const encoders = {
  br: body => promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
};

/**
 * Serves the browser app and the local back end from one origin. `upstreams` are the real services
 * that the back end may call.
 */
export async function serve({ folder, port = 0, upstreams }) {
  const compressedFiles = new Map();

  async function readCompressed(path, encoding) {
    const { mtimeMs } = await stat(path);
    const key = `${encoding} ${mtimeMs} ${path}`;
    if (!compressedFiles.has(key))
      compressedFiles.set(key, readFile(path).then(encoders[encoding]));
    return compressedFiles.get(key);
  }

  async function sendFile(req, res, path) {
    const extension = extname(path);
    // Names of bundled files contain a hash, except for the page itself.
    const cacheControl = extension === '.html' ? 'no-cache' : 'public, max-age=31536000, immutable';
    if (extension === '.mp4') return sendVideo(req, res, path, cacheControl);
    const accepted = String(req.headers['accept-encoding'] ?? '');
    const encoding = COMPRESSIBLE_TYPES.has(extension)
      ? ['br', 'gzip'].find(name => accepted.includes(name))
      : undefined;
    const body = await (encoding ? readCompressed(path, encoding) : readFile(path));
    res.writeHead(200, {
      'Content-Type': CONTENT_TYPES[extension] ?? 'application/octet-stream',
      'Cache-Control': cacheControl,
      'X-Content-Type-Options': 'nosniff',
      ...(extension === '.html' && {
        'Content-Security-Policy': createSecurityPolicy(await readFile(path, 'utf8')),
      }),
      ...(encoding && { 'Content-Encoding': encoding, Vary: 'Accept-Encoding' }),
    });
    res.end(req.method === 'HEAD' ? undefined : body);
  }

  async function handleRequest(req, res) {
    if (await handleApiRequest(req, res)) return;
    const { pathname } = new URL(req.url, 'http://localhost');
    const path = normalize(join(folder, decodeURIComponent(pathname)));
    const isInside = path.startsWith(normalize(folder + sep));
    const isFile = isInside && (await stat(path).catch(() => undefined))?.isFile();
    if (isFile) return sendFile(req, res, path);
    if (extname(pathname)) return res.writeHead(404).end();
    return sendFile(req, res, join(folder, 'index.html'));
  }

  const server = createServer((req, res) => {
    handleRequest(req, res).catch(error => {
      if (!res.headersSent) res.writeHead(error instanceof URIError ? 400 : 500);
      res.end();
    });
  });
  await new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  // Created after the port is bound, because it connects to the vision model immediately.
  const handleApiRequest = createDevServer(upstreams);
  return { address: `http://localhost:${server.address().port}`, close: () => server.close() };
}
