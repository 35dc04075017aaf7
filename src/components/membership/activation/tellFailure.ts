import { bookingErrorCode } from '@/components/consultations/booking/errors';
import { common } from '@/config/strings/common';
import { SaveError } from '@/helpers/settle';
import { showAlert } from '@/platform/alerts';

const CONNECTION_LOST = 'The connection was lost. Please try again: you will not pay twice.';

/** Tells why a plan was not bought with health credits. Words of the back end are for the user, its codes are not. */
export function tellFailure(error: unknown) {
  if (!(error instanceof SaveError) || error.outcome !== 'refused')
    return showAlert('Velora', CONNECTION_LOST);
  return showAlert('Velora', bookingErrorCode(error) ? common.tryAgainLater : error.message);
}
