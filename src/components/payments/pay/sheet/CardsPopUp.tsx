/*
 * Lists the saved cards above a row for a new card, or the row alone when none is saved. The open
 * card is kept in the pharmacy homepage slice and not in this component, so the choice outlives
 * the sheet and is shared with whatever else reads that slice. A press on a card goes through
 * toggle to the store, and the new token comes back to the rows through the selector.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { StoredCard } from '@/components/shared/payment/types';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { NewCardRow } from '../../instruments/cards/NewCardRow';
import { SavedCard } from '../../instruments/cards/SavedCard';
import { postPaymentMethodExpandEvent, postSaveCardCheckedEvent } from '../../instruments/instrumentEvents';
import { PaymentSection, PaymentTitle } from '../../instruments/PaymentSection';
import type { CardsProps } from '../../sections';
import { NEW_CARD } from './titles';

/** The saved cards, in the sheet. Here and among the preferred methods together one card is open at most. */
export function CardsPopUp(props: CardsProps) {
  const { savedCards, cardTypes, amount, onPressNewCard, onPressSavedCardPayNow } = props;
  const { selectedCardToken } = useSelector(pharmacyHomepageSelector);
  const dispatch = useDispatch();

  const toggle = ({ card_token, card_brand }: StoredCard) => {
    postSaveCardCheckedEvent();
    postPaymentMethodExpandEvent(card_brand, 'Debit / Credit Cards');
    // One token is stored, so opening a card closes the other. With 'one' open, a press on 'two'
    // stores 'two', and a second press on 'two' stores an empty token, which leaves none open. A
    // card without a token also ends in the empty one.
    const token = card_token === selectedCardToken ? '' : (card_token ?? '');
    dispatch(pharmacyHomepageActions.setSelectedCardToken(token));
  };

  return (
    <>
      {savedCards.length > 0 && (
        <>
          <PaymentSection style={styles.section}>
            {savedCards.map((card, index) => (
              <SavedCard
                key={card.card_token}
                cardInfo={card}
                cardTypes={cardTypes}
                selectedCardToken={selectedCardToken}
                onPressSavedCard={toggle}
                onPressSavedCardPayNow={onPressSavedCardPayNow}
                bestOffer={card.offers?.[0]}
                amount={amount}
                skipBorder={index === savedCards.length - 1}
              />
            ))}
          </PaymentSection>
          <PaymentTitle title={NEW_CARD} style={styles.title} />
        </>
      )}
      <NewCardRow testID="button-addnewCard" onPress={onPressNewCard} />
    </>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 0 },
  title: { marginTop: 20, marginHorizontal: 16 },
});
