import { AppState } from 'react-native';
import { storage } from '@/platform/storage';
import { callService, ServiceError } from './call';
import { maskSecrets } from './maskSecrets';

export type Report = { service: string; name: string; data?: unknown };
type Waiting = { at: string; mobile: string | null } & Report;

/** Long enough for a screen's burst of events to leave together. */
const DELAY = 500;
const LONGEST_DELAY = 5 * 60_000;
const MOST = 300;
const UNSENT = 'unsentReports';

let waiting: Waiting[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let delay = DELAY;
let sending = Promise.resolve();
let isStarted = false;
let isStored = false;

/** What leaves is a copy without secrets, taken at once: callers go on changing their records. */
const withoutSecrets = (report: Report) => JSON.parse(JSON.stringify(report, maskSecrets)) as Report;

/**
 * Hands an event, a log line or an error to the services that observe the application. Reports leave in
 * batches; without a network they wait, also for the next start. Never fails, and costs its caller nothing.
 */
export async function report(given: Report) {
  try {
    const entry = { at: new Date().toISOString(), ...withoutSecrets(given) };
    if (!isStarted) start();
    const mobile = await storage.get('phoneNumber');
    waiting.push({ ...entry, mobile });
    if (waiting.length > MOST) waiting.shift();
    timer ??= setTimeout(() => void flushReports(), delay);
  } catch {
    // What only observes the application must not disturb it.
  }
}

function start() {
  isStarted = true;
  // In the background the application may be ended at any moment.
  AppState.addEventListener('change', (state) => {
    if (state === 'background') void flushReports();
  });
  void storage
    .get(UNSENT)
    .then((text) => {
      isStored = Boolean(text);
      if (text) waiting.unshift(...(JSON.parse(text) as Waiting[]));
    })
    .catch(() => {});
}

/** Keeps unsent reports for the next start, except those of a user who has signed out. */
async function store() {
  const current = await storage.get('phoneNumber');
  const kept = waiting.filter(({ mobile }) => mobile === null || mobile === current);
  await storage.set(UNSENT, JSON.stringify(kept));
  // Somebody may have signed out while this was written.
  if ((await storage.get('phoneNumber')) !== current) await store();
}

/** Sends what waits, after what is being sent, or keeps it for the next start. */
export const flushReports = () => (sending = sending.then(send));

async function send() {
  clearTimeout(timer);
  timer = undefined;
  if (waiting.length === 0) return;
  const batch = waiting;
  waiting = [];
  // Only reports that did not reach the service are kept: those that it refuses it would refuse again.
  const isLost = await callService('events', { events: batch }).then(
    () => false,
    (error: unknown) => error instanceof ServiceError && error.code === 'network',
  );
  try {
    if (isLost) {
      waiting = [...batch, ...waiting].slice(-MOST);
      await store();
    } else if (isStored) await storage.remove(UNSENT);
  } catch {
    // Without the storage unsent reports wait in memory.
  }
  isStored = isLost;
  delay = isLost ? Math.min(delay * 4, LONGEST_DELAY) : DELAY;
  if (waiting.length > 0) timer ??= setTimeout(() => void flushReports(), delay);
}
