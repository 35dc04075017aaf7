import { inTime } from '@/common/inTime';
import { flushReports } from '@/platform/localServices';

type Rejections = { allRejections: boolean; onUnhandled: (id: number, error: unknown) => void };
type Engine = { enablePromiseRejectionTracker?: (options: Rejections) => void };

/** Tells of errors that nobody catches, rejected promises included. */
export function onUncaught(tell: (error: unknown) => Promise<void>) {
  const end = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error: unknown, isFatal) => {
    // With this the application ends, so its last report has to leave first.
    const leave = () => end(error, isFatal);
    inTime(tell(error).then(flushReports), 'The last report', 2_000).then(leave, leave);
  });
  const { HermesInternal: engine } = globalThis as { HermesInternal?: Engine };
  engine?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => void tell(error),
  });
}
