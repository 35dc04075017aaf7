/**
 * Draws every picture of the icons and writes their modules: npm run icons
 * With a folder, also writes sheets of all pictures into it: npm run icons -- /tmp/sheets
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { format, resolveConfig } from 'prettier';
import sharp from 'sharp';
import { boxOf, catalogue, drawings, moduleSource, modules, pictureFile, pictureOwner } from './catalogue.ts';
import { contactSheets } from './contactSheets.ts';
import { describe, draw } from './draw.ts';

/** Pixels for a layout unit: the sharpest phones have three. */
const density = 3;
const fontFile = 'node_modules/@expo-google-fonts/ibm-plex-sans/700Bold/IBMPlexSans_700Bold.ttf';
const pulse = [1, 0.96, 0.9, 0.86, 0.84, 0.86, 0.9, 0.96];

function write(file: string, data: string | Buffer) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
}

async function picture(name: string) {
  const row = describe(name);
  const [width, height] = row.size?.split('x').map(Number) ?? boxOf(name);
  const font = { loadSystemFonts: false, fontFiles: row.text ? [fontFile] : [] };
  const frames = (row.pulse ? pulse : [1]).map((zoom) =>
    new Resvg(draw(row, width, height, zoom), { fitTo: { mode: 'zoom', value: density }, font })
      .render()
      .asPng(),
  );
  const data = row.pulse
    ? await sharp(frames, { join: { animated: true } })
        .gif({ effort: 6, delay: 90 })
        .toBuffer()
    : await sharp(frames[0]).webp({ lossless: true, effort: 6 }).toBuffer();
  const file = pictureFile(name, row.pulse ? 'gif' : 'webp');
  write(file, data);
  return { name, row, data, file };
}

const names = Object.keys(catalogue);
const own = names.filter((name) => pictureOwner(name) === name);
const faults = own.filter((name) => {
  const { glyph, text, shape } = describe(name);
  return !(glyph ?? text ?? shape);
});
faults.push(...Object.keys(drawings.icons).filter((name) => !catalogue[name]));
if (faults.length)
  throw new Error(`icons without a drawing, or drawings without an icon: ${faults.join(' ')}`);

const made = await Promise.all(own.map(picture));
const files = new Map(made.map(({ name, file }) => [name, file]));
const config = await resolveConfig('src/index.ts');
for (const [module, icons] of modules()) {
  const source = moduleSource(icons, (name) => files.get(name) ?? '');
  write(`src/components/ui/icons/${module}.ts`, await format(source, { ...config, parser: 'typescript' }));
}

const kilobytes = Math.round(made.reduce((sum, { data }) => sum + data.length, 0) / 1024);
console.log(`${made.length} pictures for ${names.length} icons, ${kilobytes} KB`);
if (process.argv[2]) await contactSheets(made, process.argv[2]);
