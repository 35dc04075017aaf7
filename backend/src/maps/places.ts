/** A part of a city; pin codes and coordinates are the real ones. */
export type Place = {
  area: string;
  city: string;
  state: string;
  stateCode: string;
  pincode: string;
  latitude: number;
  longitude: number;
};

type Row = [area: string, pincode: string, latitude: number, longitude: number];

const cities: [city: string, state: string, stateCode: string, areas: Row[]][] = [
  [
    'Hyderabad',
    'Telangana',
    'TS',
    [
      ['Jubilee Hills', '500033', 17.4326, 78.4071],
      ['Banjara Hills', '500034', 17.4156, 78.4347],
      ['Gachibowli', '500032', 17.4401, 78.3489],
      ['Madhapur', '500081', 17.4483, 78.3915],
      ['Kukatpally', '500072', 17.4948, 78.3996],
    ],
  ],
  ['Secunderabad', 'Telangana', 'TS', [['Marredpally', '500026', 17.4463, 78.5092]]],
  [
    'Bengaluru',
    'Karnataka',
    'KA',
    [
      ['Indiranagar', '560038', 12.9719, 77.6412],
      ['Koramangala', '560034', 12.9352, 77.6245],
      ['Jayanagar', '560011', 12.9299, 77.5826],
      ['Whitefield', '560066', 12.9698, 77.75],
    ],
  ],
  ['Mysuru', 'Karnataka', 'KA', [['Vijayanagar', '570017', 12.3275, 76.615]]],
  [
    'Chennai',
    'Tamil Nadu',
    'TN',
    [
      ['T. Nagar', '600017', 13.0418, 80.2341],
      ['Adyar', '600020', 13.0012, 80.2565],
      ['Thousand Lights', '600006', 13.0569, 80.2525],
      ['Velachery', '600042', 12.9815, 80.218],
    ],
  ],
  ['Coimbatore', 'Tamil Nadu', 'TN', [['R.S. Puram', '641002', 11.0089, 76.95]]],
  ['Madurai', 'Tamil Nadu', 'TN', [['K.K. Nagar', '625020', 9.9339, 78.15]]],
  [
    'Mumbai',
    'Maharashtra',
    'MH',
    [
      ['Andheri West', '400058', 19.1197, 72.8464],
      ['Bandra West', '400050', 19.0596, 72.8295],
      ['Powai', '400076', 19.1176, 72.906],
      ['Colaba', '400005', 18.9067, 72.8147],
    ],
  ],
  ['Navi Mumbai', 'Maharashtra', 'MH', [['Vashi', '400703', 19.0771, 72.9986]]],
  [
    'Pune',
    'Maharashtra',
    'MH',
    [
      ['Kothrud', '411038', 18.5074, 73.8077],
      ['Viman Nagar', '411014', 18.5679, 73.9143],
    ],
  ],
  [
    'New Delhi',
    'Delhi',
    'DL',
    [
      ['Connaught Place', '110001', 28.6315, 77.2167],
      ['Saket', '110017', 28.5245, 77.2066],
      ['Dwarka', '110075', 28.5921, 77.046],
    ],
  ],
  ['Gurugram', 'Haryana', 'HR', [['Sector 45', '122003', 28.443, 77.064]]],
  ['Noida', 'Uttar Pradesh', 'UP', [['Sector 18', '201301', 28.57, 77.3219]]],
  ['Lucknow', 'Uttar Pradesh', 'UP', [['Gomti Nagar', '226010', 26.852, 81]]],
  [
    'Kolkata',
    'West Bengal',
    'WB',
    [
      ['Salt Lake', '700064', 22.5797, 88.4143],
      ['Park Street', '700016', 22.555, 88.352],
    ],
  ],
  ['Ahmedabad', 'Gujarat', 'GJ', [['Satellite', '380015', 23.03, 72.517]]],
  ['Kochi', 'Kerala', 'KL', [['Edappally', '682024', 10.0261, 76.3083]]],
  ['Visakhapatnam', 'Andhra Pradesh', 'AP', [['Dwaraka Nagar', '530016', 17.7285, 83.3057]]],
  ['Vijayawada', 'Andhra Pradesh', 'AP', [['Benz Circle', '520010', 16.4975, 80.656]]],
  ['Jaipur', 'Rajasthan', 'RJ', [['Malviya Nagar', '302017', 26.8549, 75.8243]]],
  ['Indore', 'Madhya Pradesh', 'MP', [['Vijay Nagar', '452010', 22.7533, 75.8937]]],
  ['Bhubaneswar', 'Odisha', 'OR', [['Saheed Nagar', '751007', 20.2886, 85.844]]],
  ['Guwahati', 'Assam', 'AS', [['Dispur', '781006', 26.1433, 91.7898]]],
];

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
