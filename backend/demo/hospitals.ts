/** brand, district | type | pin code | street; districts and streets are made up */
export const hospitalRows = `
Velora Hospitals, Lotus Hill | HOSPITAL | 500034 | Mango Tree Street
Velora Hospitals, Silver Lake | HOSPITAL | 500072 | Weavers Lane
Velora Hospitals, Jasmine Park | HOSPITAL | 560034 | Sandalwood Street
Velora Hospitals, Blue Orchard | HOSPITAL | 560066 | Potters Row
Velora Hospitals, Pearl Quay | HOSPITAL | 600042 | Lighthouse Street
Velora Hospitals, Coral Gardens | HOSPITAL | 600017 | Seashell Lane
Velora Hospitals, Kite Hill | HOSPITAL | 400005 | Sailmakers Street
Velora Hospitals, Heron Creek | HOSPITAL | 400703 | Old Ferry Street
Velora Hospitals, Banyan Corner | HOSPITAL | 411038 | Bellfounders Lane
Velora Hospitals, Marigold Court | HOSPITAL | 110075 | Lantern Street
Velora Hospitals, Tamarind Square | HOSPITAL | 700016 | Paper Mill Lane
Velora Hospitals, Indigo Fields | HOSPITAL | 380015 | Dyers Street
Velora Hospitals, Palm Lagoon | HOSPITAL | 682024 | Boatbuilders Row
Velora Hospitals, Turtle Bay | HOSPITAL | 530016 | Driftwood Street
Velora Clinic, Amber Heights | CLINIC | 500032 | Beekeepers Lane
Velora Clinic, Willow Green | CLINIC | 560011 | Honeycomb Street
Velora Clinic, Drum Market | CLINIC | 600020 | Drummers Lane
Velora Clinic, Gull Point | CLINIC | 400076 | Netmenders Street
Velora Clinic, Parrot Grove | CLINIC | 411014 | Guava Street
Velora Clinic, Copper Gate | CLINIC | 110001 | Coppersmiths Row
Velora Clinic, Quail Meadow | CLINIC | 122003 | Windmill Street
Pellaris Care, Opal Terrace | HOSPITAL | 500081 | Kingfisher Street
Pellaris Care, Cedar Bank | HOSPITAL | 560038 | Clockmakers Lane
Pellaris Care, Ivory Steps | HOSPITAL | 600042 | Stonecutters Street
Pellaris Care, Starling Hill | HOSPITAL | 400050 | Glassblowers Lane
Pellaris Care, Rose Arcade | HOSPITAL | 110017 | Perfumers Street
Pellaris Care, Lily Pond | HOSPITAL | 700064 | Water Carriers Lane
Pellaris Care, Desert Rose | HOSPITAL | 302017 | Camel Drivers Street
Pellaris Care, Nightingale Court | HOSPITAL | 226010 | Poets Lane
Pellaris Care, Cotton Hill | HOSPITAL | 641002 | Spinners Street
`;
