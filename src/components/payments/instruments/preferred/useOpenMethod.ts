import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';

/** What is open among the preferred methods: one card, or one wallet. The card is also open in the sheet. */
export function useOpenMethod() {
  const dispatch = useDispatch();
  const { selectedCardToken: card } = useSelector(pharmacyHomepageSelector);
  const [wallet, setWallet] = useState('');
  const [asked, askNumber] = useState('');
  const setCard = (token: string) => void dispatch(pharmacyHomepageActions.setSelectedCardToken(token));

  return {
    card,
    wallet,
    /** The wallet or account that asks which mobile number it is to be linked with. */
    asked,
    askNumber,
    toggleCard(token: string) {
      setCard(token === card ? '' : token);
      setWallet('');
    },
    toggleWallet(code: string) {
      setCard('');
      setWallet(code === wallet ? '' : code);
    },
    clear() {
      setCard('');
      setWallet('');
    },
  };
}

export type OpenMethod = ReturnType<typeof useOpenMethod>;
