import { AppRoutes } from '@/common/routes';
import { along } from '@/common/screenEntry';

/** The screens that home leads to. */
export const nearScreens = {
  [AppRoutes.Medicine]: async () =>
    // The routines of the store load the sections of this page, so both scripts are fetched together.
    (await along(import('./home/page/Medicine'), import('@/store/routines'))).Medicine,
  [AppRoutes.MedicineSearch]: async () => (await import('./search/MedicineSearch')).MedicineSearch,
};
