/*
 * Lays out hospitals in up to two rows inside one strip, so that both scroll together, and opens a
 * hospital's web page on a tap. As with the featured doctors, the campaign is awaited before the
 * tap is reported and the page opened.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useReader } from '@/components/shared/booking/useReader';
import { AppConfig } from '@/config/AppConfig';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { isUserSavedLocationCurrentLocation } from '@/helpers/location';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { SectionCardProps } from '../types';
import { campaignOf } from './campaign';
import { CardStrip } from './CardStrip';
import { postCardClicked } from './events';
import { HospitalTile, type Hospital } from './HospitalTile';

type HospitalsCardProps = SectionCardProps<Hospital> & { isDeeplink?: boolean };

/** Hospitals in two rows that move together. */
export function HospitalsCard({ data, maxCount, onItemClick, isDeeplink }: HospitalsCardProps) {
  const navigation = useNavigation<Navigation>();
  const { width } = useWindowDimensions();
  const reader = useReader();
  const { locationDetails, userCurrentLocation } = useAppCommonData();
  // The ref is read while rendering, and a change to it alone does not redraw the tiles; they
  // follow at the next render.
  const isCompact = !isUserSavedLocationCurrentLocation(locationDetails, userCurrentLocation.current);
  const shown = dataToRenderWithMaxCount(data, maxCount);
  // Rounding up gives the first row the odd one: five hospitals split into three and two. A single
  // hospital leaves the second row empty, and the filter drops it so that no gap is drawn beneath.
  const perRow = Math.ceil(shown.length / 2);
  const rows = [shown.slice(0, perRow), shown.slice(perRow)].filter((row) => row.length > 0);

  async function open({ id, name }: Hospital, rank: number) {
    const campaign = await campaignOf(isDeeplink);
    postCardClicked(CleverTapEventName.CONSULT_HOSPITAL_NEAR_ME_CLICKED, reader, campaign);
    onItemClick?.(
      { ItemCountWidget: maxCount, ItemRank: rank, ItemTitle: name, ItemID: id },
      'Item Selected',
    );
    navigation.navigate(AppRoutes.CommonWebView, {
      url: `${AppConfig.Configuration.VELORA_HOSPITALS}/${id}?isMobile=true`,
      isGoBack: true,
    });
  }

  // With several tiles to a row, each is 100 narrower than the window, so the next one shows at
  // the edge. With one, 32 is taken off, which matches the strip's padding of 16 on either side.
  // On a window 390 wide that makes 290 or 358.
  return (
    <CardStrip onItemClick={onItemClick} style={styles.rows}>
      {rows.map((row, rowIndex) => (
        <View key={rowIndex} style={styles.row}>
          {row.map((hospital, index) => (
            <HospitalTile
              key={hospital.id ?? index}
              hospital={hospital}
              width={width - (perRow > 1 ? 100 : 32)}
              isCompact={isCompact}
              onPress={() => void open(hospital, index + 1)}
            />
          ))}
        </View>
      ))}
    </CardStrip>
  );
}

/**
 * `rows` overrides the strip's own direction and gap, stacking the rows where other strips set
 * their cards side by side.
 */
const styles = StyleSheet.create({
  rows: { flexDirection: 'column', gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
});
