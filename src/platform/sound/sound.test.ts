/*
 * Runs `loadSound` against a mocked player that keeps only its file and whether it is on, to show
 * that a stopped sound cannot be heard.
 */
import { loadSound } from '.';

/** What the phone's player holds and does. */
const player = { file: null as unknown, isOn: false };
const isHeard = () => player.isOn && player.file !== null;

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer(file: unknown) {
    player.file = file;
    return {
      play: () => (player.isOn = true),
      pause: () => (player.isOn = false),
      replace: (next: unknown) => (player.file = next),
      seekTo: async () => {},
    };
  },
}));

test('a stopped sound stays silent, also when it has only just begun or the phone resumes it', async () => {
  const ringtone = loadSound('incallmanager_ringtone.mp3', true);
  ringtone.play();
  ringtone.stop();
  await Promise.resolve();
  expect(isHeard()).toBe(false);
  // Plays the phone's part in resuming the player: it is on again, yet unheard, because `stop`
  // also took its file away.
  player.isOn = true;
  expect(isHeard()).toBe(false);

  ringtone.play();
  await Promise.resolve();
  expect(isHeard()).toBe(true);
});
