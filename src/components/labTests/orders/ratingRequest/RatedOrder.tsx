/*
 * Prints up to three lines about an order: its number, its tests in short form, and the collector
 * with a picture. A line whose data is absent is left out, so a sparse order gives a shorter block
 * and no gaps.
 */
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/common/maybe';
import { CachedImage } from '@/components/ui/CachedImage';
import { TestsCartIcon } from '@/components/ui/icons/TestsCartIcon';
import { UserOutline } from '@/components/ui/icons/UserOutline';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { capitalizeWords } from '@/helpers/text';

/**
 * Every level may be null or absent, so a whole order fits as well as a small object with just the
 * fields shown here.
 */
export type RatableOrder = {
  displayId?: Maybe<string | number>;
  orderStatus?: Maybe<string>;
  diagnosticOrderLineItems?: Maybe<readonly Maybe<{ itemName?: Maybe<string> }>[]>;
  diagnosticOrderPhlebotomists?: Maybe<{
    diagnosticPhlebotomists?: Maybe<{ name?: Maybe<string>; profilePic?: Maybe<string> }>;
  }>;
};

type RatedOrderProps = { order: RatableOrder; withCollector: boolean };

/** Which order is asked about, and who came for its samples. */
export function RatedOrder({ order, withCollector }: RatedOrderProps) {
  // The first test is named and the rest are counted: CBC and TSH become "CBC + 1", and a single
  // test has no count. Without items first is undefined and the line is dropped.
  const [first, ...others] = order.diagnosticOrderLineItems ?? [];
  // The empty object lets the destructuring work when no collector is assigned yet.
  const { name, profilePic } = order.diagnosticOrderPhlebotomists?.diagnosticPhlebotomists ?? {};
  // The double negations matter: a bare 0 or empty string to the left of && would be rendered
  // itself, and React Native does not accept text outside a Text.
  return (
    <View style={styles.lines}>
      {!!order.displayId && (
        <View style={styles.row}>
          <TestsCartIcon style={styles.picture} />
          <Text {...generateTestID('orderID')} style={styles.order}>
            Order ID #{order.displayId}
          </Text>
        </View>
      )}
      {first && (
        <Text {...generateTestID('diagLineItems')} style={styles.items}>
          {first.itemName} {others.length > 0 && `+ ${others.length}`}
        </Text>
      )}
      {withCollector && !!name && (
        <View style={styles.row}>
          {profilePic ? (
            <CachedImage source={{ uri: profilePic }} resizeMode="cover" style={styles.picture} />
          ) : (
            <UserOutline style={styles.picture} />
          )}
          <Text {...generateTestID('phelboName')} style={styles.order}>
            {capitalizeWords(name)}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * A radius of half the width makes the collector's photo round. flexShrink lets a long name wrap
 * beside it.
 */
const styles = StyleSheet.create({
  lines: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 22, height: 22, borderRadius: 11 },
  order: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  items: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});
