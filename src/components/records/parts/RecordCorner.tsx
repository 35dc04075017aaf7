import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { More } from '@/components/ui/icons/More';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import type { MaterialMenuOption } from '@/components/ui/menuRow';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { EDIT_DELETE_TYPE } from '@/config/tables/records';
import { DeleteReportPopup } from './DeleteReportPopup';

type RecordCornerProps = {
  dateText?: string;
  hasMenu: boolean;
  options?: MaterialMenuOption[];
  deleteRecordText?: string;
  /** Milliseconds from the choice to edit until it is told. */
  editPause?: number;
  onEdit: () => void;
  onDelete: () => void;
};

/** Phones show one window at a time: the menu has to be gone before the question comes. */
const PAUSE = 500;

/** The date of a record, and what can be done with one that the user may change. */
export function RecordCorner({ dateText, hasMenu, options, deleteRecordText, ...props }: RecordCornerProps) {
  const [isAsking, setIsAsking] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const date = <Text style={styles.date}>{dateText}</Text>;
  if (!hasMenu) return <View style={[styles.corner, styles.passive]}>{date}</View>;

  function choose({ key }: MaterialMenuOption) {
    clearTimeout(pause.current);
    if (key !== EDIT_DELETE_TYPE.EDIT) pause.current = setTimeout(() => setIsAsking(true), PAUSE);
    else if (props.editPause) pause.current = setTimeout(props.onEdit, props.editPause);
    else props.onEdit();
  }

  return (
    <View style={styles.corner}>
      <MaterialMenu
        options={options}
        onPress={choose}
        itemContainer={styles.option}
        itemTextStyle={styles.edit}
        lastContainerStyle={styles.last}
        lastTextStyle={styles.delete}
        bottomPadding={styles.end}
      >
        <View style={styles.anchor}>
          {date}
          <More accessibilityLabel="Options" />
        </View>
      </MaterialMenu>
      {isAsking && (
        <DeleteReportPopup
          deleteRecordText={deleteRecordText}
          onPressClose={() => setIsAsking(false)}
          onPressOK={() => {
            setIsAsking(false);
            props.onDelete();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 12, right: 8 },
  // A tap on the corner falls through to the card.
  passive: { top: 16, right: 16, pointerEvents: 'none' },
  anchor: { flexDirection: 'row', alignItems: 'center' },
  date: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  option: { width: 200, height: 44.8, marginHorizontal: 12 },
  edit: { ...fonts.IBMPlexSansMedium(16), color: colors.APP_GREEN },
  last: { borderBottomWidth: 0 },
  delete: { color: colors.REMOVE_RED },
  end: { height: 0 },
});
