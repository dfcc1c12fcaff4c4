export { OnboardingInterfaceLanguage } from './language/OnboardingInterfaceLanguage';
export { Onboarding } from './Onboarding/Onboarding';
export { OnboardingMini } from './OnboardingMini';
