/*
 * Shows a heading, a close button and a scrolling text on a sheet at the bottom of an overlay. It
 * has no state of its own: it is open for as long as its parent renders it, and onClose has to
 * make the parent stop.
 */
import { StyleSheet, View } from 'react-native';
import { RemoveIconGrey } from '@/components/ui/icons/RemoveIconGrey';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { generateTestID } from '@/helpers/testId';
import { texts } from './texts';

type InfoPopupProps = { heading?: string; description: string; onClose: () => void };

/** A long text at the bottom of the dimmed screen. */
export function InfoPopup({ heading, description, onClose }: InfoPopupProps) {
  // The bottom edge is added to the padding of the text, so that its last line can scroll clear of
  // it: an edge of 34 gives 32 + 34 = 66.
  const { bottom } = useWindowEdges();
  return (
    <Overlay
      name={heading ?? 'Information'}
      animationType="none"
      ignoresTaps
      onClose={onClose}
      style={styles.layer}
    >
      <View style={styles.sheet}>
        <View style={styles.head}>
          <Text role="heading" aria-level={2} style={[texts.heading, styles.heading]}>
            {heading}
          </Text>
          <Touchable {...generateTestID('button-close')} accessibilityLabel="Close" onPress={onClose}>
            <RemoveIconGrey />
          </Touchable>
        </View>
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={[styles.content, { paddingBottom: 32 + bottom }]}
        >
          <Text style={texts.plain}>{description}</Text>
        </ScrollView>
      </View>
    </Overlay>
  );
}

/**
 * The scroller may shrink but not grow, so a short text makes a low sheet, and a long one scrolls
 * once the sheet reaches 60% of the height.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', justifyContent: 'flex-end' },
  sheet: {
    ...viewStyles.sheet,
    maxHeight: '60%',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  heading: { ...fonts.IBMPlexSansBold(16), flex: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: 16 },
});
