import type { Stored } from '../form/kinds/kind';

/** Vaccinations have no site, which the cards of records look for. */
export type VaccinationRecord = Stored<'immunizations'> & { siteDisplayName?: null };

/** How the screens hand a vaccination to each other. */
export type VaccinationEntry = { type: 'immunization'; data: VaccinationRecord };

/** What stands where a record says nothing. */
export const NOTHING = 'N/A';

export const doses = [
  { key: '1', value: 'Dose 1' },
  { key: '2', value: 'Dose 2' },
] as const;

/** Every dose after the first counts as the second. */
export const doseOf = (batchno?: string | null) => (batchno === '1' ? doses[0] : doses[1]);

/** Marks what the user has added here. */
export const OWN_SOURCE = 'hubself';

export const isOwn = ({ source }: VaccinationRecord) => source === OWN_SOURCE;
