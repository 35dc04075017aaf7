/*
 * Draws pictures of medicine packs as SVG, so that every product of the catalogue has one without
 * a photograph. The route reads a sku and a side from the file name and hands sendPicture a
 * function that draws the pack. drawing picks an outline by the form of the pack, colours by its
 * brand, and fits the text to the label. The outlines and labels share one square of 400 units and
 * the same keys, so a new form needs an entry in both.
 */
import type { Hono } from 'hono';
import { escaped, iconOf, pictureAddress, sendPicture } from '../core/pictures.ts';
import { productOf, type Product } from './catalogue.ts';

/** Colours by the house that makes a product. */
const colours: Record<string, [strong: string, soft: string]> = {
  Velora: ['#0b5c72', '#d9eef3'],
  Sanvika: ['#8a3d7c', '#f5e3f1'],
  'Velora Life': ['#0f6b4f', '#dcf3ea'],
  Tarnwell: ['#1d4f91', '#dfe9f8'],
  Ambeeloo: ['#c2571a', '#fdeadb'],
  Kesvara: ['#5b4bb3', '#e8e5fa'],
};

function rowsOf(text: string, most: number) {
  const rows = [''];
  // The space counts too: with room for 17 letters, a row of 11 takes a word of 5 but not one of
  // 6. A word longer than a row is not broken.
  for (const word of text.split(' '))
    if (rows.at(-1) && (rows.at(-1) + word).length >= most) rows.push(word);
    else rows.push(`${rows.pop()} ${word}`.trim());
  // On a box the third row stands at 238 and the line with the strength at 264; a fourth row would
  // fall on top of it.
  return rows.slice(0, 3);
}

const outlines = {
  box: '<path d="M60 116h280v196H60z"/><path d="M60 116l26-26h280l-26 26z" opacity=".55"/><path d="M340 116l26-26v196l-26 26z" opacity=".75"/>',
  bottle:
    '<rect x="150" y="36" width="100" height="46" rx="8" opacity=".75"/><rect x="100" y="78" width="200" height="286" rx="30"/>',
  tube: '<rect x="160" y="326" width="80" height="40" rx="8" opacity=".75"/><path d="M90 40h220l-34 290H124z"/>',
};

/** Where the label sits on a pack, and how many letters fit into a row. */
const labels = {
  box: { x: 60, y: 150, width: 280, height: 128, letters: 17 },
  bottle: { x: 100, y: 150, width: 200, height: 150, letters: 13 },
  tube: { x: 120, y: 120, width: 160, height: 130, letters: 12 },
};

function packOf({ packForm, packSize }: Product): keyof typeof outlines {
  // Asked first, so that a tube whose size is given in ml does not become a bottle.
  if (packForm === 'Tube') return 'tube';
  return packForm === 'Bottle' || / ml$/.test(packSize) ? 'bottle' : 'box';
}

/** A pack with its name on the label, or on its back with what it is for, as a photograph would show it. */
function drawing(product: Product, isBack: boolean) {
  const [strong, soft] = colours[product.brand] ?? ['#0b5c72', '#d9eef3'];
  const pack = packOf(product);
  const { x, y, width, height, letters } = labels[pack];
  // Without a substance the name has to begin with the brand and a space: "Velora Cough Syrup, 100
  // ml" gives "Cough Syrup".
  const name = product.substance || product.name.slice(product.brand.length + 1).split(',')[0]!;
  const title = isBack ? product.about : name;
  const rows = rowsOf(title, letters);
  const longest = Math.max(...rows.map((row) => row.length));
  // Takes a letter to be 0.58 of the font size wide and leaves 20 units free. A word of 20 letters
  // on a tube gives 140 / 11.6, about 12; an empty title divides by zero and ends at 24.
  const size = Math.min(24, (width - 20) / (longest * 0.58));
  const icon = iconOf(product.icon);
  const text = (content: string, at: number, size: number, weight = 400) =>
    `<text x="${x + 14}" y="${at}" font-size="${size}" font-weight="${weight}" fill="${strong}">${escaped(content)}</text>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" font-family="IBM Plex Sans">
    <rect width="400" height="400" fill="#fff"/>
    <g fill="${strong}">${outlines[pack]}</g>
    <rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${soft}"/>
    ${rows.map((row, at) => text(row, y + 34 + at * 27, size, 700)).join('')}
    ${text([product.strength, product.packSize].filter(Boolean).join(' · '), y + height - 14, 16)}
    <g transform="translate(${x + width - 52} ${y + height - 50}) scale(${42 / icon.width})" color="${strong}" fill="${strong}">${icon.body}</g>
    <text x="${x + 14}" y="${y - 12}" font-size="17" font-weight="700" fill="#fff">${product.brand}</text>
  </svg>`;
}

export function packShotRoute(app: Hono) {
  // Stands for what has no picture among the special offers.
  app.get('/assets/ic_placeholder_circle.png', (c) =>
    c.redirect(pictureAddress(new URL(c.req.url).origin, 'tile', 'pill')),
  );
  app.get('/assets/pub/media/medicines/:file', async (c) => {
    // "123-back.png" gives the sku 123 and its back; without a side the front is drawn. A sku must
    // not contain a hyphen itself.
    const [sku, side] = c.req
      .param('file')
      .replace(/\.png$/, '')
      .split('-');
    const product = productOf(sku);
    if (!product) return c.notFound();
    // Products are asked for in points, of which phones make up to three pixels.
    return sendPicture(c, () => drawing(product, side === 'back'), 3);
  });
}
