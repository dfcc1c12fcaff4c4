import { reportError } from '@/platform/errors/errors';
import { getPersistor } from '@/app/state/store';

// Imported before the screens, so that phones read the store while their code is loading.
getPersistor().catch(error => reportError(error));
