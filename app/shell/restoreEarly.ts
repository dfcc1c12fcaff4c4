import { reportError } from '@/platform/errors/errors';
import { getPersistor } from '@/app/state/store';

// Imported before the screens: on phones, what is stored is read while their code is still being loaded.
getPersistor().catch(error => reportError(error));
