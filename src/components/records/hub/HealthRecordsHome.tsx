/*
 * Lays out the entrance page of the health records and connects the hooks behind it. The chosen
 * profile comes first, and the visits, the token, the glucose readings, the way to the documents
 * and the body parameters are all worked out from it. Depending on the user, the page shows just
 * its header, the guest panel or the full list of sections. Pressing a category reports the event
 * and then navigates with the choice of profile and the token.
 */
import { useNavigation } from '@react-navigation/native';
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { Header } from '@/components/ui/Header';
import { ClinicalDocumentPhrIcon } from '@/components/ui/icons/ClinicalDocumentPhrIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { navigateToHome } from '@/helpers/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { groups, type Category } from './categories';
import { recordsPressed } from './events';
import { GlucoseSection } from './GlucoseSection';
import { HubCard } from './HubCard';
import { HubRow } from './HubRow';
import { NewTag } from './NewTag';
import { useParameterInputs } from './parameters/useParameterInputs';
import { ProfileHeader } from './ProfileHeader';
import { useWayToDocuments } from './useWayToDocuments';
import { useGlucoseReadings } from './useGlucoseReadings';
import { useRecordsProfile } from './useRecordsProfile';
import { useRecordToken } from './useRecordToken';
import { useLinkSource, useVisits } from './useVisits';
import { WhatsAppBanner } from './WhatsAppBanner';

// Most users never see it, and it brings a whole form.
const GuestPanel = lazy(async () => ({ default: (await import('./GuestPanel')).GuestPanel }));

/** The entrance to the health records: a choice of the profile, and a row for each kind of record. */
export function HealthRecordsHome() {
  const navigation = useNavigation<Navigation>();
  const linkSource = useLinkSource();
  // The source of a link has to be known before the profile, because whoever comes by a link
  // starts with the whole family.
  const whose = useRecordsProfile(Boolean(linkSource));
  const { profile, family, user, isAll } = whose;
  const { isFocused, isReady } = useVisits(linkSource, whose);
  const authToken = useRecordToken(profile);
  const { hasReadings, isCounting } = useGlucoseReadings(profile, user);
  const documents = useWayToDocuments(isFocused, whose);
  const { phrNotificationData: counts } = useAppCommonData();
  const inputs = useParameterInputs(profile?.id);
  useBackPress(isFocused, () => navigateToHome());

  const press = (source: string) => recordsPressed(source, isAll, profile, family[0]);
  // A category may add up several counters. Missing or unreadable ones count as 0, so "2", null
  // and 3 give 5, and the sum stays a number even before the counts have arrived.
  const countOf = ({ counters }: Category) =>
    counters.reduce((sum, counter) => sum + (Number(counts?.[counter]) || 0), 0);
  // The token may not have come yet when a row is pressed; navigation does not wait for it and
  // passes on whatever is there.
  function open({ source, route }: Category) {
    press(source);
    navigation.navigate(route, { allProfileClick: isAll, authToken });
  }

  // Until the user is known, neither the panel nor the sections appear, so a member does not see
  // the guest panel flash by. A user without a first name counts as a guest; one with a name also
  // has to wait for isReady. The spinner at the end lies outside these cases and shows while
  // documents are being opened or readings counted.
  return (
    <View style={styles.screen}>
      <Header
        leftIcon="logo"
        onPressLeftIcon={() => {
          whose.clearCounts();
          navigateToHome();
        }}
        title="HEALTH RECORDS"
      />
      {user && !user.firstName && (
        <Suspense fallback={<Spinner backgroundColor={colors.WHITE} />}>
          <GuestPanel />
        </Suspense>
      )}
      {user?.firstName && isReady && (
        <ScrollView bounces={false} testID="healthRecordsPage">
          <ProfileHeader whose={whose} inputs={inputs} />
          <View style={styles.sections}>
            <WhatsAppBanner onPress={() => press('WA')} />
            <GlucoseSection patient={profile ?? user} hasReadings={hasReadings} />
            <View>
              <HubCard>
                <HubRow
                  isLast
                  title="Clinical Documents"
                  Icon={ClinicalDocumentPhrIcon}
                  onPress={documents.open}
                />
              </HubCard>
              <View style={styles.tag}>
                <NewTag />
              </View>
            </View>
            {groups.map(({ heading, categories }) => (
              <HubCard key={heading} heading={heading}>
                {categories.map((category, index) => (
                  <HubRow
                    key={category.title}
                    title={category.title}
                    Icon={category.Icon}
                    count={countOf(category)}
                    isLast={index === categories.length - 1}
                    onPress={() => open(category)}
                  />
                ))}
              </HubCard>
            ))}
          </View>
        </ScrollView>
      )}
      <Spinner visible={documents.isOpening || isCounting} />
    </View>
  );
}

/**
 * The tag is taken out of the layout and raised 10 above the top edge of the card it belongs to.
 * As it lies over the row, it lets touches through; otherwise a press on it would not open the
 * documents.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.DEFAULT_BACKGROUND_COLOR },
  sections: { gap: 20, padding: 20 },
  tag: { position: 'absolute', top: -10, right: 16, pointerEvents: 'none' },
});
