/** npm run serve -- --port N: the built application with its local back end at one address. */
import { parseArgs } from 'node:util';
import { createBackend } from '../backend/backend.ts';
import { buildWeb } from './build.ts';
import { addWebFiles, listen } from './webServer.ts';

const { values } = parseArgs({ options: { port: { type: 'string', default: '8080' } } });
const port = Number(values.port);
if (!Number.isInteger(port) || port < 0 || port > 65_535) {
  console.error(`"${values.port}" is no port number.`);
  process.exit(2);
}

const app = createBackend();
await addWebFiles(app, await buildWeb(), true);
try {
  const { url } = await listen(app, port);
  console.log(`ready ${url}`);
} catch (error) {
  console.error((error as NodeJS.ErrnoException).code === 'EADDRINUSE' ? `Port ${port} is in use.` : error);
  process.exit(1);
}
