/** Builds the application for browsers and for tests on phones, unless what was built last is of the same sources. */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import vm from 'node:vm';

const folder = 'dist/web';
/**
 * The stamp lies beside the folder, not in it, so replacing the folder leaves it alone.
 */
const stamp = `${folder}.stamp`;
const sources = [
  'src',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/joinScripts.cjs',
  'package-lock.json',
];

export const offline = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

async function sourceFiles() {
  const files = [];
  for (const source of [...sources, '.env'].filter((name) => existsSync(name))) {
    // A single file counts as a folder with one empty name, which `join` turns back into the
    // file's own path.
    const inside = statSync(source).isDirectory() ? await readdir(source, { recursive: true }) : [''];
    // Sorting keeps the fingerprint the same whatever order the file system lists names in. Nested
    // folders are listed too, so a file removed from one shows in that folder's time.
    for (const name of inside.toSorted()) {
      if (/\.test\.tsx?$/.test(name)) continue;
      const { mtimeMs, size } = statSync(join(source, name));
      files.push({ name: `${source}/${name}`, mtimeMs, size });
    }
  }
  return files;
}

async function fingerprint() {
  const hash = createHash('sha256');
  // Public settings count as sources, since Expo writes their values into the script.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  hash.update(JSON.stringify(settings.toSorted()));
  for (const { name, mtimeMs, size } of await sourceFiles()) hash.update(`${name} ${mtimeMs} ${size}\n`);
  return hash.digest('hex');
}

async function runExport(project: string, options: string[], settings: object = {}) {
  const expo = spawn(process.execPath, [`${process.cwd()}/node_modules/expo/bin/cli`, 'export', ...options], {
    cwd: project,
    env: { ...offline, ...settings },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let log = '';
  // Both streams must be read, or the export would stall once a pipe is full.
  for (const stream of [expo.stdout, expo.stderr]) stream.on('data', (text) => (log += text));
  // `close` comes after the streams have ended, so the log is complete. A process ended by a
  // signal gives null, which counts as a failure, too.
  const code = await new Promise((resolve) => expo.once('close', resolve));
  if (code !== 0) throw new Error(`The application could not be built.\n${log}`);
}

/** Exports the application of a project folder for the web. */
export const exportWeb = (project: string, output: string) =>
  runExport(project, ['--platform', 'web', '--output-dir', output]);

/** The script of Android phones; `npm run bundle` leaves it, too. */
export async function buildPhoneScript() {
  const file = 'dist/phone.js';
  const newest = Math.max(...(await sourceFiles()).map(({ mtimeMs }) => mtimeMs));
  if (!existsSync(file) || statSync(file).mtimeMs < newest) {
    console.log('Building the application for phones ...');
    // The export's own output is thrown away; what is kept is the script at the path passed in
    // `PHONE_SCRIPT`. The process number keeps two builds at once apart.
    const unused = `dist/building-${process.pid}`;
    const options = ['--platform', 'android', '--no-bytecode', '--no-minify', '--output-dir', unused];
    await runExport('.', options, { PHONE_SCRIPT: file }).finally(() =>
      rm(unused, { recursive: true, force: true }),
    );
  }
  return new vm.Script(await readFile(file, 'utf8'), { filename: file });
}

export async function buildWeb() {
  // Taken before the build: a source edited meanwhile no longer matches the stamp, and the next
  // call builds again.
  const wanted = await fingerprint();
  if (existsSync(`${folder}/index.html`) && existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted)
    return folder;
  console.log('Building the web application ...');
  // Built beside and then moved, so that nobody is served half a build.
  const building = `dist/building-${process.pid}`;
  try {
    await exportWeb('.', building);
    await rm(folder, { recursive: true, force: true });
    await mkdir('dist', { recursive: true });
    await rename(building, folder);
    // Written last, so a failed export leaves the previous folder and its stamp as they were.
    await writeFile(stamp, wanted);
  } finally {
    // After a successful rename there is nothing here, which `force` accepts.
    await rm(building, { recursive: true, force: true });
  }
  return folder;
}
