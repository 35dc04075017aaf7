/*
 * Shows the first few recommended tests as a row of cards under a title that leads to the full
 * listing. The listing is opened with the heading as its widget name and with the city, so it gets
 * no items from here.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import { ItemCard } from '../cards/ItemCard';
import { isPriced } from '../cards/model';
import type { TestItems } from '../cards/types';
import { SectionTitle } from '../home/sections/SectionTitle';

const MOST = 10;
const heading = diagnostics.homepagePastOrderRecommendations;

type RecommendationsProps = { items: TestItems; cityId?: string; isMember: boolean };

/** The user's own recommendations, in place of the section that editors have filled for everybody. */
export function Recommendations({ items, cityId, isMember }: RecommendationsProps) {
  const navigation = useNavigation<Navigation>();
  // The title depends on these items alone. Of 25 items the first ten are taken, and a price on
  // the eleventh does not bring up the title. Without a priced item, or with an empty list, the
  // title and its link to the listing are left out, while ItemCard is still rendered.
  const first = items.slice(0, MOST);
  return (
    <View>
      {first.some(isPriced) && (
        <SectionTitle
          title={heading}
          onViewAll={() =>
            navigation.navigate(AppRoutes.TestListing, {
              movedFrom: AppRoutes.Tests,
              cityId,
              widgetName: heading,
            })
          }
        />
      )}
      <ItemCard
        data={first}
        diagnosticWidgetData={first}
        isPriceAvailable
        isOrvanaSubscribed={isMember}
        source={DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.HOME}
        sourceScreen="Recommendations"
        widgetHeading={heading}
      />
    </View>
  );
}
