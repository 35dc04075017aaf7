import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextInputComponent, type TextInputComponentProps } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';

type LeadFieldProps = TextInputComponentProps & {
  /** Shows before the text and is not part of the value, such as a country code. */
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
      <Text role="alert" style={styles.error}>
        {error}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  prefixed: { paddingLeft: 40 },
  // Placed from the top, since the label above the field is equally high on all phones and the field is not.
  prefixPlace: { position: 'absolute', top: 27, height: 44, justifyContent: 'center' },
  prefix: { ...fonts.IBMPlexSansMedium(18), color: colors.SHERPA_BLUE },
  error: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, marginTop: -4, color: colors.INPUT_FAILURE_TEXT },
});
