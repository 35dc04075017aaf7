/*
 * Puts the form's sheet, popups and final messages over the screen, each chosen from the form's
 * state. The popup field holds one value, so the contact and failure popups exclude each other.
 * Once raised is set, isDuplicate decides between the notice of an open enquiry and the success
 * animation.
 */
import { StyleSheet } from 'react-native';
import { SuccessAnimation } from '@/components/ui/icons/SuccessAnimation';
import { News } from '@/components/ui/News';
import { colors } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { AttachmentSheet } from './AttachmentSheet';
import { ContactPopup } from './ContactPopup';
import { FailurePopup } from './FailurePopup';
import { TicketAlreadyExistPopup } from './TicketAlreadyExistPopup';
import type { TicketFormState } from './useTicketForm';

/**
 * The gap reaches the failure popup alone, where it stands before the mail address.
 */
type TicketLayersProps = { form: TicketFormState; mailGap?: string };

/** What the form asks and says over the screen. */
export const TicketLayers = ({ form, mailGap }: TicketLayersProps) => (
  <>
    <AttachmentSheet attachments={form.attachments} />
    {form.popup === 'contact' && <ContactPopup form={form} />}
    {form.popup === 'failed' && <FailurePopup gap={mailGap} onClose={form.closePopup} />}
    {form.raised && (form.raised.isDuplicate ? <TicketAlreadyExistPopup /> : <Success />)}
  </>
);

/**
 * The animation has no words, so the label on the status is what a screen reader can tell of the
 * success.
 */
const Success = () => (
  <TopLayer aria-label="Your enquiry is raised" animationType="fade">
    <News role="status" accessibilityLabel="Your enquiry is raised" style={styles.success}>
      <SuccessAnimation resizeMode="contain" style={styles.animation} />
    </News>
  </TopLayer>
);

const styles = StyleSheet.create({
  success: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.APP_GREEN },
  animation: { width: '100%', height: '100%' },
});
