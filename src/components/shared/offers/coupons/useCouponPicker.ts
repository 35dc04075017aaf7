import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { ListedCoupon } from '@/api/coupons';

export type CouponChoice = {
  code: string;
  /** Typed by the user, not picked from the list. */
  isTyped: boolean;
  /** The membership's benefits still apply with this coupon. */
  orvanaBenefits: boolean;
};

const SHORTEST = 4;

/** `inList` stands beside the coupon in place of the reason. */
type Refuse = (code: string, reason: string, inList?: string) => void;

type PickerOptions = {
  initialCode?: string;
  /** A refused code has to be typed anew, and a second refusal frees it in the list. */
  isForgiving?: boolean;
};

/** What a page of coupons keeps: the typed code, and which codes were refused on it. */
export function useCouponPicker(
  apply: (choice: CouponChoice, refuse: Refuse) => void,
  { initialCode = '', isForgiving = false }: PickerOptions = {},
) {
  const [code, setCode] = useState(initialCode);
  const [error, setError] = useState('');
  const [refusals, setRefusals] = useState<ReadonlyMap<string, string>>(new Map());
  const isTyped = useRef(false);

  /** A refused code cannot be picked again; a typed one also says why below the field. */
  const refuse: Refuse = (refused, reason, inList = reason) => {
    setRefusals((known) => {
      const others = new Map(known);
      const isFreed = others.delete(refused) && isForgiving;
      return isFreed ? others : others.set(refused, inList);
    });
    if (isTyped.current) setError(reason);
  };

  return {
    code,
    error,
    /** Why each of the refused codes was refused. */
    refusals,
    hasSendButton: !(isForgiving && error),
    canSend: code.length >= SHORTEST,
    type(text: string) {
      if (/\s/.test(text)) return;
      setCode(text);
      setError('');
    },
    send() {
      Keyboard.dismiss();
      isTyped.current = true;
      apply({ code, isTyped: true, orvanaBenefits: false }, refuse);
    },
    pick({ coupon = '', orvanaBenefits = false }: ListedCoupon) {
      isTyped.current = false;
      apply({ code: coupon, isTyped: false, orvanaBenefits }, refuse);
    },
    refuse,
  };
}

export type CouponPicker = ReturnType<typeof useCouponPicker>;
