import { type TextParts } from '../textParts';

export const settingsTexts: TextParts['settingsTexts'] = {
  settings: {
    title: 'Подешавања',
    viewStatistics: 'Прикажи статистику',
    viewAll: 'Прикажи све',
    healthData: 'Здравствени подаци',
    appSettings: 'Подешавања апликације',
    beginAgain: {
      title: 'Почни изнова',
      alert: {
        title: 'Почети изнова?',
        description:
          'Обрисаће се ваш напредак и сви ваши уноси, а калоријски циљ ћете моћи поново да израчунате. Да ли сте сигурни да желите да наставите?',
        startFresh: 'Почните изнова',
      },
    },
    stopFastingTracker: {
      title: 'Заустави тракер поста',
      alert: {
        title: 'Зауставити тракер поста?',
        description:
          'Активни план поста ће се зауставити. Можете га поново покренути у било ком тренутку',
        stopPlan: 'Заустави план',
      },
    },
    burnedCalories: {
      title: 'Потрошене калорије',
      description: 'Додајте активност свом дневном циљу',
    },
    metricSystem: {
      title: 'Метрички систем',
      switch: {
        turnOff: 'Искључите да бисте користили империјалне јединице',
        turnOn: 'Укључите да бисте користили метричке јединице',
      },
    },
    language: 'Језик',
    speech: 'Језик говора',
    account: 'Налог',
    signIn: 'Пријавите се',
    profile: 'Профил',
    signOut: 'Одјавите се',
    wantToSignOut: 'Желите да се одјавите?',
    other: 'ОСТАЛО',
    rate: 'Оцените апликацију',
    support: 'Контактирајте подршку',
    termsConditions: 'Услови коришћења',
    confidentiality: 'Политика приватности',
    supportError: {
      title: 'Апликација за пошту није подешена',
      openMail: 'Отвори пошту',
    },
    calorieGoal: {
      title: 'Циљ калорија',
      description:
        'Када сами мењате циљ калорија, имајте у виду да то може утицати на мршављење и на ваше здравље.',
      kcalDay: 'ккал / дан',
      save: 'Сачувај',
      alert: {
        title: 'Циљ је пренизак',
        description:
          'Из здравствених разлога, дневни циљ калорија мора бити најмање 1500 ккал за жене и 1800 ккал за мушкарце. Изаберите већи циљ да наставите.',
        gotIt: 'Разумем',
      },
    },
  },
  deleteAccount: {
    title: 'Избришите налог',
    areYouSure: 'Да ли сте сигурни да желите да избришете налог?',
    intro: 'Сви ваши подаци у апликацији биће одмах избрисани и неће моћи да се врате.',
    deviceTitle: 'Delete all data on this device?',
    accountStays: 'If you have an account, it stays. To delete it too, sign in first.',
    signedOutTitle: 'You’ve been signed out',
    signedOutDescription:
      'Your account wasn’t deleted, and everything is still here. Sign in again, then delete it.',
    errorTitle: 'Дошло је до грешке при брисању налога.',
    errorOk: 'У реду',
    errorSupport: 'Подршка',
  },
};
