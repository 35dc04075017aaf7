/** The notices that the licences of others ask for, as one file that travels in every build. */
const { existsSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');
const folder = join(root, 'licences');
/** Generated, and taken along by `index.ts`. */
const bundled = 'bundled.txt';

/** The packages that a build may hold, with those of their own tools. */
function packages() {
  const { packages: all } = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8'));
  return Object.entries(all).filter(
    ([path, { dev, devOptional }]) => path && !dev && !devOptional && existsSync(join(root, path)),
  );
}

const textsIn = (path) =>
  readdirSync(path)
    .filter((name) => /^(licen[cs]e|notice|copying)[^/]*$/i.test(name) && !/\.(c?js|json|html)$/i.test(name))
    .map((name) => readFileSync(join(path, name), 'utf8').trim());

function writeLicences() {
  const holders = new Map();
  const add = (text, holder) => holders.set(text, [...(holders.get(text) ?? []), holder]);
  for (const name of readdirSync(folder).toSorted())
    if (name !== bundled) add(readFileSync(join(folder, name), 'utf8').trim(), name.replace('.txt', ''));
  for (const [path, { version, license }] of packages()) {
    const holder = `${path.split('node_modules/').at(-1)} ${version}`;
    const texts = textsIn(join(root, path));
    for (const text of texts.length > 0 ? texts : [`Licence: ${license}`]) add(text, holder);
  }
  const sections = Array.from(holders, ([text, names]) => `${[...new Set(names)].join(', ')}\n\n${text}\n`);
  const notices = sections.join(`\n${'-'.repeat(80)}\n\n`);
  const file = join(folder, bundled);
  // Another build may be reading it.
  if (!existsSync(file) || readFileSync(file, 'utf8') !== notices) writeFileSync(file, notices);
}

module.exports = { writeLicences };
