import { places, type Place } from './places.ts';

const SIZE = 256;

/** The same number between 0 and 1 for the same things, so that neighbouring tiles fit together. */
function chance(...given: number[]) {
  let hash = 2166136261;
  for (const one of given) hash = Math.imul(hash ^ one, 16777619) ^ (hash >>> 13);
  return (Math.imul(hash ^ (hash >>> 15), 2246822519) >>> 0) / 2 ** 32;
}

/** Roads of a kind lie a tile of their level apart; they show from the zoom where that is wide enough. */
const roads = [
  { level: 19, from: 17, width: 5, colour: '#fff' },
  { level: 18, from: 16, width: 8, colour: '#fff' },
  { level: 16, from: 14, width: 11, colour: '#fff' },
  { level: 14, from: 13, width: 9, colour: '#fdeeb5' },
  { level: 11, from: 10, width: 4, colour: '#fbd98a' },
];

/** Where a road that runs across the tile is at a point along it, in pixels of the tile. */
function roadAt(level: number, index: number, isUpright: boolean, scale: number, along: number) {
  const side = Number(isUpright);
  const bend = 0.14 * Math.sin(2 * Math.PI * (along * 0.3 + chance(level, index, side)));
  return (index + 0.35 + 0.3 * chance(index, level, side) + bend) * scale;
}

function roadsOf(zoom: number, x: number, y: number) {
  return roads
    .filter(({ from }) => zoom >= from)
    .map(({ level, width, colour }) => {
      const scale = SIZE * 2 ** (zoom - level);
      const lines = [true, false].flatMap((isUpright) => {
        const [across, along] = isUpright ? [x, y] : [y, x];
        const first = Math.floor((across * SIZE) / scale) - 1;
        const last = Math.ceil(((across + 1) * SIZE) / scale) + 1;
        return Array.from({ length: last - first + 1 }, (_, step) => {
          const points = Array.from({ length: 11 }, (__, index) => {
            const here = (index - 1) * 32;
            const at = roadAt(level, first + step, isUpright, scale, (along * SIZE + here) / scale);
            const there = (at - across * SIZE).toFixed(1);
            return isUpright ? `${there} ${here}` : `${here} ${there}`;
          });
          return `M${points.join('L')}`;
        });
      });
      return { path: lines.join(''), width: width * (zoom > 18 ? 1.6 : 1), colour };
    });
}

/** Squares of the town with a park, a pond or houses in them. */
function groundOf(zoom: number, x: number, y: number, level: number) {
  if (zoom < level - 2) return '';
  const scale = SIZE * 2 ** (zoom - level);
  const cells = (at: number) =>
    Array.from(
      { length: Math.max(1, Math.round(SIZE / scale)) },
      (_, step) => Math.floor((at * SIZE) / scale) + step,
    );
  return cells(x)
    .flatMap((column) => cells(y).map((row) => [column, row] as const))
    .map(([column, row]) => {
      const kind = chance(column, row, level);
      const isHouse = level > 17;
      if (!isHouse && kind > 0.22) return '';
      const fill = isHouse ? '#e3e0da' : kind > 0.06 ? '#cfe6c4' : '#b5d9ee';
      const wide = scale * (0.5 + 0.3 * chance(row, column));
      const high = scale * (0.5 + 0.3 * chance(row, column, 1));
      const left = column * scale - x * SIZE + (scale - wide) / 2;
      const top = row * scale - y * SIZE + (scale - high) / 2;
      return `<rect x="${left.toFixed(1)}" y="${top.toFixed(1)}" width="${wide.toFixed(1)}" height="${high.toFixed(1)}" rx="${isHouse ? 2 : scale / 8}" fill="${fill}"/>`;
    })
    .join('');
}

function pixelOf({ latitude, longitude }: Place, zoom: number) {
  const sine = Math.sin((latitude * Math.PI) / 180);
  const whole = SIZE * 2 ** zoom;
  return {
    left: (longitude / 360 + 0.5) * whole,
    top: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * whole,
  };
}

/** Areas of a city from near, cities from afar, and only the large ones from farther. */
function namedAt(zoom: number) {
  if (zoom >= 12) return places;
  const areas = Map.groupBy(places, ({ city }) => city);
  return [...areas.values()].filter(({ length }) => zoom > 8 || length > 2).map(([first]) => first!);
}

/** A name that reaches into the next tile is drawn there too. */
function namesOf(zoom: number, x: number, y: number) {
  return namedAt(zoom)
    .map((place) => {
      const { left, top } = pixelOf(place, zoom);
      const [h, v] = [Math.round(left - x * SIZE), Math.round(top - y * SIZE)];
      if (Math.abs(h - 128) > 260 || Math.abs(v - 128) > 160) return '';
      return `<text x="${h}" y="${v - 14}">${zoom >= 12 ? place.area : place.city}</text>`;
    })
    .join('');
}

/** A square of an invented town, with the names of the real places: enough to see where a map was moved to. */
export function mapTile(zoom: number, x: number, y: number) {
  const lines = roadsOf(zoom, x, y);
  const edges = lines.map(
    ({ path, width }) => `<path d="${path}" stroke="#d9d4ca" stroke-width="${width + 2}"/>`,
  );
  const roadways = lines.map(
    ({ path, width, colour }) => `<path d="${path}" stroke="${colour}" stroke-width="${width}"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">
<rect width="${SIZE}" height="${SIZE}" fill="#f1eee8"/>${groundOf(zoom, x, y, 20)}${groundOf(zoom, x, y, 17)}
<g fill="none">${edges.join('')}${roadways.join('')}</g>
<g font-family="sans-serif" font-size="14" font-weight="600" text-anchor="middle" fill="#3d4f58" stroke="#fff" stroke-width="3" paint-order="stroke">${namesOf(zoom, x, y)}</g></svg>`;
}
