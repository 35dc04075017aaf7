/*
 * Lists symptoms after a bold label, separated by commas; an empty or missing list gives false,
 * which React draws as nothing.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { texts } from './texts';

/** The reported symptoms that point to a condition. */
export const PresentSymptoms = ({ symptoms = [] }: { symptoms?: readonly string[] }) =>
  symptoms.length > 0 && (
    <Text style={texts.plain}>
      <Text style={styles.label}>Present Symptoms: </Text>
      {symptoms.join(', ')}
    </Text>
  );

const styles = StyleSheet.create({ label: fonts.IBMPlexSansSemiBold(14) });
