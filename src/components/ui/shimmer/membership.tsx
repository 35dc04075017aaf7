/*
 * Draws placeholders for two membership cards, plus a box that holds just the logo. The logo and
 * the pair of gradient colours are shared, so the box and the loading card keep one look.
 */
import { StyleSheet, View } from 'react-native';
import { OrvanaLogo } from '../icons/OrvanaLogo';
import { LinearGradientComponent } from '../LinearGradientComponent';
import { colors } from '../theme';
import { Block } from './Block';
import { List, ListBlock } from './holders';

/**
 * The footer's top margin of -35 meets the 10 below the large block, so it starts 25 points above
 * that block's lower edge. Half of its 50 points therefore lie over the block.
 */
export const renderOneVeloraMembershipShimmer = () => (
  <List>
    <ListBlock height={175} />
    <Block height={50} width="70%" colors={[colors.LIGHT_GRAY, colors.WHITE]} style={styles.cardFooter} />
  </List>
);

const membershipColors = ['#FFEEDB', '#FFFCFA'] as const;
const membershipLogo = (
  <OrvanaLogo style={{ width: 46, height: 29, alignSelf: 'center' }} resizeMode="contain" />
);

/**
 * The logo and the lines take width in the proportion 2 to 3, whatever their contents measure.
 */
export const renderOrvanaShimmer = () => (
  <LinearGradientComponent colors={membershipColors} style={[styles.membership, { marginHorizontal: 16 }]}>
    <View style={{ flex: 0.2 }}>{membershipLogo}</View>
    <View style={{ flex: 0.3, gap: 8 }}>
      <Block height={10} width={150} radius={5} />
      <Block height={10} width={100} radius={5} />
    </View>
  </LinearGradientComponent>
);
export const renderOrvanaBox = () => (
  <LinearGradientComponent colors={membershipColors} style={styles.membership}>
    {membershipLogo}
  </LinearGradientComponent>
);

const styles = StyleSheet.create({
  cardFooter: { marginHorizontal: 50, marginTop: -35 },
  membership: {
    width: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    padding: 10,
    borderWidth: 0.5,
    borderRadius: 6,
    borderColor: colors.PEACH_CREAM,
  },
});
