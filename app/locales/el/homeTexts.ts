export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Στόχος: {{value}}',
      left: 'Απομένουν',
      overBy: 'Υπέρβαση κατά',
      eaten: 'Καταναλώθηκαν',
    },
    goalTooltip: { title: 'Ο σημερινός στόχος είναι υψηλότερος!', more: 'Μάθετε περισσότερα' },
    loggedFood: 'Καταγεγραμμένα τρόφιμα',
    deleteAlert: {
      title: 'Διαγραφή γεύματος;',
      description:
        'Είστε σίγουροι ότι θέλετε να διαγράψετε αυτό το γεύμα; Αυτή η ενέργεια δεν αναιρείται.',
    },
    health: {
      connectToAppleHealth: 'Σύνδεση με Apple Health',
      connectToHealthConnect: 'Σύνδεση με Health Connect',
      connect: 'Σύνδεση',
    },
  },
  dailyLog: {
    looksLike: 'Φαίνεται άδειο εδώ',
    tapPlus: 'Πάτησε το + για να προσθέσεις το πρώτο σου γεύμα σήμερα',
    logged: 'Καταγράφηκαν: {{count}}',
    loggedFoods: 'Καταγεγραμμένα τρόφιμα',
    trackAgain: 'Καταγραφή ξανά',
    hurryUp: 'Βάλε κάτι νόστιμο στο ημερολόγιο για να το διορθώσεις!',
    timepicker: {
      title: 'Επιλέξτε ώρα γεύματος',
      description: 'Για να μπει στη σωστή θέση της ημέρας σας',
    },
  },
  goalModal: {
    title: 'Πώς υπολογίζουμε τον ημερήσιο στόχο',
    subtitle:
      'Ο ημερήσιος στόχος σας δεν είναι σταθερός — προσαρμόζεται στις βασικές σας ανάγκες, στα προγραμματισμένα cheat meals και στη δραστηριότητά σας',
    labelBaseGoal: 'Βασικός στόχος',
    labelCheatMeal: 'Cheat meal',
    labelBurnedCalories: 'Θερμίδες που κάψατε',
    totalLabel: 'Σύνολο',
    totalValue: '{{value}} kcal',
    gotIt: 'Το κατάλαβα',
  },
  tabs: {
    home: 'Αρχική',
    fasting: 'Νηστεία',
    weight: 'Βάρος',
    wellness: 'Ευεξία',
    statistics: 'Στατιστικά',
    profile: 'Προφίλ',
  },
  cheatMeal: 'Cheat meal',
  wellness: {
    todayHealth: 'Η υγεία σας σήμερα',
    sync: {
      title: 'Συγχρονισμός με Apple Health',
      titleAndroid: 'Συγχρονισμός με Health Connect',
      connectAppleHealth:
        'Συνδέστε το Apple Health για αυτόματη καταγραφή δραστηριότητας, βημάτων και θερμίδων που καίτε — έτσι θα έχετε ακριβή δεδομένα, καλύτερο έλεγχο της διατροφής σας και θα φτάσετε πιο γρήγορα τους στόχους σας',
      connectHealthConnect:
        'Συνδέστε το Health Connect για αυτόματη καταγραφή δραστηριότητας, βημάτων και θερμίδων που καίτε — έτσι θα έχετε ακριβή δεδομένα, καλύτερο έλεγχο της διατροφής σας και θα φτάσετε πιο γρήγορα τους στόχους σας',
      button: 'Επιτρέψτε & συνδέστε',
    },
    waterIntake: {
      title: 'Πρόσληψη νερού',
      water: 'Νερό',
      yourDailyGoal: 'Ο ημερήσιος στόχος σας',
      weSetAnIdealDaily:
        'Μια καλή ημερήσια ποσότητα για τους περισσότερους ενήλικες. Αν ο γιατρός σας έχει ορίσει όριο, ισχύει εκείνο',
      todayTotal: 'Σύνολο σήμερα: {{value}}',
      selectedDateTotal: '{{date}} Σύνολο: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: { title: 'Προσθήκη νερού', description: 'Επιλέξτε πόσο ήπιατε' },
      waterEntrySaved: 'Το νερό καταγράφηκε',
    },
  },
  steps: 'Βήματα',
  goalSteps: 'Στόχος: {{value}} βήματα',
  activity: 'Κίνηση',
  caloriesBurned: 'Καύση θερμίδων',
  syncWithAppleHealthTileDescription:
    'Συγχρονίστε με Apple Health για αυτόματη καταγραφή δραστηριότητας, βημάτων και θερμίδων που καίτε',
  syncWithHealthConnectTileDescription:
    'Συγχρονίστε με Health Connect για αυτόματη καταγραφή δραστηριότητας, βημάτων και θερμίδων που καίτε',
  stepTrackerModal: {
    title: 'Παρακολούθηση βημάτων',
    dailyGoal: 'Ημερήσιος στόχος',
    description:
      'Ένας καλός ημερήσιος στόχος για τους περισσότερους ενήλικες· μετράνε και τα λιγότερα βήματα',
    button: 'Το κατάλαβα',
  },
  addActivity: {
    title: 'Δραστηριότητα',
    description: 'Περιγράψτε τον <bold>τύπο άσκησης</bold> και <bold>τη διάρκεια</bold>',
    inputPlaceholder: 'Παράδειγμα: 45 λεπτά ποδηλασία',
    addActivity: 'Προσθήκη δραστηριότητας',
    orSelectFromTheList: 'ή επιλέξτε από τη λίστα',
    gptProgress: 'Εκτίμηση προσπάθειας, υπολογισμός θερμίδων...',
    gptErrorTitle: 'Ωχ! Η ανάλυση απέτυχε',
    gptErrorDescription:
      'Πιθανά αίτια: η περιγραφή της δραστηριότητας δεν ήταν σαφής ή η σύνδεση στο ίντερνετ είναι αδύναμη/ανύπαρκτη.',
    activitySaved: 'Η δραστηριότητα αποθηκεύτηκε',
  },
  physicalActivityDurationModal: {
    description: 'Επιλέξτε τη διάρκεια για να καταγράψετε αυτή τη δραστηριότητα',
    hrs: 'ώρες',
    min: 'λεπτά',
  },
  activityHistory: {
    title: 'Ιστορικό δραστηριότητας',
    totalBurnedToday: 'Σύνολο καμένων σήμερα: {{value}} kcal',
    totalBurnedOnDate: 'Σύνολο καμένων {{date}}: {{value}} kcal',
    today: 'Σήμερα',
    steps: 'Βήματα',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Περπάτημα',
    running: 'Τρέξιμο',
    cycling: 'Ποδηλασία',
    elliptical: 'Ελλειπτικό',
    traditionalStrengthTraining: 'Κλασική προπόνηση δύναμης',
    swimming: 'Κολύμβηση',
    stairStepper: 'Stair stepper',
    highIntensityIntervalTraining: 'Διαλειμματική προπόνηση υψηλής έντασης (HIIT)',
    jumpRope: 'Σχοινάκι',
    yoga: 'Γιόγκα',
    functionalStrengthTraining: 'Λειτουργική προπόνηση δύναμης',
    mixedCardio: 'Μικτό cardio',
    coreTraining: 'Προπόνηση κορμού',
    indoorRowing: 'Κωπηλασία εσωτερικού χώρου',
    hiking: 'Πεζοπορία',
    pilates: 'Πιλάτες',
    dance: 'Χορός',
  },
  appleHealthPermissionsAlert: {
    title: 'Άδειες Apple Health',
    description:
      'Για να αλλάξετε άδειες Apple Health, πηγαίνετε: Ρυθμίσεις > Εφαρμογές > Υγεία > Πρόσβαση δεδομένων & συσκευές > Dovu',
    openSettings: 'Άνοιγμα Ρυθμίσεων',
  },
  healthConnectPermissionsAlert: {
    title: 'Άδειες Health Connect',
    description:
      'Για να αλλάξετε άδειες, πηγαίνετε: εφαρμογή Health Connect > Άδειες εφαρμογών > Επιλέξτε εφαρμογή > Επιτρέψτε όλα',
    openSettings: 'Άνοιγμα Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Απαιτείται το Health Connect',
    description:
      'Για να συγχρονίσετε τα δεδομένα υγείας σας, εγκαταστήστε την εφαρμογή Google Health Connect. Είναι η επίσημη εφαρμογή της Google για ασφαλή κοινοποίηση δεδομένων υγείας μεταξύ εφαρμογών.',
  },
  photoWeightExampleModal: {
    title: 'Πριν προχωρήσετε',
    description:
      'Για να βλέπετε καλά την πρόοδό σας, βγάζετε τακτικά μια κοντινή ή ολόσωμη φωτογραφία στον καθρέφτη ή με τη βοήθεια κάποιου.',
    goodExample: 'Παραδείγματα καλών φωτογραφιών',
    gotIt: 'Το κατάλαβα',
    badExample: 'Παραδείγματα κακών φωτογραφιών',
  },
  goalEqual: 'Στόχος = {{value}}',
  burnedKcal: 'Κάηκαν: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Ο στόχος είναι υψηλότερος σήμερα!',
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
};
