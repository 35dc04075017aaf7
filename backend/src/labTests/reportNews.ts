import { nameOf } from '../core/accounts.ts';
import { MINUTE } from '../core/dates.ts';
import { send } from '../core/outbox.ts';
import { hasBeen, unreported } from './orders.ts';

/** Tells families whose report has come since, by text message and with a notification that opens the order. */
export function tellOfReports() {
  for (const order of unreported) {
    if (!hasBeen(order, 'REPORT_GENERATED')) continue;
    unreported.delete(order);
    const { account, number, patient } = order;
    const text = `The laboratory report of ${nameOf(patient)} is ready.`;
    send(account.mobile, {
      channel: 'sms',
      text: `Velora Diagnostics: ${text} You find it in the application under your order #${number}.`,
    });
    const link = `vudovuderovozi://order-details?${number}`;
    send(account.mobile, { channel: 'push', text, data: { title: 'Lab Tests', link } });
  }
}

// Changes of an order move its report, so no timer is set for any.
setInterval(tellOfReports, MINUTE).unref();
