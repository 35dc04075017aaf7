/*
 * Tells the user that nobody delivers to the place of the cart and offers to choose another.
 * UnservedNote takes the pincode from the store and mounts the note only if that is unserved; the
 * button then opens the chooser that useDeliveryPlace provides.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { News } from '@/components/ui/News';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { placeOfCart } from '../places/placeOfCart';
import { useDeliveryPlace } from '../places/useDeliveryPlace';
import { NOT_SERVED, useIsUnserved } from '../places/useIsUnserved';

/** Says why every product of a list is out of stock where nobody delivers. */
export const UnservedNote = () => (useIsUnserved(useSelector(placeOfCart).pincode) ? <Note /> : null);

/**
 * A component of its own because hooks can't be called conditionally: this way useDeliveryPlace
 * runs only while the note is on screen.
 */
function Note() {
  const { openChooser } = useDeliveryPlace();
  // One constant feeds both `says` and the visible text, so the two can't drift apart.
  return (
    <News role="status" says={NOT_SERVED} style={styles.note}>
      <Text style={styles.text}>{NOT_SERVED}</Text>
      <Touchable {...generateTestID('button-changePlace')} onPress={openChooser}>
        <Text style={styles.link}>CHANGE PINCODE</Text>
      </Touchable>
    </News>
  );
}

const styles = StyleSheet.create({
  note: {
    alignItems: 'flex-end',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: '#FFE9B7',
  },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 19, color: readable.blue },
  text: { ...fonts.IBMPlexSansMedium(13), alignSelf: 'stretch', lineHeight: 19, color: colors.SHERPA_BLUE },
});
