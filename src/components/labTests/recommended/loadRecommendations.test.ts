/*
 * Runs loadRecommendations through a signed-in client with two picks that carry their tests in
 * different fields, and checks what the cards and the cart then make of them.
 */
import { signInForTests } from '../../../../jest/signIn';
import { cartItemFrom, countOn } from '../cards/model';
import { loadRecommendations } from './loadRecommendations';

test('a package that is proposed to everybody keeps its tests, in whichever list they come', async () => {
  const mobileNumber = '8800000715';
  const { client } = await signInForTests(mobileNumber);
  const observations = [{ observationName: 'One' }, { observationName: 'Other' }];
  // Two tests with two observations each make four measured things, yet the count below has to be
  // 2, one for each test.
  const inclusionData = [101, 102].map((id) => ({ incItemId: id, incObservationData: observations }));
  const editorsPicks = [
    { itemId: 201, itemTitle: 'Check-up', inclusionData },
    { itemId: 202, itemTitle: 'Other check-up', inclusions: [103, 104] },
  ];
  const [item, other] = await loadRecommendations(client, { cityId: '9', mobileNumber, editorsPicks });
  const count = countOn(item!, 'Recommendations');
  expect(count).toBe(2);
  expect(cartItemFrom(item!, count).inclusions).toEqual([101, 102]);
  expect(cartItemFrom(other!, 2).inclusions).toEqual([103, 104]);
});
