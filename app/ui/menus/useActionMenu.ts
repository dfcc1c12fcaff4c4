import { use } from 'react';
import { ActionMenuContext } from './ActionMenuHost';

/** Returns a function that opens an action sheet. It adds a cancel button. */
export const useActionMenu = () => use(ActionMenuContext);
