export { askToSignOut } from './askToSignOut';
export { getAuthErrorText } from './authFlowErrors';
export { isSignInOffered } from './isSignInOffered';
export { exchangeWeb2AppInstallToken } from './Web2AppApi';
