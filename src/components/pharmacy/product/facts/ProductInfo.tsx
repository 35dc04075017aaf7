/*
 * Shows what a product is, with its description, allergens and returnability in view and the rest
 * behind a SHOW MORE button. Two lists of fields decide whether there is anything to unfold, one
 * read from the product itself, the other from its medicine overview. Once open,
 * PharmaMedicineInfo gets the overview and OwnDetails the product's own fields. The overview is
 * used for medicines only; for other products it is an empty object.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MedicineOverview, ProductDetails } from '@/common/pharmacyTypes';
import { NonVegetarianIcon } from '@/components/ui/icons/NonVegetarianIcon';
import { VegetarianIcon } from '@/components/ui/icons/VegetarianIcon';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { filterHtmlContent, ifKnown } from '@/helpers/text';
import { isPharma } from '../model';
import { Fact } from './Fact';
import { PharmaMedicineInfo } from './PharmaMedicineInfo';
import { withoutBullets, withoutTags } from './texts';

/**
 * One filled field here or in overviewDetails brings the button. OwnDetails also shows size,
 * flavour, colour and variant, but these do not count, so a product with nothing but a size stays
 * folded without a button.
 */
const ownDetails = [
  'key_benefits',
  'direction_for_use_dosage',
  'storage',
  'key_ingredient',
  'safety_information',
] as const;
const overviewDetails = [
  'AboutProduct',
  'Uses',
  'HowToTake',
  'MedicinalBenefits',
  'StoragePlace',
  'Storage',
  'ColdChain',
  'SideEffects',
] as const;

/**
 * The keys must match details.vegetarian to the letter. A missing value is looked up as '' and
 * finds no mark, which is why the type admits undefined.
 */
const marks: Record<string, typeof VegetarianIcon | undefined> = {
  Yes: VegetarianIcon,
  No: NonVegetarianIcon,
};

/** What the product is, does and needs. */
export function ProductInfo({ details }: { details: ProductDetails }) {
  // This survives a change of product, so an opened page stays open; the key on PharmaMedicineInfo
  // resets only what that part remembers.
  const [isOpen, setIsOpen] = useState(false);
  const isMedicine = isPharma(details);
  const name = details.name ?? '';
  // The left side is false for other products and undefined for a medicine without an overview; ||
  // {} covers both, so the lookups below need no guards.
  const overview: MedicineOverview = (isMedicine && details.PharmaOverview?.[0]?.NewPharmaOverview) || {};
  const hasDetails =
    ownDetails.some((field) => details[field]) || overviewDetails.some((field) => overview[field]);
  // With || an empty product_information gives way to AboutProduct too, which ?? would not do. The
  // text is only filtered, so a $name in it is not replaced.
  const about = details.product_information || overview.AboutProduct;
  const aboutText = filterHtmlContent(about);
  // Anything but an exact 'Yes', a missing value included, reads as Not Returnable.
  const isReturnable = details.is_returnable === 'Yes';

  // The description is tested without its tags, so markup with no words in it, such as '<p>
  // <br/></p>', brings no titled but empty fact.
  return (
    <View style={styles.section}>
      {hasDetails && !!(about || marks[details.vegetarian ?? '']) && (
        <SectionName leftText={isMedicine ? 'Medicine Detail' : 'Product Detail'} isInside />
      )}
      {!!withoutTags(aboutText) && (
        <Fact title={isMedicine ? `About${ifKnown` ${name}`}` : 'Description'} html={aboutText} />
      )}
      {isOpen && (
        <>
          <PharmaMedicineInfo key={details.sku} name={name} overview={overview} />
          <OwnDetails details={details} />
        </>
      )}
      {hasDetails && (
        <Touchable
          {...generateTestID('button-showMore')}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.more}
        >
          <Text style={styles.link}>{isOpen ? 'SHOW LESS' : 'SHOW MORE'}</Text>
        </Touchable>
      )}
      <Fact title="Allergen Information" text={details.allergen_info} />
      <Fact title="Other Information" text={`This item is ${isReturnable ? '' : 'Not '}Returnable. `}>
        {!!details.expiry_date && (
          <Text style={styles.text}>{`Expires on or after - ${details.expiry_date}`}</Text>
        )}
      </Fact>
    </View>
  );
}

/**
 * The benefits, directions and safety texts can hold bullet codes, so they go through
 * withoutBullets: 'u2022Calmsu2022Cools' becomes 'Calms.Cools'.
 */
function OwnDetails({ details }: { details: ProductDetails }) {
  // The capital letter is needed, as JSX takes a lower-case tag for a built-in element.
  const Mark = marks[details.vegetarian ?? ''];
  return (
    <>
      <Fact title="Key Benefits" html={withoutBullets(details.key_benefits)} />
      <Fact title="Directions of Use" html={withoutBullets(details.direction_for_use_dosage)} />
      <Fact title="Storage" text={details.storage} />
      {Mark && <Mark style={styles.mark} />}
      <Fact title="Key Ingredient" text={details.key_ingredient} />
      <Fact title="Size" text={details.size} />
      <Fact title="Flavour" text={details.flavour_fragrance} />
      <Fact title="Color" text={details.colour} />
      <Fact title="Variant" text={details.variant} />
      <Fact title="Safety Info" html={withoutBullets(details.safety_information)} />
    </>
  );
}

/**
 * Without alignSelf the button would stretch across the section, and presses beside its words
 * would count.
 */
const styles = StyleSheet.create({
  section: { gap: 12, padding: 16 },
  more: { alignSelf: 'flex-start' },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 24, color: colors.SKY_BLUE },
  mark: { width: 20, height: 20, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
