export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Доброе утро! 🌞',
    description: 'Запиши завтрак, пока кофе не остыл. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Планируй заранее! 📅',
    description: 'Реши прямо сейчас, что будет на обед. 🥪 Перекус в сумке тоже выручит. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Возьми перекус! 🥜',
    description: 'Орехи или фрукты лучше, чем автомат со снеками. Продумай перекусы сейчас. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Сначала фото, потом еда! 📸',
    description: 'Сфотографируй завтрак, прежде чем начать есть. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Яйца или овсянка? 🥚',
    description: 'Что бы ни было на завтрак, запиши его и заметь, надолго ли хватит сытости. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Завтрак с планом вкуснее',
    description: 'Давай спланируем еду на сегодня, от завтрака до ужина. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Ужин начинается уже сейчас',
    description: 'Достань продукты из морозилки перед выходом. 🧊 Что приготовишь?',
  },
  gpt_breakfast_8: {
    title: 'Можно и не спешить. 🐢',
    description: 'Поешь, когда проголодаешься, и сразу запиши. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Привет, голод! 👋',
    description: 'Сначала запишем этот завтрак, а об обеде подумаем потом. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Хочется сладкого? 🍦',
    description: 'Внеси его в план сейчас и ешь потом без угрызений совести. 😋',
  },
  gpt_breakfast_11: {
    title: 'Подъем и запись! 🌅',
    description: 'Завтрак займет несколько минут, а запись — несколько секунд. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Утренний настрой! 🤙',
    description: 'Выбери еду на день сейчас, пока голод не решил за тебя. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Заправься перед дорогой! 🚴‍♂️',
    description: 'На хорошем завтраке можно ехать все утро. Только сначала запиши его. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Добавь красок! 🌈',
    description: 'Ягоды, помидоры или шпинат украсят любой завтрак. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Начни с белка! 🍳',
    description: 'Яйца, йогурт или фасоль на завтрак дольше не дают проголодаться. 💪',
  },
  gpt_breakfast_16: {
    title: 'Впереди насыщенный день! 💼',
    description: 'Выбери обед сейчас, чтобы день не выбрал его за тебя. 📌',
  },
  gpt_breakfast_17: {
    title: 'Перехитри вечерний голод! 🍫',
    description: 'Тяга к сладкому любит пропущенные обеды. Запланируй перекус на потом. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Попробуй маленький трюк! 🪄✨',
    description:
      'Запиши завтрак до того, как съешь его. Такой прием быстро входит в привычку. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Сначала вода! 💧🥛',
    description: 'Выпей стакан, потом позавтракай, потом быстро запиши. ✅',
  },
  gpt_breakfast_20: {
    title: 'Вспомни, ради чего все это.',
    description: 'Помни об этом, когда планируешь еду на сегодня.',
  },
  gpt_track_calories_1: {
    title: 'Из мелочей складывается целое! 🧩',
    description: 'Каждая запись чуть яснее показывает, как ты ешь. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Ты справишься! 💪',
    description: 'Запиши всю еду за сегодня, и цель станет на день ближе. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Шаг за шагом, калория за калорией. 📊',
    description: 'Именно так и достигают целей по весу. Запиши следующий прием пищи. 👣',
  },
  gpt_track_calories_4: {
    title: 'Что-то не записано? 🤷',
    description: 'Добавь сейчас по памяти. Лучше примерно, чем никак.',
  },
  gpt_track_calories_5: {
    title: 'Выйди прогуляться! 🚶‍♀️',
    description: 'А потом запиши прогулку. Любое движение идет в зачет дня. 👟',
  },
  gpt_track_calories_6: {
    title: 'Масло тоже считается! 🫒',
    description: 'Ложка на сковороде — это тоже калории. Запиши ее вместе с блюдом. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Держи ритм! 🥁',
    description: 'Записывай сразу после еды, и потом ничего не придется наверстывать. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Идеальные дни не нужны! 🙂',
    description: 'Один плотный ужин не испортит неделю. Запиши его и живи дальше.',
  },
  gpt_track_calories_9: {
    title: 'Хак для загруженных дней! ⚡️',
    description: 'Сохрани то, что ешь часто, и добавляй снова одним касанием. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Смотри, какой путь пройден! 🏔️',
    description: 'Открой статистику: там все дни с записями. 📈',
  },
  gpt_track_calories_11: {
    title: 'Ужинаешь не дома? 🍝',
    description: 'Сними тарелку до первого кусочка, а потом наслаждайся. 📸',
  },
  gpt_track_calories_12: {
    title: 'Никто не ставит оценок твоему дневнику. 🤝',
    description: 'Больше всего помогает честная запись. Печенье тоже впиши. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Голод? Тогда ешь! 🍽️',
    description: 'Если это просто скука, короткая прогулка поможет лучше. А что съешь — запиши.',
  },
  gpt_track_calories_14: {
    title: 'Не сбавляй ход! 🚴‍♂️',
    description: 'Твоя серия растет с каждым днем, когда ты записываешь еду. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Больше вдохновения! 🌈',
    description: 'Приготовь овощ, до которого не доходили руки, и запиши, что получилось. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Гибкость лучше строгости! 🤸‍♀️',
    description: 'Оставь место любимой еде. Такого плана легко держаться. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Считай и напитки! 🥤',
    description: 'Сок, латте, пиво: легко забыть, быстро записать. ☕',
  },
  gpt_track_calories_18: {
    title: 'Узнай, чем ты наедаешься надолго.',
    description: 'Твой дневник знает ответ. Загляни в записи за последние дни. 👀',
  },
  gpt_track_calories_19: {
    title: 'Терпение и прогресс! ⏳',
    description: 'Вес то растет, то падает. Важны твои привычки.',
  },
  gpt_track_calories_20: {
    title: 'Все записано? ✅',
    description: 'Добавь то, что съедено после последней записи, и день снова записан полностью.',
  },
  features_push_1: {
    title: 'Пора записать еду 🍽️',
    description: 'Сфотографируй то, что ешь, - это дело пары секунд.',
  },
  features_push_1_test_has_log: {
    title: 'Хорошее начало 👌',
    description: 'Первый приём пищи записан — добавь следующий, когда сядешь за стол.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Почти готово 💪',
    description: 'Запись уже начата. Давай закончим её.',
  },
  features_push_1_test_not_started_log: {
    title: 'Начнём, когда захочешь',
    description: 'Одного приёма пищи хватит, чтобы запустить твой план.',
  },
  features_push_3_test_has_log: {
    title: 'Закрепи привычку',
    description: 'Вчера запись была. Начни и сегодня так же — с завтрака.',
  },
  features_push_3_test_no_logs: {
    title: 'Новый день, новый старт 🌱',
    description: 'Запиши первый за день приём пищи — хватит одного фото.',
  },
  features_push_2: {
    title: 'Твой план по весу готов 🎯',
    description: 'Твой персональный план ждет - проверь его сейчас.',
  },
  features_push_3: {
    title: 'Сегодняшний день — в дневник 📝',
    description: 'Запиши все, что уже съедено, включая перекусы.',
  },
  features_push_4: {
    title: 'Присматриваешься к голоданию? 🌙',
    description: 'Почти все сделает ночь - нажми и узнай, подойдет ли это тебе.',
  },
  features_push_5: {
    title: 'Твоя тарелка = прогресс 🥗',
    description: 'Записывай, что на ней, - и поймешь, что работает.',
  },
  features_push_6: {
    title: 'Умное питание 💡',
    description: 'Твои личные советы по питанию готовы - нажми, чтобы прочитать.',
  },
  features_push_7: {
    title: 'Увидь результат раньше 📈',
    description: 'Считай калории, и быстро поймешь, что стоит изменить.',
  },
  features_push_8: {
    title: 'Встань на весы ⚖️',
    description: 'Взвешивайся каждый день - и скачки веса сложатся в понятную линию.',
  },
  features_push_9: {
    title: 'Нет сил? ⚡',
    description: 'Возможно, дело в еде — запиши ее и узнай.',
  },
  features_push_10: {
    title: 'Сегодня хватит одного шага 👣',
    description: 'Сделай его навстречу цели - план подскажет какой.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Новая неделя — новая отметка ⚖️',
      description: 'Внесите вес сегодня и следите за прогрессом.',
    },
    friday: {
      title: 'Ваш прогресс за неделю 📊',
      description: 'Взвесьтесь сейчас, чтобы сравнить с понедельником',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Запишите еду одним фото',
    description: 'Снимите тарелку — Dovu сам посчитает калории',
  },
  easyTracking_push_1_unfinished: {
    title: 'Осталось чуть‑чуть 👍',
    description: 'Сделайте фото — Dovu сам всё посчитает',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Готовы к новому дню?',
    description: 'Сфотографируйте завтрак и увидите свой план на {{caloriesTotal}} ккал',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Начните с фото 📷',
    description: 'Сфотографируйте завтрак — Dovu сам посчитает калории',
  },
  easyTracking_push_3_has_log_today: {
    title: 'На сегодня осталось {{caloriesLeft}} ккал',
    description: 'Добавьте обед — хватит одного фото',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Ваш план на сегодня: {{caloriesTotal}} ккал',
    description: 'Начать можно с фото обеда',
  },
  easyTracking_push_4_active: {
    title: 'Продолжайте в том же духе',
    description: 'Сфотографируйте завтрак: на сегодня у вас {{caloriesTotal}} ккал',
  },
  easyTracking_push_4_lapsed: {
    title: 'Продолжите с того же места',
    description: 'Сфотографируйте еду: на сегодня у вас {{caloriesTotal}} ккал',
  },
  easyTracking_push_4_never_logged: {
    title: 'Хватит одного фото 📷',
    description: 'Не нужно печатать и искать — Dovu сам посчитает калории',
  },
  easyTracking_push_5_active: {
    title: 'Завтрак — одно фото',
    description: 'Теперь запись занимает секунды. Ваш план на сегодня: {{caloriesTotal}} ккал',
  },
  weightLoss_push_1_not_logged: {
    title: 'Ваш план начинается с еды',
    description: 'Запишите приём пищи и начните двигаться к {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Первый шаг наполовину сделан',
    description: 'Закончите запись, чтобы запустить свой план',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'На день ближе к цели',
    description: 'Записывайте еду и сегодня, чтобы двигаться к {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Сегодня хороший день, чтобы начать',
    description: 'Начните записывать еду сегодня, чтобы достичь {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Вы на верном пути',
    description: 'Запишите обед, чтобы и дальше двигаться к {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Не сбивайтесь с пути к {{goalWeight}}',
    description: 'Запишите обед и посмотрите, как идёт день',
  },
  weightLoss_push_4_active: {
    title: 'Ваши усилия складываются',
    description: 'Запишите еду сегодня, чтобы не сбиться с пути к {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Пропущенный день — это просто день',
    description: 'Запишите приём пищи, чтобы вернуться на путь к {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Цель ждёт вас',
    description: 'Запишите один приём пищи и сделайте первый шаг к {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Привычка уже складывается',
    description: 'Записывайте еду и дальше, чтобы достичь {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'До первого инсайта — один приём пищи',
    description: 'Запишите его, и Dovu начнёт замечать ваши привычки',
  },
  insights_push_1_unfinished: {
    title: 'Первый инсайт уже близко',
    description: 'Закончите запись, и Dovu сможет искать паттерны',
  },
  insights_push_2_logged_yesterday: {
    title: 'Паттерн начинает проявляться',
    description: 'Запишите еду за сегодня, чтобы увидеть больше',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Инсайты ждут вас',
    description: 'Запишите завтрак, и Dovu возьмётся за дело',
  },
  insights_push_3_has_log_today: {
    title: 'На сегодня осталось {{caloriesLeft}} ккал',
    description: 'Запишите обед, чтобы картина была полной',
  },
  insights_push_3_no_log_today: {
    title: 'Сегодня пока чистая страница',
    description: 'Запишите обед, и Dovu узнает о вас больше',
  },
  insights_push_4_active: {
    title: 'Данные уже за два дня',
    description: 'Запишите еду сегодня, и паттерн станет яснее',
  },
  insights_push_4_lapsed: {
    title: 'Ваши инсайты на паузе',
    description: 'Запишите приём пищи, чтобы продолжить',
  },
  insights_push_4_never_logged: {
    title: 'Интересно, как вы питаетесь на самом деле?',
    description: 'Запишите один приём пищи, и Dovu начнёт рассказывать',
  },
  insights_push_5_active: {
    title: 'Ваш 3‑дневный паттерн готов',
    description: 'Загляните и узнайте, что нашёл Dovu в вашем питании',
  },
};
