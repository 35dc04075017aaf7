/*
 * Shows the tests in a sheet at the bottom of the window, under the heading of one category or of
 * each in turn. `Category` resolves a category name to its tests and hands them to
 * `TestDetailsInclusionsList` without a press handler, so everything is unfolded. The sheet has no
 * state of its own: it is open as long as the parent renders it. Both the cross and the `onClose`
 * of the `Overlay` therefore call `closeOverlay`, and the parent has to stop rendering it.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { LabTestDetails } from '@/api/contentTypes';
import { CachedImage } from '@/components/ui/CachedImage';
import { Cross } from '@/components/ui/icons/Cross';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { getAssociatedInclusionDataForCategories } from '@/helpers/labTests/inclusions';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { parameterCountOf } from '../data/model';
import { hasConditional, inclusionsTitle } from './model';
import { TestDetailsInclusionsList } from './TestDetailsInclusionsList';
import { useWindowEdges } from '@/components/ui/windowEdges';

type TestDetailsInclusionsOverlayProps = {
  /**
   * The full content of the item, also when one category is chosen, since the category refers to
   * its tests by id.
   */
  content: LabTestDetails;
  /** Shows only the tests of this category; without it all tests show. */
  categoryChoosen?: string;
  closeOverlay: () => void;
};

/** The tests of one category, or of all. */
export function TestDetailsInclusionsOverlay(props: TestDetailsInclusionsOverlayProps) {
  const { content, categoryChoosen, closeOverlay } = props;
  const { subCategoryInclusions: categories = {}, diagnosticInclusionName: inclusions = [] } = content;
  const { conditional_parameter_text: conditionalText } = content;
  // The sheet grows with its tests up to two thirds of the window, 600 of 900, and from there its
  // body scrolls under the fixed header.
  const { height } = useWindowDimensions();
  // Added to the padding at the end of the scrolled body: an inset of 34 gives 50, so the last
  // line can be scrolled clear of the window edge.
  const { bottom } = useWindowEdges();
  // Compares with undefined, as the title and `isAlone` below do; the three checks must agree on
  // what "all" means. The order of the categories is that of the keys in the content.
  const shown = categoryChoosen === undefined ? Object.keys(categories) : [categoryChoosen];
  // The total stands in the title only when all categories show; a single one has its own count
  // beside its name. The star before the note matches the star that the list puts after
  // conditional observations.
  return (
    <Overlay
      darkness={0.6}
      name={inclusionsTitle ?? 'Tests included'}
      onClose={closeOverlay}
      animationType="slide"
      style={styles.layer}
    >
      <View style={[styles.sheet, { maxHeight: height / 1.5 }]}>
        <View style={styles.header}>
          <Text {...generateTestID('testsIncluded')} role="heading" aria-level={2} style={styles.heading}>
            {inclusionsTitle}
            {categoryChoosen === undefined && `  (${parameterCountOf(content)})`}
          </Text>
          <Touchable
            {...generateTestID('button-cross')}
            accessibilityLabel="Close"
            onPress={closeOverlay}
            style={styles.close}
          >
            <Cross style={styles.cross} />
          </Touchable>
        </View>
        <Separator />
        <ScrollView bounces={false} contentContainerStyle={[styles.body, { paddingBottom: 16 + bottom }]}>
          {shown.map((name, at) => (
            <Fragment key={name}>
              {at > 0 && <Separator />}
              <Category name={name} content={content} isAlone={categoryChoosen !== undefined} />
            </Fragment>
          ))}
          {!!conditionalText && inclusions.some(hasConditional) && (
            <>
              <Separator />
              <Text {...generateTestID('conditionalText')} style={styles.condition}>
                *{conditionalText}
              </Text>
            </>
          )}
        </ScrollView>
      </View>
    </Overlay>
  );
}

/**
 * `isAlone` changes sizes only: a single category gets a taller icon and a smaller indent for its
 * tests.
 */
type CategoryProps = { name: string; content: LabTestDetails; isAlone: boolean };

function Category({ name, content, isAlone }: CategoryProps) {
  // The tiles in `TestDetailsInclusions` use this same helper, so the count on a tile and the
  // count here agree. It also returns the tests that belong to the category, in the shape the list
  // takes.
  const { iconUrl, finalObservationCount, observationsFromCategoryInclusions } =
    getAssociatedInclusionDataForCategories(
      name,
      content.subCategoryInclusions,
      content.diagnosticInclusionName ?? [],
    );
  // Among several categories the tests are indented by 30, which is about the icon of 24 and the
  // gap of 8, so they line up roughly with the category name.
  return (
    <View style={styles.category}>
      <View style={styles.categoryHead}>
        {!!iconUrl && (
          <CachedImage
            source={{ uri: iconUrl }}
            resizeMode="contain"
            style={{ width: 24, height: isAlone ? 25 : 18 }}
          />
        )}
        <Text {...generateTestID(name)} role="heading" aria-level={3} style={styles.categoryName}>
          {nameFormater(name, 'title')} ({finalObservationCount})
        </Text>
      </View>
      <View style={[styles.tests, { paddingLeft: isAlone ? 6 : 30 }]}>
        <TestDetailsInclusionsList inclusions={observationsFromCategoryInclusions} />
      </View>
    </View>
  );
}

/**
 * `layer` pushes the sheet to the bottom edge, which is why only its top corners are rounded.
 * `close` is larger than the cross in it, to give the finger more room.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: { ...viewStyles.sheet, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  header: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  close: { alignItems: 'center', justifyContent: 'center', width: 30, height: 24 },
  cross: { width: 16, height: 16 },
  body: { gap: 16, paddingHorizontal: 16, paddingTop: 16 },
  category: { gap: 8 },
  categoryHead: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  categoryName: { ...fonts.IBMPlexSansSemiBold(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  tests: { gap: 12 },
  condition: {
    ...fonts.IBMPlexSansRegular(12),
    fontStyle: 'italic',
    lineHeight: 17,
    color: colors.SHERPA_BLUE,
  },
});
