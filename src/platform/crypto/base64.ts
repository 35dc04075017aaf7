/*
 * Turns bytes into base64 and back by way of strings in which each character stands for one byte.
 */
import { utf8ToBytes } from '@noble/hashes/utils.js';

export const bytesToBase64 = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

export const base64ToBytes = (text: string) => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

/** Base64 of a text's UTF-8 bytes. */
export const textToBase64 = (text: string) => bytesToBase64(utf8ToBytes(text));
