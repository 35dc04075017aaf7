/** The facts on a phone with a screen of this size. */
function factsOn(width: number, height: number) {
  let facts!: typeof import('./deviceFacts');
  // The module reads the screen once, while it loads. Each size therefore needs a fresh registry,
  // with Dimensions mocked before the module is required; otherwise the first size would stay for
  // later rows.
  jest.isolateModules(() => {
    const { Dimensions } = require('react-native') as typeof import('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
    facts = require('./deviceFacts') as typeof facts;
  });
  return facts;
}

test.each([
  [375, 812, true, 35],
  [414, 896, false, 35],
  [393, 844, false, 20],
])('a phone of %i by %i points', (width, height, isSmall, bar) => {
  const facts = factsOn(width, height);
  expect([facts.isSmallDevice, facts.statusBarHeight()]).toEqual([isSmall, bar]);
});
