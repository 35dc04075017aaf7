/*
 * Covers the screen with a title, large pages and a strip of thumbnails. The index shown is the
 * one state that pages and thumbnails share. A swipe reports the new index through onTurn, which
 * moves the mark among the thumbnails; a press on a thumbnail sets the index and also scrolls the
 * pages.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Remove } from '@/components/ui/icons/Remove';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { PrescriptionList } from './PrescriptionList';
import { PrescriptionPages, type PrescriptionPagesRef } from './PrescriptionPages';
import { SafeAreaView } from '@/components/ui/SafeAreaView';

type PrescriptionViewerProps = {
  urls: string[];
  /** The prescription to show first. */
  selectedIndex: number;
  /**
   * Called by the close button and by the platform's own request to close, such as the back button
   * on Android. The viewer does not hide itself, so the caller must stop rendering it.
   */
  onClose: () => void;
};

/** The prescriptions over the whole screen, one at a time. */
export function PrescriptionViewer({ urls, selectedIndex, onClose }: PrescriptionViewerProps) {
  const pages = useRef<PrescriptionPagesRef>(null);
  // The selectedIndex is read on mounting only; a later change of that prop does not turn the
  // page.
  const [shown, setShown] = useState(selectedIndex);
  return (
    <TopLayer
      aria-label={`${urls.length} Uploaded Prescriptions`}
      animationType="slide"
      onRequestClose={onClose}
    >
      <SafeAreaView style={styles.screen}>
        <View style={styles.header}>
          <Text role="heading" aria-level={1} style={styles.title}>
            {`${urls.length} Uploaded Prescriptions`}
          </Text>
          <Touchable {...generateTestID('button-close')} accessibilityLabel="Close" onPress={onClose}>
            <Remove />
          </Touchable>
        </View>
        <PrescriptionPages ref={pages} urls={urls} shown={shown} onTurn={setShown} />
        <PrescriptionList
          urls={urls}
          selectedIndex={shown}
          itemStyle={styles.thumbnail}
          onPress={(index) => {
            setShown(index);
            // Setting the index marks the thumbnail but does not move the pages, so they have to
            // be told to scroll as well.
            pages.current?.turnTo(index);
          }}
        />
      </SafeAreaView>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  thumbnail: { width: 53, height: 75 },
});
