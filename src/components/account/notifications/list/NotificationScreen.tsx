/*
 * Lists the notifications that `useNotifications` supplies, or says that there are none. While
 * `rows` is undefined just the header is drawn, so a list that is not there yet is not taken for
 * an empty one. A tap on a card goes to `read`, a tap on its action to `follow`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import { Header } from '@/components/ui/Header';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { NotificationCard } from './NotificationCard';
import { useNotifications } from './useNotifications';

/**
 * Non-breaking spaces keep the words from being wrapped onto separate lines.
 */
const EMPTY = 'No notifications available'.replaceAll(' ', '\u00a0');

/** What the user was told by push message, and where each message leads. */
export function NotificationScreen() {
  const navigation = useNavigation();
  // `read` and `follow` are told the message by `at`, which also serves as the list key and so
  // must be unique among the rows.
  const { rows, read, follow } = useNotifications();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} title="NOTIFICATIONS" />
      {rows?.length === 0 && (
        <View style={styles.middle}>
          <Text style={styles.empty}>{EMPTY}</Text>
        </View>
      )}
      {!!rows?.length && (
        <FlatList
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

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  empty: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
});
