/*
 * Wraps the slot picker in a "Reschedule" dialog with a confirm button below it, and lays a
 * spinner or an offline popup over it. One picker state, owned by the parent, drives the slots,
 * the scrolling, the button and both overlays.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { DialogLayer } from '@/components/ui/DialogLayer';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { SlotPicker } from './SlotPicker';
import type { SlotDoctor } from '../types';
import { useScrollToSlots } from './useScrollToSlots';
import type { SlotPickerState } from './useSlotPicker';

type SlotLayerProps = {
  doctor: SlotDoctor;
  picker: SlotPickerState;
  /**
   * Only decides the mode passed on for reporting: 'Physical' for a visit, otherwise none.
   */
  isVisit: boolean;
  button: string;
  /**
   * Gets no slot, so the parent reads it from the picker it passed in. The button stays disabled
   * until that holds one.
   */
  onConfirm: () => void;
  onClose: () => void;
};

/** Lets the user choose another time, over the screen of an appointment. */
export function SlotLayer({ doctor, picker, isVisit, button, ...props }: SlotLayerProps) {
  const scroller = useScrollToSlots(picker);
  return (
    <>
      <DialogLayer
        darkness={0.8}
        title="Reschedule"
        scroller={scroller}
        onClose={props.onClose}
        footer={
          <View style={styles.footer}>
            <Button title={button} disabled={!picker.slot} onPress={props.onConfirm} />
          </View>
        }
      >
        <SlotPicker picker={picker} doctor={doctor} reportedMode={isVisit ? 'Physical' : undefined} />
      </DialogLayer>
      <Spinner visible={picker.status === 'loading'} />
      {picker.status === 'offline' && <NoInterNetPopup onClickClose={picker.hideOffline} />}
    </>
  );
}

const styles = StyleSheet.create({
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: colors.SEPARATOR_LINE },
});
