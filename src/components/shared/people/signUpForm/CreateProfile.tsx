/*
 * Greets a user who has no finished profile and offers one button for creating it. It keeps no
 * state: the button calls onPress and leaves the rest to the parent, while the logo navigates to
 * the tab bar by itself. The other props only change the look, from the wording to whether the
 * greeting appears at all.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { multiSignupScreen, registerationScreenData as texts } from '@/config/strings/signUp';
import { goTo } from '@/helpers/goTo';
import { generateTestID } from '@/helpers/testId';

export type CreateProfileLook = {
  /**
   * Drops the whole greeting, so hideLogo, heading and the mobile number no longer matter.
   */
  noHeading?: boolean;
  /**
   * Also centres the greeting, which otherwise stands beside the logo.
   */
  hideLogo?: boolean;
  heading?: string;
  btnText?: string;
  /** A filled button, which by default says "ADD PROFILE". */
  addProfileBtn?: boolean;
  /**
   * Applies to the block around greeting and button; the button itself takes btnMainStyle.
   */
  btnStyle?: StyleProp<ViewStyle>;
  btnMainStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
};

type CreateProfileProps = CreateProfileLook & { mobileNumber?: string | null; onPress: () => void };

/** Asks the user to create a profile. */
export function CreateProfile(props: CreateProfileProps) {
  const { addProfileBtn, heading = texts.buttonUpper } = props;
  // An explicit btnText wins, even an empty one, because ?? passes over only null and undefined.
  // Without it, addProfileBtn decides between the two standard texts. The result also serves as
  // titleID, so a new wording changes that id too.
  const title = props.btnText ?? (addProfileBtn ? multiSignupScreen.addProfile : 'CREATE PROFILE');
  return (
    <View style={[styles.block, props.btnStyle]}>
      {!props.noHeading && (
        <View style={styles.row}>
          {!props.hideLogo && (
            <Touchable
              {...generateTestID('button-logo')}
              accessibilityLabel="Home"
              onPress={() => goTo({ name: AppRoutes.TabBar, params: {} })}
            >
              <VeloraLogo resizeMode="contain" style={styles.logo} />
            </Touchable>
          )}
          <View style={[styles.texts, props.hideLogo && styles.centred]}>
            <Text style={styles.guest}>Hi Guest</Text>
            <Text style={styles.number}>{props.mobileNumber}</Text>
            <Text style={[styles.heading, props.hideLogo && styles.centredText]}>{heading}</Text>
          </View>
        </View>
      )}
      <Button
        title={title}
        testID="Profile"
        titleID={title}
        onPress={props.onPress}
        isOutlined={!addProfileBtn}
        style={props.btnMainStyle}
        titleTextStyle={props.btnTextStyle}
      />
    </View>
  );
}

/**
 * The host's btnStyle is applied after block and can therefore override its padding, gap and
 * background.
 */
const styles = StyleSheet.create({
  block: { padding: 20, gap: 16, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  logo: { width: 77, height: 57 },
  texts: { flex: 1 },
  centred: { alignItems: 'center' },
  centredText: { textAlign: 'center' },
  guest: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  number: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  heading: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, marginTop: 4, color: colors.SHERPA_BLUE },
});
