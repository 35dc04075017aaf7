import { failures } from '@/config/strings/failures';
import { BottomPopUp } from './BottomPopUp';
import { PopUpButton } from './PopUpButton';

export function NoInterNetPopup({ onClickClose }: { onClickClose: () => void }) {
  return (
    <BottomPopUp title="Oops!" description={failures.noInternet} onPressBack={onClickClose}>
      <PopUpButton title="OK, GOT IT" testID="okGotIt" onPress={onClickClose} />
    </BottomPopUp>
  );
}
