export const onboardingTexts = {
  onboarding: {
    next: 'Tovább',
    skip: 'Átugrás',
    pagesUpdated: {
      intro: {
        title: 'Dovu tápanyagkövető',
        description:
          'Fotózd le az ételed, és kalóriákkal, makrókkal együtt azonnal a naplóba kerül.',
        subDescription: 'Semmit sem kell beírni!',
        thatGood: 'Remek!',
        alreadyHaveAccount: 'Van már fiókod?',
        signIn: 'Bejelentkezés',
      },
      gender: {
        title: 'Válassza ki a nemét',
        description: 'Így pontosabban megbecsülhetjük a kalóriaszükségletét',
        male: 'Férfi',
        female: 'Nő',
        preferNotToAnswer: 'Inkább nem válaszolok',
      },
      activityLevel: {
        title: 'Mennyire aktív egy átlagos napja?',
        description: 'Ez segít megbecsülni, mennyi kalóriát éget el a teste naponta',
        sedentary: {
          title: 'Többnyire ülök',
          description: 'Íróasztali munka, kevés mozgás',
        },
        lowActive: {
          title: 'Könnyű mozgás',
          description: 'Némi séta, ügyintézés, házimunka',
        },
        active: {
          title: 'Aktív',
          description: 'A nap nagy részében talpon',
        },
        veryActive: {
          title: 'Nagyon aktív',
          description: 'Fizikai munka vagy kemény napi edzés',
        },
      },
      before: {
        title: 'Számolt már valaha kalóriát?',
        tried: 'Már próbáltam',
        never: 'Soha',
        stillDoing: 'Most is csinálom',
      },
      goal: {
        title: 'Mi a fő célja?',
        loseWeight: 'Fogyás',
        maintainCurrentWeight: 'Súlytartás',
        gainWeight: 'Súlynövelés',
      },
      motivation: {
        title: 'Mit szeretne elérni?',
        lookBetter: 'Jobban kinézni',
        feelMoreConfident: 'Magabiztosabbnak lenni',
        improveOverallHealth: 'Egészségesebbnek lenni',
        haveMoreEnergy: 'Energikusabbnak lenni',
        reduceStress: 'Csökkenteni a stresszt',
        supportMyImmuneHealth: 'Erősíteni az immunrendszerem',
        improveFocusAndClarity: 'Jobban összpontosítani',
        detoxAndReset: 'Méregteleníteni és újrakezdeni',
        prepareForSpecialEvent: 'Felkészülni egy különleges alkalomra',
      },
      weAreHere: {
        title: 'Ön számíthat ránk!',
        soundsGreat: 'Jól hangzik',
        description:
          'Lesznek könnyű és lesznek nehéz napok. Mi végig Ön mellett állunk, egészen a céljáig.',
      },
      longTerm: {
        title: 'A Dovu hatása hosszú távú',
        subDescription: 'A Dovu felhasználóinak 80%-a 6 hónap után is megtartja az eredményeit',
      },
      birthday: {
        title: 'Melyik évben született?',
        description: 'Az életkora segít, hogy egyedi böjttervet állítsunk össze Önnek',
      },
      units: {
        title: 'Milyen mértékegységeket használ?',
        description: 'A kiválasztott mértékegységrendszer az app minden adatára érvényes lesz',
        metric: 'Metrikus (m, kg, ml)',
        imperial: 'Angolszász (ft, lb, fl oz)',
      },
      height: {
        title: 'Milyen magas?',
        description: 'Hozzávetőleges érték is elég',
      },
      weight: {
        title: 'Mennyi a súlya?',
        description: 'Hozzávetőleges érték is elég',
      },
      targetWeight: {
        title: 'Adja meg a célsúlyát',
        description: 'Így könnyebben követheti a haladását',
      },
      greatGoal: {
        titles: {
          loseWeight:
            '<highlight>{{value}}</highlight> fogyás reális cél — és könnyebb, mint gondolná',
          gainWeight:
            '<highlight>{{value}}</highlight> súlygyarapodás reális cél — és könnyebb, mint gondolná',
          maintainCurrentWeight:
            '<highlight>{{value}}</highlight> megtartása könnyebb, mint gondolná',
        },
        description: 'A felhasználók 92%-a szerint a Dovu látható és tartós eredményt hoz',
        imReadyToStart: 'Készen állok',
      },
      workouts: {
        title: 'Milyen gyakran edz?',
        description: 'Így pontosabban kiszámíthatjuk a napi kalóriaszükségletét',
        regularly: {
          title: 'Rendszeresen',
          description: 'Heti 3–5 alkalommal vagy többször',
        },
        sometimes: {
          title: 'Néha',
          description: 'Heti 1–2 alkalommal',
        },
        rarelyOrNever: {
          title: 'Ritkán vagy soha',
          description: 'Hetente egyszer sem',
        },
      },
      speed: {
        titles: {
          default: 'Milyen gyorsan szeretné elérni a célját?',
          maintainCurrentWeight: 'A súlya természetes módon is ingadozhat',
        },
        sliderTitles: {
          loseWeight: 'Heti fogyás üteme',
          gainWeight: 'Heti gyarapodás üteme',
        },
        slow: 'Lassú',
        recommended: 'Ajánlott',
        optimal: 'Optimális',
        fast: 'Gyors',
        dangerous: 'Veszélyes',
        notes: {
          loseWeight:
            'A heti {{value}} fogyás a legtöbb ember számára biztonságos és fenntartható ütem',
          gainWeight:
            'A gyors súlynövelés ({{value}}/hét) hamarabb hoz eredményt, de több zsír is lerakódhat',
          maintainCurrentWeight:
            'A hét során {{value}} eltérés is lehet. Egészséges embernél ez normális, és nem jelenti azt, hogy zsír rakódna le vagy tűnne el',
        },
      },
      addCalories: {
        title: 'Módosítsuk a kalóriakeretét, amikor edz?',
        description: 'Így az aktív napokon sem eszik túl keveset',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Útmutatással eredményesebb a fogyás, mint egyedül',
          gainWeight: 'Útmutatással eredményesebb a súlynövelés, mint egyedül',
          maintainCurrentWeight:
            'Útmutatással kétszer olyan könnyű megtartani a súlyt, mint egyedül',
        },
        description: 'Felhasználóink szerint az app segített nekik a tartós fogyásban.',
        note: 'A Dovu segít követni a tervet, és kitartani mellette',
        goingSoloDesc: 'Egyedül',
        withDovuDesc: 'Dovu-val',
      },
      trackNutrition: {
        title: 'Mennyire szeretnél következetes lenni?',
        description: 'Rövid sorozatokból is erős szokás lehet',
        days50: {
          title: '50 nap egymás után',
          description: 'Lenyűgöző',
        },
        days30: {
          title: '30 nap egymás után',
          description: 'Hihetetlen',
        },
        days14: {
          title: '14 nap egymás után',
          descriptionUpd: 'Nagyszerű',
        },
        days7: {
          title: '7 nap egymás után',
          description: 'Jó',
        },
      },
      habit: {
        title: 'Következetességből lesz a szokás',
        description:
          'Válassz egy időpontot a naplózásra, és tartsd magad hozzá minden nap. Hamarosan olyan természetes lesz, mint a fogmosás.',
        gotIt: 'Értem!',
      },
      trackMeals: {
        title: 'Hogyan tervezed naplózni az étkezéseidet?',
        everyMeal: {
          title: 'Minden étkezést',
          description: 'A nasit és az italokat is beírom',
        },
        onlyMainMeals: {
          title: 'Csak a főétkezéseket',
          description: 'A reggelit, az ebédet és a vacsorát írom be',
        },
        whenIRemember: {
          title: 'Amikor eszembe jut',
          description: 'Jól jön majd egy-két emlékeztető',
        },
        occasionally: {
          title: 'Alkalmanként',
          description: 'Csak néha ránézek, hol tartok',
        },
      },
      ultimateChoice: {
        title: 'A Dovu AI-t több mint <highlight>200 MILLIÓ</highlight> ételnapló segíti',
        description:
          'A valódi felhasználói naplóknak köszönhetően a kalóriabecslés 92%-os pontosságú',
      },
      badEatingHabits: {
        title: 'Melyik szokásodon szeretnél javítani?',
        iLoveChocolateAndCandy: 'Imádom a csokit és az édességet',
        sodaIsMyBestFriend: 'Az üdítő a legjobb barátom',
        iConsumeALotOfSaltyFood: 'Sok sós ételt eszem',
        imAMidnightSnacker: 'Éjfélkor is nassolok',
        junkFoodIsMyGuiltyPleasure: 'A junk food a bűnös élvezetem',
        iEatWheneverIFeelBad: 'Ha rossz kedvem van, eszem',
        iTendToOvereat: 'Gyakran túleszem magam',
        iWantsSayNoToADrink: 'Nem tudok nemet mondani egy italra',
        noneOfTheAbove: 'Egyik sem',
      },
      dietType: {
        title: 'Milyen étrendet követsz?',
        description: 'Ez alapján állítjuk be a személyes terved',
        balanced: {
          title: 'Kiegyensúlyozott',
          description: 'Mindenből egy kicsi, semmi sem tilos',
        },
        lowCarb: {
          title: 'Alacsony szénhidráttartalmú',
          description: 'Kevesebb kenyér, tészta és cukor',
        },
        keto: {
          title: 'Keto',
          description: 'Alig szénhidrát, sok zsír',
        },
        highProtein: {
          title: 'Magas fehérjetartalmú',
          description: 'Több hús, hal, tojás és bab',
        },
        lowFat: {
          title: 'Alacsony zsírtartalmú',
          description: 'Sovány ételek, kevés olaj és vaj',
        },
        vegetarian: {
          title: 'Vegetáriánus',
          description: 'Hús- és halételek nélkül',
        },
        balancedDescription: 'Könnyű tartani otthon és étteremben is',
        lowCarbDescription: 'Egyenletes energia, kevesebb édesség és keményítő',
        ketoDescription: 'Szigorú terv annak, akinek nem hiányzik a kenyér',
        highProteinDescription: 'Tovább laktat, izomépítő és -megtartó',
        lowFatDescription: 'Könnyebb ételek, nagyobb adagok',
      },
      dietaryRestriction: {
        title: 'Van étrendi megkötésed, amelyről tudnunk kell?',
        lactoseFree: 'Laktózmentes',
        sugarFree: 'Cukormentes',
        glutenFree: 'Gluténmentes',
        nutFree: 'Diófélék és földimogyoró nélkül',
        none: 'Nincs',
      },
      clock: {
        title: 'Nemcsak az számít, mikor eszünk, hanem az is, hogyan',
        description: 'Ha rendszeresen eszel, éhesen ülsz asztalhoz, nem kiéhezve.',
        gotIt: 'Értem!',
      },
      countMeals: {
        title: 'Hányszor eszel naponta?',
      },
      fasting: {
        title: 'Próbáltad már az időszakos böjtöt?',
        yeahIMDoingItNow: 'Igen, most is csinálom',
        yeahTriedItButNotAnymore: 'Igen, próbáltam, de már nem csinálom',
        noButSoundsCool: 'Nem, de jól hangzik',
        nopeNoIdeaWhatThatIs: 'Nem, fogalmam sincs, mi az',
        nopeAndIMNotInterested: 'Nem, és nem is érdekel',
      },
      mealRouting: {
        title: 'Mikor van általában az első és az utolsó étkezésed?',
        firstMeal: 'Első étkezés',
        lastMeal: 'Utolsó étkezés',
      },
      where: {
        title: 'Szoktál házon kívül enni?',
        onlyAtHome: 'Csak otthon',
        sometimes: 'Néha',
        often: 'Gyakran',
      },
      notification: {
        title: 'Érd el a célod gyorsabban és könnyebben 🚀',
        allowNotifications: 'Értesítések engedélyezése',
        description:
          'Étkezéskor egy kis emlékeztető is elég, hogy ne maradjon ki a naplózás. Kapcsold be, és szólunk.',
      },
      magic: {
        title: 'A programod összeállítása',
        customizingHealthPlan: 'Egészségterv személyre szabása',
        applyingBmrFormula: 'BMR-képlet alkalmazása',
        estimatingYourMetabolicAge: 'Anyagcsere-életkor becslése',
        finalizingResults: 'Eredmények véglegesítése',
      },
      personalPlan: {
        title: 'Gratulálunk!',
        description: 'Kész a személyes egészségterved!',
        youCanReach: 'Ezt érheted el',
        reachDate: '{{value}} {{date}}-ig!',
        kcalDay: 'kcal/nap',
        carbsPercent: 'Szénhidrát ({{value}}%)',
        proteinPercent: 'Fehérje ({{value}}%)',
        fatPercent: 'Zsír ({{value}}%)',
        youCanEditThisAnytime: 'Ezt bármikor módosíthatod',
        howToReachYourGoals: 'Így érheted el a céljaidat',
        howToKeepYourWeight: 'Így tarthatod meg a súlyodat',
        youSeePositiveEffects: 'Hamarosan az egészségeden is érezni fogod',
        letsGetStarted: 'Kezdjük el!',
        trackYourFood: 'Kövesd, mit eszel — legyen belőle szokás',
        followYourDailyCalorieRecommendation: 'Tartsd magad a napi kalóriaajánláshoz',
        balanceYourCarbs: 'Tartsd egyensúlyban a szénhidrátot, a fehérjét és a zsírt',
        reducedRiskOfDiabetes:
          'A jó étrend és a több mozgás csökkentheti a 2-es típusú cukorbetegség kockázatát',
      },
      cheatMeal: {
        title: 'Szeretnél hétvégén kicsit többet enni?',
        description:
          'Néha egy hétvégi „csaló” étkezés megkönnyíti, hogy tartsd a céljaidat. De ez csak egy ötlet <bold>— a te terved, a te szabályaid!</bold>',
        saturdaysSundays: 'Igen, szombaton és vasárnap',
        fridaysSaturdaysSundays: 'Igen, pénteken, szombaton és vasárnap',
        fridaysSaturdays: 'Igen, pénteken és szombaton',
        noIdRatherNot: 'Nem, inkább nem',
        notSureMaybe: 'Nem tudom, talán',
      },
      weekdays: {
        title: 'Semmi gond — segítünk, hogy ne térj le az útról!',
        description:
          'Hétvégén magasabb lesz a kalóriacélod, ha a terved engedi, szóval élvezd a szabadidőd! A fogyás így tovább tart.',
        keepingDescription:
          'Ha a terved engedi, hétvégén magasabb, a többi napon kicsit alacsonyabb lesz a kalóriacélod. Élvezd a szabadidőd!',
        gainingDescription: 'Hétvégén magasabb lesz a kalóriacélod, szóval élvezd a szabadidőd!',
        cool: 'Szuper',
        weekendCalorieGoals: 'Hétvégi kalóriacélok',
      },
      review: {
        title: 'Örülnénk az értékelésednek',
        appRatingBadge: {
          title: 'Összesített értékelés az áruházban',
          description: '100k+ appértékelés',
        },
        subtitle: 'A Dovu olyanoknak készült, mint te',
        description: 'Több mint 3 000 000 felhasználó bízik bennünk',
        textOne:
          'Régen három nap után feladtam minden étkezési naplót. A Dovu-val csak készítek egy fotót 📸 és már be is került az ebédem! Nincs mérleg, nincs keresgélés. Teljesen rákattantam!',
        textTwo:
          'A Dovu fotós naplója még a nagymamám pörköltjével is boldogul! Néha kijavítok egy hozzávalót, és ennyi. Már az egész családom használja.',
        textThree:
          'Lefotózom a tányért az első falat előtt — ennyi az egész! A Dovu pár másodperc alatt végez. Végre tudom, mit eszem.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Milyen gyakran evett rostban gazdag ételt a múlt héten?',
        everyDay: 'Minden nap',
        aFewTimes: 'Néhányszor',
        rarely: 'Ritkán',
        hardToRemember: 'Nem emlékszem',
      },
      energyDipsFrequency: {
        title: 'Gyakran érzi, hogy elfogy az energiája?',
        daily: 'Naponta',
        fewTimesWeek: 'Hetente néhányszor',
        rarely: 'Ritkán',
        notSure: 'Nem tudom',
      },
      wakeRested: {
        title: 'Kipihenten ébred?',
        almostAlways: 'Szinte mindig',
        often: 'Gyakran',
        sometimes: 'Néha',
        rarely: 'Ritkán',
        never: 'Soha',
      },
      dietAffectsSleep: {
        title: 'Hatással van az étrendje az alvására?',
        yes: 'Igen',
        sometimes: 'Néha',
        no: 'Nem',
        dontKnow: 'Nem tudom',
      },
      goalApproach: {
        title: 'Hogyan szeretné elérni a célját?',
        onMyOwn: 'Egyedül',
        withPartner: 'Egy társsal',
        inGroup: 'Csoportban',
        notSureYet: 'Még nem tudom',
      },
      healthData: {
        button: 'Szinkronizálás bekapcsolása',
        later: 'Később',
        descriptionAndroid:
          'Csatlakoztassa a Health Connectet, és magától bekerül az aktivitása, a lépésszáma és az elégetett kalóriája — így pontos adatokat kap, könnyebben tartja az étrendjét, és hamarabb eléri a céljait',
      },
      healthConditions: {
        title: 'Érinti Önt az alábbiak közül valamelyik?',
        description: 'Ha igen, mutassa meg a tervét az orvosának, mielőtt elkezdi',
        depression: 'Depresszió / szorongás',
        highBloodPressure: 'Magas vérnyomás',
        highCholesterol: 'Magas koleszterinszint',
        heartDesease: 'Szívbetegség',
        other: 'Egyéb',
        noneOfTheAbove: 'Egyik sem',
      },
      diabetes: {
        title: 'Diagnosztizáltak Önnél cukorbetegséget?',
        type1: '1-es típusú',
        type2: '2-es típusú',
        preDiabetes: 'Prediabétesz',
        no: 'Nem',
      },
      weightLossMedication: {
        title: 'Szed testsúlycsökkentő gyógyszert?',
        description: 'Pl. Ozempic, Wegovy vagy hasonló',
        yes: 'Igen',
        no: 'Nem',
        consideringIt: 'Gondolkodom rajta',
      },
      eatingDisorder: {
        title: 'Van jelenleg diagnosztizált evészavara?',
        description: 'Ide tartozik a bulimia, az anorexia és hasonlók',
        yes: 'Igen',
        no: 'Nem',
      },
      empathy: {
        title: 'Köszönjük, hogy megosztottad velünk',
        description:
          'A tervedet a tested és a célod határozza meg; mutasd meg az orvosodnak is. A Dovu segít egészségesebb szokásokat kialakítani – étkezésről étkezésre.',
      },
      camera: {
        note: 'Az egész tányér férjen bele a keretbe',
      },
      logFirstMeal: {
        title: 'Indulj el a célod felé!\n<green>Naplózd az első étkezésed!</green>',
        description: 'Fotózd le, amit legközelebb eszel. A számolást a Dovu elvégzi.',
        addFirstMeal: 'Első étkezés hozzáadása',
      },
      magicPhotoWaiting: {
        title: 'Egy pillanat türelmet',
        settingThingsInMotion: 'Előkészületek indítása',
        adjustingThePlan: 'A terv igazítása',
        gettingDovuReadyForYou: 'Előkészítjük neked a Dovu-t',
      },
    },
    mini: {
      intro: {
        title: 'Beléptél!\nMost fejezzük be a terved',
        description: 'Már csak néhány adat kell a profilodhoz',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'A kamerád mostantól tápanyagkövető',
        },
        longTerm: {
          title: 'Felejtsd el a számolgatást.\nCsak fotózd le az ételed.',
          description:
            'Nincs több mérés, keresés vagy gépelés — a Dovu egyetlen fotóból naplózza a kalóriákat és a makrókat',
        },
        unhealthyHealthy: {
          title: 'Az „egészségtelen” nem mindig jelent több kalóriát',
          description:
            'A Dovu megmutatja, mi van valójában az ételedben — így tovább eheted, amiről azt hitted, le kell mondanod',
        },
        weAreHere: {
          title: 'a Dovu felhasználóinak ekkora része hat hónap után is kitart',
          footnote: 'Dovu-felhasználók körében végzett felmérés alapján, 2026',
        },
      },
    },
    goalAndFocus: 'Cél és fókusz',
    bodyData: 'Testi adatok',
    lifestyle: 'Életmód',
    eatingHabits: 'Étkezési szokások',
  },
  gotIt: 'Értem',
  custom: 'Egyéni',
  barrierDifficulties: {
    question1: {
      title: 'Mi a legnehezebb Önnek az egészséges étkezésben?',
      foodCravings: 'Sóvárgás',
      lateNightSnacking: 'Késő esti nassolás',
      unhealthyHabits: 'Egészségtelen szokások',
      test: 'Próbáld ki',
    },
    question2: {
      title: 'Mi nehezíti meg leginkább, hogy következetes maradjon?',
      busySchedule: 'Zsúfolt napok',
      tooManyRestrictions: 'Túl sok tiltás',
      lackOfSupport: 'Kevés támogatás',
    },
    question3: {
      title: 'Mi a legnagyobb kihívása?',
      lackOfTime: 'Kevés idő',
      cravings: 'Sóvárgás',
      stayingConsistent: 'Kitartás',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Melyik édességről a legnehezebb lemondania?',
      sodaOrSweetDrinks: 'Üdítő vagy cukros italok',
      junkFoodSnacks: 'Egészségtelen nassolnivalók',
      chocolateAndCandy: 'Csoki és cukorka',
    },
    question2: {
      title: 'Melyik szokás illik Önre leginkább?',
      saltySnackCravings: 'Sós nasi megkívánása',
      lateNightSnacking: 'Késő esti nassolás',
      eatingWhenStressed: 'Stresszevés',
    },
    question3: {
      title: 'Mi fordul elő Önnel a leggyakrabban?',
      tendToOvereat: 'Gyakran többet eszem, mint szeretnék',
      portionsGetTooBig: 'Gyakran nagyobbat szedek, mint kellene',
      snackTooOften: 'Túl gyakran nassolok',
    },
    question4: {
      title: 'Milyen gyakran iszik alkoholt?',
      alcoholOften: 'Gyakran',
      alcoholSometimes: 'Néha',
      alcoholRarelyOrNever: 'Ritkán vagy soha',
    },
  },
  eatingOutChallenge: {
    title: 'Mi a legnehezebb, amikor házon kívül eszel?',
    fewHealthy: 'Kevés az egészséges étel',
    nothingFine: 'Semmi, minden rendben',
    notKnowingCalories: 'Nem tudom, hány kalória',
    portionsTooBig: 'Túl nagyok az adagok',
  },
  calorieGuessing: {
    title: 'Mennyire könnyű megtippelned egy étel kalóriáit?',
    haveNoIdea: 'Fogalmam sincs',
    easy: 'Könnyű',
    moreOrLess: 'Többé-kevésbé',
    hard: 'Nehéz',
  },
  orderingStyle: {
    title: 'Hogyan választasz, amikor ételt rendelsz?',
    balance: 'Az ízt és az egészséget is nézem',
    healthiestOption: 'A legegészségesebbet választom',
    goForTaste: 'Az íze alapján döntök',
    dependsOnMood: 'A hangulatomtól függ',
  },
  alcoholRegularity: {
    title: 'Milyen gyakran iszik alkoholt?',
    moreThanOnce: 'Hetente többször',
    fewAMonth: 'Havonta néhányszor',
    fewAYear: 'Évente néhányszor',
    doNotRemember: 'Nem emlékszem, mikor utoljára',
  },
  alcoholAmount: {
    title: 'Ha iszik, általában mennyit?',
    oneDrink: 'Csak egy italt',
    twoToThree: 'Kettőt vagy hármat',
    more: 'Ennél többet',
    doNotDrink: 'Nem iszom alkoholt',
  },
  alcoholInsight: {
    title: 'Az italok „kétszer” számítanak',
    subtitle:
      'Az alkoholban is van kalória, és a mellé evett ételben is. Mindkettő könnyen elkerüli a figyelmet.',
    note: 'Forrás: Kwok és mtsai., British Journal of Nutrition (2019)',
  },
};
