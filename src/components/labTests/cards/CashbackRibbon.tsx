/*
 * Draws the membership logo followed by up to two short texts, which wrap onto another line when
 * the ribbon is narrow.
 */
import { StyleSheet, View } from 'react-native';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type CashbackRibbonProps = { leftText?: string; cashbackText?: string; width?: number };

/** What membership brings with an item; its texts come from `createCashbackRibbonText`. */
export function CashbackRibbon({ leftText, cashbackText, width }: CashbackRibbonProps) {
  // Without either text the logo would stand alone, so nothing is drawn.
  if (!leftText && !cashbackText) return null;
  // The plus joins two texts: 'A' and 'B' read "A + B", while 'B' alone gets just a space before
  // it. Without a `width` the layout decides it.
  return (
    <View style={[styles.ribbon, { width }]}>
      <OrvanaLogo style={styles.logo} />
      {!!leftText && <Text style={styles.text}>{leftText}</Text>}
      {!!cashbackText && (
        <Text {...generateTestID('cashback')} style={styles.text}>
          {leftText ? '+ ' : ' '}
          {cashbackText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 3,
    paddingHorizontal: 4,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: colors.LIGHT_BLUE_BG,
  },
  logo: { width: 24, height: 14 },
  text: { ...fonts.IBMPlexSansMedium(11), lineHeight: 16, color: colors.SHERPA_BLUE },
});
