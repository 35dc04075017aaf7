import { AppConfig } from '@/config/AppConfig';
import { INVALID_DEEPLINK_ARRAY } from '@/config/tables/labTestLinks';
import { checkPatientAge } from '@/helpers/labTests/checks';

export type LinkedBooking = {
  /** The tests of each patient, in the order of the patients. Undefined where the link names none. */
  itemLists?: readonly unknown[];
  uhids: readonly string[];
  addressId?: string;
  /** "DD-MM-YYYY" and "HH:mm". */
  slotDate?: string;
  slotTime?: string;
  /** When the link was offered, in milliseconds. */
  issuedAt?: number;
};

const isMeant = (text?: string) => !INVALID_DEEPLINK_ARRAY.includes(text);

/** Who fills in the lists leaves gaps for what they do not know. The gaps stay: the place of a list says whose it is. */
const withGaps = (text: string) => text.replace(/undefined|''|(?<=[[,])(?=,)|(?<=,)(?=\])/g, 'null');

/** Reads KEY=VALUE parts. Throws on lists that cannot be read. */
export function readLink(link: string): LinkedBooking {
  const text = link.replaceAll("' '", '');
  const own = text.includes('af_dp') ? text.split('&')[0]! : text;
  const parts = own.split(own.includes('&') ? '&' : '::').map((part) => part.split('='));
  const valueOf = (word: string) => parts.find(([key]) => key?.includes(word))?.[1];

  const items = valueOf('itemIds');
  const issuedAt = valueOf('ctaEvent');
  return {
    itemLists: items === undefined ? undefined : ([JSON.parse(withGaps(items))].flat() as unknown[]),
    uhids: valueOf('patientId')?.replace(/[[\]]/g, '').split(',') ?? [],
    addressId: valueOf('addressId'),
    slotDate: valueOf('slotDate'),
    slotTime: valueOf('slotTime'),
    issuedAt: issuedAt === undefined ? undefined : Number(issuedAt),
  };
}

const idsIn = (list: unknown) => [list].flat(Infinity).map(Number).filter(Boolean);

export const itemIdsOf = ({ itemLists }: LinkedBooking) => [...new Set(idsIn(itemLists))];

const MOST_PATIENTS = 6;

type Profile = { id: string; uhid?: string | null; dateOfBirth?: string | null };

/** Which tests the link has for whom of the family. Children may have one test only. */
export function patientsIn<One extends Profile>(
  { itemLists = [], uhids }: LinkedBooking,
  family: readonly One[],
) {
  const hasLists = itemLists.every((list) => list === null || Array.isArray(list));
  return [...new Set(uhids.filter(isMeant))]
    .flatMap((uhid) => {
      const profile = family.find((one) => one.uhid === uhid);
      if (!profile) return [];
      if (!hasLists) throw new Error('The link does not say whose tests it has');
      const allowed = AppConfig.Configuration.DIAGNOSTICS_COVID_ITEM_IDS;
      const itemIds = idsIn(itemLists[uhids.indexOf(uhid)]).filter(
        (id) => !checkPatientAge(profile) || allowed.includes(id),
      );
      return itemIds.length ? { profile, itemIds } : [];
    })
    .slice(0, MOST_PATIENTS);
}
