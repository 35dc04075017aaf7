/** Browsers scroll to the field with the focus by themselves. */
export { ScrollView as FormScrollView } from './ScrollView';
