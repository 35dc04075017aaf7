/** The files of the phone, held in memory. */
import { basename, extname } from 'node:path';
import type { SharedObject } from './expo.ts';

type Place = string | { uri: string };
type Encoding = { encoding?: BufferEncoding };

const types: Record<string, string> = {
  '.pdf': 'application/pdf',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
};
const PICTURE = 'file:///cache/picture.gif';

/**
 * The pickers, the downloads and the file classes share one map, so what one writes another can
 * read by its URI. The base class is handed in because expo.ts imports this module, and the import
 * above is of its type alone.
 */
export function createFiles(fetchBytes: (address: string) => Promise<Buffer>, Shared: typeof SharedObject) {
  const picture = Buffer.from('R0lGODlhAQABAAAAACw=', 'base64');
  const files = new Map([[PICTURE, picture]]);
  const folders = new Set<string>();

  const uriOf = (place: Place) => (typeof place === 'string' ? place : place.uri);
  const read = (uri: string) => {
    const content = files.get(uri);
    // An empty file passes, since a Buffer of length 0 is still truthy.
    if (!content) throw new Error(`There is no file ${uri}.`);
    return content;
  };
  // Buffer.from copies, so a caller that later changes its array does not change the file. Text is
  // taken as UTF-8 unless an encoding is given, and an existing file is replaced.
  const write = (uri: string, content: string | Uint8Array, { encoding }: Encoding = {}) =>
    void files.set(uri, typeof content === 'string' ? Buffer.from(content, encoding) : Buffer.from(content));
  const within = (to: Place, name: string) =>
    uriOf(to).endsWith('/') ? uriOf(to) + basename(name) : uriOf(to);
  const download = async (address: string, to: Place) => {
    // Taking the pathname keeps a query out of the name of the file. The address must be absolute,
    // or URL throws.
    const uri = within(to, new URL(address).pathname);
    write(uri, await fetchBytes(address));
    return uri;
  };

  class FileSystemFile extends Shared {
    uri: string;
    constructor(uri: string) {
      super();
      this.uri = uri;
    }
    get contentUri() {
      return this.uri.replace('file:', 'content:');
    }
    get exists() {
      return files.has(this.uri);
    }
    get size() {
      return files.get(this.uri)?.length ?? 0;
    }
    get type() {
      return types[extname(this.uri)] ?? '';
    }
    validatePath() {}
    create() {
      if (!this.exists) write(this.uri, '');
    }
    delete() {
      // Read only for its error: deleting a file that does not exist throws.
      read(this.uri);
      files.delete(this.uri);
    }
    info() {
      return { exists: this.exists, uri: this.uri, size: this.size };
    }
    write(content: string | Uint8Array, options?: Encoding) {
      write(this.uri, content, options);
    }
    async text() {
      return read(this.uri).toString();
    }
    async base64() {
      return read(this.uri).toString('base64');
    }
    async bytes() {
      return new Uint8Array(read(this.uri));
    }
    async copy(to: Place) {
      write(within(to, this.uri), read(this.uri));
    }
    async move(to: Place) {
      // The name is taken from the old URI, so this comes before the change below. Afterwards the
      // object stands for the file in its new place, while copy leaves it at the old one.
      const uri = within(to, this.uri);
      write(uri, read(this.uri));
      files.delete(this.uri);
      this.uri = uri;
    }
  }

  class FileSystemDirectory extends Shared {
    uri: string;
    constructor(uri: string) {
      super();
      this.uri = uri.replace(/\/?$/, '/');
    }
    get inside() {
      return [...files.keys()].filter((uri) => uri.startsWith(this.uri));
    }
    get exists() {
      // A folder needs no creating before files are written to it: one file below it is enough for
      // it to exist.
      return folders.has(this.uri) || this.inside.length > 0;
    }
    validatePath() {}
    create() {
      folders.add(this.uri);
    }
    delete() {
      folders.delete(this.uri);
      // The getter returns a new array, so deleting from the map does not disturb the loop.
      for (const uri of this.inside) files.delete(uri);
    }
    listAsRecords() {
      return this.inside.map((uri) => ({ isDirectory: false, uri }));
    }
  }

  const chosen = {
    uri: PICTURE,
    width: 1,
    height: 1,
    type: 'image',
    mimeType: 'image/gif',
    fileName: 'picture.gif',
  };
  // One answer serves the document picker, the camera and the library. Its URI is that of the
  // picture put into the map above, so the application can read what it was given.
  const choose = async () => ({
    canceled: false,
    assets: [{ ...chosen, name: 'picture.gif', size: picture.length, base64: picture.toString('base64') }],
  });

  return {
    FileSystem: {
      FileSystemFile,
      FileSystemDirectory,
      documentDirectory: 'file:///documents/',
      cacheDirectory: 'file:///cache/',
      bundleDirectory: 'asset:///',
      downloadFileAsync: async (address: string, to: Place) => ({ uri: await download(address, to) }),
    },
    Downloads: {
      fetch: (address: string, name: string) => download(address, `content://downloads/${name}`),
      async keep(uri: string, name: string) {
        write(`content://downloads/${name}`, read(uri));
        return `content://downloads/${name}`;
      },
    },
    ExpoDocumentPicker: { getDocumentAsync: choose },
    ExpoImageManipulator: {
      // No picture is changed: the URI that went in comes out.
      manipulate: (uri: string) => ({ renderAsync: async () => ({ saveAsync: async () => ({ uri }) }) }),
    },
    ExponentImagePicker: {
      launchCameraAsync: choose,
      launchImageLibraryAsync: choose,
      getPendingResultAsync: async () => null,
    },
  };
}
