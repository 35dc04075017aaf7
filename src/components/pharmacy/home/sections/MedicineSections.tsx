import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionBoundary } from '@/components/ui/SectionBoundary';
import { UploadPrescriptionCTANext } from '../../search/UploadPrescriptionCTANext';
import { Footer, LaterSection } from '../afterFirstSight';
import { BannerSection } from './BannerSection';
import { sectionsOf, type Section } from './model';
import { MyOrders } from './MyOrders';
import type { MedicineSectionsProps } from './types';

/** Sections of the first screenful. The script of all others (`LaterSection`) is fetched once these stand. */
const inSight: Record<string, ((page: MedicineSectionsProps) => React.ReactElement) | undefined> = {
  order_medicine_via_prescription: () => <UploadPrescriptionCTANext />,
  orders: ({ buyAgainLoading }) => <MyOrders buyAgainLoading={buyAgainLoading} />,
  my_banners: () => <BannerSection />,
};

/** The body of the pharmacy's home, in the order of the operator's layout. */
export function MedicineSections(page: MedicineSectionsProps) {
  const sections = sectionsOf(page.medicinePageData);
  const firstLater = sections.findIndex(({ section_key: key = '' }) => !inSight[key]);

  // The operator's layout may name a section a second time.
  const draw = (section: Section, index: number) => (
    <SectionBoundary key={`${section.section_key} ${index}`} label="Medicine_section">
      {inSight[section.section_key ?? '']?.(page) ?? <LaterSection section={section} {...page} />}
    </SectionBoundary>
  );

  return (
    <View style={styles.sections}>
      {sections.slice(0, firstLater).map(draw)}
      <Suspense>
        {sections.slice(firstLater).map(draw)}
        <Footer />
      </Suspense>
      {!page.error && <View style={styles.end} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 12, marginTop: 12 },
  end: { height: 20 },
});
