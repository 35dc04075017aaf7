/*
 * Draws a pressable row that leads to earlier purchases, with a small picture and name for each
 * product it is given. Without products only the title, the link text and the arrow remain. The
 * whole row is one press target, so the chips have no handler of their own. useIsEnlarged is a
 * hook called inside the JSX, which works because that expression runs on every render; it must
 * not move behind a condition.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { CatalogueProduct } from '@/common/pharmacyTypes';
import { MedicineBuyAgain } from '@/components/ui/icons/MedicineBuyAgain';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { MedicineRxIcon } from '@/components/ui/icons/MedicineRxIcon';
import { RightArrowOrange } from '@/components/ui/icons/RightArrowOrange';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { general } from '@/config/strings/general';
import { productsThumbnailUrl } from '@/helpers/pharmacy/images';
import { generateTestID } from '@/helpers/testId';
import { ItemPicture } from './ItemPicture';

/**
 * These fields include no identifier, so the chips are keyed by their position, which also allows
 * the same product twice.
 */
type Bought = Pick<CatalogueProduct, 'name' | 'thumbnail' | 'is_prescription_required'>;

/**
 * The chips share a single line unless useIsEnlarged lets it wrap, so a long list of products
 * leaves little width for each.
 */
type BuyAgainSectionProps = {
  /** Some products that the user has bought, to show their pictures. */
  products?: readonly Bought[];
  onPress: () => void;
  /**
   * Draws a Separator above the row, outside the area that reacts to a press.
   */
  topDivider?: boolean;
  /** In place of the row's own padding. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Invites the user to buy earlier purchases again. */
export const BuyAgainSection = (props: BuyAgainSectionProps) => (
  <>
    {props.topDivider && <Separator />}
    <Touchable
      {...generateTestID('button-buyAgain')}
      onPress={props.onPress}
      style={[styles.row, props.containerStyle ?? styles.padding]}
    >
      <MedicineBuyAgain style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.title}>{general.lookingForBoughtPreviously}</Text>
        <View style={[styles.line, useIsEnlarged() && styles.wrapped]}>
          {props.products?.map((product, at) => (
            <Chip key={at} product={product} />
          ))}
          <Text style={styles.buyAgain}>{general.buyAgain}</Text>
          <RightArrowOrange style={styles.arrow} />
        </View>
      </View>
    </Touchable>
  </>
);

/**
 * The prescription flag goes through Number, so both 1 and '1' choose MedicineRxIcon; an absent
 * flag becomes NaN and falls to MedicineIcon. Without a thumbnail no address is built and
 * ItemPicture gets an empty uri.
 */
const Chip = ({ product: { name, thumbnail, is_prescription_required } }: { product: Bought }) => (
  <View style={styles.chip}>
    <ItemPicture
      uri={thumbnail ? productsThumbnailUrl(thumbnail) : ''}
      size={28}
      Icon={Number(is_prescription_required) === 1 ? MedicineRxIcon : MedicineIcon}
    />
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
  </View>
);

/**
 * A basis of 0 with equal growth gives the chips equal shares of the line, whatever the length of
 * their names. The name may shrink and is cut after two lines, while buyAgain has flexShrink 0 and
 * keeps its full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  padding: { padding: 12 },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 6 },
  title: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrapped: { flexWrap: 'wrap' },
  chip: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  name: {
    ...fonts.IBMPlexSansRegular(12),
    flexShrink: 1,
    minWidth: 0,
    lineHeight: 13,
    color: colors.SHERPA_BLUE,
  },
  buyAgain: { ...fonts.IBMPlexSansSemiBold(13), flexShrink: 0, color: colors.TANGERINE_YELLOW },
  arrow: { width: 14, height: 14 },
});
