/*
 * Builds the breadcrumb trail of a product page from the place the user came from.
 */
import { AppRoutes } from '@/common/routes';
import { goTo } from '@/helpers/goTo';
import { navigateToHome, navigateToScreenWithEmptyStack } from '@/helpers/navigation';

/**
 * A crumb without onPress is plain text, as for the product itself.
 */
type Crumb = { title: string; onPress?: () => void };

/**
 * Compared letter by letter, so a source spelled otherwise falls through to no middle crumb.
 */
const throughMedicines = [
  'partial search',
  'substitutes',
  'PDP All Substitutes',
  'cross selling products',
  'similar products',
  'notification',
  'banner',
  'buy again',
  'home page',
];

/**
 * Gives what stands between home and the product. From 'cart' the trail is Home, Cart, name; from
 * an unknown source just Home, name.
 */
function wayThrough(source: string): Crumb[] {
  if (throughMedicines.includes(source))
    return [{ title: 'Medicines', onPress: () => goTo({ name: AppRoutes.MEDICINES }) }];
  if (source === 'full search' || source === 'category or listing')
    return [
      { title: 'Medicines', onPress: () => navigateToScreenWithEmptyStack(AppRoutes.MEDICINES) },
      { title: 'Medicine Search' },
    ];
  if (source === 'cart')
    return [{ title: 'Cart', onPress: () => navigateToScreenWithEmptyStack(AppRoutes.PharmacyCart) }];
  return [];
}

/** The breadcrumbs above a product, beginning with home. */
export const breadcrumbsOf = (source: string, name: string): Crumb[] => [
  { title: 'Home', onPress: () => navigateToHome() },
  ...wayThrough(source),
  { title: name },
];
