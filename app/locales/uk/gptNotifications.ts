export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Доброго ранку! 🌞',
    description: 'Запишіть сніданок, поки кава ще гаряча. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Плануйте заздалегідь! 📅',
    description:
      'Вирішіть просто зараз, що буде на обід. 🥪 Перекус у сумці теж стане в пригоді. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Візьміть перекус! 🥜',
    description: 'Горіхи чи фрукти кращі за автомат зі снеками. Продумайте перекуси зараз. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Спершу фото, потім їжа! 📸',
    description: 'Сфотографуйте сніданок, перш ніж почати їсти. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Яйця чи вівсянка? 🥚',
    description: 'Хай що оберете, запишіть і помітьте, чи надовго вистачить ситості. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Сніданок із планом смачніший',
    description: 'Сплануймо їжу на сьогодні, від сніданку до вечері. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Вечеря починається вже зараз',
    description: 'Дістаньте продукти з морозилки, поки не пішли. 🧊 Що приготуєте?',
  },
  gpt_breakfast_8: {
    title: 'Можна й не поспішати. 🐢',
    description: 'Поїжте, коли зголоднієте, й одразу запишіть. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Привіт, голоде! 👋',
    description: 'Спершу запишімо сніданок, а про обід подумаємо потім. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Хочеться солодкого? 🍦',
    description: 'Внесіть його в план зараз і насолоджуйтеся без докорів сумління. 😋',
  },
  gpt_breakfast_11: {
    title: 'Прокидаймося й записуймо! 🌅',
    description: 'Сніданок забере кілька хвилин, а запис — кілька секунд. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Ранковий настрій! 🤙',
    description: 'Оберіть їжу на день зараз, поки голод не вирішив за вас. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Заправтеся перед дорогою! 🚴‍♂️',
    description: 'Добрий сніданок везтиме вас увесь ранок. Але спершу запишіть його. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Додайте барв! 🌈',
    description: 'Ягоди, помідори чи шпинат прикрасять будь-який сніданок. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Почніть із білка! 🍳',
    description: 'Яйця, йогурт чи квасоля на сніданок довше не дають зголодніти. 💪',
  },
  gpt_breakfast_16: {
    title: 'Попереду насичений день! 💼',
    description: 'Оберіть обід зараз, щоб день не обрав його за вас. 📌',
  },
  gpt_breakfast_17: {
    title: 'Перехитріть вечірній голод! 🍫',
    description: 'Потяг до солодкого любить пропущені обіди. Заплануйте перекус на потім. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Спробуйте маленький трюк! 🪄✨',
    description: 'Запишіть сніданок до того, як з’їсте його. Це швидко стає звичкою. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Спершу вода! 💧🥛',
    description: 'Випийте склянку, потім поснідайте, потім швидко запишіть. ✅',
  },
  gpt_breakfast_20: {
    title: 'Згадайте, заради чого все це.',
    description: 'Пам’ятайте про це, коли плануєте їжу на сьогодні.',
  },
  gpt_track_calories_1: {
    title: 'Із дрібниць складається ціле! 🧩',
    description: 'Кожен запис трохи ясніше показує, як ви їсте. 🔍',
  },
  gpt_track_calories_2: {
    title: 'У вас усе вийде! 💪',
    description: 'Запишіть усю сьогоднішню їжу, і ціль стане на день ближчою. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Крок за кроком, калорія за калорією. 📊',
    description: 'Саме так і досягають цілей за вагою. Запишіть наступний прийом їжі. 👣',
  },
  gpt_track_calories_4: {
    title: 'Щось не записали? 🤷',
    description: 'Додайте зараз із пам’яті. Краще приблизно, ніж ніяк.',
  },
  gpt_track_calories_5: {
    title: 'Вийдіть прогулятися! 🚶‍♀️',
    description: 'А потім запишіть прогулянку. Будь-який рух зараховується до дня. 👟',
  },
  gpt_track_calories_6: {
    title: 'Олія теж рахується! 🫒',
    description: 'Ложка на сковорідці — це теж калорії. Запишіть її разом зі стравою. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Тримайте ритм! 🥁',
    description: 'Записуйте одразу після їжі, і потім нічого не доведеться надолужувати. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Ідеальні дні не потрібні! 🙂',
    description: 'Одна щедра вечеря не зіпсує тижня. Запишіть її та живіть далі.',
  },
  gpt_track_calories_9: {
    title: 'Трюк для насичених днів! ⚡️',
    description: 'Збережіть те, що їсте часто, і записуйте знову одним дотиком. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Погляньте, який шлях пройдено! 🏔️',
    description: 'Відкрийте статистику: там усі дні, коли ви записували їжу. 📈',
  },
  gpt_track_calories_11: {
    title: 'Вечеряєте не вдома? 🍝',
    description: 'Зніміть тарілку, перш ніж почати їсти, а потім насолоджуйтеся. 📸',
  },
  gpt_track_calories_12: {
    title: 'Щоденнику не ставлять оцінок. 🤝',
    description: 'Найбільше допомагає чесний запис. Печиво теж впишіть. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Голодні? Тоді їжте! 🍽️',
    description:
      'Якщо це просто нудьга, коротка прогулянка допоможе краще. А що з’їсте — запишіть.',
  },
  gpt_track_calories_14: {
    title: 'Не збавляйте ходу! 🚴‍♂️',
    description: 'Ваша серія росте з кожним днем, коли ви записуєте їжу. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Шукайте натхнення! 🌈',
    description: 'Приготуйте овоч, якого ще ніколи не готували, і запишіть, що вийшло. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Гнучкість краща за суворість! 🤸‍♀️',
    description: 'Залиште місце для улюбленої їжі. Такого плану легко дотримуватися. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Рахуйте й напої! 🥤',
    description: 'Сік, лате, пиво: легко забути, швидко записати. ☕',
  },
  gpt_track_calories_18: {
    title: 'Дізнайтеся, що вас насичує.',
    description: 'Ваш щоденник знає відповідь. Перегляньте записи за останні дні. 👀',
  },
  gpt_track_calories_19: {
    title: 'Терпіння та прогрес! ⏳',
    description: 'Вага то росте, то падає. Важать ваші звички.',
  },
  gpt_track_calories_20: {
    title: 'Усе записано? ✅',
    description: 'Додайте те, що з’їли після останнього запису, і день знову записано повністю.',
  },
  features_push_1: {
    title: 'Час записати їжу 🍽️',
    description: 'Сфотографуй те, що їси, - це справа кількох секунд.',
  },
  features_push_1_test_has_log: {
    title: 'Гарний початок 👌',
    description: 'Перший прийом їжі записано — додай наступний, коли сядеш за стіл.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Майже готово 💪',
    description: 'Запис уже розпочато. Завершімо його разом.',
  },
  features_push_1_test_not_started_log: {
    title: 'Почнімо, коли захочеш',
    description: 'Одного прийому їжі вистачить, щоб запустити твій план.',
  },
  features_push_3_test_has_log: {
    title: 'Закріпи звичку',
    description: 'Учора запис був. Почни й сьогодні так само — зі сніданку.',
  },
  features_push_3_test_no_logs: {
    title: 'Новий день, новий старт 🌱',
    description: 'Запиши перший за день прийом їжі — вистачить одного фото.',
  },
  features_push_2: {
    title: 'Твій план щодо ваги готовий 🎯',
    description: 'Його складено саме для тебе - переглянь його зараз.',
  },
  features_push_3: {
    title: 'Сьогоднішній день — у щоденник 📝',
    description: 'Запиши все, що вже з’їдено, разом із перекусами.',
  },
  features_push_4: {
    title: 'Цікавить голодування? 🌙',
    description: 'Майже все зробить ніч - натисни й дізнайся, чи підійде це тобі.',
  },
  features_push_5: {
    title: 'Твоя тарілка = прогрес 🥗',
    description: 'Записуй, що на ній, - і зрозумієш, що працює.',
  },
  features_push_6: {
    title: 'Розумне харчування 💡',
    description: 'Твої особисті поради щодо харчування готові - натисни, щоб прочитати.',
  },
  features_push_7: {
    title: 'Побач результат раніше 📈',
    description: 'Рахуй калорії, і швидко зрозумієш, що варто змінити.',
  },
  features_push_8: {
    title: 'Стань на ваги ⚖️',
    description: 'Зважуйся щодня - і стрибки ваги складуться в зрозумілу лінію.',
  },
  features_push_9: {
    title: 'Бракує сил? ⚡',
    description: 'Можливо, річ у їжі — запиши її та дізнайся.',
  },
  features_push_10: {
    title: 'Сьогодні досить одного кроку 👣',
    description: 'Зроби його назустріч цілі - план підкаже який.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Новий тиждень — нове зважування ⚖️',
      description: 'Запишіть вагу сьогодні та стежте за прогресом.',
    },
    friday: {
      title: 'Перегляньте прогрес за тиждень 📊',
      description: 'Зважтеся зараз, щоб порівняти з понеділком',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Запишіть їжу одним фото',
    description: 'Сфотографуйте тарілку — Dovu порахує калорії за вас',
  },
  easyTracking_push_1_unfinished: {
    title: 'Залишилося трішки 👍',
    description: 'Зробіть фото — Dovu сам усе порахує',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Готові до нового дня?',
    description: 'Сфотографуйте сніданок і побачте свій план на {{caloriesTotal}} ккал',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Почніть із фото 📷',
    description: 'Сфотографуйте сніданок — Dovu порахує калорії',
  },
  easyTracking_push_3_has_log_today: {
    title: 'На сьогодні залишилось {{caloriesLeft}} ккал',
    description: 'Додайте обід — вистачить одного фото',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Ваш план на сьогодні: {{caloriesTotal}} ккал',
    description: 'Почати можна з фото обіду',
  },
  easyTracking_push_4_active: {
    title: 'Продовжуйте так само',
    description: 'Сфотографуйте сніданок: на сьогодні у вас {{caloriesTotal}} ккал',
  },
  easyTracking_push_4_lapsed: {
    title: 'Продовжте з того самого місця',
    description: 'Сфотографуйте їжу: на сьогодні у вас {{caloriesTotal}} ккал',
  },
  easyTracking_push_4_never_logged: {
    title: 'Вистачить одного фото 📷',
    description: 'Не треба друкувати й шукати — Dovu порахує калорії',
  },
  easyTracking_push_5_active: {
    title: 'Сніданок — одне фото',
    description: 'Тепер запис забирає секунди: сьогодні у вас {{caloriesTotal}} ккал',
  },
  weightLoss_push_1_not_logged: {
    title: 'Ваш план починається з їжі',
    description: 'Запишіть прийом їжі та почніть рухатися до {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Перший крок наполовину зроблено',
    description: 'Завершіть запис, щоб запустити свій план',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'На день ближче до цілі',
    description: 'Записуйте їжу й сьогодні, щоб рухатися до {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Сьогодні добрий день, щоб почати',
    description: 'Почніть записувати їжу сьогодні, щоб дійти до {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Ви на правильному шляху',
    description: 'Запишіть обід, щоб і далі рухатися до {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Тримайте курс до {{goalWeight}}',
    description: 'Запишіть обід і подивіться, як минає день',
  },
  weightLoss_push_4_active: {
    title: 'Ваші зусилля складаються',
    description: 'Запишіть їжу сьогодні, щоб тримати курс до {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Пропущений день — це просто день',
    description: 'Запишіть прийом їжі, щоб повернутися на шлях до {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Щоб почати, досить однієї страви',
    description: 'Запишіть її та зробіть перший крок до {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Звичка вже складається',
    description: 'Записуйте їжу й далі, щоб дійти до {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'До першого інсайту — один прийом їжі',
    description: 'Запишіть його, і Dovu почне вивчати ваші звички',
  },
  insights_push_1_unfinished: {
    title: 'Перший інсайт уже близько',
    description: 'Завершіть запис, і Dovu зможе шукати закономірності',
  },
  insights_push_2_logged_yesterday: {
    title: 'Картина починає складатися',
    description: 'Запишіть сьогоднішню їжу, щоб побачити більше',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Інсайти чекають на вас',
    description: 'Запишіть сніданок, і Dovu візьметься до справи',
  },
  insights_push_3_has_log_today: {
    title: 'На сьогодні залишилось {{caloriesLeft}} ккал',
    description: 'Запишіть обід, щоб картина була повною',
  },
  insights_push_3_no_log_today: {
    title: 'Сьогодні ще чиста сторінка',
    description: 'Запишіть обід, і Dovu дізнається про вас більше',
  },
  insights_push_4_active: {
    title: 'Дані вже за два дні',
    description: 'Запишіть їжу сьогодні, і картина стане яснішою',
  },
  insights_push_4_lapsed: {
    title: 'Ваші інсайти на паузі',
    description: 'Запишіть прийом їжі, щоб продовжити',
  },
  insights_push_4_never_logged: {
    title: 'Цікаво, як ви харчуєтеся насправді?',
    description: 'Запишіть один прийом їжі, і Dovu почне розповідати',
  },
  insights_push_5_active: {
    title: 'Ваша 3-денна картина готова',
    description: 'Подивіться, що Dovu знайшов у вашому харчуванні',
  },
};
