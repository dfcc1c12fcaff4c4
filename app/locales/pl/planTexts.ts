import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Plan posiłków',
    title: 'Twój plan jest gotowy!',
    startPlan: 'Rozpocznij plan',
    regenerate: 'Ułóż plan od nowa',
    regenerationsLeft: '(pozostało: {{count}})',
    nextPlanNotice: 'Następny plan będzie gotowy {{date}}',
    forecast: {
      loss: 'Przewidywany spadek w tym tygodniu ≈ {{value}} {{unit}}',
      gain: 'Przewidywany przyrost w tym tygodniu ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Śniadanie',
      lunch: 'Obiad',
      dinner: 'Kolacja',
      snack: 'Przekąska',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Zamień ten posiłek',
    caloriesAndMacros: 'Kalorie i makro',
    ingredients: 'Składniki',
    instructions: 'Przygotowanie',
    prepTime: 'Czas przygotowania: {{count}} min',
    toTaste: 'Do smaku',
    banner: {
      title: 'Plan posiłków',
      promoTitle: 'Twój własny plan posiłków czeka!',
      getPlan: 'Zobacz plan',
      open: 'Otwórz plan posiłków',
      dayComplete: 'Dzień zaliczony',
      dayCompleteDescription: 'Wszystkie posiłki na dziś już za Tobą',
    },
    push: {
      breakfast: 'Dzień dobry! Dziś na śniadanie: {{name}}',
      lunch: 'Pora na obiad! Dziś: {{name}}. Nie zapomnij go zapisać 🍽️',
      dinner: 'Plan na kolację: {{name}}. Jak minął dzień?',
      comeBack: 'Twój plan posiłków czeka na Ciebie',
      planEnding: 'Nowy plan jest gotowy! Sprawdź posiłki na ten tydzień',
    },
    activeTitle: 'Twój plan posiłków',
    logMeal: 'Zapisz: {{name}}',
  },
  yoga: {
    slimmingYoga: 'Joga odchudzająca',
    warmUpsAndBreathing: 'Rozgrzewka i oddech',
    couplesForYou: 'Zestawy dla Ciebie',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Spalisz {{kcalValue}} kcal',
    expectedResult: 'Oczekiwane efekty',
    startTraining: 'Rozpocznij trening',
    exerciseList: 'Lista ćwiczeń',
    fullScreen: 'Filmy najwygodniej ogląda się na pełnym ekranie',
    gotIt: 'Rozumiem',
    alert: {
      title: 'Zakończyć ćwiczenia?',
      description: 'Czy na pewno chcesz zakończyć ten kurs?',
      no: 'Nie, wróć',
      yes: 'Tak, zakończ',
    },
    warmUp: {
      title: 'Rozgrzewka',
      subtitle: 'Zestaw na rozgrzewkę',
      description:
        'Łagodny początek dla całego ciała. Powolne rozciąganie i skłony budzą mięśnie, pobudzają krążenie limfy i lekko przyspieszają metabolizm. Ćwicz rano albo przed dłuższym treningiem.',
      results: {
        1: 'Rozgrzane mięśnie.',
        2: 'Pobudzone krążenie limfy.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Technika oddechowa z wciąganiem brzucha',
      description:
        'Klasyczna technika oddechowa hatha jogi. Zrób pełny wydech, wstrzymaj oddech i wciągnij brzuch pod żebra, do środka i w górę. Ćwicz na pusty żołądek i przerwij, gdy potrzebujesz powietrza. Zrezygnuj z niej w ciąży oraz przy nadciśnieniu, chorobie serca, wrzodach, jaskrze lub przepuklinie.',
      results: {
        1: 'Masaż narządów jamy brzusznej.',
        2: 'Lepsze ukrwienie brzucha.',
        3: 'Mocniejsze mięśnie brzucha.',
      },
    },
    agilityAndLightness: {
      title: 'Zwinność i lekkość',
      subtitle: 'Wzmocnienie mięśni i oczyszczenie ciała',
      description:
        'Płynne ruchy, które prowadzą kręgosłup we wszystkich kierunkach. Wzmacniają plecy, barki i biodra i pobudzają krążenie limfy, więc ciało staje się lżejsze. Oddychaj równo i pozwól jednej pozycji przechodzić w drugą.',
      results: {
        1: 'Większa ruchomość kręgosłupa.',
        2: 'Wzmocnienie mięśni core, pleców, obręczy barkowej i bioder.',
      },
    },
    strengthAndFlexibility: {
      title: 'Siła i elastyczność',
      subtitle: 'Wzmocnienie i utrwalenie siły mięśni',
      description:
        'Dłuższe utrzymywanie pozycji buduje siłę, a rozciąganie między nimi zachowuje gibkość. Popracujesz nad mięśniami core, plecami i nogami bez żadnego sprzętu. Gdy potrzebujesz, wybierz łatwiejszą wersję pozycji.',
      results: {
        1: 'Wzmocnienie mięśni core.',
        2: 'Większa elastyczność kręgosłupa.',
        3: 'Sprawniejsze mięśnie całego ciała.',
      },
    },
    toneAndBalance: {
      title: 'Jędrność i równowaga',
      subtitle: 'Lepsza koordynacja i napięcie mięśni',
      description:
        'Pozycje stojące, które wymagają spokoju i skupionego wzroku. Drobne mięśnie stóp, nóg i brzucha uczą się współpracować, a całe ciało staje się jędrniejsze. Chwianie się należy do ćwiczeń.',
      results: {
        1: 'Lepsza równowaga i koordynacja.',
        2: 'Lepsze napięcie mięśni całego ciała.',
        3: 'Wzmocnienie mięśni brzucha i pleców.',
      },
    },
    balanceAndEndurance: {
      title: 'Równowaga i wytrzymałość',
      subtitle: 'Wzmocnienie mięśni i większa wytrzymałość',
      description:
        'Najbardziej wymagający z kursów. Pozycje na jednej nodze i wykroki następują po sobie niemal bez odpoczynku: to buduje wytrzymałość, otwiera biodra i przyspiesza metabolizm. Oddychaj powoli, a ciało za tym podąży.',
      results: {
        1: 'Większa wytrzymałość.',
        2: 'Lepsza koordynacja i równowaga.',
        3: 'Większa jędrność ciała.',
        4: 'Większa ruchomość stawów biodrowych.',
      },
    },
  },
  statistics: {
    title: 'Statystyki',
    daysOfTracking: 'Dni śledzenia kalorii',
    daysWithGoal: 'Dni z osiągniętym celem',
    currentStreak: 'Obecna passa',
    longestStreak: 'Najdłuższa passa',
    dailyCalorieIntake: 'Dzienne spożycie kalorii',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Kalorie spalone aktywnością',
    dailyWaterIntake: 'Dzienne spożycie wody',
    waterGoal: 'Cel wody',
    trackWater: 'Śledź wodę',
    trackYourFirstWater: 'Zapisz pierwszą szklankę wody, aby zobaczyć postępy',
    trackActivity: 'Śledź aktywność',
    trackActivityDescription: 'Zapisz pierwszą aktywność, aby zobaczyć postępy',
    streaks: {
      title: 'Passy',
      modal: {
        title1: 'Czym są passy?',
        title2: 'Dlaczego passy są ważne?',
        title3: 'Jak działają passy?',
        description1:
          'Passa to liczba kolejnych dni z zapisanym posiłkiem. Zaczyna się od zera i rośnie o jeden z każdym dniem, w którym zapisujesz jedzenie.',
        description2:
          'Passy pomagają utrzymać rutynę. Po pewnym czasie zapisywanie staje się po prostu częścią dnia.',
        description3_1: 'Passa zaczyna się od pierwszego zapisanego posiłku.',
        description3_2: 'Wystarczy zdjęcie: sfotografuj posiłek i dzień jest zaliczony.',
        description3_3:
          'Każdy dzień z zapisem dodaje jeden do passy. Jeśli opuścisz dzień, passa wraca do zera.',
        description3_4: 'Jakiś dzień Ci umknął? Uzupełnij go później, a passa przetrwa.',
      },
    },
    yourStatsWillShow: 'Tutaj pojawią się Twoje statystyki',
    trackYourFirstFood: 'Zapisz pierwszy posiłek, aby zobaczyć postępy',
  },
  streak: {
    title: 'dni z rzędu',
    titleForOneDay: 'dzień passy',
    description: 'Super! Każdy dzień przybliża Cię do celu!',
    descriptionForZero: 'To i tak dobry początek!',
    takeALook: 'Zobacz',
    yourReward: 'Twoja nagroda',
    rewardSkin: 'Strój królika za 7 dni z rzędu',
    gotIt: 'Rozumiem',
    notifications: {
      title: 'Dzień {{dayNumber}} Twojego wyzwania!',
      body: 'Zapisz dziś posiłek — passa czeka',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Odznaka za 1. dzień zapisów',
    sevenDayStreakBadge: 'Odznaka 7 dni z rzędu',
    lastBadge: 'Ostatnia odznaka',
    specialBadge: 'Odznaka specjalna',
    infoDescription: 'Zapisuj posiłki przez 7 dni z rzędu i zdobądź tę odznakę specjalną!',
    newBadgeEarned: 'Zdobyto nową odznakę',
    oneDayDescription:
      'Super! Masz odznakę za 1. dzień zapisów. Zapisuj posiłki 7 dni z rzędu, aby zdobyć następną, specjalną odznakę!',
    completedDescription:
      'Brawo! Masz odznakę 7 dni z rzędu. Pochwal się postępami i nie przerywaj dobrego nawyku!',
    oneDayModalDescription: 'Zdobyłeś/aś tę odznakę, zapisując pierwszy posiłek w Dovu',
    sevenDayModalDescription: 'Zdobyłeś/aś tę odznakę, zapisując posiłki przez 7 dni z rzędu',
    day7Badge: 'Odznaka 7 dni z rzędu',
  },
  nutritionGoals: 'Cele żywieniowe',
  foodPreferences: {
    title: 'Preferencje żywieniowe',
    eatingStyle: {
      title: 'Styl odżywiania',
      whatsYourEatingStyle: 'Jaka jest Twoja dieta?',
      Everything: 'Jem wszystko',
      Pescatarian: 'Pescowegetariańska',
      Vegetarian: 'Wegetariańska',
      Vegan: 'Wegańska',
    },
    allergies: {
      title: 'Alergie i nietolerancje',
      anyAllergies: 'Masz alergie lub nietolerancje?',
      selectAllThatApply: 'Wybierz wszystkie, które Cię dotyczą',
      Lactose: 'Laktoza',
      Gluten: 'Gluten',
      Nuts: 'Orzechy, orzeszki ziemne',
      none: 'Brak',
    },
  },
  nutritionGoalsModal: {
    title: 'Makroskładniki',
    total: 'Razem',
    mustEqual100: 'Musi dać 100%',
    calorieGoal: 'Cel kaloryczny',
    updatedCalorieGoal: 'Zmieniony cel kaloryczny',
    defaultGoal: 'Cel domyślny: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Zapisz',
    currentKcal: 'Obecnie: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Powiadomienia',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Dostępna nowa wersja',
      description: 'Dodaliśmy ulepszenia i nowe funkcje, aby korzystało Ci się jeszcze lepiej',
    },
    hard: {
      title: 'Zaktualizuj aplikację',
      description: 'Najnowsza wersja jest potrzebna dla bezpieczeństwa i sprawnego działania',
    },
    buttonTitle: 'Zaktualizuj teraz',
  },
  socialPromise: {
    promiseYourself: 'Obiecaj sobie',
    pledge: 'Obiecuję liczyć kalorie i trzymać się planu, aż osiągnę wymarzoną wagę',
    holdToConfirm: 'Przytrzymaj, aby potwierdzić',
  },
};
