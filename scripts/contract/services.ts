/*
 * Matches the settings that hold service addresses with the routes of the local back end. A child
 * process prints the routes, and a pattern finds the settings in the source text. Settings with
 * the same path share one entry, and those without a matching route are dropped.
 */
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

/** Services without a path of their own: where their calls begin. */
const atRoot: Record<string, string[]> = {
  EXPO_PUBLIC_API_URL: ['/graphql', '/prefetch-service'],
  EXPO_PUBLIC_MAPS_URL: ['/maps'],
  EXPO_PUBLIC_CHAT_URL: ['/time', '/publish', '/signal', '/v2', '/v3'],
};

const listRoutes = `import { createBackend } from './backend/backend.ts';
console.log(createBackend().routes.map(({ method, path }) => method.replace('ALL', 'POST') + ' ' + path).join('\\n'));
process.exit();`;

/** Each setting that names a service, with what the application asks there. */
export function services() {
  const routes = execFileSync(process.execPath, ['--input-type=module', '--eval', listRoutes], {
    encoding: 'utf8',
  })
    .trim()
    .split('\n');
  const settings = readFileSync('src/config/settings.ts', 'utf8').matchAll(
    /process\.env\.(EXPO_PUBLIC_\w+_URL) \|\|\s+(?:localBackend|`\$\{localBackend\}(\/[\w-]+)`)/g,
  );
  // A setting without a path is keyed by its own name, which is how `atRoot` is looked up.
  const names = new Map<string, string[]>();
  for (const [, name = '', path = name] of settings) names.set(path, [...(names.get(path) ?? []), name]);
  return [...names].flatMap(([path, known]) => {
    // The added slashes make `/time` match `/time` and `/time/zone`, but not `/timetable`.
    const calls = (atRoot[path] ?? [path]).flatMap((root) =>
      routes.filter((route) => !route.includes('*') && `${route.split(' ')[1]}/`.startsWith(`${root}/`)),
    );
    // With the path `/pay`, "GET /pay/list" becomes "GET /list".
    const own = [...new Set(calls)].map((call) => (path.startsWith('/') ? call.replace(path, '') : call));
    return own.length ? { names: known, calls: own } : [];
  });
}
