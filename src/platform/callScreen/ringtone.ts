import { loadSound, type Sound } from '@/platform/sound';

let ringtone: Sound | undefined;

/** Plays until the returned function is called. */
export function playRingtone() {
  ringtone ??= loadSound('incallmanager_ringtone.mp3', true);
  ringtone.play();
  return ringtone.stop;
}
