export { OnboardingInterfaceLanguage } from './language/OnboardingInterfaceLanguage';
export { OnboardingMini } from './OnboardingMini';
export { OnboardingRouter } from './OnboardingRouter';
export { SocialPromise } from './pledge/SocialPromise';
