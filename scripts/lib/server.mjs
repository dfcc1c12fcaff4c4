import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname } from 'node:path';
import { constants } from 'node:zlib';
import compression from 'compression';
import serveStatic from 'serve-static';
import { createDevServer } from '../../devserver/devServer.mjs';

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
    // Firefox loads downloads in the frame that starts them.
    "frame-src 'self' blob:",
    "object-src 'none'",
    "base-uri 'none'",
    "frame-ancestors 'self'",
  ].join('; ');
}

function setHeaders(res, path) {
  res.setHeader('X-Content-Type-Options', 'nosniff');
  // Names of bundled files contain a hash, except for the page itself.
  if (extname(path) !== '.html') return;
  res.setHeader('Cache-Control', 'no-cache');
  res.setHeader('Content-Security-Policy', createSecurityPolicy(readFileSync(path, 'utf8')));
}

/**
 * Returns a request handler for the browser app and the local back end. `upstreams` are the real
 * services that the back end may call.
 */
export function createRequestHandler({ folder, upstreams }) {
  const handleApiRequest = createDevServer(upstreams);
  const compress = compression({ brotli: { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } } });
  const sendFile = serveStatic(folder, {
    immutable: true,
    maxAge: '1y',
    redirect: false,
    setHeaders,
  });
  const sendNotFound = res => res.writeHead(404).end();

  return async (req, res) => {
    if (await handleApiRequest(req, res)) return;
    try {
      compress(req, res, () =>
        sendFile(req, res, () => {
          if (extname(req.url.split('?')[0])) return sendNotFound(res);
          // The app's own routes
          req.url = '/';
          return sendFile(req, res, () => sendNotFound(res));
        }),
      );
    } catch {
      // `serve-static` throws if the URL is invalid.
      res.writeHead(400).end();
    }
  };
}

/** Rejects if the port is in use. By default, uses any free port. */
export async function listen(handleRequest, port = 0) {
  const server = createServer(handleRequest);
  await new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  return { address: `http://localhost:${server.address().port}`, close: () => server.close() };
}

export const serve = ({ port, ...settings }) => listen(createRequestHandler(settings), port);
