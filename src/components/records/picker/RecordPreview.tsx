/*
 * Shows one record in an overlay, as a PDF or as a picture, with a button to choose it and one to
 * close. Whether it is chosen lives in ticks, which the caller owns, so the label follows that
 * shared state. Choosing ticks the record and closes the overlay after a short pause, while CLOSE
 * calls onClose at once. Only the closing timer and the failure of a picture are kept here.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Overlay } from '@/components/ui/Overlay';
import { RenderPdfDocument } from '@/components/ui/RenderPdfDocument';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Entry } from './model';
import type { Ticks } from './useTicks';

/** The user sees that it is chosen before it closes. */
const SHOWS_CHOICE = 700;

type RecordPreviewProps = { entry: Entry; ticks: Ticks; onClose: () => void };

/** A record to look at, and to choose. */
export function RecordPreview({ entry, ticks, onClose }: RecordPreviewProps) {
  // A PDF is sized from the window: 420 by 810 gives 420 / 1.4 = 300 wide and 810 / 2.7 = 300
  // high. A picture has a fixed size instead.
  const { width, height } = useWindowDimensions();
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving during the pause, by CLOSE for example, stops the timer. Without this, onClose would
  // be called a second time after the preview has gone.
  useEffect(() => () => clearTimeout(closing.current), []);
  const isTicked = ticks.isTicked(entry);

  // A record that is already ticked is not toggled, as that would take the tick away; the press
  // then just closes. Pressing again restarts the 700 ms, so there is one timer at most.
  const select = () => {
    if (!isTicked) ticks.toggle(entry);
    clearTimeout(closing.current);
    closing.current = setTimeout(onClose, SHOWS_CHOICE);
  };

  return (
    <Overlay onClose={onClose}>
      <View style={styles.card}>
        {entry.isPdf ? (
          <RenderPdfDocument uri={entry.url} width={width / 1.4} height={height / 2.7} />
        ) : (
          <PreviewPicture url={entry.url} />
        )}
        <View style={styles.actions}>
          <Touchable {...generateTestID('button-selected')} onPress={select} style={styles.action}>
            <Text {...generateTestID('Selected')} style={viewStyles.yellowTextStyle}>
              {isTicked ? 'SELECTED' : 'SELECT'}
            </Text>
          </Touchable>
          <Touchable {...generateTestID('button-close')} onPress={onClose} style={styles.action}>
            <Text {...generateTestID('CLOSE')} style={viewStyles.yellowTextStyle}>
              CLOSE
            </Text>
          </Touchable>
        </View>
      </View>
    </Overlay>
  );
}

function PreviewPicture({ url }: { url: string }) {
  // An empty url counts as failed from the first render, so no load is tried. Otherwise the
  // message replaces the picture once the image reports an error.
  const [hasFailed, setHasFailed] = useState(!url);
  if (hasFailed)
    return (
      <Text role="alert" style={styles.failed}>
        This picture could not be opened.
      </Text>
    );
  return (
    <CachedImage
      source={{ uri: url }}
      resizeMode="cover"
      onError={() => setHasFailed(true)}
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 10, backgroundColor: colors.WHITE },
  picture: { width: 250, height: 340 },
  failed: { ...fonts.IBMPlexSansMedium(15), width: 250, padding: 20, color: colors.SHERPA_BLUE },
  actions: { flexDirection: 'row', justifyContent: 'space-around' },
  action: { paddingVertical: 10, paddingHorizontal: 20 },
});
