/*
 * Fills an empty place with a picture on a round disc and, unless a search came up empty, a line
 * of text below it. Two flags choose among three pictures: the search flag is tested last and wins
 * over the error flag, and it also drops the text. The error flag changes the role of the text as
 * well, from status to alert. No state is kept here, so the caller decides what is shown.
 */
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { PhrErrorIcon } from '@/components/ui/icons/PhrErrorIcon';
import { PhrNoDataIcon } from '@/components/ui/icons/PhrNoDataIcon';
import { PhrSearchNoDataIcon } from '@/components/ui/icons/PhrSearchNoDataIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type PhrNoDataComponentProps = {
  noDataText?: string;
  /** Something went wrong. */
  phrErrorIcon?: boolean;
  /** A search found nothing: the picture says it alone. */
  phrSearchList?: boolean;
  /** The style of the disc behind the picture. */
  mainViewStyle?: StyleProp<ViewStyle>;
};

/** Stands where there is no record to show. */
export function PhrNoDataComponent(props: PhrNoDataComponentProps) {
  const { noDataText, phrErrorIcon, phrSearchList, mainViewStyle } = props;
  // The hook renders again when the window changes, so the gap follows a rotation: a width of 400
  // gives 400 / 2.5 = 160. mainViewStyle stands later in the style array and can override it.
  const { width } = useWindowDimensions();
  // An empty string gets the default text too, because || tests for any falsy value.
  const text = noDataText || 'No data available !!!';
  const Icon = phrErrorIcon ? PhrErrorIcon : PhrNoDataIcon;
  return (
    <View>
      <View style={[styles.disc, { marginTop: width / 2.5 }, mainViewStyle]}>
        {phrSearchList ? <PhrSearchNoDataIcon style={styles.search} /> : <Icon style={styles.picture} />}
      </View>
      {!phrSearchList && (
        <Text role={phrErrorIcon ? 'alert' : 'status'} style={styles.text}>
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 140,
    height: 140,
    borderRadius: 70,
    overflow: 'hidden',
    backgroundColor: colors.WHITE,
  },
  picture: { width: 140, height: 140 },
  search: { width: 132, height: 126 },
  text: {
    ...fonts.IBMPlexSansSemiBold(12),
    marginTop: 12,
    marginHorizontal: 20,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
