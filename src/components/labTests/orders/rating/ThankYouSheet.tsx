/*
 * Thanks the user in a sheet over the rating form, with the message about credits from the
 * configuration. It sends nothing and keeps no state: the ratings are saved by the time RatingForm
 * mounts it, and the cross, the button and the overlay itself all end in the same onClose, which
 * leaves the page.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { WhiteCross } from '@/components/ui/icons/WhiteCross';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { AppConfig } from '@/config/AppConfig';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import { greyVeil } from '../ratingRequest/greyVeil';

/** Thanks for a rating, which earns health credits. */
export function ThankYouSheet({ onClose }: { onClose: () => void }) {
  // Goes to the content alone, so the space at the bottom edge lies below the button and the band
  // keeps its even padding.
  const { bottom } = useWindowEdges();
  return (
    <Overlay
      name={diagnosticsOrders.thankyouMsg}
      onClose={onClose}
      ignoresTaps
      animationType="slide"
      style={greyVeil}
    >
      <View style={styles.sheet}>
        <View style={styles.band}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {diagnosticsOrders.thankyouMsg}
          </Text>
          <Touchable {...generateTestID('button-whiteCross')} accessibilityLabel="Close" onPress={onClose}>
            <WhiteCross />
          </Touchable>
        </View>
        <View style={[styles.content, { paddingBottom: 16 + bottom }]}>
          <Text style={styles.text}>
            {AppConfig.Configuration.DIAGNOSTICS_HC_MESSAGE_FEEDBACK.messageOnSubmit}
          </Text>
          <Button title="OK" onPress={onClose} />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The padding is set on the band and the content, which lets the green run to the edges of the
 * sheet. Hiding the overflow cuts the band to the sheet's outline.
 */
const styles = StyleSheet.create({
  sheet: {
    ...viewStyles.sheet,
    overflow: 'hidden',
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    backgroundColor: colors.APP_GREEN,
  },
  title: { ...fonts.IBMPlexSansSemiBold(15), flexShrink: 1, lineHeight: 22, color: colors.WHITE },
  content: { gap: 20, padding: 16 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
