import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { SAMPLE, steps } from '../sample/steps';

const elements = steps.map(({ instruction, details }) => [instruction, details].filter(Boolean).join(': '));

/** The height of what stands above and below the sample; the buttons to upload must stay in sight. */
const BARS = 400;
const LOWEST = 280;

/** What a prescription has to hold. */
export function SamplePrescriptionView() {
  const height = Math.min(SAMPLE.height, Math.max(LOWEST, useWindowDimensions().height - BARS));
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{pharmacyStrings.makeSureYouUpload.trim()}</Text>
      <CachedImage
        source={require('@/images/pharmacy/sample_prescription.webp')}
        accessibilityLabel={elements.join('. ')}
        style={{ height, width: (height * SAMPLE.width) / SAMPLE.height }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, padding: 16 },
  title: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: pharmaColors.defaultText },
});
