/*
 * Sends one query through three clients: a signed-in one, one with a bad token and no renewal, and
 * one whose renewal brings the good token.
 */
import { signInForTests } from '../../../jest/signIn';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { veloraClientBuilder } from './client';

const ownProfiles = { query: GET_PATIENTS_MOBILE, variables: { mobileNumber: '+919712345611' } };

test('a signed-in user is answered, nobody else is', async () => {
  const { idToken, client } = await signInForTests('9712345611');
  const { data } = await client.query(ownProfiles);
  expect(data.getPatientByMobileNumber?.patients).toHaveLength(3);

  const stranger = veloraClientBuilder('not-a-token', async () => undefined);
  await expect(stranger.query(ownProfiles)).rejects.toThrow(/^GraphQL error: UNAUTHENTICATED$/);

  // Its first attempt is refused too, but the repeat with `idToken` must give the same data.
  const returning = veloraClientBuilder('not-a-token', async () => idToken);
  await expect(returning.query(ownProfiles)).resolves.toEqual({ data });
});
