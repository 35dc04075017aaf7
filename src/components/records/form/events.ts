import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonLogEvent } from '@/platform/logging';
import { aboutOwner, type Whose } from '../whose';

export const logForm = (text: string) => void CommonLogEvent('ADD_RECORD', text);

export const tellSaved = (
  isEdit: boolean,
  whose: Whose,
  record: { uhid?: string | null },
  source: string,
) => {
  // Among all profiles a record without an owner counts as the first one's.
  const uhid = whose.isAll ? record.uhid || whose.family[0]?.uhid : undefined;
  postCleverTapEvent(
    isEdit ? CleverTapEventName.PHR_UPDATE_RECORD : CleverTapEventName.PHR_ADD_RECORD,
    aboutOwner(whose, { uhid }, source, common.year_format),
  );
};
