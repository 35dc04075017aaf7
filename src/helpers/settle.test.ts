import { createClient } from '@/graphql/client/adapter';
import { CANCEL_APPOINTMENT as change } from '@/graphql/documents/consultations/booking';
import { refusalOf, SaveError, settle } from './settle';

test.each([
  ['its own words', new SaveError('refused', 'This slot is taken.'), 'This slot is taken.'],
  ['a code', new SaveError('refused', 'GraphQL error: NO_SLOT', 'NO_SLOT'), ''],
  ['nothing', new SaveError('refused'), ''],
  ['a lost connection', new SaveError('unsure', 'Network request failed'), ''],
])('the user hears of a refusal with %s', (_, error, text) => {
  expect(refusalOf(error)).toBe(text);
});

const lost = { errors: [], transportFailure: new Error('gone') };
const refused = { errors: [{ message: 'ALREADY_DONE' }] };

test('a change counts as saved only where it is held, and as refused only where no earlier try can have arrived', async () => {
  const answers = [refused, lost, refused, refused];
  const client = createClient(async () => answers.shift()!);
  const outcomeWhen = (held: string) =>
    settle({
      send: async () => {
        await client.mutate({ mutation: change, variables: {} as never });
        return 'answered';
      },
      ask: async () => held,
      resultIn: (now) => (now === 'chosen' ? 'held' : undefined),
    }).catch((error: SaveError) => error.outcome);
  expect(await outcomeWhen('chosen')).toBe('refused');
  expect(await outcomeWhen('other')).toBe('unsure');
  expect(await outcomeWhen('chosen')).toBe('held');
  expect(await outcomeWhen('other')).toBe('refused');
});
