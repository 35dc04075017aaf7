/**
 * An Android phone as the application's script sees it: what the native side gives to it, in a realm of its own, which
 * has nothing that only Node knows.
 */
import { isNativeError } from 'node:util/types';
import vm from 'node:vm';
import { createClock, type Clock } from './clock.ts';
import { createDrawing, type Drawing } from './drawing.ts';
import { createExpo } from './expo.ts';
import { createModules, type Alert } from './modules.ts';
import { createNetwork, type Change, type Network } from './network.ts';

export type Phone = {
  clock: Clock;
  drawing: Drawing;
  network: Network;
  sockets: ReturnType<Network['connect']>;
  stored: Map<string, string>;
  secrets: Map<string, string>;
  alerts: Alert[];
  /** What must not happen on a phone. */
  troubles: string[];
  report: (trouble: unknown) => void;
  /** Tells the application of something that the device has noticed. */
  tell: (event: string, data?: object) => void;
  /** How many modules of the application have run. */
  countModules: () => number;
  /**
   * Does what the application has to do next, within so many milliseconds of its time, which stands still while an
   * answer is on its way. Tells whether there was anything to do.
   */
  step: (most: number) => Promise<boolean>;
};

const isInstance = Function.prototype[Symbol.hasInstance];

const textOf = (trouble: unknown) =>
  typeof trouble === 'string' ? trouble : ((trouble as Error)?.stack ?? String(trouble));

/** The scheduler of the toolkit, whose tasks may go on in a next one. */
function createScheduler({ clock, report }: Pick<Phone, 'clock' | 'report'>) {
  type Work = (isLate: boolean) => unknown;
  return {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback(_priority: number, work: Work) {
      const task = { id: 0 };
      const plan = (next: Work) => {
        task.id = clock.add(() => {
          const more = next(false);
          if (typeof more === 'function') plan(more as Work);
        });
      };
      plan(work);
      return task;
    },
    unstable_cancelCallback: ({ id }: { id: number }) => clock.remove(id),
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: clock.now,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_reportError: report,
  };
}

type Given = {
  script: vm.Script;
  backend: string;
  change?: Change;
  /** The same phone, when the application was last open. */
  before?: Phone;
};

/** What moves on a thread of its own: of that a journey sees nothing. */
const unseen = () =>
  new Proxy<Record<string, unknown>>(
    {},
    {
      get(all, name) {
        if (typeof name === 'symbol' || name === 'then') return undefined;
        return (all[name] ??= name.startsWith('create') ? () => ({}) : () => undefined);
      },
    },
  );

export function startPhone({ script, backend, change, before }: Given): Phone {
  const clock = createClock();
  const drawing = createDrawing(clock);
  const network = createNetwork(backend, clock, change);
  const troubles: string[] = [];
  const report = (trouble: unknown) => void troubles.push(textOf(trouble));
  const services = new Map<string, () => { emit?: unknown; runApplication?: unknown }>();
  const tell = (event: string, data?: object) =>
    (services.get('RCTDeviceEventEmitter')!() as { emit: (event: string, data?: object) => void }).emit(
      event,
      data,
    );
  const ran = new Set<number>();
  const phone: Phone = {
    clock,
    drawing,
    network,
    sockets: network.connect(tell),
    stored: new Map(before?.stored),
    secrets: new Map(before?.secrets),
    alerts: [],
    troubles,
    report,
    tell,
    countModules: () => ran.size,
    async step(most) {
      await new Promise(setImmediate);
      const isWaiting = network.isWaiting();
      try {
        return clock.runNext(isWaiting ? 0 : most) || isWaiting;
      } catch (error) {
        report(error);
        return true;
      }
    },
  };

  const realm = vm.createContext(vm.constants.DONT_CONTEXTIFY) as Record<string, unknown>;
  // What is thrown here is an error there, too.
  Object.defineProperty(realm.Error, Symbol.hasInstance, {
    value(this: unknown, thrown: unknown) {
      return (this === realm.Error && isNativeError(thrown)) || isInstance.call(this, thrown);
    },
  });
  const moduleOf = createModules(phone);
  const after = (run: () => void, wait?: number, ...given: []) => clock.add(() => run(...given), wait);
  Object.assign(realm, {
    window: realm,
    self: realm,
    global: realm,
    console: Object.fromEntries(Object.keys(console).map((name) => [name, () => {}])),
    atob,
    btoa,
    TextEncoder,
    TextDecoder,
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    setTimeout: after,
    setInterval: (run: () => void, wait?: number) => clock.repeat(run, wait),
    clearTimeout: clock.remove,
    clearInterval: clock.remove,
    requestAnimationFrame: (run: (now: number) => void) => clock.add(() => run(clock.now()), 16),
    cancelAnimationFrame: clock.remove,
    nativePerformanceNow: clock.now,
    nativeLoggingHook() {},
    nativeRuntimeScheduler: createScheduler(phone),
    nativeFabricUIManager: drawing.manager,
    __turboModuleProxy: moduleOf,
    nativeModuleProxy: new Proxy(
      {},
      { get: (_, name) => (typeof name === 'string' ? moduleOf(name) : undefined) },
    ),
    __nativeComponentRegistry__hasComponent: () => true,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => object) => void services.set(name, get),
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$handleException(error: unknown) {
      report(error);
      return true;
    },
    RN$registerExceptionListener() {},
    RN$inExceptionHandler: () => false,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({
      NativeProps: {},
      bubblingEventTypes: {},
      directEventTypes: {},
      Constants: {},
      Commands: {},
    }),
    expo: createExpo(phone),
    __workletsModuleProxy: unseen(),
    __reanimatedModuleProxy: unseen(),
    _WORKLET: false,
  });
  // The bundle brings the function that defines its modules: here each is counted when it runs.
  type Run = (...given: unknown[]) => unknown;
  let defineCounted: ((run: Run, id: number, ...rest: unknown[]) => void) | undefined;
  Object.defineProperty(realm, '__d', {
    get: () => defineCounted,
    set(define: NonNullable<typeof defineCounted>) {
      defineCounted = (run, id, ...rest) => {
        const count: Run = (...given) => {
          ran.add(id);
          return run(...given);
        };
        define(count, id, ...rest);
      };
    },
  });

  script.runInContext(realm as vm.Context);
  const registry = services.get('AppRegistry')!() as {
    runApplication: (name: string, given: object) => void;
  };
  registry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  return phone;
}
