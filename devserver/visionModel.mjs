import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import http from 'node:http';
import https from 'node:https';
import { ALLERGENS } from './allergens.mjs';
import {
  RecognitionError,
  createDietaryTags,
  createIngredientResponse,
  createMealResponse,
} from './recognitionHandlers.mjs';
import { readText } from './http.mjs';

/** The model's diets and their letters in `foods.mjs`. */
const DIETS = { vegan: 'n', vegetarian: 'v', fish: 'f', meat: 'm' };
const NUTRIENTS = ['kcal', 'protein', 'fats', 'carbs', 'fiber', 'sugar', 'water'];
const MAX_CONVERSATIONS = 30;
/** In bytes, with room for long reasoning. */
const MAX_RESPONSE_BYTES = 5e6;
/** In g or ml per food of a meal. Users can enter nearly as much. */
const MAX_AMOUNT = 10_000;
const TEST_IMAGE = new URL('../app/assets/app/favicon.png', import.meta.url);

const STRING = { type: 'string' };
const NUMBER = { type: 'number' };
const enumSchema = values => ({ type: 'string', enum: values });
const arraySchema = items => ({ type: 'array', items });
/**
 * In strict mode, a JSON schema must require all properties and forbid others. Servers reject limits
 * such as `maximum`.
 */
const objectSchema = properties => ({
  type: 'object',
  properties,
  required: Object.keys(properties),
  additionalProperties: false,
});

const FOODS = arraySchema(
  objectSchema({
    name: STRING,
    unit: enumSchema(['g', 'ml']),
    amount: NUMBER,
    ...Object.fromEntries(NUTRIENTS.map(nutrient => [nutrient, NUMBER])),
    sodiumInMilligrams: NUMBER,
  }),
);
const TAGS = {
  diet: enumSchema(Object.keys(DIETS)),
  allergens: arraySchema(enumSchema(ALLERGENS.map(({ title }) => title.toLowerCase()))),
};
const MEAL = { name: STRING, healthinessFromOneToTen: NUMBER, foods: FOODS, ...TAGS };

const AMOUNT_INSTRUCTIONS =
  'For each food, give the amount that was eaten, in g or for drinks in ml, and what is in this amount: ' +
  'kcal, and grams of protein, fats, carbs, fiber, sugar and water. Without any food, the list is empty.';
const CORRECTION_INSTRUCTIONS =
  'If there are several lines, each changes only what it says about the lines before it.';
const DIET_INSTRUCTIONS =
  'Name the strictest diet that it suits, and all allergens that it may hold. Peanuts count as nuts.';
const MEAL_INSTRUCTIONS = `${AMOUNT_INSTRUCTIONS} ${DIET_INSTRUCTIONS} ${CORRECTION_INSTRUCTIONS}`;

/** Accepts numeric strings. Throws if the value is negative or too large. */
function readNumber(value, label, max = 1e5) {
  const number = parseFloat(value);
  if (number >= 0 && number <= max) return number;
  throw new TypeError(`${label} can't be ${value}`);
}

function readName(value) {
  if (typeof value === 'string' && value.trim()) return value.trim();
  throw new TypeError('there is no name');
}

/**
 * Some servers don't enforce the schema, so allergens can also be "Gluten", "peanuts" or "wheat", and
 * the diet "plant-based". Unknown words leave doubt about what the food is free of.
 */
function readDietaryInfo({ diet: dietName, allergens }) {
  const diet = DIETS[String(dietName).toLowerCase()];
  const words = String(allergens).match(/[^\s,]+/g) ?? [];
  const found = words.map(word => ALLERGENS.find(({ title }) => RegExp(title, 'i').test(word)));
  return {
    diet,
    allergens: found.map(allergen => allergen?.letter).join(''),
    isUncertain: !diet || found.includes(undefined),
  };
}

/** Converts the model's foods to items. `properties` are added to each food. */
function readFoods(foods, properties = {}) {
  if (!foods.length) throw new RecognitionError('The model finds no food.');
  return foods.map(food => {
    const name = readName(food.name);
    const amount = readNumber(food.amount, `the amount of ${name}`, MAX_AMOUNT) || 1;
    // Small amounts can be pieces, such as 1 egg.
    const maxWeight = Math.max(amount, 500);
    const perUnit = Object.fromEntries(
      NUTRIENTS.map(nutrient => {
        const max = maxWeight * (nutrient === 'kcal' ? 10 : 1.1);
        return [nutrient, readNumber(food[nutrient], `${nutrient} of ${name}`, max) / amount];
      }),
    );
    perUnit.sodium = readNumber(food.sodiumInMilligrams, `sodium of ${name}`) / 1000 / amount;
    const unit = food.unit === 'ml' ? 'ml' : 'g';
    const details = { ...properties, unit, perUnit, portion: amount, measures: {} };
    return { name, amount, isUncertain: properties.isUncertain, food: details };
  });
}

function readMeal(meal, { language }) {
  const properties = {
    ...readDietaryInfo(meal),
    healthiness: readNumber(meal.healthinessFromOneToTen, 'the healthiness', 10),
  };
  return createMealResponse(readFoods(meal.foods, properties), language, readName(meal.name));
}

const PROMPTS = {
  'get-calories-by-photo': {
    question: `What does somebody eat who took this photo? ${MEAL_INSTRUCTIONS}`,
    schema: MEAL,
    parse: readMeal,
  },
  'get-calories-by-text': {
    question: `What does somebody eat who says this? ${MEAL_INSTRUCTIONS}`,
    schema: MEAL,
    parse: readMeal,
  },
  'get-calories-by-ingredient': {
    question: `What is in this ingredient of a meal? ${AMOUNT_INSTRUCTIONS}`,
    schema: { foods: FOODS },
    parse: ({ foods }, { promptParams }) =>
      createIngredientResponse(readFoods(foods), Object(promptParams.ingredient)),
  },
  'classify-dietary-tags': {
    question: `Whom does a meal of these ingredients suit? ${DIET_INSTRUCTIONS}`,
    schema: TAGS,
    parse(tags) {
      const info = readDietaryInfo(tags);
      return { dietaryTags: createDietaryTags([info], !info.isUncertain) };
    },
  },
  'get-calories-by-activity': {
    question: 'What does this person do, for how many minutes, and how many kcal does that take?',
    schema: { name: STRING, minutes: NUMBER, kcal: NUMBER },
    parse({ name, minutes, kcal }) {
      const durationInMinutes = readNumber(minutes, 'the time', 1440);
      if (!durationInMinutes) throw new RecognitionError('The model finds no activity.');
      return {
        activityName: readName(name),
        durationInMinutes,
        kcal: readNumber(kcal, 'kcal'),
      };
    },
  },
};

/** `fetch` times out after five minutes, and loading a large model can take longer. */
async function post(url, headers, body, timeoutMs) {
  const signal = AbortSignal.timeout(timeoutMs);
  const { request } = url.protocol === 'https:' ? https : http;
  const clientRequest = request(url, { method: 'POST', headers, signal });
  // `once` only handles errors before the response starts, `readText` later ones.
  clientRequest.on('error', () => {}).end(JSON.stringify(body));
  const [response] = await once(clientRequest, 'response');
  const text = await readText(response, MAX_RESPONSE_BYTES);
  if (text === undefined) throw new RangeError('its answer is too large');
  return { status: response.statusCode, text };
}

/** Models may write reasoning, also with braces, or a code fence around the JSON. */
function extractJson(content, keys) {
  const end = content.lastIndexOf('}') + 1;
  for (const { index } of content.slice(0, end).matchAll(/\{/g)) {
    try {
      const value = JSON.parse(content.slice(index, end));
      if (keys.every(key => Object.hasOwn(value, key))) return value;
    } catch {
      // Try the next brace.
    }
  }
  return undefined;
}

const getLanguageName = language =>
  new Intl.DisplayNames(['en'], { type: 'language' }).of(language.replace('_', '-'));

/** The photo and the user's text. Each further line of the text corrects the previous response. */
function readInput(endpoint, { promptParams, images }) {
  const { userText, comment, meal, ...others } = promptParams;
  if (endpoint === 'get-calories-by-text') return { text: String(userText) };
  if (endpoint !== 'get-calories-by-photo') {
    return { text: JSON.stringify({ ...others, meal: meal?.name }) };
  }
  const photo = images?.[0]?.base64;
  if (typeof photo !== 'string') throw new RecognitionError('There is no photo in the request.');
  // The first line stands for the photo itself.
  return { photo, text: comment ? `\n${comment}` : '' };
}

function createPhotoMessage(prompt, photo) {
  // PNG files start with these characters in Base64.
  const type = photo.startsWith('iVBOR') ? 'png' : 'jpeg';
  const image_url = { url: `data:image/${type};base64,${photo}` };
  return [
    { type: 'text', text: prompt },
    { type: 'image_url', image_url },
  ];
}

/** The status, with the server's explanation unless that may quote the rejected key. */
function describeFailure(status, text) {
  const reason = `${status} ${http.STATUS_CODES[status]}`;
  if (status === 401 || status === 403) return reason;
  try {
    const { error } = JSON.parse(text);
    return `${reason}: ${error.message ?? error}`;
  } catch {
    return reason;
  }
}

/** The content is a text or an array of parts, of which some can be reasoning. */
function readContent(text) {
  try {
    const { content } = JSON.parse(text).choices[0].message;
    return Array.isArray(content) ? content.map(part => part.text).join('') : String(content);
  } catch {
    throw new TypeError('it returns no chat completion');
  }
}

/**
 * Client of a vision model with a chat completions API. It handles all endpoints except barcodes.
 * @param {{ url: string, name?: string, key?: string, timeoutMs?: number }} settings `url` ends with `/v1`
 */
export function createVisionModelClient({ url, name, key, timeoutMs = 600_000 }) {
  const address = new URL(`${url.replace(/\/+$/, '')}/chat/completions`);
  const headers = {
    'Content-Type': 'application/json',
    ...(key && { Authorization: `Bearer ${key}` }),
  };
  /** The last response about each photo or description, and what led to it. */
  const conversations = new Map();
  const pendingResponses = new Map();

  function logFailure({ message, code }) {
    console.log(`No answer from the model: ${(message || code).slice(0, 300)}`);
  }

  async function requestCompletion(messages, schema) {
    const json_schema = { name: 'answer', strict: true, schema: objectSchema(schema) };
    const response_format = { type: 'json_schema', json_schema };
    const body = { model: name, messages, response_format };
    const { status, text } = await post(address, headers, body, timeoutMs);
    if (status !== 200) throw new Error(describeFailure(status, text));
    const content = readContent(text);
    const value = extractJson(content, Object.keys(schema));
    if (!value) throw new TypeError(`it only says ${JSON.stringify(content)}`);
    return [[...messages, { role: 'assistant', content }], value];
  }

  function createMessages(endpoint, { language }, { text, photo }, conversation) {
    if (conversation && text.startsWith(`${conversation.text}\n`)) {
      const correction = text.slice(conversation.text.length).trim();
      const content = `Change only what this correction says: ${correction}`;
      return [...conversation.messages, { role: 'user', content }];
    }
    const question = `${PROMPTS[endpoint].question} Write names in ${getLanguageName(language)}.`;
    const prompt = `${question}\n${text}`.trim();
    return [{ role: 'user', content: photo ? createPhotoMessage(prompt, photo) : prompt }];
  }

  /**
   * Sends a correction together with the response that it refers to. Repeated requests share a
   * response, since the app may give up before a slow model responds.
   */
  async function recognize(endpoint, request) {
    const input = readInput(endpoint, request);
    const { text, photo = text.split('\n')[0] } = input;
    const subject = JSON.stringify([endpoint, request.language, photo]);
    const conversation = conversations.get(subject);
    if (conversation?.text === text) return conversation.result;

    async function sendPrompt() {
      const { schema, parse } = PROMPTS[endpoint];
      const prompt = createMessages(endpoint, request, input, conversation);
      const [messages, value] = await requestCompletion(prompt, schema);
      const result = parse(value, request);
      conversations.set(subject, { text, messages, result });
      if (conversations.size > MAX_CONVERSATIONS) {
        conversations.delete(conversations.keys().next().value);
      }
      return result;
    }

    const id = subject + text;
    const response =
      pendingResponses.get(id) ?? sendPrompt().finally(() => pendingResponses.delete(id));
    pendingResponses.set(id, response);
    try {
      return await response;
    } catch (error) {
      logFailure(error);
      if (error instanceof RecognitionError) throw error;
      throw new RecognitionError('The model gave no answer.');
    }
  }

  return {
    supports: endpoint => Object.hasOwn(PROMPTS, endpoint),
    recognize,

    /** Loads a local model before the first request, and logs whether it works. */
    async warmUp() {
      const { question, schema } = PROMPTS['get-calories-by-photo'];
      const content = createPhotoMessage(question, readFileSync(TEST_IMAGE, 'base64'));
      console.log(`Asking the model at ${address.host}, which may take minutes to load …`);
      try {
        await requestCompletion([{ role: 'user', content }], schema);
        console.log('The model answers: photos and words are recognised by it.');
      } catch (error) {
        logFailure(error);
      }
    },
  };
}
