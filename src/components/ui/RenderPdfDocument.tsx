import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pdf } from '@/platform/pdf';
import { generateTestID } from '@/helpers/testId';
import { Button } from './Button';
import { News } from './News';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable } from './Touchable';

const zooms = [1, 1.5, 2, 3];
const LARGEST = zooms.length - 1;

type RenderPdfDocumentProps = { uri: string; width: number; height: number };

/** Each address, and each new try, begins afresh. */
export function RenderPdfDocument(props: RenderPdfDocumentProps) {
  const [tries, setTries] = useState(1);
  return <OneTry key={`${tries} ${props.uri}`} {...props} onRetry={() => setTries(tries + 1)} />;
}

function OneTry({ uri, width, height, onRetry }: RenderPdfDocumentProps & { onRetry: () => void }) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(uri ? 'loading' : 'failed');
  const [zoom, setZoom] = useState(0);
  if (state === 'failed')
    return (
      <News role="alert" style={styles.failed}>
        <Text style={styles.words}>This document could not be opened.</Text>
        {!!uri && <Button title="TRY AGAIN" onPress={onRetry} />}
      </News>
    );
  return (
    <View style={[styles.document, { height }]}>
      <Pdf
        url={uri}
        width={width}
        zoom={zooms[zoom]}
        height={height}
        onLoaded={() => setState('shown')}
        onFailed={() => setState('failed')}
      />
      {state === 'shown' && (
        <View style={styles.zooms}>
          <ZoomButton label="Smaller" sign="−" disabled={!zoom} onPress={() => setZoom(zoom - 1)} />
          <ZoomButton label="Larger" sign="+" disabled={zoom === LARGEST} onPress={() => setZoom(zoom + 1)} />
        </View>
      )}
      <Spinner visible={state === 'loading'} backgroundColor="transparent" />
    </View>
  );
}

type ZoomButtonProps = { label: string; sign: string; disabled: boolean; onPress: () => void };

const ZoomButton = ({ label, sign, ...props }: ZoomButtonProps) => (
  <Touchable
    {...generateTestID(`button-${label}`)}
    accessibilityLabel={label}
    style={[styles.zoom, props.disabled && viewStyles.disabled]}
    {...props}
  >
    <Text style={styles.sign}>{sign}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  zooms: { position: 'absolute', right: 16, bottom: 16, flexDirection: 'row', gap: 12 },
  zoom: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    boxShadow: '0 1px 6px rgba(2, 71, 91, 0.4)',
    backgroundColor: colors.WHITE,
  },
  sign: { ...fonts.IBMPlexSansSemiBold(22), lineHeight: 28, color: colors.SHERPA_BLUE },
  document: { flexShrink: 1 },
  failed: { gap: 16, padding: 20 },
  words: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE, textAlign: 'center' },
});
