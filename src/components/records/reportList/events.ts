import dayjs from 'dayjs';
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { showDate } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { testsOf } from '../report/model';
import { aboutOwner, ownerOf, type Whose } from '../whose';
import type { ListedReport } from './model';

const LINK = 'care persona WA';

const about = (whose: Whose, report: ListedReport, isLinked: boolean) => ({
  ...aboutOwner(whose, report, isLinked ? LINK : 'Test Reports'),
  'CT Source': isLinked ? 'deeplink' : 'mobile',
});

export const reportLinked = (mobileNumber: string | null | undefined) =>
  postCleverTapEvent(CleverTapEventName.PHR_CLICK_RECORD, {
    nav_src: LINK,
    phoneNumber: mobileNumber,
    deep_link_click_date: dayjs().format(common.clever_tap_date_text),
    deep_link_click_time: dayjs().format('h:mm:ss a'),
  });

/** Which report it is, but not what it says. */
export const reportSeen = (whose: Whose, report: ListedReport, isLinked: boolean) =>
  postCleverTapEvent(CleverTapEventName.PHR_NO_OF_USERS_CLICKED_ON_RECORDS, {
    ...about(whose, report, isLinked),
    relation: ownerOf(whose, report)?.relation,
    id: report.id,
    userName: report.userName,
    labTestName: report.labTestName,
    labTestDate: report.date ? showDate(storedDayRead(report.date), common.clever_tap_date_text) : '',
    recordType: 'TEST_REPORT',
    referringDoctor: report.labTestRefferedBy,
    bill_No: report.billNo,
    labTestResults: testsOf(report).flatMap(({ labTestResults }) => labTestResults ?? []).length,
  });

export const reportDeleted = (whose: Whose, report: ListedReport, isLinked: boolean) =>
  postCleverTapEvent(CleverTapEventName.PHR_DELETE_RECORD, about(whose, report, isLinked));
