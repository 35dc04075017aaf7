/*
 * Draws the membership card: a background that depends on the tier, with the member's name and
 * tier title on top. One table gives both the background and the title, and a type guard decides
 * whether a tier may be looked up in it.
 */
import { StyleSheet, View } from 'react-native';
import { OneVelora } from '@/components/ui/icons/OneVelora';
import { OneVeloraGold } from '@/components/ui/icons/OneVeloraGold';
import { OneVeloraPlatinum } from '@/components/ui/icons/OneVeloraPlatinum';
import { OneVeloraSilver } from '@/components/ui/icons/OneVeloraSilver';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/**
 * The keys must equal the tier as it arrives, letter case included: 'Gold' is found, 'gold' is
 * not.
 */
const tiers = {
  Silver: { Ground: OneVeloraSilver, title: 'Silver Member' },
  Gold: { Ground: OneVeloraGold, title: 'Gold Member' },
  Platinum: { Ground: OneVeloraPlatinum, title: 'Platinum Member' },
};

/**
 * Own keys alone count, so a name that each object inherits, such as 'toString', does not pass for
 * a tier.
 */
const isTier = (tier?: string | null): tier is keyof typeof tiers => Object.hasOwn(tiers, tier ?? '');

export function TierCard({ name, tier }: { name?: string | null; tier?: string | null }) {
  const known = isTier(tier) ? tiers[tier] : undefined;
  // An unknown tier borrows the Silver background but gets no title, because the title is drawn
  // from the entry that was really found.
  const { Ground } = known ?? tiers.Silver;
  return (
    <View style={styles.card}>
      <Ground resizeMode="cover" style={styles.ground} />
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
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    minHeight: 175,
    padding: 20,
    borderRadius: 12,
    overflow: 'hidden',
  },
  ground: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  name: { ...fonts.IBMPlexSansSemiBold(20), lineHeight: 28, color: colors.SHERPA_BLUE },
  tier: { ...fonts.IBMPlexSansMedium(14), lineHeight: 24, color: colors.SHERPA_BLUE },
});
