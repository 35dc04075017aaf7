/** The native modules of the toolkit and of its libraries. Those of Expo stand in `expo.ts`. */
import { calls } from './calls.ts';
import type { Phone } from './device.ts';
import { hasMember, isInstalled, unknownIn } from './installed.ts';

export type Module = Record<string, unknown>;

/**
 * An alert as it lies in phone.alerts: its texts, and the callback through which the application
 * learns what became of it.
 */
export type Alert = {
  texts: {
    title?: string;
    message?: string;
    buttonPositive?: string;
    buttonNegative?: string;
    buttonNeutral?: string;
  };
  act: (action: string, button?: number) => void;
};

/**
 * The two densities must agree: Android counts 160 dpi as scale 1, and 2.75 × 160 = 440. The width
 * and height stand again in the frame of RNCSafeAreaContext.
 */
const window = { width: 390, height: 844, scale: 2.75, fontScale: 1, densityDpi: 440 };
const insets = { top: 24, right: 0, bottom: 0, left: 0 };
/**
 * The keys are those of the texts of an alert. The application receives these numbers through
 * getConstants and compares them with the button passed to act.
 */
const ALERT_BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

function storage({ clock, stored }: Phone) {
  type Done<T> = (error: null, found?: T) => void;
  const soon = (run: () => void) => void clock.add(run);
  return {
    // The values are looked up when the clock runs this, not when it is called, so a write made in
    // between is seen. The pairs keep the order of the keys, with null for a missing one.
    multiGet: (keys: string[], done: Done<[string, string | null][]>) =>
      soon(() =>
        done(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        ),
      ),
    multiSet(pairs: [string, string][], done: Done<void>) {
      // The write happens at once; only the news of it waits for the clock.
      for (const [key, value] of pairs) stored.set(key, value);
      soon(() => done(null));
    },
    multiRemove(keys: string[], done: Done<void>) {
      for (const key of keys) stored.delete(key);
      soon(() => done(null));
    },
    getAllKeys: (done: Done<string[]>) => soon(() => done(null, [...stored.keys()])),
  };
}

/** Movements take a moment and end where they should. */
function animations({ clock }: Phone) {
  type Done = (result: { finished: boolean; value?: number }) => void;
  const running = new Map<number, Done | undefined>();
  // The delete succeeds once for each start, so done is not called twice. If animation 7 is
  // stopped before its 300 are over, done hears finished: false, and the later call finds nothing
  // to end.
  const end = (id: number, result: Parameters<Done>[0]) => {
    const done = running.get(id);
    if (running.delete(id)) done?.(result);
  };
  // The two undefined members are there on purpose: were they absent, the proxy in createModules
  // could answer with a function, and the application would take them for supported.
  return {
    queueAndExecuteBatchedOperations: undefined,
    connectAnimatedNodeToShadowNodeFamily: undefined,
    startAnimatingNode(
      id: number,
      _node: number,
      config: { iterations?: number; toValue?: number },
      done?: Done,
    ) {
      running.set(id, done);
      // With -1 an animation repeats without end, so no end is planned and it stays in running
      // until stopAnimation is called.
      if (config.iterations !== -1) clock.add(() => end(id, { finished: true, value: config.toValue }), 300);
    },
    stopAnimation: (id: number) => void clock.add(() => end(id, { finished: false })),
    // No values are tracked, so the callback hears 0 straight away.
    getValue: (_node: number, done?: (value: number) => void) => done?.(0),
  };
}

/**
 * An entry of null makes a module absent even if a library has it. A name with no entry falls back
 * to what the installed sources hold.
 */
const describe = (phone: Phone): Record<string, Module | null> => ({
  PlatformConstants: {
    forceTouchAvailable: false,
    getConstants: () => ({
      reactNativeVersion: { major: 0, minor: 88, patch: 2, prerelease: null },
      Version: 35,
      Release: '15',
      Model: 'Phone',
      Brand: 'Phone',
      Manufacturer: 'Phone',
      uiMode: 'normal',
    }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
  I18nManager: {
    getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_IN' }),
  },
  SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
  StatusBarManager: { getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }) },
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (done: (state: object) => void) => done({ app_state: 'active' }),
  },
  Appearance: { getColorScheme: () => 'light' },
  AccessibilityInfo: {
    isReduceMotionEnabled: (done: (is: boolean) => void) => done(false),
    isTouchExplorationEnabled: (done: (is: boolean) => void) => done(false),
    isAccessibilityServiceEnabled: (done: (is: boolean) => void) => done(false),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: { insets, frame: { x: 0, y: 0, width: 390, height: 844 } },
    }),
  },
  RNGestureHandlerModule: { installUIRuntimeBindings: () => true },
  IntentAndroid: {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: async () => undefined,
  },
  PermissionsAndroid: {
    checkPermission: async () => true,
    requestPermission: async () => 'granted',
    // Answers by name: for two permissions asked, an object with two keys, both granted.
    requestMultiplePermissions: async (all: string[]) =>
      Object.fromEntries(all.map((name) => [name, 'granted'])),
  },
  DialogManagerAndroid: {
    getConstants: () => ({ ...ALERT_BUTTONS, buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
    // The alert is only put in the list. The application hears nothing until somebody calls act.
    showAlert: (texts: Alert['texts'], _fail: unknown, act: Alert['act']) =>
      void phone.alerts.push({ texts, act }),
  },
  RNCAsyncStorage: storage(phone),
  NativeAnimatedModule: animations(phone),
  WebSocketModule: phone.sockets.native,
  WebRTCModule: calls,
  // The constants of old: they come by `getConstants` now.
  BlobModule: { BLOB_URI_SCHEME: undefined, getConstants: () => ({}) },
  // What it told stands in `expo`.
  NativeUnimoduleProxy: null,
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: {
    // What clock.add returns must be passed on, because the application gives it back to
    // cancelIdleCallback, which is the clock's own remove.
    requestIdleCallback: (run: (given: object) => void) =>
      phone.clock.add(() => run({ didTimeout: false, timeRemaining: () => 50 })),
    cancelIdleCallback: phone.clock.remove,
  },
  NativePerformanceCxx: { now: phone.clock.now, timeOrigin: () => 0 },
  NativeDOMCxx: phone.drawing.elements,
});

/** These are written in C++, of which the packages hold no source. */
const isPartOfEngine = (name: string) => name.endsWith('Cxx');

/** A member that says nothing here is a function without an answer, if an installed library has it. */
export function createModules(phone: Phone) {
  const described = describe(phone);
  const modules = new Map<string, Module | null>();

  function create(name: string) {
    const known = described[name];
    // The test for null comes first, or an installed library would bring back a module that is
    // meant to be absent.
    if (known === null || !(known || isPartOfEngine(name) || isInstalled(name))) return null;
    // Engine modules are left out, since with no source to search all their functions would be
    // reported.
    if (!isPartOfEngine(name)) unknownIn(name, known).forEach(phone.report);
    // The empty getConstants is a default, which a described one replaces.
    return new Proxy<Module>(
      { getConstants: () => ({}), ...known },
      {
        get(all, key) {
          // An invented then would leave an await on the module hanging, so this name is only
          // read, as is toJSON.
          if (typeof key === 'symbol' || key in all || key === 'then' || key === 'toJSON')
            return all[key as string];
          if (isPartOfEngine(name) || hasMember(name, key)) return (all[key] = () => undefined);
          phone.report(`No installed library has ${name}.${key}.`);
          return undefined;
        },
      },
    );
  }

  return (name: string) => {
    // A null is remembered as well, and the check in create runs once for a name, so its reports
    // are not repeated.
    if (!modules.has(name)) modules.set(name, create(name));
    return modules.get(name);
  };
}
