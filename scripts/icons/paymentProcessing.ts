/**
 * Draws the animation that shows while a bank decides: node scripts/icons/paymentProcessing.ts
 * A vector animation, because it has to be sharp at its size, with its pictures inside: no player looks for files.
 */
import { writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { format, resolveConfig } from 'prettier';
import { draw } from './draw.ts';

const FILE = 'src/components/payments/pay/waiting/paymentProcessing.json';
const SIDE = 1080;
/**
 * At 60 frames a second, one round takes two seconds.
 */
const FRAMES = 120;
const PICTURE = 120;
const RING = 400;

const glyphs = [
  'credit-card',
  'currency-inr',
  'bank',
  'device-mobile',
  'shield-check',
  'wallet',
  'receipt',
  'lock-key',
  'hand-coins',
  'clock',
];
const grounds = ['green', 'teal', 'yellow'];

/**
 * In Lottie, `a: 0` marks a fixed value and `a: 1` a list of keyframes, as `moving` makes it.
 */
const still = (k: number | number[]) => ({ a: 0, k });
const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
/**
 * Each key but the last carries the easing towards the next one; after the last there is nothing
 * to ease to.
 */
const moving = (keys: [frame: number, value: number[]][]) => ({
  a: 1,
  k: keys.map(([t, s], index) => (index < keys.length - 1 ? { ...ease, t, s } : { t, s })),
});
/**
 * What the layers share. Each is visible from the first frame to the last, so nothing blinks when
 * the animation starts over.
 */
const layer = { ddd: 0, sr: 1, ao: 0, ip: 0, op: FRAMES, st: 0, bm: 0 };
const middle = still([SIDE / 2, SIDE / 2, 0]);

/** The pictures stand in a ring and swell one after the other. */
const things = glyphs.map((glyph, index) => {
  const fill = grounds[index % grounds.length];
  // The disc's colour goes round the three grounds, so the fourth picture is green again. The
  // picture becomes a PNG inside the JSON, which is drawn at 120 pixels and enlarged while it
  // swells.
  const svg = draw({ glyph, style: 'bold', ink: 'white', shape: 'disc', fill }, PICTURE, PICTURE);
  const picture = new Resvg(svg).render().asPng().toString('base64');
  // The quarter turn taken off puts the first picture at the top, at (540, 140); as y grows
  // downwards, the others follow clockwise.
  const angle = (2 * Math.PI * index) / glyphs.length - Math.PI / 2;
  // A swell lasts 24 frames and the next begins after 10, so neighbours overlap. The tenth runs
  // from frame 90 to 114 and is back at its small size before the round ends at 120; more pictures
  // or longer swells would break that.
  const begin = index * 10;
  // Sizes in percent. At 140 a picture is 168 wide and reaches 484 from the middle, inside the 540
  // that the canvas has.
  const [small, large] = [100, 140].map((size) => [size, size, 100]);
  return {
    asset: {
      id: `image_${index}`,
      w: PICTURE,
      h: PICTURE,
      u: '',
      p: `data:image/png;base64,${picture}`,
      e: 1,
    },
    layer: {
      ...layer,
      ind: index + 1,
      ty: 2,
      nm: `img_${index}.png`,
      refId: `image_${index}`,
      ks: {
        o: still(100),
        r: still(0),
        p: still([SIDE / 2 + RING * Math.cos(angle), SIDE / 2 + RING * Math.sin(angle), 0].map(Math.round)),
        a: still([PICTURE / 2, PICTURE / 2, 0]),
        s: moving([
          [begin, small],
          [begin + 12, large],
          [begin + 24, small],
        ]),
      },
    },
  };
});

/**
 * A layer of drawn shapes around the middle of the canvas, so positions in `it` count from there.
 * `r` is the rotation, fixed or moving. The group's transform `tr` has to be its last item.
 */
const shapes = (ind: number, nm: string, r: object, it: object[]) => ({
  ...layer,
  ind,
  ty: 4,
  nm,
  ks: { o: still(100), r, p: middle, a: still([0, 0, 0]), s: still([100, 100, 100]) },
  shapes: [
    {
      ty: 'gr',
      it: [
        ...it,
        { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
      ],
    },
  ],
});
/**
 * `size` is the diameter.
 */
const circle = (size: number) => ({ ty: 'el', d: 1, s: still([size, size]), p: still([0, 0]) });
/**
 * Colour parts run from 0 to 1, not to 255; the 1 added at the end is the opacity.
 */
const line = (color: number[], width: number) => ({
  ty: 'st',
  c: still([...color, 1]),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});
const mint = [0.85, 0.95, 0.93];
const green = [0, 0.7, 0.56];

/**
 * One full turn in exactly one round: 360 degrees looks like 0, so the loop shows no jump. The
 * trim leaves 28 percent of the circle as the arc.
 */
const turning = shapes(
  11,
  'turning arc',
  moving([
    [0, [0]],
    [FRAMES, [360]],
  ]),
  [circle(440), { ty: 'tm', s: still(0), e: still(28), o: still(0), m: 1 }, line(green, 28)],
);
/**
 * Has the diameter and width of the turning arc, which therefore covers it exactly as it passes.
 */
const track = shapes(13, 'track', still(0), [circle(440), line(mint, 28)]);
const card = shapes(14, 'card', still(0), [
  { ty: 'rc', d: 1, s: still([240, 150]), p: still([0, 0]), r: still(20) },
  { ty: 'fl', c: still([0, 0.28, 0.36, 1]), o: still(100) },
]);
/**
 * As wide as the card, and from 42 to 14 above its middle. It has no rounding, which does not
 * show, as the card's corners end above it.
 */
const stripe = shapes(11, 'stripe', still(0), [
  { ty: 'rc', d: 1, s: still([240, 28]), p: still([0, -28]), r: still(0) },
  { ty: 'fl', c: still([0.99, 0.59, 0.09, 1]), o: still(100) },
]);

/**
 * Lottie draws the first layer on top, so the stripe must be listed before the card and the arc
 * before its track.
 */
const animation = {
  v: '5.7.4',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: SIDE,
  h: SIDE,
  nm: 'payment processing',
  ddd: 0,
  assets: things.map(({ asset }) => asset),
  layers: [...things.map((thing) => thing.layer), stripe, turning, track, card],
  markers: [],
};

/**
 * The configuration is looked up for the written file's path, so the JSON is formatted like its
 * neighbours.
 */
const config = await resolveConfig(FILE);
const text = await format(JSON.stringify(animation), { ...config, parser: 'json' });
writeFileSync(FILE, text);
console.log(`${FILE}: ${Math.round(text.length / 1024)} KB`);
