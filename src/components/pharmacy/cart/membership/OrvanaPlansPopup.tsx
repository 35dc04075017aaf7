/*
 * Presents the membership plans in a sheet, where one is chosen and then added to the cart. The
 * parent decides whether the sheet is visible, while the chosen place is kept here together with
 * the list it refers to, so that an index is not carried over to another list. Tapping a row moves
 * the place, and the row, the mark and the add button follow from it. Both buttons at the bottom
 * close the sheet before they act.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { PlanRow } from '@/components/shared/plans/PlanRow';
import { CoinSavingsIcon } from '@/components/ui/icons/CoinSavingsIcon';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { PhrMinusCircleIcon } from '@/components/ui/icons/PhrMinusCircleIcon';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { AppConfig } from '@/config/AppConfig';
import { pharmacyStrings as texts } from '@/config/strings/pharmacyCart';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { savingsByOrvana } from '@/helpers/pharmacy/cartPrices';
import { generateTestID } from '@/helpers/testId';
import { countOf } from '@/helpers/text';
import { useAppCommonData } from '@/providers/AppCommonData';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { PharmaButton } from '../shared/PharmaButton';
import { placeToOffer, plansOf, savingOf, secondPlace } from './model';
import { useCartMembership } from './useCartMembership';

type OrvanaPlansPopupProps = {
  membershipPlans: MembershipPlan[];
  showMembershipPlans: boolean;
  setShowMembershipPlans: (isShown: boolean) => void;
  setShowMembershipAddedToast: (isShown: boolean) => void;
  /**
   * Passed on unchanged to the benefits page, as is `orvanaEventSource`.
   */
  source: string;
  orvanaEventSource: string;
};

/** Lets the user choose a plan for the cart. The cart keeps it mounted, so that it remembers the choice. */
export function OrvanaPlansPopup(props: OrvanaPlansPopupProps) {
  const { membershipPlans, source, orvanaEventSource } = props;
  const navigation = useNavigation<Navigation>();
  const { bottom } = useWindowEdges();
  const membership = useCartMembership();
  const plans = plansOf(membershipPlans);
  // The list is stored beside the index to tell when the index has become stale. The first choice
  // is the plan to offer.
  const [{ shown, place }, setChoice] = useState({ shown: membershipPlans, place: placeToOffer(plans) });
  // Setting state during render makes React render again at once, before the children are drawn
  // with the old index. The comparison keeps this from looping. It is by identity, so a parent
  // passing a new array with equal plans also resets the choice.
  if (shown !== membershipPlans) setChoice({ shown: membershipPlans, place: placeToOffer(plans) });
  const plan = plans[place];
  // Stands after the hooks, which must run even while the sheet is hidden. It also covers an empty
  // list, where no place leads to a plan.
  if (!props.showMembershipPlans || !plan) return null;

  const choose = (chosen: number) => setChoice({ shown: membershipPlans, place: chosen });
  // Closing does not keep the tapped row: the next opening starts at `secondPlace(plans)`, whereas
  // a new list starts at `placeToOffer(plans)`.
  function close() {
    props.setShowMembershipPlans(false);
    choose(secondPlace(plans));
  }

  // The device's bottom inset is added to the padding, so an inset of 34 gives 54 and keeps the
  // buttons clear of the edge. The buttons lie outside the scroll view and do not scroll away with
  // a long list.
  return (
    <Overlay name={texts.orvanaMembership} onClose={close} style={styles.layer}>
      <View style={[styles.sheet, { paddingBottom: 20 + bottom }]}>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <View style={styles.row}>
            <Text role="heading" aria-level={1} style={styles.title}>
              {texts.orvanaMembership}
            </Text>
            <OrvanaLogo resizeMode="contain" style={styles.logo} />
          </View>
          <Saving />
          <View role="radiogroup" aria-label={texts.orvanaMembership} style={styles.plans}>
            {plans.map((one, index) => (
              <PlanRow
                key={one.subPlanId}
                plan={one}
                duration={countOf(one.durationInMonth ?? 0, 'month')}
                isChosen={index === place}
                OtherMark={PhrMinusCircleIcon}
                onPress={() => choose(index)}
              />
            ))}
          </View>
          <Text style={styles.fact}>
            <Text style={styles.strong}>#Orvana Fact: </Text>
            On an average Orvana members <Text style={styles.strong}>save upto ₹400 every month</Text>
          </Text>
        </ScrollView>
        <View style={styles.buttons}>
          <Touchable
            {...generateTestID('button-viewAllBenefits')}
            onPress={() => {
              // Comes before the navigation so that the sheet is not still open when the user
              // returns from the web page.
              close();
              navigation.navigate(AppRoutes.CommonWebView, {
                url: AppConfig.Configuration.ORVANA_PHARMA_URL,
                source,
                orvanaEventSource,
                isGoBack: true,
              });
            }}
            style={styles.benefits}
          >
            <Text style={styles.link}>{texts.viewAllBenefits}</Text>
          </Touchable>
          <PharmaButton
            buttonText={texts.addToCart}
            isDisabled={membership.isSaving}
            onButtonClick={() => {
              // Closing resets the choice, but `plan` was captured by this render. If the third
              // row was chosen, the third plan is still the one added.
              close();
              void membership.add(plan, () => props.setShowMembershipAddedToast(true));
            }}
            buttonStyle={styles.button}
          />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * Uses the threshold meant for the list of plans, not the one the offer card in the cart reads, so
 * the two can state different savings for the same order. Missing amounts count as 0.
 */
function Saving() {
  const { viewPlansDefaultThresholdValue: threshold } = useAppCommonData();
  const { serverCartAmount: amount } = useSelector(pharmacyCartSelector);
  return (
    <View style={styles.row}>
      <CoinSavingsIcon style={styles.coins} />
      <Text style={styles.text}>
        You save extra{' '}
        <Text style={styles.saving}>
          {savingsByOrvana(savingOf(amount), threshold, amount?.estimatedAmount ?? 0)}
        </Text>{' '}
        on this order!
      </Text>
    </View>
  );
}

/**
 * `width: 'auto'` lets `flex: 1` size the add button, so it shares the row equally with the
 * benefits link.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: {
    ...viewStyles.sheet,
    maxHeight: '90%',
    gap: 16,
  },
  content: { gap: 14, padding: 20, paddingBottom: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...fonts.IBMPlexSansBold(17), color: colors.SHERPA_BLUE },
  logo: { width: 46, height: 28 },
  coins: { width: 36, height: 28 },
  text: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  saving: { ...fonts.IBMPlexSansBold(14), color: colors.APP_GREEN },
  plans: { gap: 10 },
  fact: {
    ...fonts.IBMPlexSansRegular(13),
    lineHeight: 19,
    padding: 12,
    borderRadius: 8,
    overflow: 'hidden',
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.LIGHT_BLUE_BG,
  },
  strong: fonts.IBMPlexSansBold(13),
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 20 },
  benefits: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  link: { ...fonts.IBMPlexSansBold(13), textAlign: 'center', color: colors.SHERPA_BLUE },
  button: { flex: 1, width: 'auto' },
});
