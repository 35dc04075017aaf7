import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { getRandomBytes } from 'expo-crypto';
import { base64ToBytes, bytesToBase64 } from './base64';

const MARK = utf8ToBytes('Salted__');
const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const VECTOR_LENGTH = 16;

/** Key and vector grow out of the pass phrase and the salt by repeated MD5, as OpenSSL does it. */
function cipherFor(passPhrase: string, salt: Uint8Array) {
  let last: Uint8Array = new Uint8Array();
  let material: Uint8Array = new Uint8Array();
  while (material.length < KEY_LENGTH + VECTOR_LENGTH) {
    last = md5(concatBytes(last, utf8ToBytes(passPhrase), salt));
    material = concatBytes(material, last);
  }
  return cbc(material.slice(0, KEY_LENGTH), material.slice(KEY_LENGTH, KEY_LENGTH + VECTOR_LENGTH));
}

/** The same text as: openssl enc -aes-256-cbc -md md5 -a -A */
export function encrypt(text: string, passPhrase: string, salt = getRandomBytes(SALT_LENGTH)) {
  return bytesToBase64(concatBytes(MARK, salt, cipherFor(passPhrase, salt).encrypt(utf8ToBytes(text))));
}

export function decrypt(encrypted: string, passPhrase: string) {
  const bytes = base64ToBytes(encrypted);
  const start = MARK.length + SALT_LENGTH;
  const plain = cipherFor(passPhrase, bytes.slice(MARK.length, start)).decrypt(bytes.slice(start));
  // The phones' script engine has no decoder for UTF-8 of its own.
  return decodeURIComponent(Array.from(plain, (byte) => `%${byte.toString(16).padStart(2, '0')}`).join(''));
}
