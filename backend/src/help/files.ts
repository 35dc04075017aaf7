/*
 * Keeps attachments in memory and serves them under random names. The type is settled from a fixed
 * list when a file comes in, and the route sends it along with the content; an unknown name gets a
 * 404.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { refuse } from '../core/errors.ts';

export type Attachment = { fileType: string; base64FileInput: string };

const types: Record<string, string> = {
  PDF: 'application/pdf',
  PNG: 'image/png',
  JPG: 'image/jpeg',
  JPEG: 'image/jpeg',
  HEIC: 'image/heic',
  WEBP: 'image/webp',
};
const MOST_BYTES = 5 * 1024 * 1024;

const files = new Map<string, { type: string; content: Uint8Array<ArrayBuffer> }>();

/** Keeps the files that came with a message; gives their addresses, which nobody can guess. */
export function keepFiles(attachments: Attachment[], origin: string) {
  const kept = attachments.map(({ fileType, base64FileInput }) => {
    const type = types[fileType.toUpperCase()];
    const content = Uint8Array.from(Buffer.from(base64FileInput, 'base64'));
    // The limit itself is too much: 5 * 1024 * 1024 = 5,242,880 bytes are refused, and one byte
    // less passes.
    if (!type || !content.length || content.length >= MOST_BYTES) throw refuse('INVALID_ATTACHMENT');
    return { name: `${randomUUID()}.${fileType.toLowerCase()}`, type, content };
  });
  // Storing waits until all have passed, so one bad file among three leaves none behind.
  return kept.map(({ name, ...file }) => {
    files.set(name, file);
    return `${origin}/help/files/${name}`;
  });
}

export function fileRoutes(app: Hono) {
  app.get('/help/files/:name', (c) => {
    const file = files.get(c.req.param('name'));
    return file ? c.body(file.content, 200, { 'Content-Type': file.type }) : c.notFound();
  });
}
