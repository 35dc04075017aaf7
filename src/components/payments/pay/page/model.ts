import type {
  BusinessLine,
  PaymentMethod,
  PaymentMethodsAnswer,
  PaymentMode,
  StoredCard,
} from '@/components/shared/payment/types';
import { paymentModeVersionCheck } from '@/helpers/payments/paymentOffers';
import type { EligibleMethod } from '@/platform/payments';
import { isInstalled } from '../../instruments/upi/installed';
import type { InstalledApp, LinkedWallet, PayByCashRules } from '../../sections';

type List<Item> = readonly (Item | null)[] | null | undefined;

export const present = <Item>(list: List<Item>) => (list ?? []).filter((item) => item !== null) as Item[];

export const modesOf = (answer: PaymentMethodsAnswer | undefined) => present(answer?.all_payment_modes);
export const methodsOf = (mode: PaymentMode | undefined) => present(mode?.payment_methods);
export const modeNamed = (modes: PaymentMode[], name: string) => modes.find((mode) => mode.name === name);

type Rules = {
  businessLine: BusinessLine;
  toPay: number;
  /** Paying online is on for this order. */
  isPrepaidAllowed: boolean;
};

/**
 * Health credits stay usable when they cover everything: there they place the order. A way without a state is open.
 */
export function isShown(
  { name, state, minimum_supported_version }: PaymentMode,
  { businessLine, toPay, isPrepaidAllowed }: Rules,
) {
  if (!paymentModeVersionCheck(minimum_supported_version)) return false;
  if (name === 'HEALTH_CREDITS') return isPrepaidAllowed;
  if ((state ?? 'OPEN') !== 'OPEN' || toPay === 0) return false;
  return name === 'VOUCHER' ? ['pharma', 'subscription'].includes(businessLine) : isPrepaidAllowed;
}

/** The UPI apps of the list that are on this device. */
export const usableUpiApps = (modes: PaymentMode[], installed: InstalledApp[]) =>
  methodsOf(modeNamed(modes, 'UPI')).filter((app) => isInstalled(app, installed));

/** What the screen shows of the answer, without what stands among the preferred methods already. */
export function instrumentsOf(answer: PaymentMethodsAnswer | undefined) {
  const preferred = answer?.preferred_payment_methods;
  const preferredCards = present(preferred?.saved_cards?.cards).map((card) => card.card_token);
  const linkedWallets: LinkedWallet[] = present(preferred?.linked_wallets);
  const recent = (group: string) =>
    present(present(preferred?.recently_used_or_defined).find(({ name }) => name === group)?.payment_methods);
  const shownAbove = (group: string) => recent(group).map((method) => method.payment_method_code);
  const modes = modesOf(answer);
  const methods = (name: string, without: (string | null | undefined)[]): PaymentMethod[] =>
    methodsOf(modeNamed(modes, name)).filter((method) => !without.includes(method.payment_method_code));

  return {
    modes,
    linkedWallets,
    cardTypes: methodsOf(modeNamed(modes, 'CARD')),
    savedCards: present(answer?.saved_card_list?.cards).filter(
      (card: StoredCard) => !preferredCards.includes(card.card_token),
    ),
    wallets: methods('WALLET', [...shownAbove('WALLET'), ...linkedWallets.map(({ wallet }) => wallet)]),
    payLater: methods('PAY_LATER', shownAbove('PAY_LATER')),
  };
}

/** Whether somebody whose payment failed may pay in cash instead. */
export function takesCashAfterFailure(
  modes: PaymentMode[],
  cash: PayByCashRules,
  { toPay, isPrepaidAllowed }: Omit<Rules, 'businessLine'>,
) {
  const mode = modeNamed(modes, 'COD');
  const isRefused =
    cash.HCselected || cash.pharmaDisableCod || (cash.businessLine === 'diagnostics' && !cash.showDiagCOD);
  return (
    !!mode &&
    paymentModeVersionCheck(mode.minimum_supported_version) &&
    toPay !== 0 &&
    isPrepaidAllowed &&
    !isRefused
  );
}

/** Offers for CRED are for those who can pay with it. */
export const offersFor = (answer: PaymentMethodsAnswer | undefined, cred: EligibleMethod | undefined) =>
  present(answer?.offers).filter(
    ({ offer_rules }) =>
      cred?.isEligible || offer_rules?.payment_instrument?.[0]?.payment_method_type !== 'CRED',
  );
