/*
 * Sends a query with a named fragment and one with an inline fragment to the running back end, and
 * expects the same refusal for both.
 */
import { settings } from '@/config/settings';

test.each([
  '{ getOrderStatusCategories { ...Words } } fragment Words on OrderStatusCategories { consult }',
  '{ getOrderStatusCategories { ... on OrderStatusCategories { consult } } }',
])('a request with a fragment is refused: %s', async (query) => {
  const answer = await fetch(`${settings.localBackend}/graphql`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query }),
  });
  expect(await answer.json()).toMatchObject({ errors: [{ message: 'Fragments are not understood here.' }] });
});
