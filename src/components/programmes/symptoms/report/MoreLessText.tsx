/*
 * Shows the first lines of a text with a link that hands the whole of it to the parent, which
 * decides where to show it.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { common } from '@/config/strings/common';
import { KnowLink } from './KnowLink';

type MoreLessTextProps = {
  text: string;
  linesToTruncate: number;
  textStyle?: StyleProp<TextStyle>;
  /** What the text is about. */
  title?: string;
  /** Shows the whole text elsewhere. */
  setInfoText: (text: string) => void;
};

/** The beginning of a text. */
export function MoreLessText({ text, linesToTruncate, textStyle, title, setInfoText }: MoreLessTextProps) {
  const [isCut, setIsCut] = useState(true);
  return (
    <>
      <Text
        numberOfLines={linesToTruncate}
        onTextLayout={({ nativeEvent }) => {
          // The link stays until the layout proves the text short. With a limit of 3, two lines
          // remove it; three keep it, since more may follow.
          if (nativeEvent.lines.length < linesToTruncate) setIsCut(false);
        }}
        style={textStyle}
      >
        {text}
      </Text>
      {isCut && <KnowLink title={common.know_more} about={title} onPress={() => setInfoText(text)} />}
    </>
  );
}
