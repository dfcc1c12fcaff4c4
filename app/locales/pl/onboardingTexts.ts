export const onboardingTexts = {
  onboarding: {
    next: 'Dalej',
    skip: 'Pomiń',
    pagesUpdated: {
      intro: {
        title: 'Dziennik żywienia Dovu',
        description:
          'Zrób zdjęcie posiłku, a od razu zapiszesz jedzenie i sprawdzisz kalorie i makro.',
        subDescription: 'Bez ręcznego wpisywania!',
        thatGood: 'Super!',
        alreadyHaveAccount: 'Masz już konto?',
        signIn: 'Zaloguj się',
      },
      gender: {
        title: 'Wybierz swoją płeć',
        description: 'Dzięki temu dokładniej oszacujemy zapotrzebowanie na kalorie',
        male: 'Mężczyzna',
        female: 'Kobieta',
        preferNotToAnswer: 'Wolę nie odpowiadać',
      },
      activityLevel: {
        title: 'Jak aktywny jest Twój typowy dzień?',
        description: 'To pomaga oszacować, ile kalorii Twój organizm spala dziennie',
        sedentary: {
          title: 'Głównie siedząco',
          description: 'Praca przy biurku, mało ruchu',
        },
        lowActive: {
          title: 'Trochę ruchu',
          description: 'Spacery, zakupy, prace domowe',
        },
        active: {
          title: 'Aktywnie',
          description: 'Przez większość dnia na nogach',
        },
        veryActive: {
          title: 'Bardzo aktywnie',
          description: 'Praca fizyczna lub codzienny ciężki trening',
        },
      },
      before: {
        title: 'Czy kiedykolwiek śledziłeś/aś kalorie?',
        tried: 'Próbowałem/am już kiedyś',
        never: 'Nigdy',
        stillDoing: 'Robię to teraz',
      },
      goal: {
        title: 'Jaki jest Twój główny cel?',
        loseWeight: 'Schudnąć',
        maintainCurrentWeight: 'Utrzymać wagę',
        gainWeight: 'Przytyć',
      },
      motivation: {
        title: 'Co chcesz poprawić?',
        lookBetter: 'Lepiej wyglądać',
        feelMoreConfident: 'Czuć się pewniej',
        improveOverallHealth: 'Poprawić ogólne zdrowie',
        haveMoreEnergy: 'Mieć więcej energii',
        reduceStress: 'Zmniejszyć stres',
        supportMyImmuneHealth: 'Wesprzeć odporność',
        improveFocusAndClarity: 'Poprawić skupienie i jasność umysłu',
        detoxAndReset: 'Oczyścić się i zacząć od nowa',
        prepareForSpecialEvent: 'Przygotować się na ważną okazję',
      },
      weAreHere: {
        title: 'Jesteśmy z Tobą!',
        soundsGreat: 'Świetnie',
        description:
          'Jedne dni będą łatwe, inne trudniejsze. Będziemy z Tobą w każdy z nich, aż do celu.',
      },
      longTerm: {
        title: 'Dovu daje efekty na długo',
        subDescription: '80% użytkowników Dovu utrzymuje stałe postępy nawet po 6 miesiącach',
      },
      birthday: {
        title: 'W którym roku się urodziłeś/aś?',
        description: 'Twój wiek pomoże nam ułożyć plan postu tylko dla Ciebie',
      },
      units: {
        title: 'Jakich jednostek używasz?',
        description: 'Wybrany system miar będzie stosowany do wszystkich pomiarów w aplikacji',
        metric: 'Metryczne (m, kg, ml)',
        imperial: 'Imperialne (ft, lb, fl oz)',
      },
      height: {
        title: 'Ile masz wzrostu?',
        description: 'Wystarczy w przybliżeniu',
      },
      weight: {
        title: 'Ile ważysz?',
        description: 'Wystarczy w przybliżeniu',
      },
      targetWeight: {
        title: 'Podaj wagę docelową',
        description: 'Dzięki temu łatwiej będzie śledzić Twoje postępy',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Utrata <highlight>{{value}}</highlight> to realistyczny cel — i łatwiejszy, niż myślisz',
          gainWeight:
            'Przybranie <highlight>{{value}}</highlight> to realistyczny cel — i łatwiejszy, niż myślisz',
          maintainCurrentWeight:
            'Utrzymanie <highlight>{{value}}</highlight> jest łatwiejsze, niż myślisz',
        },
        description: '92% użytkowników mówi, że z Dovu widać postępy, a efekty są trwałe',
        imReadyToStart: 'Zaczynam',
      },
      workouts: {
        title: 'Jak często trenujesz?',
        description: 'To pomaga dokładniej obliczyć Twoje dzienne zapotrzebowanie na kalorie',
        regularly: {
          title: 'Regularnie',
          description: '3–5 razy w tygodniu lub częściej',
        },
        sometimes: {
          title: 'Czasami',
          description: '1–2 razy w tygodniu',
        },
        rarelyOrNever: {
          title: 'Rzadko lub nigdy',
          description: 'Rzadziej niż raz w tygodniu',
        },
      },
      speed: {
        titles: {
          default: 'Jak szybko chcesz osiągnąć swój cel?',
          maintainCurrentWeight: 'Twoja waga może się naturalnie wahać',
        },
        sliderTitles: {
          loseWeight: 'Tempo utraty wagi na tydzień',
          gainWeight: 'Tempo przyrostu masy na tydzień',
        },
        slow: 'Powoli',
        recommended: 'Zalecane',
        optimal: 'Optymalnie',
        fast: 'Szybko',
        dangerous: 'Ryzykownie',
        notes: {
          loseWeight:
            'Utrata {{value}} na tydzień to dla większości osób tempo bezpieczne i możliwe do utrzymania',
          gainWeight:
            'Szybki przyrost wagi ({{value}}/tydzień) może przyspieszyć efekty, ale też zwiększyć ilość tkanki tłuszczowej',
          maintainCurrentWeight:
            'W ciągu tygodnia może się zmieniać o {{value}}. U zdrowych osób to normalne i nie oznacza, że przybywa Ci lub ubywa tłuszczu',
        },
      },
      addCalories: {
        title: 'Czy mamy dostosowywać kalorie, gdy ćwiczysz?',
        description: 'Dzięki temu w aktywne dni nie zjesz za mało',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Ze wsparciem ludzie chudną więcej niż samodzielnie',
          gainWeight: 'Ze wsparciem ludzie przybierają na wadze więcej niż samodzielnie',
          maintainCurrentWeight:
            'Ze wsparciem ludziom dwa razy łatwiej utrzymać wagę niż samodzielnie',
        },
        description:
          'Nasi użytkownicy mówią, że aplikacja pomogła im trwale osiągnąć wagę docelową.',
        note: 'Dovu pomaga realizować plan i w nim wytrwać',
        goingSoloDesc: 'Na własną rękę',
        withDovuDesc: 'Z Dovu',
      },
      trackNutrition: {
        title: 'Ile dni z rzędu chcesz wytrwać?',
        description: 'Nawet krótkie passy budują silne nawyki',
        days50: {
          title: '50 dni z rzędu',
          description: 'Rewelacyjnie',
        },
        days30: {
          title: '30 dni z rzędu',
          description: 'Niesamowicie',
        },
        days14: {
          title: '14 dni z rzędu',
          descriptionUpd: 'Świetnie',
        },
        days7: {
          title: '7 dni z rzędu',
          description: 'Dobrze',
        },
      },
      habit: {
        title: 'Regularność tworzy nawyk',
        description:
          'Wybierz porę na zapisywanie i trzymaj się jej codziennie. Wkrótce stanie się to tak zwyczajne jak mycie zębów.',
        gotIt: 'Rozumiem!',
      },
      trackMeals: {
        title: 'Jak chcesz zapisywać posiłki?',
        everyMeal: {
          title: 'Każdy posiłek',
          description: 'Razem z przekąskami i napojami',
        },
        onlyMainMeals: {
          title: 'Tylko główne posiłki',
          description: 'Śniadanie, obiad i kolacja',
        },
        whenIRemember: {
          title: 'Gdy sobie przypomnę',
          description: 'Pomoże jedno czy dwa przypomnienia',
        },
        occasionally: {
          title: 'Od czasu do czasu',
          description: 'Tylko żeby czasem sprawdzić',
        },
      },
      ultimateChoice: {
        title: 'Ponad <highlight>200 MILIONÓW</highlight> wpisów żywieniowych napędza AI Dovu',
        description:
          'Dzięki prawdziwym wpisom użytkowników Dovu szacuje kalorie z dokładnością 92%',
      },
      badEatingHabits: {
        title: 'Które nawyki chcesz poprawić?',
        iLoveChocolateAndCandy: 'Uwielbiam czekoladę i słodycze',
        sodaIsMyBestFriend: 'Słodkie napoje to moi najlepsi przyjaciele',
        iConsumeALotOfSaltyFood: 'Jem dużo słonych rzeczy',
        imAMidnightSnacker: 'Podjadam w nocy',
        junkFoodIsMyGuiltyPleasure: 'Fast food to moja słabość',
        iEatWheneverIFeelBad: 'Jem, gdy mam zły nastrój',
        iTendToOvereat: 'Zdarza mi się przejadać',
        iWantsSayNoToADrink: 'Nie umiem odmówić drinka',
        noneOfTheAbove: 'Żadne z powyższych',
      },
      dietType: {
        title: 'Jaki jest Twój rodzaj diety?',
        description: 'Na tej podstawie dopasujemy Twój plan',
        balanced: {
          title: 'Zrównoważona',
          description: 'Wszystkiego po trochu, bez zakazów',
        },
        lowCarb: {
          title: 'Niskowęglowodanowa',
          description: 'Mniej pieczywa, makaronu i cukru',
        },
        keto: {
          title: 'Keto',
          description: 'Prawie bez węglowodanów, dużo tłuszczu',
        },
        highProtein: {
          title: 'Wysokobiałkowa',
          description: 'Więcej mięsa, ryb, jajek i fasoli',
        },
        lowFat: {
          title: 'Niskotłuszczowa',
          description: 'Chude produkty, mało oleju i masła',
        },
        vegetarian: {
          title: 'Wegetariańska',
          description: 'Bez mięsa i ryb',
        },
        balancedDescription: 'Łatwa na co dzień, w domu i na mieście',
        lowCarbDescription: 'Stała energia, mniej słodyczy i skrobi',
        ketoDescription: 'Ścisły plan dla osób, którym nie brakuje chleba',
        highProteinDescription: 'Syci na dłużej i wspiera mięśnie',
        lowFatDescription: 'Lżejsze posiłki, większe porcje',
      },
      dietaryRestriction: {
        title: 'Czy masz ograniczenia żywieniowe, o których powinniśmy wiedzieć?',
        lactoseFree: 'Bez laktozy',
        sugarFree: 'Bez cukru',
        glutenFree: 'Bez glutenu',
        nutFree: 'Bez orzechów i orzeszków ziemnych',
        none: 'Brak',
      },
      clock: {
        title: 'To, jak jemy, jest tak samo ważne jak to, kiedy jemy',
        description:
          'Przy stałych porach posiłków siadasz do stołu z apetytem, a nie z wilczym głodem.',
        gotIt: 'Rozumiem!',
      },
      countMeals: {
        title: 'Ile posiłków jesz dziennie?',
      },
      fasting: {
        title: 'Czy próbowałeś/aś postu przerywanego?',
        yeahIMDoingItNow: 'Tak, właśnie go stosuję',
        yeahTriedItButNotAnymore: 'Tak, próbowałem/am, ale już nie',
        noButSoundsCool: 'Nie, ale brzmi ciekawie',
        nopeNoIdeaWhatThatIs: 'Nie, nie mam pojęcia, co to jest',
        nopeAndIMNotInterested: 'Nie i nie interesuje mnie to',
      },
      mealRouting: {
        title: 'O której zwykle jesz pierwszy i ostatni posiłek dnia?',
        firstMeal: 'Pierwszy posiłek',
        lastMeal: 'Ostatni posiłek',
      },
      where: {
        title: 'Czy jadasz na mieście?',
        onlyAtHome: 'Tylko w domu',
        sometimes: 'Czasami',
        often: 'Często',
      },
      notification: {
        title: 'Osiągnij cel szybciej i łatwiej 🚀',
        allowNotifications: 'Zezwól na powiadomienia',
        description:
          'Krótkie przypomnienie w porze posiłku wystarczy, by nie przerwać zapisów. Włącz przypomnienia, a się odezwiemy.',
      },
      magic: {
        title: 'Dopasowujemy Twój program',
        customizingHealthPlan: 'Dostosowywanie planu zdrowia',
        applyingBmrFormula: 'Obliczanie BMR',
        estimatingYourMetabolicAge: 'Szacowanie wieku metabolicznego',
        finalizingResults: 'Przygotowywanie wyników',
      },
      personalPlan: {
        title: 'Gratulacje!',
        description: 'Twój osobisty plan zdrowia jest gotowy!',
        youCanReach: 'Możesz osiągnąć',
        reachDate: '{{value}} do {{date}}!',
        kcalDay: 'kcal / dzień',
        carbsPercent: 'Węglowodany ({{value}}%)',
        proteinPercent: 'Białko ({{value}}%)',
        fatPercent: 'Tłuszcz ({{value}}%)',
        youCanEditThisAnytime: 'Możesz to zmienić w każdej chwili',
        howToReachYourGoals: 'Jak osiągnąć swoje cele',
        howToKeepYourWeight: 'Jak utrzymać wagę',
        youSeePositiveEffects: 'Wkrótce zobaczysz dobry wpływ na swoje zdrowie',
        letsGetStarted: 'Zaczynajmy!',
        trackYourFood: 'Zapisuj jedzenie — niech to będzie nawyk',
        followYourDailyCalorieRecommendation: 'Trzymaj się dziennego zalecenia kalorii',
        balanceYourCarbs: 'Zachowaj równowagę węglowodanów, białka i tłuszczu',
        reducedRiskOfDiabetes:
          'Dobre odżywianie i więcej ruchu mogą zmniejszyć ryzyko cukrzycy typu 2',
      },
      cheatMeal: {
        title: 'Chcesz jeść trochę więcej w weekendy?',
        description:
          'Czasem „cheat meal” w weekend pomaga trzymać się celów. To tylko pomysł <bold>— Twój plan, Twoje zasady!</bold>',
        saturdaysSundays: 'Tak, w soboty i niedziele',
        fridaysSaturdaysSundays: 'Tak, w piątki, soboty i niedziele',
        fridaysSaturdays: 'Tak, w piątki i soboty',
        noIdRatherNot: 'Nie, raczej nie',
        notSureMaybe: 'Nie wiem, może',
      },
      weekdays: {
        title: 'Bez obaw — pomożemy Ci trzymać kurs!',
        description:
          'W weekendy Twój cel kaloryczny będzie wyższy, jeśli plan na to pozwala, więc ciesz się wolnym czasem! Chudnięcie potrwa wtedy dłużej.',
        keepingDescription:
          'Jeśli plan na to pozwala, Twój cel kaloryczny będzie wyższy w weekendy i trochę niższy w pozostałe dni. Ciesz się wolnym czasem!',
        gainingDescription:
          'W weekendy Twój cel kaloryczny będzie wyższy, więc ciesz się wolnym czasem!',
        cool: 'Super',
        weekendCalorieGoals: 'Weekendowe cele kaloryczne',
      },
      review: {
        title: 'Zostaw nam dobre słowo',
        appRatingBadge: {
          title: 'Ogólna ocena w sklepie',
          description: 'Ponad 100 tys. opinii',
        },
        subtitle: 'Dovu powstało dla takich osób jak Ty',
        description: 'Zaufało nam ponad 3 000 000 użytkowników',
        textOne:
          'Dzienniczki jedzenia rzucałam po trzech dniach. Teraz robię zdjęcie 📸 i obiad jest zapisany! Bez wagi, bez szukania. Wciągnęło mnie!',
        textTwo:
          'Zdjęcia w Dovu radzą sobie nawet z gulaszem mojej babci! Czasem poprawię jakiś składnik i tyle. Teraz używa go cała rodzina.',
        textThree:
          'Robię zdjęcie talerza przed pierwszym kęsem — i to cała robota! Trwa to kilka sekund. Wreszcie wiem, co jem.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Jak często w zeszłym tygodniu jadłeś/aś produkty bogate w błonnik?',
        everyDay: 'Codziennie',
        aFewTimes: 'Kilka razy',
        rarely: 'Rzadko',
        hardToRemember: 'Trudno powiedzieć',
      },
      energyDipsFrequency: {
        title: 'Czy często miewasz spadki energii?',
        daily: 'Codziennie',
        fewTimesWeek: 'Kilka razy w tygodniu',
        rarely: 'Rzadko',
        notSure: 'Nie wiem',
      },
      wakeRested: {
        title: 'Czy budzisz się wypoczęty/a?',
        almostAlways: 'Prawie zawsze',
        often: 'Często',
        sometimes: 'Czasami',
        rarely: 'Rzadko',
        never: 'Nigdy',
      },
      dietAffectsSleep: {
        title: 'Czy dieta wpływa na Twój sen?',
        yes: 'Tak',
        sometimes: 'Czasami',
        no: 'Nie',
        dontKnow: 'Nie wiem',
      },
      goalApproach: {
        title: 'Jak chcesz dojść do swojego celu?',
        onMyOwn: 'Samodzielnie',
        withPartner: 'Z drugą osobą',
        inGroup: 'W grupie',
        notSureYet: 'Jeszcze nie wiem',
      },
      healthData: {
        button: 'Włącz synchronizację',
        later: 'Później',
        descriptionAndroid:
          'Połącz się z Health Connect, aby automatycznie śledzić aktywność, kroki i spalone kalorie — zyskasz dokładne dane, lepszą kontrolę nad dietą i szybciej osiągniesz cele',
      },
      healthConditions: {
        title: 'Czy dotyczy Cię coś z poniższych?',
        description: 'Jeśli tak, pokaż plan lekarzowi, zanim zaczniesz',
        depression: 'Depresja / stany lękowe',
        highBloodPressure: 'Wysokie ciśnienie krwi',
        highCholesterol: 'Wysoki cholesterol',
        heartDesease: 'Choroba serca',
        other: 'Inne',
        noneOfTheAbove: 'Żadne z powyższych',
      },
      diabetes: {
        title: 'Czy zdiagnozowano u Ciebie cukrzycę?',
        type1: 'Typ 1',
        type2: 'Typ 2',
        preDiabetes: 'Stan przedcukrzycowy',
        no: 'Nie',
      },
      weightLossMedication: {
        title: 'Czy przyjmujesz leki na odchudzanie?',
        description: 'Na przykład Ozempic, Wegovy lub podobne',
        yes: 'Tak',
        no: 'Nie',
        consideringIt: 'Rozważam to',
      },
      eatingDisorder: {
        title: 'Czy masz obecnie rozpoznane zaburzenie odżywiania?',
        description: 'Na przykład bulimię, anoreksję lub podobne',
        yes: 'Tak',
        no: 'Nie',
      },
      empathy: {
        title: 'Dziękujemy za szczerość',
        description:
          'Plan zależy od Twojego ciała i celu; pokaż go też lekarzowi. Dovu pomoże Ci budować zdrowsze nawyki, posiłek po posiłku.',
      },
      camera: {
        note: 'Zmieść cały talerz w kadrze',
      },
      logFirstMeal: {
        title: 'Wpraw swój cel w ruch!\n<green>Zapisz pierwszy posiłek!</green>',
        description: 'Zrób zdjęcie następnego posiłku. Dovu wszystko policzy.',
        addFirstMeal: 'Dodaj pierwszy posiłek',
      },
      magicPhotoWaiting: {
        title: 'Jeszcze chwilę',
        settingThingsInMotion: 'Wprawiamy wszystko w ruch',
        adjustingThePlan: 'Dopasowujemy plan',
        gettingDovuReadyForYou: 'Przygotowujemy Dovu dla Ciebie',
      },
    },
    mini: {
      intro: {
        title: 'Gotowe!\nDokończmy Twój plan',
        description: 'Potrzebujemy jeszcze kilku informacji, aby utworzyć Twój profil',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Twój aparat to teraz dziennik żywienia',
        },
        longTerm: {
          title: 'Zapomnij o ręcznym liczeniu.\nPo prostu zrób zdjęcie posiłku.',
          description:
            'Koniec z ważeniem, szukaniem i wpisywaniem — Dovu zapisuje kalorie i makro z jednego zdjęcia',
        },
        unhealthyHealthy: {
          title: '„Niezdrowe” nie zawsze znaczy więcej kalorii',
          description:
            'Dovu pokazuje, co naprawdę jest w jedzeniu — i dalej jesz to, z czego podobno trzeba było zrezygnować',
        },
        weAreHere: {
          title: 'użytkowników Dovu nadal trzyma się planu po sześciu miesiącach',
          footnote: 'Na podstawie ankiety wśród użytkowników Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Cel i priorytet',
    bodyData: 'Dane o ciele',
    lifestyle: 'Styl życia',
    eatingHabits: 'Nawyki żywieniowe',
  },
  gotIt: 'Rozumiem',
  custom: 'Niestandardowe',
  barrierDifficulties: {
    question1: {
      title: 'Co jest dla Ciebie najtrudniejsze w zdrowym odżywianiu?',
      foodCravings: 'Zachcianki',
      lateNightSnacking: 'Podjadanie późnym wieczorem',
      unhealthyHabits: 'Niezdrowe nawyki',
      test: 'Wypróbuj',
    },
    question2: {
      title: 'Co najbardziej utrudnia Ci regularność?',
      busySchedule: 'Napięty grafik',
      tooManyRestrictions: 'Zbyt wiele ograniczeń',
      lackOfSupport: 'Brak wsparcia',
    },
    question3: {
      title: 'Co jest dla Ciebie największym wyzwaniem?',
      lackOfTime: 'Za mało czasu',
      cravings: 'Zachcianki',
      stayingConsistent: 'Utrzymanie regularności',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Które słodkości najtrudniej Ci ograniczyć?',
      sodaOrSweetDrinks: 'Napoje gazowane lub słodzone',
      junkFoodSnacks: 'Niezdrowe przekąski',
      chocolateAndCandy: 'Czekoladę i słodycze',
    },
    question2: {
      title: 'Który nawyk najbardziej do Ciebie pasuje?',
      saltySnackCravings: 'Ochota na słone przekąski',
      lateNightSnacking: 'Podjadanie późnym wieczorem',
      eatingWhenStressed: 'Jedzenie w stresie',
    },
    question3: {
      title: 'Co zdarza Ci się najczęściej?',
      tendToOvereat: 'Często jem więcej, niż zamierzam',
      portionsGetTooBig: 'Moje porcje są często większe, niż potrzebuję',
      snackTooOften: 'Za często podjadam',
    },
    question4: {
      title: 'Jak często pijesz alkohol?',
      alcoholOften: 'Często',
      alcoholSometimes: 'Czasami',
      alcoholRarelyOrNever: 'Rzadko lub nigdy',
    },
  },
  eatingOutChallenge: {
    title: 'Co jest najtrudniejsze, gdy jesz na mieście?',
    fewHealthy: 'Mało zdrowych opcji',
    nothingFine: 'Nic — jest w porządku',
    notKnowingCalories: 'Nie wiadomo, ile to kalorii',
    portionsTooBig: 'Porcje są za duże',
  },
  calorieGuessing: {
    title: 'Jak łatwo Ci zgadnąć, ile kalorii ma posiłek?',
    haveNoIdea: 'Nie mam pojęcia',
    easy: 'Łatwo',
    moreOrLess: 'Tak sobie',
    hard: 'Trudno',
  },
  orderingStyle: {
    title: 'Jak wybierasz, gdy zamawiasz jedzenie?',
    balance: 'Godzę smak ze zdrowiem',
    healthiestOption: 'Wybieram najzdrowszą opcję',
    goForTaste: 'Stawiam na smak',
    dependsOnMood: 'Zależy od nastroju',
  },
  alcoholRegularity: {
    title: 'Jak często pijesz alkohol?',
    moreThanOnce: 'Częściej niż raz w tygodniu',
    fewAMonth: 'Kilka razy w miesiącu',
    fewAYear: 'Kilka razy w roku',
    doNotRemember: 'Nie pamiętam, kiedy ostatnio',
  },
  alcoholAmount: {
    title: 'Ile zwykle pijesz, gdy już pijesz?',
    oneDrink: 'Tylko jeden drink',
    twoToThree: 'Dwa lub trzy',
    more: 'Więcej',
    doNotDrink: 'Nie piję alkoholu',
  },
  alcoholInsight: {
    title: 'Drinki liczą się podwójnie',
    subtitle:
      'Alkohol dodaje kalorii sam w sobie i przez to, co się do niego je. Jedno i drugie łatwo przeoczyć.',
    note: 'Źródło: Kwok i in., British Journal of Nutrition (2019)',
  },
};
