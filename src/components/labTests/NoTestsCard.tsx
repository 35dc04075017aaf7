/*
 * Shows a notice, centred in the space its parent gives it, whose heading and text are also joined
 * into one sentence for the alert.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/components/ui/Card';
import { News } from '@/components/ui/News';
import { fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';

/** Stands in the middle of a page that has no tests to show. */
export const NoTestsCard = ({ text = common.noDiagnosticsAvailable as string }) => (
  <News role="alert" says={`${common.uhOh} ${text}`} style={styles.middle}>
    <Card
      heading={common.uhOh}
      description={text}
      cardContainer={styles.card}
      headingTextStyle={styles.text}
      descriptionTextStyle={styles.text}
    />
  </News>
);

/**
 * The card lies flat: `shadowOpacity` removes the shadow on iOS and `elevation` the one on
 * Android.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { shadowOpacity: 0, elevation: 0 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20 },
});
