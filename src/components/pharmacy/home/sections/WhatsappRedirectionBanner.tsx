/*
 * Draws a card on a colour gradient that invites the user to order by chat, with the message and
 * the number taken from the configuration. The whole card is one touch target that calls
 * `orderByWhatsapp`; the number's yellow box looks like a button but has no handler of its own.
 */
import { StyleSheet, View } from 'react-native';
import { VeloraPharmacyIcon } from '@/components/ui/icons/VeloraPharmacyIcon';
import { WhatsAppBannerDoctorIcon } from '@/components/ui/icons/WhatsAppBannerDoctorIcon';
import { WhatsAppWhiteIcon } from '@/components/ui/icons/WhatsAppWhiteIcon';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';
import { orderByWhatsapp } from '../whatsapp';

/**
 * Kept outside the component so that every render passes the same array; `as const` keeps its type
 * a pair of colours instead of a list of any length.
 */
const ground = ['#FFF6DE', '#FFDDD6'] as const;

/** Invites to order by a chat message. */
export function WhatsappRedirectionBanner() {
  // Both values come from the same configuration entry that `WhatsAppBanner` asks for the banner's
  // visibility.
  const { bannerMessage, whatsappNumber } = useConfiguration().WHATSAPP_TO_ORDER;
  // The prefix +91 is part of the text, so `whatsappNumber` has to come without a country code or
  // it would be shown twice. The message is cut after three lines and the number after one,
  // because the card cannot grow.
  return (
    <Touchable {...generateTestID('button-whatsappBanner')} onPress={orderByWhatsapp} style={styles.banner}>
      <LinearGradientComponent colors={ground} style={styles.ground}>
        <View style={styles.row}>
          <Text style={styles.title}>
            Yay! Now you can<Text style={styles.highlight}> Whatsapp</Text> to Order
          </Text>
          <VeloraPharmacyIcon resizeMode="contain" style={styles.brand} />
        </View>
        <View style={[styles.row, styles.body]}>
          <View style={styles.texts}>
            <Text numberOfLines={3} style={styles.message}>
              {bannerMessage}
            </Text>
            <View style={[styles.row, styles.number]}>
              <Text numberOfLines={1} style={styles.numberText}>
                Whatsapp @ +91 -{whatsappNumber}{' '}
              </Text>
              <WhatsAppWhiteIcon />
            </View>
          </View>
          <WhatsAppBannerDoctorIcon resizeMode="contain" style={styles.doctor} />
        </View>
      </LinearGradientComponent>
    </Touchable>
  );
}

/**
 * The height is fixed, so the parts have to fit: 137 less the top padding of 8 and a title row of
 * 28 leaves 101. The text column needs at most 94 (three lines of 16, a gap of 8 and the box of
 * 38) and the doctor 92. `overflow: 'hidden'` clips the gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: { height: 137, marginHorizontal: 16, marginBottom: 20, borderRadius: 10, overflow: 'hidden' },
  ground: { flex: 1, paddingTop: 8, paddingHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...fonts.IBMPlexSansBold(15), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  highlight: { color: colors.APP_YELLOW },
  brand: { width: 36, height: 28 },
  body: { flex: 1, gap: 8 },
  texts: { flexShrink: 1, gap: 8 },
  message: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, color: colors.SHERPA_BLUE },
  number: {
    justifyContent: 'center',
    gap: 2,
    width: 220,
    height: 38,
    borderRadius: 6,
    backgroundColor: colors.APP_YELLOW,
  },
  numberText: { ...fonts.IBMPlexSansBold(12), flexShrink: 1, color: colors.WHITE },
  doctor: { width: 84, height: 92, alignSelf: 'flex-end' },
});
