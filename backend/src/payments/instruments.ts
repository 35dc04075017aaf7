/*
 * Keeps the cards, wallets, recent means and reward points of each account in memory and answers
 * requests about them. The state comes from `perAccount`, and payments change it through
 * `instrumentsOf`, `rememberInstrument` and `keepCard`. Linking a wallet takes two calls:
 * `createWallet` sends a code and stores an open linking, and `linkUserWallet` checks the code and
 * adds the wallet. Card details such as brand, type and bank are worked out from the first six
 * digits.
 */
import { createHmac, randomBytes, randomInt, randomUUID } from 'node:crypto';
import { banks, payLater, wallets } from '../../demo/paymentMethods.ts';
import { isOnBadDay, perAccount, tenDigits, type Account } from '../core/accounts.ts';
import { originOf, signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { countWrongGuess, isGuessedTooOften } from '../core/guesses.ts';
import { send } from '../core/outbox.ts';
import { pictureAddress } from '../core/pictures.ts';
import { ownCustomer } from './customers.ts';
import type { Instrument } from './orderAmounts.ts';

/** Of a card number only its first six and last four digits are kept. */
type Card = {
  /**
   * Names the card when it pays; `reference` names it when it is deleted.
   */
  token: string;
  reference: string;
  bin: string;
  lastFour: string;
  month: string;
  year: string;
  name: string;
};

/**
 * `code` must be one of those in `linkable`, because `walletRecord` looks up name and icon by it.
 */
export type Wallet = { id: string; code: string; token: string; balance: number; refreshedAt: string };

type Instruments = {
  cards: Card[];
  wallets: Wallet[];
  /** What was paid with last comes first. */
  recent: Pick<Instrument, 'type' | 'method'>[];
  /** What the reward partner still pays. */
  points: number;
};

export type NewCard = Pick<Card, 'bin' | 'lastFour' | 'month' | 'year' | 'name'>;

const newCard = (card: NewCard): Card => ({
  token: randomUUID(),
  reference: randomUUID(),
  ...card,
});

const newWallet = (code: string, balance: number): Wallet => ({
  id: randomUUID(),
  code,
  token: randomUUID(),
  balance,
  refreshedAt: new Date().toISOString(),
});

/**
 * Counted from the current year, so the sample cards keep their state: two are valid and the one
 * with -1 has expired.
 */
const yearFrom = (years: number) => String(new Date().getFullYear() + years);

/**
 * Gives an account its first state: a member gets sample cards and a wallet, any other kind just
 * 120 points.
 */
const instruments = perAccount((account): Instruments => {
  if (account.kind !== 'member') return { cards: [], wallets: [], recent: [], points: 120 };
  const name = 'Asha Rao';
  // On a bad day an app and the points of the last payments fail, and the limit of an account is used up.
  const isBadDay = isOnBadDay(account);
  const failing = [
    { type: 'UPI', method: 'net.one97.paytm' },
    { type: 'REWARD', method: 'TWID' },
  ];
  return {
    cards: [
      newCard({ bin: '411111', lastFour: '1111', month: '08', year: yearFrom(3), name }),
      // Some banks print no name.
      newCard({ bin: '607010', lastFour: '0042', month: '11', year: yearFrom(2), name: '' }),
      newCard({ bin: '520000', lastFour: '0007', month: '01', year: yearFrom(-1), name }),
    ],
    wallets: [newWallet('AMAZONPAY', 640), ...(isBadDay ? [newWallet('SIMPL', 0)] : [])],
    recent: [{ type: 'UPI', method: 'com.google.android.apps.nbu.paisa.user' }, ...(isBadDay ? failing : [])],
    points: 120,
  };
});

/**
 * Hands out the held object for callers to change: `settle` lowers `points` and wallet balances on
 * it, so a copy would lose those payments.
 */
export const instrumentsOf = (account: Account) => instruments(account);

/** The last used comes first. */
export function rememberInstrument(account: Account, { type, method }: Instrument) {
  const { recent } = instruments(account);
  const before = recent.findIndex((one) => one.type === type && one.method === method);
  // An index of -1 would make `splice` remove the last entry.
  if (before >= 0) recent.splice(before, 1);
  recent.unshift({ type, method });
  // Three stay: with A, B, C held, paying with D leaves D, A, B, and paying with C leaves C, A, B.
  recent.splice(3);
}

/**
 * The first match wins, so order matters: 607010 has to meet RUPAY before MAESTRO, whose pattern
 * for 6 would match it too.
 */
const brands: [RegExp, string][] = [
  [/^4/, 'VISA'],
  [/^(5[1-5]|2[2-7])/, 'MASTERCARD'],
  [/^3[47]/, 'AMEX'],
  // No payment takes this one.
  [/^35/, 'JCB'],
  [/^3[068]/, 'DINERS'],
  [/^(60|65|81|82|508)/, 'RUPAY'],
  [/^(50|5[6-9]|6)/, 'MAESTRO'],
];

/** What the first six digits of a card tell. */
export function binDetails(bin: string) {
  // The digits decide everything, so a card keeps its details: 411111 is odd and gives CREDIT,
  // 607010 is even and gives DEBIT. `bin` must be digits, since NaN finds no bank.
  const number = Number(bin);
  const bank = banks[number % banks.length]!;
  return {
    brand: brands.find(([pattern]) => pattern.test(bin))?.[1] ?? null,
    type: number % 2 ? 'CREDIT' : 'DEBIT',
    bank,
  } as const;
}

/**
 * Drawn anew at each start, so fingerprints compare just within one run of the process.
 */
const fingerprintKey = randomBytes(32);
/** The same card always gets the same one, and nobody can tell the number from it. */
export const fingerprintOf = (number: string) =>
  createHmac('sha256', fingerprintKey).update(number).digest('hex').slice(0, 32);

export function keepCard(account: Account, card: NewCard) {
  const { cards } = instruments(account);
  // The first six and last four digits decide whether a card is held already; if so, the old entry
  // and its token stay as they are.
  const same = cards.some(({ bin, lastFour }) => bin === card.bin && lastFour === card.lastFour);
  if (!same) cards.unshift(newCard(card));
}

/**
 * Months count from 0 in `Date`, so the printed month 08 means 1 September: the card holds through
 * the last day of its month.
 */
export const isExpired = ({ month, year }: NewCard) =>
  new Date(Number(year), Number(month)).getTime() < Date.now();

export function cardRecord(card: Card) {
  const { bin, lastFour, month, year, token, reference, name } = card;
  const { brand, type, bank } = binDetails(bin);
  return {
    card_number: `${bin.slice(0, 4)}-XXXXXXXX-${lastFour}`,
    card_isin: bin,
    card_exp_month: month,
    card_exp_year: year,
    card_type: type,
    // The application writes the type of the card right behind it.
    card_issuer: bank.name.replace(/Bank$/, ''),
    card_brand: brand,
    name_on_card: name,
    expired: isExpired(card),
    card_token: token,
    card_reference: reference,
    card_fingerprint: fingerprintOf(`${bin}${lastFour}`),
    juspay_bank_code: bank.cardCode,
    outage: bank.outage ?? '',
  };
}

export function getSavedCardList(_: unknown, { customer_id }: { customer_id: string }, context: Context) {
  const account = ownCustomer(context, customer_id);
  return { customer_id, merchantId: 'velorahub', cards: instruments(account).cards.map(cardRecord) };
}

export function deleteCardFromLockerV2(
  _: unknown,
  { cardReference }: { cardReference: string },
  context: Context,
) {
  // Searches the account's own cards alone, so another account's reference is refused like an
  // unknown one.
  const { cards } = instruments(signedIn(context));
  const at = cards.findIndex(({ reference }) => reference === cardReference);
  if (at < 0) throw refuse('INVALID_CARD_REFERENCE');
  const [deleted] = cards.splice(at, 1);
  return { card_token: deleted!.token, deleted: true };
}

export function nativeCardOtpEligibility(_: unknown, { card_isin }: { card_isin: string }) {
  // Checked first, because `binDetails` needs digits to find a bank.
  if (!/^\d{6}$/.test(card_isin)) throw refuse('INVALID_CARD_NUMBER');
  return { direct_otp_support: binDetails(card_isin).brand === 'VISA' };
}

const linkable = [...wallets, ...payLater].filter((method) => method.linkable);

export const walletRecord = (origin: string, wallet: Wallet) => {
  const { name, icon, upstream } = linkable.find(({ code }) => code === wallet.code)!;
  return {
    id: wallet.id,
    object: 'wallet_account',
    wallet: wallet.code,
    name,
    // Accounts to pay later have no logo.
    icon_image_url: upstream ? null : pictureAddress(origin, 'tile', icon, name),
    token: wallet.token,
    current_balance: wallet.balance,
    linked: true,
    last_refreshed: wallet.refreshedAt,
    outage: '',
  };
};

export const listUserWallets = (_: unknown, __: unknown, context: Context) => ({
  list: instruments(signedIn(context)).wallets.map((wallet) => walletRecord(originOf(context), wallet)),
});

export function linkWallet(account: Account, code: string) {
  const { wallets: linked } = instruments(account);
  if (!linkable.some((method) => method.code === code)) throw refuse('INVALID_WALLET');
  // Linking again returns the wallet as it is, with its balance; a new one starts with 5000 to pay
  // later or 350 otherwise.
  const before = linked.find((wallet) => wallet.code === code);
  if (before) return before;
  const wallet = newWallet(code, payLater.some((method) => method.code === code) ? 5000 : 350);
  linked.push(wallet);
  return wallet;
}

type Linking = { account: Account; code: string; mobile: string; otp: string; until: number; tries: number };
/**
 * Keyed by the id that `createWallet` returns, which comes back as `wallet_id`; the linked wallet
 * gets another id.
 */
const linkings = new Map<string, Linking>();
const VALID = 5 * 60_000;
const TRIES = 3;

type CreateArguments = { createWallet?: { gateway?: string | null; mobile_number?: string | null } | null };

export function createWallet(_: unknown, { createWallet: input }: CreateArguments, context: Context) {
  const account = signedIn(context);
  const code = input?.gateway ?? '';
  const method = linkable.find((one) => one.code === code);
  if (!method) throw refuse('INVALID_WALLET');
  const mobile = tenDigits(input?.mobile_number || account.mobile);
  if (!/^[6-9]\d{9}$/.test(mobile)) throw refuse('INVALID_MOBILE_NUMBER');
  const length = code.startsWith('PAYTM') ? 6 : 4;
  // The upper bound is left out, so four digits run from 1000 to 9999 and the length holds without
  // padding.
  const otp = String(randomInt(10 ** (length - 1), 10 ** length));
  for (const [id, { until }] of linkings) if (until < Date.now()) linkings.delete(id);
  const id = randomUUID();
  linkings.set(id, { account, code, mobile, otp, until: Date.now() + VALID, tries: 0 });
  send(mobile, { channel: 'sms', text: `${otp} is your code to link ${method.name} with Velorahub.` });
  return { id, linking_otp_length: length, token: null, wallet: code };
}

type LinkArguments = { otp: string; wallet_id: string };

export function linkUserWallet(_: unknown, { otp, wallet_id }: LinkArguments, context: Context) {
  const account = signedIn(context);
  const linking = linkings.get(wallet_id);
  // An unknown id gives undefined, which differs from the account too, so both cases end in the
  // same refusal.
  if (linking?.account !== account) throw refuse('INVALID_WALLET_ID');
  const { mobile } = linking;
  // The order counts: an expired linking does not use a try, and the fourth try is over even with
  // the right code. The linking is then deleted, so a further call gets INVALID_WALLET_ID.
  const isOver = linking.until < Date.now() || ++linking.tries > TRIES || isGuessedTooOften(mobile);
  if (isOver || linking.otp !== otp) {
    if (!isOver) countWrongGuess(mobile);
    if (isOver) linkings.delete(wallet_id);
    return { success: false, failure_reason: isOver ? 'OTP_EXPIRED' : 'INVALID_OTP', linked: false };
  }
  // Removed before the wallet is linked, so one code links once.
  linkings.delete(wallet_id);
  const { balance } = linkWallet(account, linking.code);
  return { success: true, failure_reason: null, current_balance: balance, linked: true };
}

type DelinkArguments = { customerId?: string | null; walletName: string };

export function delinkUserWalletV2(
  _: unknown,
  { customerId, walletName }: DelinkArguments,
  context: Context,
) {
  const { wallets: linked } = instruments(ownCustomer(context, customerId));
  // A wallet that is not linked gives `success` false, not an error.
  const at = linked.findIndex(({ code }) => code === walletName);
  if (at >= 0) linked.splice(at, 1);
  return { success: at >= 0 };
}

type VpaArguments = { verifyVPA?: { vpa?: string | null } | null };

/** Names of UPI ids that do not exist, so that a tester can see one refused. */
const unknownNames: Record<string, string | undefined> = { nobody: 'INVALID', unknown: 'UNKNOWN' };

function statusOfVpa(vpa: string) {
  // A match yields the part before the @, such as asha; without one the name is empty and the id
  // INVALID. The name 12345 is INVALID as well, while 6000000000 passes as a mobile number.
  const [, name = ''] = /^([\w.-]{2,})@[a-z][a-z\d]+$/i.exec(vpa) ?? [];
  // A name of digits only has to be a mobile number.
  if (!name || (/^\d+$/.test(name) && !/^[6-9]\d{9}$/.test(name))) return 'INVALID';
  return unknownNames[name.toLowerCase()] ?? 'VALID';
}

export function verifyVPA(_: unknown, { verifyVPA: input }: VpaArguments) {
  const vpa = input?.vpa?.trim() ?? '';
  const status = statusOfVpa(vpa);
  return { vpa, status, customer_name: status === 'VALID' ? vpa.split('@')[0] : null };
}
