/*
 * Lists labels in a scrolling menu under a heading row that shows the placeholder. Every press
 * reports first and closes the menu after; the heading reports an empty text, which callers must
 * read as no choice.
 */
import { useWindowDimensions } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { ChooserMenu, type ChooserProps } from './ChooserMenu';
import { ChooserRow } from './ChooserRow';

type TextChooserProps<Label extends string> = ChooserProps & {
  /** Heads the menu; who presses it takes the choice back. */
  placeholder: string;
  labels: readonly Label[];
  onChoose: (label: Label | '') => void;
};

/** A menu of plain texts. */
export function TextChooser<Label extends string>(props: TextChooserProps<Label>) {
  const { placeholder, labels, onChoose, menuContainerStyle, ...chooser } = props;
  const { width } = useWindowDimensions();
  // On a screen 400 wide the menu is 320 wide. The caller's style comes later and can override the
  // popover's size, but the inner list keeps its limit of 300.
  const size = { width: width * 0.8, maxHeight: 300 };
  return (
    <ChooserMenu
      {...chooser}
      menuContainerStyle={[size, menuContainerStyle]}
      menu={(close) => {
        // Returns a handler, so that calling it while rendering chooses nothing yet.
        const choose = (label: Label | '') => () => {
          onChoose(label);
          close();
        };
        return (
          <ScrollView role="menu" aria-label={placeholder} style={{ maxHeight: size.maxHeight }}>
            <ChooserRow text={placeholder} isFaded onPress={choose('')} />
            {labels.map((label) => (
              <ChooserRow key={label} text={label} onPress={choose(label)} />
            ))}
          </ScrollView>
        );
      }}
    />
  );
}
