export type Sound = { play: () => void; stop: () => void };

/** Packaged sounds by file name. */
export function loadSound(_file: 'incallmanager_ringtone.mp3' | 'join_sound.mp3' | 'left_sound.mp3'): Sound {
  return { play: () => {}, stop: () => {} };
}

export async function mediaVolume() {
  return 1;
}
export async function setMediaVolume(_volume: number) {}
