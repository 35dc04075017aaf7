import dayjs from 'dayjs';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';

/** Failed tries of one number, kept so that leaving the application does not start the count again. */
type LockEntry = { startTime: string; phoneNumber: string; invalidAttems: number };

const KEY = 'timeOutData';
const LOCKED_AT = 3;
const LOCK_SECONDS = 120;

async function read(): Promise<LockEntry[]> {
  const text = await storage.get(KEY);
  const entries: unknown = text ? JSON.parse(text) : [];
  return Array.isArray(entries) ? (entries as LockEntry[]) : [];
}

// Changes wait for each other: each reads the whole record, changes one entry and writes all back.
let lastChange: Promise<unknown> = Promise.resolve();

function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const result = lastChange.then(change);
  lastChange = result.catch(() => undefined);
  return result;
}

const without = (entries: LockEntry[], phoneNumber: string) =>
  entries.filter((entry) => entry.phoneNumber !== phoneNumber);

export async function storeFailedTries(phoneNumber: string, invalidAttems: number) {
  try {
    await inTurn(async () => {
      // An unreadable record must not keep new tries from being counted.
      const entries = await read().catch(() => []);
      const entry = { startTime: dayjs().format('YYYY-MM-DDTHH:mm:ss.SSSZ'), phoneNumber, invalidAttems };
      const known = entries.some((one) => one.phoneNumber === phoneNumber);
      const next = known
        ? entries.map((one) => (one.phoneNumber === phoneNumber ? entry : one))
        : [...entries, entry];
      await storage.set(KEY, JSON.stringify(next));
    });
  } catch (error) {
    void CommonBugFender('OTPVerification__storeTimerData_try', error);
  }
}

/** The failed tries to go on counting from; 0 again after the last allowed one. Removes a lock that has ended. */
export async function readFailedTries(phoneNumber: string): Promise<number> {
  try {
    return await inTurn(async () => {
      const entries = await read();
      const entry = entries.find((one) => one.phoneNumber === phoneNumber);
      if (entry?.invalidAttems !== LOCKED_AT) return entry?.invalidAttems ?? 0;
      const age = Math.ceil((Date.now() - new Date(entry.startTime).getTime()) / 1000);
      if (age >= LOCK_SECONDS) await storage.set(KEY, JSON.stringify(without(entries, phoneNumber)));
      return 0;
    });
  } catch (error) {
    void CommonBugFender('OTPVerification_getTimerData_try', error);
    return 0;
  }
}

export async function forgetFailedTries(phoneNumber: string) {
  try {
    await inTurn(async () => {
      const entries = await read();
      if (entries.length) await storage.set(KEY, JSON.stringify(without(entries, phoneNumber)));
    });
  } catch (error) {
    void CommonBugFender('OTPVerification_removeFromStore_try', error);
  }
}
