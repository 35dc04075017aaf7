/** Sheets of all pictures with their names, to look at. */
import { mkdirSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import sharp, { type OverlayOptions } from 'sharp';

/**
 * A full sheet holds 150 cells and is 1560 by 920 pixels.
 */
const [columns, rows, cellWidth, cellHeight] = [15, 10, 104, 92];

export async function contactSheets(made: { name: string; data: Buffer; white?: boolean }[], folder: string) {
  mkdirSync(folder, { recursive: true });
  const all = made.toSorted((a, b) => a.name.localeCompare(b.name, 'en'));
  // With 320 pictures this makes three sheets; the last has 20 cells.
  for (let page = 0; page * columns * rows < all.length; page++) {
    const cells = all.slice(page * columns * rows, (page + 1) * columns * rows);
    let svg = '<rect width="100%" height="100%" fill="#fff"/>';
    const layers: OverlayOptions[] = [];
    for (const [i, { name, data, white }] of cells.entries()) {
      const [x, y] = [(i % columns) * cellWidth, Math.floor(i / columns) * cellHeight];
      const ground = white ? '#02475b' : '#f4f6f6';
      svg += `<rect x="${x + 2}" y="${y + 2}" width="${cellWidth - 4}" height="${cellHeight - 26}" rx="6" fill="${ground}"/>`;
      // A name of more than 18 letters is cut in two halves, the first taking the odd letter: 21
      // letters become 11 and 10. The second line stands 10 lower, still inside the cell.
      const half = Math.ceil(name.length / 2);
      const lines = name.length > 18 ? [name.slice(0, half), name.slice(half)] : [name];
      for (const [k, line] of lines.entries())
        svg += `<text x="${x + cellWidth / 2}" y="${y + cellHeight - 15 + k * 10}" font-size="9.5" text-anchor="middle">${line}</text>`;
      // The size after shrinking is needed to centre the picture, and small pictures keep their
      // own size. Of an animated GIF, sharp reads only the first frame unless told otherwise.
      const { data: input, info } = await sharp(data)
        .resize(96, 60, { fit: 'inside', withoutEnlargement: true })
        .png()
        .toBuffer({ resolveWithObject: true });
      layers.push({
        input,
        left: x + Math.round((cellWidth - info.width) / 2),
        top: y + 2 + Math.round((cellHeight - 26 - info.height) / 2),
      });
    }
    // The last sheet is only as high as its rows: 20 cells need two rows, 184 pixels.
    const height = Math.ceil(cells.length / columns) * cellHeight;
    const sheet = `<svg xmlns="http://www.w3.org/2000/svg" width="${columns * cellWidth}" height="${height}" font-family="DejaVu Sans">${svg}</svg>`;
    // The SVG gives the grounds and names; the pictures are laid over it as pixels afterwards.
    await sharp(new Resvg(sheet).render().asPng())
      .composite(layers)
      .png({ palette: true })
      .toFile(`${folder}/icons-${page + 1}.png`);
  }
}
