import { StyleSheet, View } from 'react-native';
import { OrderPlacedIcon } from '@/components/ui/icons/OrderPlacedIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

type RegisteredNoticeProps = { referenceId: string; onClose: () => void; onDone: () => void };

export const RegisteredNotice = ({ referenceId, onClose, onDone }: RegisteredNoticeProps) => (
  <Overlay onClose={onClose}>
    <View style={styles.card}>
      <OrderPlacedIcon size="lg" resizeMode="contain" />
      <Text role="heading" aria-level={2} style={styles.title}>
        Registration complete !
      </Text>
      <Text style={styles.text}>You have been successfully registered on CoWIN</Text>
      <Text selectable style={styles.text}>{`REF ID : ${referenceId}`}</Text>
      <Touchable onPress={onDone} style={styles.done}>
        <Text style={viewStyles.yellowTextStyle}>OKAY!</Text>
      </Touchable>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    width: '85%',
    maxWidth: 400,
    alignItems: 'center',
    gap: 12,
    padding: 24,
  },
  title: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
  done: { alignSelf: 'flex-end', paddingVertical: 8 },
});
