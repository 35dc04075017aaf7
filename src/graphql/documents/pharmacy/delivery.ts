/*
 * Builds the delivery-time lookups for a placed order and for SKUs, and the mutation that orders a
 * past transaction again.
 */
import { graphql } from '@/graphql/graphql';

export const GET_MEDICINE_ORDER_LIVE_TAT = graphql(`
  query getMedicineOrderLiveTat($orderAutoId: Int) {
    getMedicineOrderLiveTat(orderAutoId: $orderAutoId) {
      orderTat
      message
    }
  }
`);

/**
 * The variable key is SkuInfoInput with a capital S, while the argument it fills is skuInfoInput.
 */
export const GET_PHARMACY_TAT_INFO = graphql(`
  query getPharamcyTATInfo($SkuInfoInput: SkuInfoInput!) {
    getSkuInfo(skuInfoInput: $SkuInfoInput) {
      tatInfo {
        tatResponse {
          tat
          inventoryExist
          items {
            qty
            sku
          }
        }
        showTat
        message
      }
      stat
    }
  }
`);

export const PHARMA_RE_ORDER = graphql(`
  mutation pharmaReOrder($transactionId: Int!) {
    pharmaReOrder(transactionId: $transactionId) {
      success
      isCart
    }
  }
`);
