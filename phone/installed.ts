/** What the native code of the installed libraries answers to, read from its source. */
import { globSync, readFileSync } from 'node:fs';

const sources = globSync([
  'node_modules/{*,@*/*}/{android,ReactAndroid}/**/*.{kt,java}',
  'node_modules/*/node_modules/{*,@*/*}/android/**/*.{kt,java}',
  'modules/*/android/**/*.kt',
])
  .map((path) => readFileSync(path, 'utf8'))
  .filter((text) => /ReactMethod|Spec\b|ModuleDefinition|@ExpoModule/.test(text));

const found = new Map<string, string[]>();
/** The sources that speak of a module by its name. */
function sourcesOf(module: string) {
  const known = found.get(module);
  if (known) return known;
  const name = new RegExp(`"${module}"|${module}(Android)?Spec\\b`);
  const own = sources.filter((text) => name.test(text));
  found.set(module, own);
  return own;
}

export const isInstalled = (module: string) => sourcesOf(module).length > 0;

export const hasMember = (module: string, name: string) =>
  sourcesOf(module).some((text) => new RegExp(`"${name}"| ${name}\\(| val ${name}\\b`).test(text));

/** The functions that stand in for those of a module, yet that no installed library has. */
export const unknownIn = (module: string, functions: object = {}) =>
  Object.entries(functions)
    .filter(([name, value]) => typeof value === 'function' && /^(?!getConstants)[a-z]/.test(name))
    .flatMap(([name]) => (hasMember(module, name) ? [] : `No installed library has ${module}.${name}.`));

/** The functions of a module, of its classes and of its views. */
export const functionsOf = (module: string) =>
  sourcesOf(module).flatMap((text) =>
    [...text.matchAll(/\b(?:Async)?Function\("(\w+)"/g)].map(([, name]) => name!),
  );
