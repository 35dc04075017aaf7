/*
 * Lists, adds, changes and deletes the addresses of the people on an account, and gives
 * demonstration accounts some to begin with. Requests first go through ownPerson or ownAddress,
 * which tie the identifier to whoever is signed in. They then change the account's array and its
 * objects in place, so the code counts on `addresses` returning the same array at each call.
 * Adding, deleting and choosing a default also look after the mark for the person's default
 * address.
 */
import { randomUUID } from 'node:crypto';
import { nameOf, perAccount, type Account, type Person } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { places } from '../maps/places.ts';

type Fields = {
  addressLine1: string | null;
  addressLine2: string | null;
  landmark: string | null;
  city: string | null;
  state: string | null;
  stateCode: string | null;
  zipcode: string;
  /** The number of whoever receives the parcel. */
  mobileNumber: string | null;
  name: string | null;
  addressType: 'HOME' | 'OFFICE' | 'OTHER';
  otherAddressType: string | null;
  latitude: number | null;
  longitude: number | null;
};

/**
 * What the server sets itself. fieldsOf drops these names from a caller's input, so an update
 * cannot move an address to another person.
 */
export type Address = Fields & {
  id: string;
  patientId: string;
  defaultAddress: boolean;
  createdDate: string;
  updatedDate: string;
};

/**
 * Also the list of names that fieldsOf accepts, so a field added here can be set by callers.
 * `zipcode` is left out because nothing can stand in for it.
 */
const empty: Omit<Fields, 'zipcode'> = {
  addressLine1: null,
  addressLine2: null,
  landmark: null,
  city: null,
  state: null,
  stateCode: null,
  mobileNumber: null,
  name: null,
  addressType: 'HOME',
  otherAddressType: null,
  latitude: null,
  longitude: null,
};

/**
 * Later spreads win: given fields replace the empty ones, and the identifier, owner and dates come
 * last so that no field can replace them.
 */
function newAddress(patientId: string, fields: Partial<Fields> & { zipcode: string }): Address {
  const now = new Date().toISOString();
  return {
    ...empty,
    ...fields,
    id: randomUUID(),
    patientId,
    defaultAddress: false,
    createdDate: now,
    updatedDate: now,
  };
}

function demoAddress(person: Person, area: string, fields: Partial<Fields>) {
  // The area must be in `places`; with an unknown one, find gives undefined and taking it apart
  // throws.
  const { pincode, ...place } = places.find((one) => one.area === area)!;
  // `fields` comes last so that a caller can overrule the place, as `unmapped` does with null for
  // the coordinates.
  return newAddress(person.id, {
    addressLine2: area,
    city: place.city,
    state: place.state,
    stateCode: place.stateCode,
    zipcode: pincode,
    latitude: place.latitude,
    longitude: place.longitude,
    mobileNumber: person.mobileNumber.slice(3),
    name: nameOf(person),
    ...fields,
  });
}

/** An address without a place on the map, as older versions of the application saved them. */
const unmapped = (person: Person) =>
  demoAddress(person, 'Opal Terrace', {
    addressLine1: 'House 12, Second Lane',
    addressType: 'OTHER',
    otherAddressType: 'Parents',
    latitude: null,
    longitude: null,
    stateCode: null,
  });

/** The first one is in a city where samples are collected, the other is not. */
const elsewhere = (person: Person) => [
  demoAddress(person, 'Cedar Bank', {
    addressLine1: 'Flat 7, Fern Court',
    addressType: 'OTHER',
    otherAddressType: 'Sister',
  }),
  demoAddress(person, 'Sandal Grove', {
    addressLine1: 'Villa 3, Weavers Lane',
    addressType: 'OTHER',
    otherAddressType: 'Holidays',
  }),
];

/**
 * Other kinds of account begin with an empty list. Everybody gets a default address in Sunbird
 * Hill, and ME an office too; in a 'member' account ME gets three more, 1 + 1 + 3 = 5.
 */
const addresses = perAccount(({ kind, people }: Account): Address[] => {
  if (kind !== 'member' && kind !== 'family') return [];
  return people.flatMap((person) => [
    {
      ...demoAddress(person, 'Sunbird Hill', {
        addressLine1: 'Flat 402, Lotus Residency, Mango Tree Street',
      }),
      defaultAddress: true,
    },
    ...(person.relation === 'ME'
      ? [
          demoAddress(person, 'Opal Terrace', {
            addressLine1: '5th floor, Cyber Heights',
            landmark: 'Opposite the metro station',
            addressType: 'OFFICE',
          }),
        ]
      : []),
    ...(person.relation === 'ME' && kind === 'member' ? [unmapped(person), ...elsewhere(person)] : []),
  ]);
});

/** An address of the signed-in account; refuses an identifier of anybody else's. */
export function ownAddress(context: Context, id: string | null | undefined): Address {
  const address = addresses(signedIn(context)).find((one) => one.id === id);
  // A missing, unknown or foreign identifier gets the same refusal, so the answer does not tell
  // which it was.
  if (!address) throw refuse('INVALID_PATIENT_ADDRESS_ID');
  return address;
}

/** Where a person of an account usually is. */
export const defaultAddressOf = (account: Account, patientId: string) =>
  addresses(account).find((one) => one.patientId === patientId && one.defaultAddress);

function makeDefault(account: Account, chosen: Address) {
  // Compares objects, not identifiers: `chosen` must come from the account's own array, as a copy
  // would leave the person without a default. Addresses of other people stay untouched.
  for (const address of addresses(account))
    if (address.patientId === chosen.patientId) address.defaultAddress = address === chosen;
}

function checked<Given extends { zipcode?: string | null }>(fields: Given) {
  // Six digits without a leading zero: '500081' passes, '050008' does not. A missing one passes,
  // since an update may leave it out.
  if (fields.zipcode && !/^[1-9]\d{5}$/.test(fields.zipcode)) throw refuse('INVALID_PINCODE');
  return fields;
}

/** Only what an address holds; a field that may not be empty stays as it was when nothing is given for it. */
function fieldsOf(given: Partial<Fields>): Partial<Fields> {
  const names = [...Object.keys(empty), 'zipcode'] as (keyof Fields)[];
  // With landmark '', zipcode '' and city undefined, only the landmark is kept: an empty text or
  // null clears an optional field, undefined leaves it alone.
  const kept = names.filter(
    (name) => given[name] !== undefined && (given[name] || (name !== 'zipcode' && name !== 'addressType')),
  );
  return Object.fromEntries(kept.map((name) => [name, given[name]]));
}

export const getPatientAddressList = (
  _: unknown,
  { patientId }: { patientId?: string | null },
  context: Context,
) => {
  const person = ownPerson(context, patientId);
  return { addressList: addresses(signedIn(context)).filter((one) => one.patientId === person.id) };
};

export function savePatientAddress(
  _: unknown,
  {
    PatientAddressInput: given,
  }: { PatientAddressInput: Partial<Fields> & { patientId: string; zipcode: string } },
  context: Context,
) {
  const person = ownPerson(context, given.patientId);
  const account = signedIn(context);
  checked(given);
  const address = newAddress(person.id, { ...fieldsOf(given), zipcode: given.zipcode });
  addresses(account).unshift(address);
  // The new address is already in the list but not yet marked, so it does not count itself. A
  // person's first address becomes the default this way.
  if (!addresses(account).some((one) => one.patientId === person.id && one.defaultAddress))
    address.defaultAddress = true;
  return { patientAddress: address };
}

export function updatePatientAddress(
  _: unknown,
  {
    UpdatePatientAddressInput: given,
  }: { UpdatePatientAddressInput: Partial<Fields> & { id: string; defaultAddress?: boolean | null } },
  context: Context,
) {
  const address = ownAddress(context, given.id);
  // `checked` runs before Object.assign, so a refused pincode leaves the address unchanged.
  Object.assign(address, fieldsOf(checked(given)), { updatedDate: new Date().toISOString() });
  // False is passed over; the mark moves only when another address is chosen.
  if (given.defaultAddress) makeDefault(signedIn(context), address);
  return { patientAddress: address };
}

export function deletePatientAddress(_: unknown, { id }: { id?: string | null }, context: Context) {
  const address = ownAddress(context, id);
  const all = addresses(signedIn(context));
  all.splice(all.indexOf(address), 1);
  // Searched after the removal, so the deleted address cannot be its own successor. The person's
  // first remaining one takes over the mark.
  const next = all.find((one) => one.patientId === address.patientId);
  if (address.defaultAddress && next) next.defaultAddress = true;
  return { status: true };
}

export function makeAdressAsDefault(
  _: unknown,
  { patientAddressId }: { patientAddressId: string },
  context: Context,
) {
  const address = ownAddress(context, patientAddressId);
  makeDefault(signedIn(context), address);
  return { patientAddress: address };
}
