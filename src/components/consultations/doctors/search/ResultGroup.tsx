import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { consultation } from '@/config/strings/consultations';

type ResultGroupProps = {
  title: string;
  /** Missing when the group shows all of its results. */
  onViewAll?: () => void;
  children: ReactNode;
};

export const ResultGroup = ({ title, onViewAll, children }: ResultGroupProps) => (
  <View>
    <SectionName
      leftText={title}
      rightText={onViewAll && consultation.viewAll}
      onPressRightText={onViewAll}
      style={styles.title}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({ title: { marginTop: 20, marginBottom: 13 } });
