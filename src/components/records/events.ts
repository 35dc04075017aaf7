import dayjs from 'dayjs';
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { showDate, type Instant } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';

/** How events name the links that the operator sends by chat. */
export const CHAT_LINK = 'care persona WA';

/** A day of a record as events tell it. */
export const dayToTell = (stored: Instant) =>
  stored ? showDate(storedDayRead(stored), common.clever_tap_date_text) : '';

/** The user goes on from a list to the form for a new record. */
export const addingStarted = (source: string) =>
  postCleverTapEvent(CleverTapEventName.ADD_RECORD, { Source: source });

type Linked = Partial<Record<'userName' | 'uhid' | 'doctorName' | 'medicineDetails', unknown>>;

/** A link has opened one record of a list. What such records do not tell is sent without a value. */
export const linkFollowed = (
  mobileNumber: string | null | undefined,
  { userName, uhid, doctorName, medicineDetails }: Linked = {},
) =>
  postCleverTapEvent(CleverTapEventName.PHR_CLICK_RECORD, {
    nav_src: CHAT_LINK,
    phoneNumber: mobileNumber,
    userName,
    uhid,
    doctorName,
    medicineDetails,
    deep_link_click_date: dayjs().format(common.clever_tap_date_text),
    deep_link_click_time: dayjs().format('h:mm:ss a'),
  });
