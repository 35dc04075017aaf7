import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { fonts } from '@/components/ui/theme';

type RoomHeaderProps = { canManage: boolean; onBack: () => void; onManage: () => void };

export const RoomHeader = ({ canManage, onBack, onManage }: RoomHeaderProps) => (
  <Header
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

const styles = StyleSheet.create({
  button: { width: 68, height: 24, borderRadius: 6 },
  title: fonts.IBMPlexSansSemiBold(12),
});
