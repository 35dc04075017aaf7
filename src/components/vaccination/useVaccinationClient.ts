import { buildVaccineGraphQLClient } from '@/graphql/client/vaccinationClient';
import { useAuth } from '@/providers/Auth';

/** Builds a client for each question, as none of them renews its token. */
export function useVaccinationClient() {
  const { returnAuthToken } = useAuth();
  return async () => buildVaccineGraphQLClient((await returnAuthToken()) ?? '');
}
