/*
 * Shows a small card over a dimmed page when the location is missing or not served. The kind of
 * notice picks the words, while the parent decides what the button does. A press on the backdrop
 * or on the card itself closes the notice.
 */
import { StyleSheet } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { addressSelection } from '@/config/strings/location';
import { generateTestID } from '@/helpers/testId';
import type { Notice } from './useHomeState';

/**
 * The Record type makes the compiler ask for words here whenever a new kind of notice is added.
 */
const notices: Record<Notice, { heading: string; text: string; action: string }> = {
  noLocation: {
    heading: 'No location selected',
    text: 'Select your location',
    action: 'SELECT LOCATION',
  },
  notServiceable: {
    heading: addressSelection.unserviceableHeading,
    text: addressSelection.unserviceableText,
    action: 'CHANGE LOCATION',
  },
};

/**
 * The action does not close the notice by itself: onPress and onClose are called separately, so
 * the parent must clear the notice where that is wanted.
 */
type PlaceNoticeProps = { notice: Notice; onPress: () => void; onClose: () => void };

/** Says below the header what is wrong with the location, and leads to another. */
export function PlaceNotice({ notice, onPress, onClose }: PlaceNoticeProps) {
  const { heading, text, action } = notices[notice];
  // The inset is added to 72 so that the card keeps its distance from the header on phones with a
  // notch: an inset of 24 puts it at 96.
  const { top } = useWindowEdges();
  return (
    <Overlay darkness={0.3} name={heading} onClose={onClose} style={[styles.layer, { paddingTop: 72 + top }]}>
      <TouchArea testID="button-nonServiceable" onPress={onClose} style={styles.card}>
        <Text testID="noLocation" role="heading" aria-level={2} style={styles.heading}>
          {heading}
        </Text>
        <Text testID="selectLocation" style={styles.text}>
          {text}
        </Text>
        <Touchable {...generateTestID(action)} onPress={onPress} style={styles.button}>
          <Text style={styles.action}>{action}</Text>
        </Touchable>
      </TouchArea>
    </Overlay>
  );
}

/**
 * The layer aligns its content to the top, which lets the padding above set the card's height on
 * the screen.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-start' },
  card: { ...viewStyles.cardViewStyle, gap: 8, width: 280, padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  button: { alignSelf: 'flex-end', marginTop: 4 },
  action: { ...fonts.IBMPlexSansBold(13), lineHeight: 19, color: colors.SKY_BLUE },
});
