import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Добавить',
  skip: 'Пропустить',
  later: 'Позже',
  height: 'Рост',
  nutrition: 'Питание',
  yearsOld: '{{value}} лет',
  goalEqual: 'Цель = {{value}}',
  burnedKcal: 'Сожжено: {{kcal}} ккал',
  cheatMealGoal: 'Читмил! Сегодня цель выше!',
  lowHealthScore: 'Низкая полезность',
  mediumHealthScore: 'Средняя полезность',
  highHealthScore: 'Высокая полезность',
  whatsNew: 'Что нового',
  updateDetails: 'Уточнить данные',
  updateDetailsDescription:
    'Хотите уточнить результат? Нажмите «Уточнить данные» и расскажите нам!',
  viewMoreDetails: 'Посмотреть подробнее',
  locked: 'Заблокировано',
  catReview: 'Может, оставите отзыв? Мяу‑мяу...',
  tryNewLook: 'Примерьте новый образ!',
  customizeYourTracking: 'Настройте трекинг под себя',
  customizeYourTrackingFirstDescription:
    'У утки новые друзья! Поздоровайтесь с бобром, капибарой, пандой, котом и пришельцем.',
  customizeYourTrackingDescriptionSecond2:
    'Нажмите кнопку «Лапка» и выберите образ по душе — вперёд!',
  settings: {
    fastingReminders: 'Напоминания о голодании',
    macrosView: {
      title: 'Показ макросов',
      description: 'Нажмите на маскота, чтобы увидеть макросы',
    },
  },
  deleteAccount: {
    description: 'Ваши фото и аккаунт тоже будут удалены.',
  },
  onboarding: {
    goalAndFocus: 'Цель и мотивация',
    bodyData: 'Параметры тела',
    lifestyle: 'Образ жизни',
    eatingHabits: 'Привычки в еде',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'В одиночку',
        withDovuDesc: 'С Dovu',
      },
      habit: {
        gotIt: 'Понятно!',
      },
      clock: {
        gotIt: 'Понятно!',
      },
      weekdays: {
        weekendCalorieGoals: 'Цели по калориям на выходные',
      },
      camera: {
        note: 'Тарелка должна целиком попасть в кадр',
      },
      logFirstMeal: {
        title: 'Сделайте первый шаг к цели!\n<green>Добавьте первый приём пищи!</green>',
        description: 'Сфотографируйте то, что будете есть в следующий раз. Dovu всё посчитает.',
        addFirstMeal: 'Добавить первый приём пищи',
      },
      magicPhotoWaiting: {
        title: 'Минутку, пожалуйста',
        settingThingsInMotion: 'Приводим всё в движение',
        adjustingThePlan: 'Уточняем план',
        gettingDovuReadyForYou: 'Готовим Dovu к работе',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Попробовать',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Подбираем вашу программу',
      customizingHealthPlan: 'Настраиваем план здоровья',
      applyingBmrFormula: 'Считаем базовый обмен',
      estimatingYourMetabolicAge: 'Оцениваем метаболический возраст',
      finalizingResults: 'Подводим итоги',
    },
  },
  errorBanner: {
    title: 'Упс! Сканирование не удалось',
    description: 'Возможно, фото размытое или тёмное, связь слабая или на снимке нет еды.',
    altDescription:
      'Возможно, штрих‑код плохо читается, связь слабая или этого продукта у нас ещё нет.',
    retry: 'Попробовать снова',
    close: 'Закрыть',
    support: 'Написать в поддержку',
  },
  screenError: {
    title: 'Этот экран не удаётся показать',
    description: 'Всё, что вы записали, сохранено. Откройте экран снова или перейдите к другому.',
    reopen: 'Открыть снова',
  },
  productCancelAlert: {
    title: 'Сбросить результат?',
    description: 'Эта еда ещё не добавлена в дневник.',
    discard: 'Сбросить',
    keep: 'Оставить',
  },
  productConfirmAlert: {
    title: 'Что съедено, то съедено!',
    description: 'Добавить эту еду в дневник за сегодня?',
    yes: 'Да, добавить',
    no: 'Не сейчас',
    dontShowAgain: 'Больше не показывать',
  },
  activeCaloriesModal: {
    trackActivity: 'Учесть активность',
    title: 'Активные калории',
    includeTheBurned:
      'Отмечайте активность, чтобы видеть, сколько калорий вы сожгли. Если хочется «подзаправиться», добавьте их к дневной норме.',
    thisAmountWill: 'Это количество добавится к вашей дневной норме калорий',
    toRefuelToday:
      'Сегодня вы сожгли {{kcal}} ккал. Чтобы вы могли восполнить силы, мы добавили их к дневной норме калорий',
    addThemToYour:
      'Сегодня вы сожгли {{kcal}} ккал. Добавьте их к дневной цели, чтобы восполнить силы',
    addBurnedCalories: 'Добавить сожжённые калории',
    base: 'База',
    totalGoal: 'Итоговая цель',
    burned: 'Сожжено',
    awesome: 'Отлично',
  },
  cameraTutorial: {
    title: 'Сделайте чёткое фото',
    description:
      'Держите телефон над тарелкой, найдите хороший свет и проследите, чтобы вся еда была в кадре',
  },
  describeFood: 'Описать еду',
  describeFoodDescription: 'Укажите подробности: порцию, размер или ингредиенты',
  scan: 'Сканировать',
  dailyLog: {
    logged: 'Добавлено: {{count}}',
    loggedFoods: 'Добавленная еда',
    trackAgain: 'Учесть снова',
    hurryUp: 'Добавьте что‑нибудь вкусное, чтобы это исправить!',
    timepicker: {
      title: 'Выберите время приёма пищи',
      description: 'Так запись окажется на своём месте в дневнике',
    },
  },
  fixScreen: {
    buttonText: 'Обновить',
  },
  nutritionGoalsModal: {
    currentKcal: 'Сейчас: {{totalCalories}} ккал',
  },
  tabs: {
    statistics: 'Статистика',
    profile: 'Профиль',
  },
  statistics: {
    yourStatsWillShow: 'Здесь появится ваша статистика',
    trackYourFirstFood: 'Добавьте первый приём пищи, чтобы увидеть свой прогресс',
  },
  wellness: {
    sync: {
      button: 'Разрешить и подключить',
    },
  },
  streak: {
    notifications: {
      title: '{{dayNumber}}-й день вашего челленджа!',
      body: 'Добавьте сегодня приём пищи — ваша серия ждёт',
    },
  },
  newYearChallenge: {
    day7Badge: 'бейдж серии 7 дней',
  },
  mealEdit: {
    continue: 'Продолжить',
    done: 'Готово',
  },
  mealPlan: {
    activeTitle: 'Ваш план питания',
    logMeal: 'Записать: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Примеры неудачных фото',
  },
};
