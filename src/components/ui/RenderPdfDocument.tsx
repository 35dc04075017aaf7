/*
 * Draws a PDF with a spinner over it until it has loaded, or an alert if it fails. The outer
 * component only counts tries; each try holds its own loading state, so a retry is a remount and
 * nothing has to be reset by hand.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { Pdf } from '@/platform/pdf';
import { News } from './News';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { colors, fonts } from './theme';

type RenderPdfDocumentProps = { uri: string; width: number; height: number };

/** Each address begins afresh, and so does a document that failed once the connection is back. */
export function RenderPdfDocument(props: RenderPdfDocumentProps) {
  // Part of the key: after one failure `1 a.pdf` becomes `2 a.pdf`, which React treats as another
  // component.
  const [tries, setTries] = useState(1);
  return <OneTry key={`${tries} ${props.uri}`} {...props} onRetry={() => setTries(tries + 1)} />;
}

function OneTry({ uri, width, height, onRetry }: RenderPdfDocumentProps & { onRetry: () => void }) {
  // An empty address fails at once, without mounting `Pdf`.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(uri ? 'loading' : 'failed');
  // Must stay above the early return: hooks have to run in the same order on each render.
  useAgainOnNews(state === 'failed', onRetry);
  if (state === 'failed')
    return (
      <News role="alert" style={styles.failed}>
        <Text style={styles.words}>This document could not be opened.</Text>
      </News>
    );
  return (
    <View style={[styles.document, { height }]}>
      <Pdf
        url={uri}
        width={width}
        height={height}
        onLoaded={() => setState('shown')}
        onFailed={() => setState('failed')}
      />
      <Spinner visible={state === 'loading'} backgroundColor="transparent" />
    </View>
  );
}

const styles = StyleSheet.create({
  document: { flexShrink: 1 },
  failed: { padding: 20 },
  words: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE, textAlign: 'center' },
});
