import { type TextParts } from '../textParts';

export const fastingTexts: TextParts['fastingTexts'] = {
  fasting: {
    title: 'Гладуване',
    plan: 'План {{value}}',
    yourFasts: 'Вашите пости',
    hereWillBeYourFastingHistory: 'Тук ще се появи историята на постите ви',
    startFast: 'Старт на поста',
    endFast: 'Край на поста',
    youFastEndsIn: 'Постът ви приключва след',
    extraFastingTime: 'Допълнително време на пост',
    youFastedFor: 'Гладували сте',
    untilNextFasting: 'До следващия пост',
    sinceLastFasting: 'От последния пост',
    timeToFast: 'Време е за пост',
    fastingUntil: '{{fastingHours}}ч пост, до {{fastingUntil}}',
    fastingEnded: '{{fastingHours}}ч пост, приключил в {{fastingUntil}}',
    eatingUntil: '{{eatingHours}}ч хранене, до {{eatingUntil}}',
    eatingEnded: '{{eatingHours}}ч хранене, приключило в {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning:
      'Остават ~{{hours}}ч, докато тялото ви премине към изгаряне на мазнини',
    yourBodySwitchesToFatBurning: 'Тялото ви преминава към изгаряне на мазнини',
    fatBurningHours: '~{{hours}}ч е фазата на изгаряне на мазнини',
    enjoyYourMealsAndStart: 'Насладете се на храната и започнете поста, когато сте готови',
    startFastWhenYouReady: 'Започнете поста, когато сте готови',
    nowEat: '🍎 Хранене!',
    nowFast: '🔥 Пост!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Включете известията</bold>, за да постигате целите си за гладуване',
    fastingPlans: 'Планове за гладуване',
    modals: {
      intro: {
        title: 'Вечерта е най-доброто време да започнете поста',
        gotIt: 'Разбрах',
        description:
          'Пропуснете едно основно хранене и оставете нощта да свърши повечето работа. Ще проспите най-дългата част от поста.',
      },
      fastingStartTime: {
        title: 'Постът започва в края на последното ви хранене',
        todayAt: 'Днес в {{at}}',
        anotherTime: 'Друг час',
      },
      lastEating: {
        title: 'Кога хапнахте за последно?',
        description: 'Оттогава ще започне следващият ви пост',
      },
      fastingEnd: {
        title: 'Кога приключи постът ви?',
        description: 'Оттогава ще започне прозорецът ви за хранене',
        recordFast: 'Запиши поста',
      },
      fastingLessGoal: {
        description:
          'Още не сте постигнали целта си. Сигурни ли сте, че искате да приключите поста?',
      },
      fastingLess9: {
        description:
          'Ако интервалът между храненията е под 9 часа, не се счита за пост и няма да се появи в историята ви.',
        cancelThisFast: 'Отмени този пост',
      },
      longFasting: {
        title: 'Много дълъг пост',
        description: 'Наистина ли гладувахте последните {{hours}} часа?',
        yes: 'Да',
      },
    },
    endThisFast: 'Да приключим този пост?',
    continueFast: 'Продължи поста',
    changeEndTime: 'Промени края',
    totalFastingTime: 'Общо време на пост',
    hrsMin: '<mono>{{hrs}}</mono> ч <mono>{{min}}</mono> мин',
    fatBurnDuration:
      'Последните ~{{hours}}<mono>{{minutes}}</mono> минути сте 🔥 в режим на изгаряне на мазнини',
    hrs: '<mono>{{hours}}</mono> ч',
    goalNotReached: 'Не постигнахте целта си за периодично гладуване',
    great: 'Чудесно!',
    alert: {
      title: 'Сигурни ли сте, че искате да запишете храна?',
      description: 'В момента сте в периода си на гладуване',
    },
    notifications: {
      fasting: {
        completeTitle: 'Постът приключи💯',
        completeDescription: 'Можете да се храните',
      },
      eating: {
        completeTitle: 'Време за пост🔥',
        completeDescription: 'Започнете поста, за да постигнете желаните резултати',
      },
    },
    onboarding: {
      title: 'Периодично гладуване',
      pages: {
        about: {
          title: 'При гладуването важното е кога ядете, а не какво',
          include: 'Включва',
          sleepTime: 'Време за сън',
          fastingPeriod: 'Период на гладуване',
          avoidConsuming: 'Избягвайте калории',
          eatingPeriod: 'Период на хранене',
          enjoyMeals: 'Насладете се на храната',
          supportedBy: 'Подкрепено от <bold>16 473</bold> експерти',
          description:
            'Периодичното гладуване е режим, при който периодите на гладуване и на хранене се редуват',
          weOffer: 'Това, което ще намерите тук, стъпва на науката и е съобразено с вас',
        },
        stages: {
          title: 'Етапи на гладуването',
          description: 'По време на гладуването тялото преминава през различни етапи',
          '11ofFasting': '11–12 ч гладуване',
          transition: 'Преход към режим на гладуване',
          '12ofFasting': '12+ ч гладуване',
          deepFasting: 'Дълбоко гладуване и кетоза',
          whenTheBody:
            'След като изразходва глюкозата от последното хранене, тялото ви посяга към запасите си от мазнини',
          theBodyEnters:
            'Тялото ви навлиза в кетоза. То превръща мазнините в кетонови тела и ги използва за енергия.',
          rememberThat:
            'Всяко тяло е различно, затова при вас тези етапи може да започнат по-рано или по-късно',
        },
        plans: {
          title: 'Изберете своя план за гладуване',
          descriptionTwo: 'Вашият пост, вашите правила. Изберете каквото ви подхожда най-добре',
          recommended: 'Препоръчано',
          sixteenEight:
            'Най-популярният и балансиран план: 16 часа гладуване, 8 часа хранене. Лесен ритъм за плавен старт без стрес',
          fourteenTen: 'Лесен старт: 14 часа гладуване и 10-часов прозорец за хранене',
          twentyFour: '20 часа гладуване. 1–2 хранения на ден в 4-часов прозорец',
          twentyTwoTwo: '22 часа гладуване. Едно хранене на ден с 2-часов прозорец за хранене',
        },
        schedule: {
          title: 'Вашият график за гладуване',
          fasting: 'Гладуване',
          eating: 'Хранене',
          eatingWindowStart: 'Начало на прозореца за хранене',
          mostOften:
            'Обикновено хората пропускат закуска или вечеря или ядат 1–2 пъти дневно според плана си. За да решите кое хранене да пропуснете, изберете часа на първото си хранене.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Лесен старт: 14 часа гладуване и 10-часов прозорец за хранене',
    },
    sixteenEight: {
      description: 'Най-популярният ни план! 16 часа гладуване, 8 часа хранене',
    },
    twentyFour: {
      description: '20 часа гладуване. 1–2 хранения на ден в 4-часов прозорец',
    },
    twentyTwoTwo: {
      description: '22 часа гладуване. Едно хранене на ден с 2-часов прозорец за хранене',
    },
    sixOne: {
      description: 'Един ден гладуване седмично. До 500 калории в гладуващия ден',
    },
    fiveTwo: {
      description:
        'Два дни гладуване седмично. Два дни почивка между тях. Не забравяйте да пиете вода',
    },
  },
};
