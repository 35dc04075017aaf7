/*
 * Loads a package, keeps the chosen plan and leads on to the checkout. A plain package goes there
 * straight from buy, while a one-tap package first opens the patient chooser, whose answer then
 * calls checkOut with the patient. A package that is not sold or cannot be loaded is told through
 * the leaving notice.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { getConsultPackageDetailPrePurchase } from '@/api/content';
import { AppRoutes } from '@/common/routes';
import { useReader } from '@/components/shared/booking/useReader';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useLoad } from '@/helpers/useLoad';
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
  const [isChoosing, setIsChoosing] = useState(false);

  // Undefined until the user picks a plan, which lets the preselected one count till then.
  const [chosen, select] = useState<number>();
  const { state, answer: offered } = useLoad(
    'ConsultPackageDetail_load',
    async () => onSale((await getConsultPackageDetailPrePurchase(planId)).data),
    {
      onAnswer: (found) => found ?? notify(NOT_SOLD),
      onFailure(error) {
        postCTConsultAPIError(reader.patient, 'consult_package_detail', `getplandetail/${planId}`, error);
        notify(NOT_LOADED);
      },
    },
  );
  const details = offered?.details;
  // A choice of 0 is kept, since ?? passes over null and undefined alone. With plans A and B and B
  // preselected this starts at 1 and becomes 0 on a press on A. It is -1 before the load or with
  // no plan left, and plan is then undefined.
  const selected = chosen ?? offered?.selected ?? -1;
  const tellViewed = useEffectEvent(() => isOneTap && oneTapViewed(reader));
  // The empty list sends the view once on mounting, and void keeps the effect from returning a
  // value that React would take for a cleanup.
  useEffect(() => void tellViewed(), []);

  const plan = details?.Plandata?.[selected];

  function checkOut(more?: Pick<PackageCheckoutParams, 'isOneTap' | 'oneTapPatient'>) {
    if (!details) return;
    const params: PackageCheckoutParams = {
      packageDetailData: details,
      selectedPlanIndex: selected,
      ...more,
    };
    // The index refers to the filtered plans in details, so both must travel together.
    navigation.navigate(AppRoutes.PackageCheckout, params);
  }

  return {
    isOneTap,
    isLoading: state === 'loading',
    details,
    plan,
    selected,
    select,
    hasProfile: Boolean(reader.patient?.uhid),
    chooser: {
      isOpen: isChoosing,
      // Hidden while another screen, which the chooser may have opened, lies on top.
      isShown: isFocused,
      close: () => setIsChoosing(false),
      choose(oneTapPatient: Patient) {
        // Closed before leaving, so that the chooser is not open when the user comes back from the
        // checkout.
        setIsChoosing(false);
        checkOut({ isOneTap: true, oneTapPatient });
      },
    },
    buy() {
      if (!details) return;
      if (isOneTap) setIsChoosing(true);
      else checkOut();
      // Reports the press itself, so a one-tap purchase counts even when the chooser is closed
      // without a patient.
      purchasePressed(reader, { details, plan, isOneTap });
    },
  };
}
