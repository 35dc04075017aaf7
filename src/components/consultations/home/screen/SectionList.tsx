/*
 * Looks up a component for each section by its display_type and gives it the page and a report
 * function bound to the section and its rank. The sections come from the shared consult data,
 * where null counts as an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { SectionBoundary } from '@/components/ui/SectionBoundary';
import { useConsultData } from '@/providers/ConsultData';
import type { Section } from '../types';
import type { Page } from './page';
import { sectionViews } from './sectionViews';

/** The sections of the selected tab, in the operator's order. Each shows once it has something to show. */
export function SectionList({ page }: { page: Page }) {
  const sections = (useConsultData().selectedTabSection ?? []) as Section[];
  return (
    <View style={styles.list}>
      {sections.map((section, index) => {
        // A missing or unknown kind finds no component and is skipped, but it still uses up its
        // rank: if the second of three is unknown, the third reports rank 3.
        const Content = sectionViews[section.display_type ?? ''];
        return (
          Content && (
            <SectionBoundary key={`${section.display_type} ${index}`} label="ConsultHomeScreen_section">
              <Content
                section={section}
                page={page}
                onItemClick={page.report({ section, rank: index + 1 })}
              />
            </SectionBoundary>
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 20, paddingTop: 12, paddingBottom: 24 } });
