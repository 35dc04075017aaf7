import dayjs from 'dayjs';
import type { Maybe } from '@/common/maybe';
import { convert12To24Format } from '@/helpers/slots';
import type { Attributes } from '@/platform/analytics';
import { createPatientAttributes } from '../builders';
import type { CleverTapEvent } from '../names';
import { nameOf, roundedAge, type Profile } from '../people';
import { yesNo } from '../pharmacyCart';
import { attempt, postCleverTapEvent } from '../senders';

/** Whom an event is about. */
export type About = { patient: Maybe<Profile>; isMember: boolean };
export type Item = { id?: Maybe<string | number>; name?: Maybe<string> };
export type Items = Maybe<readonly Item[]>;
export type Slot = Maybe<{ slotStartTime?: unknown; selectedDate?: unknown }>;
/** The names under which the content service lists an item. */
export type Tags = Maybe<object>;

export const aboutUser = ({ patient, isMember }: About) => ({
  ...createPatientAttributes(patient),
  'Orvana user': yesNo(isMember),
});

/** Takes the place of the single patient's values. */
export const addPatientListAttributes = (patients: readonly Profile[]) => ({
  'Patient Uhid': JSON.stringify(patients.map(({ uhid }) => uhid)),
  'Patient Gender': JSON.stringify(patients.map(({ gender }) => gender)),
  'Patient Name': JSON.stringify(patients.map(nameOf)),
  'Patient Age': JSON.stringify(patients.map((patient) => (patient?.dateOfBirth ? roundedAge(patient) : ''))),
});

/** Lists go out as texts. */
export const idsOf = (items: Items) => JSON.stringify((items ?? []).map(({ id }) => id));
export const namesOf = (items: Items) => JSON.stringify((items ?? []).map(({ name }) => name ?? ''));

/** Some attributes are only there when they say something. */
export const whenGiven = (attributes: Attributes) =>
  Object.fromEntries(Object.entries(attributes).filter(([, value]) => value));

export const tagsOf = (tags: Tags) => whenGiven({ Ctag: tags && JSON.stringify(Object.keys(tags)) });

export const slotTime = (slot: Slot) =>
  slot?.slotStartTime ? convert12To24Format(String(slot.slotStartTime)) : undefined;
export const slotDate = (slot: Slot) =>
  slot?.selectedDate ? dayjs(slot.selectedDate as string).format('DD-MM-YYYY') : undefined;

/** What goes wrong while an event is put together concerns no screen. */
export const tell = (name: CleverTapEvent, attributes: () => Attributes, issueId?: string) =>
  attempt(() => postCleverTapEvent(name, attributes()), issueId);
