import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [AppRoutes.VaccineBookingScreen] as const;

export const vaccinationRoutes = screensOf(names, () => import('./screens'));
