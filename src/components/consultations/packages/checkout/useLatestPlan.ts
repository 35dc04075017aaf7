/*
 * Compares the plan on the page with the one the content service gives now. The returned function
 * reads the package again and puts both prices, under the plan's name, to tellChanges. If nothing
 * changed it answers true; otherwise it writes the fresh plan into the route's params and answers
 * false, so a caller has to await the answer before going on.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { getConsultPackageDetailPrePurchase } from '@/api/content';
import type { ConsultPlan } from '@/api/contentTypes';
import { inTime } from '@/common/inTime';
import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { rupees } from '@/helpers/money';
import type { PackageCheckoutParams } from '../types';

/**
 * Both sides of the comparison use the shown plan's name as their key, so only the price can
 * differ. A missing plan keeps its key with the value undefined.
 */
const termsOf = (name: string, plan: ConsultPlan | undefined) => ({
  [name]: plan && rupees(plan.PlanFinalPrice),
});

/** Tells whether a plan is sold as the page shows it. Otherwise the user is told, and the page shows it as it is sold. */
export function useLatestPlan({ packageDetailData, selectedPlanIndex }: PackageCheckoutParams) {
  const navigation = useNavigation<Navigation>();
  const tellChanges = useTellChanges();
  const { Packagedata, Plandata = [] } = packageDetailData;

  return async () => {
    const shown = Plandata[selectedPlanIndex];
    const asked = getConsultPackageDetailPrePurchase(Packagedata?.PackageCMSIdentifier ?? '');
    const { data } = await inTime(asked, 'Reading the package');
    // Matched by identifier and not by index, since the fresh list may be in another order or have
    // another length.
    const latest = data.Plandata?.find((plan) => plan.PlanCMSIdentifier === shown?.PlanCMSIdentifier);
    const name = shown?.PlanName ?? '';
    if (!tellChanges(termsOf(name, shown), termsOf(name, latest))) return true;
    // Only the shown plan is swapped, found by reference, so the list keeps its order and
    // selectedPlanIndex still points to the same place. If the plan is no longer in the fresh
    // list, latest is undefined and the old entries stay.
    const plans = Plandata.map((plan) => (latest && plan === shown ? latest : plan));
    navigation.setParams({ packageDetailData: { ...packageDetailData, Plandata: plans } });
    return false;
  };
}
