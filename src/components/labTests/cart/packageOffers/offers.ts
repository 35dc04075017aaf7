import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import { goTogether } from '@/helpers/labTests/itemRules';
import type { GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS_BULK } from '@/graphql/documents/labTests/catalogue';
import type { ResultOf } from '@/graphql/graphql';
import { cartItemOf } from '@/helpers/labTests/items';
import { chargedPrice, diagnosticsDisplayPrice, isOnSale } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem, ItemId } from '@/helpers/labTests/types';

type Found = ResultOf<
  typeof GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS_BULK
>['getDiagnosticPackageRecommendationsBulk'];
type Bulk = NonNullable<NonNullable<NonNullable<Found>['packageRecommendationsBulk']>[number]>;
export type RecommendedPackage = NonNullable<NonNullable<Bulk['packageRecommendations']>[number]>;

/** What is recommended to one patient, the best first. */
export type PatientPackages = { patientId: string; packages: RecommendedPackage[] };

/** A package with those to whom it is recommended, and the tests of each that it takes the place of. */
export type PackageOffer = {
  data: RecommendedPackage;
  takers: { patientId: string; includedItemIds: readonly Maybe<number>[] }[];
};

type Carts = readonly DiagnosticsPatientCartItem[];

export const isSameId = (one: Maybe<ItemId>, other: Maybe<ItemId>) => Number(one) === Number(other);

export const offerTo = (patientId: string, data: RecommendedPackage): PackageOffer => ({
  data,
  takers: [{ patientId, includedItemIds: data.includedItemIds ?? [] }],
});

/**
 * What can be offered for the whole booking. Where each of the patients has recommendations, that is what all of
 * them have in common; else what is recommended to the first who has any.
 */
export function offersForAll(found: readonly PatientPackages[], patientCount: number): PackageOffer[] {
  const [first, ...others] = found.filter(({ packages }) => packages.length > 0);
  if (!first) return [];
  const offers = first.packages.map((data) => {
    const ofOthers = others.flatMap(({ patientId, packages }) => {
      const same = packages.find(({ itemId }) => isSameId(itemId, data.itemId));
      return same ? offerTo(patientId, same).takers : [];
    });
    return { data, takers: [...offerTo(first.patientId, data).takers, ...ofOthers] };
  });
  const isForAll = others.length + 1 === patientCount;
  return isForAll ? offers.filter(({ takers }) => takers.length === patientCount) : offers;
}

/** Whether a package can take the place of tests without standing beside another that it overlaps. */
export const canJoin = (data: RecommendedPackage, items: readonly DiagnosticsCartItem[]) =>
  isOnSale(data) &&
  items.every(
    (item) =>
      data.includedItemIds?.some((included) => isSameId(included, item.id)) ||
      goTogether(item, cartItemOf(data)),
  );

export const itemsOf = (carts: Carts, patientId: string) =>
  carts.find((cart) => cart.patientId === patientId)?.cartItems ?? [];

/** What the card of an offer is drawn from. Its tests are compared with those of the first who would take it. */
export function packageCard({ data, takers }: PackageOffer, carts: Carts, isMember: boolean) {
  const addToCartObject = cartItemOf(data);
  const replaced = takers.flatMap(({ patientId, includedItemIds }) =>
    itemsOf(carts, patientId).filter(
      ({ id, isSelected }) => isSelected && includedItemIds.some((included) => isSameId(included, id)),
    ),
  );
  const { priceToShow } = diagnosticsDisplayPrice(addToCartObject, isMember);
  const priceDiff = takers.length * priceToShow - sumBy(replaced, (item) => chargedPrice(item, isMember));
  return {
    data,
    addToCartObject,
    patientCount: takers.length,
    cartItems: itemsOf(carts, takers[0]?.patientId ?? '').filter(({ isSelected }) => isSelected),
    isOrvana: isMember,
    /** How much more the whole order costs with it. */
    priceDiff,
  };
}
