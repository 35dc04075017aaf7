import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { More } from '@/components/ui/icons/More';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ChangePopups } from '../changes/ChangePopups';
import { MoreMenu } from './MoreMenu';
import type { DetailActions } from './useDetailActions';

type DetailsFrameProps = { actions: DetailActions; children: ReactNode };

/** The page around an online consultation, from which it can be cancelled and moved. */
export const DetailsFrame = ({ actions, children }: DetailsFrameProps) => (
  <View style={viewStyles.newContainer}>
    <Header
      leftIcon="backArrow"
      title="CONSULT DETAILS"
      onPressLeftIcon={actions.leave}
      rightComponent={
        actions.mayMove && (
          <Touchable
            {...generateTestID('button-more')}
            accessibilityLabel="More"
            aria-expanded={actions.isMenuOpen}
            onPress={actions.openMenu}
          >
            <More />
          </Touchable>
        )
      }
    />
    {children}
    {actions.isMenuOpen && <MoreMenu onPressCancel={actions.pressCancel} onClose={actions.closeMenu} />}
    <ChangePopups reschedule={actions.reschedule} cancel={actions.cancel} />
  </View>
);
