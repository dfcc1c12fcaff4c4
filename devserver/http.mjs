const LARGEST_BODY = 20e6;

export function send(res, status, type, body) {
  res.writeHead(status, { 'Content-Type': `${type}; charset=utf-8`, 'Cache-Control': 'no-store' });
  res.end(body);
}

export const sendJson = (res, status, value) =>
  send(res, status, 'application/json', JSON.stringify(value));

/** The JSON object in a request or an answer, or nothing when it has none or is larger than `most` bytes. */
export async function readJson(req, most = LARGEST_BODY) {
  const parts = [];
  let size = 0;
  for await (const part of req) {
    size += part.length;
    if (size > most) return undefined;
    parts.push(part);
  }
  try {
    const value = JSON.parse(Buffer.concat(parts).toString('utf8'));
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}

/** The token with which somebody signed in asks. */
export const bearerOf = ({ headers }) => /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1];
