/*
 * Lists the beneficiaries found in the route's parameters as a radio group, remembers the one that
 * was pressed, and downloads that person's certificate. Both the people and the token come from
 * the sign-in that navigated here, so this page asks for no list of its own. The token goes into
 * useCertificate once for everybody, and download then needs just the chosen reference id. The
 * header's arrow and the back press share one handler, which leads to the records' home and not
 * back to the code.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { common } from '@/config/strings/common';
import { BeneficiaryRow } from './BeneficiaryRow';
import type { Beneficiary, SelectionParams } from './registry';
import { useCertificate } from './useCertificate';

/**
 * A begun course is enough for a certificate. With another status, or none, the row can still be
 * chosen but the button stays disabled.
 */
const isVaccinated = ({ vaccination_status: status }: Beneficiary) =>
  status === 'Vaccinated' || status === 'Partially Vaccinated';

/** Whose certificate of vaccination the user wants. */
export function CowinProfileSelection() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ Selection: SelectionParams | undefined }>>();
  // Opened without parameters, the page shows no rows, so nobody can be chosen and the button
  // cannot be pressed.
  const { beneficiaryIDData: people = [], cowinToken = '' } = params ?? {};
  const { bottom } = useSafeAreaInsets();
  // Holds the very object out of the list, because the rows find the chosen one by identity. A
  // copy with the same reference id would not be marked.
  const [chosen, setChosen] = useState<Beneficiary>();
  const { isBusy, download } = useCertificate(cowinToken);

  const goToRecords = () => navigation.navigate(AppRoutes.HealthRecordsHome);
  useBackPress(useIsFocused(), goToRecords);

  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={goToRecords} title="SELECT PROFILE" />
      <ScrollView bounces={false} style={styles.fill} contentContainerStyle={styles.content}>
        <Text style={styles.lead}>{common.cowinSelectProfile}</Text>
        <View role="radiogroup" aria-label="SELECT PROFILE" style={styles.people}>
          {people.map((person) => (
            <BeneficiaryRow
              key={person.beneficiary_reference_id}
              person={person}
              isChosen={person === chosen}
              onPress={() => setChosen(person)}
            />
          ))}
        </View>
      </ScrollView>
      <StickyBottomComponent defaultBG position={false} style={{ marginBottom: bottom }}>
        <Button
          title="View and Download Certificate"
          disabled={!chosen || !isVaccinated(chosen)}
          onPress={() => download(chosen?.beneficiary_reference_id ?? '')}
        />
      </StickyBottomComponent>
      <Spinner visible={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: 20 },
  lead: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  people: { gap: 12, marginTop: 20 },
});
