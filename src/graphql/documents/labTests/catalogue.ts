/*
 * Typed documents for browsing diagnostic tests and packages: search, item details, prices and
 * several kinds of recommendation. Prices are mostly requested for a city, and a shared fragment
 * keeps their selection the same where it is used. Fragments build on one another, so a query
 * lists just those it spreads itself, and theirs come along with them. Some recommendation results
 * contain no price, in which case the item ids can be passed to a pricing query with a city id.
 * Package contents are nested: an item has inclusions, and each inclusion has its own
 * observations.
 */
import { graphql } from '@/graphql/graphql';

/**
 * The result uses its own field names, such as diagnostic_item_id where the other queries say
 * itemId, so search hits need mapping before they reach code written for catalogue items. Prices
 * are selected inline under diagnostic_item_price and include couponCode, which the Pricing
 * fragment leaves out. Only keyword and cityId are required; size and the filters can be omitted.
 */
export const GET_DIAGNOSTIC_SEARCH_RESULTS = graphql(`
  query searchDiagnosticItem(
    $keyword: String!
    $cityId: Int!
    $size: Int
    $itemType: DIAGNOSTICS_TYPE
    $categoryTypes: [String]
    $topDeals: Boolean
  ) {
    searchDiagnosticItem(
      keyword: $keyword
      cityId: $cityId
      size: $size
      itemType: $itemType
      categoryTypes: $categoryTypes
      topDeals: $topDeals
    ) {
      data {
        diagnostic_item_id
        diagnostic_item_name
        diagnostic_item_gender
        testParametersCountWithHeaderLogic
        testParametersCount
        diagnostic_inclusions
        diagnostic_item_inclusion_ids
        diagnostic_item_alias
        product_score
        diagnostic_item_price {
          status
          startDate
          endDate
          price
          mrp
          couponCode
          groupPlan
          showDiscountPercent
          additionalOrvanaCashback {
            cashbackType
            cashbackValue
            cashbackAmount
            offerDescription
            showPercent
          }
        }
        diagnostic_item_packageCalculatedMrp
        diagnostic_item_itemType
        diagnostic_item_alias_names
        diagnostic_inclusions_test_parameter_data {
          mandatoryValue
          observationName
          isHeader
          PrintOrder
        }
      }
    }
  }
`);

/** What an item costs under each plan. */
const pricing = graphql(`
  fragment Pricing on DiagnosticPricing @_unmask {
    mrp
    price
    groupPlan
    status
    startDate
    endDate
    showDiscountPercent
    additionalOrvanaCashback {
      cashbackType
      cashbackValue
      cashbackAmount
      offerDescription
      showPercent
    }
  }
`);

/**
 * Full details for known items. The list itself is required, but its type, [Int]!, still permits
 * null entries, so filter out missing ids before calling. pincode is an optional refinement on top
 * of the city. Observations appear twice: on the item itself and within each of its
 * diagnosticInclusions, so a package's tests should be read from the latter.
 */
export const GET_DIAGNOSTICS_BY_ITEMIDS_AND_CITYID = graphql(
  `
    query findDiagnosticsByItemIDsAndCityID($cityID: Int!, $itemIDs: [Int]!, $pincode: Int) {
      findDiagnosticsByItemIDsAndCityID(cityID: $cityID, itemIDs: $itemIDs, pincode: $pincode) {
        diagnostics {
          id
          itemId
          itemName
          itemType
          gender
          imageUrl
          itemRemarks
          city
          state
          collectionType
          fromAgeInDays
          toAgeInDays
          testPreparationData
          packageCalculatedMrp
          testDescription
          inclusions
          diagnosticPricing {
            ...Pricing
          }
          allObservations {
            observationName
            mandatoryValue
            isHeader
            PrintOrder
          }
          diagnosticInclusions {
            name
            itemId
            allObservations {
              observationName
              mandatoryValue
              isHeader
              PrintOrder
            }
          }
        }
      }
    }
  `,
  [pricing],
);

/**
 * A light companion to GET_DIAGNOSTICS_BY_ITEMIDS_AND_CITYID with no names or descriptions. Join
 * its rows to items already on screen by itemId, not by position. It accepts no pincode.
 */
export const GET_WIDGETS_PRICING_BY_ITEMID_CITYID = graphql(
  `
    query findDiagnosticsWidgetsPricing($cityID: Int!, $itemIDs: [Int]!) {
      findDiagnosticsWidgetsPricing(cityID: $cityID, itemIDs: $itemIDs) {
        diagnostics {
          itemId
          gender
          packageCalculatedMrp
          diagnosticPricing {
            ...Pricing
          }
        }
      }
    }
  `,
  [pricing],
);

/**
 * Gives package and lab test recommendations an identical shape. It spreads Pricing and so must be
 * given that fragment itself; without it the spread would name an unknown fragment and the
 * document would be invalid. A field added here reaches both lists of
 * GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS.
 */
const recommendedItem = graphql(
  `
    fragment RecommendedItem on Diagnostic @_unmask {
      itemId
      itemName
      itemType
      gender
      inclusions
      subCategoryList
      packageCalculatedMrp
      diagnosticInclusions {
        itemId
        name
        allObservations {
          observationName
          mandatoryValue
          isHeader
          PrintOrder
        }
      }
      diagnosticPricing {
        ...Pricing
      }
    }
  `,
  [pricing],
);

/**
 * Starts from a single item and returns two separate lists, packages and lab tests. Only
 * recommendedItem is passed, because it already brings the Pricing definition with it.
 */
export const GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS = graphql(
  `
    query getDiagnosticPackageRecommendations($itemId: Int!, $cityId: Int!, $genderFilters: [Gender]) {
      getDiagnosticPackageRecommendations(itemId: $itemId, cityId: $cityId, genderFilters: $genderFilters) {
        packageRecommendations {
          ...RecommendedItem
        }
        labtestRecommendations {
          ...RecommendedItem
        }
      }
    }
  `,
  [recommendedItem],
);

/**
 * Takes a list of requests and returns groups labelled with patientId, so recommendations must be
 * matched to patients by that id. It offers packages only, with no lab test list, and its items
 * add totalSavings, extraInclusionsCount and includedItemIds, which RecommendedItem does not have.
 * Code shared with the single-item query cannot rely on those.
 */
export const GET_DIAGNOSTICS_PACKAGE_RECOMMENDATIONS_BULK = graphql(
  `
    query getDiagnosticPackageRecommendationsBulk(
      $GetDiagnosticPackageRecommendationsRequest: [GetDiagnosticPackageRecommendationsRequest]!
    ) {
      getDiagnosticPackageRecommendationsBulk(
        getDiagnosticPackageRecommendationsBulkInput: $GetDiagnosticPackageRecommendationsRequest
      ) {
        packageRecommendationsBulk {
          patientId
          packageRecommendations {
            id
            itemId
            itemName
            gender
            itemType
            testDescription
            inclusions
            packageCalculatedMrp
            totalSavings
            extraInclusionsCount
            price
            subCategoryList
            includedItemIds
            diagnosticInclusions {
              itemId
              name
              allObservations {
                observationName
                mandatoryValue
                isHeader
                PrintOrder
              }
            }
            diagnosticPricing {
              ...Pricing
            }
          }
        }
      }
    }
  `,
  [pricing],
);

/**
 * Declared as a mutation although it reads recommendations, so it has to go through the client's
 * mutation call and does not get ordinary query caching. The variable records is passed on as
 * numberOfRecordsToFetch. No city is accepted and no price is returned.
 */
export const GET_DIAGNOSTICS_RECOMMENDATIONS = graphql(`
  mutation getDiagnosticItemRecommendations($itemIds: [Int]!, $records: Int, $genderFilters: [Gender]) {
    getDiagnosticItemRecommendations(
      numberOfRecordsToFetch: $records
      itemIds: $itemIds
      genderFilters: $genderFilters
    ) {
      itemsData {
        itemId
        itemName
        gender
        imageUrl
        combinedLift
        subCategoryList
        allObservations {
          observationName
          mandatoryValue
          isHeader
          PrintOrder
        }
        diagnosticInclusions {
          itemId
          name
          allObservations {
            observationName
            mandatoryValue
            isHeader
            PrintOrder
          }
        }
      }
    }
  }
`);

/**
 * Selects the same item fields as GET_DIAGNOSTICS_RECOMMENDATIONS, but starts from a mobile
 * number's order history, so both results can feed one component. Prices have to be fetched
 * separately here too.
 */
export const DIAGNOSTIC_PAST_ORDER_RECOMMENDATIONS = graphql(`
  query getDiagnosticItemRecommendationsByPastOrders($mobileNumber: String!) {
    getDiagnosticItemRecommendationsByPastOrders(mobileNumber: $mobileNumber) {
      itemsData {
        itemId
        itemName
        gender
        imageUrl
        subCategoryList
        combinedLift
        allObservations {
          observationName
          mandatoryValue
          isHeader
          PrintOrder
        }
        diagnosticInclusions {
          itemId
          name
          allObservations {
            observationName
            mandatoryValue
            isHeader
            PrintOrder
          }
        }
      }
    }
  }
`);

/**
 * Returns two lists with the same item fields, and an item may occur in both, so merge by itemId
 * if they are shown together. Keep the two selections in step when adding a field. mobileNumber
 * and patientId are both nullable, so validation does not notice when neither is sent; cityId is
 * required. Pricing is written out in each list and, unlike the shared fragment, includes
 * couponCode.
 */
export const GET_DIAGNOSTICS_RECENTLY_ORDERED_ITEM_DETAILS = graphql(`
  query getRecentlyOrderedItemDetails(
    $mobileNumber: String
    $patientId: String
    $cityId: Int!
    $pincode: Int
  ) {
    getRecentlyOrderedItemDetails(
      mobileNumber: $mobileNumber
      patientId: $patientId
      cityId: $cityId
      pincode: $pincode
    ) {
      frequentlyOrderedItems {
        id
        itemId
        itemName
        gender
        itemType
        subCategoryList
        productScore
        diagnosticPricing {
          mrp
          price
          groupPlan
          startDate
          endDate
          status
          couponCode
          showDiscountPercent
          additionalOrvanaCashback {
            cashbackType
            cashbackValue
            cashbackAmount
            offerDescription
            showPercent
          }
        }
        inclusions
        packageCalculatedMrp
        extraInclusionsCount
        imageUrl
        diagnosticInclusions {
          itemId
          name
          allObservations {
            observationName
            mandatoryValue
            isHeader
            PrintOrder
          }
        }
        allObservations {
          observationName
          mandatoryValue
          isHeader
          PrintOrder
        }
      }
      recentlyOrderedItems {
        id
        itemId
        itemName
        gender
        itemType
        productScore
        subCategoryList
        diagnosticPricing {
          mrp
          price
          groupPlan
          startDate
          endDate
          status
          couponCode
          showDiscountPercent
          additionalOrvanaCashback {
            cashbackType
            cashbackValue
            cashbackAmount
            offerDescription
            showPercent
          }
        }
        inclusions
        packageCalculatedMrp
        extraInclusionsCount
        imageUrl
        diagnosticInclusions {
          itemId
          name
          allObservations {
            observationName
            mandatoryValue
            isHeader
            PrintOrder
          }
        }
        allObservations {
          observationName
          mandatoryValue
          isHeader
          PrintOrder
        }
      }
    }
  }
`);
