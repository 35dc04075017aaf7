import { AppRoutes } from '@/common/routes';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { storage } from '@/platform/storage';
import type { ListParams } from '../appointments/list/model';

/** Opens the list of appointments, which then tells who has taken over the appointment, and its time. */
export async function showHandover(to: NonNullable<ListParams['TransferData']>, time: string) {
  await storage.set('showTransferPopup', 'true').catch(() => {});
  navigateToScreenWithEmptyStack(AppRoutes.Consult, { TransferData: to, TranferDateTime: time });
}
