/*
 * Holds the small decisions the health record screens share: the profile a record is saved under,
 * its menu, the number of new records, its source and its day label. The functions keep no state
 * and do not call one another; they draw on the tables of the records configuration and on the
 * date helpers. Missing input mostly leads to a plain fallback, such as an empty menu, 0 or an
 * empty text.
 */
import dayjs from 'dayjs';
import { deleteOptions, EDIT_DELETE_TYPE, usageKeys } from '@/config/tables/records';
import { type Instant, showDate } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';

type Text = string | null | undefined;

/**
 * Both fields are optional because an empty object is one of the answers, distinct from null.
 */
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
  // Outside the view of all profiles the one on screen decides alone, whatever was picked or
  // edited.
  if (!isFromAllProfiles) return { isUserBool: false, patientDupId: shownId };
  const isAll = pickedName === 'ALL';
  // An edited record with a known owner stays with that owner, even when another profile is
  // picked. Under "ALL" no target is named.
  if (editedDocumentId && ownerUhid) {
    if (!isAll) return { isUserBool: false, patientDupId: ownerId };
    return pickedId ? {} : null;
  }
  // Here the record is new or its owner is unknown. A picked profile takes it, with `isUserBool`
  // telling an edit from an addition; otherwise it goes to the first profile.
  return pickedId && !isAll
    ? { isUserBool: !!editedDocumentId, patientDupId: pickedId }
    : { isUserBool: true, patientDupId: firstId };
}

/** The menu of a record's card. */
export function editDeleteData(recordType?: Text) {
  // Editing is offered only together with deletion: a type without an entry in `deleteOptions`
  // gets an empty menu.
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
  // The site name is checked against the shorter list, so "VelorahubselfConsultation" as a site
  // does not make a record the patient's own.
  const isOwn =
    ownSources.includes(source) || ownSites.includes(siteDisplayName) || ownSources.includes(secondSource);
  return isOwn ? 'Self upload' : source || siteDisplayName || secondSource || '';
}

export const getUsageKey = (recordKind: string) => usageKeys[recordKind];

/** The day of a record, as lists show it. */
export function getPrescriptionDate(stored: Instant) {
  const day = storedDayRead(stored);
  // An unreadable date equals neither day and falls through to `showDate`, which gives "Invalid
  // date".
  if (day.isSame(dayjs(), 'day')) return 'Today';
  if (day.isSame(dayjs().subtract(1, 'day'), 'day')) return 'Yesterday';
  return showDate(day, 'DD MMM');
}
