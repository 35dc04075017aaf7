/*
 * Runs the GraphQL clients against an HTTP server on this machine and checks both what goes out
 * and how a call ends. The server notes a request in `requests`, then asks the current `reply` for
 * the answer, which a test steers by replacing `reply`. Both are reset before each test, together
 * with the stored phone number. The clients are reached through `app`, which is filled only after
 * `beforeAll` has put the server's address into the environment, so importing them at the top
 * would be too early.
 */
import { createHmac } from 'node:crypto';
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { GET_DEVICE_TOKEN_COUNT, DELETE_DEVICE_TOKEN } from '@/graphql/documents/account/devices';
import { DELETE_PROFILE, GET_CURRENT_PATIENTS } from '@/graphql/documents/account/profiles';
import { LOGIN } from '@/graphql/documents/account/signIn';
import { CONSULT_ORDER_INVOICE } from '@/graphql/documents/consultations/booking';

type Request = {
  method?: string;
  url?: string;
  headers: IncomingHttpHeaders;
  body: { operationName: string; query: string; variables: Record<string, unknown> };
};
/** Without a reply the request hangs. */
type Reply = { status?: number; body?: unknown; after?: Promise<void> } | undefined;

const requests: Request[] = [];
let reply: (request: Request) => Reply;

/** Shows what goes over the wire and answers as each test says. */
const server = createServer((incoming, outgoing) => {
  let text = '';
  incoming.on('data', (part: Buffer) => (text += part.toString()));
  incoming.on('end', () => {
    const { method, url, headers } = incoming;
    const request = { method, url, headers, body: JSON.parse(text) as Request['body'] };
    // Noted before `reply` runs, so a reply that looks at `requests.length` counts its own
    // request: 1 means the first attempt.
    requests.push(request);
    const answer = reply(request);
    if (!answer) return;
    const { status = 200, body, after } = answer;
    void Promise.resolve(after).then(() => {
      outgoing.writeHead(status, { 'Content-Type': 'application/json' });
      outgoing.end(JSON.stringify(body));
    });
  });
});

const answered: Reply = { body: { data: { getDeviceCodeCount: { deviceCount: 1 } } } };
/**
 * The client recognises a refused token by the code, while the caller sees the message, so the
 * token tests give the two different values.
 */
const refused = (message: string, code = message) => ({
  body: { data: null, errors: [{ message, extensions: { code } }] },
});

// The address is a setting of the build, so everything that reads it is loaded once the server listens.
async function load() {
  const { veloraClientBuilder } = await import('./client');
  const { buildVaccineGraphQLClient } = await import('./vaccinationClient');
  const { updateAppConfig } = await import('@/config/AppConfig');
  const { settings } = await import('@/config/settings');
  const { storage } = await import('@/platform/storage');
  return { veloraClientBuilder, buildVaccineGraphQLClient, updateAppConfig, settings, storage };
}
let app: Awaited<ReturnType<typeof load>>;

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  process.env.EXPO_PUBLIC_API_URL = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  process.env.EXPO_PUBLIC_VACCINATION_URL = `${process.env.EXPO_PUBLIC_API_URL}/vaccination`;
  app = await load();
});
afterAll(() => {
  // Some tests leave requests hanging, and `close` alone would wait for those connections.
  server.closeAllConnections();
  server.close();
});
beforeEach(async () => {
  requests.length = 0;
  reply = () => answered;
  await app.storage.set('phoneNumber', '9812345601');
});

const arrived = async (count: number) => {
  // Each turn lets the event loop serve the sockets. It works under the fake timers below because
  // those leave `setImmediate` real.
  while (requests.length < count) await new Promise(setImmediate);
};

const nobody = async () => undefined;
const count = { query: GET_DEVICE_TOKEN_COUNT, variables: { deviceCode: 'D1' } } as const;

test('posts the operation with who asks and with which application', async () => {
  app.updateAppConfig('VELORAHUB_API_KEY', 'f00d'.repeat(16));
  const client = app.veloraClientBuilder('id-token', nobody);
  // Header names ignore case but object keys do not: 'X-Velorahub-Api-Key' and the client's own
  // 'x-velorahub-api-key' can stand side by side in one object. Only the client's token may
  // arrive, which the signature below proves.
  const headers = { 'x-api-key': 'free', 'x-app-OS': 'other', 'X-Velorahub-Api-Key': 'forged' };
  await client.query({ ...count, context: { headers } });

  const [{ method, url, headers: sent, body }] = requests;
  expect({ method, url }).toEqual({ method: 'POST', url: '/graphql' });
  expect(body).toMatchObject({ operationName: 'getDeviceCodeCount', variables: { deviceCode: 'D1' } });
  expect(body.query.match(/__typename/g)).toHaveLength(1);
  expect(sent).toMatchObject({
    authorization: 'id-token',
    'x-api-key': 'free',
    'x-app-os': 'other',
    'x-app-version': expect.any(String),
  });

  const [header, claims, signature] = String(sent['x-velorahub-api-key']).split('.');
  // Compared as text, so the order of the claims counts too. The version must be the one in the
  // `x-app-version` header, and the stored '9812345601' gets '+91' in front.
  expect(Buffer.from(claims, 'base64url').toString()).toBe(
    `{"issuer":"Velorahub","origin":"VelorahubApp~android~${sent['x-app-version']}","mobileNumber":"+919812345601"}`,
  );
  // The signing key is the base64 text itself, not the bytes that it stands for.
  const key = Buffer.from('f00d'.repeat(16)).toString('base64');
  expect(signature).toBe(createHmac('sha256', key).update(`${header}.${claims}`).digest('base64url'));
});

test('asks with the key of the build before sign-in', async () => {
  app.settings.keys.beforeSignIn = 'open-door';
  await app.storage.remove('phoneNumber');
  await app.veloraClientBuilder('', nobody).query(count);
  const [{ headers }] = requests;
  // Without an id token the key of the build goes out after 'Bearer', whereas an id token goes
  // bare, as in the test above. With no phone number stored, the claim below shrinks to the prefix
  // '+91'.
  expect(headers.authorization).toBe('Bearer open-door');
  const claims = String(headers['x-velorahub-api-key']).split('.')[1];
  expect(JSON.parse(Buffer.from(claims, 'base64url').toString())).toMatchObject({ mobileNumber: '+91' });
});

test('sends only variables that the document declares, and no enumeration without a choice', async () => {
  // `city` is not declared in the document and `deviceOS` has no value, so both drop out. An empty
  // text stays for `appVersion`, whose type takes texts, but not for `deviceType`, an enumeration.
  // A null is a value and stays. The cast gets the surplus field past the types.
  const form = { appVersion: '', deviceType: '', referralCode: null, deviceOS: undefined, city: 'Pune' };
  await app.veloraClientBuilder('t', nobody).query({ query: GET_CURRENT_PATIENTS, variables: form as never });
  expect(requests[0].body.variables).toEqual({ appVersion: '', referralCode: null });
});

describe('a failed operation', () => {
  const remove = { mutation: DELETE_PROFILE, variables: { patientId: 'p' } };
  const forget = { mutation: DELETE_DEVICE_TOKEN, variables: { deviceToken: 'x', patientId: 'p' } };
  const login = { query: LOGIN, variables: { mobileNumber: '+919812345601', loginType: 'PATIENT' } } as const;
  const invoice = { patientId: 'p', appointmentId: 'a' };
  type Client = ReturnType<typeof app.veloraClientBuilder>;
  // Whether a call may go twice depends on what it does, not on its kind: login is a query that
  // goes once, the invoice goes once if `emailId` is given, and forgetting a device token is a
  // mutation that may go twice.
  const send = {
    query: (client: Client) => client.query(count),
    'acting query': (client: Client) => client.query(login),
    'invoice to see': (client: Client) => client.query({ query: CONSULT_ORDER_INVOICE, variables: invoice }),
    'invoice by mail': (client: Client) =>
      client.query({ query: CONSULT_ORDER_INVOICE, variables: { ...invoice, emailId: 'a@example.com' } }),
    mutation: (client: Client) => client.mutate(remove),
    'harmless mutation': (client: Client) => client.mutate(forget),
    'mutation run as a query': (client: Client) =>
      client.query({ query: remove.mutation, variables: remove.variables }),
  };
  const down: Reply = { status: 503, body: { data: { getDeviceCodeCount: null } } };

  // The number is how many requests must arrive, the text what the error must contain.
  // NO_HUB_SLOTS ends even a query at once, while a message with more behind the code does not.
  // With status 500, errors in the body still decide the message.
  test.each<[keyof typeof send, string, Reply, number, string]>([
    ['query', 'no answer', down, 2, 'Network error: Status 503'],
    ['acting query', 'no answer', down, 1, 'Network error: Status 503'],
    ['invoice to see', 'no answer', down, 2, 'Network error: Status 503'],
    ['invoice by mail', 'no answer', down, 1, 'Network error: Status 503'],
    ['mutation', 'no answer', down, 1, 'Network error: Status 503'],
    ['mutation run as a query', 'no answer', down, 1, 'Network error: Status 503'],
    ['harmless mutation', 'no answer', down, 2, 'Network error: Status 503'],
    ['query', 'a refusal', refused('BOOKING_LIMIT_EXCEEDED'), 2, 'GraphQL error: BOOKING_LIMIT_EXCEEDED'],
    ['acting query', 'a refusal', refused('BLOCKED'), 1, 'GraphQL error: BLOCKED'],
    ['mutation', 'a refusal', refused('BLOCKED'), 1, 'GraphQL error: BLOCKED'],
    ['query', 'no slots', { ...refused('NO_HUB_SLOTS'), status: 500 }, 1, 'GraphQL error: NO_HUB_SLOTS'],
    ['query', 'a longer text', { ...refused('INVALID_ZIPCODE 1'), status: 500 }, 2, 'INVALID_ZIPCODE 1'],
  ])('%s, %s', async (kind, _, failure, attempts, message) => {
    reply = () => failure;
    await expect(send[kind](app.veloraClientBuilder('t', nobody))).rejects.toThrow(message);
    expect(requests).toHaveLength(attempts);
  });

  test('gives the second answer to the caller', async () => {
    reply = () => (requests.length === 1 ? down : answered);
    await expect(send.query(app.veloraClientBuilder('t', nobody))).resolves.toEqual({
      data: { getDeviceCodeCount: { deviceCount: 1 } },
    });
  });

  test('that hangs for half a minute goes again, unless it changes something', async () => {
    // Only the limits and the date run on fake time. The sockets and `arrived` need the three
    // functions that stay real.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    reply = ({ body }) => (requests.length > 2 && body.operationName !== 'Login' ? answered : undefined);
    const client = app.veloraClientBuilder('t', nobody);
    const acting = jest.fn();
    // The client sets no time limit for an operation that changes something, so after half a
    // minute Login must still be open and `acting` not called.
    void send['acting query'](client)
      .catch(() => {})
      .finally(acting);
    const asked = send.query(client);
    // Both must be under way before the clock moves, or their limits would start after the jump.
    await arrived(2);
    await jest.advanceTimersByTimeAsync(30_000);
    await arrived(3);
    jest.useRealTimers();
    await expect(asked).resolves.toMatchObject({ data: { getDeviceCodeCount: { deviceCount: 1 } } });
    expect(requests).toHaveLength(3);
    expect(acting).not.toHaveBeenCalled();
  });

  test('that changes something does not go again when nobody waits for it any more', async () => {
    const clock = jest.spyOn(Date, 'now');
    reply = () => {
      // Makes the attempt seem to take 25 seconds, past the 10 after which a failed change is not
      // repeated. In the table above the same mutation goes twice.
      clock.mockReturnValue(Date.now() + 25_000);
      return down;
    };
    await expect(send['harmless mutation'](app.veloraClientBuilder('t', nobody))).rejects.toThrow('503');
    clock.mockRestore();
    expect(requests).toHaveLength(1);
  });

  test('ends within forty seconds when nothing answers', async () => {
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    reply = () => undefined;
    const asked = send.query(app.veloraClientBuilder('t', nobody)).catch(({ message }: Error) => message);
    await arrived(1);
    await jest.advanceTimersByTimeAsync(30_000);
    await arrived(2);
    // The first attempt used 30 of the 40 seconds meant for both, so the second gets 40,000 -
    // 30,000 = 10,000 milliseconds.
    await jest.advanceTimersByTimeAsync(10_000);
    jest.useRealTimers();
    expect(await asked).toMatch('too long');
  });

  describe('for a token that is no longer good', () => {
    const tokens = () => requests.map(({ headers }) => headers.authorization);
    beforeEach(() => {
      reply = ({ headers }) =>
        headers.authorization === 'new' ? answered : refused('Sign in again', 'UNAUTHENTICATED');
    });

    test('goes again with the new one, which others may have brought meanwhile', async () => {
      const refresh = jest.fn(async () => 'new');
      const client = app.veloraClientBuilder('old', refresh);
      const refusal = refused('Sign in again', 'UNAUTHENTICATED');
      const renewed = Promise.withResolvers<void>();
      // Login's refusal is held back until the mutation has renewed the token. Login then asks for
      // a renewal of 'old' while the link already has 'new', and must go again without a second
      // refresh.
      reply = ({ headers, body }) => {
        if (headers.authorization === 'new') return answered;
        return body.operationName === 'Login' ? { ...refusal, after: renewed.promise } : refusal;
      };
      const late = send['acting query'](client);
      await send.mutation(client);
      renewed.resolve();
      await late;
      expect(refresh).toHaveBeenCalledTimes(1);
      expect(tokens()).toEqual(['old', 'old', 'new', 'new']);
    });

    test('waits half a minute for a new one', async () => {
      jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
      const refresh = jest.fn(() => new Promise<string>(() => {}));
      const asked = send
        .query(app.veloraClientBuilder('old', refresh))
        .catch(({ message }: Error) => message);
      // The half minute for the token starts when `refresh` is called, so the clock may not move
      // earlier.
      while (!refresh.mock.calls.length) await new Promise(setImmediate);
      await jest.advanceTimersByTimeAsync(30_000);
      jest.useRealTimers();
      expect(await asked).toBe('GraphQL error: Sign in again');
    });

    test('does not repeat a change of which a part went through', async () => {
      // `bookAppointment` has a value, so a part of the change has run, and a repeat with the new
      // token would run it a second time.
      reply = () => ({
        body: {
          data: { bookAppointment: { id: 'a1' }, CreateUserSubscription: null },
          errors: [{ message: 'Sign in again', extensions: { code: 'UNAUTHENTICATED' } }],
        },
      });
      await expect(send.mutation(app.veloraClientBuilder('old', async () => 'new'))).rejects.toThrow(
        'Sign in',
      );
      expect(requests).toHaveLength(1);
    });

    // One request when no token comes. Two when 'other' is refused as well, since the second
    // answer is returned without another renewal.
    test.each<[string, () => Promise<string | undefined>, number]>([
      ['fails', () => Promise.reject(new Error('offline')), 1],
      ['finds nobody signed in', nobody, 1],
      ['brings a token that is refused too', async () => 'other', 2],
    ])('ends in the refusal when the refresh %s', async (_, refresh, attempts) => {
      const client = app.veloraClientBuilder('old', refresh);
      await expect(send.query(client)).rejects.toThrow('GraphQL error: Sign in again');
      expect(requests).toHaveLength(attempts);
    });
  });
});

test('answers equal queries from memory, where that is asked for, until something changes', async () => {
  const client = app.veloraClientBuilder('t', nobody);
  // Gives the number of requests that the query caused: 0 means it was answered from memory.
  const ask = async (deviceCode = 'D1') => {
    const before = requests.length;
    await client.query({
      query: GET_DEVICE_TOKEN_COUNT,
      variables: { deviceCode },
      fetchPolicy: 'cache-first',
    });
    return requests.length - before;
  };
  const askAnew = async () => {
    const before = requests.length;
    await client.query(count);
    return requests.length - before;
  };
  expect(await askAnew()).toBe(1);
  expect(await ask()).toBe(1);
  expect(await ask()).toBe(0);
  expect(await ask('D2')).toBe(1);
  expect(await askAnew()).toBe(1);
  // A mutation makes the client forget what it kept, so the D1 query that took 0 requests above
  // takes 1 again.
  await client.mutate({ mutation: DELETE_DEVICE_TOKEN, variables: { deviceToken: 'x', patientId: 'p' } });
  expect(await ask()).toBe(1);
});

test('asks the vaccination back end once, as the user and nobody else', async () => {
  reply = () => refused('SLOT_TAKEN');
  const headers = { Authorization: 'forged', 'x-app-OS': 'ios' };
  const asked = app.buildVaccineGraphQLClient('id-token').query({ ...count, context: { headers } });
  await expect(asked).rejects.toThrow('GraphQL error: SLOT_TAKEN');
  // `toMatchObject` compares the length of arrays too, so this also proves that the refused query
  // was not repeated.
  expect(requests).toMatchObject([
    { url: '/vaccination//graphql', headers: { authorization: 'id-token', 'x-app-os': 'ios' } },
  ]);
});
