const alphabet = '0123456789bcdefghjkmnpqrstuvwxyz';
const BITS = [16, 8, 4, 2, 1];

type Given = number | string | null | undefined;
type Point = { lat: number; lon: number };

const directions = new Map([
  ['n', { axis: 'lat', step: 1 }],
  ['s', { axis: 'lat', step: 0 }],
  ['e', { axis: 'lon', step: 1 }],
  ['w', { axis: 'lon', step: 0 }],
]);

const fail = (): never => {
  throw new Error('Invalid geohash');
};

function numberOf(given: Given) {
  const value = typeof given === 'string' && !given.trim() ? NaN : Number(given ?? NaN);
  return Number.isNaN(value) ? fail() : value;
}

/** The bits of a hash; those at even places halve the longitude, the others the latitude. */
function bitsOf(hash: string) {
  if (!hash) fail();
  return [...hash.toLowerCase()].flatMap((character) => {
    const index = alphabet.indexOf(character);
    return index < 0 ? fail() : BITS.map((bit) => Number((index & bit) > 0));
  });
}

const textOf = (bits: number[]) =>
  Array.from(
    { length: bits.length / 5 },
    (_, at) => alphabet[BITS.reduce((sum, bit, index) => sum + bit * bits[at * 5 + index]!, 0)],
  ).join('');

const decimalsFor = (size: number) => Math.min(100, Math.floor(2 - Math.log10(size)));
const centre = (low: number, high: number) => Number(((low + high) / 2).toFixed(decimalsFor(high - low)));

/** Short names for the cells of a grid over the earth: the longer the name, the smaller the cell. */
export class Geohash {
  /** Without a precision the shortest name whose cell has the point in its middle, of at most 12 characters. */
  static encode(latitude: Given, longitude: Given, precision?: Given): string {
    const [lat, lon] = [numberOf(latitude), numberOf(longitude)];
    if (precision === undefined || precision === null) {
      for (let length = 1; length < 12; length++) {
        const hash = Geohash.encode(lat, lon, length);
        const middle = Geohash.decode(hash);
        if (middle.lat === lat && middle.lon === lon) return hash;
      }
      return Geohash.encode(lat, lon, 12);
    }
    const count = 5 * Math.max(0, Math.ceil(numberOf(precision)));
    const axes = [
      { value: lon, low: -180, high: 180 },
      { value: lat, low: -90, high: 90 },
    ];
    const bits = Array.from({ length: count }, (_, index) => {
      const axis = axes[index % 2]!;
      const middle = (axis.low + axis.high) / 2;
      const isUpper = axis.value >= middle;
      if (isUpper) axis.low = middle;
      else axis.high = middle;
      return Number(isUpper);
    });
    return textOf(bits);
  }

  /** The middle of a cell, no more exact than the cell is. */
  static decode(hash: string): Point {
    const { sw, ne } = Geohash.bounds(hash);
    return { lat: centre(sw.lat, ne.lat), lon: centre(sw.lon, ne.lon) };
  }

  /** The corners of a cell. */
  static bounds(hash: string): { sw: Point; ne: Point } {
    const sw = { lat: -90, lon: -180 };
    const ne = { lat: 90, lon: 180 };
    bitsOf(hash).forEach((bit, index) => {
      const axis = index % 2 ? 'lat' : 'lon';
      (bit ? sw : ne)[axis] = (sw[axis] + ne[axis]) / 2;
    });
    return { sw, ne };
  }

  /** The cell beside one; the grid goes round the earth in both directions. */
  static adjacent(hash: string, direction: string): string {
    const bits = bitsOf(hash);
    const way = directions.get(direction.toLowerCase());
    if (!way) throw new Error('Invalid direction');
    const isOnAxis = (index: number) => index % 2 === (way.axis === 'lat' ? 1 : 0);
    // Counts one up or down: the last bit changes, and the one before it for as long as there is a carry.
    for (let index = bits.length - 1; index >= 0; index--) {
      if (!isOnAxis(index)) continue;
      bits[index] = 1 - bits[index]!;
      if (bits[index] === way.step) break;
    }
    return textOf(bits);
  }

  static neighbours(hash: string) {
    const [n, s] = [Geohash.adjacent(hash, 'n'), Geohash.adjacent(hash, 's')];
    return {
      n,
      ne: Geohash.adjacent(n, 'e'),
      e: Geohash.adjacent(hash, 'e'),
      se: Geohash.adjacent(s, 'e'),
      s,
      sw: Geohash.adjacent(s, 'w'),
      w: Geohash.adjacent(hash, 'w'),
      nw: Geohash.adjacent(n, 'w'),
    };
  }
}
