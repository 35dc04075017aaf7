/*
 * Renders an alert strip with an icon and a message, or nothing at all.
 */
import { StyleSheet } from 'react-native';
import { InvalidOfferIcon } from '@/components/ui/icons/InvalidOfferIcon';
import { News } from '@/components/ui/News';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';

/**
 * Both are needed: a message with the flag unset stays hidden, and the flag with an empty or
 * absent message draws no empty strip.
 */
type ErrorComponentProps = { errorMessage?: string; showErrorMessage?: boolean };

/** Tells, in a red strip, what keeps the user from going on. */
export const ErrorComponent = ({ errorMessage, showErrorMessage }: ErrorComponentProps) =>
  errorMessage && showErrorMessage ? (
    <News role="alert" style={styles.strip}>
      <InvalidOfferIcon style={styles.icon} />
      <Text style={styles.text}>{errorMessage}</Text>
    </News>
  ) : null;

/**
 * The text may shrink, so that a long message wraps beside the icon, which keeps its 18 by 18,
 * instead of running out of the strip.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: pharmaColors.errorMessage,
    backgroundColor: pharmaColors.errorBackground,
  },
  icon: { width: 18, height: 18, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansBold(12), flexShrink: 1, lineHeight: 17, color: pharmaColors.errorMessage },
});
