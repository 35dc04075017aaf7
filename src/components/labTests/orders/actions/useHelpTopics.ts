import { useHelpCategories } from '@/components/shared/help/useHelpCategories';

/** What the help desk has to know of questions about lab tests. */
export function useHelpTopics() {
  const queries = useHelpCategories();
  return { queries, buCategories: queries, queryIdLevel1: 'lab_tests', queryName1: 'Lab Tests' };
}
