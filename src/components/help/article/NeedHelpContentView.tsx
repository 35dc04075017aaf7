/*
 * Lays out a help article: the path to the issue, the answer with an optional link, and up to two
 * folding cards that hold the enquiry form. All state and handlers come from useArticle, and this
 * component only decides what is visible. The layers that belong to the form are placed outside
 * the scroll view, after it.
 */
import { StyleSheet, View } from 'react-native';
import { Breadcrumb } from '@/components/ui/Breadcrumb';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { HtmlText, mediumFace } from '@/components/ui/HtmlText';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { SectionLabel } from '../shared/SectionLabel';
import { FoldingCard, STILL_NOT_RESOLVED } from '../ticketForm/FoldingCard';
import { TicketForm } from '../ticketForm/TicketForm';
import { TicketLayers } from '../ticketForm/TicketLayers';
import { useArticle } from './useArticle';

/** The answer to an issue, and a form for those whom it does not help. */
export function NeedHelpContentView() {
  const page = useArticle();
  const { action, form, furtherHelp, text } = page;
  // Both cards get the same open state and the same form. When both are shown they open and close
  // together, and what is typed in one stands in the other as well.
  const folding = { isOpen: page.isExpanded, onToggle: page.toggle };
  const configured = furtherHelp?.configured;
  // The answer card also stands while the answer is loading, then with empty text, and its link is
  // left out when the action is an empty string. Of two visible forms only the general one takes
  // the focus; the configured one takes it when it stands alone, as two fields cannot hold the
  // focus at once.
  return (
    <View style={viewStyles.container}>
      <Header title="HELP" leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <FormScrollView bounces={false} contentContainerStyle={styles.content}>
        <Breadcrumb links={page.path} />
        <SectionLabel title={page.heading} />
        {page.hasAnswer && (
          <View style={styles.card}>
            <HtmlText html={text} baseStyle={answer} hasOwnStyles={false} />
            {action !== '' && (
              <Touchable
                {...generateTestID('button-articleLink')}
                role="link"
                onPress={page.followLink}
                style={styles.action}
              >
                <Text style={styles.actionText}>{action}</Text>
              </Touchable>
            )}
          </View>
        )}
        {furtherHelp?.isGeneralShown && (
          <FoldingCard title={STILL_NOT_RESOLVED} {...folding}>
            <TicketForm
              form={form}
              placeholder={general.pleaseProvideMoreDetails}
              needsFile={page.needsFile}
              noteStyle={noteStyle}
              takesFocus
            />
          </FoldingCard>
        )}
        {configured && (
          <FoldingCard title={configured.title ?? ''} {...folding}>
            <TicketForm
              form={form}
              placeholder={configured.subTitle ?? ''}
              needsFile={page.needsFile}
              noteStyle={noteStyle}
              takesFocus={!furtherHelp.isGeneralShown}
            />
          </FoldingCard>
        )}
      </FormScrollView>
      <TicketLayers form={form} mailGap=" " />
    </View>
  );
}

/**
 * The base style for the answer's HTML; with hasOwnStyles false, styles written in the HTML do not
 * override it.
 */
const answer = { fontFamily: mediumFace, fontSize: 14, lineHeight: 20, color: colors.SHERPA_BLUE };
const noteStyle = fonts.IBMPlexSansSemiBold(12);
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 32 },
  card: { ...viewStyles.cardViewStyle, padding: 16 },
  action: { alignSelf: 'flex-end', marginTop: 8, paddingVertical: 6 },
  actionText: { ...fonts.IBMPlexSansBold(14), color: colors.APP_YELLOW },
});
