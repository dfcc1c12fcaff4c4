import 'react-native-get-random-values';
import './restoreEarly';
import { registerRootComponent } from 'expo';
import { PushService } from '@/framework/push/PushService';
import { App } from './App';
import { ignoreStrayPresses } from './ignoreStrayPresses';
import { initFramework } from './initFramework';

ignoreStrayPresses();
initFramework();
PushService.init();
registerRootComponent(App);
