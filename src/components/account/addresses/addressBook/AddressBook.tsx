import { ScrollView, StyleSheet, View } from 'react-native';
import { PatientSwitch } from '@/components/shared/people/who/PatientSwitch';
import { Button } from '@/components/ui/Button';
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

const NOT_LOADED = 'Your addresses could not be loaded.';

/** The addresses to which medicines are brought and where samples are collected. */
export function AddressBook() {
  const book = useAddressBook();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={book.goBack} title="ADDRESS BOOK" />
      <PatientSwitch />
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        {book.isUnknown && (
          <View style={styles.unknown}>
            <Text {...generateTestID(NOT_LOADED)} role="alert" style={styles.text}>
              {NOT_LOADED}
            </Text>
            <Button title="TRY AGAIN" onPress={book.loadAgain} />
          </View>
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
  unknown: { gap: 16, marginHorizontal: 20 },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE },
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
