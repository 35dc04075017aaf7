import { useNavigation } from '@react-navigation/native';
import { FlatList, View } from 'react-native';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { viewStyles } from '@/components/ui/theme';
import { NotificationCard } from './NotificationCard';
import { useNotifications } from './useNotifications';

const EMPTY = 'No notifications available'.replaceAll(' ', '\u00a0');

/** What the user was told by push message, and where each message leads. */
export function NotificationScreen() {
  const navigation = useNavigation();
  const { rows, inbox, retry, read, follow } = useNotifications();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} title="NOTIFICATIONS" />
      {inbox === 'failed' && <FailureCard button="RETRY" onPress={retry} />}
      {inbox === 'loaded' && (
        <EmptyState title={EMPTY} text="News of your orders, appointments and reports will show here." />
      )}
      {!!rows?.length && (
        <FlatList
          keyboardShouldPersistTaps="handled"
          data={rows}
          keyExtractor={({ at }) => String(at)}
          renderItem={({ item }) => (
            <NotificationCard
              row={item}
              isUnread={item.isUnread}
              onPress={() => read(item.at, item.link)}
              onPressAction={() => follow(item.at, item)}
            />
          )}
        />
      )}
    </View>
  );
}
