/*
 * Tells the user in a bottom pop-up that saved details are fixed, and offers a new member instead;
 * the parent mounts and unmounts it through its callbacks.
 */
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { PopUpButton } from '@/components/ui/PopUpButton';
import { common } from '@/config/strings/common';

type CannotEditProps = { onClose: () => void; onNewMember: () => void };

export const CannotEdit = ({ onClose, onNewMember }: CannotEditProps) => (
  <BottomPopUp
    title="Uh oh! :("
    description={common.new_profile_confirmation_text}
    onPressBack={onClose}
    ignoresBackKey
  >
    <PopUpButton title="ADD NEW MEMBER" onPress={onNewMember} />
  </BottomPopUp>
);
