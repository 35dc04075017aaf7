/*
 * Feeds joinScripts a small made-up bundler output and reads back which files each screen then
 * loads. A script's source is its module's tag, such as `<cart>`, followed by a JSON list of file
 * names for each screen it leads to. joinScripts may put several sources into one file and rewrite
 * those lists, so the tests find modules by their tags and not by file names. `broughtBy` follows
 * the lists in the index script to the files they name.
 */
import { joinScripts } from './joinScripts.cjs';

const FOLDER = '_expo/static/js/web';
const NAVIGATOR = '/project/src/app/navigation/Navigator.tsx';
const nameOf = (module: string) => `${FOLDER}/${module}-${'0'.repeat(32)}.js`;

type Script = { type: string; filename: string; source: string; metadata: Record<string, unknown> };

/** What the bundler makes of screens that need these modules; each module names what it leads to. */
function output(screens: Record<string, string[]>, leads: Record<string, string[]> = {}) {
  // The lists name files with a leading slash and `filename` has none, which is why `broughtBy`
  // puts one in front before it compares.
  const list = (screen: string) => JSON.stringify(screens[screen]!.map((name) => `/${nameOf(name)}`));
  const script = (module: string, metadata = {}): Script => ({
    type: 'js',
    filename: nameOf(module),
    source: `<${module}>${(leads[module] ?? []).map(list).join('')}`,
    metadata: { isAsync: true, requires: [], ...metadata },
  });
  const entryChunks = Object.fromEntries(
    Object.entries(screens).map(([screen, names]) => [screen, names.map(nameOf)]),
  );
  // A module that several screens need becomes one artifact, as the bundler would make it.
  const modules = [...new Set(Object.values(screens).flat())];
  return {
    assets: [],
    artifacts: [script('index', { isAsync: false, entryChunks }), ...modules.map((name) => script(name))],
  };
}

/** The modules that each import() brings, in the order of the screens. */
function broughtBy({ artifacts }: { artifacts: Script[] }) {
  // Found by its tag, because joining can give the index script another name.
  const index = artifacts.find(({ source }) => source.includes('<index>'))!;
  const loads = (index.source.match(/\[.+?\]/g) ?? []).map((list) => JSON.parse(list) as string[]);
  return loads.map((names) => {
    const files = names.map((name) => artifacts.find(({ filename }) => `/${filename}` === name)!.source);
    // One file with `<cart><shared2>` counts as one request and two modules. Sorting makes the
    // order within and between files irrelevant.
    return { requests: names.length, modules: files.join('').match(/<\w+>/g)!.toSorted() };
  });
}

/**
 * `shared1` is needed everywhere, the other shared modules just by cart and order, so there is
 * something to join that the first screen must not load.
 */
const screens = {
  [NAVIGATOR]: ['home', 'shared1'],
  cart: ['cart', 'shared1', 'shared2', 'shared3', 'shared4'],
  order: ['order', 'shared1', 'shared2', 'shared3', 'shared4'],
};
const leads = { index: Object.keys(screens) };

test('each import() brings all that it needs with fewer requests, and the first screen nothing else', () => {
  const [first, ...others] = broughtBy(joinScripts(output(screens, leads)));
  expect(first!.modules).toEqual(['<home>', '<shared1>']);
  for (const [at, needed] of [screens.cart, screens.order].entries()) {
    expect(others[at]!.modules).toEqual(expect.arrayContaining(needed.map((name) => `<${name}>`)));
    // Five modules are needed here, so at most four requests may remain.
    expect(others[at]!.requests).toBeLessThan(needed.length);
  }
});

test('a script gets another name when what it leads to is joined in another way', () => {
  const indexWith = (sizeOfOrder: number) => {
    // Built anew for both sizes, since the source of `order` is lengthened in place.
    const built = output(screens, leads);
    const order = built.artifacts.find(({ filename }) => filename === nameOf('order'))!;
    order.source += ' '.repeat(sizeOfOrder);
    return joinScripts(built).artifacts.find(({ source }: Script) => source.includes('<index>'));
  };
  expect(indexWith(0).filename).toBe(indexWith(1).filename);
  expect(indexWith(100_000).filename).not.toBe(indexWith(0).filename);
});

test.each([
  { way: 'from home only', leads: { index: [NAVIGATOR], home: ['cart'] }, isNamed: false },
  { way: 'without home, too', leads: { index: [NAVIGATOR, 'cart'], home: ['cart'] }, isNamed: true },
])('what came with home is named by screens that open $way: $isNamed', ({ leads, isNamed }) => {
  // `icons` comes with home. If cart opens from home alone, it is already loaded when cart leads
  // on to order; if index opens cart directly, cart's list has to name it.
  const scripts = { [NAVIGATOR]: ['home', 'icons'], cart: ['cart'], order: ['order', 'icons'] };
  const { artifacts } = joinScripts(output(scripts, { ...leads, cart: ['order'] })) as {
    artifacts: Script[];
  };
  const icons = artifacts.find(({ source }) => source.includes('<icons>'))!;
  const cart = artifacts.find(({ source }) => source.includes('<cart>'))!;
  expect(/<cart>\[.*?\]/.exec(cart.source)![0].includes(icons.filename)).toBe(isNamed);
});

test('a build with source maps is left as it is', () => {
  const built = output(screens, leads);
  built.artifacts.push({ type: 'map', filename: 'index.js.map', source: '{}', metadata: {} });
  // `toBe` asks for the very same object, not for an equal one.
  expect(joinScripts(built)).toBe(built);
});
