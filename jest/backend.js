const { spawn } = require('node:child_process');

let address;

/**
 * The address of the local back end that answers the tests of this process. Those that run beside them have another,
 * so that nobody takes what a test is about to book, such as a doctor's time.
 */
exports.ownBackend = () => (address ??= start());

function start() {
  const server = spawn(process.execPath, ['backend/server.ts', '0'], {
    stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
    env: { ...process.env, CALL_RELAYS: '[{"urls":"turn:relay.example.com"}]' },
  });
  return new Promise((resolve, reject) => {
    server.once('exit', (code) => reject(new Error(`the local back end ended with ${code}`)));
    server.stdout.on('data', (text) => {
      const ready = /ready (http\S+)/.exec(text);
      if (!ready) return;
      // It ends with the tests, and so must not keep them waiting.
      for (const one of [server, server.channel, server.stdout]) one.unref();
      resolve(ready[1]);
    });
  });
}
