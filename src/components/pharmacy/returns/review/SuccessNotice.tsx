/*
 * Covers the screen with the outcome of a filed return. Normally that is a short success message
 * that closes after a moment. If the order already had a request with other items, it lists those
 * instead and stays until the user closes it. Timer and button end in the same `onClose`.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { WhiteBgGreenTick } from '@/components/ui/icons/WhiteBgGreenTick';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { returns } from '@/config/strings/returns';
import { ifKnown } from '@/helpers/text';
import type { FiledItem } from './model';
import { OkayLink } from './OkayLink';

/**
 * Milliseconds.
 */
const SHOWN_FOR = 1500;
const BEFORE = 'An earlier request for this order has been submitted';

type SuccessNoticeProps = {
  /** The items of an earlier request, if they differ from those chosen now. */
  filedBefore?: readonly FiledItem[];
  /**
   * Can be called by the timer and by a press shortly before it, so it has to bear a second call.
   */
  onClose: () => void;
};

/** Closes by itself after a moment, unless `filedBefore` has to be read. */
export function SuccessNotice({ filedBefore, onClose }: SuccessNoticeProps) {
  // An effect event calls the latest `onClose` without being a dependency. The parent passes a new
  // function on each render, and as a dependency that would restart the timer every time.
  const close = useEffectEvent(onClose);
  const isBrief = !filedBefore;
  useEffect(() => {
    if (!isBrief) return;
    // The cleanup below stops the timer when the notice is unmounted or ceases to be brief, so it
    // cannot close anything later.
    const timer = setTimeout(() => close(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isBrief]);
  return (
    <Overlay
      name={filedBefore ? BEFORE : returns.return_request_success}
      ignoresTaps
      onClose={onClose}
      style={styles.layer}
    >
      <WhiteBgGreenTick style={styles.check} />
      <Text role="alert" style={styles.text}>
        {filedBefore ? BEFORE : returns.return_request_success}
      </Text>
      {filedBefore && (
        <Text style={styles.items}>
          {`It holds: ${filedBefore.map(({ name, quantity }) => `${name ?? ''}${ifKnown` (${quantity})`}`).join(', ')}. What you have chosen now was not added to it. For anything else please ask for help with this order.`}
        </Text>
      )}
      <OkayLink onPress={onClose} color={colors.WHITE} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { gap: 24, padding: 20, backgroundColor: colors.CONSULT_SUCCESS_TEXT },
  check: { width: 100, height: 100 },
  text: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 26, color: colors.WHITE, textAlign: 'center' },
  items: {
    ...fonts.IBMPlexSansMedium(14),
    padding: 16,
    borderRadius: 10,
    overflow: 'hidden',
    lineHeight: 21,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE,
  },
});
