import { StyleSheet, View } from 'react-native';
import { NotificationListener } from '@/components/consultations/notifications/NotificationListener';
import { colors } from '@/components/ui/theme';
import { statusBarHeight } from '@/helpers/deviceFacts';
import { HomeContext } from './HomeContext';
import { HomePage } from './HomePage';
import { useCallToken } from './loads/useCallToken';
import { useDeprecatedVersion } from './loads/useDeprecatedVersion';
import { useFirstShow } from './loads/useFirstShow';
import { useFocusCycle } from './loads/useFocusCycle';
import { useHomeLoads } from './loads/useHomeLoads';
import { usePatientChange } from './loads/usePatientChange';
import { useReorder } from './programmes/useReorder';
import { SearchablePage } from './search/SearchablePage';
import { WhatWaits } from './sections/WhatWaits';
import { UpdateAppPopup } from './widgets/UpdateAppPopup';

/** Where a signed-in user lands: what goes on with their health, and a way into everything. */
export function HomeScreen() {
  const loads = useHomeLoads();
  useFirstShow(loads);
  const visit = useFocusCycle(loads);
  usePatientChange(loads);
  useCallToken();
  useReorder();
  const depricatedAppData = useDeprecatedVersion();

  return (
    <HomeContext value={{ ...loads, ...visit }}>
      <View style={styles.screen}>
        <SearchablePage>{visit.isContentReady && <HomePage />}</SearchablePage>
        <WhatWaits />
      </View>
      <NotificationListener />
      <UpdateAppPopup depricatedAppData={depricatedAppData} />
    </HomeContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: statusBarHeight(), backgroundColor: colors.WHITE },
});
