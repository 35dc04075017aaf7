import { useRef, useState } from 'react';
import { Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CachedImage } from '@/components/ui/CachedImage';
import { Remove } from '@/components/ui/icons/Remove';
import { RenderPdfDocument } from '@/components/ui/RenderPdfDocument';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { isPdf, PrescriptionList } from './PrescriptionList';

type PrescriptionViewerProps = {
  urls: string[];
  /** The one to begin with. */
  selectedIndex: number;
  onClose: () => void;
};

/** The prescriptions over the whole screen, one at a time. */
export function PrescriptionViewer({ urls, selectedIndex, onClose }: PrescriptionViewerProps) {
  const carousel = useRef<CarouselRef>(null);
  const [shown, setShown] = useState(selectedIndex);
  const window = useWindowDimensions();
  const size = { width: window.width - 20, height: window.height / 1.435 };
  return (
    <Modal statusBarTranslucent navigationBarTranslucent animationType="slide" onRequestClose={onClose}>
      <GestureHandlerRootView style={styles.screen}>
        <SafeAreaView style={styles.screen}>
          <View style={styles.header}>
            <Text {...generateTestID('prescriptionCount')} role="heading" aria-level={1} style={styles.title}>
              {`${urls.length} Uploaded Prescriptions`}
            </Text>
            <Touchable {...generateTestID('button-close')} accessibilityLabel="Close" onPress={onClose}>
              <Remove />
            </Touchable>
          </View>
          <Carousel
            ref={carousel}
            data={urls}
            defaultIndex={selectedIndex}
            loop={urls.length > 1}
            scrollEnabled={urls.length > 1}
            itemSize={window.width}
            // Long documents scroll up and down.
            onConfigurePanGesture={(gesture) => void gesture.activeOffsetX([-15, 15])}
            onSnapToItem={setShown}
            style={{ width: window.width, height: size.height }}
            renderItem={({ item: url }) => (
              <View style={styles.page}>
                {isPdf(url) ? (
                  <RenderPdfDocument uri={url} {...size} />
                ) : (
                  <CachedImage source={{ uri: url }} resizeMode="contain" style={size} />
                )}
              </View>
            )}
          />
          <PrescriptionList
            urls={urls}
            selectedIndex={shown}
            itemStyle={styles.thumbnail}
            onPress={(index) => {
              setShown(index);
              carousel.current?.scrollTo({ index, animated: true });
            }}
          />
        </SafeAreaView>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  page: { flex: 1, alignItems: 'center' },
  thumbnail: { width: 53, height: 75 },
});
