import { settings } from '@/platform/settings';

const REMOVED = '[removed]';

const SECRET_NAME = '(?:[a-z]+_)?token|api[-_]?key|secret|password';
const SECRET_FIELD = /token|secret|password|e-?mail|api[-_]?key|authorization|nonce/i;

const PATTERNS: [RegExp, string][] = [
  [/[\w.+-]+(?:@|%40)[\w-]+(?:\.[\w-]+)+/gi, REMOVED],
  [/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, REMOVED],
  [/\b(Bearer\s+)[\w.~+/=-]+/gi, `$1${REMOVED}`],
  [new RegExp(`((?:${SECRET_NAME})=)[^&#\\s"']+`, 'gi'), `$1${REMOVED}`],
  [new RegExp(`("(?:${SECRET_NAME})"\\s*:\\s*")[^"]+`, 'gi'), `$1${REMOVED}`],
  [/([?&#]code=)[^&#\s"']+/gi, `$1${REMOVED}`],
];

const configuredKeys = Object.entries(settings).flatMap(([name, value]) =>
  name.endsWith('_KEY') && typeof value === 'string' && value ? [value] : [],
);

/** The text without keys, tokens and e-mail addresses, fit for logs and outside services. */
export function redact(text: string): string {
  const withoutKeys = configuredKeys.reduce((left, key) => left.replaceAll(key, REMOVED), text);
  return PATTERNS.reduce((left, [secret, instead]) => left.replace(secret, instead), withoutKeys);
}

/** A copy in which every text is redacted, and every field named like a secret is emptied. */
export function redactFields(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return redact(value);
  if (typeof value !== 'object' || value === null) return value;
  if (depth > 6) return '…';
  // Dates and the like become what they are in JSON.
  if ('toJSON' in value && typeof value.toJSON === 'function') return redactFields(value.toJSON());
  if (Array.isArray(value)) return value.map(item => redactFields(item, depth + 1));

  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      SECRET_FIELD.test(name) && typeof field === 'string' && field
        ? REMOVED
        : redactFields(field, depth + 1),
    ]),
  );
}
