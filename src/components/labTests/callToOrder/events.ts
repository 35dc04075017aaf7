/*
 * Turns one use of the telephone button into a CleverTap event, joining the patient's attributes
 * with the page, item and city. Missing section and item fields are sent as empty strings.
 */
import { createPatientAttributes } from '@/helpers/analytics/builders';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { ItemId } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';

type CallToOrderPress = {
  /** Of `PAGE_ID_TYPE`. */
  page: string;
  /** Of `CALL_TO_ORDER_ACTIONS`. */
  action: string;
  /**
   * Sent as a string, so 9 and '9' are reported alike.
   */
  cityId: string | number;
  patient?: Patient;
  /**
   * Sent as 'Yes' or 'No'. The call-to-order buttons fill it with the serviceability of the place,
   * not with membership.
   */
  isMember: boolean;
  sectionName?: string;
  itemId?: ItemId;
  itemName?: string;
};

/** The button was used: opened, closed or pressed to call. */
export const DiagnosticCallToOrderClicked = (press: CallToOrderPress) =>
  postCleverTapEvent(CleverTapEventName.DIAGNOSTIC_CALL_TO_ORDER_CLICKED, {
    ...createPatientAttributes(press.patient),
    'Mobile Number': press.patient?.mobileNumber,
    Page: press.page,
    'Section Name': press.sectionName ?? '',
    ItemId: press.itemId ?? '',
    ItemName: press.itemName ?? '',
    'Patient City': String(press.cityId),
    'Orvana user': press.isMember ? 'Yes' : 'No',
    Action: press.action,
  });
