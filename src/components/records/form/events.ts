import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonLogEvent } from '@/platform/logging';
import { aboutOwner, type Whose } from '../whose';
import type { Kind } from './kinds/kind';

export const logForm = (text: string) => void CommonLogEvent('ADD_RECORD', text);

export const tellSaved = (
  isEdit: boolean,
  whose: Whose,
  ownerId: string | null | undefined,
  { type, source }: Kind,
) => {
  // Among all profiles a record without an owner counts as the first one's, but a vaccination as nobody's.
  const first = type === 'IMMUNIZATION' ? undefined : whose.family[0]?.uhid;
  postCleverTapEvent(isEdit ? CleverTapEventName.PHR_UPDATE_RECORD : CleverTapEventName.PHR_ADD_RECORD, {
    ...aboutOwner(whose, {}, source, common.year_format),
    ...(whose.isAll && { 'Patient UHID': ownerId || first }),
  });
};
