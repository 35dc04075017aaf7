import { PaymentModes } from '@/config/strings/payments';
import { PAYMENT_METHOD_TYPE } from '@/config/tables/paymentMethods';
import { nameFormater } from '@/helpers/text';

/** The back end's words differ by service. */
const names: Record<string, string | undefined> = {
  ...PaymentModes,
  ...PAYMENT_METHOD_TYPE,
  CASHLESS: 'Paid online',
  CASHLESS_COD: 'Health Credits and COD',
  NO_PAYMENT: '',
  ONLINE_PAYMENT: 'Paid online',
  PREPAID: 'Paid online',
};

/** The one name of a way to pay, by any code that the back end has for it. */
export const methodName = (code: string | null | undefined) =>
  names[code ?? ''] ?? nameFormater(code, 'title') ?? '';
