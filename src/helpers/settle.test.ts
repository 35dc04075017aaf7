import { createClient } from '@/graphql/client/adapter';
import { CANCEL_APPOINTMENT as change } from '@/graphql/documents/consultations/booking';
import { noResult, refusalOf, SaveError, settle } from './settle';

test.each([
  ['its own words', new SaveError('refused', 'This slot is taken.'), 'This slot is taken.'],
  ['a code', new SaveError('refused', 'GraphQL error: NO_SLOT', 'NO_SLOT'), ''],
  ['nothing', new SaveError('refused'), ''],
  ['a lost connection', new SaveError('unsure', 'Network request failed'), ''],
])('the user hears of a refusal with %s', (_, error, text) => {
  expect(refusalOf(error)).toBe(text);
});

test.each([
  ['nothing', undefined, 'unsure'],
  ['that all went well', true, 'unsure'],
  ['no', false, 'refused'],
  ['no, as a number', 0, 'refused'],
])('an answer without a result that says %s', (_, said, outcome) => {
  expect(noResult(said)).toMatchObject({ outcome });
});

const answered = { data: {}, errors: [] };
const lost = { errors: [], transportFailure: new Error('gone') };
const refused = { errors: [{ message: 'ALREADY_DONE' }] };

/** The same change under a name of its own: a try without an answer is remembered by it. */
const named = (value: string) =>
  ({
    ...change,
    definitions: change.definitions.map((one) => ({ ...one, name: { kind: 'Name', value } })),
  }) as typeof change;

test.each([
  ['answered', [answered], 'other', 'answered', false],
  ['refused, also where all stands as chosen', [refused], 'chosen', 'refused', false],
  ['lost and held', [lost], 'chosen', 'held', false],
  ['lost and not held', [lost], 'other', 'unsure', false],
  ['lost, and nobody can be asked', [lost], undefined, 'unsure', false],
  ['refused after a try that got through', [lost, refused], 'chosen', 'held', false],
  ['refused after a try that did not', [lost, refused], 'other', 'refused', false],
  ['refused, as others have ended it before', [refused], 'chosen', 'held', true],
  ['refused, and it has not ended', [refused], 'other', 'refused', true],
  ['refused, and nobody knows whether it has ended', [refused], undefined, 'refused', true],
])('what became of a change whose answer was %s', async (name, answers, held, outcome, isEnding) => {
  let last: unknown;
  for (const answer of answers) {
    const client = createClient(async () => answer);
    last = await settle({
      async send() {
        await client.mutate({ mutation: named(name), variables: {} as never });
        return 'answered';
      },
      ask: async () => held ?? Promise.reject(new Error('gone')),
      resultIn: (now) => (now === 'chosen' ? 'held' : undefined),
      isEnding,
    }).catch((error: SaveError) => error.outcome);
  }
  expect(last).toBe(outcome);
});
