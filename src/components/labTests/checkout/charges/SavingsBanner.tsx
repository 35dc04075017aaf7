/*
 * Draws the box of savings below the bill from what savingsOf returns. Its props are that
 * function's own return type, so a change in the model shows up here as a type error. Nothing is
 * calculated or left out here: the rows arrive filtered and in their final order.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { CoinSavingsIcon } from '@/components/ui/icons/CoinSavingsIcon';
import { HealthCreditIcon } from '@/components/ui/icons/HealthCreditIcon';
import { OffersIconGreen } from '@/components/ui/icons/OffersIconGreen';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { exactRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { type SavingKind, type savingsOf } from './model';

/**
 * The Record type asks for an icon for each SavingKind, so a new kind doesn't compile until it has
 * one here.
 */
const icons: Record<SavingKind, ComponentType<{ style?: StyleProp<ImageStyle> }>> = {
  coupon: OffersIconGreen,
  membership: OrvanaLogo,
  cart: CoinSavingsIcon,
  cashback: HealthCreditIcon,
};

/** What the user saves with the order, and by what. */
export function SavingsBanner({ headline, rows }: NonNullable<ReturnType<typeof savingsOf>>) {
  // The headline can be empty. The !! turns that into false, as an empty string would otherwise
  // land in the View, and React Native wants strings inside a Text.
  return (
    <View style={styles.banner}>
      {!!headline && (
        <Text {...generateTestID('savings')} style={styles.headline}>
          {headline}
        </Text>
      )}
      {rows.map(({ kind, label, amount }) => {
        // JSX can't take an indexed lookup as a tag and reads lower-case names as built-in
        // elements, hence the capitalised variable.
        const Icon = icons[kind];
        // The kind is a fit key because savingsOf makes no more than one row of a kind.
        return (
          <View key={kind} style={styles.row}>
            <Icon style={styles.icon} />
            <Text style={[styles.text, styles.fill]}>{label}</Text>
            <Text {...generateTestID(`price-${label}`)} style={styles.text}>
              {exactRupees(amount)}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.WHITE,
  },
  headline: { ...fonts.IBMPlexSansBold(15), lineHeight: 22, color: colors.APP_GREEN },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 10,
  },
  fill: { flex: 1, minWidth: 80 },
  icon: { width: 30, height: 20 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
});
