/*
 * Plays each loaded sound through an audio element of its own; a volume set later reaches the
 * elements already made and those still to come.
 */
import { sources } from './sources';
import type { Sound, SoundFile } from './types';

const players: HTMLAudioElement[] = [];
let volume = 1;

export function loadSound(file: SoundFile, isRepeated = false): Sound {
  const player = new Audio();
  player.preload = 'none';
  player.src = String(sources[file]);
  player.volume = volume;
  player.loop = isRepeated;
  players.push(player);
  return {
    play: () => {
      // `stop` only pauses and keeps the position, so without this a sound would go on from there.
      player.currentTime = 0;
      // A page that nobody has touched yet may play nothing.
      player.play().catch(() => {});
    },
    stop: () => player.pause(),
  };
}

export const mediaVolume = async () => volume;

export async function setMediaVolume(wanted: number) {
  volume = wanted;
  for (const player of players) player.volume = wanted;
}
