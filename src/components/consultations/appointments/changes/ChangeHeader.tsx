import { Header } from '@/components/ui/Header';
import { More } from '@/components/ui/icons/More';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type ChangeHeaderProps = {
  title: string;
  /** What the page's hook tells of the menu that moves and cancels. */
  menu: { mayMove: boolean; isMenuOpen: boolean; openMenu: () => void; leave: () => void };
};

/** Above an appointment that can be moved and cancelled as long as it is to come. */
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
