import type { Payload } from './types';

const types: Record<string, string> = {
  nbTxn: 'NB',
  cardTxn: 'CARD',
  walletTxn: 'WALLET',
  consumerFinanceTxn: 'PAY_LATER',
  upiTxn: 'UPI',
  appPayTxn: 'CRED',
  rewardTxn: 'REWARD',
};

/** With what somebody pays. Of a card number only its first six and last four digits leave the device here. */
export function meansOf(payload: Payload) {
  const { action, paymentMethod, payWithApp, custVpa, offers, cardNumber = '', cardToken } = payload;
  const card = cardNumber && {
    bin: cardNumber.slice(0, 6),
    lastFour: cardNumber.slice(-4),
    month: payload.cardExpMonth,
    year: `20${payload.cardExpYear}`,
    name: payload.cardNickName,
    save: payload.saveToLocker,
  };
  return {
    type: types[action],
    method: paymentMethod ?? payWithApp ?? custVpa,
    offerId: offers?.[0],
    cardToken,
    ...(card && { card }),
  };
}

/** The check digit that ends every card number. */
export const isCardNumber = (number: string) =>
  /^\d{12,19}$/.test(number) &&
  [...number]
    .toReversed()
    .map((digit, at) => Number(digit) * (at % 2 ? 2 : 1))
    .reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) %
    10 ===
    0;
