export { exchangeWeb2AppInstallToken } from './Web2AppApi';
