import { type TextParts } from '../textParts';

export const signInTexts: TextParts['signInTexts'] = {
  auth: {
    title: 'Παρακολούθηση διατροφής Dovu',
    description:
      'Συνδεθείτε με τη μέθοδο που χρησιμοποιήσατε για να δημιουργήσετε τον λογαριασμό σας',
    emailPlaceholder: 'Εισαγάγετε το email σας',
    continue: 'Συνέχεια',
    or: 'ή',
    continueWithApple: 'Συνέχεια με Apple',
    continueWithGoogle: 'Συνέχεια με Google',
    acceptTerms: 'Συνεχίζοντας, αποδέχεστε τους',
    termsOfUse: 'Όροι Χρήσης',
    termsAndPrivacySeparator: ' και ',
    privacyPolicy: 'Πολιτική Απορρήτου',
    validEmail: 'Εισαγάγετε έγκυρη διεύθυνση email',
    accountNotFound: 'Ο χρήστης δεν βρέθηκε',
    genericError: 'Κάτι πήγε στραβά. Δοκιμάστε ξανά αργότερα.',
    invalidCode: 'Λάθος κωδικός',
    codeTitle: 'Εισαγάγετε τον κωδικό',
    codeDescription: 'Στείλαμε έναν κωδικό σύνδεσης στο',
    codeAvailableIn: 'Επανάληψη αποστολής κωδικού σε {{seconds}}δ',
    resendCode: 'Αποστολή ξανά',
    confirm: 'Επιβεβαίωση',
    signOutError: 'Δεν ήταν δυνατή η αποσύνδεση. Δοκιμάστε ξανά.',
    sendCodeError: 'Δεν ήταν δυνατή η αποστολή του κωδικού. Δοκιμάστε ξανά.',
    appleSignInError: 'Δεν ήταν δυνατή η σύνδεση με Apple. Δοκιμάστε ξανά.',
    googleSignInError: 'Δεν ήταν δυνατή η σύνδεση με Google. Δοκιμάστε ξανά.',
    resendCodeError: 'Δεν ήταν δυνατή η επαναποστολή του κωδικού. Δοκιμάστε ξανά.',
  },
};
