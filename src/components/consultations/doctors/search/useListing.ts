/*
 * Leads to the doctor listing with a default order that fits the kind of consult. openFor turns a
 * speciality into route parameters and hands them to open, which navigates.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { doctor_search_listing as words } from '@/config/strings/consultations';
import type { ListingParams } from '../listing/params';
import type { Speciality } from './model';

type Params = ListingParams & { specialistPluralTerm?: string };

/** Opens the list of doctors, sorted by the next free time for video consults and else by distance. */
export function useListing(isOnlineConsultMode: boolean) {
  const navigation = useNavigation<Navigation>();
  // The parameters are spread last, so a sortBy from the caller replaces the default. A key
  // present with the value undefined would erase the default too, so callers should leave it out.
  const open = (params: Params) =>
    navigation.navigate(AppRoutes.DoctorSearchListing, {
      isOnlineConsultMode,
      sortBy: isOnlineConsultMode ? words.avaliablity : words.location,
      ...params,
    });
  return {
    // The extra parameters come last and win over those taken from the speciality.
    openFor: (
      { id, name, specialistPluralTerm }: Speciality,
      callSaveSearch: 'true' | 'false',
      more: ListingParams,
    ) =>
      open({
        specialityId: id,
        specialityName: name ?? '',
        callSaveSearch,
        specialistPluralTerm: specialistPluralTerm ?? '',
        ...more,
      }),
    open,
  };
}
