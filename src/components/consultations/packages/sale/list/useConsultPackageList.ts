/*
 * Loads the packages for the list and hands them out with a function that opens the page of one
 * package. A response without packages counts as an empty list, while a failed request is reported
 * to analytics and then told to the user.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { getConsultPackages } from '@/api/content';
import type { ConsultPackageSummary } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';

export function useConsultPackageList() {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const packages = useLoad(
    'ConsultPackageList_getpackages',
    async () => (await getConsultPackages()).data.data ?? [],
    {
      onFailure(error) {
        postCTConsultAPIError(patient, 'consult_package_list', 'getpackages', error);
        handleGraphQlError();
      },
    },
  );

  return {
    packages,
    // The first plan alone decides whether the page opens as one-tap; without plans it is false.
    open: ({ PackageIdentifier: planId = '', PackagePlanDetails: plans }: ConsultPackageSummary) =>
      navigation.navigate(AppRoutes.ConsultPackageDetail, {
        planId,
        isOneTap: Boolean(plans?.[0]?.PackagePlanIsOneTap),
      }),
  };
}
