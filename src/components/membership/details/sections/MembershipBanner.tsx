/*
 * Picks the banner at the top of a membership's page from the plan's name. Names in the partner
 * table get a ready-made picture, the Orvana plan gets a photo with a line of text, and other
 * names get nothing. Expiry and savings affect the Orvana text alone.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { VaraBannerGold } from '@/components/ui/icons/VaraBannerGold';
import { VaraBannerPlatinum } from '@/components/ui/icons/VaraBannerPlatinum';
import { VaraBannerSilver } from '@/components/ui/icons/VaraBannerSilver';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { BASE_CDN_URL } from '@/config/AppConfig';
import { Vara_values } from '@/config/strings/bankMembership';
import { Orvana } from '@/config/strings/membership';
import { spacedRupees } from '@/helpers/money';
import { useAppCommonData } from '@/providers/AppCommonData';

// On a narrow phone the right edge is cut off, not the words at the left.
const look = { resizeMode: 'cover', style: { width: '100%', minWidth: 375, height: 200 } } as const;

/**
 * The elements are created once, when the module loads, and reused on each render. The value type
 * includes undefined because a plan's name need not be in the table.
 */
const partnerBanners: Record<string, ReactElement | undefined> = {
  [Vara_values.SILVER_PLAN]: <VaraBannerSilver {...look} />,
  [Vara_values.GOLD_PLAN]: <VaraBannerGold {...look} />,
  [Vara_values.PLATINUM_PLAN]: <VaraBannerPlatinum {...look} />,
};

/** The least savings, in rupees, of which a former member is told. */
const WORTH_TELLING = 500;

type MembershipBannerProps = { membershipType: string; isExpired: boolean };

export function MembershipBanner({ membershipType, isExpired }: MembershipBannerProps) {
  // Must stay above the early returns: React needs the same hooks to run on each render, whatever
  // the membership type.
  const { totalOrvanaSavings } = useAppCommonData();
  const partnerBanner = partnerBanners[membershipType];
  if (partnerBanner) return partnerBanner;
  if (membershipType !== Orvana.planName) return null;

  // Savings that haven't arrived count as 0, which leads to the default text.
  const saved = totalOrvanaSavings?.totalSavings ?? 0;
  // Both conditions must hold. An expired member with savings of 501 is told the sum, one with
  // exactly 500 gets the default text, and so does a running member with 2000.
  const text =
    isExpired && saved > WORTH_TELLING
      ? `You saved “${spacedRupees(saved)}” as a orvana member.`
      : Orvana.orvanaBannerDefaultText;
  return (
    <View style={styles.banner}>
      <CachedImage
        source={{ uri: `${BASE_CDN_URL}/images/orvana/orvana-landing-banner.jpg` }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The background colour shows until the photo, which fills the banner, is drawn. The text takes
 * 60% of the width, 216 of 360, but not less than 160.
 */
const styles = StyleSheet.create({
  banner: { justifyContent: 'center', height: 165, backgroundColor: colors.TURQUOISE_LIGHT_BLUE },
  text: {
    ...fonts.IBMPlexSansBold(16),
    width: '60%',
    minWidth: 160,
    paddingLeft: 20,
    lineHeight: 23,
    textTransform: 'uppercase',
    color: colors.WHITE,
  },
});
