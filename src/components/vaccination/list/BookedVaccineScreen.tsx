/*
 * Shows either the question of who pays or the list of bookings, as useBookedVaccines decides.
 * That hook holds the state and the actions, and this screen only passes them on to the header,
 * the cards and the buttons. The list waits until it is settled who pays, or until finding out has
 * failed.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FlatList } from '@/components/ui/FlatList';
import { Header } from '@/components/ui/Header';
import { renderVaccineBookingListShimmer } from '@/components/ui/shimmer/vaccination';
import { viewStyles } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { BookingCard } from './BookingCard';
import { NoBookings } from './NoBookings';
import { RefreshPrompt } from './RefreshPrompt';
import { useBookedVaccines } from './useBookedVaccines';
import { WhoPays } from './WhoPays';

/** The vaccinations that were booked for the family, and the way to another one. */
export function BookedVaccineScreen() {
  const screen = useBookedVaccines();
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={screen.goBack}
        title={vaccineBooking.covid_vaccine_booking}
        rightIcon="circleHelp"
        onPressRightIcon={screen.openHelp}
      />
      {screen.isChoosing ? (
        <WhoPays onPaySelf={screen.chooseSelf} onOpenCorporate={screen.openCorporate} />
      ) : (
        <Bookings screen={screen} />
      )}
    </View>
  );
}

function Bookings({ screen }: { screen: ReturnType<typeof useBookedVaccines> }) {
  const { bookings = [], isLoading, hasFailed, payer } = screen;
  // Without this wait the list would first appear without its button to book.
  if (isLoading || !(payer.isKnown || payer.hasFailed)) return renderVaccineBookingListShimmer();
  // A failed load asks for a refresh only if there are no bookings to show. With three bookings at
  // hand it stays silent, unless it is also unknown who pays. An empty list after a failure shows
  // the prompt without NoBookings, as nobody knows that there are none.
  const isIncomplete = payer.hasFailed || (hasFailed && !bookings.length);
  return (
    <FlatList
      // A new booking stands on top: the list begins there again.
      key={bookings[0]?.id}
      data={bookings}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <BookingCard booking={item} onPress={() => screen.openOne(item)} />}
      ListEmptyComponent={hasFailed ? undefined : NoBookings}
      ListFooterComponent={
        <>
          {payer.isKnown && <Button title={vaccineBooking.title_new_booking} onPress={screen.book} />}
          {isIncomplete && <RefreshPrompt onRefresh={screen.refresh} />}
        </>
      }
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 20 },
});
