import 'react-native-get-random-values';
import './restoreEarly';
import './decorativePictures';
import { registerRootComponent } from 'expo';
import { PushService } from '@/framework/push/PushService';
import { App } from './App';
import { initFramework } from './initFramework';

initFramework();
PushService.init();
registerRootComponent(App);
