/*
 * Shows the stored documents in sections, two cards to a row, with a filter button in the header.
 * The data and the actions come from useClinicalDocuments; the only state kept here is whether the
 * filter sheet is open. A type applied in the sheet goes to the hook, which returns new sections.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VectorBlue } from '@/components/ui/icons/VectorBlue';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { RecordListFrame } from '../../lists/RecordListFrame';
import { startAdding } from '../navigation';
import { DocumentCard } from './DocumentCard';
import { FilterPopUp } from './FilterPopUp';
import { useClinicalDocuments } from './useClinicalDocuments';

/** The documents that the user has photographed or uploaded, by their age or of one type. */
export function ClinicalDocumentListing() {
  // Each item of a section is a pair, not a single document, so the key of a row is the id of its
  // first document. sectionsOf makes no empty pairs, which is why that first document can be
  // relied on.
  const documents = useClinicalDocuments();
  // The sheet is mounted only while this is true, so it starts with nothing ticked each time it
  // opens.
  const [isFiltering, setIsFiltering] = useState(false);
  return (
    <>
      <RecordListFrame
        header="CLINICAL DOCUMENTS"
        title="Clinical Documents"
        tool={
          <Touchable
            {...generateTestID('button-filter')}
            accessibilityLabel="Filter"
            onPress={() => setIsFiltering(true)}
          >
            <VectorBlue size="sm" />
          </Touchable>
        }
        whose={documents.whose}
        sections={documents.sections}
        keyOf={([first]) => first!.id}
        renderCard={(pair) => (
          <View style={styles.row}>
            {pair.map((document) => (
              <DocumentCard key={document.id} document={document} onPress={() => documents.open(document)} />
            ))}
          </View>
        )}
        isLoading={documents.isLoading}
        hasFailed={documents.hasFailed}
        addText="ADD DOCUMENT"
        onAdd={() => startAdding(documents.allProfileClick)}
        onBack={documents.leave}
      />
      {isFiltering && (
        <FilterPopUp onClickClose={() => setIsFiltering(false)} onApplyFilter={documents.applyFilter} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginHorizontal: 20, marginVertical: 8 },
});
