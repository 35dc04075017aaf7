/*
 * Contains types only: the callbacks and props between the payment page and its sections. The
 * callbacks are named once and reused, so a wallet pressed among the preferred methods and one
 * pressed in its own list call with the same arguments, told apart by `isPreferred`. They return
 * nothing, so a section learns what came of a press through its props, such as `walletLinking` or
 * `isVPAvalid`.
 */
import type { ReactElement } from 'react';
import type {
  BusinessLine,
  MethodOffer,
  Offer,
  PaymentMethod,
  PaymentMode,
  PreferredMethods,
  StoredCard,
} from '@/components/shared/payment/types';
import type { GET_OFFERS_LIST } from '@/graphql/documents/pharmacy/discovery';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import type { EligibleMethod, NewCard, WalletBalances } from '@/platform/payments';

/** The offers for the card that is being typed. */
export type CardOffers = NonNullable<ResultOf<typeof GET_OFFERS_LIST>['getOffersList']>;
/**
 * One entry of the list in the query's variables, with null taken out of both the list and its
 * entries. It follows the query, so a change there shows up here.
 */
export type OfferInstrument = NonNullable<
  VariablesOf<typeof GET_OFFERS_LIST>['listOffersInput']['payment_method_info']
>[number];
/**
 * The inner `NonNullable` removes a missing list and the outer one a null entry, so a section that
 * receives these need not check either.
 */
export type LinkedWallet = NonNullable<NonNullable<PreferredMethods['linked_wallets']>[number]>;
export type InstalledApp = { packageName: string };
export type Voucher = { cardNumber: string; cardPin: string; balance: number };

/**
 * A balance of 0 is a known balance, unlike null or undefined; a plain truth test would mix them
 * up.
 */
type Balance = number | null | undefined;
type ChosenOffer = MethodOffer | null | undefined;

// What starts a payment or links an account. `isPreferred`: pressed among the preferred methods.
export type PayByCard = (card: StoredCard, cvv: string, offer: ChosenOffer, isPreferred: boolean) => void;
export type PayByWallet = (code: string, offer: ChosenOffer, isPreferred: boolean, balance?: Balance) => void;
/**
 * `code` and `token` are both strings, so the compiler does not notice if they are swapped.
 */
export type PayFromLinked = (
  code: string,
  token: string,
  offer: ChosenOffer,
  isPreferred: boolean,
  balance?: Balance,
) => void;
/**
 * Differs from `PayFromLinked` only in its second parameter, which may also be null or undefined.
 * The compiler therefore accepts a `LinkAndPay` where a `PayFromLinked` is wanted, and the token
 * would then arrive as `upstreamMode`.
 */
export type LinkAndPay = (
  code: string,
  upstreamMode: string | null | undefined,
  offer: ChosenOffer,
  isPreferred: boolean,
  balance?: Balance,
) => void;
/** Without a number the profile's own is used. */
export type SelfLink = (code: string, mobileNumber?: string) => void;
/**
 * Takes no offer, and neither does `PayByUpiApp`: an offer chosen for these methods cannot be
 * passed on through the callback.
 */
export type PayByRewards = (code: string, isPreferred: boolean, balance?: Balance) => void;
export type PayByUpiApp = (app: PaymentMethod, isPreferred: boolean) => void;

// offers/
export type OffersProps = { offers: Offer[]; onPressTnC: (offer: Offer) => void };
export type OtherPaymentOptionsProps = {
  paymentOptions: PaymentMode[];
  onPressOtherPaymentOption: (mode: PaymentMode) => void;
  cred?: EligibleMethod;
};

// preferred/
export type PreferredPaymentsProps = {
  amount: number;
  preferredPayments?: PreferredMethods | null;
  allModes: PaymentMode[];
  cardTypes: PaymentMethod[];
  availableUPIApps: InstalledApp[];
  eligibleApps: EligibleMethod[];
  createdWallets: WalletBalances;
  /** The code of the wallet that is being linked. */
  walletLinking: string;
  showPhonePeWallet: boolean;
  onPressSavedCardPayNow: PayByCard;
  onPressWallet: PayByWallet;
  onPressDirectDebit: PayFromLinked;
  /**
   * Has the same type as `onPressWallet`, so the compiler does not catch the two being exchanged.
   */
  onPressLinkWallet: PayByWallet;
  onPressLinkandPay: LinkAndPay;
  onPressSelfLink: SelfLink;
  onPressUPIApp: PayByUpiApp;
  onPressPayWithRewards: PayByRewards;
};

// cash/
export type PayByCashRules = {
  /**
   * Tells which of the rules below matters. Mind their opposite senses: `showDiagCOD` permits,
   * `pharmaDisableCod` forbids.
   */
  businessLine: BusinessLine;
  HCselected: boolean;
  showDiagCOD: boolean;
  diagMsg: string;
  pharmaDisableCod: boolean;
  pharmaDisincentivizeCodMessage?: string | null;
  isPartialVoucherPayment: boolean;
  disabled: boolean;
};

// cards/
export type CardsProps = {
  savedCards: StoredCard[];
  cardTypes: PaymentMethod[];
  amount: number;
  onPressNewCard: () => void;
  onPressSavedCardPayNow: PayByCard;
};
export type NewCardProps = {
  cardTypes: PaymentMethod[];
  /**
   * Kept by the parent and changed through the setter below, so the form does not own its
   * validity.
   */
  isCardValid: boolean;
  setisCardValid: (isValid: boolean) => void;
  offers?: CardOffers;
  /**
   * May be called without instruments; the result comes back through `offers`, not from the call.
   */
  fetchOffers: (instruments?: OfferInstrument[]) => void;
  amount: number;
  /**
   * Both values are required strings, so the parent needs them before it can render the form.
   */
  customerInfo: { clientAuthToken: string; customerId: string };
  onPressNewCardPayNow: (
    card: NewCard,
    isSaved: boolean,
    offer: { offer_id?: string | null } | undefined,
  ) => void;
};

// wallets/
type WalletListProps = {
  /**
   * All wallets on offer; `linked` and `createdWallet` add what is known of the user's own
   * accounts.
   */
  wallets: PaymentMethod[];
  linked: LinkedWallet[];
  createdWallet: WalletBalances;
  walletLinking: string;
  amount: number;
  popUp?: boolean;
  onPressDirectDebit: PayFromLinked;
  onPressSelfLink: SelfLink;
};
/**
 * `onPressLinkWallet` takes the offer second here, but the upstream mode second in
 * `PayLaterWalletsProps`, so one handler cannot serve both lists.
 */
export type WalletsProps = WalletListProps & {
  showPhonePeWallet: boolean;
  onPressPayNow: PayByWallet;
  onPressLinkWallet: PayByWallet;
};
export type PayLaterWalletsProps = WalletListProps & {
  eligibleApps: EligibleMethod[];
  onPressLinkWallet: LinkAndPay;
};
/** What a reference to `WalletLinkingModal` offers. */
export type WalletLinkingHandle = { sendOTP: SelfLink };

// upi/
export type UPIPaymentsProps = {
  upiApps: PaymentMethod[];
  onPressUPIApp: PayByUpiApp;
  onPressUpiCollect: () => void;
  onPressMoreApps: () => void;
  /** False once the back end refused the id that was typed. */
  isVPAvalid: boolean;
};
export type CredPayProps = {
  paymentMethod?: PaymentMethod;
  credInfo: EligibleMethod;
  onPressPayNow: () => void;
};

// creditsAndVouchers/
export type VouchersProps = {
  /**
   * Held by the parent, like `isPartialVoucherPayment`; the section only asks for changes through
   * its callbacks.
   */
  voucherSelected: boolean;
  setVoucherSelected: (isOpen: boolean) => void;
  amount: number;
  onPressRedeemAndPlaceOrder: (voucher: Voucher) => void;
  isPartialVoucherPayment: boolean;
  onUnSelectPartialPayment: () => void;
  doctorId?: string;
  popUp?: boolean;
};

// sheet/
export type SheetKind =
  | 'COD'
  | 'CARD'
  | 'NEWCARD'
  | 'WALLET'
  | 'PAY_LATER'
  | 'CRED'
  | 'UPI'
  | 'UPICOLLECT'
  | 'FEATURED_BANKS'
  | 'REWARD'
  | 'VOUCHER';
export type ShowBottomPopUpProps = {
  paymentMode: SheetKind;
  /**
   * Exactly one element: a text, a list or null does not fit this type.
   */
  childComponent: ReactElement;
  onDismissPopUp: () => void;
  UPIapps: PaymentMethod[];
  savedCards: StoredCard[];
};
export type UPICollectPopupProps = { amount: number; onPressPay: (upiId: string) => void; doctorId?: string };

// waiting/
export type PaymentAnimationsProps = {
  paymentId: string;
  /** In seconds; without it the configured wait. */
  waitTime?: number | string | null;
  /**
   * One wait is expected to end in exactly one of these four calls, even if the time runs out
   * right after an answer.
   */
  onPaymentSuccess: () => void;
  onPaymentFailure: () => void;
  /** The bank has still not decided. */
  onTimeOut: () => void;
  /** Nobody could tell what became of the payment: it may be paid. */
  onNoAnswer: () => void;
};
