/*
 * Decides how a shared file is shown. A PDF is put into the `pdf` state, which the popups of the
 * room lay over the chat; anything else goes to the image screen. A record with a `lumyxId` first
 * has a new address fetched, during which `isOpening` is true.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { getLumyxUrls } from '@/graphql/calls/records';
import { useNewestWins } from '@/helpers/newestWins';
import type { Room } from '../core/types';
import type { ChatMessage } from '../protocol';
import { isPdfName } from './uploads';

/**
 * One sign is enough: a record of type 'image' named 'scan.PDF' opens as a PDF.
 */
const isPdf = ({ fileType, fileName }: ChatMessage, address: string) =>
  fileType === 'pdf' || isPdfName(fileName) || isPdfName(address);

/** Opens what either side has shared: a document over the chat, a picture on a screen of its own. */
export function useOpenFile({ client, appointment, report }: Room) {
  const navigation = useNavigation<Navigation>();
  const loads = useNewestWins();
  const [isOpening, setIsOpening] = useState(false);
  const [pdf, setPdf] = useState<{ uri: string; title: string }>();

  function show(record: ChatMessage, address: string) {
    const { fileName } = record;
    // Cleared here because success, failure and files without a `lumyxId` all end in `show`.
    setIsOpening(false);
    if (isPdf(record, address)) setPdf({ uri: address, title: fileName || 'Document.pdf' });
    else
      navigation.navigate(AppRoutes.ImageSliderScreen, { images: [address], heading: fileName || 'Image' });
  }

  function openSharedFile(record: ChatMessage) {
    const { lumyxId, url = '' } = record;
    if (!lumyxId) {
      // Without this, the answer for a file tapped earlier could still open over this one.
      loads.stop();
      return show(record, url);
    }
    setIsOpening(true);
    // The address in the message may have expired.
    return loads.run(() => getLumyxUrls(client, appointment.patientId, [lumyxId]), {
      // An answer without an address falls back on the one in the message.
      onAnswer: ({ urls }) => show(record, urls[0] || url),
      onFailure(error) {
        report('downloadDocuments', error, isPdf(record, url) ? 'OPEN_PDF' : 'OPEN_IMAGE');
        show(record, url);
      },
    });
  }

  return { isOpening, pdf, openSharedFile, closePdf: () => setPdf(undefined) };
}

export type OpenFile = ReturnType<typeof useOpenFile>;
