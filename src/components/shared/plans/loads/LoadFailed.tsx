import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

const NOT_LOADED = 'Your memberships could not be loaded.';

/** Says so, above what is known from before. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.box}>
    <Text {...generateTestID(NOT_LOADED)} role="alert" style={styles.text}>
      {NOT_LOADED}
    </Text>
    <Button title="TRY AGAIN" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 16 },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE },
});
