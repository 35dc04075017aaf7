/*
 * Draws the full-width tile for medicines: a ribbon and the seller on top, the title in the middle
 * and, outside the compact form, a strip with the line about health credits. The whole tile is one
 * touchable, so a press on any part of it calls onPress.
 */
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { CapsuleIcon } from '@/components/ui/icons/CapsuleIcon';
import { WalletHomeHC } from '@/components/ui/icons/WalletHomeHC';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { canShowHealthCredits } from '@/helpers/payments/healthCredits';
import { generateTestID } from '@/helpers/testId';
import { HealthCreditsShine } from './HealthCreditsShine';
import { DeliveryRibbon } from './ribbons';
import { getHealthCreditsLine, type MenuTile } from './tiles';
import { tileStyles } from './tileStyles';

type MedicineTileProps = {
  tile: MenuTile;
  isCompact: boolean;
  /**
   * Decides both the wording of the strip and, through canShowHealthCredits, whether the gleam
   * passes over it.
   */
  balance: number;
  isLoading: boolean;
  /**
   * When it is empty or missing, a bare View takes the place of the ribbon; with space-between the
   * seller would otherwise move to the left edge.
   */
  ribbonText?: string;
  onPress: () => void;
};

export function MedicineTile({
  tile,
  isCompact,
  balance,
  isLoading,
  ribbonText,
  onPress,
}: MedicineTileProps) {
  // The balance chooses the text: 30 reads "₹30 Health Credits Available", 29 reads "Get 100%
  // Genuine Medicines". The compact form works it out too but has no strip to show it.
  const credits = getHealthCreditsLine(balance, tile.subTitle, isLoading);
  return (
    <Touchable
      {...generateTestID(`button-${tile.title}`)}
      opacity={0.7}
      onPress={onPress}
      style={[tileStyles.tile, styles.tile, { minHeight: isCompact ? 70 : 100 }]}
    >
      <View style={styles.top}>
        {ribbonText ? <DeliveryRibbon text={ribbonText} /> : <View />}
        <Text {...generateTestID('through Velora Pharmacy')} style={styles.seller}>
          through <Text style={styles.sellerName}>Velora Pharmacy</Text>
        </Text>
      </View>
      <View style={[tileStyles.row, styles.main]}>
        <CapsuleIcon style={styles.icon} />
        <Text style={styles.title}>{tile.title}</Text>
        <ArrowRight style={tileStyles.arrow} />
      </View>
      {!isCompact && (
        <View style={[tileStyles.row, styles.strip, { backgroundColor: tile.stripColor }]}>
          <WalletHomeHC style={styles.stripIcon} />
          <Text style={[styles.credits, { color: tile.subTitleColor }]}>{credits}</Text>
          {canShowHealthCredits(balance) && <HealthCreditsShine />}
        </View>
      )}
    </Touchable>
  );
}

/**
 * The strip hides its overflow so that the bars of the gleam are cut off at its edges. Heights of
 * the tile and the strip are minimums, which lets them grow with enlarged text.
 */
const styles = StyleSheet.create({
  tile: { width: '100%' },
  top: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'flex-start' },
  seller: { ...fonts.IBMPlexSansRegular(10), marginTop: 5, marginRight: 12, color: colors.SHADE_GREY },
  sellerName: { ...fonts.IBMPlexSansSemiBold(10), color: colors.LIGHT_BLUE },
  main: { flex: 1, paddingHorizontal: 12, paddingVertical: 3 },
  icon: { width: 28, height: 28 },
  title: { ...fonts.IBMPlexSansSemiBold(16), flex: 1, color: colors.LIGHT_BLUE },
  strip: { minHeight: 26, overflow: 'hidden', paddingHorizontal: 12 },
  stripIcon: { width: 16, height: 16 },
  credits: fonts.IBMPlexSansSemiBold(12),
});
