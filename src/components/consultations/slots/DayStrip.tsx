/*
 * Shows the days as a horizontal row of buttons and scrolls the row to the chosen one. The chosen
 * day belongs to the parent: a tap goes up through onChoose and comes back as a new selected,
 * which moves the index that the scroll effect watches. A ref notes whether the change began with
 * a tap here, in which case the row does not move. While no days are known yet, placeholders fill
 * the row.
 */
import { useEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Day } from '@/helpers/days';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderDateSlotsShimmer } from '@/components/ui/shimmer/consultations';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { countWord, dayName, type StripDay } from './model';

/**
 * Both numbers serve the styles and the scroll distance alike, so the two cannot drift apart. A
 * width written straight into the style would make the strip stop at the wrong place.
 */
const WIDTH = 101;
const GAP = 8;
const SCROLL_DELAY = 500;

type DayStripProps = {
  days: readonly StripDay[];
  selected: Day;
  isLoading: boolean;
  /** The hospital's own calendar does not tell how many times are free. */
  hasCounts: boolean;
  onChoose: (day: Day) => void;
};

/** The days ahead, and which of them have free times. */
export function DayStrip({ days, selected, isLoading, hasCounts, onChoose }: DayStripProps) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref and not state, because it has to be readable in the effect after the next render without
  // causing a render itself.
  const isTapped = useRef(false);
  // Gives -1 when the chosen day is not in the strip, for instance while the list is still empty.
  const place = days.findIndex(({ day }) => day === selected);
  useEffect(() => {
    // The strip stays where it is under the finger.
    const isInView = isTapped.current;
    isTapped.current = false;
    if (isInView) return undefined;
    // The fourth day has place 3, so x is 3 * (101 + 8) = 327, which leaves it just the strip's
    // padding of 20 away from the left edge. A place of -1 counts as 0 and scrolls to the start.
    const x = Math.max(0, place) * (WIDTH + GAP);
    const timer = setTimeout(() => strip.current?.scrollTo({ x, animated: true }), SCROLL_DELAY);
    // Drops a scroll still waiting when the place changes again or the strip goes away, so that an
    // outdated one cannot win.
    return () => clearTimeout(timer);
  }, [place]);

  function choose(day: Day) {
    // A tap on the chosen day must not set the flag: the place would not change, the effect would
    // not run to clear it, and the next change from outside would go without its scroll.
    if (day === selected) return;
    isTapped.current = true;
    onChoose(day);
  }

  // Has to stay below the hooks, which React needs to be called in the same order in every render.
  if (!days.length && !isLoading) return null;
  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {days.length
        ? days.map((entry) => (
            <DayButton
              key={entry.day}
              {...entry}
              isSelected={entry.day === selected}
              hasCount={hasCounts}
              onPress={() => choose(entry.day)}
            />
          ))
        : [1, 2, 3, 4].map((key) => <View key={key}>{renderDateSlotsShimmer()}</View>)}
    </ScrollView>
  );
}

type DayButtonProps = StripDay & { isSelected: boolean; hasCount: boolean; onPress: () => void };

function DayButton({ day, count, isSelected, hasCount, onPress }: DayButtonProps) {
  const name = dayName(day, 'DD MMM');
  const word = hasCount ? countWord(count) : undefined;
  const isEmpty = count === 0;
  // A chosen day with a count of 0 keeps its grey ground and gets just the green border; with a
  // count of 3 it turns green and its text white.
  const isFilled = isSelected && !isEmpty;
  return (
    <Touchable
      {...generateTestID(`button-${name}`)}
      accessibilityLabel={word ? `${name}, ${word}` : name}
      isChosen={isSelected}
      onPress={onPress}
      style={[styles.day, isSelected && styles.selected, isEmpty && styles.empty, isFilled && styles.filled]}
    >
      <Text style={[styles.name, isFilled && styles.onFilled]}>{name}</Text>
      {word && <Text style={[styles.word, isFilled && styles.onFilled]}>{word}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { gap: GAP, paddingHorizontal: 20, paddingVertical: 12 },
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    width: WIDTH,
    height: 54,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.SEPARATOR_LINE,
    backgroundColor: colors.WHITE,
  },
  selected: { borderColor: colors.APP_GREEN },
  empty: { backgroundColor: colors.LIGHT_GRAY },
  filled: { backgroundColor: colors.APP_GREEN },
  name: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  word: { ...fonts.IBMPlexSansMedium(11), color: colors.TEXT_LIGHT_BLUE },
  onFilled: { color: colors.WHITE },
});
