/*
 * Holds the table from a section's display_type to the component that draws it. The components
 * share one set of props and take their content from the shared consult data, from the section's
 * metadata, or leave it to the card they render. Those that read a list here return null while it
 * is empty, which takes the heading away too. Titled supplies the usual heading, and unlessEmpty
 * wraps the kinds that a max_count of 0 must hide.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentType, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import type { ConsultPackageSummary, VisualStory } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { AskVelora } from '@/components/shared/homePages/doctors/AskVelora';
import { ConsultedDoctorsCard } from '@/components/shared/homePages/doctors/ConsultedDoctorsCard';
import { HeadingTitleDescription } from '@/components/shared/homePages/doctors/HeadingTitleDescription';
import type { Offer } from '@/components/shared/offers/types';
import { ConsultationRoom } from '@/components/ui/icons/ConsultationRoom';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { colors } from '@/components/ui/theme';
import { consultation } from '@/config/strings/consultations';
import { useConsultData } from '@/providers/ConsultData';
import { TopSpecialitiesCard } from '../../doctors/search/TopSpecialitiesCard';
import { HealthPlans } from '../../packages/home/HealthPlans';
import { MyPackages } from '../../packages/home/MyPackages';
import { OneTapBanner } from '../../packages/home/OneTapBanner';
import { SymptomsCard } from '../../packages/home/SymptomsCard';
import { TitleImageCard } from '../../packages/home/TitleImageCard';
import { VisualStories } from '../../packages/home/VisualStories';
import { getConsultAllMetadataSpecialities, type BoughtPackage } from '../loads/model';
import { BannerCarousel } from '../sections/BannerCarousel';
import { BestOffers } from '../sections/BestOffers';
import { DoctorsOfTheHour, type FeaturedDoctor } from '../sections/DoctorsOfTheHour';
import { HospitalsCard } from '../sections/HospitalsCard';
import type { Hospital } from '../sections/HospitalTile';
import type { OnItemClick, Section } from '../types';
import { postAppointmentsOpened, postOtherSpecialities } from './events';
import type { Page } from './page';

/**
 * onItemClick is already bound to the section and its rank, so a view passes only the item's
 * attributes and the action.
 */
type SectionProps = { section: Section; page: Page; onItemClick: OnItemClick };

const SCREEN = 'Consult Home Screen';

/**
 * Calls a hook, so it must run at the top of a component, ahead of an early `return null`.
 */
const useOpen = () => useNavigation<Navigation>().navigate;

type TitledProps = PropsWithChildren<{
  section: Section;
  btnTitle?: string;
  onPress?: () => void;
  description?: string;
}>;

/**
 * Props other than section and children go straight to the heading. They are spread after the
 * title, so a title among them would win; TitledProps therefore has none.
 */
const Titled = ({ section, children, ...heading }: TitledProps) => (
  <View style={styles.section}>
    <HeadingTitleDescription title={section.section_title ?? ''} {...heading} />
    {children}
  </View>
);

function Specialities({ section, page, onItemClick }: SectionProps) {
  const open = useOpen();
  const { newConsultHomeScreenTopSpecialities: top } = useConsultData();
  const specialities = section.metadata?.specialities;
  // The shared top list only decides whether the section shows; what is drawn comes from the
  // section's own metadata. Both must be there.
  if (top.length === 0 || !specialities) return null;
  const { isOnlineConsultMode, locationFlagOnlineConsultation } = page;
  const { consultTypeCta } = page.params;
  // Reports the press twice, to CleverTap before navigating and through onItemClick afterwards.
  // The item is empty because no single speciality was chosen.
  const openAll = () => {
    postOtherSpecialities(page.reader);
    // The helper takes a list of sections, hence the array around this one. A null title is turned
    // into undefined, which leaves the parameter unset.
    open(AppRoutes.AllSpecialities, {
      isOnlineConsultMode,
      locationFlagOnlineConsultation,
      consultTypeCta,
      sectionTitle: section.section_title ?? undefined,
      metadataSpecialities: getConsultAllMetadataSpecialities([section]),
    });
    onItemClick({}, 'Clicked on View All');
  };
  return (
    <Titled section={section} btnTitle={consultation.viewAll} onPress={openAll}>
      <TopSpecialitiesCard
        specialities={specialities}
        maxCount={section.max_count ?? undefined}
        consultTypeCta={consultTypeCta}
        onItemClick={(item) => onItemClick(item, 'Item Selected')}
      />
    </Titled>
  );
}

/**
 * Depends on the package's mobile banner: a package without one hides the section, heading
 * included. As the table does not wrap this view, a max_count of 0 does not hide it.
 */
function OneTap({ section }: SectionProps) {
  const oneTapPackage = useConsultData().oneTapPackage as ConsultPackageSummary | null;
  if (!oneTapPackage?.PackMobileBanner) return null;
  return (
    <Titled section={section}>
      <OneTapBanner oneTapPackage={oneTapPackage} />
    </Titled>
  );
}

function Plans({ section, onItemClick }: SectionProps) {
  const open = useOpen();
  // The cast changes only the type and checks nothing at run time. The value has to be an array,
  // even before loading, because reading the length of null would throw.
  const packages = useConsultData().packages as ConsultPackageSummary[];
  if (packages.length === 0) return null;
  // A single package has the button to all of them beside it, so the heading has none.
  const isAlone = section.max_count === 1 || packages.length === 1;
  // With five packages and a max_count of 3 the heading reads "view all"; with a max_count of 1
  // its button title is empty, although five exist. The handler is passed in both cases.
  return (
    <Titled
      section={section}
      btnTitle={isAlone ? '' : consultation.viewAll}
      onPress={() => open(AppRoutes.ConsultPackageList)}
    >
      <HealthPlans data={packages} maxCount={section.max_count} onItemClick={onItemClick} />
    </Titled>
  );
}

/**
 * The list is tested here and not left to BestOffers, because the heading drawn around it would
 * otherwise remain above nothing.
 */
function Offers({ section, onItemClick }: SectionProps) {
  const offers = useConsultData().consultOffers as Offer[];
  if (offers.length === 0) return null;
  return (
    <Titled section={section}>
      <BestOffers data={offers} maxCount={section.max_count} onItemClick={onItemClick} />
    </Titled>
  );
}

/**
 * Draws its heading directly, since Titled accepts no title style and the title has to be white on
 * the gradient.
 */
function FeaturedDoctors({ section, page, onItemClick }: SectionProps) {
  const doctors = useConsultData().doctorsOfTheHour as FeaturedDoctor[];
  if (doctors.length === 0) return null;
  return (
    <LinearGradientComponent style={styles.band}>
      <HeadingTitleDescription title={section.section_title ?? ''} titleStyle={styles.onBand} />
      <DoctorsOfTheHour
        data={doctors}
        maxCount={section.max_count}
        isDeeplink={page.params.isDeeplink}
        onItemClick={onItemClick}
      />
    </LinearGradientComponent>
  );
}

function Symptoms({ section, onItemClick }: SectionProps) {
  // Metadata may be null, and destructuring null would throw; the empty object makes both values
  // undefined instead.
  const { symptoms, section_description } = section.metadata ?? {};
  if (!symptoms?.length) return null;
  // With `||` an empty description falls back to the standard text too, which `??` would let
  // through. The press is reported without saying which symptom it was.
  return (
    <Titled section={section} description={section_description || consultation.symptomCheckerDescription}>
      <SymptomsCard
        data={section}
        maxCount={section.max_count}
        onItemClick={() => onItemClick({}, 'Item Selected')}
      />
    </Titled>
  );
}

/**
 * The whole list goes along with max_count; nothing is cut to that number here.
 */
function Stories({ section, onItemClick }: SectionProps) {
  const stories = useConsultData().visualStories as VisualStory[];
  if (stories.length === 0) return null;
  return (
    <Titled section={section}>
      <VisualStories data={stories} maxCount={section.max_count} onItemClick={onItemClick} />
    </Titled>
  );
}

/**
 * Reads the packages the user has bought, which the shared data keeps apart from those that Plans
 * offers.
 */
function BoughtPackages({ section, onItemClick }: SectionProps) {
  const packages = useConsultData().consultPurchasedPackages as BoughtPackage[];
  if (packages.length === 0) return null;
  return (
    <Titled section={section}>
      <MyPackages data={packages} maxCount={section.max_count} onItemClick={onItemClick} />
    </Titled>
  );
}

/**
 * Has no list to test, so the card gets the title as a prop instead of sitting inside Titled.
 * Whether the title shows without doctors is then the card's decision.
 */
const KnownDoctors = ({ section, page, onItemClick }: SectionProps) => (
  <ConsultedDoctorsCard
    maxCount={section.max_count}
    sectionTitle={section.section_title ?? undefined}
    isDeeplink={page.params.isDeeplink}
    screenName={SCREEN}
    currentPatient={page.reader.patient}
    allCurrentPatients={page.reader.family}
    onItemClick={(item) => onItemClick(item, 'Item Selected')}
  />
);

/**
 * Depends on no loaded data and is not wrapped in the table, so it shows whenever the layout names
 * it, even with a max_count of 0.
 */
function Appointments({ section, page, onItemClick }: SectionProps) {
  const open = useOpen();
  // The CleverTap event goes out before the screen changes, the section's own report after it.
  const press = () => {
    postAppointmentsOpened(page.reader);
    open(AppRoutes.Consult, { isBack: true });
    onItemClick({}, 'Item Selected');
  };
  return (
    <Titled section={section}>
      <TitleImageCard title={section.section_title ?? ''} leftIcon={<ConsultationRoom />} onPress={press} />
    </Titled>
  );
}

/**
 * Stays hidden until the shared data holds at least one hospital, so a user without nearby results
 * sees no bare heading.
 */
function Hospitals({ section, page, onItemClick }: SectionProps) {
  const hospitals = useConsultData().nearByHospitals as Hospital[];
  if (hospitals.length === 0) return null;
  return (
    <Titled section={section}>
      <HospitalsCard
        data={hospitals}
        maxCount={section.max_count}
        isDeeplink={page.params.isDeeplink}
        onItemClick={onItemClick}
      />
    </Titled>
  );
}

/**
 * Gets its pictures through the section itself, so no list is tested here and the heading is drawn
 * in any case. The reader goes along as well.
 */
const Pictures = ({ section, page, onItemClick }: SectionProps) => (
  <Titled section={section}>
    <BannerCarousel section={section} reader={page.reader} onItemClick={onItemClick} />
  </Titled>
);

/**
 * Stands without the Titled heading, so the section's title is not used.
 */
const SymptomChecker = ({ onItemClick }: SectionProps) => (
  <AskVelora screenName={SCREEN} onItemClick={() => onItemClick({}, 'Item Selected')} />
);

/** Hides a section whose `max_count` is 0. */
const unlessEmpty = (Content: ComponentType<SectionProps>) =>
  function Counted(props: SectionProps) {
    // Only the number 0 hides a section; a missing or null max_count lets it through. Testing in a
    // wrapper means that the hooks of a hidden view do not run. Wrap at module level, as the table
    // does: wrapping during a render would create a new component type each time and remount the
    // section.
    return props.section.max_count === 0 ? null : <Content {...props} />;
  };

/** The component for each kind of section. Other kinds are drawn elsewhere on the page, or not known yet. */
export const sectionViews: Record<string, ComponentType<SectionProps> | undefined> = {
  IMAGE_TITLE_RECTANGULAR_CARD: unlessEmpty(Specialities),
  FULL_IMAGE_BANNER: OneTap,
  HALF_IMAGE_BANNER: unlessEmpty(Plans),
  OFFERS_BANNER: unlessEmpty(Offers),
  CAROUSAL: unlessEmpty(FeaturedDoctors),
  IMAGE_TITLE_SQUARE_CARD: unlessEmpty(Symptoms),
  STORIES: unlessEmpty(Stories),
  PACKAGES: unlessEmpty(BoughtPackages),
  IMAGE_TITLE_SUBTITLE_RECTANGULAR_CARD: unlessEmpty(KnownDoctors),
  TITLE_CARD: Appointments,
  IMAGE_TITLE_SUBTITLE_LOCATION_CARD: unlessEmpty(Hospitals),
  BANNER_CAROUSAL: Pictures,
  TITLE_SUBTITLE_IMAGES_BUTTON: unlessEmpty(SymptomChecker),
};

const styles = StyleSheet.create({
  section: { gap: 10 },
  band: { gap: 12, paddingVertical: 16 },
  onBand: { color: colors.WHITE },
});
