/*
 * Sends the GraphQL operations of a patient's cart and derives the types of their answers from the
 * same documents, so the slice that stores an answer is checked against what was asked for. Each
 * function returns what the client returns, without catching, so callers have to deal with a
 * failed request themselves. The slice takes its field types from here too.
 */
import type { VeloraClient } from '@/graphql/client/client';
import {
  FETCH_CART_NON_CART,
  FETCH_CART_V2,
  GET_CART_RECOMMENDED_PRODUCTS,
  SERVER_CART_SAVE_CART_V2,
} from '@/graphql/documents/pharmacy/cart';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';

export type CartAnswer = ResultOf<typeof FETCH_CART_V2>['fetchCartV2'];
export type CartData = NonNullable<NonNullable<CartAnswer>['data']>;
export type NonCartAnswer = ResultOf<typeof FETCH_CART_NON_CART>['fetchCart'];
export type RecommendedProduct = NonNullable<
  NonNullable<
    ResultOf<typeof GET_CART_RECOMMENDED_PRODUCTS>['getCartRecommendedProductsList']
  >['cartRecommendedProducts']
>[number];

export type CartRequest = {
  client: VeloraClient;
  /** The current patient; empty while nobody is chosen. */
  patientId: string;
  /** A refill reminder that the user followed. */
  reminderId?: string | null;
};

export type CartChange = {
  client: VeloraClient;
  /** The patient, and only what changes. */
  cartInputDataV2: VariablesOf<typeof SERVER_CART_SAVE_CART_V2>['cartInputDataV2'];
};

/**
 * An empty or null `reminderId` is left out of the variables, not sent as an empty value: {
 * patientId: 'p1', reminderId: '' } asks with { patientId: 'p1' } alone.
 */
export const fetchCartServerCall = ({ client, patientId, reminderId }: CartRequest) =>
  client.query({
    query: FETCH_CART_V2,
    variables: reminderId ? { patientId, reminderId } : { patientId },
  });

export const getNonCartTatData = ({ client, patientId }: CartRequest) =>
  client.query({ query: FETCH_CART_NON_CART, variables: { patientId } });

export const getLastMinuteBuysServerCall = ({ client }: Pick<CartRequest, 'client'>) =>
  client.query({ query: GET_CART_RECOMMENDED_PRODUCTS });

export const saveCartServerCall = ({ client, cartInputDataV2 }: CartChange) =>
  client.mutate({ mutation: SERVER_CART_SAVE_CART_V2, variables: { cartInputDataV2 } });
