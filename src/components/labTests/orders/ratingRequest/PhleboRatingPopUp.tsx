/*
 * Shows the order with either five stars for the collector or four smileys for the whole order,
 * depending on whether it is complete. Each way out, by the cross, the overlay or a rating, first
 * starts marking the order as handled. The close callback follows when that write has settled,
 * while a rating is reported at once. The parent therefore hears of a rating before it hears of
 * the closing.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HtmlText, lightFace } from '@/components/ui/HtmlText';
import { StarEmptyGreen } from '@/components/ui/icons/StarEmptyGreen';
import { WhiteCross } from '@/components/ui/icons/WhiteCross';
import { Overlay } from '@/components/ui/Overlay';
import type { Rating } from '@/components/ui/RatingSmilyView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { diagnostics } from '@/config/strings/labTests';
import { starCount } from '@/config/tables/labTestLists';
import { generateTestID } from '@/helpers/testId';
import { osName } from '@/platform/os';
import { DiagRatingSmilyView } from './DiagRatingSmilyView';
import { greyVeil } from './greyVeil';
import { markHandled } from './handledOrders';
import { RatedOrder, type RatableOrder } from './RatedOrder';
import { useWindowEdges } from '@/components/ui/windowEdges';

/**
 * The displayId in data is what the order is remembered by once it has been asked about.
 */
type PhleboRatingPopUpProps = {
  data: RatableOrder;
  onPressClose: () => void;
  /** From one to five stars for the sample collector; 0 and a word for an order that is complete. */
  onPressRating: (stars: number, word?: Rating) => void;
  /** The height of the pop-up on Android. */
  popUpHeight?: number;
};

/** Asks once how the sample collection went, or a complete order. */
export function PhleboRatingPopUp({
  data,
  onPressClose,
  onPressRating,
  popUpHeight,
}: PhleboRatingPopUpProps) {
  const { width, height } = useWindowDimensions();
  const { bottom } = useWindowEdges();
  // This one flag picks the message, the collector's row and the kind of rating together, so the
  // three cannot disagree.
  const isComplete = data.orderStatus === 'ORDER_COMPLETED';
  // With a window height of 800 this gives 320 on iOS and 260 elsewhere. A popUpHeight replaces
  // the second figure only, and 0 counts as not given.
  const minHeight = osName === 'ios' ? height / 2 - 80 : popUpHeight || height / 2 - 140;

  // markHandled catches its own errors, so the pop-up closes even when the storage fails; the
  // order may then be asked about again.
  const close = () => void markHandled(data).then(onPressClose);
  // The write started by close is not awaited, so onPressRating runs before onPressClose. A parent
  // that ends the request in both callbacks, as RatingRequest does, must bear being told twice.
  const rate: PhleboRatingPopUpProps['onPressRating'] = (...rating) => {
    close();
    onPressRating(...rating);
  };

  // The overlay gets the same close as the cross, so dismissing it also counts as having been
  // asked. Stars report their number alone, as in rate(3), while a smiley reports 0 and its word.
  return (
    <Overlay
      name="Rate your sample collection"
      ignoresTaps
      onClose={close}
      animationType="slide"
      style={greyVeil}
    >
      <View style={[styles.panel, { minHeight, paddingBottom: 16 + bottom }]}>
        <View style={styles.band}>
          <View style={styles.message}>
            {isComplete ? (
              <Text style={styles.text}>{diagnostics.ratingMessage}</Text>
            ) : (
              <HtmlText
                html={AppConfig.Configuration.DIAGNOSTICS_HC_MESSAGE_FEEDBACK.messageOnPopUp}
                contentWidth={width * 0.7}
                baseStyle={html}
              />
            )}
          </View>
          <Touchable {...generateTestID('button-cross')} accessibilityLabel="Close" onPress={close}>
            <WhiteCross />
          </Touchable>
        </View>
        <RatedOrder order={data} withCollector={!isComplete} />
        {isComplete ? (
          <DiagRatingSmilyView onStatusChange={(word) => rate(0, word)} style={styles.faces} />
        ) : (
          <View style={styles.stars}>
            {starCount.map((star) => (
              <Touchable
                key={star}
                {...generateTestID(`button-star${star}`)}
                accessibilityLabel={`${star} of 5 stars`}
                onPress={() => rate(star)}
              >
                <StarEmptyGreen style={styles.star} />
              </Touchable>
            ))}
          </View>
        )}
      </View>
    </Overlay>
  );
}

/**
 * Size, line height and colour match styles.text, so that the HTML message and the plain one take
 * the same room in the green band; change them together.
 */
const html = { fontFamily: lightFace, fontSize: 14, lineHeight: 20, color: colors.WHITE };

/**
 * The automatic top margin on faces and stars takes up the height left over by minHeight, which
 * puts the rating at the bottom of the panel.
 */
const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    width: '92%',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.WHITE,
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    backgroundColor: colors.APP_GREEN,
  },
  message: { width: '80%' },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.WHITE },
  faces: { alignSelf: 'center', marginTop: 'auto' },
  stars: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    marginTop: 'auto',
    paddingHorizontal: 16,
  },
  star: { width: 35, height: 35 },
});
