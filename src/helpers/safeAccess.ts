export { getUuidV4 } from '@/common/uuid';

type Key = string | number;
type Dynamic = Record<Key, unknown> | null | undefined;

/** The value at a path, as back-end answers allow: null at the end stays null, null on the way gives undefined. */
export function g<Root, A extends keyof NonNullable<Root>>(
  root: Root,
  a: A,
): NonNullable<Root>[A] | undefined;
export function g(root: unknown, ...path: Key[]): any; // eslint-disable-line typescript/no-explicit-any -- answers have no fixed form
export function g(root: unknown, ...path: Key[]): unknown {
  if (!root) return root;
  return path.reduce<unknown>((value, key) => (value == null ? undefined : (value as Dynamic)?.[key]), root);
}

const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  Object.prototype.toString.call(value) === '[object Object]' &&
  [Object.prototype, null].includes(Object.getPrototypeOf(value));

export const isEmptyObject = (value: unknown) => isPlainRecord(value) && Object.keys(value).length === 0;

function removeFields<Data extends object>(record: Data, unwanted: (value: unknown) => boolean): Data {
  const fields = record as Record<string, unknown>;
  for (const key of Object.keys(fields)) if (unwanted(fields[key])) delete fields[key];
  return record;
}

/** Changes the record it is given. */
export const removeNullFromObj = <Data extends object>(record: Data) =>
  removeFields(record, (value) => value == null);

/** Changes the record it is given: empty texts go too. */
export const removeObjectNullUndefinedProperties = <Data extends object>(record: Data) =>
  removeFields(record, (value) => value == null || value === '');

export function removeObjectProperty<Data extends object>(record: Data, keys: string | string[]) {
  const gone = [keys].flat();
  return Object.fromEntries(Object.entries(record).filter(([key]) => !gone.includes(key))) as Partial<Data>;
}

export const validateStringNotToUndefined = <Value>(value: Value) => value || '';
