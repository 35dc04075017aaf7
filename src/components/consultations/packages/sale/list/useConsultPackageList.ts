import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getConsultPackages } from '@/api/content';
import type { ConsultPackageSummary } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { useCurrentPatient } from '@/providers/patients';

export function useConsultPackageList() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const patient = useCurrentPatient();
  const loads = useNewestWins();
  const [packages, setPackages] = useState<ConsultPackageSummary[] | 'loading' | 'failed'>('loading');

  const load = useEffectEvent(() =>
    loads.run(getConsultPackages, {
      onAnswer: ({ data }) => setPackages(data.data ?? []),
      onFailure(error) {
        postCTConsultAPIError(patient, 'consult_package_list', 'getpackages', error);
        setPackages('failed');
      },
    }),
  );
  const [attempt, setAttempt] = useState(0);
  useEffect(() => load(), [attempt]);

  return {
    packages,
    tryAgain() {
      setPackages('loading');
      setAttempt(attempt + 1);
    },
    open: ({ PackageIdentifier: planId, PackagePlanDetails: plans }: ConsultPackageSummary) =>
      navigation.navigate(AppRoutes.ConsultPackageDetail, {
        planId,
        isOneTap: Boolean(plans?.[0]?.PackagePlanIsOneTap),
      }),
  };
}
