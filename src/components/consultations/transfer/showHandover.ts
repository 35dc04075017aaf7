import { AppRoutes } from '@/common/routes';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { storage } from '@/platform/storage';
import type { ListParams } from '../appointments/list/model';

/** Leads to the list of appointments, which tells who has taken one over, and for when. */
export async function showHandover(to: NonNullable<ListParams['TransferData']>, time: string) {
  await storage.set('showTransferPopup', 'true').catch(() => {});
  navigateToScreenWithEmptyStack(AppRoutes.Consult, { TransferData: to, TranferDateTime: time });
}
