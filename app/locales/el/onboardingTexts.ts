export const onboardingTexts = {
  onboarding: {
    next: 'Επόμενο',
    skip: 'Παράλειψη',
    pagesUpdated: {
      intro: {
        title: 'Παρακολούθηση διατροφής Dovu',
        description:
          'Φωτογραφίστε το γεύμα σας για άμεση καταγραφή και ανάλυση θερμίδων και μακροθρεπτικών.',
        subDescription: 'Χωρίς να γράφετε τίποτα!',
        thatGood: 'Ωραία!',
        alreadyHaveAccount: 'Έχετε ήδη λογαριασμό;',
        signIn: 'Σύνδεση',
      },
      gender: {
        title: 'Επιλέξτε το φύλο σας',
        description: 'Με αυτό υπολογίζουμε με μεγαλύτερη ακρίβεια τις θερμίδες που χρειάζεστε',
        male: 'Άνδρας',
        female: 'Γυναίκα',
        preferNotToAnswer: 'Προτιμώ να μην απαντήσω',
      },
      activityLevel: {
        title: 'Πόσο δραστήρια είναι μια τυπική σας μέρα;',
        description: 'Έτσι υπολογίζουμε πόσες θερμίδες καίει το σώμα σας την ημέρα',
        sedentary: { title: 'Κυρίως καθιστική', description: 'Δουλειά σε γραφείο, λίγη κίνηση' },
        lowActive: {
          title: 'Με λίγη κίνηση',
          description: 'Λίγο περπάτημα, δουλειές έξω και στο σπίτι',
        },
        active: { title: 'Δραστήρια', description: 'Στο πόδι το μεγαλύτερο μέρος της ημέρας' },
        veryActive: {
          title: 'Πολύ δραστήρια',
          description: 'Σωματική εργασία ή σκληρή προπόνηση κάθε μέρα',
        },
      },
      before: {
        title: 'Έχετε μετρήσει ποτέ θερμίδες;',
        tried: 'Το έχω δοκιμάσει',
        never: 'Ποτέ',
        stillDoing: 'Το κάνω τώρα',
      },
      goal: {
        title: 'Ποιος είναι ο βασικός σας στόχος;',
        loseWeight: 'Απώλεια βάρους',
        maintainCurrentWeight: 'Διατήρηση βάρους',
        gainWeight: 'Αύξηση βάρους',
      },
      motivation: {
        title: 'Τι θέλετε να βελτιώσετε;',
        lookBetter: 'Την εμφάνισή μου',
        feelMoreConfident: 'Την αυτοπεποίθησή μου',
        improveOverallHealth: 'Τη γενική μου υγεία',
        haveMoreEnergy: 'Την ενέργειά μου',
        reduceStress: 'Το στρες μου',
        supportMyImmuneHealth: 'Το ανοσοποιητικό μου',
        improveFocusAndClarity: 'Τη συγκέντρωση και τη διαύγειά μου',
        detoxAndReset: 'Αποτοξίνωση και νέα αρχή',
        prepareForSpecialEvent: 'Προετοιμασία για κάτι ξεχωριστό',
      },
      weAreHere: {
        title: 'Είμαστε εδώ για εσάς!',
        soundsGreat: 'Τέλεια',
        description:
          'Κάποιες μέρες θα είναι εύκολες και κάποιες όχι. Θα είμαστε μαζί σας και στις δύο, μέχρι τον στόχο σας.',
      },
      longTerm: {
        title: 'Το Dovu προσφέρει\nμακροχρόνιο αποτέλεσμα',
        subDescription:
          'Το 80% των χρηστών του Dovu διατηρεί σταθερή πρόοδο ακόμα και μετά από έξι μήνες',
      },
      birthday: {
        title: 'Ποια χρονιά γεννηθήκατε;',
        description: 'Η ηλικία σας μάς βοηθά να προσαρμόσουμε το πλάνο νηστείας σας',
      },
      units: {
        title: 'Ποιες μονάδες χρησιμοποιείτε;',
        description: 'Το σύστημα που θα επιλέξετε θα ισχύει για όλες τις μετρήσεις στην εφαρμογή',
        metric: 'Μετρικό (m, kg, ml)',
        imperial: 'Αγγλοσαξονικό (ft, lb, fl oz)',
      },
      height: { title: 'Ποιο είναι το ύψος σας;', description: 'Αρκεί μια κατά προσέγγιση τιμή' },
      weight: { title: 'Ποιο είναι το βάρος σας;', description: 'Αρκεί μια κατά προσέγγιση τιμή' },
      targetWeight: {
        title: 'Εισαγάγετε το βάρος-στόχο σας',
        description: 'Έτσι θα παρακολουθείτε πιο εύκολα την πρόοδό σας',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Το να χάσετε <highlight>{{value}}</highlight> είναι ρεαλιστικός στόχος — και πιο εύκολος από όσο νομίζετε',
          gainWeight:
            'Το να πάρετε <highlight>{{value}}</highlight> είναι ρεαλιστικός στόχος — και πιο εύκολος από όσο νομίζετε',
          maintainCurrentWeight:
            'Το να μείνετε στα <highlight>{{value}}</highlight> είναι πιο εύκολο από όσο νομίζετε',
        },
        description:
          'Το 92% των χρηστών λέει ότι με το Dovu η πρόοδος φαίνεται και τα αποτελέσματα διαρκούν',
        imReadyToStart: 'Ας ξεκινήσουμε',
      },
      workouts: {
        title: 'Πόσο συχνά κάνετε προπόνηση;',
        description:
          'Έτσι υπολογίζουμε με μεγαλύτερη ακρίβεια τις θερμίδες που χρειάζεστε την ημέρα',
        regularly: { title: 'Τακτικά', description: '3–5 φορές την εβδομάδα ή περισσότερο' },
        sometimes: { title: 'Μερικές φορές', description: '1–2 φορές την εβδομάδα' },
        rarelyOrNever: {
          title: 'Σπάνια ή ποτέ',
          description: 'Λιγότερο από μία φορά την εβδομάδα',
        },
      },
      speed: {
        titles: {
          default: 'Πόσο γρήγορα θέλετε να φτάσετε τον στόχο σας;',
          maintainCurrentWeight: 'Το βάρος σας ανεβοκατεβαίνει φυσιολογικά',
        },
        sliderTitles: {
          loseWeight: 'Ρυθμός απώλειας βάρους ανά εβδομάδα',
          gainWeight: 'Ρυθμός αύξησης βάρους ανά εβδομάδα',
        },
        slow: 'Αργά',
        recommended: 'Προτεινόμενο',
        optimal: 'Ιδανικό',
        fast: 'Γρήγορα',
        dangerous: 'Επικίνδυνο',
        notes: {
          loseWeight:
            'Η απώλεια {{value}} την εβδομάδα είναι ένας ασφαλής και βιώσιμος ρυθμός για τους περισσότερους',
          gainWeight:
            'Η γρήγορη αύξηση βάρους ({{value}}/εβδομάδα) μπορεί να φέρει πιο γρήγορα αποτελέσματα, αλλά και περισσότερο σωματικό λίπος',
          maintainCurrentWeight:
            'Μπορεί να αλλάζει κατά {{value}} μέσα στην εβδομάδα. Για υγιείς ανθρώπους είναι φυσιολογικό και δεν σημαίνει ότι παίρνετε ή χάνετε λίπος',
        },
      },
      addCalories: {
        title: 'Να προσαρμόζουμε τις θερμίδες όταν γυμνάζεστε;',
        description: 'Έτσι δεν θα τρώτε πολύ λίγο τις δραστήριες μέρες',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Με καθοδήγηση οι άνθρωποι χάνουν περισσότερο βάρος από ό,τι μόνοι τους',
          gainWeight: 'Με καθοδήγηση οι άνθρωποι παίρνουν περισσότερο βάρος από ό,τι μόνοι τους',
          maintainCurrentWeight: 'Με καθοδήγηση η διατήρηση του βάρους είναι δύο φορές πιο εύκολη',
        },
        description:
          'Τα μέλη μας λένε ότι η εφαρμογή τα βοήθησε να πετύχουν στόχους απώλειας βάρους που διαρκούν.',
        note: 'Το Dovu σας βοηθά να ακολουθείτε ένα πλάνο και να μένετε σε αυτό',
        goingSoloDesc: 'Μόνοι σας',
        withDovuDesc: 'Με το Dovu',
      },
      trackNutrition: {
        title: 'Πόσο συνεπείς θέλετε να είστε;',
        description: 'Ακόμα και οι μικρές σειρές χτίζουν δυνατές συνήθειες',
        days50: { title: '50 ημέρες στη σειρά', description: 'Εξαιρετικό' },
        days30: { title: '30 ημέρες στη σειρά', description: 'Απίστευτο' },
        days14: { title: '14 ημέρες στη σειρά', descriptionUpd: 'Υπέροχο' },
        days7: { title: '7 ημέρες στη σειρά', description: 'Καλό' },
      },
      habit: {
        title: 'Η συνέπεια χτίζει συνήθεια',
        description:
          'Διαλέξτε μια στιγμή για την καταγραφή και κρατήστε την κάθε μέρα. Σύντομα θα είναι τόσο φυσικό όσο το βούρτσισμα των δοντιών.',
        gotIt: 'Το κατάλαβα!',
      },
      trackMeals: {
        title: 'Πώς σκοπεύετε να καταγράφετε τα γεύματά σας;',
        everyMeal: { title: 'Κάθε γεύμα', description: 'Μαζί με σνακ και ποτά' },
        onlyMainMeals: {
          title: 'Μόνο τα κύρια γεύματα',
          description: 'Πρωινό, μεσημεριανό και βραδινό',
        },
        whenIRemember: {
          title: 'Όταν το θυμάμαι',
          description: 'Μια-δυο υπενθυμίσεις θα βοηθήσουν',
        },
        occasionally: { title: 'Πού και πού', description: 'Για έναν έλεγχο κάπου κάπου' },
      },
      ultimateChoice: {
        title:
          'Πάνω από <highlight>200 ΕΚΑΤΟΜΜΥΡΙΑ</highlight> καταγραφές φαγητού δίνουν δύναμη στο Dovu AI',
        description:
          'Οι καταγραφές πραγματικών χρηστών βοηθούν το Dovu να εκτιμά τις θερμίδες με ακρίβεια 92%',
      },
      badEatingHabits: {
        title: 'Ποιες συνήθειες θέλετε να βελτιώσετε;',
        iLoveChocolateAndCandy: 'Λατρεύω τη σοκολάτα και τα γλυκά',
        sodaIsMyBestFriend: 'Τα αναψυκτικά είναι η αδυναμία μου',
        iConsumeALotOfSaltyFood: 'Τρώω πολλά αλμυρά',
        imAMidnightSnacker: 'Τσιμπολογάω τα μεσάνυχτα',
        junkFoodIsMyGuiltyPleasure: 'Το πρόχειρο φαγητό είναι η ένοχη απόλαυσή μου',
        iEatWheneverIFeelBad: 'Τρώω όποτε νιώθω άσχημα',
        iTendToOvereat: 'Συνήθως τρώω παραπάνω',
        iWantsSayNoToADrink: 'Δεν λέω όχι σε ένα ποτό',
        noneOfTheAbove: 'Τίποτα από τα παραπάνω',
      },
      dietType: {
        title: 'Ποιος είναι ο τύπος διατροφής σας;',
        description: 'Θα χρησιμοποιηθεί για να ρυθμίσουμε το προσωπικό σας πλάνο',
        balanced: { title: 'Ισορροπημένη', description: 'Λίγο από όλα, χωρίς απαγορεύσεις' },
        lowCarb: {
          title: 'Χαμηλή σε υδατάνθρακες',
          description: 'Λιγότερο ψωμί, ζυμαρικά και ζάχαρη',
        },
        keto: { title: 'Κετογονική', description: 'Σχεδόν χωρίς υδατάνθρακες, με πολύ λίπος' },
        highProtein: {
          title: 'Υψηλή σε πρωτεΐνη',
          description: 'Περισσότερο κρέας, ψάρι, αυγά και όσπρια',
        },
        lowFat: { title: 'Χαμηλή σε λιπαρά', description: 'Άπαχες τροφές, λίγο λάδι και βούτυρο' },
        vegetarian: { title: 'Χορτοφαγική', description: 'Χωρίς κρέας ή ψάρι' },
        balancedDescription: 'Εύκολη να την κρατήσετε, στο σπίτι και έξω',
        lowCarbDescription: 'Σταθερή ενέργεια, με λιγότερα γλυκά και άμυλο',
        ketoDescription: 'Αυστηρό πλάνο για όσους δεν τους λείπει το ψωμί',
        highProteinDescription: 'Χορταίνει για περισσότερη ώρα και βοηθά τους μυς σας',
        lowFatDescription: 'Πιο ελαφριά γεύματα με μεγαλύτερες μερίδες',
      },
      dietaryRestriction: {
        title: 'Έχετε διατροφικούς περιορισμούς που πρέπει να ξέρουμε;',
        lactoseFree: 'Χωρίς λακτόζη',
        sugarFree: 'Χωρίς ζάχαρη',
        glutenFree: 'Χωρίς γλουτένη',
        nutFree: 'Χωρίς καρπούς με κέλυφος και αράπικα φιστίκια',
        none: 'Κανέναν',
      },
      clock: {
        title: 'Το πώς τρώμε είναι εξίσου σημαντικό με το πότε τρώμε',
        description:
          'Με σταθερές ώρες γευμάτων φτάνετε στο τραπέζι πεινασμένοι, αλλά όχι ξελιγωμένοι.',
        gotIt: 'Το κατάλαβα!',
      },
      countMeals: { title: 'Πόσα γεύματα τρώτε την ημέρα;' },
      fasting: {
        title: 'Έχετε δοκιμάσει διαλειμματική νηστεία;',
        yeahIMDoingItNow: 'Ναι, την κάνω τώρα',
        yeahTriedItButNotAnymore: 'Ναι, αλλά όχι πια',
        noButSoundsCool: 'Όχι, αλλά ακούγεται ωραίο',
        nopeNoIdeaWhatThatIs: 'Όχι, δεν ξέρω τι είναι',
        nopeAndIMNotInterested: 'Όχι, και δεν με ενδιαφέρει',
      },
      mealRouting: {
        title: 'Πότε τρώτε συνήθως το πρώτο και το τελευταίο γεύμα της ημέρας;',
        firstMeal: 'Πρώτο γεύμα',
        lastMeal: 'Τελευταίο γεύμα',
      },
      where: {
        title: 'Τρώτε έξω;',
        onlyAtHome: 'Μόνο στο σπίτι',
        sometimes: 'Μερικές φορές',
        often: 'Συχνά',
      },
      notification: {
        title: 'Φτάστε τον στόχο σας πιο γρήγορα και εύκολα 🚀',
        allowNotifications: 'Να επιτρέπονται οι ειδοποιήσεις',
        description:
          'Ένα μικρό σκούντημα την ώρα του φαγητού αρκεί για να συνεχίζετε την καταγραφή. Ενεργοποιήστε τις υπενθυμίσεις και θα σας στέλνουμε ένα.',
      },
      magic: {
        title: 'Προσαρμόζουμε το πρόγραμμά σας',
        customizingHealthPlan: 'Προσαρμογή πλάνου υγείας',
        applyingBmrFormula: 'Εφαρμογή τύπου BMR',
        estimatingYourMetabolicAge: 'Εκτίμηση μεταβολικής ηλικίας',
        finalizingResults: 'Ολοκλήρωση αποτελεσμάτων',
      },
      personalPlan: {
        title: 'Συγχαρητήρια!',
        description: 'Το προσωπικό σας πλάνο υγείας είναι έτοιμο!',
        youCanReach: 'Μπορείτε να φτάσετε τα',
        reachDate: '{{value}} έως {{date}}!',
        kcalDay: 'kcal/ημέρα',
        carbsPercent: 'Υδατάνθρακες ({{value}}%)',
        proteinPercent: 'Πρωτεΐνη ({{value}}%)',
        fatPercent: 'Λίπος ({{value}}%)',
        youCanEditThisAnytime: 'Μπορείτε να το αλλάξετε ανά πάσα στιγμή',
        howToReachYourGoals: 'Πώς θα φτάσετε τους στόχους σας',
        howToKeepYourWeight: 'How to keep your weight',
        youSeePositiveEffects: 'Σύντομα θα δείτε θετικά αποτελέσματα στην υγεία σας',
        letsGetStarted: 'Ας ξεκινήσουμε!',
        trackYourFood: 'Καταγράφετε το φαγητό σας — κάντε το συνήθεια',
        followYourDailyCalorieRecommendation: 'Ακολουθήστε την ημερήσια σύσταση θερμίδων',
        balanceYourCarbs: 'Ισορροπήστε υδατάνθρακες, πρωτεΐνη και λίπος',
        reducedRiskOfDiabetes:
          'Η καλή διατροφή και η περισσότερη κίνηση μπορούν να μειώσουν τον κίνδυνο για διαβήτη τύπου 2',
      },
      cheatMeal: {
        title: 'Θέλετε να τρώτε λίγο παραπάνω τα Σαββατοκύριακα;',
        description:
          'Μερικές φορές ένα cheat meal το Σαββατοκύριακο σας βοηθά να μείνετε στους στόχους σας. Μια ιδέα είναι μόνο <bold>— το πλάνο σας, οι κανόνες σας!</bold>',
        saturdaysSundays: 'Ναι, Σάββατο και Κυριακή',
        fridaysSaturdaysSundays: 'Ναι, Παρασκευή, Σάββατο και Κυριακή',
        fridaysSaturdays: 'Ναι, Παρασκευή και Σάββατο',
        noIdRatherNot: 'Όχι, καλύτερα όχι',
        notSureMaybe: 'Δεν ξέρω, ίσως',
      },
      weekdays: {
        title: 'Μην ανησυχείτε, θα σας βοηθήσουμε να μείνετε σε πορεία!',
        description:
          'Τα Σαββατοκύριακα ο στόχος θερμίδων θα είναι υψηλότερος, αν το επιτρέπει το πλάνο σας, οπότε απολαύστε τον ελεύθερο χρόνο σας! Έτσι η απώλεια βάρους διαρκεί περισσότερο.',
        keepingDescription:
          'If your plan allows it, your calorie goals will be higher on weekends and a little lower on the other days. Enjoy your time off!',
        gainingDescription:
          'On weekends, your calorie goals will be higher, so enjoy your time off!',
        cool: 'Ωραία',
        weekendCalorieGoals: 'Στόχοι θερμίδων Σαββατοκύριακου',
      },
      review: {
        title: 'Στείλτε μας λίγη αγάπη',
        appRatingBadge: {
          title: 'Συνολική βαθμολογία στο κατάστημα',
          description: '100.000+ κριτικές εφαρμογής',
        },
        subtitle: 'Το Dovu φτιάχτηκε για ανθρώπους σαν εσάς',
        description: 'Το εμπιστεύονται πάνω από 3.000.000 χρήστες',
        textOne:
          'Παλιά παρατούσα τα ημερολόγια φαγητού σε τρεις μέρες. Τώρα βγάζω μια φωτογραφία 📸 και το μεσημεριανό μου καταγράφηκε! Χωρίς ζυγαριές, χωρίς ψάξιμο. Έχω κολλήσει!',
        textTwo:
          'Το Dovu αναγνωρίζει από φωτογραφία ακόμα και το κοκκινιστό της γιαγιάς μου! Διορθώνω κάπου κάπου ένα συστατικό και τέλος. Τώρα το χρησιμοποιεί όλη η οικογένεια.',
        textThree:
          'Φωτογραφίζω το πιάτο μου πριν από την πρώτη μπουκιά — αυτό είναι όλο! Παίρνει λίγα δευτερόλεπτα. Επιτέλους ξέρω τι τρώω.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Πόσο συχνά φάγατε τροφές με πολλές φυτικές ίνες την περασμένη εβδομάδα;',
        everyDay: 'Κάθε μέρα',
        aFewTimes: 'Μερικές φορές',
        rarely: 'Σπάνια',
        hardToRemember: 'Δεν θυμάμαι καλά',
      },
      energyDipsFrequency: {
        title: 'Έχετε συχνά πτώσεις ενέργειας;',
        daily: 'Καθημερινά',
        fewTimesWeek: 'Μερικές φορές την εβδομάδα',
        rarely: 'Σπάνια',
        notSure: 'Δεν ξέρω',
      },
      wakeRested: {
        title: 'Ξυπνάτε ξεκούραστοι;',
        almostAlways: 'Σχεδόν πάντα',
        often: 'Συχνά',
        sometimes: 'Μερικές φορές',
        rarely: 'Σπάνια',
        never: 'Ποτέ',
      },
      dietAffectsSleep: {
        title: 'Επηρεάζει η διατροφή τον ύπνο σας;',
        yes: 'Ναι',
        sometimes: 'Μερικές φορές',
        no: 'Όχι',
        dontKnow: 'Δεν ξέρω',
      },
      goalApproach: {
        title: 'Πώς θα θέλατε να φτάσετε τον στόχο σας;',
        onMyOwn: 'Με τις δικές μου δυνάμεις',
        withPartner: 'Με παρέα',
        inGroup: 'Σε ομάδα',
        notSureYet: 'Δεν ξέρω ακόμα',
      },
      healthData: {
        button: 'Ενεργοποίηση συγχρονισμού',
        later: 'Αργότερα',
        descriptionAndroid:
          'Συνδέστε το Health Connect για αυτόματη καταγραφή δραστηριότητας, βημάτων και θερμίδων που καίτε — έτσι θα έχετε ακριβή δεδομένα, καλύτερο έλεγχο της διατροφής σας και θα φτάσετε πιο γρήγορα τους στόχους σας',
      },
      healthConditions: {
        title: 'Έχετε κάτι από τα παρακάτω;',
        description: 'Αν ναι, δείξτε το πλάνο σας στον γιατρό σας πριν ξεκινήσετε',
        depression: 'Κατάθλιψη / άγχος',
        highBloodPressure: 'Υψηλή αρτηριακή πίεση',
        highCholesterol: 'Υψηλή χοληστερόλη',
        heartDesease: 'Καρδιοπάθεια',
        other: 'Άλλο',
        noneOfTheAbove: 'Τίποτα από τα παραπάνω',
      },
      diabetes: {
        title: 'Έχετε διαγνωστεί με διαβήτη;',
        type1: 'Τύπου 1',
        type2: 'Τύπου 2',
        preDiabetes: 'Προδιαβήτης',
        no: 'Όχι',
      },
      weightLossMedication: {
        title: 'Παίρνετε φάρμακα για απώλεια βάρους;',
        description: 'Όπως Ozempic, Wegovy ή παρόμοια',
        yes: 'Ναι',
        no: 'Όχι',
        consideringIt: 'Το σκέφτομαι',
      },
      eatingDisorder: {
        title: 'Έχετε ενεργή διάγνωση διατροφικής διαταραχής;',
        description: 'Για παράδειγμα βουλιμία, ανορεξία ή κάτι παρόμοιο',
        yes: 'Ναι',
        no: 'Όχι',
      },
      empathy: {
        title: 'Ευχαριστούμε που το μοιραστήκατε',
        description:
          'Το σώμα και ο στόχος σας διαμορφώνουν το πλάνο σας· δείξτε το και στον γιατρό σας. Το Dovu θα σας βοηθήσει να χτίσετε πιο υγιεινές συνήθειες, ένα γεύμα τη φορά.',
      },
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
    mini: {
      intro: {
        title: 'Είστε μέσα!\nΑς ολοκληρώσουμε το πλάνο σας',
        description: 'Χρειαζόμαστε μερικά ακόμα στοιχεία για να ρυθμίσουμε το προφίλ σας',
      },
    },
    experiments: {
      aiSkan: {
        intro: { title: 'Η κάμερά σας μετράει\nπλέον τη διατροφή σας' },
        longTerm: {
          title: 'Ξεχάστε το μέτρημα.\nΑπλώς φωτογραφίστε το γεύμα σας.',
          description:
            'Τέρμα το ζύγισμα, το ψάξιμο και η πληκτρολόγηση — το Dovu καταγράφει θερμίδες και μακροθρεπτικά από μία μόνο φωτογραφία',
        },
        unhealthyHealthy: {
          title: '«Ανθυγιεινό» δεν σημαίνει πάντα\nπερισσότερες θερμίδες',
          description:
            'Το Dovu δείχνει τι έχει πραγματικά το φαγητό σας — κι έτσι συνεχίζετε να τρώτε όσα νομίζατε ότι έπρεπε να κόψετε',
        },
        weAreHere: {
          title: 'των χρηστών του Dovu συνεχίζουν\nσταθερά μετά από έξι μήνες',
          footnote: 'Με βάση έρευνα σε χρήστες του Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Στόχος & εστίαση',
    bodyData: 'Στοιχεία σώματος',
    lifestyle: 'Τρόπος ζωής',
    eatingHabits: 'Διατροφικές συνήθειες',
  },
  gotIt: 'Το κατάλαβα',
  custom: 'Προσαρμοσμένη',
  barrierDifficulties: {
    question1: {
      title: 'Τι σας δυσκολεύει περισσότερο στην υγιεινή διατροφή;',
      foodCravings: 'Οι λιγούρες',
      lateNightSnacking: 'Το βραδινό τσιμπολόγημα',
      unhealthyHabits: 'Οι ανθυγιεινές συνήθειες',
      test: 'Δοκιμάστε το',
    },
    question2: {
      title: 'Τι σας δυσκολεύει περισσότερο να μείνετε συνεπείς;',
      busySchedule: 'Το γεμάτο πρόγραμμα',
      tooManyRestrictions: 'Οι πολλοί περιορισμοί',
      lackOfSupport: 'Η έλλειψη υποστήριξης',
    },
    question3: {
      title: 'Ποια είναι η μεγαλύτερη πρόκληση για εσάς;',
      lackOfTime: 'Ο λίγος χρόνος',
      cravings: 'Οι λιγούρες',
      stayingConsistent: 'Η συνέπεια',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Ποια γλυκά σας είναι πιο δύσκολο να μειώσετε;',
      sodaOrSweetDrinks: 'Αναψυκτικά ή γλυκά ποτά',
      junkFoodSnacks: 'Ανθυγιεινά σνακ',
      chocolateAndCandy: 'Σοκολάτα και καραμέλες',
    },
    question2: {
      title: 'Ποια συνήθεια σας ταιριάζει περισσότερο;',
      saltySnackCravings: 'Λιγούρες για αλμυρά σνακ',
      lateNightSnacking: 'Βραδινό τσιμπολόγημα',
      eatingWhenStressed: 'Τρώω όταν έχω στρες',
    },
    question3: {
      title: 'Τι σας συμβαίνει πιο συχνά;',
      tendToOvereat: 'Τρώω περισσότερο από όσο θέλω',
      portionsGetTooBig: 'Οι μερίδες μου είναι μεγαλύτερες από όσο χρειάζομαι',
      snackTooOften: 'Τσιμπολογάω πολύ συχνά',
    },
    question4: {
      title: 'Πόσο συχνά πίνετε αλκοόλ;',
      alcoholOften: 'Συχνά',
      alcoholSometimes: 'Μερικές φορές',
      alcoholRarelyOrNever: 'Σπάνια ή ποτέ',
    },
  },
  eatingOutChallenge: {
    title: 'Τι σας δυσκολεύει περισσότερο όταν τρώτε έξω;',
    fewHealthy: 'Λίγες υγιεινές επιλογές',
    nothingFine: 'Τίποτα, όλα καλά',
    notKnowingCalories: 'Δεν ξέρω τις θερμίδες',
    portionsTooBig: 'Οι μερίδες είναι μεγάλες',
  },
  calorieGuessing: {
    title: 'Πόσο εύκολα μαντεύετε τις θερμίδες ενός γεύματος;',
    haveNoIdea: 'Δεν έχω ιδέα',
    easy: 'Εύκολα',
    moreOrLess: 'Πάνω κάτω',
    hard: 'Δύσκολα',
  },
  orderingStyle: {
    title: 'Όταν παραγγέλνετε φαγητό, πώς διαλέγετε;',
    balance: 'Ισορροπώ γεύση και υγεία',
    healthiestOption: 'Παίρνω το πιο υγιεινό',
    goForTaste: 'Πάω με τη γεύση',
    dependsOnMood: 'Ανάλογα με τη διάθεσή μου',
  },
  alcoholRegularity: {
    title: 'Πόσο συχνά πίνετε αλκοόλ;',
    moreThanOnce: 'Πάνω από μία φορά την εβδομάδα',
    fewAMonth: 'Μερικές φορές τον μήνα',
    fewAYear: 'Μερικές φορές τον χρόνο',
    doNotRemember: 'Δεν θυμάμαι την τελευταία φορά',
  },
  alcoholAmount: {
    title: 'Όταν πίνετε, πόσο πίνετε συνήθως;',
    oneDrink: 'Μόνο ένα ποτό',
    twoToThree: 'Δύο ή τρία',
    more: 'Περισσότερα',
    doNotDrink: 'Δεν πίνω αλκοόλ',
  },
  alcoholInsight: {
    title: 'Τα ποτά μετράνε διπλά',
    subtitle:
      'Το αλκοόλ προσθέτει θερμίδες από μόνο του και με το φαγητό που το συνοδεύει. Και τα δύο ξεφεύγουν εύκολα.',
    note: 'Πηγή: Kwok κ.ά., British Journal of Nutrition (2019)',
  },
};
