/*
 * Draws the nudges as a carousel of full-width rows, with dots below when there is more than one.
 * The carousel reports its page through onTurn, and that index decides which dot is lit. Tapping a
 * row opens its nudge through useNudge, while closing is left to the page.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { PageCarousel } from '@/components/ui/PageCarousel';
import { colors } from '@/components/ui/theme';
import type { Nudge } from './model';
import { NudgeRow } from './NudgeRow';
import { useNudge } from './useNudge';

const SHOWN_FOR = 5000;

type MedibarProps = {
  medibarData: Nudge[];
  /** The name of the page in events. */
  navSrc: string;
  navigation: Navigation;
  /**
   * Called without a nudge: the cross on any row closes the whole bar.
   */
  onClose: () => void;
};

/** What waits for the user, one thing at a time. The page places it at its foot. */
export function Medibar({ medibarData, navSrc, navigation, onClose }: MedibarProps) {
  // The hooks stand above the return for an empty list, since React needs the same hooks in every
  // render.
  const openNudge = useNudge(navigation, navSrc);
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState(0);
  if (!medibarData.length) return null;
  return (
    <View style={styles.bar}>
      <PageCarousel
        data={medibarData}
        width={width}
        interval={SHOWN_FOR}
        onTurn={setShown}
        renderItem={(nudge) => (
          <NudgeRow nudge={nudge} onPress={() => void openNudge(nudge)} onClose={onClose} />
        )}
      />
      {medibarData.length > 1 && (
        <View style={styles.dots}>
          {medibarData.map((nudge, index) => (
            <View key={nudge.id ?? index} style={[styles.dot, index === shown && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The dots lie over the foot of the rows, and without pointerEvents "none" they would swallow taps
 * meant for the row.
 */
const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: colors.BORDER_COLOR, backgroundColor: colors.WHITE },
  dots: {
    position: 'absolute',
    bottom: 8,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
    pointerEvents: 'none',
  },
  dot: { width: 10, height: 2, backgroundColor: colors.LIGHT_GRAY },
  current: { backgroundColor: colors.LIGHT_BLUE },
});
