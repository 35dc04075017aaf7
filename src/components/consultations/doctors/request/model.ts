/*
 * Holds the plain rules of the request form: its options, the date text it sends and the order of
 * patients.
 */
import type { Patient } from '@/providers/appCommonValues';
import type { Mode } from '@/helpers/consultations/doctorRecord';

const any = { value: 'BOTH', label: 'Any' } as const;
const visit = { value: 'PHYSICAL', label: 'Hospital Visit' } as const;
const online = { value: 'ONLINE', label: 'Video Consult' } as const;

export const modeOptions = (mode: Mode) =>
  mode === 'BOTH' ? [any, visit, online] : [mode === 'ONLINE' ? online : visit];

export const dateOptions = ['15 days from Now', 'Anytime', 'Other'] as const;
export type DateOption = (typeof dateOptions)[number];

const sentTexts = { '15 days from Now': '15 days from now', Anytime: 'anytime' };
/**
 * Counted after trimming: "May" passes, " in " does not.
 */
const SHORTEST_TEXT = 3;

export const preferredDateText = (option: DateOption, other: string) =>
  option === 'Other' ? other.trim() : sentTexts[option];

export const isDateGiven = (option: DateOption, other: string) =>
  option !== 'Other' || other.trim().length >= SHORTEST_TEXT;

/** Who was added comes first, the last one before the others, then who was selected when the form opened. */
export function orderedProfiles(family: readonly Patient[], first: readonly (Patient | undefined)[]) {
  const leading = first.flatMap((profile) => profile ?? []);
  // A Map keeps the place of an id's first entry but the value of its last. Somebody in both lists
  // therefore stands in front, with the family's record.
  const byId = new Map([...leading, ...family].map((profile) => [profile.id, profile]));
  return [...byId.values()];
}
