import { common } from '@/config/strings/common';
import { refusalOf, SaveError } from '@/helpers/settle';
import { showAlert } from '@/platform/alerts';

const CONNECTION_LOST = 'The connection was lost. Please try again: you will not pay twice.';

/** Tells why a plan was not bought with health credits. */
export function tellFailure(error: unknown) {
  const isRefused = error instanceof SaveError && error.outcome === 'refused';
  showAlert('Velora', isRefused ? refusalOf(error) || common.tryAgainLater : CONNECTION_LOST);
}
