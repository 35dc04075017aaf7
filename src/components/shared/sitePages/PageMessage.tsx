/*
 * Shows a centred message, announced as an alert, in place of a page, with room below it for
 * children such as a button.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/**
 * The text also serves as test ID, so rewording a message changes the ID that tests look for.
 */
type PageMessageProps = { text: string; children?: ReactNode };

/** Stands where a page would be. */
export const PageMessage = ({ text, children }: PageMessageProps) => (
  <News role="alert" style={styles.message}>
    <Text {...generateTestID(text)} style={styles.text}>
      {text}
    </Text>
    {children}
  </News>
);

/**
 * SitePage takes its RefusedPage from the module of that name, so a change here does not reach it.
 */
export const RefusedPage = () => <PageMessage text="This page cannot be opened in the application." />;

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 20, margin: 40 },
  text: { ...fonts.IBMPlexSansMedium(15), textAlign: 'center', color: colors.SHERPA_BLUE },
});
