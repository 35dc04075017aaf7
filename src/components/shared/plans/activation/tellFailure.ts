import { common } from '@/config/strings/common';
import { isRefused, refusalOf } from '@/helpers/settle';
import { showAlert } from '@/platform/alerts';

const CONNECTION_LOST = 'The connection was lost. Please try again: you will not pay twice.';

/** Tells why a plan was not bought with health credits. */
export function tellFailure(error: unknown) {
  showAlert('Velora', isRefused(error) ? refusalOf(error) || common.tryAgainLater : CONNECTION_LOST);
}
