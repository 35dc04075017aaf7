/*
 * Draws a prescription in one of two ways, chosen by its address: a picture goes to FilePreview,
 * while a PDF gets a button that opens an overlay.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { RenderPdfOverlay } from '@/components/ui/RenderPdfOverlay';
import { FilePreview } from '../../parts/FilePreview';
import { fileNameOf, isPdf, openingText } from './model';

/** A picture shows at once, a document when it is opened. */
export function PrescriptionFile({ address }: { address: string }) {
  const [isOpen, setIsOpen] = useState(false);
  // A '.pdf' anywhere in the address counts, even before a query. Passing false keeps FilePreview
  // from judging the kind again by its own rule.
  if (!isPdf(address)) return <FilePreview url={address} isPdf={false} />;
  return (
    <View style={styles.file}>
      <Button title={openingText(address)} onPress={() => setIsOpen(true)} />
      {isOpen && (
        <RenderPdfOverlay uri={address} title={fileNameOf(address)} onClose={() => setIsOpen(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ file: { marginVertical: 10, marginHorizontal: 20 } });
