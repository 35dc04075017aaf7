/*
 * Checks that uncaught errors and rejected promises are reported, on phones through the global
 * handler and the engine's rejection tracker, in browsers through window events. Both tests put
 * fakes in place of these hooks, trigger them by hand and look at what was told.
 */
import { storage } from '@/platform/storage';
import { reported } from '../../../jest/reported';
import { startTracing } from '.';
import { onUncaught as onUncaughtInBrowser } from './uncaught.web';

const mobile = '9111100021';
const options = { dsn: '', enableNative: true, tracesSampleRate: 1, tracingOrigins: [] };

test('an error that ends the application is reported first, and so is a promise that nobody waits for', async () => {
  await storage.set('phoneNumber', mobile);
  // `onUncaught` looks up the engine and the present handler when it is called, so both fakes must
  // stand before `startTracing`.
  const engine = { enablePromiseRejectionTracker: jest.fn() };
  Object.assign(globalThis, { HermesInternal: engine });
  const end = jest.fn();
  ErrorUtils.setGlobalHandler(end);
  const crash = new Error('No such screen');
  const ended = new Promise((resolve) => end.mockImplementation(resolve));
  const events = await reported(
    mobile,
    async () => {
      await startTracing(options);
      engine.enablePromiseRejectionTracker.mock.calls[0][0].onUnhandled(1, new Error('Nobody waits'));
      ErrorUtils.getGlobalHandler()(crash, true);
      // The former handler is called only once the wait for the report has ended, so it cannot
      // have run yet.
      expect(end).not.toHaveBeenCalled();
      await ended;
    },
    3,
  );
  expect(end).toHaveBeenCalledWith(crash, true);
  expect(events).toMatchObject([
    { service: 'tracing' },
    { service: 'crashReporting', data: { message: 'Nobody waits' } },
    { service: 'crashReporting', data: { message: 'No such screen', stack: expect.any(String) } },
  ]);
});

test('a browser tells of both', () => {
  const listeners: Record<string, (event: object) => void> = {};
  const page = globalThis.window as unknown as { addEventListener: unknown };
  page.addEventListener = (kind: string, listener: () => void) => (listeners[kind] = listener);
  const tell = jest.fn();
  onUncaughtInBrowser(tell);
  // With a null `error` the listener falls back to `message`, hence the text in the first expected
  // call.
  listeners.error!({ error: null, message: 'Script error.' });
  listeners.unhandledrejection!({ reason: 'late' });
  expect(tell.mock.calls).toEqual([['Script error.'], ['late']]);
});
