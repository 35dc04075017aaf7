import type { Screens } from '@/common/screenEntry';
import type { names } from './routes';

export const screens: Screens<typeof names> = {
  VaccineBookingScreen: async () => (await import('./booking/VaccineBookingScreen')).VaccineBookingScreen,
};
