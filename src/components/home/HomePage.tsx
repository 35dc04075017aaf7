import type { ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ConsultShortcuts } from './sections/ConsultShortcuts';

/** Home from top to bottom. Each section knows whether it has something to show. */
const sections: ComponentType[] = [ConsultShortcuts];

export const HomePage = () => (
  <ScrollView bounces={false} contentContainerStyle={styles.page}>
    {sections.map((Section, index) => (
      <Section key={index} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
