/*
 * An overlay with a text field and the places found for it. Each change of the text goes to `type`
 * from `usePlaceSearch`, and the list is drawn from the `found` that comes back. A tap on a row
 * hands the place to `onChoose`. The overlay does not close itself, neither then nor on the close
 * button: the owner has to unmount it.
 */
import { StyleSheet, View } from 'react-native';
import { LocationOn } from '@/components/ui/icons/LocationOn';
import { Remove } from '@/components/ui/icons/Remove';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { FoundPlace } from '../doctors/place/model';
import { usePlaceSearch } from './usePlaceSearch';

/**
 * Both callbacks leave the closing to the owner. `onChoose` gets a place as the search found it,
 * with its name and id; the city and the postal code still have to be looked up from the id.
 */
type PlaceSearchProps = { onClose: () => void; onChoose: (place: FoundPlace) => void };

/** Finds the patient's place by its name. */
export function PlaceSearch({ onClose, onChoose }: PlaceSearchProps) {
  // The field is controlled: `text` has to come back from the hook for typed letters to appear.
  // `found` is already empty while the text is too short, so the list needs no check of its own.
  const { text, type, found } = usePlaceSearch();
  return (
    <Overlay name="Current Location" ignoresTaps onClose={onClose}>
      <KeyboardRoom style={styles.room}>
        <View style={styles.card}>
          <View style={styles.head}>
            <Text role="heading" aria-level={2} style={styles.title}>
              Current Location
            </Text>
            <Touchable {...generateTestID('button-cross')} accessibilityLabel="Close" onPress={onClose}>
              <Remove />
            </Touchable>
          </View>
          <TextInputComponent
            value={text}
            onChangeText={type}
            textInputprops={{ accessibilityLabel: 'Search for a place' }}
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- it is opened to search
            autoFocus
            autoCorrect={false}
            inputStyle={styles.field}
            icon={<LocationOn />}
          />
          <ScrollView style={styles.list}>
            {found.map((place) => (
              <Touchable
                key={place.placeId}
                {...generateTestID(`button-${place.placeId}`)}
                onPress={() => onChoose(place)}
                style={styles.row}
              >
                <Text style={styles.text}>{place.name}</Text>
              </Touchable>
            ))}
          </ScrollView>
        </View>
      </KeyboardRoom>
    </Overlay>
  );
}

/**
 * The card is at most 400 high, and the list inside it scrolls when there are more places than
 * fit. `flexGrow: 0` keeps a short list from being stretched, so the card stays as small as its
 * content.
 */
const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { ...viewStyles.cardViewStyle, width: 235, maxHeight: 400, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  field: { ...fonts.IBMPlexSansMedium(14), paddingRight: 32 },
  list: { flexGrow: 0 },
  row: { ...viewStyles.lightSeparatorStyle, justifyContent: 'center', minHeight: 44 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
