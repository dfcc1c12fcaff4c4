import { request } from 'node:http';
import { createAccounts } from './accounts.mjs';
import { answerFilm } from './films.mjs';
import { createModel } from './model.mjs';
import { createPacketFinder } from './openFoodFacts.mjs';
import { createRecognitionApi } from './recognition.mjs';
import { createSignInApi } from './signIn.mjs';

/**
 * All outside services that the app needs while it is developed and tested. The handler says whether
 * the request was for one of them. It asks nobody else, unless it is told whom.
 *
 * @param {{ model?: Parameters<typeof createModel>[0],
 *   products?: Parameters<typeof createPacketFinder>[0] }} [others] a vision model that recognises meals,
 *   and a database of packets
 */
export function createBackEnd({ model: modelSettings, products } = {}) {
  const model = modelSettings && createModel(modelSettings);
  void model?.greet();
  const findPacket = products && createPacketFinder(products);
  const accounts = createAccounts();
  const answerRecognition = createRecognitionApi({}, accounts, { model, findPacket });
  const answerSignIn = createSignInApi(accounts);
  return async (req, res) =>
    (await answerRecognition(req, res)) || (await answerSignIn(req, res)) || answerFilm(req, res);
}

const PATHS = /^\/(dovu|dev|auth|rest|functions)\/|^[^?]*\/yoga\/[^/?]+\.mp4$/;

/** Stands for a back end that runs in another process, at this address. */
export const createRelay = address => async (req, res) => {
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
