import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { useOneTapBooking } from './useOneTapBooking';

/** Stands while a link is turned into a booking of lab tests. */
export function OneTapBooking() {
  const { params } = useRoute<RouteProp<{ booking: { link?: string } | undefined }>>();
  useOneTapBooking(params?.link);
  return (
    <View style={styles.page}>
      <Spinner backgroundColor={colors.CLEAR} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.WHITE } });
