/*
 * Draws one nudge: a row that opens it, holding an icon, two lines of text and the label of its
 * action, and a cross that closes the bar. The cross is a sibling of the row and not its child, so
 * closing does not also open the nudge.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CrossGray } from '@/components/ui/icons/CrossGray';
import { MedibarConsult } from '@/components/ui/icons/MedibarConsult';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { sizeForLength, subtitleOf, type Nudge } from './model';

type NudgeRowProps = { nudge: Nudge; onPress: () => void; onClose: () => void };

export function NudgeRow({ nudge, onPress, onClose }: NudgeRowProps) {
  // Takes the window width, as the carousel in Medibar does, so that one row fills one page.
  const { width } = useWindowDimensions();
  // An empty text stands in for a missing title because sizeForLength reads its length.
  const title = nudge.title ?? '';
  // Both parts are joined before the size is chosen, so it follows their common length: 45
  // characters give 14 - 3 = 11, and 40 still give 14.
  const subtitle = subtitleOf(nudge);
  return (
    <View style={{ width }}>
      <Touchable
        {...generateTestID(`button-${title}`)}
        accessibilityLabel={[title, subtitle, nudge.buttonTitle].filter(Boolean).join(', ')}
        opacity={0.6}
        onPress={onPress}
        style={styles.row}
      >
        <MedibarConsult style={styles.icon} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, { fontSize: sizeForLength(title, 16) }]}>
            {title}
          </Text>
          <Text numberOfLines={1} style={[styles.subtitle, { fontSize: sizeForLength(subtitle, 14) }]}>
            {subtitle}
          </Text>
        </View>
        <Text style={styles.action}>{nudge.buttonTitle}</Text>
      </Touchable>
      <Touchable
        {...generateTestID('button-closeMedibar')}
        accessibilityLabel="Close"
        onPress={onClose}
        style={styles.close}
      >
        <CrossGray style={styles.cross} />
      </Touchable>
    </View>
  );
}

/**
 * The right padding of the row equals the width of the cross area, 44, which keeps the text from
 * running under it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 70,
    paddingTop: 6,
    // The last of it belongs to the dots.
    paddingBottom: 14,
    paddingLeft: 16,
    paddingRight: 44,
  },
  icon: { width: 30, height: 30 },
  texts: { flex: 1 },
  title: { ...fonts.IBMPlexSansMedium(), color: colors.APP_GREEN },
  subtitle: { ...fonts.IBMPlexSansRegular(), color: colors.BLACK_COLOR },
  action: { ...fonts.IBMPlexSansBold(14), color: colors.APP_YELLOW },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 12, height: 12 },
});
