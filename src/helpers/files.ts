import dayjs from 'dayjs';
import { fetchToShare, openFile, readBase64, saveFile, shareFile } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { showToast } from '@/platform/toast';
import { handleGraphQlError } from './errorAlert';
import { CommonBugFender } from '@/platform/logging';
import { mimeType } from './mimeType';
import { requestReadSmsPermission, storagePermissionsToDownload } from './permissions';
import { removeWhiteSpaces } from './text';

/** Bytes. */
export const FILE_UPLOAD_SIZE_LIMIT = 5_242_880;
export const checkSizeIfUploadable = (size: number) => size < FILE_UPLOAD_SIZE_LIMIT;

/** Characters of encoded files that the back end takes at once. */
export const MOST_CONTENT = 34_000_000;

type Id = string | number | null | undefined;

/** A name that comes from elsewhere must not lead out of the folder, nor hold what phones take in none. */
export const safeName = (name: string) => name.replace(/[/\\%:*?"<>|#]/g, '').replace(/\.{2,}/g, '');

const kindOf = (isReport?: boolean) => (isReport ? 'labreport' : 'labinvoice');
const documentName = (id: Id, isReport?: boolean) =>
  safeName(`Velorahub_${id ?? ''}_${kindOf(isReport)}.pdf`);

/** Encodes what an address may not hold, and nothing twice: some of them are signed. */
export const encodedAddress = (address: string) => encodeURI(address).replace(/%25(?=[\da-f]{2})/gi, '%');

type Report = {
  address: string;
  fileName?: string;
  orderStatus?: string | null;
  orderDisplayId?: Id;
  /** A report, not an invoice. */
  isReport?: boolean;
  showsToast?: boolean;
  setLoading?: (isLoading: boolean) => void;
};

function reportName({ fileName, orderStatus, orderDisplayId, isReport }: Report) {
  const given = safeName(fileName ?? '');
  if (given) return given;
  const suffix = orderStatus === 'ORDER_COMPLETED' ? 'complete' : Math.floor(Math.random() * 300);
  return safeName(`Velorahub_${orderDisplayId ?? ''}_${kindOf(isReport)}_${suffix}_${Date.now()}.pdf`);
}

/**
 * Downloads a lab report or an invoice and opens it. Resolves once the download has begun; rejects with
 * "Something went wrong" when it cannot begin.
 */
export async function downloadDiagnosticReport(report: Report): Promise<void> {
  const { address, showsToast, setLoading } = report;
  setLoading?.(true);
  const storage = await requestReadSmsPermission();
  if (storage !== 'authorized') {
    setLoading?.(false);
    // A user who has just refused is not asked again.
    if (storage === 'restricted')
      void storagePermissionsToDownload(() => {
        downloadDiagnosticReport({ ...report, showsToast: true }).catch(() => handleGraphQlError());
      });
    return;
  }
  try {
    const name = reportName(report);
    const source = encodedAddress(address);
    if (showsToast) showToast('File is downloading..');
    void fetchAndOpen(source, name, setLoading);
  } catch (error) {
    setLoading?.(false);
    void CommonBugFender('YourOrderTests_downloadLabTest', error);
    throw new Error('Something went wrong', { cause: error });
  }
}

async function fetchAndOpen(address: string, name: string, setLoading: Report['setLoading']) {
  try {
    const file = await saveFile(address, name);
    setLoading?.(false);
    await openFile({ ...file, type: mimeType(name) });
  } catch (error) {
    setLoading?.(false);
    void CommonBugFender('TestOrderDetails_ViewReport', error);
    handleGraphQlError(error);
  }
}

/** Fetches a document of an order, to be shared under a name that the next version of it takes over. */
export const fetchDocument = (address: string, id: Id, isReport?: boolean) =>
  fetchToShare(encodedAddress(removeWhiteSpaces(address) ?? ''), documentName(id, isReport));

async function fetchAndShare(address: string, type: string, id: Id, isReport?: boolean) {
  const file = await fetchDocument(address, id, isReport);
  await shareFile({ ...file, type });
}

/** Returns the identifier at once; the share sheet follows when the document is there. */
export function downloadDocument<Given extends Id>(
  address = '',
  type = 'application/pdf',
  id?: Given,
  isReport?: boolean,
) {
  fetchAndShare(address, type, id, isReport).catch(() => {});
  return id;
}

/** As `downloadDocument`, but asks for access to the storage first, where the phone wants that. */
export async function shareDocument<Given extends Id>(
  address = '',
  type = 'application/pdf',
  id?: Given,
  isReport?: boolean,
): Promise<Given | undefined> {
  const storage = await requestReadSmsPermission();
  if (storage === 'authorized')
    fetchAndShare(address, type, id, isReport).catch((error: unknown) =>
      CommonBugFender('shareDocument_helper', error),
    );
  else if (storage === 'restricted')
    void storagePermissionsToDownload(() => void shareDocument(address, type, id, isReport));
  return id;
}

/** Empty for a file that cannot be read. */
export const fileToBase64 = (path: string) => readBase64(path).catch(() => '');

const units = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

export function formatBytes(size: number) {
  const power = size ? Math.floor(Math.log(size) / Math.log(1024)) : 0;
  return `${Math.round(size / 1024 ** power)} ${units[power]}`;
}

const mediaMarks = {
  image: ['.jpeg', '.jpg', '.png', '.gif'],
  video: ['.mp4'],
  youtubeVideo: ['youtube.com', 'youtu.be'],
};

export function getFileTypeFromUrl(link?: string | null) {
  const address = link?.toLowerCase() ?? '';
  const kinds = Object.keys(mediaMarks) as (keyof typeof mediaMarks)[];
  return kinds.find((kind) => mediaMarks[kind].some((mark) => address.includes(mark))) ?? null;
}

export const docName = ({ name }: Pick<LocalFile, 'name'>) => name.split('.').slice(0, -1).join('.');
export const docType = ({ type }: Pick<LocalFile, 'type'>) => type.split('/')[1]?.toUpperCase();

/** The name under which a consultation invoice is saved; the platform chooses the folder. */
export const getConsultInvoiceDownloadPath = () =>
  `Velora_Consult_Invoice${dayjs().format('MMM_D_YYYY_HH_mm')}.pdf`;
