export const fastingTexts = {
  fasting: {
    title: 'Пост',
    plan: 'План {{value}}',
    yourFasts: 'Ваши постови',
    hereWillBeYourFastingHistory: 'Овде ће бити историја ваших постова',
    startFast: 'Започни пост',
    endFast: 'Заврши пост',
    youFastEndsIn: 'Пост се завршава за',
    extraFastingTime: 'Додатно време поста',
    youFastedFor: 'Постите већ',
    untilNextFasting: 'До следећег поста',
    sinceLastFasting: 'Од последњег поста',
    timeToFast: 'Време је за пост',
    fastingUntil: '{{fastingHours}}ч поста, до {{fastingUntil}}',
    fastingEnded: '{{fastingHours}}ч поста, завршено: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}}ч једења, до {{eatingUntil}}',
    eatingEnded: '{{eatingHours}}ч једења, завршено: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}}ч до преласка тела на сагоревање масти',
    yourBodySwitchesToFatBurning: 'Ваше тело прелази на сагоревање масти',
    fatBurningHours: '~{{hours}}ч је сагоревање масти',
    enjoyYourMealsAndStart: 'Уживајте у оброцима и започните пост кад будете спремни',
    startFastWhenYouReady: 'Започните пост кад будете спремни',
    nowEat: '🍎 Једи!',
    nowFast: '🔥 Пост!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Укључите обавештења</bold> да лакше остварите циљеве поста',
    fastingPlans: 'Планови поста',
    modals: {
      intro: {
        title: 'Вече је најбоље време за почетак поста',
        gotIt: 'Разумем',
        description:
          'Прескочите један главни оброк, а остало препустите ноћи. Најдужи део поста ћете преспавати.',
      },
      fastingStartTime: {
        title: 'Пост почиње када завршите последњи оброк',
        todayAt: 'Данас у {{at}}',
        anotherTime: 'Друго време',
      },
      lastEating: {
        title: 'Када сте последњи пут јели?',
        description: 'Од тог времена почиње ваш пост',
      },
      fastingEnd: {
        title: 'Када се ваш пост завршио?',
        description: 'Од тог времена почиње период једења',
        recordFast: 'Забележи пост',
      },
      fastingLessGoal: {
        description: 'Још нисте достигли циљ. Да ли сте сигурни да желите да завршите пост?',
      },
      fastingLess9: {
        description:
          'Ако је размак између оброка краћи од 9 сати, не рачуна се као пост и неће се појавити у историји.',
        cancelThisFast: 'Поништи овај пост',
      },
      longFasting: {
        title: 'Веома дуг пост',
        description: 'Да ли заиста постите већ {{hours}} ч? Овако дуг пост захтева надзор лекара.',
        yes: 'Да',
      },
    },
    endThisFast: 'Завршити овај пост?',
    continueFast: 'Настави пост',
    changeEndTime: 'Промени време завршетка',
    totalFastingTime: 'Укупно време поста',
    hrsMin: '<mono>{{hrs}}</mono> ч <mono>{{min}}</mono> мин',
    fatBurnDuration: 'Последњих ~{{hours}}<mono>{{minutes}}</mono> минута: 🔥 сагоревање масти',
    hrs: '<mono>{{hours}}</mono> ч ',
    goalNotReached: 'Нисте достигли циљ интермитентног поста',
    great: 'Одлично!',
    alert: {
      title: 'Да ли сте сигурни да желите да забележите храну?',
      description: 'Тренутно сте у периоду поста',
    },
    notifications: {
      fasting: {
        completeTitle: 'Пост је завршен💯',
        completeDescription: 'Период једења је почео',
      },
      eating: {
        completeTitle: 'Време је за пост🔥',
        completeDescription: 'Започните пост да постигнете жељене резултате',
      },
    },
    onboarding: {
      title: 'Интермитентни пост',
      pages: {
        about: {
          title: 'Код поста је важно када једете, а не шта једете',
          include: 'Укључује',
          sleepTime: 'Време спавања',
          fastingPeriod: 'Период поста',
          avoidConsuming: 'Избегавајте калорије',
          eatingPeriod: 'Период једења',
          enjoyMeals: 'Уживајте у оброцима',
          supportedBy: 'Подржано од <bold>16.473</bold> стручњака',
          description:
            'Интермитентни пост је начин исхране у којем се смењују периоди поста и периоди једења',
          weOffer: 'Све што ћете овде наћи заснива се на науци и прилагођено је вама',
        },
        stages: {
          title: 'Фазе поста',
          description: 'Током поста тело пролази кроз различите фазе',
          '11ofFasting': '11–12 сати поста',
          transition: 'Прелазак у режим поста',
          '12ofFasting': '12+ сати поста',
          deepFasting: 'Дубоки пост и кетоза',
          whenTheBody:
            'Када тело потроши глукозу из последњег оброка, почиње да користи залихе масти',
          theBodyEnters:
            'Тело полако почиње да претвара масти у кетонска тела и да их користи као енергију. За потпуну кетозу често треба више од једног дана.',
          rememberThat:
            'Код вас ове фазе могу почети раније или касније. Не постите ако имате мање од 18 година, у трудноћи, док дојите или после поремећаја исхране; ако имате дијабетес или узимате лекове, прво питајте лекара.',
        },
        plans: {
          title: 'Изаберите план поста',
          descriptionTwo: 'Ваш пост, ваша правила. Изаберите оно што вам највише одговара',
          recommended: 'Препоручено',
          sixteenEight:
            'Најпопуларнији и најуравнотеженији план поста. 16 сати поста, 8 сати једења. Лак ритам који вас без стреса уводи у пост',
          fourteenTen: 'Лаган почетак: 14 сати поста, а једење у оквиру 10 сати',
          twentyFour: '20 сати поста. 1–2 оброка дневно у оквиру 4 сата',
          twentyTwoTwo: '22 сата поста. Један оброк дневно у периоду једења од 2 сата',
        },
        schedule: {
          title: 'Ваш распоред поста',
          fasting: 'Пост',
          eating: 'Једење',
          eatingWindowStart: 'Почетак периода једења',
          mostOften:
            'Већина људи прескаче доручак или вечеру, или једе само једном или двапут дневно, зависно од плана. Да сазнате који оброк да прескочите, изаберите време првог.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Лаган почетак: 14 сати поста, а једење у оквиру 10 сати',
    },
    sixteenEight: {
      description: 'Наш најпопуларнији план! 16 сати поста, 8 сати једења',
    },
    twentyFour: {
      description: '20 сати поста. 1–2 оброка дневно у оквиру 4 сата',
    },
    twentyTwoTwo: {
      description: '22 сата поста. Један оброк дневно у периоду једења од 2 сата',
    },
    sixOne: {
      description: 'Један дан поста недељно. Највише 500 калорија на дан поста',
    },
    fiveTwo: {
      description: 'Два дана поста недељно, између њих два дана паузе. Пијте воду',
    },
  },
};
