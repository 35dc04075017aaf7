/*
 * Holds the state of an address form: its values, which fields may be edited, and whether the pin
 * code led to a city. Typing a pin code of six characters starts a place lookup, while an effect
 * asks whether the pharmacy serves it, if the source calls for that. The two answers can come in
 * either order, so both are merged into the newest state by updater functions. Each is dropped
 * when the `pincode` ref shows that the user has typed another pin code since.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { pinCodeServiceabilityApiVelorahub } from '@/api/delivery';
import { getPlaceInfoByPincode } from '@/api/places';
import { useAppCommonData } from '@/providers/AppCommonData';
import { inTime } from '@/common/inTime';
import { getFormattedLocation } from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import { fieldOf } from './fields';
import {
  asksPharmacy,
  editableAtFirst,
  firstValues,
  stateCodeOf,
  type AddressForm,
  type AddressType,
  type EditAddressParams,
} from './model';

/**
 * 'unknown' means that the request failed, which is kept apart from a plain no.
 */
type Service = 'served' | 'notServed' | 'unknown';

/**
 * The four left out are not typed: the lookup sets the state code and the point, and `chooseType`
 * sets the type.
 */
export type TypedField = Exclude<keyof AddressForm, 'stateCode' | 'latitude' | 'longitude' | 'addressType'>;

async function placeOfPincode({ zipcode, addressLine1 }: AddressForm) {
  const query = [zipcode, addressLine1].filter((part) => part.trim()).join(',');
  const { data } = await inTime(getPlaceInfoByPincode(query), 'Looking up the pin code');
  // An answer without a list counts as a failure, but an empty list does not: it gives undefined,
  // so the caller can tell "failed" from "nothing there".
  if (!data.results) throw new Error('The answer holds no places');
  const [place] = data.results;
  const point = place?.geometry?.location;
  return point && getFormattedLocation(place.address_components ?? [], point);
}

/** The fields of the place. A pin code brings its city and state; only what it does not bring is typed. */
export function useAddressForm(params: EditAddressParams) {
  const saved = useAppCommonData();
  const [state, setState] = useState(() => {
    const form = firstValues(params, saved);
    return { form, editable: editableAtFirst(form), isNotFound: false };
  });
  const [service, setService] = useState<{ zipcode: string; answer: Service }>();
  const { form, editable } = state;
  // A ref, because a running request sees only the form of the render that started it.
  const pincode = useRef(form.zipcode);

  async function fillFromPincode(asked: AddressForm) {
    const found = await placeOfPincode(asked).then(
      (place) => ({ place, hasFailed: false }),
      (error) => {
        void CommonBugFender('EditAddress_updateCityStateByPincode', error);
        return { place: undefined, hasFailed: true };
      },
    );
    if (pincode.current !== asked.zipcode) return;
    const { place, hasFailed } = found;
    setState(({ form: now, editable: before }) => {
      // City and state of the former pin code go; what the user has typed since stays.
      const typed = (name: 'city' | 'state') => (now[name] === asked[name] ? '' : now[name]);
      // If the city was 'Pune' when asked and still is, it is emptied when no new one came; if the
      // user made it 'Thane' meanwhile, 'Thane' stays.
      const stateName = place?.state || typed('state');
      return {
        form: {
          ...now,
          city: place?.city || typed('city'),
          state: stateName,
          stateCode: hasFailed ? '' : stateCodeOf(stateName, now.stateCode),
          latitude: hasFailed ? 0 : place?.latitude,
          longitude: hasFailed ? 0 : place?.longitude,
        },
        editable: { zipcode: before.zipcode || hasFailed, city: !place?.city, state: !place?.state },
        isNotFound: !place?.city,
      };
    });
  }

  // A rejected request becomes 'unknown' and leaves the form as it is; an answer without a
  // response counts as 'notServed'.
  async function askPharmacy(asked: string) {
    const request = pinCodeServiceabilityApiVelorahub(asked);
    const answer = await inTime(request, 'Asking for the pin code').catch(() => undefined);
    if (pincode.current !== asked) return;
    const response = answer?.data.response;
    const isServed = response?.servicable === true;
    setService({ zipcode: asked, answer: answer ? (isServed ? 'served' : 'notServed') : 'unknown' });
    if (!answer) return;
    // With a response, city and state are locked once filled, and a pin code that is not served
    // stays open to change. Without one, the fields keep the locks they had.
    setState(({ form: now, editable: before, isNotFound }) => {
      const city = response?.city || now.city;
      const stateName = response?.State || now.state;
      return {
        form: { ...now, city, state: stateName },
        editable: {
          zipcode: before.zipcode || (!!response && !isServed),
          city: !city || (!response && before.city),
          state: !stateName || (!response && before.state),
        },
        isNotFound: isNotFound && !response?.city,
      };
    });
  }

  const isAsked = asksPharmacy(params.source) && form.zipcode.length === 6;
  // An effect event, so that the effect runs again for a new pin code and not for each new
  // `askPharmacy`.
  const askFirst = useEffectEvent(askPharmacy);
  useEffect(() => {
    const ask = async () => {
      if (isAsked) await askFirst(form.zipcode);
    };
    void ask();
  }, [isAsked, form.zipcode]);
  const isAnswered = service?.zipcode === form.zipcode;

  function type(name: TypedField, text: string) {
    if (!fieldOf(name).accepts(text) || text === form[name]) return;
    // The new state is not readable yet here, so the lookup gets its own copy with the new pin
    // code.
    const changed = { ...form, [name]: text };
    setState((now) => ({
      ...now,
      form: { ...now.form, [name]: text },
      isNotFound: now.isNotFound && name !== 'zipcode',
    }));
    if (name !== 'zipcode') return;
    // Moves on for unfinished pin codes too: going from 560001 to 56000 already makes the answer
    // for 560001 stale.
    pincode.current = text;
    setService(undefined);
    if (text.length === 6) void fillFromPincode(changed);
  }

  return {
    form,
    editable,
    isNotFound: state.isNotFound,
    isChecking: isAsked && !isAnswered,
    /** Whether the pharmacy delivers to the pin code in the field, once that was asked. */
    service: isAsked && isAnswered ? service.answer : undefined,
    // The pin code is unchanged, so the effect would not run again; the request is made directly,
    // and clearing the answer turns `isChecking` back on.
    askAgain: () => {
      setService(undefined);
      void askPharmacy(form.zipcode);
    },
    type,
    chooseType: (addressType: AddressType) =>
      setState((now) => ({ ...now, form: { ...now.form, addressType } })),
  };
}

export type AddressFormState = ReturnType<typeof useAddressForm>;
