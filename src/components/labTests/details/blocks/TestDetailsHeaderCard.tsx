/*
 * Draws the first card of the details: name and aliases, a tag with the type, the report time, the
 * preparation needed and the price. It keeps no state, and a row whose text is missing is left out
 * together with its icon. The price comes from `TestDetailsPriceBlock` in its full form. The view
 * around that block carries the ref of the parent, so the parent can measure it without knowing
 * the layout of the card.
 */
import type { ComponentRef, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LabTestDetails } from '@/api/contentTypes';
import { ClockIcon } from '@/components/ui/icons/ClockIcon';
import { InfoIconRed } from '@/components/ui/icons/InfoIconRed';
import { TestsCartIcon } from '@/components/ui/icons/TestsCartIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import type { TestInfo } from '../types';
import { reportLineOf } from './model';
import { TestDetailsPriceBlock } from './TestDetailsPriceBlock';

type TestDetailsHeaderCardProps = {
  itemName: string;
  /**
   * May be absent: the name, the tag and the price do not depend on it.
   */
  content?: LabTestDetails;
  reportTat: string;
  testInfo: TestInfo;
  /**
   * Only passed on to the price block, where it decides which prices count.
   */
  isOrvanaSubscribed: boolean;
  /** The view around the price; the page measures where it stands. */
  priceArea: RefObject<ComponentRef<typeof View> | null>;
};

/** What the item is, when its report comes, how to prepare, and its price. */
export function TestDetailsHeaderCard(props: TestDetailsHeaderCardProps) {
  const { itemName, content, testInfo } = props;
  // The empty object lets the destructuring work without content; both values are then undefined
  // and their rows do not show.
  const { diagnosticItemAliases: aliasName, diagnosticPretestingRequirement: requirement } = content ?? {};
  // Without a result here the whole clock row is dropped. Otherwise the label is nested in the
  // text of the value, so that the two wrap as one paragraph.
  const report = reportLineOf(props.reportTat, content);
  // `useIsEnlarged` is a hook and stands first in its `&&`, so it runs on each render; behind a
  // condition it would break the order of hooks. The `!!` before the strings matters too: an empty
  // string directly inside a `View` is not valid in React Native. `collapsable={false}` keeps the
  // price view in the native tree, since Android may otherwise flatten it and leave the ref
  // nothing to measure.
  return (
    <View style={styles.card}>
      <View style={[styles.top, useIsEnlarged() && styles.wrapped]}>
        <View style={styles.names}>
          <Text {...generateTestID('itemName')} role="heading" aria-level={2} style={styles.name}>
            {itemName}
          </Text>
          {!!aliasName && (
            <Text {...generateTestID('aliasName')} style={styles.alias}>
              {diagnostics.alsoKnownAs} {aliasName}
            </Text>
          )}
        </View>
        {!!testInfo.type && (
          <View style={styles.tag}>
            <TestsCartIcon style={styles.tagIcon} />
            <Text {...generateTestID(testInfo.type)} style={styles.tagText}>
              {nameFormater(testInfo.type)}
            </Text>
          </View>
        )}
      </View>
      {report && (
        <View style={styles.line}>
          <ClockIcon style={styles.icon} />
          <Text {...generateTestID('reportTat')} style={styles.text}>
            <Text style={styles.label}>{report.label}</Text>
            {report.value}
          </Text>
        </View>
      )}
      {!!requirement && (
        <View style={styles.line}>
          <InfoIconRed style={styles.icon} />
          <Text {...generateTestID('pretestingRequirement')} style={[styles.text, styles.requirement]}>
            {requirement}
          </Text>
        </View>
      )}
      <View ref={props.priceArea} collapsable={false}>
        <Separator style={styles.separator} />
        <TestDetailsPriceBlock isTop testInfo={testInfo} isOrvanaSubscribed={props.isOrvanaSubscribed} />
      </View>
    </View>
  );
}

/**
 * `wrapped` lets the tag move below the names when they no longer fit side by side. An icon of 16
 * with a top margin of 1 sits in the middle of the first text line, which is 18 high. `label` sets
 * a colour only, as nested text inherits its font.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 16, padding: 16, gap: 8 },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  wrapped: { flexWrap: 'wrap' },
  names: { width: '75%', flexShrink: 1 },
  name: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  alias: {
    ...fonts.IBMPlexSansRegular(12),
    fontStyle: 'italic',
    lineHeight: 18,
    color: colors.TEXT_LIGHT_BLUE,
  },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 35,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.OFF_WHITE,
  },
  tagIcon: { width: 16, height: 16 },
  tagText: { ...fonts.IBMPlexSansMedium(11), lineHeight: 16, color: colors.SHERPA_BLUE },
  line: { flexDirection: 'row', gap: 8 },
  icon: { width: 16, height: 16, marginTop: 1 },
  text: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  label: { color: colors.TEXT_LIGHT_BLUE },
  requirement: { color: colors.REDEEMED_TEXT },
  separator: { marginTop: 8, marginBottom: 4 },
});
