import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { dayText } from '@/helpers/dates';
import type { CartData } from '@/store/pharmacyCart/serverCalls';

dayjs.extend(customParseFormat);

type Prescriptions = CartData['prescriptionDetails'];
export type CartPrescription = NonNullable<NonNullable<Prescriptions>[number]>;

/** Files apart from what doctors prescribed in a consultation. */
export function splitPrescriptions(prescriptions: Prescriptions) {
  const all = (prescriptions ?? []).filter((one): one is CartPrescription => one !== null);
  return {
    files: all.filter(({ appointmentId }) => !appointmentId),
    consults: all.filter(({ appointmentId }) => appointmentId),
  };
}

export const isPdf = ({ fileUrl, meta }: Pick<CartPrescription, 'fileUrl' | 'meta'>) =>
  Boolean(meta?.fileType?.toLowerCase().includes('pdf')) || /\.pdf$/i.test(fileUrl ?? '');

/** How health records write a day. Phones, unlike browsers, read no names of months by themselves. */
const WRITTEN = ['DD MMM YYYY', 'DD MMM, YYYY'];

export function dateOf({ meta }: Pick<CartPrescription, 'meta'>) {
  if (!meta?.createdAt) return '';
  const written = dayjs(meta.createdAt, WRITTEN, true);
  return dayText(written.isValid() ? written : meta.createdAt);
}

/** What is shown in place of a prescription that the user does not have. */
export function infoAbout(type: string | null, firstName?: string | null) {
  if (type === 'LATER')
    return {
      title: 'Share Prescription Later Selected',
      description: 'You have to share prescription later for order to be verified successfully.',
      note: 'Delivery TAT will be on hold till the prescription is submitted.',
    };
  if (type === 'CONSULT')
    return {
      title: `Doctor Consult Option Selected for ${firstName ?? ''}`,
      description: 'An Velora doctor will call you soon as they are available!',
      note: 'Delivery TAT will be on hold till the consult is completed.',
    };
  return undefined;
}

type Item = { name?: string | null; isPrescriptionRequired?: unknown } | null;

export const itemsToPrescribe = (items: readonly Item[] | null | undefined) =>
  (items ?? []).flatMap((item) =>
    ['1', 'true'].includes(String(item?.isPrescriptionRequired)) ? [item?.name ?? ''] : [],
  );

type Choice = { type: string | null; prescriptions: number; consultFor?: string };

/** The text of the button that leads on, and whether it is active yet. */
export function continueButton({ type, prescriptions, consultFor }: Choice) {
  const isWithout = type === 'CONSULT' || type === 'LATER';
  return {
    title: `CONTINUE ${isWithout ? 'WITHOUT' : 'WITH'} PRESCRIPTION`,
    isDisabled:
      type === 'NA' || (type === 'UPLOADED' && !prescriptions) || (type === 'CONSULT' && !consultFor),
  };
}

/** How many medicines of the cart are sold on prescription alone. */
export const needText = (count: number) => `${count} ITEM${count > 1 ? 'S' : ''} IN CART NEED PRESCRIPTION`;
