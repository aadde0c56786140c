// Loaded as one piece: these screens share the forms and the rules of phone numbers, which nothing
// else needs when the app starts.
export { Account } from './accountScreen/Account';
export { ChangeMobileNumber } from './changeMobile/ChangeMobileNumber';
export { DeleteAccount } from './deleteAccount/DeleteAccount';
export { LoginScreen } from './signIn/LoginScreen';
