/*
 * Posts the analytics event for a press on the link that tracks the collector. The patient may be
 * missing, in which case UHID is undefined, and both flags are sent as the words Yes or No instead
 * of booleans.
 */
import { createPatientAttributes } from '@/helpers/analytics/builders';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Patient } from '@/providers/appCommonValues';

type Tracking = { orderId: string; patient?: Patient | null; isOpened: boolean; isMember: boolean };

export const DiagnosticTrackPhleboClicked = ({ orderId, patient, isOpened, isMember }: Tracking) =>
  postCleverTapEvent(CleverTapEventName.DIAGNOSTIC_TRACK_PHLEBO_CLICKED, {
    ...createPatientAttributes(patient),
    'Order id': orderId,
    Source: 'My Order',
    UHID: patient?.uhid,
    'Link opened': isOpened ? 'Yes' : 'No',
    'Orvana user': isMember ? 'Yes' : 'No',
  });
