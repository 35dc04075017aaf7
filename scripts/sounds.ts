/** Makes the packaged call sounds. Needs the program "lame"; the results are checked in. */
import { spawnSync } from 'node:child_process';

/**
 * Must agree with the `-s 44.1` given to lame, or the sounds would play at another speed and
 * pitch.
 */
const RATE = 44_100;
const folder = 'src/platform/sound';

/** A soft bell: frequency in hertz, start and length in seconds. */
type Tone = [frequency: number, start: number, length: number];

/**
 * The tones overlap. The last ends 1.26 s after `at`, so rings 2 s apart leave 0.74 s of silence.
 */
const ring = (at: number): Tone[] => [
  [659, at, 0.5],
  [784, at + 0.18, 0.5],
  [988, at + 0.36, 0.9],
];
const sounds: Record<string, Tone[]> = {
  'incallmanager_ringtone.mp3': [...ring(0), ...ring(2), ...ring(4), ...ring(6)],
  'join_sound.mp3': [
    [523, 0, 0.35],
    [784, 0.14, 0.5],
  ],
  'left_sound.mp3': [
    [784, 0, 0.35],
    [523, 0.14, 0.5],
  ],
};

function sampleAt(tones: Tone[], time: number) {
  let sum = 0;
  for (const [frequency, start, length] of tones) {
    const since = time - start;
    if (since < 0 || since > length) continue;
    // Rises within 10 ms, as a sudden start would click, then fades to zero: halfway through a
    // tone about a quarter is left.
    const loudness = Math.min(1, since / 0.01) * (1 - since / length) ** 2;
    const wave = (n: number) => Math.sin(2 * Math.PI * frequency * n * since) / n ** 2;
    sum += loudness * (wave(1) + wave(2) / 2);
  }
  // Kept within -1 and 1, because larger values would wrap around in 16 bits.
  return Math.max(-1, Math.min(1, sum * 0.45));
}

for (const [name, tones] of Object.entries(sounds)) {
  const seconds = Math.max(...tones.map(([, start, length]) => start + length));
  const samples = Int16Array.from({ length: Math.ceil(seconds * RATE) }, (_, n) =>
    Math.round(sampleAt(tones, n / RATE) * 32_767),
  );
  const { status, error } = spawnSync(
    'lame',
    ['-r', '-s', '44.1', '-m', 'm', '--bitwidth', '16', '-b', '48', '--quiet', '-', `${folder}/${name}`],
    { input: new Uint8Array(samples.buffer) },
  );
  // If lame is not installed the status is null, which also ends here, with the reason as cause.
  if (status !== 0) throw new Error(`${name} could not be made with "lame".`, { cause: error });
}
