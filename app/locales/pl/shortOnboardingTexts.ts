export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Śledzenie kalorii i makro.\nProsto i wygodnie.',
    },
    getStarted: 'Zacznijmy',
    gender: {
      title: 'Jaka jest Twoja płeć?',
      description:
        'Płeć biologiczna pomaga dopasować wyniki do Ciebie: uwzględniamy różnice w metabolizmie, masie mięśniowej i hormonach',
    },
    height: {
      title: 'Ile masz wzrostu?',
    },
    weight: {
      title: 'Ile teraz ważysz?',
    },
    targetWeight: {
      title: 'Jaka jest Twoja waga docelowa?',
    },
    bmr: {
      title: 'Szacunkowa podstawowa przemiana materii',
      description:
        'BMR to liczba kalorii, których organizm potrzebuje w spoczynku, aby po prostu działać. Ruch i ćwiczenia to zapotrzebowanie zwiększają.',
    },
    activityLevel: {
      title: 'Jaki jest Twój poziom aktywności?',
      description: 'Wybierz codzienną aktywność poza treningami, czyli pracę, hobby i zwykły ruch',
      sedentary: {
        title: 'Siedzący',
        description: 'Zwykle poniżej 5000 kroków dziennie',
      },
      moderately: {
        title: 'Umiarkowanie aktywny/a',
        description: 'Zwykle 5000–15\u00a0000 kroków dziennie',
      },
      veryActive: {
        title: 'Bardzo aktywny/a',
        description: 'Zwykle ponad 15\u00a0000 kroków dziennie',
      },
    },
    stepGoal: {
      title: 'Ustaw dzienny cel kroków',
      description:
        'Zalecamy około 10\u00a0000 kroków dziennie, aby zachować aktywność i dbać o zdrowie',
      unit: 'Kroki',
    },
    exercise: {
      title: 'Jak często ćwiczysz?',
      description: 'Wybierz, ile treningów sportowych, cardio lub siłowych planujesz co tydzień',
      sessionsAWeek: {
        zero: '0 treningów / tydzień',
        oneToThree: '1–3 treningi / tydzień',
        fourToSix: '4–6 treningów / tydzień',
        sevenPlus: '7+ treningów / tydzień',
      },
    },
    training: {
      title: 'Czy teraz trenujesz lub planujesz zacząć?',
      description: 'Bez presji — wykorzystamy to, aby dopasować Twoje cele kalorii i aktywności',
      relaxedActivity: 'Brak lub lekka aktywność',
      lifting: 'Trening siłowy',
      cardio: 'Cardio lub sport rekreacyjny',
      cardioAndLifting: 'Cardio i trening siłowy',
    },
    amr: {
      title: 'Szacunkowe całkowite dzienne zapotrzebowanie energetyczne',
      description:
        'TDEE to liczba kalorii, które spalasz przez cały dzień, razem z ruchem i ćwiczeniami. Tyle potrzebujesz, aby utrzymać obecną wagę.',
    },
    workouts: {
      title: 'Wliczać kalorie z treningów do dziennego celu?',
      include: {
        title: 'Tak, wliczaj kalorie z treningów',
        description: 'Dzienny cel zmienia się zależnie od kalorii spalonych podczas ćwiczeń',
      },
      keepSeparate: {
        title: 'Nie, zostaw je osobno',
        description:
          'Dzienny cel pozostaje stały i zależy od szacowanego poziomu aktywności. Spalone kalorie nadal są śledzone.',
      },
    },
    diet: {
      title: 'Jaki jest Twój rodzaj diety?',
      balanced: {
        title: 'Zrównoważona',
        description: 'Równe proporcje węglowodanów, białka i tłuszczu',
      },
      lowCarb: {
        title: 'Niskowęglowodanowa',
        description: 'Mniej węglowodanów, więcej białka i tłuszczu',
      },
      keto: {
        title: 'Dieta keto',
        description: 'Bardzo mało węglowodanów, dużo tłuszczu',
      },
      highProtein: {
        title: 'Wysokobiałkowa',
        description: 'Dodatkowe białko, aby budować i zachować mięśnie',
      },
      lowFat: {
        title: 'Niskotłuszczowa',
        description: 'Mniej tłuszczu, lżejsze posiłki',
      },
      vegetarian: {
        title: 'Wegetariańska',
        description: 'Dieta roślinna bez mięsa i ryb',
      },
    },
    recommended: 'Zalecane',
    mealRouting: {
      title: 'O której zwykle jesz pierwszy i ostatni posiłek dnia?',
    },
    speed: {
      recommendation: 'Zalecane tempo jest zgodne z wytycznymi zdrowia publicznego dla dorosłych.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analizujemy Twoje dane...',
        creatingPersonalizedPlan: 'Tworzymy Twój osobisty plan...',
        allSet: 'Gotowe',
        planReady: 'Twój plan jest gotowy!',
      },
      title: 'Dopasowujemy Twój program',
      customizingHealthPlan: 'Dostosowywanie planu zdrowia',
      applyingBmrFormula: 'Obliczanie BMR',
      estimatingYourMetabolicAge: 'Szacowanie wieku metabolicznego',
      finalizingResults: 'Przygotowywanie wyników',
    },
  },
};
