/*
 * Tells when the next doctor is free, and draws nothing when no coming slot is known.
 */
import { StyleSheet } from 'react-native';
import type { ConsultPackageDetails } from '@/api/contentTypes';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { dateFormatter, instantRead } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { useEachMinute } from '@/helpers/useEachMinute';

/** When a doctor is free for whoever buys the package now. */
export function NextDoctor({ details }: { details?: ConsultPackageDetails }) {
  const at = details?.Packagedata?.PackageNextSlot;
  // The comparison sits inside the callback, so that a page left open can drop a slot once it has
  // passed. A slot at 10:00 still gives its time at 9:59 and an empty string from 10:00 on.
  const time = useEachMinute(() => (instantRead(at) > Date.now() ? dateFormatter(at) : ''));
  if (!time) return null;
  return (
    <Text {...generateTestID('nextDoctor')} accessibilityLabel={undefined} style={styles.text}>
      {`The next doctor is free: ${time}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...fonts.IBMPlexSansSemiBold(14),
    lineHeight: 20,
    marginVertical: 12,
    marginHorizontal: 16,
    textAlign: 'center',
    color: readable.green,
  },
});
