/*
 * Gathers requests behind a narrow tab and shows them as a list once the tab is pressed. Opening
 * puts the array of that moment into state, and later requests go into new arrays, so an open list
 * stands still until it is closed and opened again.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, getTextStyle } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { observeRequests, type SeenRequest } from '@/platform/network/requests';

const KEPT = 200;

/** For testers: a tab at the edge of the screen that opens the list of requests, the latest first. */
export function NetworkLog() {
  // A ref, so that a request does not render the log again.
  const requests = useRef<SeenRequest[]>([]);
  const [shown, setShown] = useState<SeenRequest[]>();
  useEffect(
    () =>
      observeRequests((request) => {
        // Builds a new array, since changing the old one would alter a list that is on show. The
        // 201st request pushes out the oldest, at the end.
        requests.current = [request, ...requests.current].slice(0, KEPT);
      }),
    [],
  );

  // Only `undefined` means closed: an empty array is truthy, so the list opens even before the
  // first request.
  if (!shown)
    return (
      <View pointerEvents="box-none" style={styles.edge}>
        <Touchable
          {...generateTestID('button-NetworkLog')}
          accessibilityLabel="Network log"
          style={styles.tab}
          onPress={() => setShown(requests.current)}
        />
      </View>
    );
  // Status 0 reads "failed" and is coloured like 400 and above.
  return (
    <View style={styles.list}>
      <Touchable
        {...generateTestID('button-NetworkLogClose')}
        style={styles.close}
        onPress={() => setShown(undefined)}
      >
        <Text style={styles.text}>Close</Text>
      </Touchable>
      <ScrollView>
        {shown.map(({ status, method, address, milliseconds }, index) => (
          <Text key={index} style={[styles.text, (status === 0 || status >= 400) && styles.failed]}>
            {`${status || 'failed'} ${method} ${address} (${milliseconds} ms)`}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // Cuts the touch area off at the edge: beyond it, it would make the page wider than the screen.
  edge: { position: 'absolute', right: 0, top: '45%', width: 24, alignItems: 'flex-end', overflow: 'hidden' },
  tab: {
    width: 4,
    height: 44,
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
    backgroundColor: 'rgba(2, 71, 91, 0.15)',
  },
  list: { ...StyleSheet.absoluteFill, padding: 16, backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  close: { alignSelf: 'flex-end', padding: 12 },
  text: getTextStyle('R', 12, colors.WHITE, 1, 20),
  failed: { color: colors.APP_YELLOW },
});
