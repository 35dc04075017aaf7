import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextInputComponent, type TextInputComponentProps } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type LeadFieldProps = TextInputComponentProps & {
  /** Stands in the field, and is no part of its text. */
  prefix?: string;
  error?: string | false;
};

export const LeadField = ({ prefix, error, ...field }: LeadFieldProps) => (
  <View>
    <TextInputComponent {...field} inputStyle={!!prefix && styles.prefixed} />
    {!!prefix && (
      <View pointerEvents="none" style={styles.prefixPlace}>
        <Text style={styles.prefix}>{prefix}</Text>
      </View>
    )}
    {!!error && (
      <Text {...generateTestID(error)} role="alert" style={styles.error}>
        {error}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  prefixed: { paddingLeft: 40 },
  // The label above it has a height of its own on every phone, the field has not.
  prefixPlace: { position: 'absolute', top: 27, height: 44, justifyContent: 'center' },
  prefix: { ...fonts.IBMPlexSansMedium(18), color: colors.SHERPA_BLUE },
  error: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, marginTop: -4, color: colors.INPUT_FAILURE_TEXT },
});
