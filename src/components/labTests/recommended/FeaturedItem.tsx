/*
 * Looks up the item named by the offer's featured entry, prices it and shows it as a single card.
 * The entry brings the configured texts and pictures, while the priced item brings the name, the
 * price and what goes into the cart. Pressing the card opens the test's details. Pressing its
 * button adds the test to the cart, reports that, hides the home summary and moves on to the
 * choice of patients.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { diagnostics } from '@/config/strings/labTests';
import {
  DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE,
  DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE,
} from '@/config/tables/labTestWords';
import { diagnosticsDisplayPrice } from '@/helpers/labTests/prices';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { reportAdded } from '../cards/events';
import { cartItemFrom, countOn, itemsToShow, nameOf } from '../cards/model';
import type { Offer } from '../home/sections/useOffer';
import { useTestsHome } from '../home/useTestsHome';
import { useCartChanges } from '../useCartChanges';
import { pricedItemIn } from './model';
import { SingleItemCard } from './SingleItemCard';

const SOURCE = DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.HOME;
const SECTION = 'Home page item card';

/** The test that the operator puts forward where the user is, as long as it is sold there. */
export function FeaturedItem({ offer }: { offer: Offer }) {
  const { featured: entry, isMember } = offer;
  const navigation = useNavigation<Navigation>();
  const home = useTestsHome();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const changes = useCartChanges();
  // A missing or hidden entry is not looked up at all, which leaves item undefined.
  const item = entry?.isCardVisible ? pricedItemIn(offer.sections, entry.itemId) : undefined;
  // itemsToShow works on lists, so the item goes in alone, and an empty result means that it is
  // not to be shown. This return has to stay below the hooks, because React needs the same hooks
  // to run in every render.
  if (!entry || !item || !itemsToShow([item], true).length) return null;

  const cartItem = cartItemFrom(item, countOn(item, AppRoutes.Tests));
  const { priceToShow, slashedPrice } = diagnosticsDisplayPrice(cartItem, isMember);

  // The check for a missing item above does not narrow its type inside a hoisted function, hence
  // the assertion on item. Two or more inclusions are reported as PACKAGE; one, or no list at all,
  // as TEST.
  function book() {
    changes.add(cartItem);
    reportAdded(
      {
        item: item!,
        props: { source: SOURCE, sourceScreen: AppRoutes.Tests },
        sectionName: SECTION,
        baseItemIds: [cartItem.id],
        told: {
          itemType: (cartItem.inclusions?.length ?? 0) > 1 ? 'PACKAGE' : 'TEST',
          price: cartItem.price,
          priceToShow: cartItem.price,
        },
      },
      { patient, isMember: isDiagnosticOrvanaSubscription, city: home.cityName },
    );
    home.showSummary(false);
    navigation.navigate(AppRoutes.AddPatients, {
      movedFrom: DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE.HOMEPAGE,
    });
  }

  return (
    <SingleItemCard
      configContent={entry}
      itemName={nameOf(item)}
      price={priceToShow}
      slashedPrice={isMember ? slashedPrice : undefined}
      reportMsg={entry.textLine1 || offer.featuredReport || diagnostics.sameDayReports}
      onPressCard={() =>
        navigation.navigate(AppRoutes.TestDetails, {
          itemId: item.itemId ?? undefined,
          comingFrom: AppRoutes.Tests,
          source: SOURCE,
          section: SECTION,
        })
      }
      onPressBook={book}
    />
  );
}
