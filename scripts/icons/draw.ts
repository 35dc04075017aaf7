/** Turns a row of the drawings into a picture. */
import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { drawings } from './catalogue.ts';

type Style = 'duo' | 'line' | 'bold' | 'solid';
/** "pill ink=white disc=green" is { glyph: 'pill', style: 'duo', ink: 'white', shape: 'disc', fill: 'green' }. */
type Row = {
  ink: string;
  glyph?: string;
  style?: Style;
  text?: string;
  mark?: string;
  size?: string;
  shape?: string;
  fill?: string;
};

type IconSet = { icons: Record<string, { body: string }> };
const glyphSet = (name: string): IconSet =>
  JSON.parse(readFileSync(`node_modules/@iconify-json/${name}/icons.json`, 'utf8'));
const own: IconSet = JSON.parse(readFileSync('scripts/icons/glyphs.json', 'utf8'));
/**
 * The project's own glyphs are spread last, so one of them replaces a packaged glyph of the same
 * name.
 */
const sets: Record<string, IconSet> = {
  ph: { icons: { ...glyphSet('ph').icons, ...own.icons } },
  h: glyphSet('healthicons'),
};

const properties = ['ink', 'style', 'text', 'mark', 'size'];
function parse(line: string): Partial<Row> {
  const row: Record<string, string> = {};
  // Order matters: a part without "=" names the glyph and also resets the style to duo. "pill
  // style=line" is drawn in lines, "style=line pill" in duo. A key that is not in `properties` is
  // taken for a shape, and its value for the fill.
  for (const part of line.split(' ')) {
    const [key, value] = part.split('=');
    if (value === undefined) Object.assign(row, { glyph: key, style: 'duo' });
    else if (properties.includes(key)) row[key] = value;
    else Object.assign(row, { shape: key, fill: value });
  }
  return row;
}

/**
 * The word must not run on in small letters: "Pill" is found in "PillIcon" but not in "Pillow".
 * The `as const` keeps each pair a tuple for `describe`.
 */
const words = Object.entries(drawings.words).map(
  ([word, line]) => [new RegExp(`(${word})(?![a-z])`), parse(line)] as const,
);

/** Every word found in the name applies, a later one winning. A row of its own leaves the words only the ink. */
export function describe(name: string): Row {
  const derived: Row = Object.assign(
    { ink: 'teal' },
    ...words.filter(([word]) => word.test(name)).map(([, row]) => row),
  );
  // A row that names a glyph without a style still gets duo from `parse`, and nothing but the ink
  // comes from the words.
  return drawings.icons[name] ? { ink: derived.ink, ...parse(drawings.icons[name]) } : derived;
}

/**
 * A name that is not among the colours passes through unchanged, so a row may also give a colour
 * that SVG itself knows.
 */
const colour = (name = '') => drawings.colours[name] ?? name;
function body(set: string, name: string) {
  const found = sets[set].icons[name];
  if (!found) throw new Error(`no glyph ${set}:${name}`);
  return found.body;
}

const svgOf = (width: number, height: number, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="IBM Plex Sans" font-weight="700">${inside}</svg>`;

/** One glyph, 24 by 24, in the current colour. */
function glyph(ref: string, style: Style = 'duo', tone = 'opacity=".2"') {
  // Reversing lets the set be left out: "bank" gives the name "bank" and the set "ph", while
  // "h:bank" gives the set "h".
  const [name, set = 'ph'] = ref.split(':').reverse();
  if (set === 'ph') {
    // In this set the style is part of the glyph's name, so a missing variant ends in the error of
    // `body`. Drawings are 256 wide and are scaled to 24. `tone` takes the place of the first
    // faint opacity, which is how a duo glyph gets another second colour.
    const drawing = body(set, name + { duo: '-duotone', line: '', bold: '-bold', solid: '-fill' }[style]);
    return `<g transform="scale(${24 / 256})">${drawing.replace('opacity=".2"', tone)}</g>`;
  }
  // This set has a filled and an outlined drawing for each style to choose from: "line" leaves out
  // the filling, "solid" the outline, and duo lays the outline over a filling in `tone`. Halving
  // brings them to the common 24.
  const inside = style === 'line' ? '' : `<g ${style === 'duo' ? tone : ''}>${body(set, name)}</g>`;
  const lines =
    style === 'solid' ? '' : `<g stroke="currentColor" stroke-width=".8">${body(set, `${name}-outline`)}</g>`;
  return `<g transform="scale(.5)">${inside}${lines}</g>`;
}
/**
 * Expects a drawing of 24 by 24, as `glyph` returns it; size 48 means scale 2. `color` sets what
 * `currentColor` means inside.
 */
const place = (drawing: string, x: number, y: number, size: number, ink?: string) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})" color="${colour(ink)}">${drawing}</g>`;

/** Backgrounds. Any other shape name is a solid glyph: "seal=red", "octagon=red". */
const shapes: Record<string, (width: number, height: number, side: number) => string> = {
  disc: (w, h, s) => `<circle cx="${w / 2}" cy="${h / 2}" r="${s / 2}"/>`,
  card: (w, h, s) => `<rect width="${w}" height="${h}" rx="${Math.min(s * 0.2, 12)}"/>`,
  ribbon: (w, h) => {
    // For 100 by 40 the band is 36 high and starts at y 2; its right end is notched 12 deep, back
    // to x 88.
    const band = Math.min(h, w * 0.36);
    return `<path transform="translate(0 ${(h - band) / 2})" d="M0 0H${w}l${-band / 3} ${band / 2} ${band / 3} ${band / 2}H0Z"/>`;
  },
};

export function draw(row: Row, w: number, h: number) {
  const { glyph: ref, style, ink, text, mark, shape, fill } = row;
  const s = Math.min(w, h);
  let svg = '';
  if (shape) {
    // A shape missing from `shapes` is drawn as a glyph, 1.2 times the shorter side, since glyphs
    // carry a margin of their own.
    const drawing =
      shapes[shape]?.(w, h, s) ??
      place(glyph(shape, 'solid'), (w - s * 1.2) / 2, (h - s * 1.2) / 2, s * 1.2, fill);
    svg += `<g fill="${colour(fill)}">${drawing}</g>`;
  }
  if (ref) {
    // On a ground, the faint layer of a duo glyph turns solid white to stand out from the fill.
    // With white ink it stays faint, or both layers would melt into one. `undefined` selects the
    // default tone.
    const drawing = glyph(ref, style, shape && ink !== 'white' ? 'color="#fff" fill="#fff"' : undefined);
    // On a ground of 48 by 48 the glyph is 31.68 wide and starts at 8.16. Beside text it is
    // centred in the square at the left end, as wide as the box is high.
    let size = s * (shape ? 0.66 : 1);
    let [x, y] = [((text ? h : w) - size) / 2, (h - size) / 2];
    const box = !shape && (w !== h || w < 20) ? new Resvg(svgOf(24, 24, drawing)).getBBox() : undefined;
    if (box) {
      // Small and oblong boxes show the glyph without its margin.
      const scale = Math.min(w / box.width, h / box.height) * 0.98;
      size = 24 * scale;
      // Shifts by the middle of what is really drawn, not of the 24 by 24 field, so that uneven
      // margins do not push the glyph aside.
      [x, y] = [w / 2 - (box.x + box.width / 2) * scale, h / 2 - (box.y + box.height / 2) * scale];
    }
    svg += place(drawing, x, y, size, ink);
  }
  if (text) {
    const left = ref ? h * 0.8 : 0;
    const right = w * (shape === 'ribbon' ? 0.88 : ref ? 0.94 : 1);
    // Takes 0.64 of the font size as the width of a letter. "NEW" alone in 48 by 48 gets
    // min(25.92, 40.32 / 1.92) = 21. Long texts shrink, and short ones stop at 0.54 of the height.
    const size = Math.min(h * 0.54, ((right - left) * 0.84) / (text.length * 0.64));
    // Rows are split at spaces, so a space within a text is written as an underscore.
    svg += `<text x="${(left + right) / 2}" y="${h / 2 + size * 0.35}" font-size="${size}" text-anchor="middle" fill="${colour(ink)}">${text.replaceAll('_', ' ')}</text>`;
  }
  if (mark) {
    // The badge sits in the lower right corner of the centred square. For 48 by 48, r is 9.6 and
    // the centre 38.4. The radius of 0.92 r and half the stroke, 0.08 r, add up to r, so the white
    // rim just touches the edge.
    const r = s * 0.2;
    const [x, y] = [(w + s) / 2 - r, (h + s) / 2 - r];
    const ground = colour(drawings.marks[mark] ?? drawings.marks.other);
    svg += `<circle cx="${x}" cy="${y}" r="${r * 0.92}" fill="${ground}" stroke="#fff" stroke-width="${r * 0.16}"/>`;
    svg += place(glyph(mark, 'bold'), x - r * 0.65, y - r * 0.65, r * 1.3, 'white');
  }
  return svgOf(w, h, svg);
}
