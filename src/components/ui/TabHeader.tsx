import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { StorageKeys } from '@/common/storageKeys';
import { common } from '@/config/strings/common';
import { inCompleteRegistrationFlow } from '@/config/strings/signUp';
import { generateTestID } from '@/helpers/testId';
import { storage } from '@/platform/storage';
import { SelectedPatientContext } from '@/providers/kitContexts';
import { AccountButton } from './AccountButton';
import { CartButton } from './CartButton';
import { Header } from './Header';
import { LocationSearchHeader } from './LocationSearchHeader';
import { Text } from './Text';
import { TextButton } from './TextButton';
import { viewStyles } from './theme';
import { useBackPress } from './useBackPress';
import { useLeaveTab } from './useLeaveTab';
import { VeloraLogo } from './VeloraLogo';

/** The form that completes a profile; a press on `btn` opens it. */
type SignUpFormComponent = ComponentType<{ btn: ReactNode; title: string; navSrc?: string }>;

type TabHeaderProps = {
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** The left button goes back instead of home. */
  isBack?: boolean;
  showBackArrow?: boolean;
  hideHomeIcon?: boolean;
  displayLogo?: boolean;
  locationVisible?: boolean;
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
  const { isBack = false, screenAsSource, onPatientSelect, SignUpForm } = props;
  const hasArrow = isBack || props.showBackArrow;
  const patient = use(SelectedPatientContext);
  const leave = useLeaveTab(isBack, screenAsSource);
  useBackPress(useIsFocused(), leave);

  useEffect(() => {
    // Whoever came this far needs no sign-up at the next start.
    void storage.set(StorageKeys.signUp, 'true').catch(() => {});
  }, []);

  return (
    <Header
      container={props.containerStyle}
      title={props.title}
      leftIcon={hasArrow ? 'backArrow' : props.hideHomeIcon ? undefined : 'homeIcon'}
      onPressLeftIcon={leave}
      leftComponent={props.displayLogo && <VeloraLogo resizeMode="contain" style={styles.logo} />}
      rightComponent={
        <>
          {props.locationVisible && (
            <LocationSearchHeader onLocationProcess={() => props.onLocationPress?.()} />
          )}
          {!onPatientSelect ? (
            <CartButton />
          ) : patient?.uhid ? (
            <TextButton title={common.selectPatient} testID="selectPatient" onPress={onPatientSelect} />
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
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ logo: { width: 57, height: 37 } });
