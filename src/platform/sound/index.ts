import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';
import { requireOptionalNativeModule } from 'expo';
import { sources } from './sources';
import type { Sound, SoundFile } from './types';

export type { Sound } from './types';

const system = requireOptionalNativeModule<{ get: () => number; set: (volume: number) => void }>(
  'MediaVolume',
);
const players: AudioPlayer[] = [];
let volume = 1;

/**
 * A packaged sound; each `play` plays it from its beginning, once or until `stop`, also on a phone that is set to silent.
 */
export function loadSound(file: SoundFile, isRepeated = false): Sound {
  if (players.length === 0) void setAudioModeAsync({ playsInSilentMode: true }).catch(() => {});
  // An iPhone's call uses the same audio session: it would fall silent with the end of a tone.
  const player = createAudioPlayer(null, { keepAudioSessionActive: true });
  player.volume = volume;
  player.loop = isRepeated;
  players.push(player);
  return {
    play() {
      player.replace(sources[file]);
      player.play();
    },
    stop() {
      player.pause();
      // An iPhone that has paused a player behind other applications resumes it, stopped or not.
      player.replace(null);
    },
  };
}

/** From 0 to 1: the phone's media volume on Android, elsewhere that of the application's own sounds. */
export const mediaVolume = async () => system?.get() ?? volume;

export async function setMediaVolume(wanted: number) {
  if (system) {
    system.set(wanted);
    return;
  }
  volume = wanted;
  for (const player of players) player.volume = wanted;
}
