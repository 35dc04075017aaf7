import { Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailureCard } from '@/components/ui/FailureCard';
import { SectionBoundary } from '@/components/ui/SectionBoundary';
import { renderMedicineBannerShimmer } from '@/components/ui/shimmer/pharmacy';
import { UploadPrescriptionCTANext } from '../../search/UploadPrescriptionCTANext';
import { CartNudge } from '../../buyAgain/OrvanaBottomContainer';
import { Footer, LaterSection } from '../afterFirstSight';
import { BannerSection } from './BannerSection';
import { sectionsOf, type Section } from './model';
import { MyOrders } from './MyOrders';
import type { MedicineSectionsProps } from './types';

const PATIENCE = 3000;

/** Sections of the first screenful. The script of all others (`LaterSection`) is fetched once these stand. */
const inSight: Record<string, ((page: MedicineSectionsProps) => React.ReactElement) | undefined> = {
  order_medicine_via_prescription: () => <UploadPrescriptionCTANext />,
  orders: ({ buyAgainLoading }) => <MyOrders buyAgainLoading={buyAgainLoading} />,
  my_banners: () => <BannerSection />,
};

/** The body of the pharmacy's home, in the order of the operator's layout. */
export function MedicineSections(page: MedicineSectionsProps) {
  const isSettled = useSettled(Boolean(page.medicinePageData));
  const sections = sectionsOf(page.medicinePageData);
  const firstLater = sections.findIndex(({ section_key: key }) => !inSight[key]);

  // The operator's layout may name a section a second time.
  const draw = (section: Section, index: number) => (
    <SectionBoundary key={`${section.section_key} ${index}`} label="Medicine_section">
      {inSight[section.section_key]?.(page) ?? <LaterSection section={section} {...page} />}
    </SectionBoundary>
  );

  // Until the order of the sections is known only the first one shows: others would move under a tap.
  if (!isSettled)
    return (
      <View style={styles.sections}>
        {sections.slice(0, 1).map(draw)}
        {renderMedicineBannerShimmer()}
      </View>
    );
  return (
    <View style={styles.sections}>
      {sections.slice(0, firstLater).map(draw)}
      {page.retry && <FailureCard button="RETRY" onPress={page.retry} />}
      <Suspense>
        {sections.slice(firstLater).map(draw)}
        <CartNudge />
        <Footer />
      </Suspense>
      {!page.error && <View style={styles.end} />}
    </View>
  );
}

/** Whether the layout has been loaded, or has taken too long to wait for. */
function useSettled(isKnown: boolean) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isKnown || isLate;
}

const styles = StyleSheet.create({
  sections: { gap: 12, marginTop: 12 },
  end: { height: 20 },
});
