/*
 * The browser's side of the file functions. Content is held as blobs, and a `LocalFile` carries an
 * object URL to one, which other functions read back with `fetch`. Such an address works only
 * while the page that made it lives. Opening means downloading through a link, and sharing falls
 * back to the same.
 */
import { base64ToBytes } from '../crypto/base64';
import { FileRefused, mimeTypes, type LocalFile, type PickableKind } from './types';

export async function saveFile(
  address: string,
  name: string,
  headers?: Record<string, string>,
): Promise<LocalFile> {
  const answer = await fetch(address, { headers });
  if (!answer.ok) throw new FileRefused(answer.status);
  const content = await answer.blob();
  return { uri: URL.createObjectURL(content), name, type: content.type, size: content.size };
}

/**
 * Nothing needs keeping separately here: the blob serves for sharing as it is.
 */
export const fetchToShare = saveFile;

export async function saveContent(base64: string, name: string, type: string): Promise<LocalFile> {
  const content = new Blob([base64ToBytes(base64)], { type });
  return { uri: URL.createObjectURL(content), name, type, size: content.size };
}

/** Puts the file among the browser's downloads, where it can be opened. */
export async function openFile({ uri, name }: LocalFile) {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}

export async function shareFile(file: LocalFile, title = file.name) {
  const content = await (await fetch(file.uri)).blob();
  const files = [new File([content], file.name, { type: file.type })];
  // Browsers without `canShare`, or that cannot share this kind of file, get the download instead.
  if (!navigator.canShare?.({ files })) return openFile(file);
  await navigator.share({ files, title }).catch((error: unknown) => {
    // Closing the sheet is a choice; any other refusal leaves the download.
    if (!(error instanceof DOMException && error.name === 'AbortError')) return openFile(file);
    return undefined;
  });
}

export async function fileAt(uri: string, name: string): Promise<LocalFile> {
  const { type, size } = await (await fetch(uri)).blob();
  return { uri, name, type, size };
}

export async function readBase64(uri: string) {
  const bytes = new Uint8Array(await (await fetch(uri)).arrayBuffer());
  let text = '';
  // Spreading a large file into one call would exceed the engine's limit on arguments. 100,000
  // bytes take four rounds, the last of 1,696. The pieces are joined before `btoa`, as encoding
  // each alone would put padding in the middle.
  const PIECE = 0x80_00;
  for (let at = 0; at < bytes.length; at += PIECE)
    text += String.fromCharCode(...bytes.subarray(at, at + PIECE));
  return btoa(text);
}

export const pickFiles = (kinds: PickableKind[], multiple = true) =>
  new Promise<LocalFile[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = kinds.map((kind) => mimeTypes[kind]).join();
    input.multiple = multiple;
    // Without this the promise would stay pending when the user closes the dialog.
    input.oncancel = () => resolve([]);
    input.onchange = () =>
      resolve(
        [...(input.files ?? [])].map((file) => ({
          uri: URL.createObjectURL(file),
          name: file.name,
          type: file.type,
          size: file.size,
        })),
      );
    input.click();
  });

/** Opens the browser's print dialog, which also makes PDF files. */
export const htmlToPdf = async (html: string, name: string) => async () => {
  const frame = document.createElement('iframe');
  frame.style.display = 'none';
  // The page is only looked at: a script in it would run as a part of the application.
  frame.setAttribute('sandbox', 'allow-same-origin allow-modals');
  frame.srcdoc = html;
  // Set before the frame is appended, which starts the loading. Reaching into the page needs
  // `allow-same-origin`, and `print` needs `allow-modals`.
  frame.onload = () => {
    const page = frame.contentWindow!;
    page.document.title = name;
    // The frame has to stay until the dialog is done with it.
    page.onafterprint = () => frame.remove();
    page.print();
  };
  document.body.append(frame);
};
