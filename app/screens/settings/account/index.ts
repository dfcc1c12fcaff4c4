export { confirmSignOut } from './confirmSignOut';
export { getAuthErrorTextKey } from './authFlowErrors';
export { isSignInAvailable } from './isSignInAvailable';
export { exchangeWeb2AppInstallToken } from './Web2AppApi';
