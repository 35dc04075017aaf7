/**
 * Finds calls of built-ins that the phones' script engine lacks, and that `src/common/builtins.ts` does not bring.
 * The engine that can be had for computers is older than the phones': what it lacks we bring, needed or not.
 */
import { execFileSync } from 'node:child_process';
import { globSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { runInNewContext } from 'node:vm';
import { API, ModuleKind } from 'typescript7/sync';

/** Names every built-in as the compiler does: `Array.map` of each array, `ArrayConstructor.from` of the class. */
const list = `(function () {
  var names = [];
  function add(owner, object) {
    Object.getOwnPropertyNames(object).forEach(function (name) { names.push(owner + '.' + name); });
  }
  add('', globalThis);
  Object.getOwnPropertyNames(globalThis).forEach(function (name) {
    var builtIn = globalThis[name];
    if (!/^[A-Z]/.test(name) || !builtIn) return;
    if (typeof builtIn !== 'function') return add(name, builtIn);
    add(name + 'Constructor', builtIn);
    if (builtIn.prototype) add(name, builtIn.prototype);
  });
  return names.join();
})()`;

/** The names that the phones' engine knows once `src/common/builtins.ts` has run. */
function onPhones(brought: string) {
  const folder = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as 'linux'];
  const scratch = mkdtempSync(join(tmpdir(), 'builtins-'));
  const script = join(scratch, 'list.js');
  try {
    writeFileSync(script, `var exports = {};\n${brought}\nprint(${list});`);
    return execFileSync(`node_modules/hermes-engine-cli/${folder}/hermes`, ['-w', script], {
      encoding: 'utf8',
    });
  } finally {
    rmSync(scratch, { recursive: true });
  }
}

if (process.platform === 'linux' && process.arch !== 'x64') {
  console.log(`Built-ins: not checked, there is no engine of phones for ${process.arch}.`);
  process.exit();
}

const api = new API();
const { outputText } = api.transpileModuleFromFile(resolve('src/common/builtins.ts'), {
  compilerOptions: { module: ModuleKind.CommonJS },
});
const known = new Set(onPhones(outputText).trim().split(','));
const missing = new Set(
  (runInNewContext(list) as string)
    .split(',')
    .filter((name) => !known.has(name) && !/\.(constructor|length|name|message|prototype)$/.test(name)),
);

const names = [...missing].map((name) => name.split('.')[1]).join('|');
const called = new RegExp(`(?<=\\.\\s*|new )\\b(${names})\\b`, 'g');
const [project] = api.createSnapshot({ openFiles: [resolve('index.ts')] }).getProjects();
const sources = globSync(['index.ts', 'src/**/*.{ts,tsx}', 'modules/**/*.ts']).filter(
  // Browsers and web views bring engines of their own.
  (file) => !/\.(test|web|d)\.|Dom\.tsx$/.test(file),
);
let found = 0;
for (const file of sources) {
  const text = readFileSync(file, 'utf8');
  const places = [...text.matchAll(called)].map(({ index }) => index);
  if (!places.length) continue;
  const symbols = project.checker.getSymbolAtPosition(resolve(file), places);
  for (const [index, symbol] of symbols.entries()) {
    if (!symbol?.declarations.some(({ path }) => /\/lib\.es[^/]*\.d\.ts$/.test(path))) continue;
    // The compiler's names for read-only lists and for iterators are not those of the engine.
    const owner = (symbol.getParent()?.name ?? '')
      .replace(/^Readonly/, '')
      .replace('IteratorObject', 'Iterator');
    if (!missing.has(`${owner}.${symbol.name}`)) continue;
    found++;
    const line = text.slice(0, places[index]).split('\n').length;
    console.error(
      `${file}:${line}  phones may lack ${owner}.${symbol.name}: bring it in src/common/builtins.ts`,
    );
  }
}
api.close();
process.exitCode = found ? 1 : 0;
