import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Додај',
  skip: 'Прескочи',
  later: 'Касније',
  height: 'Висина',
  nutrition: 'Исхрана',
  yearsOld: '{{value}} година',
  goalEqual: 'Циљ = {{value}}',
  burnedKcal: 'Сагорено: {{kcal}} ккал',
  cheatMealGoal: 'Cheat оброк! Данас је циљ виши!',
  lowHealthScore: 'Ниска оцена здравља',
  mediumHealthScore: 'Средња оцена здравља',
  highHealthScore: 'Висока оцена здравља',
  whatsNew: 'Шта је ново',
  updateDetails: 'Ажурирајте детаље',
  updateDetailsDescription:
    'Желите прецизнији резултат? Додирните „Ажурирајте детаље“ и јавите нам!',
  viewMoreDetails: 'Прикажи више детаља',
  locked: 'Закључано',
  catReview: 'Желите да оцените апликацију? Мјау-мјау…',
  tryNewLook: 'Пробајте нови изглед!',
  customizeYourTracking: 'Прилагодите праћење себи',
  customizeYourTrackingFirstDescription:
    'Ваша паткица има нове другаре! Упознајте дабра, капибару, панду, мачку и ванземаљца.',
  customizeYourTrackingDescriptionSecond2:
    'Додирните дугме „Шапа“ и изаберите омиљени изглед — идемо!',
  settings: {
    fastingReminders: 'Подсетници за пост',
    macrosView: {
      title: 'Приказ макронутријената',
      description: 'Додирните маскоту да видите макронутријенте',
    },
  },
  deleteAccount: {
    description: 'Избрисаће се и ваше фотографије и налог.',
  },
  onboarding: {
    goalAndFocus: 'Циљ и фокус',
    bodyData: 'Подаци о телу',
    lifestyle: 'Начин живота',
    eatingHabits: 'Навике у исхрани',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Без помоћи',
        withDovuDesc: 'Са Dovu',
      },
      habit: {
        gotIt: 'Разумем!',
      },
      clock: {
        gotIt: 'Разумем!',
      },
      weekdays: {
        weekendCalorieGoals: 'Калоријски циљеви за викенд',
      },
      camera: {
        note: 'Нека цео тањир стане у кадар',
      },
      logFirstMeal: {
        title: 'Направите први корак ка циљу!\n<green>Забележите први оброк!</green>',
        description: 'Сликајте оно што следеће будете јели. Dovu ће све израчунати.',
        addFirstMeal: 'Додај први оброк',
      },
      magicPhotoWaiting: {
        title: 'Само тренутак',
        settingThingsInMotion: 'Покрећемо ствари',
        adjustingThePlan: 'Прилагођавамо план',
        gettingDovuReadyForYou: 'Припремамо Dovu за вас',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Пробај',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Прилагођавамо ваш програм',
      customizingHealthPlan: 'Правимо план за здравље',
      applyingBmrFormula: 'Рачунамо базални метаболизам',
      estimatingYourMetabolicAge: 'Процењујемо метаболичку старост',
      finalizingResults: 'Завршавамо резултате',
    },
  },
  errorBanner: {
    title: 'Упс! Скенирање није успело',
    description: 'Можда је фотографија мутна или тамна, веза слаба или на слици нема хране.',
    altDescription: 'Можда је баркод тешко читљив, веза слаба или нам је производ непознат.',
    retry: 'Покушај поново',
    close: 'Затвори',
    support: 'Контактирајте подршку',
  },
  screenError: {
    title: 'Овај екран не може да се прикаже',
    description:
      'Све што сте забележили је сачувано. Отворите екран поново или наставите на другом месту.',
    reopen: 'Отвори поново',
  },
  productCancelAlert: {
    title: 'Одбацити резултат?',
    description: 'Ова храна још није додата у ваш дан.',
    discard: 'Одбаци',
    keep: 'Задржи',
  },
  productConfirmAlert: {
    title: 'Што је поједено, поједено је!',
    description: 'Додати ову храну у данашњи дневник?',
    yes: 'Да, забележи',
    no: 'Не сада',
    dontShowAgain: 'Не приказуј више',
  },
  activeCaloriesModal: {
    trackActivity: 'Забележи активност',
    title: 'Активне калорије',
    includeTheBurned:
      'Бележите активности да видите колико сте калорија сагорели. Додајте их дневном циљу ако желите да „допуните гориво“.',
    thisAmountWill: 'Ова количина ће се додати вашем дневном лимиту калорија',
    toRefuelToday:
      'Данас сте сагорели {{kcal}} ккал. Да бисте надокнадили енергију, додали смо их вашем дневном лимиту калорија',
    addThemToYour:
      'Данас сте сагорели {{kcal}} ккал. Додајте их дневном циљу да надокнадите енергију',
    addBurnedCalories: 'Додај сагореле калорије',
    base: 'Основа',
    totalGoal: 'Укупан циљ',
    burned: 'Сагорено',
    awesome: 'Одлично',
  },
  cameraTutorial: {
    title: 'Направите јасну фотографију',
    description:
      'Држите телефон изнад тањира, нађите добро светло и пазите да сва храна буде у кадру',
  },
  describeFood: 'Опиши храну',
  describeFoodDescription: 'Наведите детаље као што су порција, величина или састојци',
  scan: 'Скенирај',
  dailyLog: {
    logged: 'Забележено: {{count}}',
    loggedFoods: 'Забележена храна',
    trackAgain: 'Забележи поново',
    hurryUp: 'Забележите нешто укусно и то ће се променити!',
    timepicker: {
      title: 'Изаберите време оброка',
      description: 'Тако ће бити на правом месту у вашем дану',
    },
  },
  fixScreen: {
    buttonText: 'Ажурирај',
  },
  nutritionGoalsModal: {
    currentKcal: 'Тренутно: {{totalCalories}} ккал',
  },
  tabs: {
    statistics: 'Статистика',
    profile: 'Профил',
  },
  statistics: {
    yourStatsWillShow: 'Овде ће се појавити ваша статистика',
    trackYourFirstFood: 'Забележите први оброк да видите свој напредак',
  },
  wellness: {
    sync: {
      button: 'Дозволи и повежи',
    },
  },
  streak: {
    notifications: {
      title: '{{dayNumber}}. дан вашег изазова!',
      body: 'Забележите данас оброк — ваш низ чека',
    },
  },
  newYearChallenge: {
    day7Badge: 'Значка за низ од 7 дана',
  },
  mealEdit: {
    continue: 'Настави',
    done: 'Готово',
  },
  mealPlan: {
    activeTitle: 'Ваш план исхране',
    logMeal: 'Забележи: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Примери лоших фотографија',
  },
};
