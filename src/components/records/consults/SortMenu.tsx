/*
 * Offers the fixed sortings in a menu and hands a chosen one to the owner, which keeps the choice.
 */
import { Filter } from '@/components/ui/icons/Filter';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { readable } from '@/components/ui/readable';
import { FILTER_TYPE, type Sorting } from './model';

/**
 * The menu follows the order of FILTER_TYPE, so SORT_BY must stay its first member to be the
 * heading.
 */
const options = Object.values(FILTER_TYPE).map((key) => ({ key, value: key }));

type SortMenuProps = { chosen?: Sorting; onChoose: (sorting: Sorting) => void };

/** The first option is a heading, and changes nothing. */
export const SortMenu = ({ chosen, onChoose }: SortMenuProps) => (
  <MaterialMenu
    options={options}
    selectedText={chosen}
    selectedTextStyle={{ color: readable.green }}
    firstOptionText
    onPress={({ key }) => {
      if (key !== FILTER_TYPE.SORT_BY) onChoose(key);
    }}
  >
    <Filter accessibilityLabel={FILTER_TYPE.SORT_BY} />
  </MaterialMenu>
);
