/*
 * Sends requests to the running local back end and checks who may read the one-time codes and
 * which protective headers its answers carry. Requests go through Node's http module, so a case
 * can set Host and Origin freely and pose as a foreign page, a renamed host or a proxy.
 */
import { get } from 'node:http';
import { settings } from '@/config/settings';

/** Node's `fetch` keeps Host and Origin to itself. */
const ask = (path: string, headers: Record<string, string>) =>
  new Promise<{ status?: number; headers: Record<string, unknown> }>((resolve, reject) => {
    // The body is not needed, but unless it is drained the connection stays occupied.
    get(`${settings.localBackend}${path}`, { headers }, (answer) => {
      answer.resume();
      resolve({ status: answer.statusCode, headers: answer.headers });
    }).once('error', reject);
  });

const outbox = '/dev/outbox?mobile=9115000001';

test.each([
  ['the developer', {}, 200],
  ['the application at the port of the development server', { Origin: 'http://localhost:8081' }, 200],
  ['a page from elsewhere in the same browser', { Origin: 'https://stranger.example' }, 403],
  ['a page without an origin', { Origin: 'null' }, 403],
  ['a name that was made to lead to this machine', { Host: 'stranger.example' }, 403],
  ['somebody behind a proxy here', { 'X-Forwarded-For': '203.0.113.7' }, 403],
])('one-time codes: %s', async (_who, headers, status) => {
  expect((await ask(outbox, headers as Record<string, string>)).status).toBe(status);
});

test.each(['/site/symptom-checker', '/help/files/none', '/graphql'])(
  'strangers cannot put %s into their pages',
  async (path) => {
    // The status is left out on purpose of the check: the headers must be there whatever the
    // answer is.
    const { headers } = await ask(path, {});
    expect(headers['content-security-policy']).toMatch(/^frame-ancestors 'self'/);
    expect(headers['x-content-type-options']).toBe('nosniff');
  },
);
