/*
 * Simulates a phone that runs the exported app bundle inside a separate JavaScript context of
 * Node. `startPhone` collects the answers of native modules in one `responses` object, installs
 * the globals that React Native and Expo expect, evaluates the bundle and starts the app. Calls
 * from the app look up their answers by module and member name, while events such as links,
 * reminders or going to the background are sent in through the returned methods. What the app
 * leaves behind, such as its files, notifications and logged errors, collects in objects that
 * tests can read.
 */
import { randomBytes } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { mockFileSystem } from './files.mjs';
import { mockFetchModule } from './requests.mjs';
import { makeViews, NATIVE } from './views.mjs';

const CONSTANTS = {
  android: { PlatformConstants: { Version: 35, Release: '15', Model: 'Phone' } },
  ios: { PlatformConstants: { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' } },
};
const DIALOG = { buttonClicked: 'clicked', dismissed: 'dismissed' };
const DIALOG_BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
/**
 * Constants by module name, merged with those of the platform and returned by each module's
 * `getConstants`.
 */
const COMMON = {
  DeviceInfo: { Dimensions: { window: WINDOW, screen: WINDOW } },
  AppState: { initialAppState: 'active' },
  DialogManagerAndroid: { ...DIALOG, ...DIALOG_BUTTONS },
};

/** Android shows one dialog at a time: a new one dismisses the previous one. */
function makeDialogs() {
  let shown;
  // Closing a dialog, by a button or by a newer dialog, reports back through the `onAction`
  // callback it was shown with. `get` returns undefined while no dialog is open, and lists just
  // the buttons that the config has a text for.
  return {
    get: () =>
      shown && {
        title: shown.config.title,
        buttons: Object.keys(DIALOG_BUTTONS).flatMap(name => shown.config[name] ?? []),
      },
    show(config, onError, onAction) {
      // The previous dialog has to hear of its dismissal before its callback is overwritten.
      shown?.onAction(DIALOG.dismissed);
      shown = { config, onAction };
    },
    pressButton(text) {
      // Throws if no dialog is open, so tests can retry until it appears.
      const { config, onAction } = shown;
      const key = Object.keys(DIALOG_BUTTONS).find(name => config[name] === text);
      if (!key) throw new Error(`“${config.title}” has no “${text}”`);
      // Cleared before the callback runs, because the callback may open another dialog. Clearing
      // afterwards would lose that one.
      shown = undefined;
      onAction(DIALOG.buttonClicked, DIALOG_BUTTONS[key]);
    },
  };
}

const getGrantedPermission = async () => ({ granted: true, status: 'granted', canAskAgain: true });
const locale = { languageTag: 'en-US', languageCode: 'en', regionCode: 'US', textDirection: 'ltr' };

/** Native modules that aren't part of every build. */
const MISSING_MODULES =
  /^(ExpoGo|ExpoUpdates|EXDevLauncher|ExpoDevMenu|StoreInfo|DataAvail|Haptic|Widget)/;

/** Responses of native modules. All other methods resolve to undefined. */
function createNativeResponses({
  disk,
  calendarSettings,
  launchUrl,
  scheduled,
  onNotificationPress,
  openLink,
  onTilt,
  lockOrientation,
  uptime,
}) {
  // Starts at zero for each phone, so a phone restarted with the same disk writes to `1.jpg`
  // again.
  let photoCount = 0;
  const image = {
    width: 1200,
    height: 900,
    release() {},
    // The file really lands on the simulated disk, so that the app can read, move or delete it
    // later.
    async saveAsync() {
      const uri = `file:///data/cache/${++photoCount}.jpg`;
      disk.set(uri, Buffer.from('a photo'));
      return { uri, base64: 'YSBwaG90bw==' };
    },
  };
  // Returns itself from `resize`, so that calls can be chained up to `renderAsync`.
  const context = { resize: () => context, renderAsync: async () => image };
  // Keys have the form 'Module.member', and values can be functions, classes or plain constants.
  return {
    ...Object.fromEntries(
      ['IntentAndroid', 'LinkingManager'].flatMap(name => [
        [`${name}.getInitialURL`, async () => launchUrl],
        [`${name}.canOpenURL`, async () => true],
        [`${name}.openURL`, async url => openLink(url)],
      ]),
    ),
    'ExponentAccelerometer.addListener': (event, listener) => {
      // Holds a single listener. Removing it makes later tilts do nothing.
      onTilt(listener);
      return { remove: () => onTilt(undefined) };
    },
    'ExpoScreenOrientation.lockAsync': async lock => lockOrientation(lock),
    // Not installed.
    'HealthConnect.initialize': async () => {
      // Together with status 2, which stands for a provider that needs an update, this is a phone
      // where Health Connect can still be installed. Tests override both for other phones.
      throw new Error('Service not available');
    },
    'HealthConnect.getSdkStatus': async () => 2,
    'NativeMicrotasksCxx.queueMicrotask': queueMicrotask,
    'NativePerformanceCxx.now': uptime,
    'ExpoCrypto.getRandomValues': bytes => bytes.set(randomBytes(bytes.length)),
    'ExponentConstants.manifest': '{"name":"Dovu","slug":"dovu"}',
    'ExpoLocalization.getLocales': () => [locale],
    'ExpoLocalization.getCalendars': () => [
      { calendar: 'gregory', uses24hourClock: true, ...calendarSettings },
    ],
    'ExpoFontLoader.getLoadedFonts': () => [],
    'ExpoAsset.downloadAsync': async uri => uri,
    'ExpoImageManipulator.manipulate': () => context,
    'ExpoCamera.getCameraPermissionsAsync': getGrantedPermission,
    'ExpoCamera.ViewPrototypes': {
      ExpoCamera: { takePicture: async () => ({ uri: 'file:///data/cache/camera.jpg' }) },
    },
    'ExpoScreenCapture.addListener': () => ({ remove() {} }),
    'ExpoNotificationPermissionsModule.getPermissionsAsync': getGrantedPermission,
    'ExpoNotificationPermissionsModule.requestPermissionsAsync': getGrantedPermission,
    'ExpoNotificationsEmitter.addListener': (event, listener) => {
      // Keeps the listener for pressed notifications, which `pressReminder` calls later. Listeners
      // for other events are accepted and ignored.
      if (event === 'onDidReceiveNotificationResponse') onNotificationPress(listener);
      return { remove() {} };
    },
    'ExpoNotificationsEmitter.getLastNotificationResponse': () => null,
    'ExpoNotificationChannelManager.getNotificationChannelsAsync': async () => [],
    'ExpoNotificationScheduler.cancelAllScheduledNotificationsAsync': async () => scheduled.clear(),
    'ExpoNotificationScheduler.scheduleNotificationAsync': async (id, content) =>
      void scheduled.set(id, content),
  };
}

const createProxy = getValue =>
  new Proxy(
    {},
    {
      // Code that checks for a module or member with `in` has to find it.
      has: () => true,
      // If `then` returned a function, `await` would take the proxy for a promise and wait
      // forever. Symbols are left undefined so that conversions and iteration don't get a
      // simulated method.
      get: (_, name) => (typeof name === 'symbol' || name === 'then' ? undefined : getValue(name)),
    },
  );

/**
 * Returns the lookup function for native modules. It reads `responses` at each access, so entries
 * that are added after this call still take effect. `getClass` is a function because the classes
 * don't exist yet at that point.
 */
function makeModules(responses, constants, getClass) {
  // Expo copies this module, which would lose the members of a proxy.
  const modules = new Map([['ExpoBadgeModule', { getBadgeCountAsync: async () => 0 }]]);
  // A listed response wins, even if its value is null. Feature flags answer at once with
  // undefined, since a promise would count as true. Of the rest, 'ExpoVideo.VideoPlayer' would get
  // a class because of the capital after the dot, and 'ExpoVideo.play' an async function.
  function getResponse(name) {
    if (name in responses) return responses[name];
    if (/FeatureFlags/.test(name)) return () => undefined;
    // Members that start with a capital letter are classes.
    return /\.[A-Z]/.test(name) ? getClass() : async () => undefined;
  }
  const makeModule = name =>
    createProxy(member => {
      // Constants are returned synchronously, and a module without an entry gets an empty object.
      if (member === 'getConstants') return () => constants[name] ?? {};
      return getResponse(`${name}.${member}`);
    });
  // Modules are created at first use and then kept, so repeated lookups return the same object. A
  // module that matches `MISSING_MODULES` is undefined, as in a build without it.
  return name => {
    if (MISSING_MODULES.test(name)) return undefined;
    if (!modules.has(name)) modules.set(name, makeModule(name));
    return modules.get(name);
  };
}

/** Hermes only supports a part of `Intl`. */
const REMOVE_UNSUPPORTED_INTL = `
  const supported = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
  for (const name of Object.getOwnPropertyNames(Intl)) if (!supported.includes(name)) delete Intl[name];
`;

/** The globals that Expo's native core installs. */
const EXPO_CORE = `
  class EventEmitter {
    listeners = {};
    addListener(name, listener) {
      const listeners = (this.listeners[name] ??= new Set()).add(listener);
      return { remove: () => listeners.delete(listener) };
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  class VideoPlayer extends SharedObject {
    status = 'readyToPlay';
    play() { this.listeners.playingChange?.forEach(listener => listener({ isPlaying: true })); }
    pause() {}
  }
  const directEventTypes = { topCameraReady: { registrationName: 'onCameraReady' } };
  globalThis.expo = {
    EventEmitter, NativeModule, SharedObject, SharedRef, VideoPlayer,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes }),
  };
`;

/**
 * Runs the phone bundle in Node with simulated native modules. Pass the `disk` of a previous phone
 * to simulate a restart. `native` overrides responses of native modules, and `clock` can speed up
 * timers and change the time.
 */
export function startPhone({
  platform,
  fetch,
  disk = new Map(),
  launchUrl = null,
  clock,
  isScreenReaderEnabled = false,
  native = {},
}) {
  const errors = [];
  const scheduled = new Map();
  const announcements = [];
  const calendarSettings = { timeZone: 'Europe/Berlin' };
  let reloadCount = 0;
  const views = makeViews();
  const dialogs = makeDialogs();
  // With a speed of 10, a timer of 1000 ms fires after 100 ms, and `uptime` has advanced by 1000
  // in that time. Both have to scale together, or animations and measured durations would disagree
  // with the timers.
  const { speed = 1, now = Date.now } = clock ?? {};
  let isRunning = true;
  /** Timers don't fire after `stop()`. */
  const timer =
    set =>
    (callback, ms, ...args) =>
      set(() => isRunning && callback(...args), ms / speed);
  const uptime = () => performance.now() * speed;
  // The bundle registers its callable modules while it is evaluated, so events can't be sent
  // before that.
  const emitEvent = (event, data) => callable.RCTDeviceEventEmitter().emit(event, data);
  const openLink = url => emitEvent('url', { url });
  let notificationListener;
  const onNotificationPress = listener => (notificationListener = listener);
  let tiltListener;
  let orientationLock;
  const responses = createNativeResponses({
    disk,
    calendarSettings,
    launchUrl,
    scheduled,
    onNotificationPress,
    openLink,
    onTilt: listener => (tiltListener = listener),
    lockOrientation: lock => (orientationLock = lock),
    uptime,
  });
  // Overrides replace the defaults above. Entries that are assigned further down, such as the
  // dialogs and the file system, replace an override of the same name.
  Object.assign(responses, native);
  const getModule = makeModules(
    responses,
    { ...CONSTANTS[platform], ...COMMON },
    () => engine.expo.SharedObject,
  );

  // A new context has only the built-ins of the language, so timers, encoders and all native hooks
  // have to be passed in.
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
    // Reanimated then runs animations in JavaScript, without a UI runtime.
    jest: {},
    // Serialises references to views.
    __customSerializationRegistry: [{ determine: value => '__nativeTag' in value, pack: () => 0 }],
    __workletsModuleProxy: createProxy(() => () => ({ ...NATIVE })),
    __reanimatedModuleProxy: createProxy(() => () => undefined),
    _getAnimationTimestamp: uptime,
    // About 60 frames per second of the phone's own time, so animations speed up along with the
    // clock.
    requestAnimationFrame: callback => setTimeout(() => callback(uptime()), 16 / speed),
    cancelAnimationFrame: clearTimeout,
    requestIdleCallback: callback => setTimeout(callback, 1),
    cancelIdleCallback: clearTimeout,
    RN$Bridgeless: true,
    // Stores the loader and not the module, which is why users of `callable` call the entry first.
    RN$registerCallableModule: (name, load) => (callable[name] = load),
    __turboModuleProxy: name => getModule(name),
    nativeModuleProxy: createProxy(getModule),
    nativeFabricUIManager: views.manager,
    // Just names that start with 'RN' exist as legacy views. For others, the app must see that
    // they are missing.
    RN$LegacyInterop_UIManager_getConstants: () =>
      createProxy(name => (/^RN/.test(name) ? { NativeProps: {} } : undefined)),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => undefined,
    // React Native logs warnings at level 2 and errors at level 3, so both end up in `errors`, and
    // tests that expect an empty list fail on warnings too.
    nativeLoggingHook: (message, level) => level > 1 && errors.push(message),
    nativeRuntimeScheduler: {
      // Ignores the priority and runs tasks in the order of their timers. The argument tells the
      // task that it hasn't timed out.
      unstable_scheduleCallback: (priority, callback) => setTimeout(() => callback(false)),
      unstable_cancelCallback: clearTimeout,
      // React can finish its work in one go, as there are no frames to keep free.
      unstable_shouldYield: () => false,
      unstable_requestPaint() {},
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      // The normal priority from the list above.
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_now: uptime,
    },
  });
  const callable = {};
  engine.global = engine;
  // Takes the Date of the context and not Node's, so that `instanceof Date` works for dates
  // created in the bundle.
  const EngineDate = runInContext('Date', engine);
  if (clock) {
    engine.Date = new Proxy(EngineDate, {
      // Without arguments, a date takes the simulated time. With arguments, it is created as
      // usual.
      construct: (_, args) => new EngineDate(...(args.length > 0 ? args : [now()])),
      get: (date, name) => (name === 'now' ? now : date[name]),
    });
  }

  // Has to run before the bundle, which reads these globals while it loads, and before the lines
  // below that use `engine.expo`.
  runInContext(REMOVE_UNSUPPORTED_INTL + EXPO_CORE, engine);
  // Counts the requests to reload without restarting anything. Tests start a new phone for that.
  engine.expo.reloadAppAsync = async () => void reloadCount++;
  const { SharedObject } = engine.expo;
  responses['DialogManagerAndroid.showAlert'] = dialogs.show;
  const announce = message => void announcements.push(message);
  responses['AccessibilityInfo.announceForAccessibility'] = announce;
  responses['AccessibilityManager.announceForAccessibilityWithOptions'] = announce;
  responses['AccessibilityInfo.isTouchExplorationEnabled'] = callback =>
    callback(isScreenReaderEnabled);
  responses['AccessibilityManager.getCurrentVoiceOverState'] = callback =>
    callback(isScreenReaderEnabled);
  // Without this entry, the lookup would hand out `SharedObject`, which can't play.
  responses['ExpoVideo.VideoPlayer'] = engine.expo.VideoPlayer;
  // These mocks need the `SharedObject` class of the context, so they can't be created with the
  // other responses.
  const nativeModules = {
    FileSystem: mockFileSystem(disk, SharedObject),
    ExpoFetchModule: mockFetchModule(fetch, SharedObject),
  };
  for (const [module, members] of Object.entries(nativeModules)) {
    for (const [name, value] of Object.entries(members)) responses[`${module}.${name}`] = value;
  }
  engine.expo.modules = createProxy(getModule);

  const nativeObjects = { createHybridObject: () => createProxy(() => () => undefined) };
  // The proxy is installed when the app asks for it, as the real module does.
  responses['NitroModules.install'] = () => void (engine.NitroModulesProxy = nativeObjects);

  // Needs an exported build of the platform, and runs the first file in its folder.
  const folder = `dist/${platform}/_expo/static/js/${platform}`;
  const [file] = readdirSync(folder);
  runInContext(readFileSync(`${folder}/${file}`, 'utf8'), engine, { filename: file });
  // The bundle has registered `AppRegistry` by now, and this call renders the app.
  callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  return {
    ...views,
    getDialog: dialogs.get,
    pressDialogButton: dialogs.pressButton,
    disk,
    errors,
    scheduled,
    announcements,
    // The disk stays usable afterwards, so it can be passed to the next phone.
    stop() {
      isRunning = false;
      views.stop();
    },
    openLink,
    // A function, because a plain number would keep its value from the start.
    getReloadCount: () => reloadCount,
    leave: () => emitEvent('appStateDidChange', { app_state: 'background' }),
    comeBack: () => emitEvent('appStateDidChange', { app_state: 'active' }),
    goBack: () => emitEvent('hardwareBackPress'),
    /** Tilts the phone. `x` is gravity along its width, `y` along its height. */
    tilt: (x, y) => tiltListener?.({ x, y, z: 0 }),
    getOrientationLock: () => orientationLock,
    /** Changes the time zone while the app is in the background. */
    changeTimeZone(timeZone) {
      // The new zone has to be in place before the app comes back, as that is when it can notice
      // the change.
      calendarSettings.timeZone = timeZone;
      this.leave();
      this.comeBack();
    },
    /** Presses the first scheduled reminder, with changes to its data. */
    pressReminder(data) {
      // A Map keeps its insertion order, so this is the reminder that was scheduled first. Without
      // reminders, this line throws.
      const [identifier, content] = [...scheduled][0];
      // The given data is merged over the original data, so a test can change the link alone.
      const request = { identifier, content: { ...content, data: { ...content.data, ...data } } };
      notificationListener({ notification: { request, date: Date.now() } });
    },
  };
}
