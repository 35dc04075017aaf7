/*
 * Draws one cart item below a patient as a checkbox row with its name, notice, price and tick. The
 * line holds no state: selection, price and notice come in with the row, and a press goes straight
 * to onPress, so the tick changes when the parent passes a changed row.
 */
import { StyleSheet, View } from 'react-native';
import type { ItemRow } from '@/helpers/labTests/itemNotices';
import { Check } from '@/components/ui/icons/Check';
import { TestInfoIcon } from '@/components/ui/icons/TestInfoIcon';
import { UnCheck } from '@/components/ui/icons/UnCheck';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';

type ItemLineProps = { row: ItemRow; isFirst: boolean; onPress: () => void };

export function ItemLine({ row, isFirst, onPress }: ItemLineProps) {
  // The price is shown as received and also read out. The spoken label joins it and the notice
  // with ". ", and an absent notice is filtered out, so no stray separator is left at the end.
  const { item, price, notice } = row;
  // Turns a missing flag into false, so that aria-checked gets a real boolean.
  const isSelected = Boolean(item.isSelected);
  const Box = isSelected ? Check : UnCheck;
  // The separator goes above each line but the first, which leaves none at the end of the list.
  // aria-disabled is set for an included item or one not for this patient, yet onPress is passed
  // in those cases too.
  return (
    <View>
      {!isFirst && <Separator />}
      <Touchable
        {...generateTestID(`button-item-${item.id}`)}
        accessibilityLabel={[`${ifKnown`${item.name}, `}${price}`, notice].filter(Boolean).join('. ')}
        role="checkbox"
        aria-checked={isSelected}
        aria-disabled={row.isIncluded || !row.isForPatient}
        onPress={onPress}
        style={styles.line}
      >
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {item.name}
          </Text>
          <InfoMessage
            content={notice}
            isCard={false}
            icon={<TestInfoIcon style={styles.info} />}
            containerStyle={styles.notice}
            textStyle={styles.noticeText}
          />
        </View>
        <Text style={styles.price}>{price}</Text>
        <Box style={styles.box} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  texts: { flex: 1, gap: 4 },
  name: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  notice: { alignItems: 'flex-start', padding: 4, borderRadius: 4 },
  noticeText: { fontSize: 11, opacity: 1 },
  info: { width: 14, height: 14, marginTop: 1 },
  price: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  box: { width: 20, height: 20 },
});
