import { type TextParts } from '../textParts';

export const settingsTexts: TextParts['settingsTexts'] = {
  settings: {
    title: 'Настройки',
    viewStatistics: 'Вижте статистиката',
    viewAll: 'Виж всички',
    healthData: 'Здравни данни',
    appSettings: 'Настройки на приложението',
    beginAgain: {
      title: 'Започнете отначало',
      alert: {
        title: 'Да започнете отначало?',
        description:
          'Това ще изтрие напредъка ви и всички ваши записи и ще ви позволи да преизчислите калорийната си цел. Сигурни ли сте, че искате да продължите?',
        startFresh: 'Започнете на чисто',
      },
    },
    stopFastingTracker: {
      title: 'Спиране на тракера за гладуване',
      alert: {
        title: 'Да спрем тракера за гладуване?',
        description:
          'Това ще спре активния план за гладуване. Можете да го започнете отново по всяко време',
        stopPlan: 'Спри плана',
      },
    },
    burnedCalories: {
      title: 'Изгорени калории',
      description: 'Добавяйте активността към дневната си цел',
    },
    metricSystem: {
      title: 'Метрична система',
      switch: {
        turnOff: 'Изключете, за да ползвате имперски единици',
        turnOn: 'Включете, за да ползвате метрични единици',
      },
    },
    language: 'Език',
    speech: 'Реч',
    account: 'Акаунт',
    signIn: 'Вход',
    profile: 'Профил',
    signOut: 'Изход',
    wantToSignOut: 'Искате ли да излезете?',
    other: 'ДРУГИ',
    rate: 'Оценете приложението',
    support: 'Свържете се с поддръжката',
    termsConditions: 'Общи условия',
    confidentiality: 'Политика за поверителност',
    supportError: {
      title: 'Няма настроен пощенски клиент',
      openMail: 'Отворете пощата',
    },
    calorieGoal: {
      title: 'Калорийна цел',
      description:
        'Когато променяте калорийната си цел ръчно, имайте предвид, че това може да повлияе на отслабването или на общите ви здравни цели.',
      kcalDay: 'ккал / ден',
      save: 'Запази',
      alert: {
        title: 'Целта е твърде ниска',
        description:
          'От здравословни съображения дневната калорийна цел трябва да е поне 1500 ккал за жени и 1800 ккал за мъже. Изберете по-висока цел, за да продължите.',
        gotIt: 'Разбрано',
      },
    },
  },
  deleteAccount: {
    title: 'Изтриване на акаунт',
    areYouSure: 'Сигурни ли сте, че искате да изтриете акаунта си?',
    intro:
      'Това незабавно ще изтрие всички ваши данни в приложението и няма да могат да бъдат възстановени.',
    deviceTitle: 'Delete all data on this device?',
    accountStays: 'If you have an account, it stays. To delete it too, sign in first.',
    signedOutTitle: 'You’ve been signed out',
    signedOutDescription:
      'Your account wasn’t deleted, and everything is still here. Sign in again, then delete it.',
    errorTitle: 'Възникна грешка при изтриването на акаунта ви.',
    errorOk: 'Добре',
    errorSupport: 'Поддръжка',
  },
};
