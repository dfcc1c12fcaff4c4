export const onboardingTexts = {
  onboarding: {
    next: 'Volgende',
    skip: 'Overslaan',
    pagesUpdated: {
      intro: {
        title: 'Dovu Voedingstracker',
        description: 'Maak een foto van uw maaltijd en log die meteen, met calorieën en macro’s.',
        subDescription: 'Zelf invoeren is niet nodig!',
        thatGood: 'Klinkt goed!',
        alreadyHaveAccount: 'Heeft u al een account?',
        signIn: 'Inloggen',
      },
      gender: {
        title: 'Kies uw geslacht',
        description: 'Hiermee schatten we uw caloriebehoefte nauwkeuriger in',
        male: 'Man',
        female: 'Vrouw',
        preferNotToAnswer: 'Liever niet zeggen',
      },
      activityLevel: {
        title: 'Hoe actief is een gewone dag voor u?',
        description: 'Zo schatten we hoeveel calorieën uw lichaam per dag verbrandt',
        sedentary: {
          title: 'Vooral zittend',
          description: 'Bureauwerk, weinig beweging',
        },
        lowActive: {
          title: 'Licht actief',
          description: 'Af en toe wandelen, boodschappen, huishouden',
        },
        active: {
          title: 'Actief',
          description: 'Het grootste deel van de dag op de been',
        },
        veryActive: {
          title: 'Zeer actief',
          description: 'Dagelijks zwaar werk of intensieve training',
        },
      },
      before: {
        title: 'Heeft u weleens calorieën bijgehouden?',
        tried: 'Ik heb het eerder geprobeerd',
        never: 'Nooit',
        stillDoing: 'Ik doe het nu',
      },
      goal: {
        title: 'Wat is uw belangrijkste doel?',
        loseWeight: 'Afvallen',
        maintainCurrentWeight: 'Mijn gewicht behouden',
        gainWeight: 'Aankomen',
      },
      motivation: {
        title: 'Wat wilt u verbeteren?',
        lookBetter: 'Er beter uitzien',
        feelMoreConfident: 'Meer zelfvertrouwen krijgen',
        improveOverallHealth: 'Gezonder worden',
        haveMoreEnergy: 'Meer energie hebben',
        reduceStress: 'Minder stress hebben',
        supportMyImmuneHealth: 'Mijn weerstand ondersteunen',
        improveFocusAndClarity: 'Meer focus en helderheid krijgen',
        detoxAndReset: 'Detoxen en opnieuw beginnen',
        prepareForSpecialEvent: 'Klaar zijn voor een bijzondere gelegenheid',
      },
      weAreHere: {
        title: 'We staan voor u klaar!',
        soundsGreat: 'Klinkt goed',
        description:
          'Sommige dagen gaan vanzelf, andere niet. Wij zijn er op allebei, tot u uw doel heeft bereikt.',
      },
      longTerm: {
        title: 'Dovu werkt ook op lange termijn',
        subDescription: '80% van de Dovu-gebruikers houdt de voortgang zelfs na zes maanden vast',
      },
      birthday: {
        title: 'In welk jaar bent u geboren?',
        description: 'Met uw leeftijd stemmen we uw vastenplan op u af',
      },
      units: {
        title: 'Welke eenheden gebruikt u?',
        description: 'Het gekozen stelsel geldt voor alle maten in de app',
        metric: 'Metrisch (m, kg, ml)',
        imperial: 'Imperiaal (ft, lb, fl oz)',
      },
      height: {
        title: 'Wat is uw lengte?',
        description: 'Ongeveer is prima',
      },
      weight: {
        title: 'Wat is uw gewicht?',
        description: 'Ongeveer is prima',
      },
      targetWeight: {
        title: 'Voer uw streefgewicht in',
        description: 'Zo kunt u uw voortgang makkelijker volgen',
      },
      greatGoal: {
        titles: {
          loseWeight:
            '<highlight>{{value}}</highlight> afvallen is een realistisch doel — en makkelijker dan u denkt',
          gainWeight:
            '<highlight>{{value}}</highlight> aankomen is een realistisch doel — en makkelijker dan u denkt',
          maintainCurrentWeight:
            '<highlight>{{value}}</highlight> behouden is makkelijker dan u denkt',
        },
        description:
          '92% van de gebruikers zegt met Dovu merkbaar vooruit te gaan en het resultaat vast te houden',
        imReadyToStart: 'Ik ben er klaar voor',
      },
      workouts: {
        title: 'Hoe vaak sport u?',
        description: 'Zo berekenen we uw dagelijkse caloriebehoefte nauwkeuriger',
        regularly: {
          title: 'Regelmatig',
          description: '3–5 keer per week of vaker',
        },
        sometimes: {
          title: 'Soms',
          description: '1–2 keer per week',
        },
        rarelyOrNever: {
          title: 'Zelden of nooit',
          description: 'Minder dan één keer per week',
        },
      },
      speed: {
        titles: {
          default: 'Hoe snel wilt u uw doel bereiken?',
          maintainCurrentWeight: 'Uw gewicht kan van nature schommelen',
        },
        sliderTitles: {
          loseWeight: 'Tempo van gewichtsverlies per week',
          gainWeight: 'Tempo van gewichtstoename per week',
        },
        slow: 'Langzaam',
        recommended: 'Aanbevolen',
        optimal: 'Optimaal',
        fast: 'Snel',
        dangerous: 'Gevaarlijk',
        notes: {
          loseWeight:
            '{{value}} per week afvallen is voor de meeste mensen veilig en vol te houden',
          gainWeight:
            'Snel aankomen ({{value}}/week) kan sneller resultaat geven, maar ook voor meer lichaamsvet zorgen',
          maintainCurrentWeight:
            'Het kan in een week {{value}} schelen. Voor gezonde mensen is dat normaal en het betekent niet dat u vet kwijtraakt of erbij krijgt',
        },
      },
      addCalories: {
        title: 'Wilt u de verbrande calorieën van het sporten erbij tellen?',
        description: 'Zo eet u niet te weinig op actieve dagen',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Met begeleiding vallen mensen meer af dan alleen',
          gainWeight: 'Met begeleiding komen mensen meer aan dan alleen',
          maintainCurrentWeight:
            'Met begeleiding vinden mensen het twee keer zo makkelijk om op gewicht te blijven als alleen',
        },
        description: 'Onze gebruikers melden dat de app hen hielp om blijvend af te vallen.',
        note: 'Met Dovu volgt u een plan en houdt u het vol',
        goingSoloDesc: 'Alleen',
        withDovuDesc: 'Met Dovu',
      },
      trackNutrition: {
        title: 'Hoeveel dagen wilt u volhouden?',
        description: 'Ook korte reeksen vormen sterke gewoonten',
        days50: {
          title: '50 dagen achter elkaar',
          description: 'Fenomenaal',
        },
        days30: {
          title: '30 dagen achter elkaar',
          description: 'Indrukwekkend',
        },
        days14: {
          title: '14 dagen achter elkaar',
          descriptionUpd: 'Geweldig',
        },
        days7: {
          title: '7 dagen achter elkaar',
          description: 'Goed',
        },
      },
      habit: {
        title: 'Herhaling wordt gewoonte',
        description:
          'Kies een vast moment om te loggen en houd dat elke dag aan. Straks is het net zo gewoon als tandenpoetsen.',
        gotIt: 'Begrepen!',
      },
      trackMeals: {
        title: 'Hoe wilt u uw maaltijden bijhouden?',
        everyMeal: {
          title: 'Elke maaltijd',
          description: 'Ook tussendoortjes en drankjes',
        },
        onlyMainMeals: {
          title: 'Alleen hoofdmaaltijden',
          description: 'Ontbijt, lunch en diner',
        },
        whenIRemember: {
          title: 'Als ik eraan denk',
          description: 'Een paar herinneringen helpen',
        },
        occasionally: {
          title: 'Af en toe',
          description: 'Gewoon om soms even te kijken',
        },
      },
      ultimateChoice: {
        title: 'Meer dan <highlight>200 MILJOEN</highlight> food logs voeden Dovu AI',
        description:
          'Dankzij echte logs van gebruikers schat Dovu calorieën met 92% nauwkeurigheid',
      },
      badEatingHabits: {
        title: 'Welke gewoonten wilt u verbeteren?',
        iLoveChocolateAndCandy: 'Ik ben dol op chocolade en snoep',
        sodaIsMyBestFriend: 'Frisdrank is mijn beste vriend',
        iConsumeALotOfSaltyFood: 'Ik eet veel zout',
        imAMidnightSnacker: 'Ik snack ’s avonds laat',
        junkFoodIsMyGuiltyPleasure: 'Junkfood is mijn zwakte',
        iEatWheneverIFeelBad: 'Ik eet als ik me rot voel',
        iTendToOvereat: 'Ik eet vaak te veel',
        iWantsSayNoToADrink: 'Ik kan geen nee zeggen tegen een drankje',
        noneOfTheAbove: 'Geen van deze',
      },
      dietType: {
        title: 'Welk type dieet volgt u?',
        description: 'Hiermee stemmen we uw persoonlijke plan af',
        balanced: {
          title: 'In balans',
          description: 'Van alles wat, niets is verboden',
        },
        lowCarb: {
          title: 'Koolhydraatarm',
          description: 'Minder brood, pasta en suiker',
        },
        keto: {
          title: 'Keto',
          description: 'Bijna geen koolhydraten, veel vet',
        },
        highProtein: {
          title: 'Eiwitrijk',
          description: 'Meer vlees, vis, eieren en bonen',
        },
        lowFat: {
          title: 'Vetarm',
          description: 'Magere producten, weinig olie en boter',
        },
        vegetarian: {
          title: 'Vegetarisch',
          description: 'Geen vlees of vis',
        },
        balancedDescription: 'Makkelijk vol te houden, thuis en buiten de deur',
        lowCarbDescription: 'Gelijkmatige energie, met minder zoet en zetmeel',
        ketoDescription: 'Een streng plan voor wie brood niet mist',
        highProteinDescription: 'Houdt u langer vol en ondersteunt uw spieren',
        lowFatDescription: 'Lichtere maaltijden met grotere porties',
      },
      dietaryRestriction: {
        title: 'Heeft u een dieetbeperking waar we rekening mee moeten houden?',
        lactoseFree: 'Lactosevrij',
        sugarFree: 'Suikervrij',
        glutenFree: 'Glutenvrij',
        nutFree: 'Zonder noten en pinda’s',
        none: 'Geen',
      },
      clock: {
        title: 'Hoe we eten is net zo belangrijk als wanneer we eten',
        description: 'Met vaste etenstijden gaat u met trek aan tafel, niet uitgehongerd.',
        gotIt: 'Begrepen!',
      },
      countMeals: {
        title: 'Hoeveel maaltijden eet u per dag?',
      },
      fasting: {
        title: 'Heeft u intermitterend vasten geprobeerd?',
        yeahIMDoingItNow: 'Ja, ik doe het nu',
        yeahTriedItButNotAnymore: 'Ja, geprobeerd, maar nu niet meer',
        noButSoundsCool: 'Nee, maar het klinkt goed',
        nopeNoIdeaWhatThatIs: 'Nee, geen idee wat dat is',
        nopeAndIMNotInterested: 'Nee, en het interesseert me niet',
      },
      mealRouting: {
        title: 'Hoe laat eet u meestal uw eerste en laatste maaltijd van de dag?',
        firstMeal: 'Eerste maaltijd',
        lastMeal: 'Laatste maaltijd',
      },
      where: {
        title: 'Eet u buiten de deur?',
        onlyAtHome: 'Alleen thuis',
        sometimes: 'Soms',
        often: 'Vaak',
      },
      notification: {
        title: 'Bereik uw doel sneller en makkelijker 🚀',
        allowNotifications: 'Meldingen toestaan',
        description:
          'Een korte herinnering rond etenstijd is genoeg om te blijven loggen. Schakel herinneringen in en wij sturen ze u.',
      },
      magic: {
        title: 'Uw programma op maat maken',
        customizingHealthPlan: 'Gezondheidsplan afstemmen',
        applyingBmrFormula: 'BMR-formule toepassen',
        estimatingYourMetabolicAge: 'Uw metabole leeftijd schatten',
        finalizingResults: 'Resultaten afronden',
      },
      personalPlan: {
        title: 'Gefeliciteerd!',
        description: 'Uw persoonlijke gezondheidsplan is klaar!',
        youCanReach: 'Haalbaar voor u:',
        reachDate: '{{value}} vóór {{date}}!',
        kcalDay: 'kcal / dag',
        carbsPercent: 'Koolhydraten ({{value}}%)',
        proteinPercent: 'Eiwit ({{value}}%)',
        fatPercent: 'Vet ({{value}}%)',
        youCanEditThisAnytime: 'U kunt dit altijd aanpassen',
        howToReachYourGoals: 'Zo bereikt u uw doelen',
        howToKeepYourWeight: 'Zo behoudt u uw gewicht',
        youSeePositiveEffects: 'U merkt al snel positieve effecten op uw gezondheid',
        letsGetStarted: 'Aan de slag!',
        trackYourFood: 'Houd uw voeding bij — maak er een gewoonte van',
        followYourDailyCalorieRecommendation: 'Volg uw dagelijkse calorieadvies',
        balanceYourCarbs: 'Breng koolhydraten, eiwit en vet in balans',
        reducedRiskOfDiabetes:
          'Goed eten en meer bewegen kunnen het risico op diabetes type 2 verkleinen',
      },
      cheatMeal: {
        title: 'Wilt u in het weekend wat meer eten?',
        description:
          'Met af en toe een cheatmaaltijd in het weekend houdt u uw doelen soms makkelijker vol. Het is maar een idee <bold>— uw plan, uw regels!</bold>',
        saturdaysSundays: 'Ja, op zaterdag en zondag',
        fridaysSaturdaysSundays: 'Ja, op vrijdag, zaterdag en zondag',
        fridaysSaturdays: 'Ja, op vrijdag en zaterdag',
        noIdRatherNot: 'Nee, liever niet',
        notSureMaybe: 'Weet ik niet, misschien',
      },
      weekdays: {
        title: 'Geen zorgen, wij houden u op koers!',
        description:
          'Als uw plan het toelaat, ligt uw caloriedoel in het weekend hoger, dus geniet van uw vrije tijd! Afvallen duurt dan wel langer.',
        keepingDescription:
          'Als uw plan het toelaat, ligt uw caloriedoel in het weekend hoger en op de andere dagen iets lager. Geniet van uw vrije tijd!',
        gainingDescription:
          'In het weekend ligt uw caloriedoel hoger, dus geniet van uw vrije tijd!',
        cool: 'Top',
        weekendCalorieGoals: 'Caloriedoelen in het weekend',
      },
      review: {
        title: 'Bevalt Dovu? Laat het weten!',
        appRatingBadge: {
          title: 'Gemiddelde beoordeling in de store',
          description: '100.000+ appbeoordelingen',
        },
        subtitle: 'Dovu is gemaakt voor mensen zoals u',
        description: 'Vertrouwd door 3.000.000+ gebruikers',
        textOne:
          'Vroeger gaf ik een eetdagboek na drie dagen op. Nu maak ik een foto 📸 en mijn lunch is gelogd! Niet wegen, niet zoeken. Ik ben fan!',
        textTwo:
          'Dovu herkent op de foto zelfs de stoofpot van mijn oma! Soms verbeter ik een ingrediënt en dat is het. Nu gebruikt de hele familie het.',
        textThree:
          'Ik maak een foto van mijn bord voor de eerste hap — meer is het niet! Het kost een paar seconden. Eindelijk weet ik wat ik eet.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Hoe vaak at u vorige week vezelrijk?',
        everyDay: 'Elke dag',
        aFewTimes: 'Een paar keer',
        rarely: 'Zelden',
        hardToRemember: 'Weet ik niet meer',
      },
      energyDipsFrequency: {
        title: 'Heeft u vaak een energiedip?',
        daily: 'Dagelijks',
        fewTimesWeek: 'Een paar keer per week',
        rarely: 'Zelden',
        notSure: 'Weet ik niet zeker',
      },
      wakeRested: {
        title: 'Wordt u uitgerust wakker?',
        almostAlways: 'Bijna altijd',
        often: 'Vaak',
        sometimes: 'Soms',
        rarely: 'Zelden',
        never: 'Nooit',
      },
      dietAffectsSleep: {
        title: 'Heeft uw voeding invloed op uw slaap?',
        yes: 'Ja',
        sometimes: 'Soms',
        no: 'Nee',
        dontKnow: 'Weet ik niet',
      },
      goalApproach: {
        title: 'Hoe wilt u uw doel bereiken?',
        onMyOwn: 'Alleen',
        withPartner: 'Samen met iemand',
        inGroup: 'In een groep',
        notSureYet: 'Weet ik nog niet',
      },
      healthData: {
        button: 'Synchronisatie inschakelen',
        later: 'Later',
        descriptionAndroid:
          'Verbind met Health Connect om uw activiteit, stappen en verbrande calorieën automatisch bij te houden — zo krijgt u nauwkeurige gegevens, meer grip op uw voeding en bereikt u uw doelen sneller',
      },
      healthConditions: {
        title: 'Heeft u een van deze aandoeningen?',
        description: 'Zo ja, laat uw plan aan uw arts zien voordat u begint',
        depression: 'Depressie / angst',
        highBloodPressure: 'Hoge bloeddruk',
        highCholesterol: 'Hoog cholesterol',
        heartDesease: 'Hartziekte',
        other: 'Anders',
        noneOfTheAbove: 'Geen van deze',
      },
      diabetes: {
        title: 'Is er bij u diabetes vastgesteld?',
        type1: 'Type 1',
        type2: 'Type 2',
        preDiabetes: 'Prediabetes',
        no: 'Nee',
      },
      weightLossMedication: {
        title: 'Gebruikt u medicijnen om af te vallen?',
        description: 'Zoals Ozempic, Wegovy of iets vergelijkbaars',
        yes: 'Ja',
        no: 'Nee',
        consideringIt: 'Ik overweeg het',
      },
      eatingDisorder: {
        title: 'Heeft u op dit moment een vastgestelde eetstoornis?',
        description: 'Zoals boulimia, anorexia of iets vergelijkbaars',
        yes: 'Ja',
        no: 'Nee',
      },
      empathy: {
        title: 'Bedankt dat u dit deelt',
        description:
          'Uw lichaam en uw doel bepalen uw plan; laat het ook aan uw arts zien. Dovu helpt u aan gezondere gewoonten, maaltijd voor maaltijd.',
      },
      camera: {
        note: 'Houd het hele bord in beeld',
      },
      logFirstMeal: {
        title: 'Breng uw doel in beweging!\n<green>Log uw eerste maaltijd!</green>',
        description: 'Maak een foto van wat u hierna eet. Dovu doet het telwerk.',
        addFirstMeal: 'Eerste maaltijd toevoegen',
      },
      magicPhotoWaiting: {
        title: 'Een ogenblik geduld',
        settingThingsInMotion: 'Alles in gang zetten',
        adjustingThePlan: 'Het plan aanpassen',
        gettingDovuReadyForYou: 'Dovu voor u klaarzetten',
      },
    },
    mini: {
      intro: {
        title: 'Je bent binnen!\nLaten we nu je plan afronden',
        description: 'We hebben nog een paar gegevens nodig voor je profiel',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Uw camera is nu een voedingstracker',
        },
        longTerm: {
          title: 'Stop met handmatig tellen.\nMaak gewoon een foto van je maaltijd.',
          description:
            'Nooit meer wegen, zoeken of typen — Dovu logt calorieën en macro’s met één foto',
        },
        unhealthyHealthy: {
          title: '“Ongezond” betekent niet altijd meer calorieën',
          description:
            'Dovu laat zien wat er echt in uw eten zit — zodat u kunt blijven eten wat u dacht te moeten laten staan',
        },
        weAreHere: {
          title: 'van de Dovu-gebruikers ligt na zes maanden nog op koers',
          footnote: 'Gebaseerd op een enquête onder Dovu-gebruikers, 2026',
        },
      },
    },
    goalAndFocus: 'Doel & focus',
    bodyData: 'Lichaamsgegevens',
    lifestyle: 'Leefstijl',
    eatingHabits: 'Eetgewoonten',
  },
  gotIt: 'Begrepen',
  custom: 'Aangepast',
  barrierDifficulties: {
    question1: {
      title: 'Wat vindt u het lastigst aan gezond eten?',
      foodCravings: 'Trek in eten',
      lateNightSnacking: '’s Avonds laat snacken',
      unhealthyHabits: 'Ongezonde gewoonten',
      test: 'Probeer het',
    },
    question2: {
      title: 'Wat maakt volhouden voor u het moeilijkst?',
      busySchedule: 'Een drukke agenda',
      tooManyRestrictions: 'Te veel beperkingen',
      lackOfSupport: 'Te weinig steun',
    },
    question3: {
      title: 'Wat is uw grootste uitdaging?',
      lackOfTime: 'Te weinig tijd',
      cravings: 'Trek',
      stayingConsistent: 'Volhouden',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Op welke zoetigheid kunt u het moeilijkst minderen?',
      sodaOrSweetDrinks: 'Frisdrank of andere zoete dranken',
      junkFoodSnacks: 'Ongezonde snacks',
      chocolateAndCandy: 'Chocolade en snoep',
    },
    question2: {
      title: 'Welke gewoonte past het best bij u?',
      saltySnackCravings: 'Trek in zoute snacks',
      lateNightSnacking: '’s Avonds laat snacken',
      eatingWhenStressed: 'Eten bij stress',
    },
    question3: {
      title: 'Wat gebeurt er bij u het vaakst?',
      tendToOvereat: 'Ik eet vaak meer dan ik van plan was',
      portionsGetTooBig: 'Mijn porties zijn vaak groter dan nodig',
      snackTooOften: 'Ik snack te vaak',
    },
    question4: {
      title: 'Hoe vaak drinkt u alcohol?',
      alcoholOften: 'Vaak',
      alcoholSometimes: 'Soms',
      alcoholRarelyOrNever: 'Zelden of nooit',
    },
  },
  eatingOutChallenge: {
    title: 'Wat vindt u het lastigst als u buiten de deur eet?',
    fewHealthy: 'Weinig gezonde keuzes',
    nothingFine: 'Niets, gaat prima',
    notKnowingCalories: 'De calorieën niet kennen',
    portionsTooBig: 'Te grote porties',
  },
  calorieGuessing: {
    title: 'Hoe makkelijk kunt u de calorieën van een maaltijd schatten?',
    haveNoIdea: 'Ik heb geen idee',
    easy: 'Makkelijk',
    moreOrLess: 'Ongeveer',
    hard: 'Moeilijk',
  },
  orderingStyle: {
    title: 'Hoe kiest u als u eten bestelt?',
    balance: 'Ik let op smaak én gezondheid',
    healthiestOption: 'Ik neem het gezondste',
    goForTaste: 'Ik ga voor de smaak',
    dependsOnMood: 'Het hangt van mijn stemming af',
  },
  alcoholRegularity: {
    title: 'Hoe vaak drinkt u alcohol?',
    moreThanOnce: 'Vaker dan één keer per week',
    fewAMonth: 'Een paar keer per maand',
    fewAYear: 'Een paar keer per jaar',
    doNotRemember: 'Ik weet niet meer wanneer het laatst was',
  },
  alcoholAmount: {
    title: 'Als u drinkt, hoeveel is dat dan meestal?',
    oneDrink: 'Eén drankje',
    twoToThree: 'Twee of drie',
    more: 'Meer dan dat',
    doNotDrink: 'Ik drink geen alcohol',
  },
  alcoholInsight: {
    title: 'Drankjes tellen dubbel',
    subtitle:
      'Alcohol levert zelf calorieën en maakt ook de maaltijd eromheen groter. Beide ziet u makkelijk over het hoofd.',
    note: 'Bron: Kwok et al., British Journal of Nutrition (2019)',
  },
};
