export { exchangeWeb2AppInstallToken } from './account/Web2AppApi';
