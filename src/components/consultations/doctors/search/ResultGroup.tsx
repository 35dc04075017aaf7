/*
 * Puts a heading, with a link beside it when there is more to show, above the rows it is given. It
 * holds no state: the caller decides on the link by passing onViewAll or leaving it out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeaderComponent } from '@/components/ui/SectionHeaderComponent';
import { TextButton } from '@/components/ui/TextButton';
import { consultation } from '@/config/strings/consultations';

type ResultGroupProps = {
  title: string;
  /**
   * The link is read out with the group's title added, as several groups may share this text.
   */
  viewAll?: string;
  /** Missing when the group shows all of its results. */
  onViewAll?: () => void;
  children: ReactNode;
};

export const ResultGroup = ({
  title,
  viewAll = consultation.viewAll,
  onViewAll,
  children,
}: ResultGroupProps) => (
  <View>
    <View style={styles.head}>
      <SectionHeaderComponent sectionTitle={title} style={styles.title} />
      {onViewAll && (
        <TextButton
          title={viewAll}
          accessibilityLabel={`${viewAll}: ${title}`}
          onPress={onViewAll}
          style={styles.link}
        />
      )}
    </View>
    {children}
  </View>
);

/**
 * The header's own margins are zeroed because head spaces heading and link together.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginTop: 20, marginBottom: 13 },
  title: { flex: 1, marginTop: 0, marginBottom: 0 },
  link: { marginRight: 20 },
});
