/*
 * Builds the operations that help a patient find medicines: recommendations, earlier purchases,
 * substitutes, add-ons, recent searches, offers and the combined load for the medicine home page.
 * Product fields are named differently from one source to the next, so a shared product card needs
 * a mapping for each source.
 */
import { graphql } from '@/graphql/graphql';

/**
 * Names carry a product prefix here, such as productSku and productSpecialPrice, unlike the plain
 * sku and price of the substitute and add-on lists.
 */
export const GET_RECOMMENDED_PRODUCTS_LIST = graphql(`
  query getRecommendedProductsList($patientUhid: String!) {
    getRecommendedProductsList(patientUhid: $patientUhid) {
      recommendedProducts {
        productSku
        productName
        productImage
        productPrice
        productSpecialPrice
        isPrescriptionNeeded
        categoryName
        status
        mou
        urlKey
        MaxOrderQty
      }
    }
  }
`);

/**
 * Declared as a mutation although its name reads like a lookup, so it has to be sent through the
 * client's mutation call. SkuDetails has no subselection, which means the schema returns it as a
 * plain value or list, not as product objects.
 */
export const GET_PREVIOUS_ORDERS_SKUS = graphql(`
  mutation getPreviousOrdersSkus($previousOrdersSkus: PreviousOrdersSkus) {
    getPreviousOrdersSkus(previousOrdersSkus: $previousOrdersSkus) {
      SkuDetails
    }
  }
`);

/**
 * Takes no variables and returns full products, in camelCase, where the older operation returns
 * just SkuDetails.
 */
export const GET_PREVIOUS_ORDERS_SKUS_V2 = graphql(`
  query getPreviousOrdersSkusV2 {
    getPreviousOrdersSkusV2 {
      PreviousOrderSkusV2 {
        id
        status
        sku
        name
        price
        specialPrice
        mou
        image
        thumbnail
        smallImage
        isExpress
        isInContract
        isPrescriptionRequired
        description
        subcategory
        typeID
        urlKey
        isInStock
        maxOrderQty
        sellOnline
        manufacturer
        dcAvailability
        packSize
        packForm
      }
    }
  }
`);

/**
 * Selects price but no special_price, so a discount cannot be shown from this result alone.
 */
export const GET_PRODUCT_SUBSTITUTES = graphql(`
  query pharmaSubstitution($substitutionInput: PharmaSubstitutionRequest) {
    pharmaSubstitution(substitutionInput: $substitutionInput) {
      substitutes {
        sku
        name
        price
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
        manufacturer
        dc_availability
        tat
        tatDuration
        tatPrice
      }
    }
  }
`);

/**
 * Shares the fields of GET_PRODUCT_SUBSTITUTES and adds special_price and boost_score. The
 * variable pharmaBoughtTogetherInput fills an argument called addOnsInput.
 */
export const PHARMACY_FREQUENTLY_BOUGHT_TOGETHER = graphql(`
  query pharmaBoughtTogether($pharmaBoughtTogetherInput: PharmaBoughtTogetherRequest) {
    pharmaBoughtTogether(addOnsInput: $pharmaBoughtTogetherInput) {
      addOns {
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
        manufacturer
        dc_availability
        tat
        tatDuration
        tatPrice
        boost_score
      }
    }
  }
`);

/**
 * The type filter is nullable; when it is left out, searchType on the rows tells what kind of
 * search each one was.
 */
export const GET_PATIENT_PAST_MEDICINE_SEARCHES = graphql(`
  query getPatientPastMedicineSearches($patientId: ID!, $type: SEARCH_TYPE) {
    getPatientPastMedicineSearches(patientId: $patientId, type: $type) {
      searchType
      typeId
      name
      image
    }
  }
`);

/**
 * The input object is built inside the document, so callers pass a bare string: searchText
 * "bandage" is sent on as { searchText: "bandage" }. The result is under saveRecentSearchData.
 */
export const SAVE_RECENT_SEARCH = graphql(`
  mutation saveRecent($searchText: String!) {
    saveRecentSearchData(saveRecentSearchTextInput: { searchText: $searchText }) {
      success
    }
  }
`);

/**
 * The useful data lies deep, under getPersonalizedOffers.response.personalized_data, so guard the
 * steps on the way down. Recent searches come in four blocks, for consult, diagnostic, pharmacy
 * and global, and all four hold search_text with text and created_at. An offer carries is_active
 * as well as start_at and expired_at, which lets a caller that keeps the list notice when an offer
 * has run out.
 */
export const GET_PERSONALIZED_OFFERS = graphql(`
  query getPersonalizedOffers($vertical: OFFERS_VERTICALS) {
    getPersonalizedOffers(vertical: $vertical) {
      response {
        personalized_data {
          buy_again_sku_list
          consult {
            search_text {
              created_at
              text
            }
          }
          diagnostic {
            search_text {
              created_at
              text
            }
          }
          pharmacy {
            search_text {
              created_at
              text
            }
          }
          offers_for_you_metadata {
            section_heading
            pharmacy_cart_text
            diagnostics_cart_text
            consult_cart_text
          }
          offers_for_you {
            offer_image_final
            start_at
            offer_id
            template_name
            coupon_code
            notch_text {
              text
              values {
                time_till_expired_at {
                  value
                }
              }
            }
            is_active
            expired_at
            title {
              text
            }
            subtitle {
              text
            }
            cta {
              text
              path {
                vertical
                param
              }
            }
          }
          pharma_home_reco_v1 {
            heading
            items
          }
          global_search_text {
            search_text {
              text
              created_at
            }
          }
        }
      }
    }
  }
`);

/**
 * The best_offer_combinations entries hold just offer_id and cashback_amount; look up the rest in
 * offers by the same id. If a combination lists offers A and B, their titles come from the entries
 * A and B above. The order_breakup here has cashback_amount, but not the order_amount that
 * GET_PAYMENT_METHODS selects.
 */
export const GET_OFFERS_LIST = graphql(`
  query getOffersList($listOffersInput: OffersRequest!, $is_juspay_pharma: Boolean) {
    getOffersList(listOffersInput: $listOffersInput, is_juspay_pharma: $is_juspay_pharma) {
      offers {
        offer_id
        offer_description {
          title
          description
          tnc
          sponsored_by
        }
        status
        order_breakup {
          final_order_amount
          discount_amount
          cashback_amount
        }
        offer_rules {
          amount {
            min_quantity
            max_quantity
          }
          platform
          payment_instrument {
            payment_method
            payment_method_type
            type
            variant
          }
        }
      }
      best_offer_combinations {
        payment_method_reference
        offers {
          offer_id
          cashback_amount
        }
      }
    }
  }
`);

/**
 * Loads four independent parts of the home page in one request, so a missing required variable,
 * such as plan_id, fails validation for all four. Banners, subscriptions and cashback report their
 * own code and success, so check them one by one. The response of the last two has no
 * subselection, so its inner shape is not described here. An empty status list is valid, but null
 * entries in it are refused. The products match GET_RECOMMENDED_PRODUCTS_LIST plus type_id.
 */
export const MEDICINE_HOMEPAGE_API_CALLS = graphql(`
  query medicineHomepageCalls(
    $patientUhid: String!
    $mobile_number: String!
    $banner_context: String!
    $user_state: UserState
    $banner_display_type: [BannerDisplayType!]
    $status: [String!]!
    $plan_id: String!
  ) {
    getRecommendedProductsList(patientUhid: $patientUhid) {
      recommendedProducts {
        productSku
        productName
        productImage
        productPrice
        productSpecialPrice
        isPrescriptionNeeded
        categoryName
        status
        mou
        urlKey
        MaxOrderQty
        type_id
      }
    }
    GetAllGroupBannersOfUser(
      mobile_number: $mobile_number
      banner_context: $banner_context
      user_state: $user_state
      banner_display_type: $banner_display_type
    ) {
      code
      success
      message
      response {
        _id
        is_active
        banner
        banner_template_info
        cta_action
        meta
        banner_display_type
      }
    }
    GetSubscriptionsOfUserByStatus(mobile_number: $mobile_number, status: $status) {
      code
      success
      message
      response
    }
    GetCashbackDetailsOfPlanById(plan_id: $plan_id) {
      code
      success
      message
      response
    }
  }
`);
