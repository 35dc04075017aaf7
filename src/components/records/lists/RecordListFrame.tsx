import { useIsFocused } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { Fragment, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import type { RecordSection } from '@/helpers/records/recordGroups';
import { getEmptyListComponent } from '../parts/emptyList';
import { ProfileImageComponent } from '../parts/ProfileImageComponent';
import type { Whose } from '../whose';

type RecordListFrameProps<Entry> = {
  /** The page's title. */
  header: string;
  /** What the list holds, as its empty state says it. */
  things: string;
  /** Sorts or narrows the list. */
  tool?: ReactNode;
  whose: Whose;
  /** By age, as `initialSortByDays` makes them, or with a heading of their own. */
  sections: (RecordSection<Entry> & { label?: string })[];
  /** How the user wants it sorted: another order begins at the top. */
  sorting?: string;
  keyOf: (entry: Entry) => string;
  renderCard: (entry: Entry) => ReactElement;
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  /** The text of the button at the bottom. */
  addText: string;
  onAdd: () => void;
  onBack: () => void;
  /** Above the records. */
  children?: ReactNode;
};

type Row<Entry> = { key: string; label: string } | { key: string; entry: Entry };

/** The page of a list of health records. */
export function RecordListFrame<Entry>(props: RecordListFrameProps<Entry>) {
  const { whose, sections, isLoading, hasFailed, onBack } = props;
  const { bottom } = useSafeAreaInsets();
  useBackPress(useIsFocused(), onBack);
  const rows = sections.flatMap(({ key, label = key, data }): Row<Entry>[] => [
    { key, label },
    ...data.map((entry) => ({ key: props.keyOf(entry), entry })),
  ]);

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={onBack}
        title={props.header}
        rightComponent={
          <ProfileImageComponent
            currentPatient={whose.isAll ? undefined : whose.chosen}
            onPressProfileImage={onBack}
          />
        }
      />
      <View style={styles.top}>
        <View style={styles.fill}>
          <ForPatient patientIds={whose.isAll ? whose.family.map(({ id }) => id) : [whose.chosen?.id]} />
        </View>
        {props.tool}
      </View>
      <View style={styles.fill}>
        <FlashList
          keyboardShouldPersistTaps="handled"
          // What is new shows at the top, not above it.
          maintainVisibleContentPosition={{ disabled: true }}
          key={props.sorting}
          data={rows}
          keyExtractor={({ key }) => key}
          getItemType={(row) => ('label' in row ? 'label' : 'record')}
          renderItem={({ item: row }) =>
            'label' in row ? (
              <SectionTitleHeader title={row.label} />
            ) : (
              // The list draws one record in the place of another, which must not keep an open menu of that.
              <Fragment key={row.key}>{props.renderCard(row.entry)}</Fragment>
            )
          }
          ListHeaderComponent={
            <>
              {props.children}
              {hasFailed && rows.length > 0 && (
                <FailureCard text="The list could not be loaded again." onPress={props.onRetry} />
              )}
            </>
          }
          ListEmptyComponent={getEmptyListComponent(isLoading, hasFailed, props.onRetry, {
            title: `No ${props.things} on record`,
            text: `Tap ${props.addText} to keep one here.`,
          })}
          bounces={false}
          contentContainerStyle={styles.content}
        />
      </View>
      <StickyBottomComponent defaultBG position={false} style={{ marginBottom: bottom }}>
        <Button title={props.addText} onPress={props.onAdd} />
      </StickyBottomComponent>
      <Spinner visible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, marginHorizontal: 16 },
  fill: { flex: 1 },
  content: { paddingBottom: 20 },
});
