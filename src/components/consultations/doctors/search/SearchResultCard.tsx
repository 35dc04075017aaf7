/*
 * Renders a list of results of one kind and hands a press back with the row, its index and the
 * kind. dataToRenderWithMaxCount cuts the rows and ResultRow draws them, with the kind selecting
 * the title field, the subtitle and the picture. A list of symptoms ends with the symptom tracker
 * card if the configuration allows it. Whether the list is expanded is not remembered here; the
 * caller says so through showAllData or visibleDataCount.
 */
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/common/maybe';
import { CachedImage } from '@/components/ui/CachedImage';
import { DoctorPlaceholderImage } from '@/components/ui/icons/DoctorPlaceholderImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { capitalised } from './model';
import { SymptomTrackerCard } from './SymptomTrackerCard';

/**
 * More than a tag: the value picks the entry in subTitles, is displayed in capitals on the row and
 * is read out at the end of its label.
 */
type ResultKind = 'speciality' | 'doctor' | 'symptoms' | 'procedures';

/** A result of any of the four kinds. */
type Result = {
  /**
   * Preferred as the list key. Without it index and name serve, so a second row named Fever gets
   * the key '1 Fever'.
   */
  id?: Maybe<string>;
  name?: Maybe<string>;
  displayName?: Maybe<string>;
  image?: Maybe<string>;
  thumbnailUrl?: Maybe<string>;
  symptoms?: Maybe<string>;
  specialtydisplayName?: Maybe<string>;
};

type SearchResultCardProps<Row> = {
  data: readonly Row[];
  componentName: ResultKind;
  /**
   * Wins over visibleDataCount when true; missing counts as false.
   */
  showAllData?: boolean;
  /** How many rows there are before the user asks for all; -1 for all. */
  visibleDataCount?: number;
  /**
   * The index is the position among the displayed rows, starting at 0.
   */
  onPressCallback: (row: Row, index: number, kind: ResultKind) => void;
  postSymptomTrackEvent?: () => void;
};

/** Results of one kind. */
export function SearchResultCard<Row extends Result>(props: SearchResultCardProps<Row>) {
  const { data, componentName: kind, visibleDataCount = 2 } = props;
  const { SYMPTOM_TRACKER_VISIBILITY } = useConfiguration();
  // With five rows and neither prop set the limit is 2; with showAllData it is -1 and the five are
  // drawn. ConsultSearchedResults offers its link by the same limit of 2.
  const rows = dataToRenderWithMaxCount(data, props.showAllData ? -1 : visibleDataCount);
  return (
    <View style={styles.list}>
      {rows.map((row, index) => (
        <ResultRow
          key={row.id ?? `${index} ${row.name ?? ''}`}
          row={row}
          kind={kind}
          onPress={() => props.onPressCallback(row, index, kind)}
        />
      ))}
      {kind === 'symptoms' && SYMPTOM_TRACKER_VISIBILITY && (
        <SymptomTrackerCard onPressTrack={props.postSymptomTrackEvent} />
      )}
    </View>
  );
}

/**
 * Looked up by kind and called without a check, so a new kind needs an entry here. An undefined
 * result leaves out the subtitle line.
 */
const subTitles = {
  speciality: ({ symptoms }: Result) => capitalised(symptoms),
  doctor: ({ specialtydisplayName }: Result) => specialtydisplayName,
  symptoms: () => undefined,
  procedures: () => undefined,
};

type ResultRowProps = { row: Result; kind: ResultKind; onPress: () => void };

function ResultRow({ row, kind, onPress }: ResultRowProps) {
  // Doctors are titled by displayName, the other kinds by name. If the title is missing, the test
  // id falls back to the kind.
  const title = kind === 'doctor' ? row.displayName : row.name;
  const subTitle = subTitles[kind](row);
  return (
    <Touchable
      {...generateTestID(`button-${title ?? kind}`)}
      accessibilityLabel={[title, subTitle, kind].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.row}
    >
      {kind === 'speciality' && (
        <CachedImage source={{ uri: row.image ?? '' }} resizeMode="contain" style={styles.picture} />
      )}
      {kind === 'doctor' &&
        (row.thumbnailUrl ? (
          <CachedImage source={{ uri: row.thumbnailUrl }} resizeMode="cover" style={styles.picture} />
        ) : (
          <DoctorPlaceholderImage style={styles.picture} />
        ))}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {!!subTitle && (
          <Text numberOfLines={1} style={styles.subTitle}>
            {subTitle}
          </Text>
        )}
      </View>
      <Text style={styles.kind}>{kind.toUpperCase()}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, marginHorizontal: 20 },
  row: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 12,
    paddingVertical: 10,
    shadowOpacity: 0.15,
  },
  picture: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: 2 },
  title: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE, textTransform: 'capitalize' },
  subTitle: { ...fonts.IBMPlexSansMedium(13), color: colors.SHADE_GREY, textTransform: 'capitalize' },
  kind: { ...fonts.IBMPlexSansMedium(10), letterSpacing: 0.5, color: colors.LIGHT_GRAY_TEXT },
});
