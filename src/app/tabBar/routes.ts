import type { AppRoutes } from '@/common/routes';
import type { ListParams } from '@/components/consultations/appointments/list/model';
import type { ConsultHomeParams } from '@/components/consultations/home/types';
import type { TransferInfo } from '@/components/consultations/room/protocol';
import type { TestsParams } from '@/components/labTests/home/types';
import type { MedicineParams } from '@/components/pharmacy/home/types';
import type { HubParams } from '@/components/records/hub/useVisits';
import type { HomeParams } from '@/components/shared/homePages/types';

/** The parameters of the tab bar itself; `HomeParams` are handed on to home. */
export type TabBarParams = HomeParams & {
  /** The tab to begin with, which gets `params`. */
  name?: string;
  /** The same as `name`, for a tab bar that is already open. */
  screen?: string;
  params?: HomeParams | ConsultHomeParams | MedicineParams | TestsParams | HubParams;
  /** The doctor who has just taken over an appointment, and its new time. */
  TransferData?: TransferInfo;
  TranferDateTime?: string;
  /** The appointment that was just moved, and its doctor. */
  Data?: ListParams['Data'];
  DoctorName?: ListParams['DoctorName'];
};

declare module '@/common/navigation' {
  interface RouteParams {
    [AppRoutes.SplashScreen]: undefined;
    [AppRoutes.TabBar]: TabBarParams | undefined;
    [AppRoutes.HOME]: HomeParams | undefined;
    [AppRoutes.MEDICINES]: MedicineParams | undefined;
    [AppRoutes.TESTS]: TestsParams | undefined;
    [AppRoutes.HEALTH_RECORDS]: HubParams | undefined;
  }
}
