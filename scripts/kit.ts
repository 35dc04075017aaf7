/** npm run kit: every component of the kit in its states, and all icons by name, for developers to look at. */
import { spawn } from 'node:child_process';
import { offline } from './build.ts';

const port = process.env.PORT ?? '8090';
const server = spawn(
  process.execPath,
  [`${process.cwd()}/node_modules/expo/bin/cli`, 'start', '--web', '--port', port],
  {
    cwd: 'kit',
    // The development server cannot fetch single pieces from outside the kit's folder.
    env: { ...offline, EXPO_NO_METRO_LAZY: '1' },
    stdio: 'inherit',
  },
);
server.once('exit', (code) => {
  process.exitCode = code ?? 0;
});
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => server.kill());
