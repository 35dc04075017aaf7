import type { Maybe } from '@/common/maybe';
import { getUsageKey } from '@/helpers/records/healthRecords';
import { removeObjectNullUndefinedProperties } from '@/helpers/safeAccess';
import type { Attributes } from '@/platform/analytics';
import type { CleverTapEvent } from './names';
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

function readSessions(usage: Maybe<string>): Record<string, string | null> {
  try {
    return usage ? (JSON.parse(usage) as Record<string, string | null>) : noSessions;
  } catch {
    return noSessions;
  }
}
