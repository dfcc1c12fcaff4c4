import { createAccounts } from './accounts.mjs';
import { sendError } from './http.mjs';
import { createProductLookup } from './openFoodFacts.mjs';
import { createRecognitionApi } from './recognition.mjs';
import { createSignInApi } from './signIn.mjs';
import { handleVideoRequest } from './videos.mjs';
import { createVisionModelClient } from './visionModel.mjs';

/**
 * Returns a request handler that mocks every remote service of the app. It resolves to false for other
 * requests, and never rejects. Only `model` and `products` cause network requests.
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
  return async (req, res) => {
    try {
      return (
        (await handleRecognition(req, res)) ||
        (await handleSignIn(req, res)) ||
        (await handleVideoRequest(req, res))
      );
    } catch (error) {
      // Clients may disconnect at any time. Other errors are bugs.
      if (!req.socket.destroyed) {
        console.error(error);
        if (res.headersSent) res.destroy();
        else sendError(res, 500, 'The local back end failed.');
      }
      return true;
    }
  };
}
