/*
 * Derives from one set of rules both whether cash is accepted and the single message to show. The
 * two are decided apart: advice can accompany accepted cash, while pharmaDisableCod or a partial
 * voucher payment refuses it without adding a text.
 */
import { diagnostics } from '@/config/strings/labTests';
import type { PayByCashRules } from '../../sections';

const WITH_CREDITS = 'COD option is not available along with OneVelora Health Credits.';

/** Whether an order can be paid in cash, and what is to be said about it. */
export function cashRule(rules: Omit<PayByCashRules, 'disabled'>) {
  const { businessLine, HCselected, diagMsg, pharmaDisincentivizeCodMessage } = rules;
  const isRefusedForLabTests = businessLine === 'diagnostics' && !rules.showDiagCOD;
  // The order is the priority, as the first entry that is not empty is shown: with credits chosen
  // and showDiagCOD false, WITH_CREDITS is the message.
  const messages = [
    HCselected && WITH_CREDITS,
    isRefusedForLabTests && diagnostics.codDisableText,
    businessLine === 'diagnostics' && diagMsg,
    businessLine === 'pharma' && pharmaDisincentivizeCodMessage,
  ];
  return {
    isAvailable:
      !isRefusedForLabTests && !HCselected && !rules.pharmaDisableCod && !rules.isPartialVoucherPayment,
    message: messages.find(Boolean) || undefined,
  };
}
