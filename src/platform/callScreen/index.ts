import { showAlert } from '@/platform/alerts';
import { loadSound, type Sound } from '@/platform/sound';

type IncomingCall = {
  /** The appointment that the call belongs to. */
  id: string;
  title: string;
  text: string;
};

const ringing = new Set<string>();
let ringtone: Sound | undefined;

/** Stops the sound; the question itself stays until it is answered. */
export const silence = () => ringtone?.stop();

/**
 * Lets the phone ring. Resolves with whether the user takes the call, or with nothing while the same call
 * rings already.
 */
export function ring({ id, title, text }: IncomingCall) {
  if (ringing.has(id)) return Promise.resolve(undefined);
  ringing.add(id);
  ringtone ??= loadSound('incallmanager_ringtone.mp3');
  ringtone.play();
  return new Promise<boolean>((resolve) => {
    const answer = (isAccepted: boolean) => () => {
      ringing.delete(id);
      silence();
      resolve(isAccepted);
    };
    showAlert(title, text, [
      { text: 'Reject', style: 'destructive', onPress: answer(false) },
      { text: 'Accept', onPress: answer(true) },
    ]);
  });
}
