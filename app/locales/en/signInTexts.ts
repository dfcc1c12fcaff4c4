/** Sign-in with an existing account. */
export const signInTexts = {
  auth: {
    title: 'Dovu Nutrition Tracker',
    description: 'Sign In with the method you used to create your account',
    emailPlaceholder: 'Enter your email',
    continue: 'Continue',
    or: 'or',
    continueWithApple: 'Continue with Apple',
    continueWithGoogle: 'Continue with Google',
    // Forms one sentence with the next three, two of which are links.
    acceptTerms: 'By proceeding, you accept the',
    termsOfUse: 'Terms of Use',
    // Keep the spaces, which separate the links.
    termsAndPrivacySeparator: ' and ',
    privacyPolicy: 'Privacy Policy',
    validEmail: 'Enter a valid email address',
    accountNotFound: 'User not found',
    genericError: 'Something went wrong. Please try again later.',
    connectionError: 'Could not connect. Check your internet connection and try again.',
    invalidCode: 'Incorrect code',
    codeTitle: 'Enter the code',
    // Followed by an email address on the next line.
    codeDescription: 'We sent a sign-in code to',
    // Counts down from 60 to 1.
    codeAvailableIn: 'Resend code in {{seconds}}s',
    resendCode: 'Resend code',
    confirm: 'Confirm',
    signOutError: 'Could not sign out. Try again.',
    sendCodeError: 'Could not send the code. Try again.',
    appleSignInError: 'Could not sign in with Apple. Try again.',
    googleSignInError: 'Could not sign in with Google. Try again.',
    resendCodeError: 'Could not resend the code. Try again.',
  },
};
