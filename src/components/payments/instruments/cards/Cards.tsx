/*
 * Lists the saved cards and a row for a new one, and keeps which saved card is open. A press opens
 * a card and closes the one before; pressing the open card closes it.
 */
import { useState } from 'react';
import type { CardsProps } from '../../sections';
import { postPaymentModeExpandEvent } from '../instrumentEvents';
import { PaymentSection } from '../PaymentSection';
import { NewCardRow } from './NewCardRow';
import { SavedCard } from './SavedCard';

export function Cards({ savedCards, cardTypes, amount, onPressNewCard, onPressSavedCardPayNow }: CardsProps) {
  // Token of the open card, with '' for none. A card without a token maps to '' too, so it cannot
  // be opened.
  const [selected, select] = useState('');

  const openNewCard = () => {
    postPaymentModeExpandEvent('Debit / Credit Cards');
    select('');
    onPressNewCard();
  };

  return (
    <PaymentSection title="CREDIT/DEBIT CARDS" titleId="creditCards">
      {savedCards.map((card) => (
        <SavedCard
          key={card.card_token}
          cardInfo={card}
          cardTypes={cardTypes}
          selectedCardToken={selected}
          onPressSavedCard={({ card_token }) => select(card_token === selected ? '' : (card_token ?? ''))}
          onPressSavedCardPayNow={onPressSavedCardPayNow}
          bestOffer={card.offers?.[0]}
          amount={amount}
        />
      ))}
      <NewCardRow testID="button-newCard" onPress={openNewCard} />
    </PaymentSection>
  );
}
