/*
 * Shows terms, given as HTML, in a box over a darkened page. The text scrolls inside the box while
 * the close button stays in its corner; the button and the overlay share one onClose, and the
 * caller has to unmount the popup.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HtmlText } from '@/components/ui/HtmlText';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { filterHtmlContent } from '@/helpers/text';

type TermsPopupProps = { /** HTML. */ terms: string; onClose: () => void };

export function TermsPopup({ terms, onClose }: TermsPopupProps) {
  // Follows the window when its size changes. A window 400 wide gives a box of 300, and the HTML
  // gets 260 after the padding on both sides.
  const width = useWindowDimensions().width * 0.75;
  return (
    <Overlay darkness={0.6} name="Terms and conditions" onClose={onClose}>
      <View style={[styles.box, { width }]}>
        <ScrollView contentContainerStyle={styles.content}>
          <HtmlText html={filterHtmlContent(terms)} contentWidth={width - 2 * PADDING} />
        </ScrollView>
        <Touchable
          {...generateTestID('button-TermsPopup')}
          accessibilityLabel="Close"
          onPress={onClose}
          style={styles.close}
        >
          <Text style={styles.cross}>X</Text>
        </Touchable>
      </View>
    </Overlay>
  );
}

/**
 * Shared by the content style and the width given to the HTML, which have to agree.
 */
const PADDING = 20;
/**
 * The negative offsets push the 28-point button 12 points beyond the corner, so the box must not
 * clip its overflow.
 */
const styles = StyleSheet.create({
  box: { maxHeight: '75%', borderRadius: 10, backgroundColor: colors.WHITE },
  content: { padding: PADDING },
  close: {
    position: 'absolute',
    top: -12,
    right: -12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colors.SHERPA_BLUE,
  },
  cross: { ...fonts.IBMPlexSansBold(13), color: colors.WHITE },
});
