/*
 * Shows the tab bar in three styles and two collapsible sections. The tab bars are fed from the
 * same data and the same state, so choosing a part of the day in one selects it in the others as
 * well. The collapsible sections get no state from here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CollapseView } from '@/components/ui/CollapseView';
import { AfternoonSelected } from '@/components/ui/icons/AfternoonSelected';
import { AfternoonUnselected } from '@/components/ui/icons/AfternoonUnselected';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { Section } from './Section';

const parts = ['Morning', 'Afternoon', 'Evening', 'Night'].map((title) => ({
  title,
  selectedIcon: <AfternoonSelected />,
  unselectedIcon: <AfternoonUnselected />,
}));

export function Sections() {
  // Must be one of the titles in `parts`, as the selected tab is identified by its title.
  const [part, setPart] = useState('Morning');
  // Spread into each tab bar, so that they differ just in the props written beside it.
  const shared = { data: parts, selectedTab: part, onChange: setPart };
  return (
    <Section title="Tabs, sections that open">
      <View style={{ gap: 16, marginHorizontal: -20 }}>
        <TabsComponent {...shared} />
        <TabsComponent {...shared} showTitleAndIcons scrollable />
        <TabsComponent {...shared} showIcons height={60} />
      </View>
      <View style={{ marginHorizontal: -20 }}>
        <CollapseView Heading="PAYMENT DETAILS" ChildComponent={<Text>Paid by card</Text>} />
        <CollapseView Heading="REPORT" isViewDownload isDown ChildComponent={<Text>Two pages</Text>} />
      </View>
    </Section>
  );
}
