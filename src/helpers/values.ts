import { Linking } from 'react-native';
import type { Maybe } from '@/common/maybe';

export const isNotNullOrUndefined = <Value>(value: Value): value is NonNullable<Value> => value != null;

export const getValuesArray = <Name>(list: readonly { name: Name }[]) => list.map(({ name }) => name);

/** The first elements of a list; all of them for -1 or without a number. */
export const dataToRenderWithMaxCount = <Item>(list: readonly Item[], most?: Maybe<number>) =>
  most == null || most === -1 ? [...list] : list.slice(0, most);

export const isFloat = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) && !Number.isInteger(value);

/** Two decimals where there are any. */
export function convertNumberToDecimal(value: Maybe<number | string>) {
  if (value === 0) return 0;
  if (!value) return '';
  return isFloat(value) ? (value as number).toFixed(2) : value;
}

export const capitalizeFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

const LONGEST_COUPON = 14;

/** A coupon code short enough for a card. */
export const compressCoupon = (code: string) =>
  code.length > LONGEST_COUPON ? `${code.slice(0, 5)}...${code.slice(-5)}` : code;

export const isHexColor = (text?: string | null) => /^#(?:[\da-f]{3}){1,2}$/i.test(text ?? '');

export const openMail = (address: string) => Linking.openURL(`mailto:${address}`);
