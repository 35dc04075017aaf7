import type { PaymentMethod } from '@/components/shared/payment/types';
import { getIOSPackageName } from '@/helpers/deviceFacts';
import { paymentModeVersionCheck } from '@/helpers/payments/paymentOffers';
import type { InstalledApp } from '../../sections';

/** Whether a UPI app is on this device. iPhones name it by the address that opens it. */
export function isInstalled(
  { payment_method_code: code, minimum_supported_version }: PaymentMethod,
  apps: InstalledApp[],
) {
  const has = (name: string | null | undefined) => apps.some(({ packageName }) => packageName === name);
  return (
    has(code) || (has(getIOSPackageName(code ?? '')) && paymentModeVersionCheck(minimum_supported_version))
  );
}
