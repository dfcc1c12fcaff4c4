import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Προσθήκη',
  skip: 'Παράλειψη',
  later: 'Αργότερα',
  height: 'Ύψος',
  nutrition: 'Διατροφή',
  yearsOld: '{{value}} ετών',
  goalEqual: 'Στόχος = {{value}}',
  burnedKcal: 'Κάηκαν: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Ο στόχος είναι υψηλότερος σήμερα!',
  lowHealthScore: 'Χαμηλή βαθμολογία υγείας',
  mediumHealthScore: 'Μέτρια βαθμολογία υγείας',
  highHealthScore: 'Υψηλή βαθμολογία υγείας',
  whatsNew: 'Τι νέο υπάρχει',
  updateDetails: 'Ενημέρωση λεπτομερειών',
  updateDetailsDescription:
    'Θέλετε να βελτιώσετε το αποτέλεσμα; Πατήστε «Ενημέρωση λεπτομερειών» και πείτε μας!',
  viewMoreDetails: 'Δείτε περισσότερες λεπτομέρειες',
  locked: 'Κλειδωμένο',
  catReview: 'Θέλετε να αξιολογήσετε την εφαρμογή; Νιάου-νιάου...',
  tryNewLook: 'Δοκιμάστε νέα εμφάνιση!',
  customizeYourTracking: 'Προσαρμόστε την καταγραφή σας!',
  customizeYourTrackingFirstDescription:
    'Η πάπια σας έκανε νέους φίλους! Πείτε γεια στον κάστορα, την καπιμπάρα, το πάντα, τη γάτα και τον εξωγήινο.',
  customizeYourTrackingDescriptionSecond2:
    'Πατήστε το κουμπί «Πατούσα» και διαλέξτε το αγαπημένο σας skin — πάμε να καταγράφουμε μαζί!',
  settings: {
    fastingReminders: 'Υπενθυμίσεις νηστείας',
    macrosView: {
      title: 'Προβολή μακροθρεπτικών',
      description: 'Πατήστε τη μασκότ για να δείτε την ανάλυση μακροθρεπτικών',
    },
  },
  deleteAccount: {
    description: 'Θα διαγραφούν επίσης οι φωτογραφίες και ο λογαριασμός σας.',
  },
  onboarding: {
    goalAndFocus: 'Στόχος & εστίαση',
    bodyData: 'Στοιχεία σώματος',
    lifestyle: 'Τρόπος ζωής',
    eatingHabits: 'Διατροφικές συνήθειες',
    pagesUpdated: {
      looseTwice: { goingSoloDesc: 'Μόνοι σας', withDovuDesc: 'Με το Dovu' },
      habit: { gotIt: 'Το κατάλαβα!' },
      clock: { gotIt: 'Το κατάλαβα!' },
      weekdays: { weekendCalorieGoals: 'Στόχοι θερμίδων Σαββατοκύριακου' },
      camera: { note: 'Χωρέστε όλο το πιάτο στο πλαίσιο' },
      logFirstMeal: {
        title: 'Βάλτε τον στόχο σας σε κίνηση!\n<green>Καταγράψτε το πρώτο σας γεύμα!</green>',
        description: 'Φωτογραφίστε ό,τι φάτε στη συνέχεια. Το μέτρημα θα το κάνει το Dovu.',
        addFirstMeal: 'Προσθήκη πρώτου γεύματος',
      },
      magicPhotoWaiting: {
        title: 'Μια στιγμή, παρακαλούμε',
        settingThingsInMotion: 'Ξεκινάμε',
        adjustingThePlan: 'Προσαρμογή του πλάνου',
        gettingDovuReadyForYou: 'Ετοιμάζουμε το Dovu για εσάς',
      },
    },
  },
  barrierDifficulties: { question1: { test: 'Δοκιμάστε το' } },
  shortOnboarding: {
    magic: {
      title: 'Προσαρμόζουμε το πρόγραμμά σας',
      customizingHealthPlan: 'Προσαρμογή πλάνου υγείας',
      applyingBmrFormula: 'Εφαρμογή τύπου BMR',
      estimatingYourMetabolicAge: 'Εκτίμηση μεταβολικής ηλικίας',
      finalizingResults: 'Ολοκλήρωση αποτελεσμάτων',
    },
  },
  errorBanner: {
    title: 'Ωχ! Η σάρωση απέτυχε',
    description:
      'Πιθανά αίτια: θολή ή σκοτεινή φωτογραφία, αδύναμη σύνδεση ή καθόλου φαγητό στην εικόνα.',
    altDescription:
      'Πιθανά αίτια: δυσανάγνωστο barcode, αδύναμη σύνδεση ή προϊόν που δεν γνωρίζουμε ακόμα.',
    retry: 'Δοκιμάστε ξανά',
    close: 'Κλείσιμο',
    support: 'Επικοινωνία με την υποστήριξη',
  },
  screenError: {
    title: 'Αυτή η οθόνη δεν μπορεί να εμφανιστεί',
    description: 'Όσα καταγράψατε είναι ασφαλή. Ανοίξτε ξανά την οθόνη ή συνεχίστε κάπου αλλού.',
    reopen: 'Άνοιγμα ξανά',
  },
  productCancelAlert: {
    title: 'Να φύγετε χωρίς καταγραφή;',
    description: 'Αυτό το φαγητό δεν έχει προστεθεί ακόμα στην ημέρα σας.',
    discard: 'Απόρριψη',
    keep: 'Παραμονή',
  },
  productConfirmAlert: {
    title: 'Ό,τι φαγώθηκε, φαγώθηκε!',
    description: 'Να προστεθεί αυτό το φαγητό στη σημερινή καταγραφή;',
    yes: 'Ναι, καταγραφή',
    no: 'Όχι, περίμενε!',
    dontShowAgain: 'Να μην εμφανιστεί ξανά',
  },
  activeCaloriesModal: {
    trackActivity: 'Καταγραφή δραστηριότητας',
    title: 'Ενεργές θερμίδες',
    includeTheBurned:
      'Καταγράψτε τη δραστηριότητά σας για να δείτε πόσες θερμίδες κάψατε. Προσθέστε τες στο ημερήσιο όριο αν θέλετε να «αναπληρώσετε» ενέργεια.',
    thisAmountWill: 'Αυτό το ποσό θα προστεθεί στο ημερήσιο όριο θερμίδων σας',
    toRefuelToday:
      'Έχετε κάψει {{kcal}} kcal σήμερα. Για να αναπληρώσετε ενέργεια, αυτό το ποσό προστέθηκε στο ημερήσιο όριο θερμίδων σας',
    addThemToYour:
      'Έχετε κάψει {{kcal}} kcal σήμερα. Προσθέστε τες στον ημερήσιο στόχο σας για να αναπληρώσετε ενέργεια',
    addBurnedCalories: 'Προσθήκη καμένων θερμίδων στον ημερήσιο στόχο μου',
    base: 'Βάση',
    totalGoal: 'Συνολικός στόχος',
    burned: 'Κάηκαν',
    awesome: 'Τέλεια',
  },
  cameraTutorial: {
    title: 'Βγάλτε καθαρή φωτογραφία',
    description:
      'Κρατήστε το τηλέφωνο πάνω από το πιάτο, βρείτε καλό φως και χωρέστε όλο το φαγητό στο πλαίσιο',
  },
  describeFood: 'Περιγράψτε το φαγητό',
  describeFoodDescription: 'Δώστε λεπτομέρειες όπως μερίδα, μέγεθος ή συστατικά',
  scan: 'Σάρωση',
  dailyLog: {
    logged: 'Καταγράφηκαν: {{count}}',
    loggedFoods: 'Καταγεγραμμένα τρόφιμα',
    trackAgain: 'Καταγραφή ξανά',
    hurryUp: 'Βάλε κάτι νόστιμο στο ημερολόγιο για να το διορθώσεις!',
    timepicker: {
      title: 'Επιλέξτε ώρα γεύματος',
      description: 'Για να μπει στη σωστή θέση της ημέρας σας',
    },
  },
  fixScreen: { buttonText: 'Ενημέρωση' },
  nutritionGoalsModal: { currentKcal: 'Τρέχουσες: {{totalCalories}} kcal' },
  tabs: { statistics: 'Στατιστικά', profile: 'Προφίλ' },
  statistics: {
    yourStatsWillShow: 'Τα στατιστικά σας θα εμφανιστούν εδώ',
    trackYourFirstFood: 'Καταγράψτε το πρώτο σας γεύμα για να δείτε την πρόοδό σας',
  },
  wellness: { sync: { button: 'Επιτρέψτε & συνδέστε' } },
  streak: {
    notifications: {
      title: 'Ημέρα {{dayNumber}} της πρόκλησής σας!',
      body: 'Καταγράψτε ένα γεύμα σήμερα — το σερί σας σάς περιμένει',
    },
  },
  newYearChallenge: { day7Badge: 'έμβλημα σερί 7 ημερών' },
  mealEdit: { continue: 'Συνέχεια', done: 'Έγινε' },
  mealPlan: { activeTitle: 'Το πλάνο γευμάτων σας', logMeal: 'Καταχώριση: {{name}}' },
  photoWeightExampleModal: { badExample: 'Παραδείγματα κακών φωτογραφιών' },
};
