import { useState } from 'react';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { formatUrl } from '@/helpers/links';
import { markedAddress } from '@/components/shared/plans/webPage/model';

/**
 * The address that the page opens with; absent until the user's token is there. It stays while the token is
 * renewed: the page would lose what was typed into it.
 */
export function usePageAddress(url = '') {
  const patient = useCurrentPatient();
  const { authToken, velorahubAPIKey } = useAuth();
  const token = authToken || velorahubAPIKey;
  const [opened, setOpened] = useState<{ url: string; patient?: string; address: string }>();

  // Terms and policies are also read by somebody who has not signed in.
  const isReady = !patient || !!token;
  if (isReady && (opened?.url !== url || opened.patient !== patient?.id)) {
    const address = patient ? formatUrl(url, token, patient.mobileNumber ?? '') : (markedAddress(url) ?? url);
    setOpened({ url, patient: patient?.id, address });
  }
  return {
    address: opened?.address,
    isTokenMissing: !token,
    follow: (address: string) => opened && setOpened({ ...opened, address }),
  };
}
