import { onSignOut } from '@/common/session';
import { mediaVolume, setMediaVolume } from '@/platform/sound';
import { storage } from '@/platform/storage';

const SAVED_LEVEL = 'mediaVolume';
const NOTHING_SAVED = -1;

const savedLevel = async () => Number((await storage.get(SAVED_LEVEL)) || NOTHING_SAVED);

// One task after another: a call raises and restores quickly, and the raised level must not count as the user's.
let last: Promise<unknown> = Promise.resolve();
function inTurn(task: () => Promise<void>) {
  const result = last.then(task);
  last = result.catch(() => {});
  return result;
}

/** Raises the media volume to full and keeps the level from before the first raise. */
export const maxVolume = () =>
  inTurn(async () => {
    const before = (await savedLevel()) === NOTHING_SAVED ? mediaVolume() : undefined;
    await Promise.all([before?.then((level) => storage.set(SAVED_LEVEL, String(level))), setMediaVolume(1)]);
  });

/** Puts back the level from before the first raise, once. */
export const setPrevVolume = () =>
  inTurn(async () => {
    const level = await savedLevel();
    if (level === NOTHING_SAVED) return;
    await setMediaVolume(level);
    await storage.set(SAVED_LEVEL, String(NOTHING_SAVED));
  });

// Signing out empties the storage, the kept level included.
onSignOut(setPrevVolume);
