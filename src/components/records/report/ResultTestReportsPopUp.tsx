/*
 * Shows a long text in an overlay, with a heading above and the text in a scrolling box. The
 * parent owns the visibility: the cross and the overlay both call onClickClose, and the pop-up
 * goes away only once isVisible is false again.
 */
import { StyleSheet, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type ResultTestReportsPopUpProps = {
  /** The whole text. */
  title: string;
  /**
   * Serves twice, as the name of the overlay and as the visible heading.
   */
  heading: string;
  isVisible: boolean;
  onClickClose: () => void;
};

/** A result that is too long for its row. */
export function ResultTestReportsPopUp(props: ResultTestReportsPopUpProps) {
  const { title, heading, isVisible, onClickClose } = props;
  // Nothing is mounted while hidden, so ResultRow can place one pop-up in every row at little
  // cost. The scroll position is not kept from one opening to the next.
  if (!isVisible) return null;
  return (
    <Overlay name={heading} ignoresTaps onClose={onClickClose}>
      <Touchable
        {...generateTestID('button-cross')}
        accessibilityLabel="Close"
        onPress={onClickClose}
        style={styles.close}
      >
        <CrossPopup style={styles.cross} />
      </Touchable>
      <View style={styles.panel}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {heading}
        </Text>
        <ScrollView bounces={false} contentContainerStyle={styles.body}>
          <View style={styles.box}>
            <Text style={styles.caption}>COMMENTS:</Text>
            <Text style={styles.text}>{title}</Text>
          </View>
        </ScrollView>
      </View>
    </Overlay>
  );
}

/**
 * The panel has a fixed height, however short the text is. Its overflow is hidden so that the
 * white heading does not stick out over the rounded corners.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginRight: 20, marginBottom: 10 },
  cross: { width: 28, height: 28 },
  panel: {
    width: '90%',
    height: '85%',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.DEFAULT_BACKGROUND_COLOR,
  },
  heading: {
    ...fonts.IBMPlexSansSemiBold(16),
    padding: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE,
  },
  body: { padding: 16 },
  box: { gap: 6, padding: 16, borderRadius: 10, backgroundColor: colors.WHITE },
  caption: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, textAlign: 'justify', color: colors.SHERPA_BLUE },
});
