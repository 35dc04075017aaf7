import type { Mode } from '@/helpers/consultations/doctorRecord';
import { CommonBugFender } from '@/platform/logging';
import { choicesOf, type FilterChoices } from '../filter/model';
import { sortingOf, type Sorting } from '../sort/sortings';

/** The network's own doctors, or those of its partner. */
export type Tab = 'VELORA' | 'PARTNERS';

/** The search for doctors: everything that decides which of them are listed, and in which order. */
export type Criteria = {
  /** An id, or the name that links use. */
  speciality: string;
  mode: Exclude<Mode, 'BOTH'>;
  sorting: Sorting;
  choices: FilterChoices;
  searchText: string;
};

export type ListingParams = {
  /** An id, or the name that links use. */
  specialityId?: string;
  specialityName?: string;
  /** Names of specialities, in place of an id. */
  specialities?: string | readonly string[];
  isOnlineConsultMode?: boolean;
  sortBy?: string;
  callSaveSearch?: string;
  city?: string | null;
  brand?: string | null;
  /** "velora" or "partners". */
  doctorType?: string;
  typeOfConsult?: string;
  isOrvanaOnly?: boolean;
  appliedOrvanaCouponCode?: string;
  movedFromDealPage?: boolean;
  dealId?: string;
  isDeeplink?: boolean;
  /** The parts of the query of the link that opened the list. */
  urlParams?: readonly string[] | '';
  MoveDoctor?: string;
  movedFrom?: string;
  consultTypeCta?: string;
};

/** The values that the opening link gives under a key. */
export function valuesInLink({ urlParams }: ListingParams, key: string): string[] {
  try {
    const part = (urlParams || []).find((one) => one.startsWith(`${key}=`));
    const value = decodeURIComponent(part?.split('&')[0]!.slice(key.length + 1) ?? '');
    return value.split(',').filter(Boolean);
  } catch (error) {
    void CommonBugFender('DoctorSearchListing_parseUrlParam', error);
    return [];
  }
}

const openingSortOf = (params: ListingParams) => params.sortBy || valuesInLink(params, 'sortBy')[0];

const tabs: Record<string, Tab | undefined> = { velora: 'VELORA', partners: 'PARTNERS' };

/** The tab that a page or a link asks for. */
export const askedTabOf = (params: ListingParams) =>
  tabs[params.doctorType || (valuesInLink(params, 'doctorType')[0] ?? '')];

export const openingModeOf = (params: ListingParams) =>
  params.isOnlineConsultMode === false || valuesInLink(params, 'consultType')[0] === 'PHYSICAL'
    ? 'PHYSICAL'
    : 'ONLINE';

export const openingCriteriaOf = (params: ListingParams): Criteria => ({
  speciality: params.specialityId ?? '',
  mode: openingModeOf(params),
  sorting: sortingOf(openingSortOf(params)),
  choices: choicesOf((group) => valuesInLink(params, group)),
  searchText: '',
});
