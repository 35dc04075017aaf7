import { formatUrl } from '@/helpers/links';
import { useLoad } from '@/helpers/useLoad';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';

/**
 * The address by which a page knows the user; absent until their token is there. It is asked for anew: the one that
 * the application keeps may have run out while it stood open.
 */
export function useSignedInAddress(url?: string) {
  const { returnAuthToken } = useAuth();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const { state, answer: token } = useLoad('', returnAuthToken);
  if (state === 'loading') return undefined;
  // Without a token the page could not tell whether the number is the user's.
  return token ? formatUrl(url, token, mobileNumber) : formatUrl(url);
}
