export { confirmSignOut } from './confirmSignOut';
export { getAuthErrorText } from './authFlowErrors';
export { isSignInAvailable } from './isSignInAvailable';
export { exchangeWeb2AppInstallToken } from './Web2AppApi';
