/*
 * Serves two JSON documents at the addresses of static files: the settings of the symptom checker
 * card and a Lottie animation of its mascot. The card is built per request, because its picture
 * addresses need the origin of the caller. The animation is a constant put together from small
 * helpers for shapes and fixed values.
 */
import type { Hono } from 'hono';
import { pictureAddress } from '../core/pictures.ts';
import { symptoms } from './symptomReport.ts';

/**
 * Each pair holds the key of a symptom and the name of its tile picture.
 */
const tiles = [
  ['fever', 'fever'],
  ['cough', 'coughing'],
  ['headache', 'headache'],
  ['stomach pain', 'stomach'],
  ['back pain', 'back-pain'],
  ['skin rash', 'skin-cancer'],
] as const;

/** The card of the symptom checker on the consult page. */
const card = (origin: string) => ({
  showSymptomCheckerOnApp: true,
  entryPoints: {
    subText: 'Not feeling well? Tell us your symptoms.',
    helperText: 'CHECK YOUR SYMPTOMS',
    symptoms: tiles.map(([wanted, icon]) => {
      // Each key in tiles must exist in symptoms. A key without a match would make this
      // destructuring throw when the card is requested.
      const { id, name } = symptoms.find(({ key }) => key === wanted)!;
      return { id, name, appImg: pictureAddress(origin, 'tile', icon) };
    }),
  },
});

/**
 * Lottie marks a property without keyframes with a: 0 and keeps its value in k.
 */
const still = (k: unknown) => ({ a: 0, k });
/**
 * Lottie colour channels run from 0 to 1, not to 255; the last one is opacity.
 */
const colour = (red: number, green: number, blue: number) => still([red, green, blue, 1]);
/**
 * A Lottie group ends with its transform. Earlier shapes lie on top of later ones, which is why
 * the mascot lists its eyes and smile before the large circle of the face.
 */
const circle = (size: number, x: number, y: number, fill: ReturnType<typeof colour>) => ({
  ty: 'gr',
  it: [
    { ty: 'el', p: still([x, y]), s: still([size, size]) },
    { ty: 'fl', c: fill, o: still(100) },
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
});
/**
 * Spread into each keyframe but the last, which has no following stretch to ease. The scale goes
 * from 92 to 104 and back in 90 frames, three seconds at 30 frames a second.
 */
const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };

/**
 * An open curve through three points. The handles in i and o are relative to their own point, not
 * to the origin.
 */
const bend = {
  c: false,
  v: [
    [-17, 14],
    [0, 23],
    [17, 14],
  ],
  i: [
    [0, 0],
    [-9, 0],
    [0, 0],
  ],
  o: [
    [5, 6],
    [9, 0],
    [0, 0],
  ],
};
const smile = {
  ty: 'gr',
  it: [
    { ty: 'sh', ks: still(bend) },
    { ty: 'st', c: colour(1, 1, 1), o: still(100), w: still(5), lc: 2, lj: 2 },
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
};

/** The mascot: a face that breathes. */
const mascot = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 90,
  w: 200,
  h: 120,
  nm: 'mascot',
  ddd: 0,
  assets: [],
  layers: [
    {
      ty: 4,
      ind: 1,
      nm: 'face',
      ip: 0,
      op: 90,
      st: 0,
      sr: 1,
      ddd: 0,
      bm: 0,
      ks: {
        o: still(100),
        r: still(0),
        p: still([100, 60, 0]),
        a: still([0, 0, 0]),
        s: {
          a: 1,
          k: [
            { t: 0, s: [92, 92, 100], ...ease },
            { t: 45, s: [104, 104, 100], ...ease },
            { t: 90, s: [92, 92, 100] },
          ],
        },
      },
      shapes: [
        circle(10, -17, -6, colour(1, 1, 1)),
        circle(10, 17, -6, colour(1, 1, 1)),
        smile,
        circle(96, 0, 0, colour(0.04, 0.36, 0.45)),
      ],
    },
  ],
};

export function symptomFiles(app: Hono) {
  // The pattern lets the prod and qa file names through, and both get the same card.
  app.get('/assets/images/askVelora/:name{ask_velora_config_(?:prod|qa)\\.json}', (c) =>
    c.json(card(new URL(c.req.url).origin)),
  );
  app.get('/assets/images/askVelora/animation/animation_mascot_slow.json', (c) => c.json(mascot));
}
