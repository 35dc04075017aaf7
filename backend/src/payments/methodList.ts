/*
 * Serves one route that turns the demonstration's tables of payment methods into a numbered list,
 * with the single banks nested under net banking.
 */
import type { Hono } from 'hono';
import { banks, payLater, upiApps, wallets, type MethodRow } from '../../demo/paymentMethods.ts';
import { pictureAddress } from '../core/pictures.ts';

/** The older list of ways to pay, which the checkout of consultations shows. */
export function methodListRoute(app: Hono) {
  app.get('/payments/list-of-payment-methods', (c) => {
    const picture = (icon: string, name: string) =>
      pictureAddress(new URL(c.req.url).origin, 'tile', icon, name);
    // A group is enabled while at least one of its methods is not DOWN. Cards pass no methods, and
    // the check for an empty list keeps them enabled, since some on an empty array is false.
    const method = (paymentMode: string, name: string, icon: string, methods: MethodRow[] = []) => ({
      name,
      paymentMode,
      imageUrl: picture(icon, name),
      enabled: methods.some(({ outage }) => outage !== 'DOWN') || !methods.length,
    });
    const list = [
      method('UPI', 'UPI', 'qr-code', upiApps),
      method('CC', 'Credit Card', 'credit-card'),
      method('DC', 'Debit Card', 'credit-card'),
      method('PPI', 'Wallet', 'wallet', wallets),
      method('PAYTM_DIGITAL_CREDIT', 'Pay Later', 'hand-coins', payLater),
      {
        ...method('NB', 'Net Banking', 'bank', banks),
        banksList: banks.map(({ code, name, icon, outage }, at) => ({
          name,
          bankCode: code,
          paymentMode: 'NB',
          imageUrl: picture(icon, name),
          enabled: outage !== 'DOWN',
          seq: at + 1,
        })),
      },
    ];
    // Numbered from 1 in the order written above, so moving an entry changes its seq.
    return c.json(list.map((one, at) => ({ ...one, seq: at + 1 })));
  });
}
