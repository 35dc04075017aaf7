import { countOf } from '@/helpers/text';
import type { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { Option } from '../choose/usePrescriptionOptions';

type Cart = Pick<
  ReturnType<typeof pharmacyCartSelector>,
  'cartPrescriptionType' | 'consultProfile' | 'prescriptionDetails'
>;

/** How the cart gets its prescription; undefined while the patient or the files are missing. */
export function wayTaken(cart: Cart): 'CONSULT' | 'UPLOADED' | undefined {
  const { cartPrescriptionType: type, consultProfile, prescriptionDetails } = cart;
  if (type === 'CONSULT' && consultProfile?.id) return 'CONSULT';
  return type === 'UPLOADED' && prescriptionDetails?.length ? 'UPLOADED' : undefined;
}

/** The options that are listed, and what is said about those that cannot be chosen. */
export function listedOptions(options: readonly Option[]) {
  const rows = options.filter(({ enable }) => enable);
  const isAnyClosed = rows.some(({ visible }) => !visible);
  return { rows, note: isAnyClosed ? options.map(({ note }) => note ?? '').join('') : '' };
}

/** In how many minutes the doctor calls; 0 where that is not known. */
export const callTimeOf = (options: readonly Option[] = []) =>
  options.findLast(({ completionTime }) => completionTime)?.completionTime ?? 0;

export const durationText = (minutes: number) =>
  minutes < 60 ? countOf(minutes, 'min') : countOf(Math.floor(minutes / 60), 'hour');
