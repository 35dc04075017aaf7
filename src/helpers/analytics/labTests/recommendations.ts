/*
 * Reports the tests and packages that were recommended to a user, either against the contents of
 * the cart or on the home. Both functions flatten the recommended items into ids and names and
 * pass a builder to `tell`. The event of the cart sets the proposal beside the original items and
 * their value, while that of the home gives counts.
 */
import type { Maybe } from '@/common/maybe';
import type { Profile } from '../people';
import { createPatientAttributes } from '../builders';
import { yesNo } from '../pharmacyCart';
import {
  addPatientListAttributes,
  idsOf,
  namesOf,
  tell,
  whenGiven,
  type About,
  type Items,
} from './attributes';

type Recommended = { itemId?: Maybe<string | number>; itemName?: Maybe<string> };

type Proposed = {
  /** A value of `DIAGNOSTIC_PACKAGE_RECOMMENDATION_ACTION_CT_SOURCE`. */
  action: string;
  /** A value of `DIAGNOSTIC_RECOMMENDATION_SOURCE`. */
  source: string;
  cartItems: Items;
  cartValue: number;
  patients: readonly Profile[];
  packages: readonly Recommended[];
  /**
   * Passed on as it is, so the caller has to put it into text beforehand.
   */
  details: string;
  rank?: number;
};

/** Packages were proposed to hold the tests of the cart. */
export function DiagnosticPackageRecommendationEvent(proposed: Proposed) {
  const { packages, cartItems, patients } = proposed;
  // Ids become text before they are listed, so 1 and 2 read '["1","2"]', while a single one is
  // sent as plain '1'. No packages at all give '[]'.
  const ids = packages.map(({ itemId }) => String(itemId));
  // Names are not converted: a missing one is null inside a list, but stays undefined when it is
  // the only one.
  const names = packages.map(({ itemName }) => itemName);
  const attributes = () => ({
    Action: proposed.action,
    Source: proposed.source,
    'Original cart itemIds': idsOf(cartItems),
    'Original cart itemNames': namesOf(cartItems),
    'Original cart itemCount': cartItems?.length ?? 0,
    'Original cart value': proposed.cartValue,
    'No of patients ': patients.length,
    'Recommended Package itemId': ids.length === 1 ? ids[0] : JSON.stringify(ids),
    'Recommended Package itemName': names.length === 1 ? names[0] : JSON.stringify(names),
    'Recommended Package details': proposed.details,
    ...addPatientListAttributes(patients),
    ...whenGiven({ 'Recommendation rank': proposed.rank }),
  });
  tell('Diagnostic package recommendations action', attributes, 'DiagnosticPackageRecommendationEvent');
}

type HomeRecommendations = About & {
  /**
   * Listed as JSON even when there is just one, and the ids keep their type, so a single id 1
   * reads '[1]' here.
   */
  recommendations: readonly Recommended[];
  /** How many items the home's first section has. */
  contentCount?: number;
};

/** The home proposed tests after those that were booked before. */
export const DiagnosticHomePageRecommendationsViewed = (view: HomeRecommendations) =>
  tell('Diagnostic home page recommendations viewed', () => ({
    ...createPatientAttributes(view.patient),
    'Recommendation ItemIds': JSON.stringify(view.recommendations.map(({ itemId }) => itemId)),
    'Recommendation ItemNames': JSON.stringify(view.recommendations.map(({ itemName }) => itemName)),
    drupalCount: view.contentCount ?? 0,
    apiCount: view.recommendations.length,
    'Orvana user': yesNo(view.isMember),
  }));
