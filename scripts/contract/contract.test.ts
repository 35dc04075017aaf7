/*
 * Rebuilds the generated passages of the contract from the code and fails when the file on disk
 * differs from the result. A marker in the Markdown gives a kind and a name, which choose a table,
 * a recorded example or quoted declarations. The filled text passes through Prettier before the
 * comparison. A second test checks that service names found in `src/platform` occur in the same
 * text.
 */
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { REFUND_STATUS, REFUND_STATUSES, SubscriptionStatus } from '@/graphql/enums/payments';
import { filesIn, textOf } from './code';
import { examples } from './examples';
import { pushMessages } from './pushMessages';
import { refusals } from './refusals';
import { remoteSettings } from './remoteSettings';
import { services } from './services';

const file = 'backend/CONTRACT.md';
const contract = readFileSync(file, 'utf8');

const code = (text: string) => `\`${text}\``;
const codes = (texts: string[]) => texts.map(code).join(', ');
/**
 * An empty list leaves the name without a colon: two texts X and Y give "- name: `X`, `Y`", none
 * gives "- name".
 */
const item = (name: string, texts: string[]) => `- ${name}${texts.length ? `: ${codes(texts)}` : ''}`;

const tables: Record<string, () => string[]> = {
  services: () =>
    services().flatMap(({ names, calls }) => [
      `- ${codes(names)}`,
      ...calls.map((call) => `  - ${code(call)}`),
    ]),
  'push messages': () => pushMessages().map(({ type, members }) => item(code(type), members)),
  'remote settings': () =>
    remoteSettings().map(({ name, elsewhere, form, value }) =>
      item(`${codes([name, ...elsewhere])} (${form})`, value === undefined ? [] : [value]),
    ),
  statuses: () => [
    item('`refundStatus`', Object.values({ ...REFUND_STATUS, ...REFUND_STATUSES })),
    item(
      '`status` of a membership',
      Object.values(SubscriptionStatus).map((status) => status.toLowerCase()),
    ),
  ],
  refusals: () => refusals().map(({ name, codes: words }) => item(code(name), words)),
};

test('backend/CONTRACT.md says what the code does: `npm run contract` writes it anew', async () => {
  const parts: Record<string, (name: string) => string> = {
    table: (name) => tables[name]!().join('\n'),
    example: await examples(),
    // The first word is the path and the rest are names declared in that file, quoted in the order
    // given.
    code(place) {
      const [path = '', ...names] = place.split(' ');
      return ['```ts', ...names.map((name) => textOf(path, name)), '```'].join('\n');
    },
  };
  // The lazy middle stops at the nearest end marker, so one passage cannot swallow the next. Both
  // markers are put back, or the next run would find nothing to fill.
  const filled = contract.replace(
    /(<!-- (\w+): (.+) -->)[^]*?(<!-- end -->)/g,
    (_, start: string, kind: string, name: string, end: string) =>
      [start, parts[kind]!(name), end].join('\n\n'),
  );
  const formatter = ['node_modules/prettier/bin/prettier.cjs', '--stdin-filepath', file];
  const written = execFileSync(process.execPath, formatter, { input: filled, encoding: 'utf8' });
  // Writing must come before the check, which reads the file again because `contract` still holds
  // the old text.
  if (process.env.WRITE_CONTRACT) writeFileSync(file, written);
  expect(readFileSync(file, 'utf8')).toBe(written);
});

test('each service below the address of the back end is told of', () => {
  const asked = filesIn('src/platform').flatMap((path) =>
    Array.from(
      readFileSync(path, 'utf8').matchAll(/(?:callService(?:<.*>)?|serviceAddress)\('([^']+)'/g),
      ([, name]) => `/services/${name}`,
    ),
  );
  // Without this, a pattern that no longer matches would give an empty list and pass the next
  // check.
  expect(asked.length).toBeGreaterThan(5);
  // The closing backtick keeps a longer path from counting for a shorter one that it begins with.
  expect(asked.filter((path) => !contract.includes(`${path}\``))).toEqual([]);
});
