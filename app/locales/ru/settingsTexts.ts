import { type TextParts } from '../textParts';

export const settingsTexts: TextParts['settingsTexts'] = {
  settings: {
    title: 'Настройки',
    viewStatistics: 'Посмотреть статистику',
    viewAll: 'Посмотреть все',
    healthData: 'Данные о здоровье',
    appSettings: 'Настройки приложения',
    beginAgain: {
      title: 'Начать заново',
      alert: {
        title: 'Начать заново?',
        description:
          'Ваш прогресс и все ваши записи будут удалены, а цель по калориям можно будет рассчитать заново. Продолжить?',
        startFresh: 'Начать с чистого листа',
      },
    },
    stopFastingTracker: {
      title: 'Остановить трекер голодания',
      alert: {
        title: 'Остановить трекер голодания?',
        description: 'Активный план голодания остановится. Его можно возобновить в любой момент',
        stopPlan: 'Остановить план',
      },
    },
    burnedCalories: {
      title: 'Сожжённые калории',
      description: 'Учитывать активность в дневной цели',
    },
    metricSystem: {
      title: 'Метрическая система',
      switch: {
        turnOff: 'Выключите, чтобы использовать имперские единицы',
        turnOn: 'Включите, чтобы использовать метрические единицы',
      },
    },
    language: 'Язык',
    speech: 'Язык речи',
    account: 'Аккаунт',
    signIn: 'Войти',
    profile: 'Профиль',
    signOut: 'Выйти',
    wantToSignOut: 'Выйти из аккаунта?',
    other: 'ДРУГОЕ',
    rate: 'Оценить приложение',
    support: 'Написать в поддержку',
    termsConditions: 'Условия использования',
    confidentiality: 'Политика конфиденциальности',
    supportError: {
      title: 'Почтовое приложение не настроено',
      openMail: 'Открыть почту',
    },
    calorieGoal: {
      title: 'Цель по калориям',
      description:
        'Если вы меняете цель по калориям вручную, помните: это может повлиять на снижение веса и на здоровье в целом.',
      kcalDay: 'ккал / день',
      save: 'Сохранить',
      alert: {
        title: 'Слишком низкая цель',
        description:
          'Ради вашего здоровья дневная цель по калориям должна быть не ниже 1500 ккал для женщин и 1800 ккал для мужчин. Чтобы продолжить, выберите цель выше.',
        gotIt: 'Понятно',
      },
    },
  },
  deleteAccount: {
    title: 'Удалить аккаунт',
    areYouSure: 'Вы уверены, что хотите удалить аккаунт?',
    intro: 'Все ваши данные в приложении будут удалены сразу и без возможности восстановления.',
    deviceTitle: 'Delete all data on this device?',
    accountStays: 'If you have an account, it stays. To delete it too, sign in first.',
    signedOutTitle: 'You’ve been signed out',
    signedOutDescription:
      'Your account wasn’t deleted, and everything is still here. Sign in again, then delete it.',
    errorTitle: 'При удалении аккаунта произошла ошибка.',
    errorOk: 'ОК',
    errorSupport: 'Поддержка',
  },
};
