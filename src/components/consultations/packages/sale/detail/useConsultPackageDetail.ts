import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { getConsultPackageDetailPrePurchase } from '@/api/content';
import type { ConsultPackageDetails } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { useReader } from '@/components/shared/booking/useReader';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import type { Patient } from '@/providers/appCommonValues';
import { useLeavingNotice } from '../../leaving';
import type { PackageCheckoutParams } from '../../types';
import { oneTapViewed, purchasePressed } from './events';
import { onSale } from './model';

export type PackageDetailParams = { planId: string; isOneTap?: boolean };

const NOT_SOLD = 'This package is not available.Please choose another one.';
const NOT_LOADED = "Couldn't load package information.Please try another one ";

export function useConsultPackageDetail({ planId, isOneTap = false }: PackageDetailParams) {
  const navigation = useNavigation<Navigation>();
  const reader = useReader();
  const notify = useLeavingNotice('Oops!');
  const isFocused = useIsFocused();
  const loads = useNewestWins();
  const [isLoading, setIsLoading] = useState(true);
  const [details, setDetails] = useState<ConsultPackageDetails>();
  const [selected, select] = useState(-1);
  const [isChoosing, setIsChoosing] = useState(false);

  function leaveWith(description: string) {
    setIsLoading(false);
    notify(description);
  }

  const load = useEffectEvent(() =>
    loads.run(() => getConsultPackageDetailPrePurchase(planId), {
      onAnswer({ data }) {
        const offered = onSale(data);
        if (!offered) return leaveWith(NOT_SOLD);
        setDetails(offered.details);
        select(offered.selected);
        return setIsLoading(false);
      },
      onFailure(error) {
        postCTConsultAPIError(reader.patient, 'consult_package_detail', `getplandetail/${planId}`, error);
        leaveWith(NOT_LOADED);
      },
    }),
  );
  const begin = useEffectEvent(() => {
    load();
    if (isOneTap) oneTapViewed(reader);
  });
  useEffect(() => begin(), []);

  const plan = details?.Plandata?.[selected];

  function checkOut(more?: Pick<PackageCheckoutParams, 'isOneTap' | 'oneTapPatient'>) {
    if (!details) return;
    const params: PackageCheckoutParams = {
      packageDetailData: details,
      selectedPlanIndex: selected,
      ...more,
    };
    navigation.navigate(AppRoutes.PackageCheckout, params);
  }

  return {
    isOneTap,
    isLoading,
    details,
    plan,
    selected,
    select,
    hasProfile: Boolean(reader.patient?.uhid),
    chooser: {
      isOpen: isChoosing,
      // Hidden while a screen that was opened from it lies on top.
      isShown: isFocused,
      close: () => setIsChoosing(false),
      choose(oneTapPatient: Patient) {
        setIsChoosing(false);
        checkOut({ isOneTap: true, oneTapPatient });
      },
    },
    buy() {
      if (!details) return;
      if (isOneTap) setIsChoosing(true);
      else checkOut();
      purchasePressed(reader, { details, plan, isOneTap });
    },
  };
}
