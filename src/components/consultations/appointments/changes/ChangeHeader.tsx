import { Header } from '@/components/ui/Header';
import { More } from '@/components/ui/icons/More';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type ChangeHeaderProps = {
  title: string;
  /** The menu to move or cancel, as the page's hook gives it. */
  menu: { mayMove: boolean; isMenuOpen: boolean; openMenu: () => void; leave: () => void };
};

/** The header of a page with one appointment, with the menu to move or cancel it while that is possible. */
export const ChangeHeader = ({ title, menu }: ChangeHeaderProps) => (
  <Header
    leftIcon="backArrow"
    title={title}
    onPressLeftIcon={menu.leave}
    rightComponent={
      menu.mayMove && (
        <Touchable
          {...generateTestID('button-more')}
          accessibilityLabel="More"
          aria-expanded={menu.isMenuOpen}
          onPress={menu.openMenu}
        >
          <More />
        </Touchable>
      )
    }
  />
);
