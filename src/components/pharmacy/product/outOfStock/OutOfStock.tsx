/*
 * Shows a bar for a product that is out of stock, and the sheets that open from it. The bar either
 * offers to find the medicine or, once its SKU is on the notify list, tells the user that the
 * request is under way. One state value says which sheet is up and whether it is sliding out, so
 * there is at most one sheet at a time. A sheet is first marked as leaving, and its state is
 * cleared only when the slide has ended. What follows a sheet, such as the other sheet or the new
 * list entry, waits for a timer.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { OrvanaStickyUserIcon } from '@/components/ui/icons/OrvanaStickyUserIcon';
import { OrvanaUserIcon } from '@/components/ui/icons/OrvanaUserIcon';
import { News } from '@/components/ui/News';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings as texts } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import { setShowOrvanaPlans } from '@/store/orvanaMembership/slice';
import { belongsToMember } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { MultiVariant } from '../variants/MultiVariant';
import { RequestSheet } from './RequestSheet';
import { SwipeSheet } from './SwipeSheet';
import { useNotifyList } from './useNotifyList';

type OutOfStockProps = {
  details: ProductDetails;
  /**
   * Undefined means that the stock is not known, and then no bar shows: only an explicit false
   * counts as missing.
   */
  isInStock?: boolean;
  /**
   * Marks the current choice among the variants. The bar and the request go by the SKU in details
   * instead.
   */
  chosenSku: string;
  onSelectVariant: (sku: string) => void;
  /** Called when the user asks the pharmacy to find the medicine. */
  onRequested: () => void;
};

/** Milliseconds from the end of a sheet to what follows it. */
const PAUSE = 800;

/**
 * The sheet stays mounted while isLeaving is set, so that it can slide out; undefined in place of
 * the whole value means no sheet.
 */
type Shown = { sheet: 'request' | 'variants'; isLeaving?: boolean };

/** Offers to find a medicine that the pharmacy has no more. */
export function OutOfStock({ details, isInStock, ...props }: OutOfStockProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isMember = useSelector(belongsToMember);
  const requests = useNotifyList();
  const [shown, setShown] = useState<Shown>();
  // Works on the latest state, so a close that comes after the sheet has gone leaves undefined as
  // it is.
  const close = () => setShown((last) => last && { ...last, isLeaving: true });
  // The slide takes 500 ms and the pause 800, which leaves about 300 ms for onGone to clear the
  // old sheet before next runs. With a pause shorter than the slide, next could replace a sheet
  // that is still moving.
  function closeFor(next: () => void) {
    close();
    setTimeout(next, PAUSE);
  }
  // The variant that the user has chosen meanwhile may be there to buy.
  const isMissing = isInStock === false;
  // Leads back to the request sheet only while the product is still missing. If the chosen variant
  // can be bought, there is nothing left to request and the sheet just closes.
  const goBack = () => (isMissing ? closeFor(() => setShown({ sheet: 'request' })) : close());
  // The family may be absent: the variants sheet then leaves out its picker, and the request sheet
  // offers no variants.
  const { sku = '', multi_variants_products: family } = details;

  // The two bars exclude each other through isAwaited. Both add the safe area to their padding: an
  // inset of 34 gives 44 below. The key on the sheet makes React mount a new one for each kind, so
  // that the second starts at its resting place and not where the first slid to.
  return (
    <>
      {isMissing && requests.isAwaited(sku) && (
        <News role="status" style={[styles.bar, styles.awaited, { paddingBottom: 10 + bottom }]}>
          <OrvanaUserIcon style={styles.icon} />
          <Text style={styles.text}>{texts.notifyMessage}</Text>
        </News>
      )}
      {isMissing && !requests.isAwaited(sku) && (
        <Touchable
          {...generateTestID('button-findForMe')}
          onPress={() => setShown({ sheet: 'request' })}
          style={[styles.bar, styles.offer, { minHeight: height * 0.11, paddingBottom: 10 + bottom }]}
        >
          <Text style={styles.find}>FIND FOR ME</Text>
          <View style={styles.rule} />
          <OrvanaStickyUserIcon style={styles.icon} />
        </Touchable>
      )}
      {shown && (
        <SwipeSheet
          key={shown.sheet}
          name={shown.sheet === 'variants' ? texts.tryOtherVariants : 'Find this medicine for me'}
          isLeaving={shown.isLeaving}
          onClose={shown.sheet === 'variants' ? goBack : close}
          onGone={() => setShown((last) => (last?.isLeaving ? undefined : last))}
        >
          {shown.sheet === 'variants' ? (
            <>
              <Text style={styles.title}>{texts.tryOtherVariants}</Text>
              {family && (
                <MultiVariant
                  family={family}
                  currentSku={props.chosenSku}
                  onSelectVariant={props.onSelectVariant}
                />
              )}
              <View style={styles.buttons}>
                <TextButton title={texts.goBack} onPress={goBack} />
                <View style={[styles.rule, styles.grey]} />
                <TextButton title={texts.select} onPress={close} />
              </View>
            </>
          ) : (
            <RequestSheet
              isMember={isMember}
              hasVariants={!!family?.attributes?.length}
              onTryVariants={() => closeFor(() => setShown({ sheet: 'variants' }))}
              onGoBack={close}
              onRequest={() => {
                // The page hears of the request at once, while the list entry waits for the pause.
                // The bar therefore turns from the offer into the message after the sheet has
                // gone, not behind it.
                props.onRequested();
                closeFor(() => requests.add(sku));
              }}
              onJoin={() => {
                // The pages of home and of the pharmacy open the plans.
                store.dispatch(setShowOrvanaPlans(true));
                close();
              }}
            />
          )}
        </SwipeSheet>
      )}
    </>
  );
}

/**
 * Both bars share the row layout in bar and differ in colour and padding; grey recolours the white
 * rule for use between the buttons of a sheet.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, paddingTop: 10 },
  awaited: { paddingHorizontal: 16, backgroundColor: '#FFE9B7' },
  offer: { backgroundColor: pharmaColors.defaultButtonColor },
  icon: { width: 40, height: 40, resizeMode: 'contain' },
  find: { ...fonts.IBMPlexSansBold(16), color: colors.WHITE },
  rule: { width: 1, height: 24, backgroundColor: colors.WHITE },
  grey: { backgroundColor: colors.LIGHT_GRAY_2 },
  text: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  title: { ...fonts.IBMPlexSansBold(18), color: colors.SHERPA_BLUE },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
});
