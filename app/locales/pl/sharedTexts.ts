import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Dodaj',
  skip: 'Pomiń',
  later: 'Później',
  height: 'Wzrost',
  nutrition: 'Odżywianie',
  yearsOld: '{{value}} lat',
  goalEqual: 'Cel = {{value}}',
  burnedKcal: 'Spalone: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Dziś masz wyższy cel!',
  lowHealthScore: 'Niska zdrowotność',
  mediumHealthScore: 'Średnia zdrowotność',
  highHealthScore: 'Wysoka zdrowotność',
  whatsNew: 'Co nowego',
  updateDetails: 'Zaktualizuj szczegóły',
  updateDetailsDescription:
    'Chcesz doprecyzować wynik? Stuknij „Zaktualizuj szczegóły” i powiedz nam, co zmienić!',
  viewMoreDetails: 'Zobacz więcej szczegółów',
  locked: 'Zablokowano',
  catReview: 'Może mała opinia? Miau-miau...',
  tryNewLook: 'Wypróbuj nowy wygląd!',
  customizeYourTracking: 'Dopasuj śledzenie do siebie',
  customizeYourTrackingFirstDescription:
    'Kaczka ma nowych przyjaciół! Przywitaj bobra, kapibarę, pandę, kota i kosmitę.',
  customizeYourTrackingDescriptionSecond2:
    'Stuknij przycisk „Łapa” i wybierz ulubiony wygląd — do dzieła!',
  settings: {
    fastingReminders: 'Przypomnienia o poście',
    macrosView: {
      title: 'Widok makroskładników',
      description: 'Stuknij maskotkę, aby zobaczyć podział makroskładników',
    },
  },
  deleteAccount: {
    description: 'Usuniemy też Twoje zdjęcia i konto.',
  },
  onboarding: {
    goalAndFocus: 'Cel i priorytet',
    bodyData: 'Dane o ciele',
    lifestyle: 'Styl życia',
    eatingHabits: 'Nawyki żywieniowe',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Na własną rękę',
        withDovuDesc: 'Z Dovu',
      },
      habit: {
        gotIt: 'Rozumiem!',
      },
      clock: {
        gotIt: 'Rozumiem!',
      },
      weekdays: {
        weekendCalorieGoals: 'Weekendowe cele kaloryczne',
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
  },
  barrierDifficulties: {
    question1: {
      test: 'Wypróbuj',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Dopasowujemy Twój program',
      customizingHealthPlan: 'Dostosowywanie planu zdrowia',
      applyingBmrFormula: 'Obliczanie BMR',
      estimatingYourMetabolicAge: 'Szacowanie wieku metabolicznego',
      finalizingResults: 'Przygotowywanie wyników',
    },
  },
  errorBanner: {
    title: 'Ups! Skanowanie się nie udało',
    description:
      'Zdjęcie może być niewyraźne lub ciemne, połączenie słabe albo na zdjęciu nie ma jedzenia.',
    altDescription:
      'Kod kreskowy może być nieczytelny, połączenie słabe albo produkt jeszcze nam nieznany.',
    retry: 'Spróbuj ponownie',
    close: 'Zamknij',
    support: 'Skontaktuj się z pomocą',
  },
  screenError: {
    title: 'Nie można pokazać tego ekranu',
    description: 'Twoje zapisy są bezpieczne. Otwórz ekran ponownie albo przejdź gdzie indziej.',
    reopen: 'Otwórz ponownie',
  },
  productCancelAlert: {
    title: 'Wyjść bez zapisywania?',
    description: 'Ten posiłek nie został jeszcze dodany do Twojego dnia.',
    discard: 'Odrzuć',
    keep: 'Zostań',
  },
  productConfirmAlert: {
    title: 'Co zjedzone, to zjedzone!',
    description: 'Dodać ten posiłek do dzisiejszego dnia?',
    yes: 'Tak, zapisz',
    no: 'Nie teraz',
    dontShowAgain: 'Nie pokazuj więcej',
  },
  activeCaloriesModal: {
    trackActivity: 'Śledź aktywność',
    title: 'Aktywne kalorie',
    includeTheBurned:
      'Zapisuj aktywność, aby widzieć, ile kalorii spaliłeś/aś. Dodaj je do dziennego limitu, jeśli chcesz „uzupełnić paliwo”.',
    thisAmountWill: 'Ta ilość zostanie dodana do Twojego dziennego limitu kalorii',
    toRefuelToday:
      'Spaliłeś/aś dziś {{kcal}} kcal. Dodaliśmy je do dziennego limitu kalorii, aby uzupełnić Twoją energię',
    addThemToYour:
      'Spaliłeś/aś dziś {{kcal}} kcal. Dodaj je do dziennego celu, aby uzupełnić energię',
    addBurnedCalories: 'Dodaj spalone kalorie',
    base: 'Bazowy',
    totalGoal: 'Cel łącznie',
    burned: 'Spalone',
    awesome: 'Super',
  },
  cameraTutorial: {
    title: 'Zrób wyraźne zdjęcie',
    description:
      'Trzymaj telefon nad talerzem, znajdź dobre światło i zmieść całe jedzenie w kadrze',
  },
  describeFood: 'Opisz jedzenie',
  describeFoodDescription: 'Podaj szczegóły, np. porcję, wielkość lub składniki',
  scan: 'Skanuj',
  dailyLog: {
    logged: 'Zapisano: {{count}}',
    loggedFoods: 'Zapisane posiłki',
    trackAgain: 'Zapisz ponownie',
    hurryUp: 'Zapisz coś pysznego, aby to zmienić!',
    timepicker: {
      title: 'Wybierz porę posiłku',
      description: 'Dzięki temu trafi we właściwe miejsce dnia',
    },
  },
  fixScreen: {
    buttonText: 'Zaktualizuj',
  },
  nutritionGoalsModal: {
    currentKcal: 'Obecnie: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statystyki',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Tutaj pojawią się Twoje statystyki',
    trackYourFirstFood: 'Zapisz pierwszy posiłek, aby zobaczyć postępy',
  },
  wellness: {
    sync: {
      button: 'Zezwól i połącz',
    },
  },
  streak: {
    notifications: {
      title: 'Dzień {{dayNumber}} Twojego wyzwania!',
      body: 'Zapisz dziś posiłek — passa czeka',
    },
  },
  newYearChallenge: {
    day7Badge: 'Odznaka 7 dni z rzędu',
  },
  mealEdit: {
    continue: 'Kontynuuj',
    done: 'Gotowe',
  },
  mealPlan: {
    activeTitle: 'Twój plan posiłków',
    logMeal: 'Zapisz: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Przykłady złych zdjęć',
  },
};
