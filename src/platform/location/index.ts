import { Accuracy, enableNetworkProviderAsync, getCurrentPositionAsync } from 'expo-location';
import { target } from '@/platform/os';

export type Position = { latitude: number; longitude: number };

const TIME_LIMIT = 10_000;

/** Where the device is. Rejects when it cannot tell within ten seconds; asks for no permission. */
export async function currentPosition(): Promise<Position> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), TIME_LIMIT);
  });
  try {
    const accuracy = target === 'ios' ? Accuracy.Highest : Accuracy.Balanced;
    const { coords } = await Promise.race([getCurrentPositionAsync({ accuracy }), tooLate]);
    return { latitude: coords.latitude, longitude: coords.longitude };
  } finally {
    clearTimeout(timer);
  }
}

/** Android's prompt to switch its location services on. Rejects when the user refuses. */
export async function switchOnLocationServices() {
  if (target === 'android') await enableNetworkProviderAsync();
}
