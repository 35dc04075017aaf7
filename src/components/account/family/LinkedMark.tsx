import { StyleSheet } from 'react-native';
import { SecondaryUHIDIconBlue } from '@/components/ui/icons/SecondaryUHIDIconBlue';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

export const LinkedMark = () => (
  <>
    <SecondaryUHIDIconBlue style={styles.icon} resizeMode="contain" />
    <Text {...generateTestID('LINKED')} style={styles.text}>
      LINKED
    </Text>
  </>
);

const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  text: { ...fonts.IBMPlexSansSemiBold(11), lineHeight: 14, color: colors.SHERPA_BLUE },
});
