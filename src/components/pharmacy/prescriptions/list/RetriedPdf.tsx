/*
 * Renders a PDF in a box of fixed size and repeats the attempt after a failure. The state goes
 * from loading to shown or failed. On failed a file icon takes the place of the Pdf, and after a
 * pause the return to loading mounts a new Pdf. The number of attempts has no limit; they end when
 * the document loads or the component unmounts.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FileBig } from '@/components/ui/icons/FileBig';
import { Spinner } from '@/components/ui/Spinner';
import { Pdf } from '@/platform/pdf';

/**
 * Milliseconds between a failure and the next attempt.
 */
const PAUSE = 1000;

type RetriedPdfProps = { url: string; width: number; height: number; page?: number };

/** Shows a document, and asks for it again and again until it loads. */
export function RetriedPdf({ url, width, height, page }: RetriedPdfProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Runs on each change of state, but sets a timer only after a failure. The cleanup clears the
  // timer, so none fires after an unmount.
  useEffect(() => {
    if (state !== 'failed') return undefined;
    const timer = setTimeout(() => setState('loading'), PAUSE);
    return () => clearTimeout(timer);
  }, [state]);

  return (
    <View style={[styles.frame, { width, height }]}>
      {state === 'failed' ? (
        <FileBig style={styles.file} />
      ) : (
        <Pdf
          url={url}
          width={width}
          height={height}
          page={page}
          onLoaded={() => setState('shown')}
          onFailed={() => setState('failed')}
        />
      )}
      <Spinner visible={state === 'loading'} backgroundColor="transparent" />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  file: { width: 30, height: 40 },
});
