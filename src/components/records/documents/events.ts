/*
 * Sends the analytics events for clinical documents: one when a document is seen, one when it is
 * added, changed or deleted. Both leave it to aboutOwner to describe whose records and which
 * document are meant.
 */
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { aboutOwner, type Whose } from '../whose';

type Owned = { uhid?: string | null };

const SOURCE = 'Clinical Documents';

/**
 * A caller may name another source, as the review page does for digitised data.
 */
export const documentSeen = (whose: Whose, document: Owned, source = SOURCE) =>
  postCleverTapEvent(
    CleverTapEventName.PHR_NO_OF_USERS_CLICKED_ON_RECORDS,
    aboutOwner(whose, document, source),
  );

export const documentChanged = (
  change: 'PHR_ADD_RECORD' | 'PHR_UPDATE_RECORD' | 'PHR_DELETE_RECORD',
  whose: Whose,
  document: Owned,
) => postCleverTapEvent(CleverTapEventName[change], aboutOwner(whose, document, SOURCE, common.year_format));
