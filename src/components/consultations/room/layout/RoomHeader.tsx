/*
 * Draws the title bar of the consult room with a way back and a MANAGE button, and leaves what
 * both do to its caller.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { fonts, viewStyles } from '@/components/ui/theme';

type RoomHeaderProps = {
  /** The steps of the consultation follow as one with the header. */
  isFlat: boolean;
  /**
   * When false, the button stays in its place but is disabled.
   */
  canManage: boolean;
  onBack: () => void;
  onManage: () => void;
};

export const RoomHeader = ({ isFlat, canManage, onBack, onManage }: RoomHeaderProps) => (
  <Header
    container={isFlat ? styles.flat : styles.raised}
    title="CONSULT ROOM"
    leftIcon="backArrow"
    onPressLeftIcon={onBack}
    rightComponent={
      <Button
        title="MANAGE"
        disabled={!canManage}
        onPress={onManage}
        style={styles.button}
        titleTextStyle={styles.title}
      />
    }
  />
);

/**
 * In raised, the radius and border stand after the spread so that they win over those of the card
 * style.
 */
const styles = StyleSheet.create({
  flat: { borderBottomWidth: 0 },
  raised: { ...viewStyles.cardViewStyle, zIndex: 1, borderRadius: 0, borderBottomWidth: 0 },
  button: { width: 68, height: 24, borderRadius: 6 },
  title: fonts.IBMPlexSansSemiBold(12),
});
