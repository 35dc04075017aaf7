import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { OutagePrompt } from '../pay/page/OutagePrompt';
import { OfferLine } from './cards/OfferLine';
import { WalletIcon } from './WalletIcon';

type MethodRowProps = {
  testID?: string;
  /** Names of texts that do not name themselves. */
  ids?: { balance?: string; action?: string; offer?: string };
  logo?: string | null;
  logoStyle?: StyleProp<ImageStyle>;
  name?: string | null;
  /** What the account holds; recordings do not show it. */
  balance?: string;
  outage?: string | null;
  offer?: string | null;
  note?: string;
  /** What a tap does, or a mark of the state; "busy" while it is being done. */
  action?: ReactNode;
  isExpanded?: boolean;
  isUsable?: boolean;
  /** A line parts it from the row before. */
  isRuled?: boolean;
  onPress: () => void;
  /** Stands under the row and takes touches of its own. */
  children?: ReactNode;
};

/** One wallet, app or account to pay with. */
export function MethodRow({ isUsable = true, isRuled, name, balance, note, action, ...row }: MethodRowProps) {
  return (
    <View style={[isRuled && styles.ruled, !isUsable && styles.dimmed]}>
      <Touchable
        {...generateTestID(row.testID ?? `button-${name}`)}
        aria-expanded={row.isExpanded}
        disabled={!isUsable}
        opacity={0.5}
        onPress={row.onPress}
        style={styles.row}
      >
        <WalletIcon imageUrl={row.logo} iconStyle={row.logoStyle} />
        <View style={styles.facts}>
          <Text style={styles.name}>{name}</Text>
          {!!balance && (
            <View ref={hideSectionForUxCam}>
              <Text {...generateTestID(row.ids?.balance ?? balance)} style={styles.balance}>
                {balance}
              </Text>
            </View>
          )}
        </View>
        <Action action={action} testID={row.ids?.action} />
        {!!(row.outage || row.offer || note) && (
          <View style={styles.notes}>
            <OutagePrompt outageStatus={row.outage} />
            <OfferLine text={row.offer} lines={2} testID={row.ids?.offer} />
            {!!note && <Text style={styles.balance}>{note}</Text>}
          </View>
        )}
      </Touchable>
      {row.children}
    </View>
  );
}

function Action({ action, testID }: Pick<MethodRowProps, 'action' | 'testID'>) {
  if (typeof action !== 'string') return action;
  if (action === 'busy')
    return <ActivityIndicator color={colors.APP_GREEN} accessibilityLabel="Linking" style={styles.spinner} />;
  return (
    <Text {...generateTestID(testID ?? action)} style={styles.action}>
      {action}
    </Text>
  );
}

const styles = StyleSheet.create({
  ruled: { borderTopWidth: 1, borderTopColor: colors.D4_GRAY },
  dimmed: { opacity: 0.5 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    // Where the state finds no room beside the name it stands below, at the same end.
    justifyContent: 'flex-end',
    columnGap: 12,
    rowGap: 4,
    minHeight: 56,
    padding: 12,
  },
  facts: { flex: 1, minWidth: 90, gap: 4 },
  // Beginning below the name.
  notes: { width: '100%', gap: 4, paddingLeft: 42 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  balance: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  action: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.SKY_BLUE },
  spinner: { width: 24 },
});
