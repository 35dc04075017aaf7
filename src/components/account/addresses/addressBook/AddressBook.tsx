import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FamilyTabs } from '@/components/shared/people/who/FamilyTabs';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { News } from '@/components/ui/News';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { usePatientOf } from '@/providers/patients';
import { AddressCard } from './AddressCard';
import { useAddressBook } from './useAddressBook';

export type AddressBookParams = { patientId?: string } | undefined;

/** The addresses of one of the family, to which medicines are brought and where samples are collected. */
export function AddressBook() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ book: AddressBookParams }>>();
  const [chosenId, setChosenId] = useState(params?.patientId);
  const patientId = usePatientOf(chosenId)?.id;
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} title="ADDRESS BOOK" />
      <FamilyTabs chosenId={patientId} onChoose={({ id }) => setChosenId(id)} />
      <Addresses key={patientId} patientId={patientId ?? ''} />
    </View>
  );
}

function Addresses({ patientId }: { patientId: string }) {
  const book = useAddressBook(patientId);
  return (
    <View style={styles.fill}>
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        {book.isUnknown && (
          <FailureCard
            text="Your addresses could not be loaded."
            onPress={book.loadAgain}
            style={styles.notice}
          />
        )}
        {book.isEmpty && (
          <EmptyState
            title="No address saved yet"
            text="Add where medicines are to be brought, and samples collected."
            note={<ForPatient patientIds={[patientId]} />}
            style={styles.notice}
          />
        )}
        {book.addresses.map((address) => (
          <AddressCard
            key={address.id}
            address={address}
            onChange={() => book.change(address)}
            onDelete={() => book.remove(address)}
          />
        ))}
      </ScrollView>
      {book.hasDeleted && (
        <News role="status" style={styles.deleted}>
          <Text style={styles.deletedText}>Address deleted.</Text>
          <TextButton title="UNDO" testID="undo" onPress={book.bringBack} />
        </News>
      )}
      <StickyBottomComponent defaultBG>
        <Button title="ADD NEW ADDRESS" onPress={book.add} />
      </StickyBottomComponent>
      <Spinner visible={book.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { gap: 16, paddingTop: 20, paddingBottom: 100 },
  notice: { marginVertical: 0 },
  deleted: {
    ...viewStyles.cardViewStyle,
    position: 'absolute',
    bottom: 84,
    left: 20,
    right: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  deletedText: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
});
