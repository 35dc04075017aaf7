import { useUIElements } from '@/components/ui/UIElements';
import { CommonBugFender } from '@/platform/logging';

/** Milliseconds for which the sound at the end of a call plays. */
const LAST_SOUND = 2_000;

const logged = (work: Promise<unknown>) =>
  work.catch((error: unknown) => void CommonBugFender('playing_callertune__failed', error));

/** The sounds with which a call begins and ends, as loud as the telephone can. */
export function useCallTones() {
  const { joinAudioTrack, disconnectAudioTrack, maxVolume, setPrevVolume } = useUIElements();
  return {
    playJoined: () => void logged(maxVolume().then(() => joinAudioTrack?.play())),
    playLeft() {
      joinAudioTrack?.stop();
      void logged(maxVolume().then(() => disconnectAudioTrack?.play()));
      setTimeout(() => void logged(setPrevVolume()), LAST_SOUND);
    },
    stop() {
      joinAudioTrack?.stop();
      void logged(setPrevVolume());
    },
  };
}
