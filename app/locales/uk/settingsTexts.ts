import { type TextParts } from '../textParts';

export const settingsTexts: TextParts['settingsTexts'] = {
  settings: {
    title: 'Налаштування',
    viewStatistics: 'Переглянути статистику',
    viewAll: 'Переглянути все',
    healthData: 'Дані про здоров’я',
    appSettings: 'Налаштування застосунку',
    beginAgain: {
      title: 'Почати знову',
      alert: {
        title: 'Почати знову?',
        description:
          'Ваш прогрес і всі ваші записи буде видалено, а ціль за калоріями можна буде розрахувати заново. Ви впевнені, що хочете продовжити?',
        startFresh: 'Почати з чистого аркуша',
      },
    },
    stopFastingTracker: {
      title: 'Зупинити трекер голодування',
      alert: {
        title: 'Зупинити трекер голодування?',
        description: 'Активний план голодування зупиниться. Його можна відновити будь-коли',
        stopPlan: 'Зупинити план',
      },
    },
    burnedCalories: {
      title: 'Спалені калорії',
      description: 'Додавати активність до денної цілі',
    },
    metricSystem: {
      title: 'Метрична система',
      switch: {
        turnOff: 'Вимкніть, щоб використовувати імперські одиниці',
        turnOn: 'Увімкніть, щоб використовувати метричні одиниці',
      },
    },
    language: 'Мова',
    speech: 'Мова диктування',
    account: 'Обліковий запис',
    signIn: 'Увійти',
    profile: 'Профіль',
    signOut: 'Вийти',
    wantToSignOut: 'Вийти з акаунта?',
    other: 'ІНШЕ',
    rate: 'Оцінити застосунок',
    support: 'Написати в підтримку',
    termsConditions: 'Умови використання',
    confidentiality: 'Політика конфіденційності',
    supportError: {
      title: 'Поштову програму не налаштовано',
      openMail: 'Відкрити пошту',
    },
    calorieGoal: {
      title: 'Ціль за калоріями',
      description:
        'Змінюючи ціль за калоріями вручну, пам’ятайте: це може вплинути на схуднення та на здоров’я загалом.',
      kcalDay: 'ккал / день',
      save: 'Зберегти',
      alert: {
        title: 'Ціль занизька',
        description:
          'Заради вашого здоров’я денна ціль за калоріями має бути не нижчою за 1500 ккал для жінок і 1800 ккал для чоловіків. Щоб продовжити, оберіть вищу ціль.',
        gotIt: 'Зрозуміло',
      },
    },
  },
  deleteAccount: {
    title: 'Видалити обліковий запис',
    areYouSure: 'Ви впевнені, що хочете видалити обліковий запис?',
    intro: 'Усі ваші дані в застосунку буде видалено одразу й без можливості відновлення.',
    deviceTitle: 'Delete all data on this device?',
    accountStays: 'If you have an account, it stays. To delete it too, sign in first.',
    signedOutTitle: 'You’ve been signed out',
    signedOutDescription:
      'Your account wasn’t deleted, and everything is still here. Sign in again, then delete it.',
    errorTitle: 'Під час видалення облікового запису сталася помилка.',
    errorOk: 'Добре',
    errorSupport: 'Підтримка',
  },
};
