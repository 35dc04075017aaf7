import { showAlert } from '@/platform/alerts';
import type { PermissionStatus, PermissionWord } from './types';

// A browser remembers a refusal and does not ask again.
const statuses = { granted: 'authorized', denied: 'restricted', prompt: 'undetermined' } as const;
const names = { camera: 'camera', microphone: 'microphone', location: 'geolocation' } as const;

export async function checkPermission(word: PermissionWord): Promise<PermissionStatus> {
  if (word === 'storage') return 'authorized';
  try {
    return statuses[(await navigator.permissions.query({ name: names[word] as PermissionName })).state];
  } catch {
    return 'undetermined';
  }
}

async function ask(word: 'camera' | 'microphone' | 'location') {
  if (word === 'location') {
    // A device that cannot tell where it is has still been allowed to.
    await new Promise<void>((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(),
        (error) => (error.code === error.PERMISSION_DENIED ? reject(error) : resolve()),
        { timeout: 1000, maximumAge: Infinity },
      ),
    );
    return;
  }
  const stream = await navigator.mediaDevices.getUserMedia(
    word === 'camera' ? { video: true } : { audio: true },
  );
  for (const track of stream.getTracks()) track.stop();
}

export async function requestPermission(word: PermissionWord): Promise<PermissionStatus> {
  if (word === 'storage') return 'authorized';
  try {
    await ask(word);
    return 'authorized';
  } catch {
    const status = await checkPermission(word);
    return status === 'restricted' ? 'restricted' : 'denied';
  }
}

/** No page can open a browser's settings, so the user is told where they are. */
export async function openSettings() {
  showAlert(
    'Site settings',
    'Tap the icon beside the address of this page, allow the access there, and try again.',
  );
}
