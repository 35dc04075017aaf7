import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { bytesToBase64 } from './base64';

const base64Url = (bytes: Uint8Array) =>
  bytesToBase64(bytes).replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

/** A JSON Web Token signed with HS256. The key may be empty. */
export function signJwt(payload: object, key: string) {
  const signed = [{ alg: 'HS256', typ: 'JWT' }, payload]
    .map((part) => base64Url(utf8ToBytes(JSON.stringify(part))))
    .join('.');
  return `${signed}.${base64Url(hmac(sha256, utf8ToBytes(key), utf8ToBytes(signed)))}`;
}
