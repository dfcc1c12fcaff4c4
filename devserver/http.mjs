const MAX_BODY_BYTES = 20e6;

export function send(res, status, type, body) {
  res.writeHead(status, { 'Content-Type': `${type}; charset=utf-8`, 'Cache-Control': 'no-store' });
  res.end(body);
}

export const sendJson = (res, status, value) =>
  send(res, status, 'application/json', JSON.stringify(value));

export const sendError = (res, status, errorMessage) =>
  sendJson(res, status, { error: true, errorMessage });

/** Resolves to undefined if the body is larger than `maxBytes`. */
export async function readText(stream, maxBytes) {
  const parts = [];
  let size = 0;
  for await (const part of stream) {
    size += part.length;
    if (size > maxBytes) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts).toString('utf8');
}

/** Resolves to undefined if the body isn't a JSON object or is too large. */
export async function readJson(stream, maxBytes = MAX_BODY_BYTES) {
  try {
    const value = JSON.parse((await readText(stream, maxBytes)) ?? '');
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch (error) {
    if (error instanceof SyntaxError) return undefined;
    throw error;
  }
}

export const getBearerToken = ({ headers }) =>
  /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1];
