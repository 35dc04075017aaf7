/** A vector animation: scraps of paper that rain down once. */
const SIDE = 400;
/**
 * At 60 frames a second this makes 2.5 seconds.
 */
const FRAMES = 150;
const SCRAPS = 40;

/**
 * Red, green and blue from 0 to 1; the fill adds the opacity. Scraps take them in turn, so 0 and 4
 * share the first.
 */
const inks = [
  [0, 0.7, 0.56],
  [0.99, 0.59, 0.09],
  [0, 0.53, 0.73],
  [0.9, 0.3, 0.4],
];

const still = (k: number | number[]) => ({ a: 0, k });
const linear = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
/**
 * Two keyframes with an even pace between them. Until the first is reached, its value holds.
 */
const moving = (from: number, to: number, first: number[], last: number[]) => ({
  a: 1,
  k: [
    { ...linear, t: from, s: first },
    { t: to, s: last },
  ],
});

/** Between 0 and 1, scattered, and the same each time. */
function scatter(index: number, what: number) {
  const value = Math.sin(index * 127.1 + what * 311.7) * 43758.5453;
  // Floor rather than truncation keeps negative values in range: -3.2 gives 0.8.
  return value - Math.floor(value);
}

const layers = Array.from({ length: SCRAPS }, (_, index) => {
  const x = SIDE * scatter(index, 0);
  // At most 50, and the fall takes 95 frames, so the last scrap is below the edge by frame 145,
  // before the animation ends at 150.
  const start = Math.round(50 * scatter(index, 1));
  const drift = 60 * (scatter(index, 2) - 0.5);
  const turns = 360 + 720 * scatter(index, 3);
  return {
    ddd: 0,
    ind: index + 1,
    ty: 4,
    sr: 1,
    ao: 0,
    ip: 0,
    op: FRAMES,
    st: 0,
    bm: 0,
    ks: {
      o: still(100),
      r: moving(start, FRAMES, [0], [turns]),
      p: moving(start, start + 95, [x, -20, 0], [x + drift, SIDE + 20, 0]),
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
    },
    shapes: [
      {
        ty: 'gr',
        it: [
          { ty: 'rc', d: 1, s: still([7, 13]), p: still([0, 0]), r: still(1) },
          { ty: 'fl', c: still([...(inks[index % inks.length] ?? []), 1]), o: still(100) },
          { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
        ],
      },
    ],
  };
});

export const confetti = {
  v: '5.7.4',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: SIDE,
  h: SIDE,
  nm: 'confetti',
  ddd: 0,
  assets: [],
  layers,
  markers: [],
};
