/*
 * Shows the packages on sale as a strip of banners and opens the one that is tapped. The consult
 * data says whether the new home screen is in use, and that flag governs three things: the cap on
 * the number of banners, the extra analytics fields and the button to view all. Each tap is told
 * to the section's own callback first and then leads to navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/common/navigation';
import type { ConsultPackageSummary } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { useReader, type Reader } from '@/components/shared/booking/useReader';
import { Button } from '@/components/ui/Button';
import { CachedImage } from '@/components/ui/CachedImage';
import { Touchable } from '@/components/ui/Touchable';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { pictureInWidth } from '@/helpers/pictureWidth';
import { getUserType } from '@/helpers/profiles';
import { generateTestID } from '@/helpers/testId';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { useConsultData } from '@/providers/ConsultData';
import { aboutHome } from '../../doctors/search/events';
import { patientInfoAttributes } from '../../doctors/search/patientEvents';
import { CardStrip } from '../../home/sections/CardStrip';
import type { SectionCardProps } from '../../home/types';

/**
 * Used both for the picture requested and for the banner's style, so the two stay in step.
 */
const BANNER_WIDTH = 280;

/**
 * A missing patient counts as a new user, because the negation of undefined is true. The last
 * group of fields is spread in only for the new home screen; spreading false adds nothing.
 */
const postPackageClicked = (reader: Reader, name: string, isNewHome: boolean) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_PACKAGE_CLICKED, {
    ...patientInfoAttributes(reader.patient),
    'New user': !reader.patient?.isConsulted,
    'Selling Source': 'banner',
    'Package Name': name,
    ...(isNewHome && {
      ...aboutHome(reader),
      'Orvana User': reader.isMember,
      User_Type: getUserType(reader.family),
    }),
  });

/** Packages of consultations on sale. */
export function HealthPlans({ data, maxCount, onItemClick }: SectionCardProps<ConsultPackageSummary>) {
  const navigation = useNavigation<Navigation>();
  const { isNewConsultHomeScreen: isNewHome } = useConsultData();
  const reader = useReader();
  // The cap applies to the new home screen only; the other one shows every package.
  const shown = isNewHome ? dataToRenderWithMaxCount(data, maxCount) : data;

  function open(
    { PackageIdentifier: id = '', PackagePlanDetails: plans }: ConsultPackageSummary,
    rank: number,
  ) {
    // Ranks start at 1, so the first banner, at index 0, is reported as 1.
    onItemClick?.({ ItemCountWidget: maxCount, ItemRank: rank, ItemTitle: id, ItemID: id }, 'Item Selected');
    // The first plan alone decides whether the package opens as one-tap; a package without plans
    // opens as an ordinary one.
    const isOneTap = Boolean(plans?.[0]?.PackagePlanIsOneTap);
    navigation.navigate(AppRoutes.ConsultPackageDetail, { planId: id, isOneTap });
    postPackageClicked(reader, id, isNewHome);
  }

  function openAll() {
    onItemClick?.({}, 'Clicked on View All');
    navigation.navigate(AppRoutes.ConsultPackageList);
  }

  // The count is taken after the cap. On the new home screen three banners bring no button, a
  // single one does, and an empty strip does not; on the other screen the button is there in each
  // case.
  return (
    <CardStrip onItemClick={onItemClick} style={styles.strip}>
      {shown.map((offered, index) => (
        <Touchable
          key={offered.PackageIdentifier}
          {...generateTestID('button-healthPlan')}
          accessibilityLabel={offered.PackageName || 'Health plan'}
          opacity={0.5}
          onPress={() => open(offered, index + 1)}
        >
          <CachedImage
            source={{ uri: pictureInWidth(offered.PackageSpecialityBanner, BANNER_WIDTH) }}
            resizeMode="stretch"
            style={styles.banner}
          />
        </Touchable>
      ))}
      {(!isNewHome || shown.length === 1) && <Button title="VIEW ALL" onPress={openAll} style={styles.all} />}
    </CardStrip>
  );
}

/**
 * Banners have a fixed size and their pictures are stretched to it, so a picture of other
 * proportions is distorted rather than cropped.
 */
const styles = StyleSheet.create({
  strip: { alignItems: 'center' },
  banner: { width: BANNER_WIDTH, height: 120, borderRadius: 8 },
  all: { width: 102 },
});
