/*
 * Reports to analytics that a condition was looked at or deleted. Both events describe the owner
 * through aboutOwner under the same source, and the first adds what the record itself says.
 */
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { aboutOwner, type Whose } from '../whose';
import { dayToTell } from '../events';
import type { ConditionEntry } from './model';

const SOURCE = 'Health Conditions';

/**
 * The attributes of the kind are spread last, so they win over a common one of the same name.
 */
export const conditionSeen = (whose: Whose, { data, kind, toTell }: ConditionEntry) =>
  postCleverTapEvent(CleverTapEventName.PHR_NO_OF_USERS_CLICKED_ON_RECORDS, {
    ...aboutOwner(whose, data, SOURCE),
    startDate: dayToTell(data.startDateTime),
    endDate: dayToTell(data.endDateTime),
    id: data.id,
    userName: data.userName,
    notes: data.notes,
    recordType: kind.type,
    ...toTell,
  });

export const conditionDeleted = (whose: Whose, { data }: ConditionEntry) =>
  postCleverTapEvent(
    CleverTapEventName.PHR_DELETE_RECORD,
    aboutOwner(whose, data, SOURCE, common.year_format),
  );
