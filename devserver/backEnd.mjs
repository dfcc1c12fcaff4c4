import { createAccounts } from './accounts.mjs';
import { answerFilm } from './films.mjs';
import { createModel } from './model.mjs';
import { createRecognitionApi } from './recognition.mjs';
import { createSignInApi } from './signIn.mjs';

/**
 * All outside services that the app needs while it is developed and tested. The handler says whether
 * the request was for one of them.
 *
 * @param {Parameters<typeof createModel>[0]} [modelSettings] a vision model that recognises meals
 */
export function createBackEnd(modelSettings) {
  const model = modelSettings && createModel(modelSettings);
  void model?.greet();
  const accounts = createAccounts();
  const answerRecognition = createRecognitionApi({}, accounts, model);
  const answerSignIn = createSignInApi(accounts);
  return async (req, res) =>
    (await answerRecognition(req, res)) || (await answerSignIn(req, res)) || answerFilm(req, res);
}
