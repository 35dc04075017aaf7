import { failures } from '@/config/strings/failures';
import { showAlert } from '@/platform/alerts';

/** Tells the user that a request failed. Whoever caught the error records it. */
export const handleGraphQlError = (_error?: unknown, message: string = failures.genericError) =>
  showAlert('Uh oh.. :(', message);
