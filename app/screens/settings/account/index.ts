export { askToSignOut } from './askToSignOut';
export { getAuthErrorText } from './authFlowErrors';
export { exchangeWeb2AppInstallToken } from './Web2AppApi';
