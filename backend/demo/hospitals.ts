/** name | type | pin code of the area | street */
export const hospitalRows = `
Velora Hospitals, Jubilee Hills | HOSPITAL | 500033 | Road No. 36
Velora Hospitals, Gachibowli | HOSPITAL | 500032 | Old Mumbai Highway
Velora Hospitals, Indiranagar | HOSPITAL | 560038 | 100 Feet Road
Velora Hospitals, Jayanagar | HOSPITAL | 560011 | 11th Main Road
Velora Hospitals, Thousand Lights | HOSPITAL | 600006 | Greams Lane Corner
Velora Hospitals, Adyar | HOSPITAL | 600020 | Lattice Bridge Road
Velora Hospitals, Powai | HOSPITAL | 400076 | Central Avenue
Velora Hospitals, Vashi | HOSPITAL | 400703 | Palm Beach Road
Velora Hospitals, Viman Nagar | HOSPITAL | 411014 | Airport Road
Velora Hospitals, Saket | HOSPITAL | 110017 | Press Enclave Road
Velora Hospitals, Salt Lake | HOSPITAL | 700064 | Sector III
Velora Hospitals, Satellite | HOSPITAL | 380015 | Ring Road
Velora Hospitals, Edappally | HOSPITAL | 682024 | Bypass Junction
Velora Hospitals, Visakhapatnam | HOSPITAL | 530016 | Diamond Park Road
Velora Clinic, Kukatpally | CLINIC | 500072 | Main Road
Velora Clinic, Koramangala | CLINIC | 560034 | 80 Feet Road
Velora Clinic, T. Nagar | CLINIC | 600017 | Market Road
Velora Clinic, Andheri West | CLINIC | 400058 | Link Road
Velora Clinic, Kothrud | CLINIC | 411038 | Temple Road
Velora Clinic, Dwarka | CLINIC | 110075 | Sector 12
Velora Clinic, Gurugram | CLINIC | 122003 | Sector 45
Pellaris Care, Madhapur | HOSPITAL | 500081 | Lake View Road
Pellaris Care, Whitefield | HOSPITAL | 560066 | Station Road
Pellaris Care, Velachery | HOSPITAL | 600042 | Bypass Road
Pellaris Care, Bandra West | HOSPITAL | 400050 | Hill View Road
Pellaris Care, Connaught Place | HOSPITAL | 110001 | Outer Circle
Pellaris Care, Park Street | HOSPITAL | 700016 | Park Lane
Pellaris Care, Jaipur | HOSPITAL | 302017 | Garden Road
Pellaris Care, Lucknow | HOSPITAL | 226010 | River Road
Pellaris Care, Coimbatore | HOSPITAL | 641002 | East Road
`;
