/*
 * Takes the place of the list when there are no orders: a card with the message and one button
 * that leads to the search for tests. It has no props and no state, so the caller alone decides
 * when it shows.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { common } from '@/config/strings/common';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';

export function NoOrders() {
  const navigation = useNavigation<Navigation>();
  return (
    <Card heading={common.uhOh} description={common.noActiveOrders}>
      <Button
        title={diagnosticsOrders.orderNow}
        onPress={() => navigation.navigate(AppRoutes.SearchTestScene)}
        style={styles.button}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 16 } });
