/*
 * Lists the fields of an address with their texts, limits and rules for typing. `accepts` judges a
 * whole text after each change, so it has to let through what is half typed, the empty text
 * included; whether a value is complete is decided elsewhere.
 */
import type { TextInputProps } from 'react-native';
import { AppConfig } from '@/config/AppConfig';

const limits = () => AppConfig.Configuration.ADDRESS_FIELDS_MAX_LENGTH;

/**
 * The patterns must not carry the `g` flag, since `test` would then remember its position between
 * calls.
 */
const matches = (pattern: RegExp) => (text: string) => pattern.test(text);
/**
 * Starts with a letter or digit: "4/2, A-Wing." passes, " 4" and "4 & 5" do not.
 */
const addressLine = matches(/^(?:[A-Za-z0-9][A-Za-z0-9\s/,.-]*)?$/);
const notBlank = matches(/^(?! )/);

export type Field = {
  label?: string;
  placeholder: string;
  /** Remote settings can change it while the application runs. */
  limit?: () => number;
  hasCounter?: boolean;
  keyboardType?: TextInputProps['keyboardType'];
  /** A change to any other text is refused. */
  accepts: (text: string) => boolean;
};

/**
 * `satisfies` checks the entries yet keeps their names, from which `FieldName` is made.
 */
export const fields = {
  addressLine1: {
    label: '*House Number & Apartment/Society',
    placeholder: 'Enter House & Society Details',
    limit: () => limits().ADDRESS_LINE_1,
    hasCounter: true,
    accepts: addressLine,
  },
  addressLine2: {
    label: '*Area Details',
    placeholder: 'Enter Area Details',
    limit: () => limits().ADDRESS_LINE_2,
    hasCounter: true,
    accepts: addressLine,
  },
  zipcode: {
    label: '*Pincode',
    placeholder: 'Enter pin code',
    limit: () => 6,
    keyboardType: 'numeric',
    accepts: matches(/^(?:[1-9]\d*)?$/),
  },
  city: {
    label: '*City',
    placeholder: 'City',
    limit: () => 100,
    accepts: matches(/^(?![ .,])[A-Za-z0-9.,\s]*$/),
  },
  landmark: {
    label: 'LandMark',
    placeholder: 'Enter LandMark',
    limit: () => limits().LANDMARK,
    hasCounter: true,
    accepts: notBlank,
  },
  state: {
    label: '*State',
    placeholder: 'State',
    limit: () => 100,
    accepts: matches(/^(?![ .])[A-Za-z0-9.\s]*$/),
  },
  otherAddressType: {
    placeholder: 'Enter address type',
    accepts: matches(/^(?![ .])[A-Za-z0-9.\s]*$/),
  },
  name: { placeholder: 'Full Name', accepts: notBlank },
  mobileNumber: {
    placeholder: 'Mobile Number',
    limit: () => 13,
    keyboardType: 'numeric',
    accepts: matches(/^\d*$/),
  },
} satisfies Record<string, Field>;

export type FieldName = keyof typeof fields;
/**
 * Typed as `Field`, so that optional properties can be read for any name.
 */
export const fieldOf = (name: FieldName): Field => fields[name];
