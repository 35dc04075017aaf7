/*
 * Shows a summary row for the tests changed in an order and, while it is open, one priced line for
 * each of them. The parent holds the open state.
 */
import { StyleSheet } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { plainRupees } from '@/helpers/money';
import { FoldRow } from './FoldRow';
import { changeOf, type ModifiedTest } from './model';
import { PricedLine } from './PricedLine';

type ModifiedTestsProps = { modified: readonly ModifiedTest[]; isOpen: boolean; onToggle: () => void };

/** What a change has brought into an order and taken out of it. */
export function ModifiedTests({ modified, isOpen, onToggle }: ModifiedTestsProps) {
  // The price may be undefined, and then the row has no amount; the check is explicit so that a
  // price of 0 is still formatted and passed on. The keys below join itemId and isRemoved, so a
  // test both removed and added gets two different keys.
  const { text, price } = changeOf(modified);
  return (
    <>
      <Separator />
      <FoldRow
        testID="itemsModified"
        text={text}
        amount={price === undefined ? undefined : plainRupees(price)}
        isOpen={isOpen}
        onPress={onToggle}
      />
      {isOpen &&
        modified.map((test) => (
          <PricedLine
            key={`${test.itemId} ${test.isRemoved}`}
            text={test.itemName}
            amount={plainRupees(test.price)}
          >
            {test.isRemoved && <Text style={styles.tag}>REMOVED</Text>}
          </PricedLine>
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  tag: {
    ...fonts.IBMPlexSansBold(9),
    lineHeight: 14,
    paddingHorizontal: 6,
    borderRadius: 4,
    color: colors.FAILURE_STATUS_TEXT,
    backgroundColor: colors.FAILURE_STATUS_BGK,
  },
});
