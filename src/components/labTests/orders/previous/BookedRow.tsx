/*
 * Draws one titled row of bookable test cards, with a link that opens the row's whole list on the
 * listing screen. The cards get a shortened list, the link the full one.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { ItemCard } from '../../cards/ItemCard';
import type { Row } from './usePreviousOrders';

/**
 * The link appears from the third item on, even if the row already shows them all: 2 items give no
 * link, 3 give one.
 */
const MOST_WITHOUT_LIST = 2;

type BookedRowProps = { row: Row };

export function BookedRow({ row }: BookedRowProps) {
  const { title, section, listName, items, most } = row;
  const navigation = useNavigation<Navigation>();
  const { paysMemberPrices } = useDiagnosticsCart();
  // Without `most`, `slice` runs to the end and keeps everything. With 14 items and a `most` of
  // 10, ten cards show and `openList` still passes all 14.
  const first = items.slice(0, most);
  const openList = () =>
    navigation.navigate(AppRoutes.TestListing, {
      data: items,
      movedFrom: AppRoutes.TestPreviousOrders,
      widgetName: listName,
    });
  return (
    <View>
      <SectionHeader
        leftText={title}
        leftTextLines={1}
        rightText={items.length > MOST_WITHOUT_LIST ? 'VIEW ALL' : undefined}
        onPressRightText={openList}
        style={{ borderBottomWidth: 0 }}
      />
      <ItemCard
        data={first}
        diagnosticWidgetData={first}
        isPriceAvailable
        isOrvanaSubscribed={paysMemberPrices}
        source={DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.LISTING}
        sourceScreen={AppRoutes.TestPreviousOrders}
        widgetHeading={section}
      />
    </View>
  );
}
