/*
 * Shows the collection address in the header, together with a line on whether that place is
 * served. The address comes from the shared app data and the verdict from the `place` prop, so the
 * two can change independently. A tap on the text opens the picker; without a label, a second
 * button offers to locate the user instead.
 */
import { StyleSheet, View } from 'react-native';
import { DropdownBlueDown } from '@/components/ui/icons/DropdownBlueDown';
import { LocationOff } from '@/components/ui/icons/LocationOff';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { useAppCommonData } from '@/providers/AppCommonData';
import { placeLabel, placeMessage } from '../model';
import type { HomePlace } from '../types';

/**
 * `TestsHeader` takes these same props and spreads them through, so a change here also reaches
 * what `Tests` passes as `state.header`.
 */
export type LocationBlockProps = { place: HomePlace; openPicker: () => void; locate: () => void };

const TITLE = 'Sample collection address';

/** Where samples are collected, and whether they are. A tap changes it. */
export function LocationBlock({ place, openPicker, locate }: LocationBlockProps) {
  const { diagnosticLocation } = useAppCommonData();
  // Without a location the empty object yields an empty label, which hides the address row and
  // brings up the locate button.
  const label = placeLabel(diagnosticLocation ?? {});
  const message = placeMessage(place);
  // The verdict is read from the text itself. An empty message counts as not good too, but it is
  // not drawn, so the failure colour appears with the non-serviceable text alone.
  const isGood = message === AppConfig.Configuration.DIAGNOSTICS_LOCATION_SERVICE_MESSAGE.serviceableMsg;
  // Applies just while nothing is known yet. With a location already chosen, its label stays
  // visible during a running check, with no message below it.
  if (!diagnosticLocation && place.kind === 'checking') return <LocationOff />;
  return (
    <View>
      <Touchable
        {...generateTestID('button-deliveryCTA')}
        accessibilityLabel={[TITLE, label || 'none selected', message].filter(Boolean).join(', ')}
        onPress={openPicker}
      >
        <Text numberOfLines={1} style={styles.title}>
          {TITLE}
        </Text>
        {!!label && (
          <View style={styles.row}>
            <Text testID="location" numberOfLines={1} style={styles.place}>
              {label}
            </Text>
            <DropdownBlueDown style={styles.arrow} />
          </View>
        )}
        {!!message && <Text style={[styles.message, !isGood && styles.bad]}>{message}</Text>}
      </Touchable>
      {!label && (
        <Touchable {...generateTestID('button-locateMe')} onPress={locate} style={styles.locate}>
          <Text testID="locateMe" style={styles.link}>
            {nameFormater('Locate Me', 'upper')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, color: colors.TEXT_LIGHT_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  place: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  arrow: { width: 16, height: 16 },
  locate: { alignSelf: 'flex-start' },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 19, color: colors.SKY_BLUE },
  message: { ...fonts.IBMPlexSansMedium(11), lineHeight: 15, color: colors.BLACK_COLOR },
  bad: { color: colors.FAILURE_TEXT },
});
