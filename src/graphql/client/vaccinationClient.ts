import { addressOf, settings } from '@/config/settings';
import { createClient, type VeloraClient } from './adapter';
import { createHttpLink } from './httpLink';
import { authorization } from './MultiAPILink';

/** The client of the vaccination back end, which knows neither the signed header nor a second attempt. */
export function buildVaccineGraphQLClient(authToken: string): VeloraClient {
  // Two slashes: that is where it answers.
  const link = createHttpLink(`${addressOf(settings.hosts.vaccination)}//graphql`);
  return createClient((operation, headers) =>
    link(operation, { ...headers, Authorization: authorization(authToken) }),
  );
}
