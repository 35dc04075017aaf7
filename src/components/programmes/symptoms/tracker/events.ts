/*
 * Reports two taps in the symptom tracker to CleverTap, with the attributes of the patient who is
 * passed in; callers may have no patient yet.
 */
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Patient } from '@/providers/appCommonValues';
import { patientAttributes } from '../patientAttributes';

export const otherMemberClicked = (patient?: Patient) =>
  postCleverTapEvent(
    CleverTapEventName.SYMPTOM_TRACKER_SELECT_OTHER_MEMBER_CLICKED,
    patientAttributes(patient),
  );

export const infoClicked = (patient?: Patient) =>
  postCleverTapEvent(CleverTapEventName.SYMPTOM_TRACKER_INFO_CLICKED, patientAttributes(patient));
