import { use } from 'react';
import { ActionMenuContext } from './ActionMenuHost';

/** Offers a few things to do, and a way out, from the bottom of the screen. */
export const useActionMenu = () => use(ActionMenuContext);
