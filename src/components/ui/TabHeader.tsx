/*
 * Draws a button on the left that leaves the page and, on the right, the delivery place, the cart
 * or a patient action, and the account. The button and the phone's back key share one `leave`
 * function, so they lead to the same place. The patient comes from context; whether there is a
 * hospital ID decides between choosing a patient and completing the profile. Mounting the header
 * also stores that sign-up is done.
 */
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { StorageKeys } from '@/common/storageKeys';
import { common } from '@/config/strings/common';
import { inCompleteRegistrationFlow } from '@/config/strings/signUp';
import { generateTestID } from '@/helpers/testId';
import { storage } from '@/platform/storage';
import { AccountButton } from './AccountButton';
import { CartButton } from './CartButton';
import { SelectedPatientContext } from '@/providers/kitContexts';
import { BackArrow } from './icons/BackArrow';
import { HomeIcon } from './icons/HomeIcon';
import { LocationSearchHeader } from './LocationSearchHeader';
import { Text } from './Text';
import { viewStyles } from './theme';
import { Touchable } from './Touchable';
import { useBackPress } from './useBackPress';
import { useIsEnlarged } from './useIsEnlarged';
import { useLeaveTab } from './useLeaveTab';
import { VeloraLogo } from './VeloraLogo';

/** The form that completes a profile; a press on `btn` opens it. */
type SignUpFormComponent = ComponentType<{ btn: ReactNode; title: string; navSrc?: string }>;

/**
 * The union at the end makes callers pass `onPatientSelect` and `SignUpForm` together or not at
 * all.
 */
type TabHeaderProps = {
  containerStyle?: StyleProp<ViewStyle>;
  /** The left button goes back instead of home. */
  isBack?: boolean;
  /**
   * Changes the picture only: without `isBack` the button still leads home and is read out as
   * "Home".
   */
  showBackArrow?: boolean;
  /**
   * Has no effect where an arrow is drawn. Otherwise the button stays, with its least size, but
   * without the house.
   */
  hideHomeIcon?: boolean;
  displayLogo?: boolean;
  locationVisible?: boolean;
  /**
   * May be left out even when the place is visible; choosing a place then does nothing here.
   */
  onLocationPress?: () => void;
  /** The name of the page, for analytics. */
  screenAsSource?: string;
  showMyAccount?: boolean;
} & (
  | { onPatientSelect?: undefined; SignUpForm?: undefined }
  // Who has no hospital ID yet gives the details first.
  | { onPatientSelect: () => void; SignUpForm: SignUpFormComponent }
);

/** The header of the pages that the tab bar and the account lead to. */
export function TabHeader(props: TabHeaderProps) {
  // Because both are taken from the union in one step, checking `onPatientSelect` also tells
  // TypeScript that `SignUpForm` is there.
  const { isBack = false, screenAsSource, onPatientSelect, SignUpForm } = props;
  const hasArrow = isBack || props.showBackArrow;
  const patient = use(SelectedPatientContext);
  // Depends on `isBack`, not on `hasArrow`: an arrow alone does not make the button go back.
  const leave = useLeaveTab(isBack, screenAsSource);
  // Tied to focus, since a navigator can keep a page mounted behind another one, and a hidden
  // header must not answer the back key.
  useBackPress(useIsFocused(), leave);

  // Runs once per mount. A failed write is swallowed, so it neither disturbs the page nor surfaces
  // as an unhandled rejection.
  useEffect(() => {
    // Whoever came this far needs no sign-up at the next start.
    void storage.set(StorageKeys.signUp, 'true').catch(() => {});
  }, []);

  // On the right, the cart shows when there is no `onPatientSelect`. With it, a patient with a
  // hospital ID gets the button to select one; a missing patient or an empty ID gets the sign-up
  // form.
  return (
    <View style={[styles.bar, useIsEnlarged() && styles.rows, props.containerStyle]}>
      <Touchable
        {...generateTestID('button-logoOrBAck')}
        accessibilityLabel={isBack ? 'Back' : 'Home'}
        onPress={leave}
        style={styles.left}
      >
        {hasArrow ? <BackArrow /> : !props.hideHomeIcon && <HomeIcon />}
        {props.displayLogo && <VeloraLogo resizeMode="contain" style={styles.logo} />}
      </Touchable>
      <View style={styles.right}>
        {props.locationVisible && (
          <LocationSearchHeader onLocationProcess={() => props.onLocationPress?.()} />
        )}
        {!onPatientSelect ? (
          <CartButton />
        ) : patient?.uhid ? (
          <Touchable
            {...generateTestID('button-selectPatient')}
            accessibilityLabel={common.selectPatient}
            onPress={onPatientSelect}
          >
            <Text {...generateTestID('selectPatient')} style={viewStyles.yellowTextStyle}>
              {common.selectPatient}
            </Text>
          </Touchable>
        ) : (
          <SignUpForm
            title={inCompleteRegistrationFlow.provideDetails}
            navSrc={screenAsSource}
            btn={
              <Text
                {...generateTestID('button-signUp')}
                accessibilityLabel={common.addPatient}
                style={viewStyles.yellowTextStyle}
              >
                {common.addPatient}
              </Text>
            }
          />
        )}
        {props.showMyAccount && <AccountButton />}
      </View>
    </View>
  );
}

/**
 * `right` may shrink, so a long place name gives way before the left button does. `rows` lets the
 * two sides wrap onto separate lines when the page is enlarged.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    gap: 12,
    paddingHorizontal: 20,
  },
  rows: { flexWrap: 'wrap' },
  left: { flexDirection: 'row', alignItems: 'center', minWidth: 24, minHeight: 24 },
  logo: { width: 57, height: 37 },
  right: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 20 },
});
