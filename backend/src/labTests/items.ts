import { labPackages, labTests, withdrawnTest, type LabPackage, type LabTest } from '../../demo/labItems.ts';
import type { City } from './cities.ts';

/** A test or a package of tests. */
export type Item = LabTest | LabPackage;

export const items: Item[] = [...labPackages, ...labTests];
export const itemWith = (id: number) => items.find((item) => item.id === id);
/** What has a page: also what nobody can order any more. */
export const describedItem = (id: number) => (id === withdrawnTest.id ? withdrawnTest : itemWith(id));
export const isOffered = (item: Item, { lacks }: Pick<City, 'lacks'>) => !lacks.includes(item.id);
export const isPackage = (item: Item): item is LabPackage => 'tests' in item;
export const testsOf = (item: Item) =>
  isPackage(item) ? item.tests.map((id) => labTests.find((test) => test.id === id)!) : [item];

export const observations = (test: LabTest) =>
  test.parameters.map((name, at) => ({
    observationID: test.id * 100 + at,
    observationName: name.replace(/[:*]$/, ''),
    mandatoryValue: name.endsWith(':') ? null : name.endsWith('*') ? '0' : '1',
    isHeader: name.endsWith(':') ? 'Yes' : 'No',
    PrintOrder: at + 1,
  }));

export const parameterCount = (item: Item) =>
  testsOf(item).flatMap((test) => test.parameters.filter((name) => !name.endsWith(':'))).length;

/** How to prepare for one item, or for several at one visit; empty where nobody has to. */
export function preparation(...chosen: Item[]) {
  const tests = chosen.flatMap(testsOf);
  const advice = [
    tests.some((test) => test.fasting) ? 'Do not eat for 10 to 12 hours before, only drink water.' : '',
    tests.some((test) => test.sample === 'Urine') ? 'Collect the urine of the morning in the container.' : '',
  ];
  return advice.filter(Boolean).join(' ');
}

/** Opal Terrace: its samples reach the laboratory later. */
const FAR_OFF = '500081';

/** How long after the sample is taken the report is ready at the latest. */
export const reportHours = (item: Item, zipcode?: string | null) =>
  Math.max(...testsOf(item).map((test) => test.reportHours)) + (zipcode === FAR_OFF ? 3 : 0);
