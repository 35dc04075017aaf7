/*
 * Shows a titled card with the picture of a sample prescription, and gives the picture a spoken
 * label built from the same steps that explain the sample elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { SAMPLE, steps } from '../prescription/sample/steps';

/**
 * Built once when the module loads. Filtering drops missing details, so 'Date' alone stays 'Date'
 * and does not become 'Date: '.
 */
const elements = steps.map(({ instruction, details }) => [instruction, details].filter(Boolean).join(': '));

/** What a prescription has to hold. */
export const SamplePrescriptionView = () => (
  <View style={styles.card}>
    <Text style={styles.title}>{pharmacyStrings.makeSureYouUpload.trim()}</Text>
    <CachedImage
      source={require('@/images/pharmacy/sample_prescription.webp')}
      accessibilityLabel={elements.join('. ')}
      style={styles.picture}
    />
  </View>
);

/**
 * The picture fills the card up to its own width, and the ratio reserves its height.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: 16 },
  title: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: pharmaColors.defaultText },
  picture: {
    width: '100%',
    maxWidth: SAMPLE.width,
    aspectRatio: SAMPLE.width / SAMPLE.height,
    marginTop: 12,
  },
});
