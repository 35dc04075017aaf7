import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonLogEvent } from '@/platform/logging';
import { aboutOwner, type Whose } from '../whose';

export const logForm = (text: string) => void CommonLogEvent('ADD_RECORD', text);

export const tellSaved = (isEdit: boolean, whose: Whose, record: { uhid?: string | null }, source: string) =>
  postCleverTapEvent(
    isEdit ? CleverTapEventName.PHR_UPDATE_RECORD : CleverTapEventName.PHR_ADD_RECORD,
    aboutOwner(whose, record, source, common.year_format),
  );
