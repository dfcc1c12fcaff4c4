import { type TextParts } from '../textParts';

export const fastingTexts: TextParts['fastingTexts'] = {
  fasting: {
    title: 'Голодание',
    plan: 'План {{value}}',
    yourFasts: 'Ваши голодания',
    hereWillBeYourFastingHistory: 'Здесь появится история ваших голоданий',
    startFast: 'Начать голодание',
    endFast: 'Завершить голодание',
    youFastEndsIn: 'До конца голодания',
    extraFastingTime: 'Голодание сверх плана',
    youFastedFor: 'Вы голодали',
    untilNextFasting: 'До следующего голодания',
    sinceLastFasting: 'С последнего голодания',
    timeToFast: 'Время голодать',
    fastingUntil: 'Голодание {{fastingHours}}ч, до {{fastingUntil}}',
    fastingEnded: 'Голодание {{fastingHours}}ч, закончилось в {{fastingUntil}}',
    eatingUntil: 'Питание {{eatingHours}}ч, до {{eatingUntil}}',
    eatingEnded: 'Питание {{eatingHours}}ч, закончилось в {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}}ч до перехода в режим жиросжигания',
    yourBodySwitchesToFatBurning: 'Организм переходит в режим жиросжигания',
    fatBurningHours: '~{{hours}}ч — жиросжигание',
    enjoyYourMealsAndStart: 'Приятного аппетита! Начните голодание, когда будете готовы',
    startFastWhenYouReady: 'Начните голодание, когда будете готовы',
    nowEat: '🍎 Питание!',
    nowFast: '🔥 Голодание!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Включите уведомления</bold>, чтобы легче достигать целей голодания',
    fastingPlans: 'Планы голодания',
    modals: {
      intro: {
        title: 'Начинать голодание лучше всего вечером',
        gotIt: 'Понятно',
        description:
          'Пропустите один основной приём пищи, а остальное сделает ночь. Самую долгую часть голодания вы просто проспите.',
      },
      fastingStartTime: {
        title: 'Голодание начинается, когда вы закончили последний приём пищи',
        todayAt: 'Сегодня в {{at}}',
        anotherTime: 'Другое время',
      },
      lastEating: {
        title: 'Когда вы ели в последний раз?',
        description: 'С этого времени начнётся ваше голодание',
      },
      fastingEnd: {
        title: 'Когда закончилось голодание?',
        description: 'С этого времени начнётся окно питания',
        recordFast: 'Записать голодание',
      },
      fastingLessGoal: {
        description: 'Вы ещё не достигли цели. Уверены, что хотите завершить голодание?',
      },
      fastingLess9: {
        description:
          'Если перерыв между приёмами пищи меньше 9 часов, он не считается голоданием и не попадёт в историю.',
        cancelThisFast: 'Отменить это голодание',
      },
      longFasting: {
        title: 'Очень долгое голодание',
        description: 'Вы действительно голодали последние {{hours}} часов?',
        yes: 'Да',
      },
    },
    endThisFast: 'Завершить голодание?',
    continueFast: 'Продолжить голодание',
    changeEndTime: 'Изменить время окончания',
    totalFastingTime: 'Общее время голодания',
    hrsMin: '<mono>{{hrs}}</mono> ч <mono>{{min}}</mono> мин',
    fatBurnDuration: 'Последние ~{{hours}}<mono>{{minutes}}</mono> мин — 🔥 жиросжигание',
    hrs: '<mono>{{hours}}</mono> ч ',
    goalNotReached: 'Цель интервального голодания пока не достигнута',
    great: 'Отлично!',
    alert: {
      title: 'Вы уверены, что хотите добавить еду?',
      description: 'Сейчас у вас окно голодания',
    },
    notifications: {
      fasting: {
        completeTitle: 'Голодание завершено💯',
        completeDescription: 'Окно питания открыто',
      },
      eating: {
        completeTitle: 'Пора голодать🔥',
        completeDescription: 'Начните голодание, чтобы добиться желаемых результатов',
      },
    },
    onboarding: {
      title: 'Интервальное голодание',
      pages: {
        about: {
          title: 'Голодание — это про то, когда вы едите, а не что вы едите',
          include: 'Включая',
          sleepTime: 'Время сна',
          fastingPeriod: 'Период голодания',
          avoidConsuming: 'Не потребляйте калории',
          eatingPeriod: 'Период питания',
          enjoyMeals: 'Приятного аппетита',
          supportedBy: 'Поддержано <bold>16\u00a0473</bold> экспертами',
          description:
            'Интервальное голодание — это режим питания, в котором чередуются периоды голодания и еды',
          weOffer: 'Всё, что вы здесь найдёте, основано на науке и подобрано под вас',
        },
        stages: {
          title: 'Стадии голодания',
          description: 'Во время голодания организм проходит разные стадии',
          '11ofFasting': '11–12 ч голодания',
          transition: 'Переход в режим голодания',
          '12ofFasting': '12+ ч голодания',
          deepFasting: 'Глубокое голодание и кетоз',
          whenTheBody:
            'Когда глюкоза из последнего приёма пищи израсходована, организм обращается к запасам жира',
          theBodyEnters:
            'Организм входит в кетоз: превращает жир в кетоновые тела и получает из них энергию.',
          rememberThat: 'Все люди разные, поэтому у вас эти стадии могут начаться раньше или позже',
        },
        plans: {
          title: 'Выберите план голодания',
          descriptionTwo: 'Ваше голодание — ваши правила. Выберите то, что подходит именно вам',
          recommended: 'Рекомендуем',
          sixteenEight:
            'Самый популярный и сбалансированный план. 16 часов голодания, 8 часов питания. Простой ритм, с которым легко втянуться без стресса',
          fourteenTen: 'Мягкое начало: 14 часов голодания и 10‑часовое окно питания',
          twentyFour: '20 часов голодания. 1–2 приёма пищи в день в 4‑часовое окно',
          twentyTwoTwo: '22 часа голодания. Один приём пищи в день в 2‑часовое окно',
        },
        schedule: {
          title: 'Ваш график голодания',
          fasting: 'Голодание',
          eating: 'Питание',
          eatingWindowStart: 'Начало окна питания',
          mostOften:
            'Большинство пропускает завтрак или ужин либо, в зависимости от плана, ест всего один‑два раза в день. Чтобы понять, какой приём пищи пропустить, выберите время первого.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Мягкое начало: 14 часов голодания и 10‑часовое окно питания',
    },
    sixteenEight: {
      description: 'Наш самый популярный план! 16 часов голодания, 8 часов питания',
    },
    twentyFour: {
      description: '20 часов голодания. 1–2 приёма пищи в день в 4‑часовое окно',
    },
    twentyTwoTwo: {
      description: '22 часа голодания. Один приём пищи в день в 2‑часовое окно',
    },
    sixOne: {
      description: 'Один день голодания в неделю. В этот день — не больше 500 калорий',
    },
    fiveTwo: {
      description: 'Два дня голодания в неделю, между ними два дня перерыва. Пейте воду',
    },
  },
};
