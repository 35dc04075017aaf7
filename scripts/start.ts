/** npm start: the local back end on port 4000 and the development server on 8081. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { offline } from './build.ts';

const BACKEND_PORT = 4000;
const APP_PORT = 8081;
const address = `http://localhost:${APP_PORT}`;

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    // Listens for a moment and closes before it answers, so that the port is free again for the
    // real server.
    const probe = createServer().once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });
for (const port of [BACKEND_PORT, APP_PORT])
  if (!(await isFree(port))) {
    console.error(`Port ${port} is in use. End the program that uses it, then start again.`);
    process.exit(1);
  }

const children = [
  spawn(process.execPath, ['--watch', '--watch-preserve-output', 'backend/server.ts', String(BACKEND_PORT)], {
    stdio: ['ignore', 'inherit', 'inherit'],
  }),
  spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--port', String(APP_PORT)], {
    stdio: 'inherit',
    env: offline,
  }),
];

let ending = false;
function end(code: number) {
  // Killing the children makes them exit, which calls this again; the first code counts.
  if (ending) return;
  ending = true;
  for (const child of children) child.kill();
  // Sets the code without exiting, so the process lasts until the children are gone.
  process.exitCode = code;
}
// Whichever child ends first takes the other with it.
for (const child of children) child.once('exit', (code) => end(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => end(0));

async function answers() {
  try {
    return (await fetch(`${address}/status`)).ok;
  } catch {
    // A refused connection means that the server is not up yet.
    return false;
  }
}
// Asks again 300 ms after each failed answer and gives up once a child has ended or a signal came.
while (!ending && !(await answers())) await new Promise((resolve) => setTimeout(resolve, 300));
if (!ending) console.log(`\nOpen ${address} (its back end: http://127.0.0.1:${BACKEND_PORT})\n`);
