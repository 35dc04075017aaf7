import { Filter } from '@/components/ui/icons/Filter';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { colors } from '@/components/ui/theme';

const HEADING = 'Sort by';
/** The ways to sort a list. The first is the menu's heading, and changes nothing. */
type Sortings = { SORT_BY: typeof HEADING } & Record<string, string>;
type Choice<All extends Sortings> = Exclude<All[keyof All], typeof HEADING>;

type SortMenuProps<All extends Sortings> = {
  sortings: All;
  chosen?: Choice<All>;
  onChoose: (sorting: Choice<All>) => void;
};

export const SortMenu = <All extends Sortings>({ sortings, chosen, onChoose }: SortMenuProps<All>) => (
  <MaterialMenu
    options={Object.values(sortings).map((key) => ({ key, value: key }))}
    selectedText={chosen}
    selectedTextStyle={{ color: colors.APP_GREEN }}
    firstOptionText
    scrollViewContainerStyle={wholeList}
    onPress={({ key }) => {
      if (key !== HEADING) onChoose(key as Choice<All>);
    }}
  >
    <Filter accessibilityLabel={HEADING} />
  </MaterialMenu>
);

/** Room for the longest names and all orders at once. */
const wholeList = { minWidth: 190, maxHeight: 260 };
