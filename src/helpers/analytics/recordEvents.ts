import type { Maybe } from '@/common/maybe';
import { aboutConsultPatient } from '@/helpers/analytics/aboutPatient';
import { getUsageKey } from '@/helpers/records/healthRecords';
import { removeObjectNullUndefinedProperties } from '@/helpers/safeAccess';
import type { Attributes } from '@/platform/analytics';
import type { CleverTapEvent } from './names';
import type { Profile } from './people';
import { postCleverTapEvent, writable } from './senders';

/** Events of the health records carry no empty attributes. */
export function postCleverTapPHR(
  attributes: Attributes,
  event: CleverTapEvent,
  source = '',
  extra: Attributes = {},
) {
  postCleverTapEvent(event, { ...withoutEmpty(extra), Source: source, ...withoutEmpty(attributes) });
}

/** The engagement service that it is named after is gone. */
export const postWebEngagePHR = postCleverTapPHR;

const withoutEmpty = (attributes: Attributes) => removeObjectNullUndefinedProperties(writable(attributes));

const noSessions = {
  'consults-usage': null,
  'testReports-usage': null,
  'hospitalizations-usage': null,
  'healthConditions-usage': null,
  'bills-usage': null,
  'insurance-usage': null,
};

/**
 * Reports the use of one kind of records once a session. The caller keeps the text that `save` receives: a
 * session lasts as long as that.
 */
export function postCleverTapIfNewSession(
  recordKind: string,
  attributes: Attributes,
  extra: Attributes,
  usage: Maybe<string>,
  save?: (usage: string) => void,
) {
  const sessions = readSessions(usage);
  const key = getUsageKey(recordKind);
  if (!key || sessions[key]) return;
  const sessionId = String(Date.now());
  save?.(JSON.stringify({ ...sessions, [key]: sessionId }));
  postCleverTapPHR(attributes, 'PHR No Of Users Seen Records', recordKind, { sessionId, ...extra });
}

export const postWebEngageIfNewSession = postCleverTapIfNewSession;

function readSessions(usage: Maybe<string>): Record<string, string | null> {
  try {
    return usage ? (JSON.parse(usage) as Record<string, string | null>) : noSessions;
  } catch {
    return noSessions;
  }
}

/** `event` names what was searched. */
export function phrSearchCleverTapEvents(event: CleverTapEvent, patient: Maybe<Profile>, searchKey: string) {
  const { 'Customer ID': id, ...about } = aboutConsultPatient(patient);
  postCleverTapEvent(event, {
    searchKey,
    ...about,
    'Mobile Number': patient?.mobileNumber,
    'Customer ID': id,
  });
}
