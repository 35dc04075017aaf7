/*
 * Runs `callRest` against a small local server that echoes the request, so the tests can check
 * what was really sent. The start of the path selects the behaviour: an error status, a page of
 * text, or no answer at all. The tests of the user token also point the search host at this server
 * and depend on who is signed in, so their order matters.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { settings } from '@/config/settings';
import { signOut } from '@/platform/signIn';
import { signInForTests } from '../../jest/signIn';
import { callRest, encode } from './rest';

/** Answers with what it was asked; the path says how. */
const server = createServer((incoming, outgoing) => {
  let text = '';
  incoming.on('data', (part: Buffer) => (text += part.toString()));
  incoming.on('end', () => {
    const { method, url, headers } = incoming;
    // Leaves the request open, so that only a time limit or the caller can end it.
    if (url?.startsWith('/slow')) return;
    // JSON goes out as "text/html" too, so the tests show that it is parsed whatever type the
    // service declares.
    outgoing.writeHead(url?.startsWith('/broken') ? 500 : 200, { 'Content-Type': 'text/html' });
    outgoing.end(url?.startsWith('/page') ? '<p>Hello</p>' : JSON.stringify({ method, url, headers, text }));
  });
});
let root: string;

beforeAll(async () => {
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  root = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  // `close` alone waits for open connections, such as those of unanswered requests.
  server.closeAllConnections();
  server.close();
});

// `encode` keeps a slash within a value from splitting the path. Page 0 is sent as "0", and only
// the undefined code becomes an empty text.
test('sends the credential of the entry and encodes what callers supply, in their order', async () => {
  const { data } = await callRest('GET', [`${root}/v1`, 'Bearer x'], {
    path: `/place/${encode('a/b?c')}`,
    query: { text: 'dolo & co', page: 0, axdcCode: undefined },
  });
  expect(data).toMatchObject({
    method: 'GET',
    url: '/v1/place/a%2Fb%3Fc?text=dolo%20%26%20co&page=0&axdcCode=',
    headers: { authorization: 'Bearer x', 'x-app-os': 'android', 'x-app-version': expect.any(String) },
    text: '',
  });
});

test('posts JSON and continues a query that the entry begins', async () => {
  // The entry already has a "?", so the pin code is joined with "&".
  const { data } = await callRest('POST', `${root}/home?version=v2`, {
    query: { pincode: 500033 },
    body: { params: 'é' },
  });
  expect(data).toMatchObject({
    url: '/home?version=v2&pincode=500033',
    headers: { 'content-type': expect.stringContaining('application/json') },
    text: '{"params":"é"}',
  });
  // An entry that is only an address has no credential to send.
  expect(data).not.toHaveProperty('headers.authorization');
});

test('hands over any other body as text, and the raw text on request', async () => {
  expect((await callRest('GET', `${root}/page`)).data).toBe('<p>Hello</p>');
  // The echo is JSON and would otherwise arrive as an object.
  expect((await callRest('GET', root, { responseType: 'text' })).data).toMatch(/^\{"method"/);
});

test('a bad status fails with the reply; a time limit and a caller can end the wait', async () => {
  await expect(callRest('GET', `${root}/broken`)).rejects.toMatchObject({
    response: { status: 500, data: { url: '/broken' } },
  });
  await expect(callRest('GET', `${root}/slow`, { timeout: 50 })).rejects.toThrow(/timeout/);
  const leaving = new AbortController();
  // Not awaited yet, because the abort has to come while the request is open.
  const waiting = callRest('GET', `${root}/slow`, { signal: leaving.signal });
  leaving.abort();
  await expect(waiting).rejects.toMatchObject({ code: 'ERR_CANCELED' });
});

test('sends the present token in place of one that a screen has kept', async () => {
  const { idToken } = await signInForTests('9813000041');
  // `callRest` sends a user token only below known hosts, so the test server has to become one of
  // them.
  settings.hosts.search = `${root}/search`;
  for (const token of ['expired', '']) {
    const userToken = { header: 'X-TOKEN', token } as const;
    const { data } = await callRest('GET', `${root}/search/init`, { userToken });
    expect(data).toMatchObject({ headers: { 'x-token': idToken } });
  }
  // The next test expects the token it passes in, which is sent only when nobody is signed in.
  await signOut();
});

test('keeps the user token within our own services', async () => {
  const userToken = { header: 'X-TOKEN', token: 'id-token' } as const;
  settings.hosts.search = `${root}/search`;
  const { data } = await callRest('GET', [`${root}/search/init`, 'key'], { userToken });
  expect(data).toMatchObject({ headers: { authorization: 'key', 'x-token': 'id-token' } });
  // None of these lies below the search root: the first lacks its path, the second merely begins
  // with the same letters, and the third is another host. The slash that `takesUserToken` adds to
  // a root tells "/searching" from "/search/".
  for (const address of [root, `${root}/searching`, `${root}.example/search/init`])
    await expect(callRest('GET', address, { userToken })).rejects.toThrow('stays with our own services');
});
