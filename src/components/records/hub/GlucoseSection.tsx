/*
 * Shows one of two entrances to the glucose programme, a row in a card or a wide banner. Patients
 * with readings get the row, which leads to their readings; the others get the banner, which leads
 * to choosing a patient. If the picture fails to load, the row takes the banner's place but still
 * leads to joining. Either press reports its event before it navigates.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { CachedImage } from '@/components/ui/CachedImage';
import { BloodPlusIcon } from '@/components/ui/icons/BloodPlusIcon';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { goTo } from '@/helpers/goTo';
import { withQuery } from '@/helpers/links';
import {
  DTHomepageBannerClicked,
  HOMEPAGE_CTA_CLICKED_CT_SOURCE as sources,
} from '@/helpers/programmes/glucose';
import type { Patient } from '@/providers/appCommonValues';
import { HubCard } from './HubCard';
import { HubRow } from './HubRow';

/**
 * The banner is a picture without text, so this title of the row also serves as its accessibility
 * label.
 */
const TRACK = 'Track your Glucose Value';

type GlucoseSectionProps = { patient?: Patient; hasReadings: boolean };

/** The way into the glucose programme: to the patient's readings, or to joining. */
export function GlucoseSection({ patient, hasReadings }: GlucoseSectionProps) {
  const { width } = useWindowDimensions();
  // Once set, this stays until the component is mounted anew; the picture is not tried again
  // before that.
  const [isBannerMissing, setIsBannerMissing] = useState(false);

  function openReadings() {
    DTHomepageBannerClicked(patient, sources.REPEAT_USER);
    goTo({ name: AppRoutes.DTLandingScreen, params: { movedFrom: AppRoutes.HealthRecordsHome } });
  }
  function join() {
    DTHomepageBannerClicked(patient, sources.BANNER);
    goTo({ name: AppRoutes.PatientSelectionScreen });
  }
  if (hasReadings || isBannerMissing)
    return (
      <HubCard heading="Diabetes Management">
        <HubRow isLast title={TRACK} Icon={BloodPlusIcon} onPress={hasReadings ? openReadings : join} />
      </HubCard>
    );

  // The picture is requested in the width of the window, as a whole number: 392.7 becomes "393".
  const { DT_LOG_GLUCOSE_VALUE_BANNER: banner } = AppConfig.Configuration.DT_BANNERS;
  return (
    <Touchable testID="button-glucoseBanner" accessibilityLabel={TRACK} onPress={join}>
      <CachedImage
        source={{ uri: withQuery(banner, { imwidth: String(Math.round(width)) }) }}
        resizeMode="cover"
        onError={() => setIsBannerMissing(true)}
        style={styles.banner}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ banner: { width: '100%', height: 160, borderRadius: 10 } });
