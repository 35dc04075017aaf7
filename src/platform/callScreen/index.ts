import { loadSound, type Sound } from '@/platform/sound';

let ringtone: Sound | undefined;

/** Lets the phone ring until the returned function is called. */
export function ring() {
  ringtone ??= loadSound('incallmanager_ringtone.mp3', true);
  ringtone.play();
  return ringtone.stop;
}
