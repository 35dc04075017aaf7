/*
 * Puts the header above the page and the menu and popups after it, so that these are drawn over
 * the content. One `actions` object feeds them all: the header opens the menu, whose flag mounts
 * MoreMenu, whose entry starts the cancelling.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { viewStyles } from '@/components/ui/theme';
import { ChangeHeader } from '../changes/ChangeHeader';
import { ChangePopups } from '../changes/ChangePopups';
import { MoreMenu } from './MoreMenu';
import type { DetailActions } from './useDetailActions';

type DetailsFrameProps = { actions: DetailActions; children: ReactNode };

/** The page around an online consultation, from which it can be cancelled and moved. */
export const DetailsFrame = ({ actions, children }: DetailsFrameProps) => (
  <View style={viewStyles.newContainer}>
    <ChangeHeader title="CONSULT DETAILS" menu={actions} />
    {children}
    {actions.isMenuOpen && <MoreMenu onPressCancel={actions.pressCancel} onClose={actions.closeMenu} />}
    <ChangePopups reschedule={actions.reschedule} cancel={actions.cancel} />
  </View>
);
