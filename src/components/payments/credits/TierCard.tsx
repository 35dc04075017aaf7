import { StyleSheet, View } from 'react-native';
import { OneVelora } from '@/components/ui/icons/OneVelora';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

const tiers = {
  Silver: { ground: ['#dfe5ea', '#b4c0c9'], title: 'Silver Member' },
  Gold: { ground: ['#fbe6ae', '#e0b34c'], title: 'Gold Member' },
  Platinum: { ground: ['#eceaf2', '#b9b6cb'], title: 'Platinum Member' },
} as const;

const isTier = (tier?: string | null): tier is keyof typeof tiers => Object.hasOwn(tiers, tier ?? '');

export function TierCard({ name, tier }: { name?: string | null; tier?: string | null }) {
  const known = isTier(tier) ? tiers[tier] : undefined;
  return (
    <LinearGradientComponent
      colors={(known ?? tiers.Silver).ground}
      endOffset={{ x: 1, y: 1 }}
      style={styles.card}
    >
      <OneVelora resizeMode="contain" />
      <View>
        <Text {...generateTestID('memberName')} role="heading" aria-level={2} style={styles.name}>
          {name || 'User'}
        </Text>
        {known && (
          <Text {...generateTestID('memberTier')} style={styles.tier}>
            {known.title}
          </Text>
        )}
      </View>
    </LinearGradientComponent>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', minHeight: 175, padding: 20, borderRadius: 12 },
  name: { ...fonts.IBMPlexSansSemiBold(20), lineHeight: 28, color: colors.SHERPA_BLUE },
  tier: { ...fonts.IBMPlexSansMedium(14), lineHeight: 24, color: colors.SHERPA_BLUE },
});
