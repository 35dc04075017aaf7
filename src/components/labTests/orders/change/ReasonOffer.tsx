/*
 * Lays out what a reason for cancelling offers: a text, a button, links and details to choose
 * from, each only where the offer has it. A way out is plain data here, handed to a callback
 * without being looked at, so what it leads to is settled by the parent. The parent also keeps the
 * chosen detail.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { offerOf, WayOut } from './model';
import { stepStyles } from './stepStyles';

type ReasonOfferProps = {
  /**
   * Taken from `offerOf` so that both stay in step; the parent renders this component only when
   * there is an offer.
   */
  offer: NonNullable<ReturnType<typeof offerOf>>;
  /**
   * Empty while none is chosen. It is compared with the chips by text, so the details of one offer
   * must differ.
   */
  detail: string;
  onChooseDetail: (detail: string) => void;
  /**
   * A link may lack a way out as well, but `CancelReasons` ignores such a press, whereas the
   * button without one goes on to cancel.
   */
  onPressLink: (way?: WayOut) => void;
  /** Called without a way out to cancel the order. */
  onPressButton: (way?: WayOut) => void;
};

/** What can be done in place of cancelling, or what else there is to say. */
export function ReasonOffer({ offer, detail, onChooseDetail, ...props }: ReasonOfferProps) {
  // An empty text has to become false before it reaches the JSX, since React Native accepts no
  // bare string outside a `Text`.
  const { text, button, links, details } = offer;
  return (
    <>
      {!!text && <Text style={stepStyles.text}>{text}</Text>}
      {button && <Button title={button.title} onPress={() => props.onPressButton(button.way)} />}
      {links.length > 0 && (
        <View style={styles.grid}>
          {links.map(({ title, way }) => (
            <Touchable
              key={title}
              {...generateTestID('button-ctaItem')}
              onPress={() => props.onPressLink(way)}
              style={styles.cell}
            >
              <Text style={stepStyles.link}>{title}</Text>
            </Touchable>
          ))}
        </View>
      )}
      {details.length > 0 && (
        <View style={styles.grid}>
          {details.map((one) => {
            const isChosen = one === detail;
            return (
              <Touchable
                key={one}
                {...generateTestID('button-orderTestView')}
                isChosen={isChosen}
                onPress={() => onChooseDetail(one)}
                style={[styles.cell, styles.chip, isChosen && styles.chosen]}
              >
                <Text style={[styles.chipText, isChosen && styles.chosenText]}>{one}</Text>
              </Touchable>
            );
          })}
        </View>
      )}
    </>
  );
}

/**
 * Three cells of 31% leave 7% of the row for two gaps of 8, which is enough from a width of about
 * 229; in a narrower grid the third cell wraps.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { width: '31%', minHeight: 44, justifyContent: 'center' },
  chip: {
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: colors.LIGHT_PALE_GREY,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  chipText: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  chosenText: { color: colors.WHITE },
});
