/*
 * Shows the picture of a sample prescription under a title, and gives screen readers the explained
 * parts as the label of the picture.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { SAMPLE, steps } from '../sample/steps';

/**
 * Built once when the module loads. A step with both parts gives "instruction: details"; the
 * filter drops an empty part, so that no stray colon is left.
 */
const elements = steps.map(({ instruction, details }) => [instruction, details].filter(Boolean).join(': '));

/** What a prescription has to hold. */
export function SamplePrescriptionView() {
  // Slightly wider than the window: at a width of 400 the picture is 420 wide, and a card as wide
  // as the window centres it and cuts off 10 on each side.
  const width = useWindowDimensions().width * 1.05;
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{pharmacyStrings.makeSureYouUpload}</Text>
      <CachedImage
        source={require('@/images/pharmacy/sample_prescription.webp')}
        accessibilityLabel={elements.join('. ')}
        style={{ width, aspectRatio: SAMPLE.width / SAMPLE.height }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, paddingTop: 16, overflow: 'hidden' },
  title: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    paddingHorizontal: 16,
    color: pharmaColors.defaultText,
  },
});
