/**
 * Draws every picture and writes the modules of the icons: node scripts/icons/make.ts
 * With a folder, also writes sheets of all pictures into it, to look at.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { format, resolveConfig } from 'prettier';
import sharp from 'sharp';
import { animations } from './animations.ts';
import { boxOf, catalogue, drawings, moduleSource, modules, pictureFile, pictureOwner } from './catalogue.ts';
import { contactSheets } from './contactSheets.ts';
import { describe, draw } from './draw.ts';
import { featureScenes, iconScene } from './scenes.ts';

/** Pixels for a layout unit: the sharpest phones have three. */
const density = 3;
/**
 * Without system fonts, text looks the same on every machine; it depends on these two files alone.
 */
const font = {
  loadSystemFonts: false,
  fontFiles: ['700Bold/IBMPlexSans_700Bold', '400Regular/IBMPlexSans_400Regular'].map(
    (face) => `node_modules/@expo-google-fonts/ibm-plex-sans/${face}.ttf`,
  ),
};

/** Leaves alone what has not changed, so that a running development server does not load it all anew. */
function write(file: string, data: string | Buffer) {
  // Compares bytes, so the same input must give the same output for a file to be left alone.
  if (existsSync(file) && readFileSync(file).equals(Buffer.from(data))) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
}

/**
 * Handing over the font only where there is text spares the other pictures the loading of it.
 */
const png = (svg: string, zoom = density) =>
  new Resvg(svg, { fitTo: { mode: 'zoom', value: zoom }, font: svg.includes('<text') ? font : undefined })
    .render()
    .asPng();
const webp = (svg: string) => sharp(png(svg)).webp({ lossless: true, effort: 6 }).toBuffer();

/**
 * An animation goes before a scene, and a scene before a row of the drawings. Only the first one
 * found is drawn.
 */
async function iconPicture(name: string) {
  const moving = animations[name]?.();
  if (moving) {
    // sharp joins the frames as pages of one animated picture, and `delay` holds one number of
    // milliseconds for each of them.
    const data = await sharp(
      moving.frames.map((frame) => png(frame)),
      { join: { animated: true } },
    )
      .gif({ effort: 10, delay: moving.delay })
      .toBuffer();
    return { name, data, file: pictureFile(name, 'gif') };
  }
  const scene = iconScene(name);
  const row = describe(name);
  // A row's "size=80x24" goes before the box from the catalogue. These are layout units; `png`
  // makes 240 by 72 pixels of them.
  const [width, height] = row.size?.split('x').map(Number) ?? boxOf(name);
  const data = await webp(scene ?? draw(row, width, height));
  // Tells the contact sheet to put a dark ground behind a picture that would vanish on a light
  // one. With a shape the fill decides, otherwise the ink.
  const white = !scene && (row.shape ? row.fill : row.ink) === 'white';
  return { name, data, file: pictureFile(name, 'webp'), white };
}

/** Pictures of the features. Phones and shops take the application's own marks as PNG, at their full size. */
async function featurePicture({ name, svg }: { name: string; svg: string }) {
  // Zoom 1 makes one pixel of each unit of the SVG, so the scene's own size is the size of the
  // file.
  const mark = name.startsWith('app/');
  const data = mark ? await sharp(png(svg, 1)).png({ palette: true }).toBuffer() : await webp(svg);
  return { name, data, file: `src/images/${name}.${mark ? 'png' : 'webp'}` };
}

const names = Object.keys(catalogue);
/**
 * Icons that borrow a picture are not drawn again; their modules refer to the owner's file.
 */
const own = names.filter((name) => pictureOwner(name) === name);
/**
 * Ink does not count as a drawing, because `describe` gives every icon one.
 */
const faults = own.filter((name) => {
  const { glyph, text, shape } = describe(name);
  return !(glyph ?? text ?? shape ?? iconScene(name) ?? animations[name]);
});
// Also finds misspelt names in the drawings. The check stands before the first `write`, so a fault
// leaves the files as they were.
faults.push(...Object.keys(drawings.icons).filter((name) => !catalogue[name]));
if (faults.length)
  throw new Error(`icons without a drawing, or drawings without an icon: ${faults.join(' ')}`);

const icons = await Promise.all(own.map(iconPicture));
const pictures = await Promise.all(featureScenes().map(featurePicture));
for (const { file, data } of [...icons, ...pictures]) write(file, data);

/**
 * Holds owners only; `moduleSource` asks with the owner's name, not the borrower's.
 */
const files = new Map(icons.map(({ name, file }) => [name, file]));
const config = await resolveConfig('src/index.ts');
// The source is formatted before `write` compares it, since the file on disk is formatted too. Raw
// source would differ on every run.
for (const [module, members] of modules()) {
  const source = moduleSource(members, (name) => files.get(name) ?? '');
  write(`src/components/ui/icons/${module}.ts`, await format(source, { ...config, parser: 'typescript' }));
}

const kilobytes = (made: { data: Buffer }[]) =>
  Math.round(made.reduce((sum, { data }) => sum + data.length, 0) / 1024);
console.log(`${icons.length} pictures for ${names.length} icons, ${kilobytes(icons)} KB`);
console.log(`${pictures.length} other pictures, ${kilobytes(pictures)} KB`);
if (process.argv[2]) await contactSheets([...icons, ...pictures], process.argv[2]);
