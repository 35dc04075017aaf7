/*
 * Posts two CleverTap events about opening health records, one for a pressed record and one for an
 * arrival by link. Both take gender and age from the chosen profile alone.
 */
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { calendarRead, showDate } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';

/**
 * Without a profile the gender is undefined and the age an empty text.
 */
const aboutProfile = (profile?: Patient) => ({
  'Patient gender': profile?.gender,
  'Patient age': profile?.dateOfBirth ? showDate(calendarRead(profile.dateOfBirth), common.year_format) : '',
});

/** The first of the family stands in for a profile without a hospital ID. */
export const recordsPressed = (source: string, isAll: boolean, profile?: Patient, first?: Patient) =>
  postCleverTapEvent(CleverTapEventName.PHR_CLICK_RECORD, {
    'Nav src': source,
    'Patient UHID': profile?.uhid || first?.uhid,
    ...aboutProfile(profile),
    all: isAll,
  });

/**
 * The ID and the mobile number fall back separately, and an empty text falls back too: a profile
 * with a number but no ID sends its own number with the first one's ID.
 */
export const openedByLink = (source: string, profile?: Patient, first?: Patient) =>
  postCleverTapEvent(CleverTapEventName.PHR_CLICK_HEALTH_RECORD, {
    'Nav Source': source,
    'Patient UHID': profile?.uhid || first?.uhid,
    ...aboutProfile(profile),
    'Patient Mobile Number': profile?.mobileNumber || first?.mobileNumber,
  });
