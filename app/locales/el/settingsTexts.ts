import { type TextParts } from '../textParts';

export const settingsTexts: TextParts['settingsTexts'] = {
  settings: {
    title: 'Ρυθμίσεις',
    viewStatistics: 'Προβολή στατιστικών',
    viewAll: 'Προβολή όλων',
    healthData: 'Δεδομένα υγείας',
    appSettings: 'Ρυθμίσεις εφαρμογής',
    beginAgain: {
      title: 'Ξεκινήστε από την αρχή',
      alert: {
        title: 'Να ξεκινήσετε από την αρχή;',
        description:
          'Θα διαγραφούν η πρόοδος και όλες οι καταγραφές σας και θα μπορέσετε να υπολογίσετε ξανά τον στόχο θερμίδων. Είστε σίγουροι ότι θέλετε να συνεχίσετε;',
        startFresh: 'Νέα αρχή',
      },
    },
    stopFastingTracker: {
      title: 'Διακοπή παρακολούθησης νηστείας',
      alert: {
        title: 'Να διακοπεί η παρακολούθηση νηστείας;',
        description:
          'Το ενεργό πλάνο νηστείας θα σταματήσει. Μπορείτε να το ξεκινήσετε ξανά ανά πάσα στιγμή',
        stopPlan: 'Διακοπή πλάνου',
      },
    },
    burnedCalories: {
      title: 'Θερμίδες που κάψατε',
      description: 'Προσθήκη δραστηριότητας στον ημερήσιο στόχο σας',
    },
    metricSystem: {
      title: 'Μετρικό σύστημα',
      switch: {
        turnOff: 'Απενεργοποιήστε για να χρησιμοποιήσετε αγγλοσαξονικές μονάδες',
        turnOn: 'Ενεργοποιήστε για να χρησιμοποιήσετε μετρικές μονάδες',
      },
    },
    language: 'Γλώσσα',
    speech: 'Ομιλία',
    account: 'Λογαριασμός',
    signIn: 'Σύνδεση',
    profile: 'Προφίλ',
    signOut: 'Αποσύνδεση',
    wantToSignOut: 'Θέλετε να αποσυνδεθείτε;',
    other: 'ΑΛΛΑ',
    rate: 'Αξιολογήστε την εφαρμογή',
    support: 'Επικοινωνία με την υποστήριξη',
    termsConditions: 'Όροι και προϋποθέσεις',
    confidentiality: 'Πολιτική απορρήτου',
    supportError: { title: 'Ο πελάτης email δεν είναι ρυθμισμένος', openMail: 'Άνοιγμα email' },
    calorieGoal: {
      title: 'Στόχος θερμίδων',
      description:
        'Όταν αλλάζετε μόνοι σας τον στόχο θερμίδων, έχετε υπόψη ότι μπορεί να επηρεάσει την απώλεια βάρους ή τους γενικότερους στόχους υγείας σας.',
      kcalDay: 'kcal/ημέρα',
      save: 'Αποθήκευση',
      alert: {
        title: 'Ο στόχος είναι πολύ χαμηλός',
        description:
          'Για λόγους υγείας, ο ημερήσιος στόχος θερμίδων πρέπει να είναι τουλάχιστον 1500 kcal για γυναίκες και 1800 kcal για άνδρες. Επιλέξτε υψηλότερο στόχο για να συνεχίσετε.',
        gotIt: 'Το κατάλαβα',
      },
    },
  },
  deleteAccount: {
    title: 'Διαγραφή λογαριασμού',
    areYouSure: 'Είστε σίγουροι ότι θέλετε να διαγράψετε τον λογαριασμό σας;',
    intro:
      'Αυτό θα διαγράψει αμέσως όλα τα δεδομένα σας στην εφαρμογή, χωρίς δυνατότητα ανάκτησης.',
    deviceTitle: 'Delete all data on this device?',
    accountStays: 'If you have an account, it stays. To delete it too, sign in first.',
    signedOutTitle: 'You’ve been signed out',
    signedOutDescription:
      'Your account wasn’t deleted, and everything is still here. Sign in again, then delete it.',
    errorTitle: 'Παρουσιάστηκε σφάλμα κατά τη διαγραφή του λογαριασμού σας.',
    errorOk: 'Εντάξει',
    errorSupport: 'Υποστήριξη',
  },
};
