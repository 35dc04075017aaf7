import dayjs from 'dayjs';
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { showDate, type Instant } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import type { Attributes } from '@/platform/analytics';

/** How events name the links that the operator sends by chat. */
export const CHAT_LINK = 'care persona WA';

/** A day of a record as events tell it. */
export const dayToTell = (stored: Instant) =>
  stored ? showDate(storedDayRead(stored), common.clever_tap_date_text) : '';

/** The user goes on from a list to the form for a new record. */
export const addingStarted = (source: string) =>
  postCleverTapEvent(CleverTapEventName.ADD_RECORD, { Source: source });

/** A link has opened one record of a list. */
export const linkFollowed = (mobileNumber: string | null | undefined, about: Attributes = {}) =>
  postCleverTapEvent(CleverTapEventName.PHR_CLICK_RECORD, {
    nav_src: CHAT_LINK,
    phoneNumber: mobileNumber,
    ...about,
    deep_link_click_date: dayjs().format(common.clever_tap_date_text),
    deep_link_click_time: dayjs().format('h:mm:ss a'),
  });
