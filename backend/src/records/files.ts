import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { perAccount, type Account } from '../core/accounts.ts';
import { refuse } from '../core/errors.ts';

/** A file of somebody's records. Its address holds a name that nobody can guess, and only the owner is told it. */
export type StoredFile = {
  id: string;
  fileName: string;
  mimeType: string;
  addressAt: (origin: string) => string;
};

type Bytes = Uint8Array<ArrayBuffer>;

const types: Record<string, string | undefined> = {
  pdf: 'application/pdf',
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  webp: 'image/webp',
  heic: 'image/heic',
  zip: 'application/zip',
};
const extensionOf = (fileName: string) => /\.(\w+)$/.exec(fileName)?.[1]?.toLowerCase() ?? '';

const contents = new Map<string, { file: StoredFile; content: () => Bytes | Promise<Bytes> }>();
const files = perAccount((): StoredFile[] => []);

/** Keeps a file whose content is made when somebody opens it. */
export function keepFile(
  account: Account,
  fileName: string,
  content: () => Bytes | Promise<Bytes>,
  id: string = randomUUID(),
) {
  const extension = extensionOf(fileName);
  const name = `${randomUUID()}${types[extension] ? `.${extension}` : ''}`;
  const file: StoredFile = {
    id,
    fileName,
    mimeType: types[extension] ?? 'application/octet-stream',
    addressAt: (origin) => `${origin}/records/files/${name}`,
  };
  contents.set(name, { file, content });
  files(account).push(file);
  return file;
}

export type Upload = { fileName?: string | null; content?: string | null };

export function keepUpload(account: Account, { fileName, content }: Upload) {
  const bytes = Uint8Array.from(Buffer.from(content ?? '', 'base64'));
  if (!bytes.length) throw refuse('INVALID_FILE');
  return keepFile(account, fileName || 'Document', () => bytes);
}

/** Finds a file by its id, or by its name, as some senders know no more. */
export const storedFile = (account: Account, key: string) =>
  files(account).find(({ id }) => id === key) ?? files(account).findLast(({ fileName }) => fileName === key);

/** The file at an address, whatever host it names. */
export const fileAt = (address: string) =>
  contents.get(/\/records\/files\/([\w.-]+)/.exec(address)?.[1] ?? '')?.file;

export function fileRoute(app: Hono) {
  // Some callers put the title of the file behind its address.
  app.get('/records/files/:name/:title?', async (c) => {
    const found = contents.get(c.req.param('name'));
    if (!found) return c.notFound();
    return c.body(await found.content(), 200, {
      'Content-Type': found.file.mimeType,
      'X-Content-Type-Options': 'nosniff',
      'Cache-Control': 'private',
    });
  });
}
