/*
 * Feeds the result of `useHomeLoads` into the first-show and focus-cycle hooks, then merges it
 * with the visit into one context value for everything below; where both hold the same key, the
 * visit's wins. The page itself appears once the visit's content is ready. The medibar and the
 * attendants are lazy and wait for a separate flag.
 */
import { useIsFocused } from '@react-navigation/native';
import { startTransition, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';
import { Attendants, HomeMedibar } from './afterFirstSight';
import { HomeContext } from './HomeContext';
import { HomePage } from './HomePage';
import { useFirstShow } from './loads/useFirstShow';
import { useFocusCycle } from './loads/useFocusCycle';
import { useHomeLoads } from './loads/useHomeLoads';
import { SearchablePage } from './search/SearchablePage';

/** Where a signed-in user lands: what goes on with their health, and a way into everything. */
export function HomeScreen() {
  const loads = useHomeLoads();
  useFirstShow(loads);
  const visit = useFocusCycle(loads);

  // Goes to true once and is never set back, so the medibar and attendants stay mounted even if
  // `stands` turns false again.
  const [hasStood, setHasStood] = useState(false);
  const isFocused = useIsFocused();
  // Loads also while it lies below a screen that a link has opened.
  const stands = visit.isContentReady || !isFocused;
  useEffect(() => {
    if (stands) startTransition(() => setHasStood(true));
  }, [stands]);

  return (
    <HomeContext value={{ ...loads, ...visit }}>
      <View style={styles.screen}>
        <SearchablePage
          foot={
            hasStood && (
              <Suspense>
                <HomeMedibar />
              </Suspense>
            )
          }
        >
          {visit.isContentReady && <HomePage />}
        </SearchablePage>
        {hasStood && (
          <Suspense>
            <Attendants />
          </Suspense>
        )}
      </View>
    </HomeContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
});
