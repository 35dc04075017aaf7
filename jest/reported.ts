import { waitFor } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import { flushReports } from '@/platform/localServices/reports';
import { storage } from '@/platform/storage';

export type ReportedEvent = { service: string; name: string; data?: Record<string, unknown> };

/** What the outside services receive, in order, when the user of a mobile number does something. */
export async function reported(mobile: string, run: () => void | Promise<void>, count = 1) {
  await storage.set('phoneNumber', mobile);
  const read = async () => {
    const answer = await fetch(`${settings.localBackend}/dev/events?mobile=${mobile}`);
    return (await answer.json()) as ReportedEvent[];
  };
  // What happened earlier would be taken for what happens now.
  await flushReports();
  const before = (await read()).length;
  await run();
  return waitFor(async () => {
    const events = (await read()).slice(before);
    if (events.length < count) throw new Error(`${events.length} of ${count} events arrived`);
    return events;
  });
}
