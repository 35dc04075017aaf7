/*
 * Turns typed voucher text into a grouped number, tells when it is whole, and reads the back end's
 * answer. The answer goes through voucherState first; numberFault and redemption then take that
 * state and choose the words to show. Nothing is kept between calls, so the caller holds the text
 * and the answer.
 */
import dayjs from 'dayjs';
import { AppConfig } from '@/config/AppConfig';
import { vouchers } from '@/config/strings/vouchers';
import { VOUCHER_MARKETING_MESSAGE } from '@/config/tables/paymentMethods';
import type { GET_VOUCHER_DETAILS } from '@/graphql/documents/payments/instruments';
import type { ResultOf } from '@/graphql/graphql';

export type VoucherAnswer = NonNullable<ResultOf<typeof GET_VOUCHER_DETAILS>['voucherDetails']>[number];

const { INVALID_CARD_NUMBER, INVALID_ISSUANCE_NUMBER, CARD_EXPIRED, IS_SINGLE_USE, IS_MULTIPLE_USE } =
  VOUCHER_MARKETING_MESSAGE;
const { VOUCHER_CARD_LENGTH, VOUCHER_CVV_LENGTH } = AppConfig.Configuration;
/** The length of a whole number with the blanks between its groups. */
export const LONGEST = VOUCHER_CARD_LENGTH + 3;

/** The letters and digits of what was typed or pasted, in groups of four. */
export const writtenVoucher = (text: string) =>
  text
    .replace(/[^a-z\d]/gi, '')
    .toUpperCase()
    .match(/.{1,4}/g)
    ?.join(' ') ?? '';

/**
 * Lengths are counted on this form, because the blanks between the groups are not part of the
 * number.
 */
export const numberOf = (written: string) => written.replaceAll(' ', '');
export const isWholeNumber = (written: string) => numberOf(written).length === VOUCHER_CARD_LENGTH;
export const isWhole = (written: string, pin: string) =>
  isWholeNumber(written) && pin.length === VOUCHER_CVV_LENGTH;

/** What the back end's answer says about a voucher. */
export function voucherState(answer: VoucherAnswer | undefined, today = dayjs().format('YYYYMMDD')) {
  const { getMarketingMessage: message, getExpiryDate, oneTimeRedemption, redeemCount } = answer ?? {};
  // Both dates are compared as text, which orders them rightly while the expiry is also written
  // YYYYMMDD. The expiry day itself still counts: 20300110 against a today of 20300110 is not
  // outdated, but a missing date is.
  const isOutdated = message === CARD_EXPIRED && !(getExpiryDate && getExpiryDate >= today);
  // A missing count becomes NaN, which is not above 0, so the voucher does not pass for spent.
  const isSpent = oneTimeRedemption === IS_SINGLE_USE && Number(redeemCount) > 0;
  // Without an answer neither message matches, so number and PIN count as valid and no fault shows
  // before a lookup.
  return {
    isNumberValid: message !== INVALID_CARD_NUMBER,
    isPinValid: message !== INVALID_ISSUANCE_NUMBER,
    isExpired: isOutdated || isSpent,
    isSingleUse: oneTimeRedemption !== IS_MULTIPLE_USE,
    balance: Number(answer?.balanceTotal) || 0,
  };
}

type VoucherState = ReturnType<typeof voucherState>;

/**
 * The first fault found wins, and an empty string means there is none.
 */
export function numberFault(written: string, { isNumberValid, isExpired }: VoucherState, hasFailed: boolean) {
  if (!isNumberValid) return vouchers.invalidVoucherNumber;
  if (isExpired) return vouchers.voucherExpired;
  if (hasFailed) return vouchers.apiError;
  return numberOf(written).length > VOUCHER_CARD_LENGTH ? vouchers.invalidVoucherLength : '';
}

/** The words of the button and the note below it. */
export function redemption(amount: number, isUsable: boolean, { balance, isSingleUse }: VoucherState) {
  if (!isUsable) return { title: vouchers.payUsingVoucher };
  // With an amount of 500 and a balance of 300 the title offers to redeem 300 points. With an
  // amount of 200 the voucher covers the order, so the title places it and a note follows.
  if (amount >= balance) return { title: `${vouchers.redeem} ${balance} ${vouchers.points}` };
  const note = isSingleUse ? vouchers.singleUseVoucherNote : vouchers.reusableVoucherNote;
  return { title: vouchers.redeemAndPlaceOrder, note };
}
