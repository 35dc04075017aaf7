import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { WhiteBgGreenTick } from '@/components/ui/icons/WhiteBgGreenTick';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { returns } from '@/config/strings/returns';
import { OkayLink } from './OkayLink';

const SHOWN_FOR = 1500;

/** Goes by itself after a moment. */
export function SuccessNotice({ onClose }: { onClose: () => void }) {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    const timer = setTimeout(() => close(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Overlay name={returns.return_request_success} ignoresTaps onClose={onClose} style={styles.layer}>
      <WhiteBgGreenTick style={styles.check} />
      <Text role="alert" style={styles.text}>
        {returns.return_request_success}
      </Text>
      <OkayLink onPress={onClose} color={colors.WHITE} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { gap: 24, padding: 20, backgroundColor: colors.CONSULT_SUCCESS_TEXT },
  check: { width: 100, height: 100 },
  text: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 26, color: colors.WHITE, textAlign: 'center' },
});
