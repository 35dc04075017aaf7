/*
 * Lays out one step of the sign-in: a card with the lead text and the caller's field, then a note
 * about delays, the SUBMIT button and a spinner. It keeps no state, so the caller decides when
 * submitting is allowed, what it does and where the back arrow leads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';

type RegistryPageProps = {
  title: string;
  /** The text above the field: where the registry sends its code, or has sent it. */
  lead: string;
  children: ReactNode;
  /**
   * Governs the button alone. A field among the children can still submit from the keyboard, so
   * onSubmit has to check the input itself.
   */
  canSubmit: boolean;
  /**
   * Shows the spinner. It does not disable the button, which follows canSubmit.
   */
  isBusy: boolean;
  onSubmit: () => void;
  onBack: () => void;
};

/** A step of signing in to the government's registry of vaccinations. */
export const RegistryPage = (props: RegistryPageProps) => (
  <View style={viewStyles.container}>
    <Header leftIcon="backArrow" onPressLeftIcon={props.onBack} title={props.title} />
    <FormScrollView bounces={false} contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <Text style={styles.lead}>{props.lead}</Text>
        {props.children}
      </View>
      <Text style={styles.delay}>{common.cowinDelayMessage}</Text>
      <Button title="SUBMIT" disabled={!props.canSubmit} onPress={props.onSubmit} style={styles.submit} />
    </FormScrollView>
    <Spinner visible={props.isBusy} />
  </View>
);

const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: 60 },
  card: { ...viewStyles.cardViewStyle, padding: 16 },
  lead: { ...fonts.IBMPlexSansMedium(16), marginBottom: 12, color: colors.SHERPA_BLUE },
  delay: {
    ...fonts.IBMPlexSansRegular(12),
    marginTop: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  submit: { marginTop: 24 },
});
