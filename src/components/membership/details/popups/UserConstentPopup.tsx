/*
 * Asks the user to confirm something, with all wording supplied by the caller, by filling the
 * shared popup card with a heading, a text and one button.
 */
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { sectionText } from '../sections/sectionText';
import { PopupCard } from './PopupCard';
import { PopupHead } from './PopupHead';

type UserConstentPopupProps = {
  heading: string;
  subHeading: string;
  ctaText: string;
  onClose: () => void;
  /**
   * Confirming doesn't call onClose, so this callback must also close the popup if that is wanted.
   */
  onPressConfirm: () => void;
};

export const UserConstentPopup = (props: UserConstentPopupProps) => (
  <PopupCard name={props.heading} onClose={props.onClose}>
    <PopupHead heading={props.heading.toUpperCase()} onClose={props.onClose} />
    <Text style={sectionText.body}>{props.subHeading}</Text>
    <Button title={props.ctaText} onPress={props.onPressConfirm} />
  </PopupCard>
);
