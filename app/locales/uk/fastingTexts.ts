import { type TextParts } from '../textParts';

export const fastingTexts: TextParts['fastingTexts'] = {
  fasting: {
    title: 'Голодування',
    plan: 'План {{value}}',
    yourFasts: 'Ваші голодування',
    hereWillBeYourFastingHistory: 'Тут з’явиться історія ваших голодувань',
    startFast: 'Почати голодування',
    endFast: 'Завершити голодування',
    youFastEndsIn: 'Голодування завершиться через',
    extraFastingTime: 'Голодування понад план',
    youFastedFor: 'Ви голодували',
    untilNextFasting: 'До наступного голодування',
    sinceLastFasting: 'Від останнього голодування',
    timeToFast: 'Час голодувати',
    fastingUntil: 'Голодування {{fastingHours}} год, до {{fastingUntil}}',
    fastingEnded: 'Голодування {{fastingHours}} год, завершилось о {{fastingUntil}}',
    eatingUntil: 'Вікно харчування {{eatingHours}} год, до {{eatingUntil}}',
    eatingEnded: 'Вікно харчування {{eatingHours}} год, завершилось о {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning:
      '~{{hours}} год до переходу організму в режим спалювання жиру',
    yourBodySwitchesToFatBurning: 'Організм переходить у режим спалювання жиру',
    fatBurningHours: '~{{hours}} год — спалювання жиру',
    enjoyYourMealsAndStart: 'Смачного! Почніть голодування, коли будете готові',
    startFastWhenYouReady: 'Почніть голодування, коли будете готові',
    nowEat: '🍎 Їмо!',
    nowFast: '🔥 Голодуємо!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Увімкніть сповіщення</bold>, щоб легше досягати цілей голодування',
    fastingPlans: 'Плани голодування',
    modals: {
      intro: {
        title: 'Починати голодування найкраще ввечері',
        gotIt: 'Зрозуміло',
        description:
          'Пропустіть один основний прийом їжі, а решту зробить ніч. Найдовшу частину голодування ви просто проспите.',
      },
      fastingStartTime: {
        title: 'Голодування починається, коли ви закінчили останній прийом їжі',
        todayAt: 'Сьогодні о {{at}}',
        anotherTime: 'Інший час',
      },
      lastEating: {
        title: 'Коли ви їли востаннє?',
        description: 'Від цього часу почнеться ваше голодування',
      },
      fastingEnd: {
        title: 'Коли завершилося голодування?',
        description: 'Від цього часу почнеться вікно харчування',
        recordFast: 'Записати голодування',
      },
      fastingLessGoal: {
        description: 'Ви ще не досягли цілі. Ви впевнені, що хочете завершити голодування?',
      },
      fastingLess9: {
        description:
          'Якщо перерва між прийомами їжі менша за 9 годин, вона не вважається голодуванням і не потрапить до історії.',
        cancelThisFast: 'Скасувати це голодування',
      },
      longFasting: {
        title: 'Дуже довге голодування',
        description: 'Ви справді голодували останні {{hours}} годин?',
        yes: 'Так',
      },
    },
    endThisFast: 'Завершити голодування?',
    continueFast: 'Продовжити голодування',
    changeEndTime: 'Змінити час завершення',
    totalFastingTime: 'Загальний час голодування',
    hrsMin: '<mono>{{hrs}}</mono> год <mono>{{min}}</mono> хв',
    fatBurnDuration: 'Останні ~{{hours}}<mono>{{minutes}}</mono> хв ви 🔥 спалюєте жир',
    hrs: '<mono>{{hours}}</mono> год',
    goalNotReached: 'Цілі інтервального голодування ще не досягнуто',
    great: 'Чудово!',
    alert: {
      title: 'Ви впевнені, що хочете записати їжу?',
      description: 'Зараз у вас вікно голодування',
    },
    notifications: {
      fasting: {
        completeTitle: 'Голодування завершено💯',
        completeDescription: 'Доступ до їжі відкрито',
      },
      eating: {
        completeTitle: 'Час голодувати🔥',
        completeDescription: 'Почніть голодування, щоб досягти бажаних результатів',
      },
    },
    onboarding: {
      title: 'Інтервальне голодування',
      pages: {
        about: {
          title: 'Голодування — це про те, коли ви їсте, а не що',
          include: 'Враховує',
          sleepTime: 'Час сну',
          fastingPeriod: 'Період голодування',
          avoidConsuming: 'Не споживайте калорій',
          eatingPeriod: 'Період їжі',
          enjoyMeals: 'Їжте із задоволенням',
          supportedBy: 'Підтримують <bold>16\u00a0473</bold> експерти',
          description:
            'Інтервальне голодування — це режим харчування, у якому чергуються періоди голодування та їжі',
          weOffer: 'Усе, що ви тут знайдете, спирається на науку й підібране для вас',
        },
        stages: {
          title: 'Стадії голодування',
          description: 'Під час голодування організм проходить різні стадії',
          '11ofFasting': '11–12 год голодування',
          transition: 'Перехід у режим голодування',
          '12ofFasting': '12+ год голодування',
          deepFasting: 'Глибоке голодування та кетоз',
          whenTheBody:
            'Коли глюкозу з останнього прийому їжі витрачено, організм береться до запасів жиру',
          theBodyEnters:
            'Організм входить у кетоз: перетворює жир на кетонові тіла й бере з них енергію.',
          rememberThat: 'Усі люди різні, тож у вас ці стадії можуть початися раніше або пізніше.',
        },
        plans: {
          title: 'Оберіть план голодування',
          descriptionTwo: 'Ваше голодування — ваші правила. Оберіть те, що підходить саме вам',
          recommended: 'Радимо',
          sixteenEight:
            'Найпопулярніший і збалансований план. 16 годин голодування, 8 годин харчування. Простий ритм, до якого легко звикнути без стресу.',
          fourteenTen: 'М’який початок: 14 годин голодування та 10-годинне вікно харчування',
          twentyFour: '20 годин голодування. 1–2 прийоми їжі на день протягом 4-годинного вікна',
          twentyTwoTwo: '22 години голодування. Один прийом їжі на день у 2-годинне вікно',
        },
        schedule: {
          title: 'Ваш графік голодування',
          fasting: 'Голодування',
          eating: 'Харчування',
          eatingWindowStart: 'Початок вікна харчування',
          mostOften:
            'Більшість пропускає сніданок чи вечерю або, залежно від плану, їсть лише раз чи двічі на день. Щоб дізнатися, що пропустити, оберіть час першого прийому їжі.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'М’який початок: 14 годин голодування та 10-годинне вікно харчування',
    },
    sixteenEight: {
      description: 'Наш хіт! 16 годин голодування, 8 годин харчування',
    },
    twentyFour: {
      description: '20 годин голодування. 1–2 прийоми їжі на день протягом 4-годинного вікна',
    },
    twentyTwoTwo: {
      description: '22 години голодування. Один прийом їжі на день у 2-годинне вікно',
    },
    sixOne: {
      description: 'Один день голодування на тиждень. Цього дня — не більше ніж 500 ккал',
    },
    fiveTwo: {
      description: 'Два дні голодування на тиждень, між ними два дні перерви. Пийте воду',
    },
  },
};
