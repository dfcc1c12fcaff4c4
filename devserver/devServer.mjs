import { request } from 'node:http';
import { createAccounts } from './accounts.mjs';
import { handleVideoRequest } from './videos.mjs';
import { createVisionModelClient } from './visionModel.mjs';
import { createProductLookup } from './openFoodFacts.mjs';
import { createRecognitionApi } from './recognition.mjs';
import { createSignInApi } from './signIn.mjs';

/**
 * All outside services that the app needs while it is developed and tested. The handler says whether
 * the request was for one of them. It asks nobody else, unless it is told whom.
 *
 * @param {{ model?: Parameters<typeof createVisionModelClient>[0],
 *   products?: Parameters<typeof createProductLookup>[0] }} [others] a vision model that recognises meals,
 *   and a database of packets
 */
export function createDevServer({ model: modelSettings, products } = {}) {
  const model = modelSettings && createVisionModelClient(modelSettings);
  void model?.warmUp();
  const findProduct = products && createProductLookup(products);
  const accounts = createAccounts();
  const answerRecognition = createRecognitionApi({}, accounts, { model, findProduct });
  const answerSignIn = createSignInApi(accounts);
  return async (req, res) =>
    (await answerRecognition(req, res)) ||
    (await answerSignIn(req, res)) ||
    handleVideoRequest(req, res);
}

const PATHS = /^\/(dovu|dev|auth|rest|functions)\/|^[^?]*\/yoga\/[^/?]+\.mp4$/;

/** Stands for a back end that runs in another process, at this address. */
export const createProxy = address => async (req, res) => {
  if (!PATHS.test(req.url)) return false;
  const { method, headers } = req;
  const asking = request(address + req.url, { method, headers }, answer => {
    res.writeHead(answer.statusCode, answer.headers);
    answer.pipe(res);
  });
  asking.on('error', () => res.destroy());
  res.on('close', () => asking.destroy());
  req.pipe(asking);
  return true;
};
