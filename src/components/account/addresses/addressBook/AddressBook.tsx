/*
 * Lays out the address book as a scrolling list of cards above a button for adding an address. The
 * useAddressBook hook holds the data and the actions; each card gets callbacks already bound to
 * its own address, so a card needs no knowledge of navigation or deletion. The spinner covers both
 * loading and deleting, since isLoading joins the two.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { viewStyles } from '@/components/ui/theme';
import { AddressCard } from './AddressCard';
import { useAddressBook } from './useAddressBook';

/** The addresses to which medicines are brought and where samples are collected. */
export function AddressBook() {
  const book = useAddressBook();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={book.goBack} title="ADDRESS BOOK" />
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        {book.addresses.map((address) => (
          <AddressCard
            key={address.id}
            address={address}
            onChange={() => book.change(address)}
            onDelete={() => book.remove(address)}
          />
        ))}
      </ScrollView>
      <StickyBottomComponent defaultBG>
        <Button title="ADD NEW ADDRESS" onPress={book.add} />
      </StickyBottomComponent>
      <Spinner visible={book.isLoading} />
    </View>
  );
}

/**
 * The bottom padding lets the last card scroll clear of the sticky button.
 */
const styles = StyleSheet.create({ list: { gap: 16, paddingTop: 20, paddingBottom: 100 } });
