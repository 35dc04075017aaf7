/*
 * Translates between the listing's Tab values and TabsComponent, which is given titles and reports
 * the index of the pressed one.
 */
import { StyleSheet } from 'react-native';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { colors, fonts } from '@/components/ui/theme';
import { useConfiguration } from '@/config/useConfiguration';
import type { Tab } from './params';

type DoctorTabsProps = { selected: Tab; counts: Record<Tab, number>; press: (tab: Tab) => void };

/**
 * Sets the order on the screen and also turns a pressed index back into a Tab.
 */
const tabs: Tab[] = ['VELORA', 'PARTNERS'];

/** The network's own doctors apart from those of its partner. */
export function DoctorTabs({ selected, counts, press }: DoctorTabsProps) {
  const { DOCTOR_PARTNER_TEXT } = useConfiguration();
  // The selection goes by title, count included, so data and selectedTab must both read from this
  // object: a new count then changes both together.
  const titles = {
    VELORA: `Velora Doctors (${counts.VELORA})`,
    PARTNERS: `${DOCTOR_PARTNER_TEXT} (${counts.PARTNERS})`,
  };
  return (
    <TabsComponent
      data={tabs.map((tab) => ({ title: titles[tab] }))}
      selectedTab={titles[selected]}
      onChange={(_, index) => press(tabs[index]!)}
      height={46}
      textStyle={styles.title}
      selectedTitleStyle={styles.selected}
    />
  );
}

const styles = StyleSheet.create({
  title: fonts.IBMPlexSansSemiBold(14),
  selected: { color: colors.APP_GREEN },
});
