/** What Expo and its modules give to the application. */
import { randomFillSync, randomUUID } from 'node:crypto';
import type { Phone } from './device.ts';
import { createFiles } from './files.ts';
import { functionsOf, hasMember, isInstalled, unknownIn } from './installed.ts';
import type { Module } from './modules.ts';
import type { Answer } from './network.ts';

type Listener = (...given: unknown[]) => void;

/**
 * Listeners sit in one Set per event, so the same function added twice for an event is called once
 * per emit, and a single removal drops it.
 */
class EventEmitter {
  listeners = new Map<string, Set<Listener>>();
  addListener(event: string, listener: Listener) {
    // The returned remove works on this very Set. After removeAllListeners a new Set is made for
    // the event, and an old remove touches only the detached one.
    const all = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, all.add(listener));
    return { remove: () => void all.delete(listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  listenerCount(event: string) {
    return this.listeners.get(event)?.size ?? 0;
  }
  emit(event: string, ...given: unknown[]) {
    // The Set is copied first, so listeners may add or remove others while they run. One that is
    // removed during the round is still called in it; one that throws ends the round.
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener.apply(this, given);
  }
}
export class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}
class NativeModule extends EventEmitter {
  // Libraries ask every module for these.
  __expo_module_name__ = undefined;
  /**
   * Being present, though undefined, keeps this from reaching the fallbacks of the proxy in
   * createExpo, which would hand out a function or report the name.
   */
  startObserving = undefined;
  removeListeners() {}
}

function requests({ network, clock }: Phone) {
  class NativeResponse extends SharedObject {
    /**
     * NativeRequest.start fills this in. The getters and readers below throw if they are used
     * earlier, since the exclamation marks check nothing at run time.
     */
    answer?: Answer;
    get _rawHeaders() {
      return this.answer!.headers;
    }
    get status() {
      return this.answer!.status;
    }
    get statusText() {
      return '';
    }
    get url() {
      return this.answer!.url;
    }
    get redirected() {
      return false;
    }
    async text() {
      return this.answer!.whole!.toString();
    }
    async arrayBuffer() {
      // A Buffer may be a view into a larger shared block of memory. Copying it first gives a
      // buffer of exactly the answer's length.
      return new Uint8Array(this.answer!.whole!).buffer;
    }
    async startStreaming() {
      const { whole, parts } = this.answer!;
      // An answer that came whole is returned at once and no events follow. Otherwise null is
      // returned, and the parts arrive as events while the caller goes on.
      if (whole) return new Uint8Array(whole);
      void this.#pass(parts!);
      return null;
    }
    async #pass(parts: ReadableStream<Uint8Array>) {
      try {
        // Parts are emitted from the clock, not from this loop. The end is queued only after the
        // last part has been, and a stream that breaks queues didFailWithError in place of
        // didComplete.
        for await (const part of parts) clock.add(() => this.emit('didReceiveResponseData', part));
        clock.add(() => this.emit('didComplete'));
      } catch (error) {
        clock.add(() => this.emit('didFailWithError', String(error)));
      }
    }
    cancelStreaming() {}
  }
  class NativeRequest extends SharedObject {
    #response: NativeResponse;
    /**
     * The signal goes to fetch, so cancel makes a pending start reject, and breaks a stream that
     * is still being read. An aborted controller stays aborted, so a cancelled request cannot be
     * started again.
     */
    #end = new AbortController();
    constructor(response: NativeResponse) {
      super();
      this.#response = response;
    }
    async start(address: string, init: object, body?: Uint8Array) {
      // The response given to the constructor is filled and returned, so listeners the application
      // put on it beforehand stay in place.
      this.#response.answer = await network.ask(address, init, body, this.#end.signal);
      return this.#response;
    }
    cancel() {
      this.#end.abort();
    }
  }
  return { NativeRequest, NativeResponse };
}

/**
 * Makes an async function that ignores its arguments. It resolves to the same value on each call,
 * not to a copy, so an object such as the one in granted is shared by its callers.
 */
const always = (value?: unknown) => async () => value;
const granted = always({ granted: true, canAskAgain: true, status: 'granted', expires: 'never' });
const denied = always({ granted: false, canAskAgain: false, status: 'denied', expires: 'never' });

function describe(phone: Phone): Record<string, Module> {
  const { secrets, network } = phone;
  // Downloads take the same way as other requests. A status of 300 or more throws before
  // createFiles has written anything, so a failed download leaves no file.
  const files = createFiles(async (address) => {
    const { status, whole } = await network.ask(address);
    if (status >= 300) throw new Error(`The server answered ${status}.`);
    return whole!;
  }, SharedObject);
  const here = {
    coords: { latitude: 17.43, longitude: 78.4, accuracy: 10, altitude: 0, heading: 0, speed: 0 },
    timestamp: 1,
  };
  // Spreading is shallow: the second ExponentImagePicker replaces the one from files. It therefore
  // spreads that one again, or the functions that launch the camera and the library would be lost.
  return {
    ...files,
    ExponentImagePicker: {
      ...files.ExponentImagePicker,
      getCameraPermissionsAsync: granted,
      requestCameraPermissionsAsync: granted,
      getMediaLibraryPermissionsAsync: granted,
      requestMediaLibraryPermissionsAsync: granted,
    },
    ExpoFetchModule: requests(phone),
    ExpoSecureStore: {
      // Only a missing key gives null; an empty string that was stored comes back as it is.
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      // The value comes before the key here, the reverse of what Map.set takes.
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExpoCrypto: { getRandomValues: (array: Uint8Array) => randomFillSync(array), randomUUID },
    ExponentConstants: {
      // As `app.config.ts` has it, for the build that speaks to the local back end.
      manifest: JSON.stringify({
        slug: 'velora-patient',
        scheme: 'vudovuderovozi',
        version: '1.0.0',
        extra: {},
      }),
      executionEnvironment: 'bare',
      statusBarHeight: insetTop,
      name: undefined,
      appOwnership: undefined,
    },
    ExpoUpdates: {
      isEnabled: false,
      isEmbeddedLaunch: true,
      isUsingEmbeddedAssets: true,
      isEmergencyLaunch: false,
      checkAutomatically: 'NEVER',
      initialContext: {},
      manifest: undefined,
      manifestString: '{}',
      channel: '',
      runtimeVersion: '1.0.0',
      localAssets: {},
      updateId: undefined,
      emergencyLaunchReason: undefined,
      launchDuration: undefined,
      commitTime: undefined,
      shouldDeferToNativeForAPIMethodAvailabilityInDevelopment: false,
    },
    ExpoApplication: {
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      getInstallReferrerAsync: always(''),
    },
    ExpoDevice: { isDevice: true, osName: 'Android', osVersion: '15', deviceType: 1, modelId: undefined },
    ExpoFontLoader: { getLoadedFonts: () => [], loadedFonts: [], loadAsync: always() },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoNetwork: {
      getNetworkStateAsync: always({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
    },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null, clearLastNotificationResponse() {} },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: denied, requestPermissionsAsync: denied },
    ExpoAudio: { getRecordingPermissionsAsync: granted, requestRecordingPermissionsAsync: granted },
    ExpoLocation: {
      getForegroundPermissionsAsync: granted,
      requestForegroundPermissionsAsync: granted,
      hasServicesEnabledAsync: always(true),
      getCurrentPositionAsync: always(here),
      getLastKnownPositionAsync: always(null),
    },
    ExpoSharing: {
      getSharedPayloads: () => [],
      getResolvedSharedPayloadsAsync: always([]),
    },
  };
}
/**
 * Though declared below describe, this is set by the time it is read, because describe runs only
 * when createExpo is called. A call while this module is still loading would throw.
 */
const insetTop = 24;

/** What is not described here has the functions of the installed library, which answer nothing. */
const silentFunctions = (module: string) =>
  Object.fromEntries(functionsOf(module).map((name) => [name, always()]));
/**
 * The class gets the functions of the whole module, as the sources are not split by class. They go
 * on the prototype, where one named release would hide that of SharedObject.
 */
function createClass(module: string) {
  class Silent extends SharedObject {}
  Object.assign(Silent.prototype, silentFunctions(module));
  return Silent;
}

export function createExpo(phone: Phone) {
  const described = describe(phone);
  const modules = new Map<string, Module | undefined>();

  function create(name: string) {
    // A name that is neither described nor found in the installed sources gives undefined, as a
    // missing module.
    if (!described[name] && !isInstalled(name)) return undefined;
    unknownIn(name, described[name]).forEach(phone.report);
    return new Proxy<Module>(Object.assign(new NativeModule(), described[name]), {
      get(all, key) {
        // A function under then would make await treat the module as a promise and wait forever,
        // and JSON.stringify would call one under toJSON. Members set to undefined also end here,
        // without a report.
        if (typeof key === 'symbol' || key in all || key === 'then' || key === 'toJSON')
          return all[key as string];
        // This must come before the test for capitals, which would otherwise make a class of
        // ViewPrototypes. Whatever view is asked for gets the functions of the whole module.
        if (key === 'ViewPrototypes') return (all[key] = new Proxy({}, { get: () => silentFunctions(name) }));
        // A capital is taken to mean a class. Storing it gives later reads the same class, which
        // instanceof relies on.
        if (/^[A-Z]/.test(key)) return (all[key] = createClass(name));
        if (hasMember(name, key)) return (all[key] = always());
        // Nothing is stored for an unknown member, so each further read reports it again.
        phone.report(`No installed library has ${name}.${key}.`);
        return undefined;
      },
    });
  }

  return {
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    modules: new Proxy<Record<string, Module | undefined>>(
      {},
      {
        get(_, name) {
          if (typeof name === 'symbol') return undefined;
          // Asking has instead of testing the value lets an undefined module be remembered too.
          if (!modules.has(name)) modules.set(name, create(name));
          return modules.get(name);
        },
      },
    ),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    uuidv4: randomUUID,
    uuidv5: randomUUID,
    installOnUIRuntime() {},
  };
}
