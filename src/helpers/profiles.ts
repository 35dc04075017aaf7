import { deleteOptions, EDIT_DELETE_TYPE, usageKeys } from '@/config/tables/records';
import { Relation } from '@/graphql/enums/patients';
import { cleverTap } from '@/platform/analytics';
import { storage } from '@/platform/storage';
import { getAge, type Instant } from './dates';
import { nameFormater } from './text';

type Text = string | null | undefined;

export type Profile = {
  id?: Text;
  firstName?: Text;
  lastName?: Text;
  gender?: Text;
  dateOfBirth?: Instant;
  isConsulted?: boolean | null;
};
type Profiles = readonly (Profile | null)[] | null | undefined;

const fullName = (profile?: Profile | null) => `${profile?.firstName || ''} ${profile?.lastName || ''}`;

const salutations: Record<string, string | undefined> = { FEMALE: 'Ms.', MALE: 'Mr.' };

/** Empty without a date of birth that can be read. */
function ageText({ dateOfBirth }: Profile) {
  const age = dateOfBirth ? getAge(dateOfBirth) : NaN;
  return Number.isNaN(age) ? '' : String(age);
}

export const extractPatientDetails = (profile?: Profile | null) => ({
  patientName: fullName(profile),
  genderAgeText: `${nameFormater(profile?.gender, 'title')}, ${ageText(profile ?? {})}`,
  patientSalutation: salutations[profile?.gender ?? ''] ?? '',
});

export function getPatientNameById(profiles: Profiles, id: string) {
  const profile = profiles?.find((one) => one?.id === id);
  return profile ? fullName(profile) : '';
}

/** What a profile can be to the user, the user first and "Other" last. */
export const getRelations = (titleOfSelf?: string) => [
  { key: Relation.ME, title: titleOfSelf || 'Self' },
  ...Object.values(Relation)
    .filter((relation) => relation !== Relation.ME && relation !== Relation.OTHER)
    .map((relation) => ({ key: relation, title: nameFormater(relation) })),
  { key: Relation.OTHER, title: 'Other' },
];

export const getUserType = (profiles: unknown) =>
  Array.isArray(profiles) && profiles.some((profile: Profile | null) => profile?.isConsulted === true)
    ? 'Repeat'
    : 'New';

type SaveTarget = { isUserBool?: boolean; patientDupId?: string };

/** The profile under which an added or edited health record is saved. */
export function allProfileRecordForSelection(
  pickedId: Text,
  pickedName: Text,
  ownerUhid: Text,
  ownerId: string | undefined,
  _recordId: unknown,
  shownId: string | undefined,
  isFromAllProfiles: boolean | null | undefined,
  firstId: string | undefined,
  editedDocumentId: Text,
): SaveTarget | null {
  if (!isFromAllProfiles) return { isUserBool: false, patientDupId: shownId };
  const isAll = pickedName === 'ALL';
  if (editedDocumentId && ownerUhid) {
    if (!isAll) return { isUserBool: false, patientDupId: ownerId };
    return pickedId ? {} : null;
  }
  return pickedId && !isAll
    ? { isUserBool: !!editedDocumentId, patientDupId: pickedId }
    : { isUserBool: true, patientDupId: firstId };
}

/** The menu of a record's card. */
export function editDeleteData(recordType?: Text) {
  const deletion = deleteOptions[recordType ?? ''];
  return deletion ? [EDIT_DELETE_TYPE.EDIT, deletion].map((text) => ({ key: text, value: text })) : [];
}

const counters = [
  'Prescription',
  'LabTest',
  'HealthCheck',
  'Hospitalization',
  'Allergy',
  'MedicalCondition',
  'Medication',
  'Restriction',
  'Bill',
  'Insurance',
];

/** How many health records are new. */
export const getPhrNotificationAllCount = (counts?: Record<string, unknown> | null) =>
  counters.reduce((sum, counter) => sum + (Number(counts?.[counter]) || 0), 0);

const ownSites: readonly Text[] = ['self', 'hubself', 'Velorahubself'];
const ownSources: readonly Text[] = [...ownSites, 'hubselfConsultation', 'VelorahubselfConsultation'];

/** Who brought a record in. */
export function getSourceName(source: Text, siteDisplayName: Text = '', secondSource: Text = '') {
  const isOwn =
    ownSources.includes(source) || ownSites.includes(siteDisplayName) || ownSources.includes(secondSource);
  return isOwn ? 'Self upload' : source || siteDisplayName || secondSource || '';
}

export const getUsageKey = (recordKind: string) => usageKeys[recordKind];

export const setRefereeFlagForNewRegisterUser = (isReferee: boolean) => void cleverTap.login({ isReferee });

export const updateUserProfileWithReferrInformation = (count: number) =>
  void cleverTap.login({ TotalReferredUsers: count });

/** What the device keeps under a key. Rejects when it cannot be read. */
export async function dataSavedUserID(key: string): Promise<string | null> {
  const kept = await storage.get(key);
  return kept ? (JSON.parse(kept) as string | null) : null;
}
