import { StyleSheet, View } from 'react-native';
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
      <View style={styles.manage}>
        <Button
          title="MANAGE"
          disabled={!canManage}
          onPress={onManage}
          style={styles.button}
          titleTextStyle={styles.title}
        />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  manage: { width: 68 },
  button: { height: 24, borderRadius: 6 },
  title: fonts.IBMPlexSansSemiBold(12),
});
