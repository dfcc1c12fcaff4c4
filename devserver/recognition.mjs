import { isIP } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { HANDLERS, RecognitionError } from './recognitionHandlers.mjs';
import { createAccounts } from './accounts.mjs';
import { extractConfirmedMeal } from './confirmedMeal.mjs';
import { getBearerToken, readJson, send, sendError, sendJson } from './http.mjs';
import { corruptResponse } from './corruptResponse.mjs';
import { detectLanguage } from './phraseMatcher.mjs';

const API_PATH = '/dovu/api/v1/';
const BEHAVIOUR_PATH = '/dev/behaviour';
const LOCAL_ORIGIN = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** How a response is sent, by the field `answer` of the behaviour. */
const RESPONSE_MODES = {
  normal: (res, body) => sendJson(res, 200, body),
  fenced: (res, body) =>
    send(res, 200, 'text/plain', `\`\`\`json\n${JSON.stringify(body)}\n\`\`\``),
  failed: res => sendJson(res, 200, { error: true, errorMessage: 'Told to fail.' }),
  status500: res => sendJson(res, 500, { error: 'Told to answer 500.' }),
  dropped: res => res.socket.destroy(),
  html: res => send(res, 200, 'text/html', '<!doctype html><title>Bad gateway</title>'),
  empty: res => send(res, 200, 'application/json', ''),
  truncated: (res, body) => {
    const text = JSON.stringify(body);
    send(res, 200, 'application/json', text.slice(0, text.length / 2));
  },
  malformed: (res, body, seed) => sendJson(res, 200, corruptResponse(body, seed)),
};

const DEFAULT_BEHAVIOUR = { answer: 'normal', delayMs: 0, seed: 1, times: null, endpoint: null };

function allowLocalPages(req, res) {
  const { origin } = req.headers;
  if (!origin || !LOCAL_ORIGIN.test(origin)) return;
  res.setHeader('Access-Control-Allow-Origin', origin);
  res.setHeader('Access-Control-Allow-Methods', 'GET, POST, DELETE, OPTIONS');
  res.setHeader('Access-Control-Allow-Headers', 'Authorization, Content-Type, X-Api-Key');
  res.setHeader('Vary', 'Origin');
}

/**
 * Whether the request comes from the server's own page, or from no page, as in tests. Checking the
 * host prevents DNS rebinding.
 */
function isSameOrigin({ headers: { origin, host } }) {
  const serverOrigin = `http://${host}`;
  return LOCAL_ORIGIN.test(serverOrigin) && (!origin || origin === serverOrigin);
}

/**
 * Whether the request comes from no page, as from native apps, from a page on this machine, or from
 * one opened by IP address, as on a phone in the same network.
 */
function isLocalOrigin({ headers: { origin, host } }) {
  const isIpAddress =
    origin === `http://${host}` && isIP(new URL(origin).hostname.replace(/[[\]]/g, ''));
  return !origin || LOCAL_ORIGIN.test(origin) || isIpAddress;
}

function findBehaviourError(behaviour) {
  const unknownKey = Object.keys(behaviour).find(key => !Object.hasOwn(DEFAULT_BEHAVIOUR, key));
  if (unknownKey)
    return `There is no "${unknownKey}"; there are ${Object.keys(DEFAULT_BEHAVIOUR)}.`;
  if (!Object.hasOwn(RESPONSE_MODES, behaviour.answer ?? 'normal')) {
    return `"answer" is one of ${Object.keys(RESPONSE_MODES).join(', ')}.`;
  }
  if (behaviour.endpoint && !Object.hasOwn(HANDLERS, behaviour.endpoint)) {
    return `"endpoint" is one of ${Object.keys(HANDLERS).join(', ')}.`;
  }
  const numbers = [behaviour.delayMs ?? 0, behaviour.seed ?? 0, behaviour.times ?? 0];
  return numbers.every(value => Number.isInteger(value) && value >= 0)
    ? undefined
    : '"delayMs", "seed" and "times" are whole numbers from 0.';
}

async function createResponse(endpoint, request, { model, findProduct }) {
  const { images, locale } = request;
  const language = /^[a-z]{2}(_[a-z]{2})?$/.test(locale) ? locale : 'en';
  try {
    if (model?.supports(endpoint)) {
      const promptParams = Object(request.promptParams);
      return await model.recognize(endpoint, { promptParams, images, language });
    }
    const { promptParams, confirmedMeal } = extractConfirmedMeal(Object(request.promptParams));
    return await HANDLERS[endpoint](promptParams, {
      images,
      confirmedMeal,
      language: detectLanguage(JSON.stringify(promptParams), language),
      findProduct: code => findProduct?.(code, language),
    });
  } catch (error) {
    if (error instanceof RecognitionError) return { error: true, errorMessage: error.message };
    throw error;
  }
}

/**
 * Mocks the recognition service with a table of common foods. Handles `/dovu/api/v1/` and
 * `/dev/behaviour`, and returns false for other paths.
 *
 * `POST /dev/behaviour` simulates failures: `answer` (a key of `RESPONSE_MODES`), `delayMs`, `seed`
 * (determines how malformed responses are corrupted, and increases with each), and, to limit these,
 * `times` (the number of requests) and `endpoint`. Omitted fields are reset to their defaults, so `{}`
 * resets all. Pages of other sites are rejected.
 * @param {ReturnType<typeof createAccounts>} [accounts]
 * @param {{ model?: ReturnType<typeof import('./visionModel.mjs').createVisionModelClient>,
 *   findProduct?: ReturnType<typeof import('./openFoodFacts.mjs').createProductLookup> }} [upstreams]
 *   a model replaces the tables, and is only available to local pages
 * @returns {(req: import('node:http').IncomingMessage, res: import('node:http').ServerResponse) =>
 *   false | Promise<true>}
 */
export function createRecognitionApi(accounts = createAccounts(), upstreams = {}) {
  let behaviour = DEFAULT_BEHAVIOUR;

  async function handleBehaviourRequest(req, res) {
    if (req.method === 'POST') {
      const requested = await readJson(req);
      const problem = requested ? findBehaviourError(requested) : 'The body is not a JSON object.';
      if (problem) return sendError(res, 400, problem);
      behaviour = { ...DEFAULT_BEHAVIOUR, ...requested };
    }
    return sendJson(res, 200, behaviour);
  }

  /** Returns the behaviour for a request, and subtracts the request from `times`. */
  function consumeBehaviour(endpoint) {
    const isAffected = !behaviour.endpoint || behaviour.endpoint === endpoint;
    if (!isAffected || behaviour.times === 0) return DEFAULT_BEHAVIOUR;
    const current = behaviour;
    const times = current.times === null ? null : current.times - 1;
    behaviour = { ...current, times, seed: current.seed + 1 };
    return current;
  }

  async function handleApiRequest(req, res, endpoint) {
    const isDeletion = endpoint === 'account/delete';
    if (!isDeletion && !Object.hasOwn(HANDLERS, endpoint)) {
      return sendError(res, 404, `There is no endpoint "${endpoint}".`);
    }
    if (req.method !== (isDeletion ? 'DELETE' : 'POST')) {
      return sendError(res, 405, `"${endpoint}" takes no ${req.method}.`);
    }
    const request = isDeletion ? {} : await readJson(req);
    if (!request) return sendError(res, 400, 'The body is not a JSON object.');

    const token = getBearerToken(req);
    const account = isDeletion && token && accounts.findByToken(token);
    if (isDeletion && token && !account) return sendError(res, 401, 'Nobody is signed in.');

    const { answer: mode, delayMs, seed } = consumeBehaviour(endpoint);
    // The account is deleted even if the response gets lost.
    if (account && mode !== 'status500') accounts.remove(account.user.email);
    const response = isDeletion
      ? { deleted: true }
      : await createResponse(endpoint, request, upstreams);
    if (delayMs) await wait(delayMs, undefined, { ref: false });
    if (!res.destroyed) RESPONSE_MODES[mode](res, response, seed);
  }

  async function handle(req, res, path) {
    const isBehaviour = path === BEHAVIOUR_PATH;
    if (!isBehaviour) allowLocalPages(req, res);
    if (isBehaviour && !isSameOrigin(req)) sendError(res, 403, 'Only for the page served here.');
    else if (upstreams.model && !isLocalOrigin(req))
      sendError(res, 403, 'Only for pages on this machine.');
    else if (req.method === 'OPTIONS') res.writeHead(204).end();
    else if (isBehaviour) await handleBehaviourRequest(req, res);
    else await handleApiRequest(req, res, path.slice(API_PATH.length));
    return true;
  }

  return (req, res) => {
    const path = req.url.split('?')[0];
    const isHandled = path === BEHAVIOUR_PATH || path.startsWith(API_PATH);
    return isHandled && handle(req, res, path);
  };
}
