/*
 * Shows one part of an order's costs as a section that folds. Open, it lists the items with
 * subtotal, collection charges and total; folded, it keeps a single row with the first item, the
 * number of others and the total. The sums are worked out on each render from the props, and the
 * fold is the only state.
 */
import { sumBy } from 'es-toolkit/math/sumBy';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { itemNameOf } from '@/components/shared/orders/labTests/order';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { exactRupees } from '@/helpers/money';
import { FoldRow } from '../timeline/FoldRow';
import { ItemHeads } from './ItemHeads';
import type { OrderLine } from './model';
import { PriceRow } from './PriceRow';
import { Section } from './Section';

type ChargesCardProps = { title: string; items: readonly OrderLine[]; collectionCharges: number };

/**
 * Window width below which the first name is cut shorter: 27 characters at 360, but 30 at 370
 * itself.
 */
const NARROW = 370;

/** What a part of the order costs: what was booked first, or what came to it later. */
export function ChargesCard({ title, items, collectionCharges }: ChargesCardProps) {
  const [isOpen, setIsOpen] = useState(true);
  const { width } = useWindowDimensions();
  // A price that is missing or not a number counts as 0, so one bad line can't turn the sum into
  // NaN. Prices of 500 and null with charges of 50 give a subtotal of 500 and a total of 550.
  const subtotal = sumBy([...items], ({ price }) => Number(price) || 0);
  const total = subtotal + collectionCharges;
  const firstName = items[0] ? itemNameOf(items[0]).slice(0, width < NARROW ? 27 : 30) : '';
  // Three items give "+ 2 more". An empty list is allowed and leaves both parts of the text blank.
  const others = items.length > 1 ? `+ ${items.length - 1} more` : '';
  return (
    <Section title={title}>
      <FoldRow
        testID="remainingItems"
        text={`${firstName} ${others}`}
        amount={isOpen ? undefined : exactRupees(total)}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <>
          <ItemHeads />
          {items.map((item) => (
            <View key={item.id}>
              <PriceRow label={itemNameOf(item)} amount={item.price ?? 0} />
              {item.itemObj?.inclusions && (
                <Text style={styles.note}>{`Inclusions : ${item.itemObj.inclusions.length}`}</Text>
              )}
            </View>
          ))}
          <Separator />
          <PriceRow label={common.subtotal} amount={subtotal} />
          <PriceRow label={diagnosticsCartPage.homeCollectionText} amount={collectionCharges} />
          <PriceRow label={common.totalText} amount={total} isTotal />
        </>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
