/*
 * Asks in one bulk request which packages suit the patients, and keeps those that can join each
 * patient's cart. Patients whom the age check flags are left out before the request, and answers
 * without a patient or a fitting package are dropped after it, so a caller gets only patients with
 * at least one package. A failed request is not caught here and rejects the promise.
 */
import { getDiagnosticsPackageRecommendationsBulk } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { checkPatientAge } from '@/helpers/labTests/checks';
import { createIndividualPatientPayloadForPackageRecommendations } from '@/helpers/labTests/recommendations';
import type { DiagnosticsPatientCartItem, ItemId } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import { canJoin, itemsOf, type PatientPackages, type RecommendedPackage } from './offers';

type Asked = {
  carts: readonly DiagnosticsPatientCartItem[];
  family: readonly Patient[];
  isMember: boolean;
  cityId: ItemId;
};

/** What is recommended to each of the patients. Children are recommended nothing: they may have one test only. */
export async function loadPackages(client: VeloraClient, { carts, family, ...asked }: Asked) {
  const adults = carts.filter(({ patientId }) => !checkPatientAge(family.find(({ id }) => id === patientId)));
  // With nobody left to ask for, no request is sent.
  if (!adults.length) return [];
  const requests = createIndividualPatientPayloadForPackageRecommendations(adults, family, asked);
  const { data } = await getDiagnosticsPackageRecommendationsBulk(client, requests);
  const found = data.getDiagnosticPackageRecommendationsBulk?.packageRecommendationsBulk ?? [];
  return found.flatMap((one): PatientPackages[] => {
    // An unknown patient gives an empty list, and canJoin then depends on isOnSale alone.
    const items = itemsOf(carts, one?.patientId ?? '');
    const packages = (one?.packageRecommendations ?? []).filter(
      (item) => item !== null && canJoin(item, items),
    ) as RecommendedPackage[];
    return one?.patientId && packages.length ? [{ patientId: one.patientId, packages }] : [];
  });
}
