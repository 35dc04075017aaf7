/*
 * Draws the booking dialog: tabs for the ways to consult on top, the choice of time in the middle
 * and PROCEED below. What it shows comes from useConsultOverlay, which holds the tab, the choice
 * between now and later and the slot picker. The online tab starts with NowOrLater and adds the
 * calendar only for a later time, while the visit tab shows the calendar at once. The spinner and
 * the offline popup follow the picker's status and are drawn after the dialog, as its siblings.
 */
import { StyleSheet, View } from 'react-native';
import { SlotPicker } from '@/components/shared/booking/slots/SlotPicker';
import { useScrollToSlots } from '@/components/shared/booking/slots/useScrollToSlots';
import { WhatsAppStatus } from '@/components/shared/booking/WhatsAppStatus';
import { Button } from '@/components/ui/Button';
import { DialogLayer } from '@/components/ui/DialogLayer';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { Spinner } from '@/components/ui/Spinner';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { VisitNote } from '../../slots/VisitNote';
import { NowOrLater } from './NowOrLater';
import { useConsultOverlay, type ConsultOverlayProps } from './useConsultOverlay';

/** Books a consultation over the screen of a doctor. Draw it last in a view that fills the screen. */
export function ConsultOverlay(props: ConsultOverlayProps) {
  // This one object is also handed to NowOrLater. Calling the hook a second time there would
  // create a separate tab, choice and picker.
  const overlay = useConsultOverlay(props);
  const { picker, isOnline } = overlay;
  // An online doctor who is free in 45 minutes gets no calendar until the user asks for a later
  // time; a visit needs one whatever the wait.
  const hasCalendar = !isOnline || overlay.isLater;
  // Leaving scrollToSlot out counts as true; only an explicit false turns the scrolling off.
  // Without a calendar there is nothing to scroll to.
  const scroller = useScrollToSlots(picker, hasCalendar && props.scrollToSlot !== false);

  return (
    <>
      <DialogLayer
        title="Book a consultation"
        header={<TabsComponent data={overlay.tabs} selectedTab={overlay.tab} onChange={overlay.changeTab} />}
        scroller={scroller}
        onClose={() => props.setdisplayoverlay(false)}
        style={props.mainContainerStyle}
        footer={
          <View style={styles.footer}>
            <Button title="PROCEED" disabled={!overlay.canProceed} onPress={overlay.proceed} />
          </View>
        }
      >
        <View style={styles.column}>
          {isOnline && <NowOrLater overlay={overlay} doctorName={props.doctor.displayName} />}
          {hasCalendar && (
            <SlotPicker
              picker={picker}
              doctor={props.doctor}
              reportedMode={isOnline ? 'Online' : 'Physical'}
              hasWeeks={!isOnline}
            />
          )}
          <View style={styles.note}>
            <Text style={styles.noteText}>
              {isOnline ? common.DisclaimerText : common.agreePhysicalConsultTC}
            </Text>
          </View>
          {overlay.isWhatsAppOffered && (
            <WhatsAppStatus isSelected={overlay.hasWhatsApp} onPress={overlay.toggleWhatsApp} />
          )}
          {!isOnline && <VisitNote />}
        </View>
      </DialogLayer>
      <Spinner visible={picker.status === 'loading'} />
      {picker.status === 'offline' && <NoInterNetPopup onClickClose={picker.hideOffline} />}
    </>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  note: { padding: 12, borderRadius: 8, backgroundColor: colors.LIGHT_BLUE_BGK },
  noteText: { ...fonts.IBMPlexSansMedium(11), lineHeight: 17, color: colors.SHERPA_BLUE },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: colors.SEPARATOR_LINE },
});
