/*
 * Posts the analytics events for opening and deleting a report, both built on the same description
 * of profile and origin.
 */
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CHAT_LINK, dayToTell } from '../events';
import { aboutProfile, type Whose } from '../whose';
import type { ListedReport } from './model';

/**
 * A report reached by a link is told with CHAT_LINK and "deeplink", otherwise with "Test Reports"
 * and "mobile".
 */
const about = (whose: Whose, report: ListedReport, isLinked: boolean) => ({
  ...aboutProfile(whose, report, isLinked ? CHAT_LINK : 'Test Reports'),
  'CT Source': isLinked ? 'deeplink' : 'mobile',
});

export const reportSeen = (whose: Whose, report: ListedReport, isLinked: boolean) =>
  postCleverTapEvent(CleverTapEventName.PHR_NO_OF_USERS_CLICKED_ON_RECORDS, {
    ...about(whose, report, isLinked),
    relation: whose.profile?.relation,
    id: report.id,
    userName: report.userName,
    labTestName: report.labTestName,
    labTestDate: dayToTell(report.date),
    recordType: 'TEST_REPORT',
    referringDoctor: report.labTestRefferedBy,
    bill_No: report.billNo,
    observations: report.observation,
    additionalNotes: report.additionalNotes,
    labTestResults: report.labTestResults,
    all: whose.isAll,
  });

/**
 * Posted after a whole report has been removed; dropping a single value does not lead here.
 */
export const reportDeleted = (whose: Whose, report: ListedReport, isLinked: boolean) =>
  postCleverTapEvent(CleverTapEventName.PHR_DELETE_RECORD, about(whose, report, isLinked));
