import type { JsonRecord } from '@/providers/appCommonValues';

/** How the pharmacist is to fill a prescription. */
export type OrderOption = { id: string; title: string; subTitle: string };

export const ALL_MEDICINES = 'Need all medicine and for duration as per prescription';
export const CALL_ME = 'Call me for details';
export const SEARCH = 'search';

export const orderOptions: readonly OrderOption[] = [
  {
    id: ALL_MEDICINES,
    title: 'Order all medicines from prescription',
    subTitle: 'Order will be prepared with all the medicines as prescribed by the doctor',
  },
  {
    id: CALL_ME,
    title: 'Call me to confirm my order',
    subTitle: 'Our pharmacist will call you to confirm the required items',
  },
  {
    id: SEARCH,
    title: 'Search and select medicines by myself',
    subTitle: 'Browse and select medicines which you wish to purchase',
  },
];

/** The options of the remote settings, or the built-in ones if there are none. */
export function optionsFrom(remote: readonly JsonRecord[]): readonly OrderOption[] {
  const given = remote.flatMap(({ id, title, subTitle }) =>
    typeof id === 'string' && id
      ? [{ id, title: String(title ?? id), subTitle: String(subTitle ?? '') }]
      : [],
  );
  return given.length ? given : orderOptions;
}

/** The text by which the pharmacist learns of the chosen option. */
export function optionText(id: string) {
  if (id === SEARCH) return 'Search and add';
  return id === ALL_MEDICINES ? ALL_MEDICINES : CALL_ME;
}
