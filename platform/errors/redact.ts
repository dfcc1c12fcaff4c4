import { settings } from '@/platform/settings';

const REMOVED = '[removed]';

/** Names of object fields with secret values. */
const SECRET_FIELD = /token|secret|password|e-?mail|api[-_]?key|authorization|nonce/i;

/** End of secret names inside texts, in camelCase and snake_case. */
const SECRET_NAME = '(?:token|secret|password|api[-_]?key)';

/** Matches a character or its percent-encoded form, which is encoded repeatedly in nested links. */
const orEncoded = (character: string, code: string) => `(?:${character}|%(?:25)*${code})`;
const EQUALS = orEncoded('=', '3D');
const VALUE = `(?:(?!${orEncoded('[&#\\s"\']', '2[36]')}).)+`;
const PARAMETER_START = orEncoded('[?&#]', '(?:3F|2[36])');

// Each pattern starts at a word boundary or with a fixed word, to be fast on long texts.
const PATTERNS: [RegExp, string][] = [
  [
    new RegExp(`(?<![\\w.+-])[\\w.+-]+${orEncoded('@', '40')}[\\w-]+(?:\\.[\\w-]+)+`, 'gi'),
    REMOVED,
  ],
  // JSON Web Tokens
  [/(?<![\w-])eyJ[\w-]+\.[\w-]+\.[\w-]*/g, REMOVED],
  [/\b(Bearer\s+)[\w.~+/=-]+/gi, `$1${REMOVED}`],
  [new RegExp(`(${SECRET_NAME}${EQUALS})${VALUE}`, 'gi'), `$1${REMOVED}`],
  // In nested JSON, a value ends at a quote with as many backslashes as the first.
  [
    new RegExp(`(${SECRET_NAME}(\\\\*)"\\s*:\\s*\\2")(?!\\2")[^]*?(?=(?<!\\\\)\\2"|$)`, 'gi'),
    `$1${REMOVED}`,
  ],
  [new RegExp(`(${PARAMETER_START}code${EQUALS})${VALUE}`, 'gi'), `$1${REMOVED}`],
];

const configuredKeys = Object.entries(settings).flatMap(([name, value]) =>
  name.endsWith('_KEY') && typeof value === 'string' && value ? [value] : [],
);

/** Removes API keys, tokens and e-mail addresses, for logs and external services. */
export function redact(text: string): string {
  const withoutKeys = configuredKeys.reduce((result, key) => result.replaceAll(key, REMOVED), text);
  return PATTERNS.reduce(
    (result, [secret, replacement]) => result.replace(secret, replacement),
    withoutKeys,
  );
}

/** Returns a copy with all strings redacted and the values of fields with secret names removed. */
export function redactFields(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return redact(value);
  if (typeof value !== 'object' || value === null) return value;
  if (depth > 6) return '…';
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
