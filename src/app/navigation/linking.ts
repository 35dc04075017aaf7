import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { prefixes } from '@/app/links/addresses';
import { DEEPLINK } from '@/app/links/openers/opener';
import { addressOfPage } from '@/app/links/pagesByName';
import { getRoutePath } from '@/app/links/routePath';
import { AppRoutes } from '@/common/routes';

const { HELPDESK_EMAIL: _contact, TabBar, HOME, MEDICINES, TESTS, HEALTH_RECORDS, ...others } = AppRoutes;

const pathWords = (names: string[]) => Object.fromEntries(names.map((name) => [name, name]));

const tabBarPaths: object = { path: TabBar, screens: pathWords([HOME, MEDICINES, TESTS, HEALTH_RECORDS]) };

/** The path words under which links know the tabs. */
const tabWords = new Map<string, string>([
  [TabBar, ''],
  [HOME, ''],
  [others.ConsultHomeScreen, 'doctorsearch'],
  [MEDICINES, 'medicine'],
  [TESTS, 'tests'],
  [HEALTH_RECORDS, 'healthrecordshome'],
]);

/** The name of a list for its address. Only lists that a link has opened have one. */
const nameOfLinked = ({ movedFrom, widgetName }: Record<string, unknown>) =>
  movedFrom === DEEPLINK && widgetName;

/** Screens that cannot be loaded again without their subject, with the id that stands for it in a link. */
const subjects: Record<string, (given: Record<string, unknown>) => unknown> = {
  [others.ConsultDetails]: ({ CaseSheet }) => CaseSheet,
  [others.TestDetails]: ({ itemId, itemName }) => itemId ?? itemName,
  [others.TestListing]: nameOfLinked,
  [others.TestWidgetListing]: nameOfLinked,
};

/**
 * Keeps the browser's address in step with the screens. Links that open the application, or reach it later,
 * are followed by the link router alone.
 */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes,
  config: { screens: { ...pathWords(Object.values(others)), [TabBar]: tabBarPaths } },
  getStateFromPath: (path, options) => getStateFromPath(getRoutePath(path.toLowerCase()), options),
  // The address holds the screen's name, and none of its parameters but those that say what it is about.
  getPathFromState(state) {
    // Some screens have tabs of their own, which no address names.
    const screen = state.routes[state.index ?? state.routes.length - 1];
    const page = addressOfPage(screen?.name, screen?.params);
    if (page) return page;
    const { name = '', params } = findFocusedRoute(state) ?? {};
    const word = encodeURIComponent(tabWords.get(name) ?? name);
    const subjectOf = subjects[name];
    if (!subjectOf) return `/${word}`;
    const subject = subjectOf({ ...params });
    return subject ? `/${word}/${String(subject)}` : '/';
  },
};
