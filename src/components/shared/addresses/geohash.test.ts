/*
 * Checks `Geohash` in three parts: encoding from tables, cells with their neighbours, and the
 * errors for bad input.
 */
import { Geohash } from './geohash';

// Without a precision, 0.0027 and 0.005 stop at six characters, as that cell decodes to just
// these; 0, 0 is a corner, never a middle, so it runs to twelve. A precision of 1.5 is rounded up
// to 2.
test.each<[Parameters<typeof Geohash.encode>, string]>([
  [[57.64911, 10.40744, 11], 'u4pruydqqvj'],
  [['57.64911', '10.40744', 6], 'u4pruy'],
  [[0, 0, 6], 's00000'],
  [[0, 0], 's00000000000'],
  [[0.0027, 0.005], 's00000'],
  [[95, 0, 6], Geohash.encode(90, 0, 6)],
  [[17, 78, 0], ''],
  [[17, 78, 1.5], 'te'],
])('encode %j: %s', (given, hash) => {
  expect(Geohash.encode(...given)).toBe(hash);
});

test('cells have corners, a middle as exact as they are, and neighbours all around', () => {
  expect(Geohash.decode('S00000')).toEqual({ lat: 0.0027, lon: 0.005 });
  expect(Geohash.bounds('s')).toEqual({ sw: { lat: 0, lon: 0 }, ne: { lat: 45, lon: 45 } });
  const { sw, ne } = Geohash.bounds('u4pruy');
  // Reaches a neighbour another way than `adjacent` does: one whole cell away from the middle,
  // encoded afresh.
  const beside = (up: number, right: number) =>
    Geohash.encode(
      (sw.lat + ne.lat) / 2 + up * (ne.lat - sw.lat),
      (sw.lon + ne.lon) / 2 + right * (ne.lon - sw.lon),
      6,
    );
  expect(Geohash.neighbours('u4pruy')).toEqual({
    n: beside(1, 0),
    ne: beside(1, 1),
    e: beside(0, 1),
    se: beside(-1, 1),
    s: beside(-1, 0),
    sw: beside(-1, -1),
    w: beside(0, -1),
    nw: beside(1, -1),
  });
  // Both cells lie on the edge of the grid, so the step wraps round to the opposite side.
  expect([Geohash.adjacent('z', 'E'), Geohash.adjacent('b', 'n')]).toEqual(['b', '0']);
});

test.each([
  [() => Geohash.encode(undefined, 78, 6), 'Invalid geohash'],
  [() => Geohash.encode('north', 78, 6), 'Invalid geohash'],
  [() => Geohash.decode(''), 'Invalid geohash'],
  [() => Geohash.bounds('a'), 'Invalid geohash'],
  [() => Geohash.adjacent('s', 'x'), 'Invalid direction'],
])('%s fails: %s', (act, message) => {
  expect(act).toThrow(message);
});
