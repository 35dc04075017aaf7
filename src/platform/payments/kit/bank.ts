import { inTime } from '@/common/inTime';
import { settings } from '@/config/settings';
import { post } from '@/platform/localServices';

/**
 * The bank, which the local back end plays too. What the payer decides on its page reaches the order from there, and
 * never over the application's own calls: no other back end has this. Nothing can be pressed meanwhile, so a request that
 * nobody answers has to end.
 */
export const askBank = <Answer>(path: string, body: object) =>
  inTime(post<Answer>(`${settings.localBackend}/bank/${path}`, body), 'Asking the bank');
