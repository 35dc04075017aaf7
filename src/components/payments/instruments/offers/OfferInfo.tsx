/*
 * Lays out one offer with its logo, title, description and a bulleted list of terms, to be shown
 * inside the global alert. The terms arrive as one string and are cut into items while rendering.
 * The button closes the alert through the UI elements context, so this must be rendered below its
 * provider.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Offer } from '@/components/shared/payment/types';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { OfferLogo } from './OfferLogo';

/**
 * Cuts at a hyphen followed by a blank and drops empty pieces. '- From ₹500\n- Once' gives an
 * empty piece, 'From ₹500' and 'Once', so two items remain. Text without that mark stays one item,
 * and null gives none.
 */
const itemsOf = (terms: string | null | undefined) =>
  (terms ?? '')
    .split('- ')
    .map((item) => item.trim())
    .filter(Boolean);

type OfferInfoProps = { offer: Offer };

/** An offer and its terms, for the global alert. */
export function OfferInfo({ offer }: OfferInfoProps) {
  const { hideVelAlert } = useUIElements();
  // The hook follows changes of window size, so the limit holds after a rotation. At a height of
  // 800 the area grows to 560 at most and scrolls beyond that.
  const { height } = useWindowDimensions();
  // The empty object keeps an offer without a description from throwing here.
  const { title, description, tnc, sponsored_by } = offer.offer_description ?? {};
  return (
    <ScrollView
      bounces={false}
      style={[styles.area, { maxHeight: height * 0.7 }]}
      contentContainerStyle={styles.page}
    >
      <View style={styles.head}>
        <OfferLogo sponsor={sponsored_by} size={32} />
        <View style={styles.texts}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.text}>{description}</Text>
        </View>
      </View>
      <Text role="heading" aria-level={3} style={styles.heading}>
        Terms and Conditions
      </Text>
      {itemsOf(tnc).map((item) => (
        <View key={item} style={styles.item}>
          <Text style={styles.text}>•</Text>
          <Text style={[styles.text, styles.term]}>{item}</Text>
        </View>
      ))}
      <Button title="OK, GOT IT" onPress={hideVelAlert} style={styles.button} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 0 },
  page: { gap: 8, padding: 20, paddingBottom: 4 },
  head: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  heading: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, marginTop: 8, color: colors.SHERPA_BLUE },
  item: { flexDirection: 'row', gap: 8 },
  term: { flex: 1 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.TEXT_LIGHT_BLUE },
  button: { marginTop: 12 },
});
