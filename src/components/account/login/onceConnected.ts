import { onConnectionChanged } from '@/platform/network';

/** Fetches code; where that fails, again as soon as the device comes online. */
export async function onceConnected<Code>(fetchCode: () => Promise<Code>): Promise<Code> {
  try {
    return await fetchCode();
  } catch {
    await new Promise<void>((resolve) => {
      const stop = onConnectionChanged((isConnected) => {
        if (!isConnected) return;
        stop();
        resolve();
      });
    });
    return onceConnected(fetchCode);
  }
}
