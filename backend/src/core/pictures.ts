import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import type { Context, Hono } from 'hono';

/** The pictures that an editor would upload: an icon and a few words on a coloured ground, drawn when asked for. */
const shapes = {
  banner: { width: 1120, height: 480 },
  scene: { width: 1120, height: 480 },
  poster: { width: 1120, height: 575 },
  story: { width: 552, height: 771 },
  strip: { width: 1280, height: 280 },
  offer: { width: 1120, height: 714 },
  tile: { width: 240, height: 240 },
  logo: { width: 320, height: 180 },
  badge: { width: 200, height: 80 },
};
type Shape = keyof typeof shapes;
const WIDEST = Math.max(...Object.values(shapes).map(({ width }) => width));

const grounds = [
  ['#0b5c72', '#0d8aa6'],
  ['#1d4f91', '#3f7fd0'],
  ['#6a3d9a', '#9d6ad0'],
  ['#0f6b4f', '#2ba17c'],
  ['#9a3f2b', '#d4755a'],
] as const;

/** The address of a picture; `origin` is where the back end was asked. Words after "|" stand smaller below. */
export const pictureAddress = (origin: string, shape: Shape, icon: string, words = '') =>
  `${origin}/pictures/${shape}/${icon}/${encodeURIComponent(words || icon)}.png`;

const load = createRequire(import.meta.url);
type IconSet = { width: number; icons: Record<string, { body: string } | undefined> };

/** The drawing of an icon and the size of its square. */
export function iconOf(name: string) {
  const general = load('@iconify-json/ph/icons.json') as IconSet;
  const medical = load('@iconify-json/healthicons/icons.json') as IconSet;
  const drawn = general.icons[`${name}-duotone`];
  if (drawn) return { body: drawn.body, width: general.width };
  return { body: medical.icons[name]?.body ?? '', width: medical.width };
}

export const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function lines(text: string, most: number) {
  const result = [''];
  for (const word of text.split(' '))
    if ((result.at(-1)! + word).length > most) result.push(word);
    else result.push(`${result.pop()} ${word}`.trim());
  return result.filter(Boolean);
}

function drawing(shape: Shape, iconName: string, words: string) {
  const { width, height } = shapes[shape];
  const icon = iconOf(iconName);
  const [from, to] =
    grounds[[...words].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % grounds.length];
  const placed = (size: number, x: number, y: number, color: string) =>
    `<g transform="translate(${x} ${y}) scale(${size / icon.width})" color="${color}" fill="${color}">${icon.body}</g>`;
  const ground = `<linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
  const [heading = '', below = ''] = words.split('|');
  const middle = height / 2;
  const centred = (rows: string[], row: { height: number; size: number; baseline: number; color: string }) =>
    rows
      .map((text, at) => {
        const y = middle + row.baseline + (at - (rows.length - 1) / 2) * row.height;
        return `<text x="${width / 2}" y="${y}" text-anchor="middle" font-size="${row.size}" font-weight="700" fill="${row.color}">${escaped(text)}</text>`;
      })
      .join('');
  const banner = () => {
    const rows = lines(heading, 18);
    const top = middle - rows.length * 34 - (below ? 24 : 0) + 50;
    return `<rect width="100%" height="100%" fill="url(#g)"/><circle cx="900" cy="${middle}" r="200" fill="#fff" opacity=".14"/>
        ${placed(250, 775, middle - 125, '#fff')}
        ${rows.map((row, at) => `<text x="64" y="${top + at * 70}" font-size="60" font-weight="700">${escaped(row)}</text>`).join('')}
        <text x="64" y="${top + rows.length * 70 - 8}" font-size="34">${escaped(below)}</text>`;
  };
  const content = {
    tile: () => `<circle cx="120" cy="120" r="120" fill="#e8f4f7"/>${placed(136, 52, 52, '#0b5c72')}`,
    logo: () => centred(lines(heading, 11), { height: 56, size: 52, baseline: 18, color: from }),
    badge: () => centred(lines(heading, 8), { height: 36, size: 38, baseline: 14, color: '#0b5c72' }),
    story: () =>
      `<rect width="100%" height="100%" fill="url(#g)"/><circle cx="276" cy="400" r="190" fill="#fff" opacity=".14"/>${placed(250, 151, 275, '#fff')}`,
    banner,
    // White words stand on the upper half, dark ones on the lower.
    scene: () =>
      `<rect width="100%" height="100%" fill="#e8f4f7"/><path d="M0 0H1120V200Q700 220 0 210Z" fill="url(#g)"/>${placed(220, 700, 236, from)}`,
    poster: banner,
    strip: banner,
    offer: banner,
  }[shape]();
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="IBM Plex Sans" fill="#fff">${ground}${content}</svg>`;
}

const font = (name: string) =>
  fileURLToPath(new URL(`../../../node_modules/@expo-google-fonts/ibm-plex-sans/${name}`, import.meta.url));

/** Phones do not draw SVG files. */
async function pngOf(drawn: string) {
  const { Resvg } = await import('@resvg/resvg-js');
  const picture = new Resvg(drawn, {
    font: {
      loadSystemFonts: false,
      fontFiles: [font('400Regular/IBMPlexSans_400Regular.ttf'), font('700Bold/IBMPlexSans_700Bold.ttf')],
      defaultFontFamily: 'IBM Plex Sans',
    },
  });
  return new Uint8Array(picture.render().asPng());
}

/** The picture in the width that was asked for, packed best for who can read that. */
async function packed(picture: Uint8Array, width: number, readsWebp: boolean) {
  const { default: sharp } = await import('sharp');
  const sized = sharp(picture);
  if (width >= 1) sized.resize({ width: Math.min(Math.round(width), WIDEST), withoutEnlargement: true });
  return new Uint8Array(await (readsWebp ? sized.webp() : sized.png()).toBuffer());
}

/** Drawing is the slowest of all that home asks for. Anybody may make up addresses: only so many are kept. */
const MOST_KEPT = 500;
const kept = new Map<string, Uint8Array<ArrayBuffer>>();

/** Answers with a drawing, as a picture. `density`: how many pixels there are to each that was asked for. */
export async function sendPicture(c: Context, drawn: () => string, density = 1) {
  const readsWebp = c.req.header('Accept')?.includes('image/webp') ?? false;
  const key = `${readsWebp} ${c.req.url}`;
  const width = density * Number(c.req.query('imwidth'));
  const picture = kept.get(key) ?? (await packed(await pngOf(drawn()), width, readsWebp));
  if (kept.size >= MOST_KEPT) kept.clear();
  kept.set(key, picture);
  return c.body(picture, 200, {
    'Content-Type': readsWebp ? 'image/webp' : 'image/png',
    Vary: 'Accept',
    'Cache-Control': 'public, max-age=86400',
  });
}

export function pictureRoutes(app: Hono) {
  app.get('/pictures/:shape/:icon/:words', async (c) => {
    const shape = c.req.param('shape') as Shape;
    if (!Object.hasOwn(shapes, shape)) return c.notFound();
    const words = c.req
      .param('words')
      .replace(/\.png$/, '')
      // The application asks for banners in the size of telephones.
      .replace(/^mweb_/, '')
      .slice(0, 120);
    return sendPicture(c, () => drawing(shape, c.req.param('icon'), words));
  });
}
