/*
 * Turns the overview of a medicine into a fixed sequence of headed texts, followed by its FAQs.
 * Most fields pass through `about`, which prepares them as HTML with the medicine's name; storage
 * and habit forming are shown as plain text.
 */
import type { MedicineOverview } from '@/common/pharmacyTypes';
import { Separator } from '@/components/ui/Separator';
import { Fact } from './Fact';
import { FaqComponent } from './FaqComponent';
import { PrecautionWarnings } from './PrecautionWarnings';
import { aboutProduct, withName, withDegrees } from './texts';

type PharmaMedicineInfoProps = { name: string; overview: MedicineOverview };

/** What a medicine does, and how to take it. */
export function PharmaMedicineInfo({ name, overview }: PharmaMedicineInfoProps) {
  // The FAQs are excluded by type because they are a list of entries and not a text.
  const about = (field: Exclude<keyof MedicineOverview, 'CompositionContentFAQs'>) =>
    aboutProduct(overview[field], name);
  // Missing parts are dropped before joining, so 'Shelf', undefined and 'Dry' give 'Shelf Dry'
  // without a doubled space. If all are missing, the result is an empty string.
  const storage = [overview.StoragePlace, overview.Storage, overview.ColdChain].filter(Boolean).join(' ');
  const { HabitForming, DietAndLifestyle, SpecialAdvise, CompositionContentFAQs: faqs } = overview;

  // The separator appears only if one of the three facts before it has a value. The glossary is
  // checked here because the outer `Fact` would count the inner one as content and show 'Patients
  // Concern' with nothing below.
  return (
    <>
      <Fact title={`Uses of ${name}`} html={about('Uses')} />
      <Fact title="Directions of Use" html={about('HowToTake')} />
      <Fact title="Medicinal Benefits" html={about('MedicinalBenefits')} />
      <Fact title="Storage" text={withDegrees(withName(storage, name))} />
      <Fact title={`Side Effects of ${name}`} html={about('SideEffects')} />
      <PrecautionWarnings name={name} overview={overview} />
      <Fact title="Habit Forming" text={HabitForming} />
      <Fact title="Diet & Lifestyle Advise" html={about('DietAndLifestyle')} />
      <Fact title="Special Advise" html={about('SpecialAdvise')} />
      {!!(HabitForming || DietAndLifestyle || SpecialAdvise) && <Separator />}
      {!!overview.DiseaseConditionGlossary && (
        <Fact title="Patients Concern">
          <Fact title="Disease /Condition Glossary " html={about('DiseaseConditionGlossary')} />
        </Fact>
      )}
      {!!faqs?.length && <FaqComponent faqs={faqs} name={name} />}
    </>
  );
}
