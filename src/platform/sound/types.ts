/**
 * Names the packaged sounds and the controls of a loaded one.
 */
export type SoundFile = 'incallmanager_ringtone.mp3' | 'join_sound.mp3' | 'left_sound.mp3';
export type Sound = { play: () => void; stop: () => void };
