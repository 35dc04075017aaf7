/*
 * Draws a short name over a tag picture, with an optional dot at the corner. The name is held to
 * one line, and its length alone picks between two text sizes.
 */
import { StyleSheet, View } from 'react-native';
import { GreenTagIcon } from '@/components/ui/icons/GreenTagIcon';
import { Highlighter } from '@/components/ui/icons/Highlighter';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type TagViewProps = {
  shortName: string;
  /** Adds a dot that catches the eye. */
  isHiglighterAvailable?: boolean;
};

/** Longer names are written smaller. */
const FULL_SIZE = 8;

/** Says whose a record is. */
export function TagView({ shortName, isHiglighterAvailable }: TagViewProps) {
  // Eight characters still get the 12 point text, as in "Ashalata". A name that tagName has cut,
  // such as "Raghaven..", has ten and gets 9 points, starting at 10 instead of 16 from the left.
  return (
    <View style={styles.tag}>
      <GreenTagIcon size="sm_l" resizeMode="stretch" style={styles.tag} />
      {isHiglighterAvailable && <Highlighter size="sm" style={styles.dot} />}
      <Text numberOfLines={1} style={[styles.name, shortName.length > FULL_SIZE && styles.long]}>
        {shortName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { width: 70 },
  dot: { position: 'absolute', top: -3, right: 2, width: 10, height: 10 },
  name: {
    ...fonts.IBMPlexSansSemiBold(12),
    position: 'absolute',
    left: 16,
    right: 0,
    lineHeight: 20,
    color: colors.APP_GREEN,
  },
  long: { ...fonts.IBMPlexSansSemiBold(9), left: 10 },
});
