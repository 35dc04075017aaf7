/**
 * Makes answers of the back end sparse, within what its schema allows: fields that are null, and in what has no schema
 * numbers that come as texts.
 */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import {
  buildSchema,
  getNamedType,
  isNonNullType,
  isObjectType,
  Kind,
  parse,
  type GraphQLNamedType,
  type SelectionSetNode,
} from 'graphql';
import type { Change } from './network.ts';

/** The share of fields that are changed, and among many of one kind the share of those. */
const FIELDS = 0.25;
const OF_MANY = 0.8;

/** Without these nobody comes to a screen. */
const signIn = /^(login|verifyLoginOtp|getCurrentPatients|getPatientByMobileNumber)$/;
const services = /^\/(services|dev|publish|signal|time|v2|v3)\b/;

const folder = 'backend/schema';
/**
 * The folder is relative, so the process must start in the project's root. The files are joined
 * before parsing, because types in one may refer to types in another.
 */
const schemaOf = (isIn: (name: string) => boolean) => {
  const texts = readdirSync(folder)
    .filter(isIn)
    .map((name) => readFileSync(`${folder}/${name}`, 'utf8'));
  return buildSchema(texts.join('\n'), { assumeValid: true });
};
const vaccination = schemaOf((name) => name === 'vaccination.graphql');
const main = schemaOf((name) => name !== 'vaccination.graphql');

type Fields = Record<string, unknown>;
const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

export function makeSparse(seed: number): Change {
  let count: number;
  // Hashes its arguments to a number from 0 up to, but not including, 1. The same seed and place
  // draw the same number in every run, so a failure can be repeated.
  const chance = (...of: unknown[]) => createHash('md5').update(of.join()).digest().readUInt32LE() / 2 ** 32;
  // The first draw ignores the count, so a place is either open to change or left alone throughout
  // a seed. The second differs from item to item: in an open place about 80 of 100 items change,
  // which makes 0.25 * 0.8 = 0.2 of fields on average.
  const isHit = (place: string) =>
    chance(seed, place) < FIELDS && chance(seed, place, (count += 1)) < OF_MANY;

  /** What has no schema. */
  function data(value: unknown, place: string): unknown {
    // JSON inside a text is changed like the rest and packed into a text again, so the reader
    // still gets the type it expects.
    if (typeof value === 'string' && /^\s*[[{]/.test(value))
      return JSON.stringify(data(JSON.parse(value), place));
    if (Array.isArray(value)) return value.map((item) => data(item, place));
    if (!isFields(value)) return value;
    const change = (name: string, field: unknown) => {
      if (!isHit(`${place}.${name}`)) return data(field, `${place}.${name}`);
      // This draw leaves out the place: under one seed a field name turns its numbers either into
      // texts wherever it is hit (12 becomes "12") or into null.
      return typeof field === 'number' && chance(seed, name) < 0.5 ? String(field) : null;
    };
    return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, change(name, field)]));
  }

  function selected(
    value: unknown,
    { selections }: SelectionSetNode,
    type: GraphQLNamedType,
    place: string,
  ): unknown {
    if (Array.isArray(value))
      return value.map((item) => selected(item, { kind: Kind.SELECTION_SET, selections }, type, place));
    // Nulls, scalars, and values whose declared type is an interface or union pass through
    // unchanged.
    if (!isFields(value) || !isObjectType(type)) return value;
    const changed = { ...value };
    for (const node of selections) {
      if (node.kind !== Kind.FIELD) continue;
      // The answer is keyed by alias, the schema by field name: for `first: name` the value is
      // read from `first` and the type from `name`.
      const name = node.alias?.value ?? node.name.value;
      const field = type.getFields()[node.name.value];
      if (!field || !(name in value)) continue;
      const inner = `${place}.${node.name.value}`;
      // A non-null field is not emptied itself, but what is selected inside it can still be.
      if (!isNonNullType(field.type) && isHit(inner)) changed[name] = null;
      else if (node.selectionSet)
        changed[name] = selected(value[name], node.selectionSet, getNamedType(field.type), inner);
      else if (getNamedType(field.type).name === 'JSON') changed[name] = data(value[name], inner);
    }
    return changed;
  }

  function answer(path: string, body: string, given: Fields) {
    const schema = path.includes('vaccination') ? vaccination : main;
    const [operation] = parse((JSON.parse(body) as { query: string }).query).definitions;
    if (operation?.kind !== Kind.OPERATION_DEFINITION) return given;
    const { selectionSet, operation: kind } = operation;
    if (selectionSet.selections.some((node) => node.kind === Kind.FIELD && signIn.test(node.name.value)))
      return given;
    return { ...given, data: selected(given.data, selectionSet, schema.getRootType(kind)!, kind) };
  }

  return ({ path, body }, text) => {
    if (services.test(path)) return text;
    // Starting again with each answer makes its changes independent of how many requests came
    // before.
    count = 0;
    const given = JSON.parse(text) as Fields;
    // Path segments with a digit become one name, so `/orders/17/items` and `/orders/18/items`
    // share the place `/orders/id/items` and its first draw.
    const changed = path.endsWith('/graphql')
      ? answer(path, body, given)
      : data(given, path.replace(/\/[\w-]*\d[\w-]*(?=\/|$)/g, '/id'));
    return JSON.stringify(changed);
  };
}
