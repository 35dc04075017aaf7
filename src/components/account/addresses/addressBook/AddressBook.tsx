import { ScrollView, StyleSheet, View } from 'react-native';
import { PatientSwitch } from '@/components/shared/people/who/PatientSwitch';
import { Button } from '@/components/ui/Button';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { News } from '@/components/ui/News';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { AddressCard } from './AddressCard';
import { useAddressBook } from './useAddressBook';

/** The addresses to which medicines are brought and where samples are collected. */
export function AddressBook() {
  const book = useAddressBook();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={book.goBack} title="ADDRESS BOOK" />
      <PatientSwitch />
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        {book.isUnknown && (
          <FailureCard text="Your addresses could not be loaded." onPress={book.loadAgain} />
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
          <Touchable {...generateTestID('button-undo')} accessibilityLabel="UNDO" onPress={book.bringBack}>
            <Text style={viewStyles.yellowTextStyle}>UNDO</Text>
          </Touchable>
        </News>
      )}
      <StickyBottomComponent defaultBG style={styles.bottom}>
        <Button title="ADD NEW ADDRESS" onPress={book.add} />
      </StickyBottomComponent>
      <Spinner visible={book.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingTop: 20, paddingBottom: 100 },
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
  bottom: { alignItems: 'center', paddingHorizontal: 20 },
});
