/*
 * Lays out the help home page, which has two faces under one header: the ways to get help, and the
 * list of all earlier enquiries. useNeedHelp holds the loaded data, the flag that picks the face,
 * and the handlers; the components here only pass them on. The back arrow uses the same leave
 * handler for both faces, so from the list it returns to the ways first.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, viewStyles } from '@/components/ui/theme';
import { needHelpScreen } from '@/config/strings/help';
import { ActiveEnquiry } from './ActiveEnquiry';
import { CategoryList } from './CategoryList';
import { HelpRow } from './HelpRow';
import { PreviousEnquiries } from './PreviousEnquiries';
import { RecentOrders } from './RecentOrders';
import { useNeedHelp, type NeedHelpState } from './useNeedHelp';

/** Where help begins: with an enquiry that is open, with an order, or with a topic. */
export function NeedHelp() {
  const help = useNeedHelp();
  const { isPrevious, leave } = help;
  return (
    <View style={viewStyles.newContainer}>
      <Header
        leftIcon="backArrow"
        title={isPrevious ? 'PREVIOUS ENQUIRIES' : 'HELP'}
        onPressLeftIcon={leave}
      />
      {isPrevious ? (
        <PreviousEnquiries tickets={help.loads.tickets.answer} onPress={help.openTicket} />
      ) : (
        <Ways help={help} />
      )}
    </View>
  );
}

/**
 * Each section appears only when its own load has an answer, so a slow or failed one does not hide
 * the rest. The double negation matters for the lists: a bare length of 0 would be rendered as
 * text outside a Text element, which React Native rejects. The separate row for earlier enquiries
 * stands in when no enquiry is open, since ActiveEnquiry carries that link itself.
 */
function Ways({ help }: { help: NeedHelpState }) {
  const { enquiry, tickets, orders, categories, statuses } = help.loads;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {enquiry.answer && (
        <ActiveEnquiry
          ticket={enquiry.answer}
          onPress={help.openTicket}
          onPressPrevious={help.showPrevious}
        />
      )}
      {!!orders.answer?.length && (
        <RecentOrders
          orders={orders.answer}
          statuses={statuses.answer}
          onPress={help.openOrder}
          onPressMore={help.openOrders}
        />
      )}
      {!!categories.answer?.length && (
        <CategoryList categories={categories.answer} onPress={help.openCategory} />
      )}
      {!enquiry.answer && !!tickets.answer?.length && (
        <HelpRow
          title={needHelpScreen.view_previous_enquiries_small}
          onPress={help.showPrevious}
          style={styles.previous}
        />
      )}
    </ScrollView>
  );
}

/**
 * HelpRow has no border of its own, so the row that stands alone outside the list of categories
 * gets one here.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 32 },
  previous: { marginTop: 16, borderWidth: 1, borderRadius: 8, borderColor: colors.LIGHT_BORDER_COLOR },
});
