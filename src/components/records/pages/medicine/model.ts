import { safeName } from '@/helpers/files';

type Text = string | null | undefined;

export type MedicineConsultParams = {
  /** The medicine, or its name alone. */
  data?: { medicineSKU?: Text; medicineName?: Text; quantity?: number | string | null; id?: Text } | string;
  medicineDate?: string;
  /** The addresses of the prescriptions, parted by commas. */
  PrescriptionUrl?: string;
  /** Their ids with the health records, in the same order. */
  lumyxPrescriptionFileId?: string;
};

export const piecesOf = (list?: string) => (list ? list.split(',') : []);

export const medicineOf = ({ data }: MedicineConsultParams) =>
  typeof data === 'string' ? { medicineName: data } : (data ?? {});

/** The name under which a file is kept. */
export const fileNameOf = (address: string) =>
  safeName(address.split('/').at(-1)?.split('=').at(-1) ?? '') || 'Document';

/** Of files with one name each after the first has its number, so that none takes the place of another. */
export function namedFiles(addresses: readonly string[]) {
  const names = addresses.map(fileNameOf);
  return addresses.map((address, at) => {
    const name = names[at]!;
    return { address, name: names.indexOf(name) < at ? `${at + 1} ${name}` : name };
  });
}

export const isPdf = (address: string) => address.includes('.pdf');

const NAME_MARK = 'fileName=';

/** What the button that opens a PDF document says. */
export const openingText = (address: string) =>
  address.includes(NAME_MARK) ? `Open File: ${address.split(NAME_MARK).at(-1)}` : 'Open File';

export const quantityOf = ({ quantity }: { quantity?: number | string | null }) =>
  Math.max(Number(quantity) || 1, 1);
