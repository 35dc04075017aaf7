import { storage } from '@/platform/storage';

const KEY = 'missedCancellations';
type Data = Record<string, string>;

const kept = async () => JSON.parse((await storage.get(KEY)) ?? '[]') as Data[];

/**
 * Keeps the message of a doctor who cancels while the user is elsewhere: they may open the application without its
 * notification.
 */
export const keepCancellation = async (data: Data) =>
  storage.set(KEY, JSON.stringify([...(await kept()), data]));

/** What has been kept since the user was last here. */
export async function takeCancellations() {
  const missed = await kept();
  if (missed.length) await storage.remove(KEY);
  return missed;
}
