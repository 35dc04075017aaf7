/** A part of a city. Its name is made up; pin codes and coordinates are real, so that a position can be told. */
export type Place = {
  area: string;
  /**
   * Cities are told apart by this name alone, in the search as well as on the tiles, so two cities
   * of one name in different states would merge into one.
   */
  city: string;
  state: string;
  /**
   * Search results give this as the short name of the state.
   */
  stateCode: string;
  /**
   * Kept as text, because the search compares it with typed digits and looks at how it begins.
   */
  pincode: string;
  /**
   * Both coordinates are in decimal degrees; the tiles and the nearest-place search convert them
   * to radians where they need to.
   */
  latitude: number;
  longitude: number;
};

/**
 * Latitude comes before longitude. Both are plain numbers, so the type checker would not notice a
 * swapped pair.
 */
type Row = [area: string, pincode: string, latitude: number, longitude: number];

/**
 * The order of rows has effects elsewhere. A city's first area lends it its position, and of
 * cities whose pin codes begin with the same three digits the earlier one answers for codes not
 * listed. The number of areas matters too: up to zoom 8 the tiles name only cities with more than
 * two, so a third area for Pune would make it appear there.
 */
const cities: [city: string, state: string, stateCode: string, areas: Row[]][] = [
  [
    'Hyderabad',
    'Telangana',
    'TS',
    [
      ['Sunbird Hill', '500033', 17.4326, 78.4071],
      ['Lotus Hill', '500034', 17.4156, 78.4347],
      ['Amber Heights', '500032', 17.4401, 78.3489],
      ['Opal Terrace', '500081', 17.4483, 78.3915],
      ['Silver Lake', '500072', 17.4948, 78.3996],
    ],
  ],
  ['Secunderabad', 'Telangana', 'TS', [['Marble Steps', '500026', 17.4463, 78.5092]]],
  [
    'Bengaluru',
    'Karnataka',
    'KA',
    [
      ['Cedar Bank', '560038', 12.9719, 77.6412],
      ['Jasmine Park', '560034', 12.9352, 77.6245],
      ['Willow Green', '560011', 12.9299, 77.5826],
      ['Blue Orchard', '560066', 12.9698, 77.75],
    ],
  ],
  ['Mysuru', 'Karnataka', 'KA', [['Sandal Grove', '570017', 12.3275, 76.615]]],
  [
    'Chennai',
    'Tamil Nadu',
    'TN',
    [
      ['Coral Gardens', '600017', 13.0418, 80.2341],
      ['Drum Market', '600020', 13.0012, 80.2565],
      ['Firefly Hill', '600006', 13.0569, 80.2525],
      ['Pearl Quay', '600042', 12.9815, 80.218],
    ],
  ],
  ['Coimbatore', 'Tamil Nadu', 'TN', [['Cotton Hill', '641002', 11.0089, 76.95]]],
  ['Madurai', 'Tamil Nadu', 'TN', [['Weaver Corner', '625020', 9.9339, 78.15]]],
  [
    'Mumbai',
    'Maharashtra',
    'MH',
    [
      ['Mango Terrace', '400058', 19.1197, 72.8464],
      ['Starling Hill', '400050', 19.0596, 72.8295],
      ['Gull Point', '400076', 19.1176, 72.906],
      ['Kite Hill', '400005', 18.9067, 72.8147],
    ],
  ],
  ['Navi Mumbai', 'Maharashtra', 'MH', [['Heron Creek', '400703', 19.0771, 72.9986]]],
  [
    'Pune',
    'Maharashtra',
    'MH',
    [
      ['Banyan Corner', '411038', 18.5074, 73.8077],
      ['Parrot Grove', '411014', 18.5679, 73.9143],
    ],
  ],
  [
    'New Delhi',
    'Delhi',
    'DL',
    [
      ['Copper Gate', '110001', 28.6315, 77.2167],
      ['Rose Arcade', '110017', 28.5245, 77.2066],
      ['Marigold Court', '110075', 28.5921, 77.046],
    ],
  ],
  ['Gurugram', 'Haryana', 'HR', [['Quail Meadow', '122003', 28.443, 77.064]]],
  ['Noida', 'Uttar Pradesh', 'UP', [['Almond Court', '201301', 28.57, 77.3219]]],
  ['Lucknow', 'Uttar Pradesh', 'UP', [['Nightingale Court', '226010', 26.852, 81]]],
  [
    'Kolkata',
    'West Bengal',
    'WB',
    [
      ['Lily Pond', '700064', 22.5797, 88.4143],
      ['Tamarind Square', '700016', 22.555, 88.352],
    ],
  ],
  ['Ahmedabad', 'Gujarat', 'GJ', [['Indigo Fields', '380015', 23.03, 72.517]]],
  ['Kochi', 'Kerala', 'KL', [['Palm Lagoon', '682024', 10.0261, 76.3083]]],
  ['Visakhapatnam', 'Andhra Pradesh', 'AP', [['Turtle Bay', '530016', 17.7285, 83.3057]]],
  ['Vijayawada', 'Andhra Pradesh', 'AP', [['Ferry Point', '520010', 16.4975, 80.656]]],
  ['Jaipur', 'Rajasthan', 'RJ', [['Desert Rose', '302017', 26.8549, 75.8243]]],
  ['Indore', 'Madhya Pradesh', 'MP', [['Poppy Fields', '452010', 22.7533, 75.8937]]],
  ['Bhubaneswar', 'Odisha', 'OR', [['Temple Steps', '751007', 20.2886, 85.844]]],
  ['Guwahati', 'Assam', 'AS', [['Tea Garden Hill', '781006', 26.1433, 91.7898]]],
  // Longer than headers have room for.
  ['Sahibzada Ajit Singh Nagar', 'Punjab', 'PB', [['Wheat Fields', '160055', 30.7046, 76.7179]]],
];

/**
 * Flattens the table to one entry per area, with the city and state repeated in each. A city with
 * an empty list of areas would vanish from search and tiles alike. The order of the table is kept,
 * which the lookups by first match rely on.
 */
export const places: Place[] = cities.flatMap(([city, state, stateCode, areas]) =>
  areas.map(([area, pincode, latitude, longitude]) => ({
    area,
    city,
    state,
    stateCode,
    pincode,
    latitude,
    longitude,
  })),
);
