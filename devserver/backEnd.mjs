import { createAccounts } from './accounts.mjs';
import { answerFilm } from './films.mjs';
import { createRecognitionApi } from './recognition.mjs';
import { createSignInApi } from './signIn.mjs';

/**
 * All outside services that the app needs while it is developed and tested. The handler says whether
 * the request was for one of them.
 */
export function createBackEnd() {
  const accounts = createAccounts();
  const answerRecognition = createRecognitionApi({}, accounts);
  const answerSignIn = createSignInApi(accounts);
  return async (req, res) =>
    (await answerRecognition(req, res)) || (await answerSignIn(req, res)) || answerFilm(req, res);
}
