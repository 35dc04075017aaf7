/*
 * Holds the state of the symptom search and hands the user's choice back to the screen that opened
 * it. Typed text leads to a delayed request whose results take the place of the suggested
 * symptoms. A press on a result ends the selection at once, whereas a press on a suggestion
 * changes the ticks until addTicked joins them into one symptom. Both ways end in handBack.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { fetchAutocompleteSymptoms, type SuggestedSymptom } from '@/api/symptoms';
import { PubSubTypes } from '@/common/pubSubTypes';
import { inTime } from '@/common/inTime';
import { useNewestWins } from '@/helpers/newestWins';
import { publish } from '@/platform/bus';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { selectedSymptomsAdded, symptomClicked } from './events';
import { joined, toggled } from './model';

export type SymptomSelectionParams = {
  /** The conversation that the symptoms are for. */
  chatId?: string;
  defaultSymptoms?: SuggestedSymptom[];
  /** The caller's own, handed back as it is. */
  storedMessages?: unknown;
  /**
   * Called with one symptom even if several were ticked; their names and ids are then joined by
   * commas.
   */
  goBackCallback?: (symptom: SuggestedSymptom, chatId: string, storedMessages: unknown) => void;
};

/**
 * Milliseconds handed to the search runner with each request, so that not every keystroke has to
 * become a request.
 */
const PAUSE = 500;

const leave = () => publish(PubSubTypes.Back);

export function useSymptomSelection() {
  const navigation = useNavigation<Navigation>();
  const { params = {} } = useRoute<RouteProp<{ Selection: SymptomSelectionParams | undefined }>>();
  // Both have defaults because the screen can be opened without parameters; the list is then empty
  // until a search finds something.
  const { chatId = '', defaultSymptoms = [] } = params;
  const patient = useCurrentPatient();
  const searches = useNewestWins();
  const [text, setText] = useState('');
  const [found, setFound] = useState<SuggestedSymptom[]>([]);
  const [ticked, setTicked] = useState<SuggestedSymptom[]>([]);
  const [isLoading, setIsLoading] = useState(false);
  // An empty result counts as nothing found, so the suggestions come back instead of an empty
  // list.
  const isFound = found.length > 0;

  function search(typed: string) {
    setText(typed);
    // New text takes down the spinner of an earlier request; it shows again when ask runs for this
    // text.
    setIsLoading(false);
    const ask = () => {
      setIsLoading(true);
      const asked = fetchAutocompleteSymptoms(chatId, { text: typed, filter: 'symptoms' });
      return inTime(asked, 'Looking for symptoms');
    };
    searches.run(
      ask,
      {
        onAnswer({ data }) {
          setIsLoading(false);
          // An answer without results leaves the previous ones in the list, while an empty array
          // clears them.
          if (data.results) setFound(data.results);
        },
        // A failed search is only logged. The list stays as it was and the user can go on typing.
        onFailure(error) {
          setIsLoading(false);
          void CommonBugFender('AutoCompleteSymptomsApi', error);
        },
      },
      PAUSE,
    );
  }

  function handBack(symptom: SuggestedSymptom) {
    // The request to go back is published first, then the caller gets the symptom together with
    // its own messages.
    leave();
    params.goBackCallback?.(symptom, chatId, params.storedMessages);
  }

  return {
    text,
    search,
    symptoms: isFound ? found : defaultSymptoms,
    /** One of those that were found is taken at once; of the others the user ticks as many as they like. */
    isFound,
    ticked,
    isLoading,
    leave,
    press(symptom: SuggestedSymptom) {
      // A second tap may come while the screen is leaving.
      if (!navigation.isFocused()) return;
      symptomClicked(patient, symptom);
      if (isFound) return handBack(symptom);
      Keyboard.dismiss();
      // Ticks are compared by name, so pressing a second entry of the same name removes the first
      // one's tick.
      setTicked(toggled(ticked, symptom));
    },
    addTicked() {
      if (!navigation.isFocused()) return;
      const symptom = joined(ticked);
      selectedSymptomsAdded(patient, symptom);
      handBack(symptom);
    },
  };
}
