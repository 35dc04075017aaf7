/*
 * Shows a notice's title and text above a single button, and leaves it to the caller's `onClose`
 * to decide what follows.
 */
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { PopUpButton } from '@/components/ui/PopUpButton';
import type { Notice } from './texts';

type NoticePopupProps = { notice: Notice; onClose: () => void };

/** Only its button closes it. */
export const NoticePopup = ({ notice, onClose }: NoticePopupProps) => (
  <BottomPopUp title={notice.title} description={notice.text}>
    <PopUpButton title="OK, GOT IT" testID="GotIt" onPress={onClose} />
  </BottomPopUp>
);
