/*
 * Draws one part of the day as a row with its label and the number of free times, and below it the
 * times themselves when the row is open. The row holds no state: which one is open and which time
 * is chosen comes from the parent, and taps go back through onOpen and onChoose. Loading replaces
 * the number and hides the link, but leaves the times of an open row standing.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { SlotButton } from '@/components/shared/booking/slots/SlotButton';
import { renderTotalSlotsShimmer } from '@/components/ui/shimmer/consultations';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { SlotGroup } from '@/helpers/slots';
import { generateTestID } from '@/helpers/testId';
import { slotsText } from './model';

type QuarterRowProps = SlotGroup & {
  isOpen: boolean;
  isLoading: boolean;
  /**
   * Compared with the slots as plain strings, so it must be written exactly as they are; a value
   * that matches none leaves the whole row without a mark.
   */
  selected: string;
  onOpen: () => void;
  onChoose: (slot: string) => void;
  /**
   * Put on the outermost View, so that the position reported is the row's place within the
   * parent's scrolled content, which is what the parent scrolls to.
   */
  onLayout: (event: LayoutChangeEvent) => void;
};

/** The free times of six hours of the day. */
export function QuarterRow({ label, time, isOpen, isLoading, ...props }: QuarterRowProps) {
  // A row without times has nothing to open, an open one is open already, and while loading the
  // number of times may be about to change.
  const hasLink = time.length > 0 && !isOpen && !isLoading;
  return (
    <View onLayout={props.onLayout} style={styles.row}>
      <View style={styles.head}>
        <Text style={styles.label}>{label}</Text>
        {isLoading ? renderTotalSlotsShimmer() : <Text style={styles.count}>{slotsText(time.length)}</Text>}
        {hasLink && (
          <Touchable
            {...generateTestID(`button-view-${label}`)}
            accessibilityLabel={`View ${label}`}
            onPress={props.onOpen}
            style={styles.link}
          >
            <Text style={styles.linkText}>View</Text>
          </Touchable>
        )}
      </View>
      {isOpen && time.length > 0 && (
        <View role="radiogroup" aria-label={label} style={styles.slots}>
          {time.map((slot) => (
            <SlotButton
              key={slot}
              slot={slot}
              isSelected={slot === props.selected}
              onPress={props.onChoose}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.SEPARATOR_LINE,
  },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  label: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  count: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, marginLeft: 16, color: colors.TEXT_LIGHT_BLUE },
  link: { marginLeft: 'auto' },
  linkText: { ...fonts.IBMPlexSansSemiBold(14), color: colors.APP_GREEN },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 12 },
});
