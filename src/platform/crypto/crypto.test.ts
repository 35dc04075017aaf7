/*
 * Holds the signing and the encryption against independent implementations: Node's own HMAC, and
 * the `openssl` command, which the second test needs on the machine.
 */
import { execFileSync } from 'node:child_process';
import { createHmac } from 'node:crypto';
import { decrypt, encrypt } from './cipher';
import { signJwt } from './jwt';

const base64Url = (text: string) => Buffer.from(text).toString('base64url');

test.each([
  ['a usual key', 'ZjAwZA=='],
  ['no key yet', ''],
  ['a key longer than a block', 'k'.repeat(100)],
])('signs as any other HS256 does: %s', (_, key) => {
  // The bytes of `é?` end in six set bits, a `/` in plain base64, so the payload proves the change
  // to `_`.
  const signed = `${base64Url('{"alg":"HS256","typ":"JWT"}')}.${base64Url('{"b":"+91é?>","a":1}')}`;
  const signature = createHmac('sha256', key).update(signed).digest('base64url');
  expect(signJwt({ b: '+91é?>', a: 1 }, key)).toBe(`${signed}.${signature}`);
});

test('exchanges encrypted texts with OpenSSL', () => {
  const openssl = (input: string, ...options: string[]) =>
    execFileSync(
      'openssl',
      ['enc', '-aes-256-cbc', '-md', 'md5', '-a', '-A', '-pass', 'pass:phrase', ...options],
      { input, stdio: ['pipe', 'pipe', 'ignore'] },
    ).toString();
  const text = 'Fever since Monday, 38.5º – please call';
  // Each call of `encrypt` draws a new salt, so outputs differ; only decrypting on the other side
  // can be compared.
  expect(openssl(encrypt(text, 'phrase'), '-d')).toBe(text);
  expect(decrypt(openssl(text), 'phrase')).toBe(text);
});
