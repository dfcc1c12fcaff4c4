import { randomBytes } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { filesOn } from './files.mjs';
import { requestsBy } from './requests.mjs';
import { makeViews, NATIVE } from './views.mjs';

const CONSTANTS = {
  android: { PlatformConstants: { Version: 35, Release: '15', Model: 'Phone' } },
  ios: { PlatformConstants: { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' } },
};
const DIALOG = { buttonClicked: 'clicked', dismissed: 'dismissed' };
const DIALOG_BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
const COMMON = {
  DeviceInfo: { Dimensions: { window: WINDOW, screen: WINDOW } },
  AppState: { initialAppState: 'active' },
  DialogManagerAndroid: { ...DIALOG, ...DIALOG_BUTTONS },
};

/** Android has one dialog: the next one takes its place. */
function makeDialogs() {
  let shown;
  return {
    get: () =>
      shown && {
        title: shown.config.title,
        buttons: Object.keys(DIALOG_BUTTONS).flatMap(name => shown.config[name] ?? []),
      },
    show(config, onError, onAction) {
      shown?.onAction(DIALOG.dismissed);
      shown = { config, onAction };
    },
    answer(text) {
      const { config, onAction } = shown;
      const key = Object.keys(DIALOG_BUTTONS).find(name => config[name] === text);
      if (!key) throw new Error(`“${config.title}” has no “${text}”`);
      shown = undefined;
      onAction(DIALOG.buttonClicked, DIALOG_BUTTONS[key]);
    },
  };
}

const granted = async () => ({ granted: true, status: 'granted', canAskAgain: true });
const locale = { languageTag: 'en-US', languageCode: 'en', regionCode: 'US', textDirection: 'ltr' };

/** Native modules that only some builds have. */
const ABSENT = /^(ExpoGo|ExpoUpdates|EXDevLauncher|ExpoDevMenu|StoreInfo|DataAvail|Haptic|Widget)/;

/** What native modules answer, where nothing isn't enough. */
function answersOf({
  disk,
  place,
  launchUrl,
  scheduled,
  hearPresses,
  openLink,
  hearTurns,
  turnScreen,
  uptime,
}) {
  let photos = 0;
  const image = {
    width: 1200,
    height: 900,
    release() {},
    async saveAsync() {
      const uri = `file:///data/cache/${++photos}.jpg`;
      disk.set(uri, Buffer.from('a photo'));
      return { uri, base64: 'YSBwaG90bw==' };
    },
  };
  const drawing = { resize: () => drawing, renderAsync: async () => image };
  return {
    ...Object.fromEntries(
      ['IntentAndroid', 'LinkingManager'].flatMap(name => [
        [`${name}.getInitialURL`, async () => launchUrl],
        [`${name}.canOpenURL`, async () => true],
        [`${name}.openURL`, async url => openLink(url)],
      ]),
    ),
    'ExponentAccelerometer.addListener': (event, listener) => {
      hearTurns(listener);
      return { remove: () => hearTurns(undefined) };
    },
    'ExpoScreenOrientation.lockAsync': async lock => turnScreen(lock),
    // Not installed.
    'HealthConnect.initialize': async () => {
      throw new Error('Service not available');
    },
    'HealthConnect.getSdkStatus': async () => 2,
    'NativeMicrotasksCxx.queueMicrotask': queueMicrotask,
    'NativePerformanceCxx.now': uptime,
    // Copied, since Node knows the engine's own arrays not for arrays.
    'ExpoCrypto.getRandomValues': bytes => bytes.set(randomBytes(bytes.length)),
    'ExponentConstants.manifest': '{"name":"Dovu","slug":"dovu"}',
    'ExpoLocalization.getLocales': () => [locale],
    'ExpoLocalization.getCalendars': () => [
      { calendar: 'gregory', uses24hourClock: true, ...place },
    ],
    'ExpoFontLoader.getLoadedFonts': () => [],
    'ExpoAsset.downloadAsync': async uri => uri,
    'ExpoImageManipulator.manipulate': () => drawing,
    'ExpoCamera.getCameraPermissionsAsync': granted,
    'ExpoCamera.ViewPrototypes': {
      ExpoCamera: { takePicture: async () => ({ uri: 'file:///data/cache/camera.jpg' }) },
    },
    'ExpoScreenCapture.addListener': () => ({ remove() {} }),
    'ExpoNotificationPermissionsModule.getPermissionsAsync': granted,
    'ExpoNotificationPermissionsModule.requestPermissionsAsync': granted,
    'ExpoNotificationsEmitter.addListener': (event, listener) => {
      if (event === 'onDidReceiveNotificationResponse') hearPresses(listener);
      return { remove() {} };
    },
    'ExpoNotificationsEmitter.getLastNotificationResponse': () => null,
    'ExpoNotificationChannelManager.getNotificationChannelsAsync': async () => [],
    'ExpoNotificationScheduler.cancelAllScheduledNotificationsAsync': async () => scheduled.clear(),
    'ExpoNotificationScheduler.scheduleNotificationAsync': async (id, content) =>
      void scheduled.set(id, content),
  };
}

/** A proxy that gives a function for every name. */
const forEveryName = give =>
  new Proxy(
    {},
    {
      has: () => true,
      get: (_, name) => (typeof name === 'symbol' || name === 'then' ? undefined : give(name)),
    },
  );

function makeModules(answers, constants, getClass) {
  // This one is copied, so that a proxy's members would be lost.
  const modules = new Map([['ExpoBadgeModule', { getBadgeCountAsync: async () => 0 }]]);
  function answer(name) {
    if (name in answers) return answers[name];
    if (/FeatureFlags/.test(name)) return () => undefined;
    return /\.[A-Z]/.test(name) ? getClass() : async () => undefined;
  }
  const make = name =>
    forEveryName(member => {
      if (member === 'getConstants') return () => constants[name] ?? {};
      return answer(`${name}.${member}`);
    });
  return name => {
    if (ABSENT.test(name)) return undefined;
    if (!modules.has(name)) modules.set(name, make(name));
    return modules.get(name);
  };
}

/** The phones' engine knows less of languages than others do. */
const INTL = `
  const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
  for (const name of Object.getOwnPropertyNames(Intl)) if (!known.includes(name)) delete Intl[name];
`;

/** What the native core of Expo's modules puts into the app's engine. */
const EXPO_CORE = `
  class EventEmitter {
    listeners = {};
    addListener(name, listener) {
      const heard = (this.listeners[name] ??= new Set()).add(listener);
      return { remove: () => heard.delete(listener) };
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  class Film extends SharedObject {
    status = 'readyToPlay';
    play() { this.listeners.playingChange.forEach(tell => tell({ isPlaying: true })); }
    pause() {}
  }
  const directEventTypes = { topCameraReady: { registrationName: 'onCameraReady' } };
  globalThis.expo = {
    EventEmitter, NativeModule, SharedObject, SharedRef, Film,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes }),
  };
`;

/**
 * Starts the bundled app as a phone does: its own code runs, and only the native side is played.
 * With the `disk` of an earlier start it goes on from there, and `isScreenReaderEnabled` to who can't see it.
 * `native` replaces what native modules answer.
 */
export function startPhone({
  platform,
  fetch,
  disk = new Map(),
  launchUrl = null,
  clock,
  isReadOut: isScreenReaderEnabled = false,
  native = {},
}) {
  const errors = [];
  const scheduled = new Map();
  const announcements = [];
  const place = { timeZone: 'Europe/Berlin' };
  let restarts = 0;
  const views = makeViews();
  const dialogs = makeDialogs();
  const { speed = 1, now = Date.now } = clock ?? {};
  let isOn = true;
  /** Sets a timer that a stopped phone forgets. */
  const timer =
    set =>
    (act, ms, ...rest) =>
      set(() => isOn && act(...rest), ms / speed);
  const uptime = () => performance.now() * speed;
  const tell = (event, words) => callable.RCTDeviceEventEmitter().emit(event, words);
  const openLink = url => tell('url', { url });
  let onPress;
  const hearPresses = listener => (onPress = listener);
  let onTurn;
  let screenLock;
  const answers = answersOf({
    disk,
    place,
    launchUrl,
    scheduled,
    hearPresses,
    openLink,
    hearTurns: listener => (onTurn = listener),
    turnScreen: lock => (screenLock = lock),
    uptime,
  });
  Object.assign(answers, native);
  const getModule = makeModules(
    answers,
    { ...CONSTANTS[platform], ...COMMON },
    () => engine.expo.SharedObject,
  );

  const engine = createContext({
    clearTimeout,
    clearInterval,
    setImmediate,
    clearImmediate,
    queueMicrotask,
    TextEncoder,
    setTimeout: timer(setTimeout),
    setInterval: timer(setInterval),
    performance: { now: uptime },
    // Animations run in the app's own code: the phone's second engine isn't there.
    jest: {},
    // Their references to views, which phones know by other means.
    __customSerializationRegistry: [{ determine: value => '__nativeTag' in value, pack: () => 0 }],
    __workletsModuleProxy: forEveryName(() => () => ({ ...NATIVE })),
    __reanimatedModuleProxy: forEveryName(() => () => undefined),
    _getAnimationTimestamp: uptime,
    requestAnimationFrame: draw => setTimeout(() => draw(uptime()), 16 / speed),
    cancelAnimationFrame: clearTimeout,
    requestIdleCallback: work => setTimeout(work, 1),
    cancelIdleCallback: clearTimeout,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, load) => (callable[name] = load),
    __turboModuleProxy: name => getModule(name),
    nativeModuleProxy: forEveryName(getModule),
    nativeFabricUIManager: views.manager,
    // How older views are described.
    RN$LegacyInterop_UIManager_getConstants: () =>
      forEveryName(name => (/^RN/.test(name) ? { NativeProps: {} } : undefined)),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => undefined,
    nativeLoggingHook: (words, level) => level > 1 && errors.push(words),
    nativeRuntimeScheduler: {
      unstable_scheduleCallback: (priority, work) => setTimeout(() => work(false)),
      unstable_cancelCallback: clearTimeout,
      unstable_shouldYield: () => false,
      unstable_requestPaint() {},
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_now: uptime,
    },
  });
  const callable = {};
  engine.global = engine;
  const EngineDate = runInContext('Date', engine);
  if (clock) {
    engine.Date = new Proxy(EngineDate, {
      construct: (_, words) => new EngineDate(...(words.length > 0 ? words : [now()])),
      get: (date, name) => (name === 'now' ? now : date[name]),
    });
  }

  runInContext(INTL + EXPO_CORE, engine);
  engine.expo.reloadAppAsync = async () => void restarts++;
  const { SharedObject } = engine.expo;
  answers['DialogManagerAndroid.showAlert'] = dialogs.show;
  const say = words => void announcements.push(words);
  answers['AccessibilityInfo.announceForAccessibility'] = say;
  answers['AccessibilityManager.announceForAccessibilityWithOptions'] = say;
  answers['AccessibilityInfo.isTouchExplorationEnabled'] = tellIt => tellIt(isScreenReaderEnabled);
  answers['AccessibilityManager.getCurrentVoiceOverState'] = tellIt =>
    tellIt(isScreenReaderEnabled);
  answers['ExpoVideo.VideoPlayer'] = engine.expo.Film;
  const parts = {
    FileSystem: filesOn(disk, SharedObject),
    ExpoFetchModule: requestsBy(fetch, SharedObject),
  };
  for (const [module, members] of Object.entries(parts)) {
    for (const [name, value] of Object.entries(members)) answers[`${module}.${name}`] = value;
  }
  engine.expo.modules = forEveryName(getModule);

  const nativeObjects = { createHybridObject: () => forEveryName(() => () => undefined) };
  answers['NitroModules.install'] = () => void (engine.NitroModulesProxy = nativeObjects);

  const folder = `dist/${platform}/_expo/static/js/${platform}`;
  const [file] = readdirSync(folder);
  runInContext(readFileSync(`${folder}/${file}`, 'utf8'), engine, { filename: file });
  callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  return {
    ...views,
    getDialog: dialogs.get,
    answer: dialogs.answer,
    disk,
    errors,
    scheduled,
    /** What a screen reader was given to say. */
    announcements,
    stop() {
      isOn = false;
      views.stop();
    },
    openLink,
    /** How often the app has asked to have its code started anew. */
    getRestarts: () => restarts,
    leave: () => tell('appStateDidChange', { app_state: 'background' }),
    comeBack: () => tell('appStateDidChange', { app_state: 'active' }),
    goBack: () => tell('hardwareBackPress'),
    /** Holds the phone so that up is along its width (to its right) and its height. */
    turn: (x, y) => onTurn?.({ x, y, z: 0 }),
    /** How the app has locked the interface last. */
    getScreenLock: () => screenLock,
    /** Opens the app again in another time zone. */
    travelTo(timeZone) {
      place.timeZone = timeZone;
      this.leave();
      this.comeBack();
    },
    /** Touches a notification of the app, with some of its data replaced. */
    pressReminder(data) {
      const [identifier, content] = [...scheduled][0];
      const request = { identifier, content: { ...content, data: { ...content.data, ...data } } };
      onPress({ notification: { request, date: Date.now() } });
    },
  };
}
