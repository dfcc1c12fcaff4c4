import { request } from 'node:http';
import { createAccounts } from './accounts.mjs';
import { handleVideoRequest } from './videos.mjs';
import { createVisionModelClient } from './visionModel.mjs';
import { createProductLookup } from './openFoodFacts.mjs';
import { createRecognitionApi } from './recognition.mjs';
import { createSignInApi } from './signIn.mjs';

/**
 * Mocks every remote service of the app. Resolves to false for other requests. Makes no network
 * requests unless `model` or `products` is set.
 * @param {{ model?: Parameters<typeof createVisionModelClient>[0],
 *   products?: Parameters<typeof createProductLookup>[0] }} [upstreams]
 */
export function createDevServer({ model: modelSettings, products } = {}) {
  const model = modelSettings && createVisionModelClient(modelSettings);
  void model?.warmUp();
  const findProduct = products && createProductLookup(products);
  const accounts = createAccounts();
  const handleRecognition = createRecognitionApi({}, accounts, { model, findProduct });
  const handleSignIn = createSignInApi(accounts);
  return async (req, res) =>
    (await handleRecognition(req, res)) ||
    (await handleSignIn(req, res)) ||
    handleVideoRequest(req, res);
}

const PATHS = /^\/(dovu|dev|auth|rest|functions)\/|^[^?]*\/yoga\/[^/?]+\.mp4$/;

/** Forwards requests for the mocked services to a local back end in another process. */
export const createProxy = address => async (req, res) => {
  if (!PATHS.test(req.url)) return false;
  const { method, headers } = req;
  const proxyRequest = request(address + req.url, { method, headers }, answer => {
    res.writeHead(answer.statusCode, answer.headers);
    answer.pipe(res);
  });
  proxyRequest.on('error', () => res.destroy());
  res.on('close', () => proxyRequest.destroy());
  req.pipe(proxyRequest);
  return true;
};
