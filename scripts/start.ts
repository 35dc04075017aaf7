/** npm start: the local back end on port 4000 and the development server on 8081. */
import { spawn } from 'node:child_process';
import { offline } from './build.ts';

const BACKEND_PORT = 4000;
const address = 'http://localhost:8081';

const children = [
  spawn(process.execPath, ['--watch', '--watch-preserve-output', 'backend/server.ts', String(BACKEND_PORT)], {
    stdio: ['ignore', 'inherit', 'inherit'],
  }),
  spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--port', '8081'], {
    stdio: 'inherit',
    env: offline,
  }),
];

let ending = false;
function end(code: number) {
  if (ending) return;
  ending = true;
  for (const child of children) child.kill();
  process.exitCode = code;
}
for (const child of children) child.once('exit', (code) => end(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => end(0));

async function answers() {
  try {
    return (await fetch(`${address}/status`)).ok;
  } catch {
    return false;
  }
}
while (!ending && !(await answers())) await new Promise((resolve) => setTimeout(resolve, 300));
if (!ending) console.log(`\nOpen ${address} (its back end: http://127.0.0.1:${BACKEND_PORT})\n`);
