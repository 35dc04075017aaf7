/*
 * Tells the user that the registration is complete and shows the reference number, which can be
 * selected for copying. Both ways out are left to the parent.
 */
import { StyleSheet } from 'react-native';
import { OrderPlacedIcon } from '@/components/ui/icons/OrderPlacedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { NoticeCard } from '../NoticeCard';

/**
 * The screen passes goBack as onDone, so the button leaves the registration, and closeNotice as
 * onClose, which merely takes the notice away.
 */
type RegisteredNoticeProps = { referenceId: string; onClose: () => void; onDone: () => void };

export const RegisteredNotice = ({ referenceId, onClose, onDone }: RegisteredNoticeProps) => (
  <NoticeCard name="Registration complete" action="OKAY!" onAction={onDone} onClose={onClose}>
    <OrderPlacedIcon size="lg" resizeMode="contain" />
    <Text role="heading" aria-level={2} style={styles.title}>
      Registration complete !
    </Text>
    <Text style={styles.text}>You have been successfully registered on CoWIN</Text>
    <Text selectable style={styles.text}>{`REF ID : ${referenceId}`}</Text>
  </NoticeCard>
);

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
