/*
 * Stacks a lead text and two or three blue buttons. The container takes its handlers from the
 * parent and its titles from the shared strings and the configuration, then gives each button a
 * type, a title and a handler. The button uses the type for nothing but finding its icon, so a tap
 * runs exactly the handler it was given. The healthy life button appears when
 * SHOW_VARA_HEALTH_LIFE is set.
 */
import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CovidRiskLevel } from '@/components/ui/icons/CovidRiskLevel';
import { HealthyLife } from '@/components/ui/icons/HealthyLife';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { ShieldIcon } from '@/components/ui/icons/ShieldIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';

/**
 * The parent supplies all three, even when the configuration hides the button for
 * onPressHealthyLife.
 */
export type HelpActions = {
  onPressRiskLevel: () => void;
  onPressHealthyLife: () => void;
  onPressKorvix: () => void;
};

/** Buttons that lead to further help for the user's health. */
export function CovidHelpButtonContainer(actions: HelpActions) {
  const { SHOW_VARA_HEALTH_LIFE, VaraHealthLifeText, HOME_SCREEN_KORVIX_TEXT } = useConfiguration();
  return (
    <View style={styles.container}>
      <Text style={styles.lead}>{common.covidYouCanText}</Text>
      <CovidBlueButton
        buttonType="CovidRiskLevel"
        title={common.covidScanBannerText}
        onButtonClick={actions.onPressRiskLevel}
      />
      {SHOW_VARA_HEALTH_LIFE && (
        <CovidBlueButton
          buttonType="VaraHealthLifeText"
          title={VaraHealthLifeText}
          onButtonClick={actions.onPressHealthyLife}
        />
      )}
      <CovidBlueButton
        buttonType="Korvix"
        title={HOME_SCREEN_KORVIX_TEXT}
        onButtonClick={actions.onPressKorvix}
      />
    </View>
  );
}

/**
 * The keys must match the buttonType strings passed above. The type allows undefined because a
 * plain string may name no icon here.
 */
const icons: Record<string, ComponentType<Pick<IconProps, 'style'>> | undefined> = {
  CovidRiskLevel,
  VaraHealthLifeText: HealthyLife,
  Korvix: ShieldIcon,
};

type CovidBlueButtonProps = { buttonType: string; title: string; onButtonClick: () => void };

export function CovidBlueButton({ buttonType, title, onButtonClick }: CovidBlueButtonProps) {
  // An unknown type gives undefined; the button then still shows its title, and the empty icon
  // slot keeps the title in line with the other buttons.
  const Icon = icons[buttonType];
  // Six percent of the window height, so a window 800 high gives at least 48. A longer title can
  // still make the button grow.
  const minHeight = useWindowDimensions().height * 0.06;
  return (
    <Touchable
      {...generateTestID(`button-${title}`)}
      opacity={0.7}
      onPress={onButtonClick}
      style={[styles.button, { minHeight }]}
    >
      <View style={styles.icon}>{Icon && <Icon style={styles.picture} />}</View>
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

/**
 * The icon slot and the title share the row 1 to 5, which lines up the titles of all buttons
 * whatever their length.
 */
const styles = StyleSheet.create({
  container: { gap: 12, padding: 16 },
  lead: { ...fonts.IBMPlexSansMedium(13), color: colors.LIGHT_BLUE },
  button: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    backgroundColor: colors.BLUMINE,
  },
  icon: { flex: 1, alignItems: 'center' },
  picture: { width: 20, height: 20, tintColor: colors.WHITE },
  title: { ...fonts.IBMPlexSansSemiBold(14), flex: 5, color: colors.WHITE },
});
