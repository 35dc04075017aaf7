/*
 * Builds the cart operations: saving and fetching the cart, plus the delivery estimate, product
 * suggestions and prescription choices shown around it. Save and fetch spread one shared fragment,
 * so a field added there reaches both and either answer can replace the cart held by the caller.
 * The other queries select their own fields and do not return a cart.
 */
import { graphql } from '@/graphql/graphql';

/** The cart as the store keeps it: a change answers with the same as a look at it. */
const cart = graphql(`
  fragment Cart on CartResult @_unmask {
    message {
      showOnlyAtCart
      value
    }
    data {
      address {
        city
        coordinate {
          latitude
          longitude
        }
        id
        state
        zipcode
      }
      amount {
        cartSavings
        cartTotal
        orvanaCashBack
        orvanaSavings {
          membershipCashBack
          orvanaDelivery
        }
        couponCashBack
        couponSavings
        deliveryCharges
        estimatedAmount
        estimatedAmountPreCoupon
        freeDeliveryAmount
        isDeliveryFree
        standardDeliveryCharge
        totalCashBack
      }
      couponDetails {
        orvanaBenefits
        coupon
        message
        textOffer
        valid
      }
      isHCPreferred
      medicineOrderCartLineItems {
        cartSource
        cashback
        couponDiscountPrice
        freeProduct
        isCouponApplicable
        isExpress
        isInStock
        isPrescriptionRequired
        isShippable
        itemCouponCashback
        magentoId
        magentoStatus
        maxOrderQty
        mou
        name
        packForm
        packSize
        price
        quantity
        reminderDuration
        sellOnline
        sellingPrice
        setReminder
        shipmentNo
        sku
        storeType
        subcategory
        tat
        tatCity
        tatDuration
        thumbnail
        typeId
        urlKey
      }
      noOfShipments
      patientId
      prescriptionDetails {
        addedBy
        appointmentId
        fileUrl
        meta {
          createdAt
          doctorName
          fileName
          fileType
          medicineNames
          medicineSku
          patientName
        }
        lumyxFileId
        uhid
      }
      prescriptionType
      reminderDetails {
        isFeatureEnabled
        isReminderSet
        isUserDenied
      }
      subscriptionDetails {
        orvanaAddedToCart
        planPurchaseDetails {
          currentSellingPrice
          durationInMonth
          planAmount
          planId
          subPlanId
          validDuration
        }
        subscriptionApplied
        userSubscriptionId
      }
    }
  }
`);

export const SERVER_CART_SAVE_CART_V2 = graphql(
  `
    mutation saveCartV2($cartInputDataV2: CartInputDataV2!) {
      saveCartV2(cartInputV2: $cartInputDataV2) {
        ...Cart
      }
    }
  `,
  [cart],
);

/**
 * Despite the operation name, the selection holds no addresses, just
 * fetchCart.nonCartTat.tatHours. The patientId is declared String! here but UUID! in
 * FETCH_CART_V2, and the declarations are not interchangeable.
 */
export const FETCH_CART_NON_CART = graphql(`
  query fetchCartAndAddresses($patientId: String!) {
    fetchCart(patientId: $patientId) {
      nonCartTat {
        tatHours
      }
    }
  }
`);

/**
 * Products here use snake_case, while cart lines use camelCase: is_prescription_required against
 * isPrescriptionRequired, MaxOrderQty against maxOrderQty. Map the names before treating a
 * suggestion as a cart line.
 */
export const GET_CART_RECOMMENDED_PRODUCTS = graphql(`
  query getCartRecommendedProductsList {
    getCartRecommendedProductsList {
      cartRecommendedProducts {
        id
        sku
        name
        price
        special_price
        mou
        image
        thumbnail
        small_image
        is_express
        is_in_contract
        is_prescription_required
        description
        subcategory
        type_id
        url_key
        is_in_stock
        MaxOrderQty
        sell_online
        dc_availability
        merchandising
        status
        suggested_qty
        tag
      }
    }
  }
`);

/**
 * The payload repeats its name, so the options are at
 * pharmaPrescriptionOption.pharmaPrescriptionOption. An option has separate visible and enable
 * flags; test both.
 */
export const GET_PHARMACY_PRESCRIPTION_OPTION = graphql(`
  query pharmaPrescriptionOption($pharmaPrescriptionOptionInput: PharmaPrescriptionOptionInput) {
    pharmaPrescriptionOption(pharmaPrescriptionOptionInput: $pharmaPrescriptionOptionInput) {
      pharmaPrescriptionOption {
        id
        title
        visible
        message
        enable
        note
        completionTime
      }
    }
  }
`);

/**
 * The reminderId may be left out, but patientId is required.
 */
export const FETCH_CART_V2 = graphql(
  `
    query fetchCartV2($patientId: UUID!, $reminderId: UUID) {
      fetchCartV2(patientId: $patientId, reminderId: $reminderId) {
        ...Cart
      }
    }
  `,
  [cart],
);
