import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultation } from '@/config/strings/consultations';
import { generateTestID } from '@/helpers/testId';
import { SectionHeaderComponent } from './SectionHeaderComponent';

type ResultGroupProps = {
  title: string;
  /** Missing when the group shows all of its results. */
  onViewAll?: () => void;
  children: ReactNode;
};

export const ResultGroup = ({ title, onViewAll, children }: ResultGroupProps) => (
  <View>
    <View style={styles.head}>
      <SectionHeaderComponent sectionTitle={title} style={styles.title} />
      {onViewAll && (
        <Touchable
          {...generateTestID(`button-viewAll-${title}`)}
          accessibilityLabel={`${consultation.viewAll}: ${title}`}
          onPress={onViewAll}
          style={styles.link}
        >
          <Text style={viewStyles.yellowTextStyle}>{consultation.viewAll}</Text>
        </Touchable>
      )}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginTop: 20, marginBottom: 13 },
  title: { flex: 1, marginTop: 0, marginBottom: 0 },
  link: { paddingHorizontal: 16 },
});
