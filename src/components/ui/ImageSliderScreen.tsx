/*
 * Shows pictures in a zoomable gallery, with steps below when there are at least two and a dark
 * bar above when there is a heading. The current index is shared both ways: a swipe reports it
 * from the gallery to the steps, and a press on a step moves the gallery. The bar's button and the
 * back press leave in the same way, by publishing a message on the bus.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';
import { PubSubTypes } from '@/common/pubSubTypes';
import { generateTestID } from '@/helpers/testId';
import { publish } from '@/platform/bus';
import { Remove } from './icons/Remove';
import { PictureSteps } from './PictureSteps';
import { PreviewPicture } from './PreviewPicture';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable } from './Touchable';
import { useBackPress } from './useBackPress';

export type ImageSliderParams = {
  /** Addresses of pictures, in the order in which they are shown. */
  images: string[];
  /**
   * Left out or empty, the whole bar is gone and the close button with it, so the back press
   * remains as the way out.
   */
  heading?: string;
};

const leave = () => publish(PubSubTypes.Back);

export function ImageSliderScreen() {
  // The key in the type serves only the compiler: useRoute returns the route the screen is mounted
  // under, whatever its name.
  const { images, heading } = useRoute<RouteProp<{ slider: ImageSliderParams }>>().params;
  // Counts from 0, so 0 is read out as "Picture 1 of 3". Indexes from the gallery that are not
  // whole numbers are dropped, which keeps the steps on a real picture.
  const [place, setPlace] = useState(0);
  const gallery = useRef<GalleryRefType>(null);
  // Follows rotation and resizing. Each picture takes the full width and 80% of the height, which
  // is 640 in a window 800 high.
  const { width, height } = useWindowDimensions();
  useBackPress(true, leave);

  return (
    <View style={styles.screen}>
      <GestureHandlerRootView style={viewStyles.container}>
        {!!heading && <SliderHeader heading={heading} />}
        <View style={styles.viewer}>
          {images.length > 0 && (
            <Gallery
              ref={gallery}
              data={images}
              renderItem={(uri) => (
                <PreviewPicture url={uri} resizeMode="contain" style={{ width, height: height * 0.8 }} />
              )}
              onIndexChange={(next) => Number.isInteger(next) && setPlace(next)}
            />
          )}
        </View>
        {images.length > 1 && (
          <PictureSteps
            place={place}
            count={images.length}
            onChange={(next) => {
              // The gallery keeps its own index and moves only through its ref; setting the state
              // alone would shift the steps and leave the old picture in view.
              gallery.current?.setIndex(next);
              setPlace(next);
            }}
          />
        )}
      </GestureHandlerRootView>
    </View>
  );
}

const SliderHeader = ({ heading }: { heading: string }) => (
  <View style={styles.header}>
    <Touchable
      {...generateTestID('button-removeIcon')}
      accessibilityLabel="Close"
      opacity={0.5}
      onPress={leave}
    >
      <Remove style={{ tintColor: colors.WHITE }} />
    </Touchable>
    <Text numberOfLines={1} style={styles.heading}>
      {heading.toUpperCase()}
    </Text>
    <View style={styles.balance} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: 20,
    backgroundColor: colors.BLACK_COLOR,
  },
  heading: {
    ...fonts.IBMPlexSansSemiBold(13),
    flex: 1,
    alignSelf: 'flex-end',
    marginHorizontal: 12,
    marginBottom: 4,
    letterSpacing: 0.5,
    textAlign: 'center',
    color: colors.WHITE,
  },
  // As wide as the button on the other side, so that the heading stands in the middle.
  balance: { width: 24 },
  viewer: { flex: 1, backgroundColor: colors.HEX_WHITE },
});
