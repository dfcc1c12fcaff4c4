// Bundles run most modules when they are first used. These have side effects that must run earlier.
import 'react-native-get-random-values';
import './expoRuntime';
import '@/platform/errors/errors';
import '@/platform/signIn/googleSignIn';
import './loadFonts';
import './restoreEarly';
import './imageDefaults';
import { registerRootComponent } from 'expo';
import { PushService } from '@/framework/push/PushService';
import { installPopStateHandler } from '@/app/ui/pageEngine/useFlowBackHandler';
import { App } from './App';
import { initFramework } from './initFramework';

initFramework();
PushService.init();
installPopStateHandler();
registerRootComponent(App);
