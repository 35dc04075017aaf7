import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { PopUpButton } from '@/components/ui/PopUpButton';
import type { Notice } from './texts';

type NoticePopupProps = { notice: Notice; onClose: () => void };

export const NoticePopup = ({ notice, onClose }: NoticePopupProps) => (
  <BottomPopUp title={notice.title} description={notice.text} onPressBack={onClose}>
    <PopUpButton title="OK, GOT IT" testID="GotIt" onPress={onClose} />
  </BottomPopUp>
);
