import type { SoundFile } from './types';

/** The packaged files as the bundler names them: a number on phones, an address in a browser. */
export const sources: Record<SoundFile, number | string> = {
  'incallmanager_ringtone.mp3': require('./incallmanager_ringtone.mp3'),
  'join_sound.mp3': require('./join_sound.mp3'),
  'left_sound.mp3': require('./left_sound.mp3'),
};
