import { useIsFocused } from '@react-navigation/native';
import { Fragment, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { FlashList } from '@/components/ui/FlashList';
import { Header } from '@/components/ui/Header';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import type { RecordSection } from '@/helpers/records/recordGroups';
import { getEmptyListComponent } from '../parts/emptyList';
import { ProfileImageComponent } from '../parts/ProfileImageComponent';
import type { Whose } from '../whose';

type RecordListFrameProps<Entry> = {
  /** The title in the page's header. */
  header: string;
  /** The title above the list. */
  title: string;
  /** At the end of the title's row: sorts or narrows the list. */
  tool?: ReactNode;
  whose: Whose;
  /** By age, as `initialSortByDays` makes them, or with a heading of their own. */
  sections: (RecordSection<Entry> & { label?: string })[];
  /** Names the headings of all sections for tests. */
  sectionID?: string;
  /** How the user wants it sorted: another order begins at the top. */
  sorting?: string;
  keyOf: (entry: Entry) => string;
  renderCard: (entry: Entry) => ReactElement;
  isLoading: boolean;
  hasFailed: boolean;
  /** The text of the button at the bottom. */
  addText: string;
  onAdd: () => void;
  onBack: () => void;
  /** Between the title and the list. */
  children?: ReactNode;
};

type Row<Entry> = { key: string; label: string } | { key: string; entry: Entry };

/** The page of a list of health records. */
export function RecordListFrame<Entry>(props: RecordListFrameProps<Entry>) {
  const { title, whose, sections, onBack } = props;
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
        rightComponent={<ProfileImageComponent currentPatient={whose.profile} onPressProfileImage={onBack} />}
      />
      {!!title && (
        <View style={styles.titleRow}>
          <Text style={styles.title}>{title}</Text>
          {props.tool}
        </View>
      )}
      {props.children}
      <View style={styles.fill}>
        <FlashList
          // What is new shows at the top, not above it.
          maintainVisibleContentPosition={{ disabled: true }}
          key={props.sorting}
          data={rows}
          keyExtractor={({ key }) => key}
          getItemType={(row) => ('label' in row ? 'label' : 'record')}
          renderItem={({ item: row }) =>
            'label' in row ? (
              <Text testID={props.sectionID ?? row.label} role="heading" aria-level={2} style={styles.label}>
                {row.label}
              </Text>
            ) : (
              // The list draws one record in the place of another, which must not keep an open menu of that.
              <Fragment key={row.key}>{props.renderCard(row.entry)}</Fragment>
            )
          }
          ListEmptyComponent={getEmptyListComponent(props.isLoading, props.hasFailed)}
          bounces={false}
          contentContainerStyle={styles.content}
        />
      </View>
      <StickyBottomComponent defaultBG position={false} style={{ marginBottom: bottom }}>
        <Button title={props.addText} onPress={props.onAdd} />
      </StickyBottomComponent>
      <Spinner visible={props.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 8,
  },
  title: { ...fonts.IBMPlexSansSemiBold(23), flex: 1, color: colors.LIGHT_BLUE },
  fill: { flex: 1 },
  content: { paddingBottom: 20 },
  label: {
    ...fonts.IBMPlexSansSemiBold(18),
    marginTop: 20,
    marginBottom: 4,
    marginHorizontal: 20,
    color: colors.LIGHT_BLUE,
  },
});
