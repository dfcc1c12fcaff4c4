const MAX_BODY_BYTES = 20e6;

export function send(res, status, type, body) {
  res.writeHead(status, { 'Content-Type': `${type}; charset=utf-8`, 'Cache-Control': 'no-store' });
  res.end(body);
}

export const sendJson = (res, status, value) =>
  send(res, status, 'application/json', JSON.stringify(value));

/** The text of a request or an answer, or nothing when it is larger than `most` bytes. */
export async function readText(stream, most) {
  const parts = [];
  let size = 0;
  for await (const part of stream) {
    size += part.length;
    if (size > most) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts).toString('utf8');
}

/** The JSON object in a request or an answer, or nothing when it has none or is too large. */
export async function readJson(stream, most = MAX_BODY_BYTES) {
  try {
    const value = JSON.parse((await readText(stream, most)) ?? '');
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch (error) {
    if (error instanceof SyntaxError) return undefined;
    throw error;
  }
}

/** The token with which somebody signed in asks. */
export const bearerOf = ({ headers }) => /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1];
