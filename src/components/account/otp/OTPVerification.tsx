/*
 * Feeds the code page from React Navigation: route parameters as the request, focus as isShown.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { CodePage } from './CodePage';
import type { CodeRequest } from './useOtpVerification';

export const OTPVerification = () => (
  <CodePage request={useRoute().params as Partial<CodeRequest> | undefined} isShown={useIsFocused()} />
);
