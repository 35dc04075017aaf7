/*
 * Shows what a search has found so far, in one group for each line of business, in the order of
 * verticals. The found data is first turned into plain rows of text and press action, so that one
 * SearchRow can draw medicines, tests, doctors and specialities alike. Each group follows the
 * state of its own line, and the total appears once no line is still searching.
 */
import { ResultsFound } from '@/components/ui/ResultsFound';
import { ScrollView } from '@/components/ui/ScrollView';
import { ifKnown } from '@/helpers/text';
import { useFootRoom } from '../HomeContext';
import { searchVerticals, verticals, type Found, type Vertical } from './model';
import { SearchResultGroup } from './SearchResultGroup';
import { SearchRow } from './SearchRow';
import type { Results } from './useLookup';
import { useResultPresses } from './useResultPresses';

type SearchResultsProps = { searchText: string; results: Results };

export function SearchResults({ searchText, results }: SearchResultsProps) {
  const { found, states } = results;
  const press = useResultPresses(searchText, found);
  const paddingBottom = useFootRoom();
  const rows = rowsOf(found, press);
  // A failed line counts as over too, so one failure does not hold back the total. One medicine
  // row, two tests and four consult rows give a count of 7.
  const isOver = verticals.every((line) => states[line] !== 'searching');
  return (
    <ScrollView bounces={false} contentContainerStyle={{ paddingBottom }}>
      {isOver && <ResultsFound count={verticals.flatMap((line) => rows[line]).length} />}
      {verticals.map((line) => {
        const { Icon, width } = searchVerticals[line];
        const icon = <Icon style={{ width, height: 24 }} resizeMode="contain" />;
        return (
          <SearchResultGroup key={line} line={line} state={states[line]} onViewAll={press.viewAll[line]}>
            {rows[line].map((row, place) => (
              <SearchRow key={place} icon={icon} {...row} />
            ))}
          </SearchResultGroup>
        );
      })}
    </ScrollView>
  );
}

type Row = { text: string; secondLine?: string | null; onPress: () => void };

const rowsOf = (found: Found, press: ReturnType<typeof useResultPresses>): Record<Vertical, Row[]> => ({
  MEDICATION: found.MEDICATION.map(({ name }) => ({ text: name, onPress: press.openMedicines })),
  TEST_REPORT: found.TEST_REPORT.map((test) => ({
    text: test.diagnostic_item_name ?? '',
    secondLine: ifKnown`Total Tests - ${test.testParametersCountWithHeaderLogic}`,
    onPress: () => press.openTest(test),
  })),
  CONSULTATION: found.CONSULTATION.map((row) => {
    // Gives both kinds of entry a displayName, which the spread overwrites where the entry brings
    // its own. A speciality that has only the name "Endocrinology" is then shown by that name.
    const one = 'doctor' in row ? { displayName: '', ...row.doctor } : { displayName: '', ...row.speciality };
    return {
      text: one.displayName || one.name || '',
      secondLine: one.symptoms || one.specialtydisplayName,
      onPress: () => ('doctor' in row ? press.openDoctor(row.doctor) : press.openSpeciality(row.speciality)),
    };
  }),
});
