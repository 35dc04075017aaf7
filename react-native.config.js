/** Android shows calls by `modules/services`; the library would ask for the user's telephone accounts there. */
module.exports = { dependencies: { 'react-native-callkeep': { platforms: { android: null } } } };
