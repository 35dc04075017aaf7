/*
 * Shows the tests of an item in one of two forms: a list that unfolds in place, or a grid of
 * category tiles that open an overlay. Which tests are unfolded is state of the parent, and
 * presses in the list go straight up to it. Which overlay is open is state of this component. A
 * press on a tile or on "VIEW ALL" sets that state and also tells the parent, which needs to do
 * nothing for the overlay to appear.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { LabTestDetails } from '@/api/contentTypes';
import { CachedImage } from '@/components/ui/CachedImage';
import { LabTestHelpIcon } from '@/components/ui/icons/LabTestHelpIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { DIAGNOSTICS_TDP_VIEW_ALL_CT } from '@/config/tables/labTestWords';
import { getAssociatedInclusionDataForCategories } from '@/helpers/labTests/inclusions';
import { generateTestID } from '@/helpers/testId';
import { nameInTitleCase } from '@/helpers/text';
import { parameterCountOf } from '../data/model';
import { hasConditional, inclusionsTitle } from './model';
import { TestDetailsInclusionsList } from './TestDetailsInclusionsList';
import { TestDetailsInclusionsOverlay } from './TestDetailsInclusionsOverlay';

/** Its counts follow from `skuParameterInclusionLogicOnTDP`. */
type TestDetailsInclusionsProps = {
  content: LabTestDetails;
  /** The positions of the tests that show what they measure. */
  parameterExpandedArray: readonly number[];
  /**
   * Gets the index in `diagnosticInclusionName`, not the `inclusionId`. The parent answers by
   * passing a new `parameterExpandedArray`.
   */
  onPressInclusion: (position: number) => void;
  /** One of `DIAGNOSTICS_TDP_VIEW_ALL_CT`, or the name of a category with its count. */
  onPressViewAll: (type: string, count?: number) => void;
};

/** The tests in the item: as a list to unfold, or by category where the content groups them. */
export function TestDetailsInclusions(props: TestDetailsInclusionsProps) {
  const { content, parameterExpandedArray, onPressInclusion, onPressViewAll } = props;
  const { conditional_parameter_text: conditionalText, diagnosticInclusionName: inclusions = [] } = content;
  // Three cases in one value: undefined is closed, an empty object shows all categories, and an
  // object with `category` shows that one. A bare string could not tell closed from all.
  const [opened, setOpened] = useState<{ category?: string }>();
  // `Number` takes 1 and "1" alike; a missing value becomes NaN and so leads to the list.
  const isGrouped = Number(content.showInclusionGrouping) === 1;
  // The note about conditions shows only while a test that has a conditional value is unfolded.
  // The lookup comes first because a position may lie outside the list, for instance when there
  // are no inclusions.
  const isConditionShown = parameterExpandedArray.some(
    (at) => inclusions[at] && hasConditional(inclusions[at]),
  );

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <LabTestHelpIcon style={styles.icon} />
        <Text {...generateTestID('testsIncluded')} role="heading" aria-level={2} style={styles.heading}>
          {inclusionsTitle} ({parameterCountOf(content)})
        </Text>
        {isGrouped && (
          <TextButton
            title="VIEW ALL"
            testID="viewAll"
            onPress={() => {
              // The empty object is truthy, so the overlay mounts, and its missing category means
              // all of them.
              setOpened({});
              onPressViewAll(DIAGNOSTICS_TDP_VIEW_ALL_CT.ALL);
            }}
          />
        )}
      </View>
      {isGrouped ? (
        <Categories
          content={content}
          onPress={(category, count) => {
            // This is the raw key of `subCategoryInclusions`, which the overlay looks up again.
            // The title case on the tile is for display only and must not be passed here.
            setOpened({ category });
            onPressViewAll(category, count);
          }}
        />
      ) : (
        <TestDetailsInclusionsList
          inclusions={inclusions}
          parameterExpandedArray={parameterExpandedArray}
          onPressInclusion={onPressInclusion}
        />
      )}
      {!isGrouped && !!conditionalText && isConditionShown && (
        <>
          <Separator />
          <Text {...generateTestID('conditionalText')} style={styles.condition}>
            {conditionalText}
          </Text>
        </>
      )}
      {opened && (
        <TestDetailsInclusionsOverlay
          content={content}
          categoryChoosen={opened.category}
          closeOverlay={() => setOpened(undefined)}
        />
      )}
    </View>
  );
}

type CategoriesProps = { content: LabTestDetails; onPress: (name: string, count: number) => void };

function Categories({ content, onPress }: CategoriesProps) {
  const { width } = useWindowDimensions();
  // With no categories the grid is empty.
  const { subCategoryInclusions: categories = {}, diagnosticInclusionName: inclusions = [] } = content;
  return (
    <View style={styles.grid}>
      {Object.keys(categories).map((name) => {
        // A category holds only ids, so the helper needs the full list of tests to resolve them.
        // In the tests the ids "1" and 3 give a count of 2, although the second of these tests
        // lists no observations.
        const { iconUrl, finalObservationCount: count } = getAssociatedInclusionDataForCategories(
          name,
          categories,
          inclusions,
        );
        // At a window width of 360 a tile is about 103 wide, so three take 309 of the 320 that the
        // grid has with its negative margins, and a fourth wraps. Where there is no icon an empty
        // view of the same size stands in, which keeps the names of a row level.
        return (
          <Touchable
            key={name}
            onPress={() => onPress(name, count)}
            style={[styles.tile, { width: width / 3.5 }]}
          >
            {iconUrl ? (
              <CachedImage source={{ uri: iconUrl }} resizeMode="contain" style={styles.icon} />
            ) : (
              <View style={styles.icon} />
            )}
            <Text {...generateTestID(name)} numberOfLines={2} style={styles.name}>
              {nameInTitleCase(name)} ({count})
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The heading takes the free space but keeps at least 90; if the button then does not fit, it
 * wraps to the next line and stays at the right edge.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 16, padding: 16, gap: 12 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
  },
  icon: { width: 24, height: 24 },
  heading: {
    ...fonts.IBMPlexSansSemiBold(14),
    flex: 1,
    minWidth: 90,
    lineHeight: 20,
    color: colors.SHERPA_BLUE,
  },
  // Three tiles are wider than the rest of the card.
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -12 },
  tile: { alignItems: 'center', gap: 6, minWidth: 65, padding: 10 },
  name: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, textAlign: 'center', color: colors.SHERPA_BLUE },
  condition: {
    ...fonts.IBMPlexSansRegular(12),
    fontStyle: 'italic',
    lineHeight: 17,
    color: colors.SHERPA_BLUE,
  },
});
