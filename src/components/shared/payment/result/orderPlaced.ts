import { common } from '@/config/strings/common';
import { exactRupees } from '@/helpers/money';

/** What users read of an order that is paid for. */
export const orderPlaced = (amount: number | null | undefined) =>
  amount ? `Your order of ${exactRupees(amount)} is placed` : common.yourOrderPlaced;
