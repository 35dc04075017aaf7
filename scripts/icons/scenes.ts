/**
 * The pictures that are more than a glyph. `scenes/icons/X.svg` is the picture of the icon X; any other
 * `scenes/a/b.svg` becomes `src/images/a/b`. `<use href="#doctor">` takes a thing from `parts.svg`.
 */
import { existsSync, readFileSync, readdirSync } from 'node:fs';

const folder = 'scripts/icons/scenes';
const parts = readFileSync('scripts/icons/parts.svg', 'utf8').replace(/^[^]*?<svg[^>]*>|<\/svg>\s*$/g, '');

export const withParts = (svg: string) =>
  svg.replace(/(<svg[^>]*)>/, `$1 font-family="IBM Plex Sans" font-weight="700"><defs>${parts}</defs>`);

export function iconScene(name: string) {
  const file = `${folder}/icons/${name}.svg`;
  return existsSync(file) ? withParts(readFileSync(file, 'utf8')) : undefined;
}

export const featureScenes = () =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((file) => file.replaceAll('\\', '/'))
    .filter((file) => file.endsWith('.svg') && !file.startsWith('icons/'))
    .map((file) => ({
      name: file.slice(0, -'.svg'.length),
      svg: withParts(readFileSync(`${folder}/${file}`, 'utf8')),
    }));
