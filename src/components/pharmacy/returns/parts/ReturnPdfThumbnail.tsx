/*
 * Shows a document twice: as a small preview of 62, which is the frame of 64 less its border on
 * both sides, and in full inside a `ReturnModal`. The preview ignores touches so that they reach
 * the `Touchable` around it. The full document is mounted only while the modal is open.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { RenderPdfDocument } from '@/components/ui/RenderPdfDocument';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { Pdf } from '@/platform/pdf';
import { ReturnModal } from './ReturnModal';
import { thumbnail } from './thumbnail';

/** The first page of a document; a tap shows all of it. */
export function ReturnPdfThumbnail({ url }: { url: string }) {
  const [isOpen, setOpen] = useState(false);
  const { width, height } = useWindowDimensions();
  return (
    <>
      <Touchable
        {...generateTestID('button-openBill')}
        accessibilityLabel="Show the bill"
        onPress={() => setOpen(true)}
        style={thumbnail.frame}
      >
        <View pointerEvents="none">
          <Pdf url={url} width={62} height={62} page={1} />
        </View>
      </Touchable>
      <ReturnModal name="Document" modalVisible={isOpen} showCross close={() => setOpen(false)}>
        <RenderPdfDocument uri={url} width={Math.min(width, 545) * 0.88} height={height * 0.7} />
      </ReturnModal>
    </>
  );
}
