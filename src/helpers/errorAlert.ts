import { showAlert } from '@/platform/alerts';

/** Tells the user that a request failed. Whoever caught the error records it. */
export const handleGraphQlError = (
  _error?: unknown,
  message = 'Oops! seems like we are having an issue. Please try again.',
) => showAlert('Uh oh.. :(', message);
