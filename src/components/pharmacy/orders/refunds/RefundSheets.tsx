/*
 * Lists refunds in a bottom sheet and opens a second sheet, nested in the first, for the one that
 * is tapped. Closing the inner sheet leaves the list open.
 */
import { useState } from 'react';
import { BottomFeedbackModal } from '../parts/BottomFeedbackModal';
import type { Refund } from './refund';
import { RefundInformationSheet } from './RefundInformationSheet';
import { RefundStatusCard } from './RefundStatusCard';

type RefundSheetsProps = {
  isVisible: boolean;
  onClose: () => void;
  refunds?: readonly Refund[] | null;
  /**
   * Goes before the notes of the refund itself, which are used only when this is null or
   * undefined.
   */
  refundNotes?: readonly (string | null)[] | null;
  refundTitle?: string;
};

/** The refunds of an order or of a return, and above them what is known of the one that the user taps. */
export function RefundSheets({ isVisible, onClose, refunds, refundNotes, refundTitle }: RefundSheetsProps) {
  // The refund is also the flag that opens the inner sheet, so clearing it closes the sheet and
  // empties it at once.
  const [explained, setExplained] = useState<Refund>();
  const hideInformation = () => setExplained(undefined);
  return (
    <BottomFeedbackModal name={refundTitle || 'Refund'} modalVisible={isVisible} close={onClose}>
      <RefundStatusCard refunds={refunds ?? []} onTapInfo={setExplained} refundTitle={refundTitle} />
      <BottomFeedbackModal name="About this refund" modalVisible={Boolean(explained)} close={hideInformation}>
        <RefundInformationSheet
          refundDetails={explained}
          refundNotes={refundNotes ?? explained?.refundNotes}
          onClose={hideInformation}
        />
      </BottomFeedbackModal>
    </BottomFeedbackModal>
  );
}
