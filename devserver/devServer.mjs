import { request } from 'node:http';
import { createAccounts } from './accounts.mjs';
import { handleVideoRequest } from './videos.mjs';
import { createVisionModelClient } from './visionModel.mjs';
import { createProductLookup } from './openFoodFacts.mjs';
import { createRecognitionApi } from './recognition.mjs';
import { createSignInApi } from './signIn.mjs';

/**
 * Returns a request handler that mocks every remote service of the app. It resolves to false for other
 * requests. Only `model` and `products` cause network requests.
 * @param {{ model?: Parameters<typeof createVisionModelClient>[0],
 *   products?: Parameters<typeof createProductLookup>[0] }} [upstreams]
 */
export function createDevServer({ model: modelSettings, products } = {}) {
  const model = modelSettings && createVisionModelClient(modelSettings);
  void model?.warmUp();
  const findProduct = products && createProductLookup(products);
  const accounts = createAccounts();
  const handleRecognition = createRecognitionApi(accounts, { model, findProduct });
  const handleSignIn = createSignInApi(accounts);
  return async (req, res) =>
    (await handleRecognition(req, res)) ||
    (await handleSignIn(req, res)) ||
    handleVideoRequest(req, res);
}

const MOCKED_PATHS = /^\/(dovu|dev|auth|rest|functions)\/|^[^?]*\/yoga\/[^/?]+\.mp4$/;

/** Forwards requests for the mocked services to a local back end in another process. */
export const createProxy = address => async (req, res) => {
  if (!MOCKED_PATHS.test(req.url)) return false;
  const { method, headers } = req;
  const proxyRequest = request(address + req.url, { method, headers }, response => {
    res.writeHead(response.statusCode, response.headers);
    response.pipe(res);
  });
  proxyRequest.on('error', () => res.destroy());
  res.on('close', () => proxyRequest.destroy());
  req.pipe(proxyRequest);
  return true;
};
