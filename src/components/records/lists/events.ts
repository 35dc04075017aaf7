/*
 * Sends the analytics events for a record that was opened or deleted, built on what aboutOwner
 * gives.
 */
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { aboutOwner, type Whose } from '../whose';
import type { ListedRecord, RecordKind } from './kinds';

/**
 * The kind's own attributes are spread last, so they win over shared ones of the same name, id and
 * recordType included.
 */
export const recordSeen = <Data extends ListedRecord>(whose: Whose, kind: RecordKind<Data>, record: Data) =>
  postCleverTapEvent(CleverTapEventName.PHR_NO_OF_USERS_CLICKED_ON_RECORDS, {
    ...aboutOwner(whose, record, kind.eventSources.seen),
    id: record.id,
    recordType: kind.type,
    ...kind.toTell(record),
  });

export const recordDeleted = (whose: Whose, source: string, record: ListedRecord) =>
  postCleverTapEvent(
    CleverTapEventName.PHR_DELETE_RECORD,
    aboutOwner(whose, record, source, common.year_format),
  );
