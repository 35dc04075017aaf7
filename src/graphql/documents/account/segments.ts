/*
 * Reads the segments for given screens and the profile type of a mobile number; both are plain,
 * repeatable queries.
 */
import { graphql } from '@/graphql/graphql';

export const GET_SEGMENT_FOR_SCREENS = graphql(`
  query getSegmentForScreens($screens: [String!]!) {
    getSegmentForScreens(screens: $screens) {
      segmentForScreens
    }
  }
`);

export const GET_USER_PROFILE_TYPE = graphql(`
  query getUserProfileType($mobileNumber: String!) {
    getUserProfileType(mobileNumber: $mobileNumber) {
      profile
    }
  }
`);
