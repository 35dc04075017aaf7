import { useEffect, useEffectEvent, useState } from 'react';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { AppConfig } from '@/config/AppConfig';
import { CommonBugFender } from '@/platform/logging';
import type { DeprecatedAppAnswer } from './UpdateAppPopup';

const DELAY = 600;

/** What the back end says to a version that may no longer be used; nothing for all others. `tag` names a failure. */
export function useDeprecatedVersion(tag = 'isAppVersionDeprecated') {
  const { checkIsAppDepricated } = useAuth();
  const patient = useCurrentPatient();
  const [depricatedAppData, setDepricatedAppData] = useState<DeprecatedAppAnswer>();

  const check = useEffectEvent(async () => {
    try {
      const answer = await checkIsAppDepricated(patient?.mobileNumber ?? '');
      // Without a word of the back end nobody is locked out.
      if (answer.data.isAppVersionDeprecated) setDepricatedAppData(answer);
    } catch (error) {
      if (error) void CommonBugFender(tag, error);
    }
  });
  useEffect(() => {
    if (AppConfig.Configuration.IS_LEANER_VERSION) return;
    const timer = setTimeout(() => void check(), DELAY);
    return () => clearTimeout(timer);
  }, []);

  return depricatedAppData;
}
