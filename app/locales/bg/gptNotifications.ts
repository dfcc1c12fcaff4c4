export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Добро утро! 🌞',
    description: 'Запишете закуската, докато кафето е още горещо. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Планирайте отрано! 📅',
    description: 'Помислете за обяда още сега. 🥪 И нещо за хапване в чантата помага. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Вземете си нещо за хапване! 🥜',
    description:
      'Ядките и плодовете са по-добри от автомата. Планирайте похапванията си сега. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Първо снимка, после хапка! 📸',
    description: 'Снимайте закуската си, преди да започнете да ядете. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Яйца или овес? 🥚',
    description: 'Каквото и да изберете, запишете го и забележете докога ви засища. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Закуската е по-добра с план',
    description: 'Нека подредим днешните хранения, от първата хапка до последната. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Вечерята започва още сега',
    description: 'Извадете я от фризера, преди да излезете. 🧊 Какво ще е?',
  },
  gpt_breakfast_8: {
    title: 'И бавното начало е добро. 🐢',
    description: 'Яжте, когато огладнеете, и тогава запишете. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Здравейте, гладни ли сте? 👋',
    description: 'Нека първо запишем закуската, а за обяда ще мислим после. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Хапва ли ви се сладко днес? 🍦',
    description: 'Включете го в плана още сега и му се насладете без угризения. 😋',
  },
  gpt_breakfast_11: {
    title: 'Ставайте и записвайте! 🌅',
    description: 'Закуската отнема няколко минути. Записването ѝ — няколко секунди. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Сутрешна нагласа! 🤙',
    description: 'Решете какво ще ядете сега, преди да сте твърде гладни, за да избирате. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Заредете се преди път! 🚴‍♂️',
    description: 'Хубавата закуска държи цяла сутрин. Първо я запишете. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Добавете малко цвят! 🌈',
    description: 'Горски плодове, домати или спанак правят всяка закуска по-добра. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Започнете с протеин! 🍳',
    description: 'Яйца, кисело мляко или боб на закуска засищат за по-дълго. 💪',
  },
  gpt_breakfast_16: {
    title: 'Предстои натоварен ден! 💼',
    description: 'Изберете обяда си сега, за да не го избере денят вместо вас. 📌',
  },
  gpt_breakfast_17: {
    title: 'Надхитрете следобеда! 🍫',
    description:
      'Апетитът за сладко обича пропуснатите хранения. Планирайте нещо за по-късно. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Опитайте този малък трик! 🪄✨',
    description: 'Запишете закуската, преди да я изядете. Малка хитрина, която става навик. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Първо водата! 💧🥛',
    description: 'Изпийте една чаша, после закусете, после бързо запишете. ✅',
  },
  gpt_breakfast_20: {
    title: 'Спомнете си защо започнахте.',
    description: 'Мислете за своята причина, когато планирате днешните хранения.',
  },
  gpt_track_calories_1: {
    title: 'Малки записи, цялостен поглед! 🧩',
    description: 'Всяко записано хранене показва още малко как се храните. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Ще се справите! 💪',
    description: 'Запишете днешните хранения и целта е с един ден по-близо. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Стъпка по стъпка, калория по калория. 📊',
    description: 'Така се стига до желаното тегло. Запишете следващото си хранене. 👣',
  },
  gpt_track_calories_4: {
    title: 'Пропуснахте да запишете? 🤷',
    description: 'Добавете го сега по памет. Приблизителното е по-добро от нищо.',
  },
  gpt_track_calories_5: {
    title: 'Излезте на разходка! 🚶‍♀️',
    description: 'После я запишете. Всяко движение е част от деня ви. 👟',
  },
  gpt_track_calories_6: {
    title: 'И мазнината се брои! 🫒',
    description: 'Една лъжица олио в тигана не е малко. Запишете я с храната. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Пазете ритъма! 🥁',
    description: 'Записвайте веднага след ядене и няма да има какво да наваксвате. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Не са нужни идеални дни! 🙂',
    description: 'Една обилна вечеря няма да провали седмицата ви. Запишете я и продължете.',
  },
  gpt_track_calories_9: {
    title: 'Хитрина за натоварени дни! ⚡️',
    description: 'Запазете честите си ястия и ги записвайте отново с едно докосване. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Вижте докъде стигнахте! 🏔️',
    description: 'Отворете статистиката и вижте всички дни, в които сте записвали. 📈',
  },
  gpt_track_calories_11: {
    title: 'Ще вечеряте навън? 🍝',
    description: 'Снимайте чинията преди първата хапка, после се насладете. 📸',
  },
  gpt_track_calories_12: {
    title: 'Никой не оценява дневника ви. 🤝',
    description: 'Честният запис помага най-много. Добавете и бисквитките. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Гладни ли сте? Тогава яжте! 🍽️',
    description:
      'Ако просто ви е скучно, кратка разходка помага повече. А каквото хапнете, запишете.',
  },
  gpt_track_calories_14: {
    title: 'Въртете педалите! 🚴‍♂️',
    description: 'Поредицата ви расте с всеки записан ден. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Намерете вдъхновение! 🌈',
    description: 'Опитайте зеленчук, който не сте готвили, и запишете какво се е получило. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Гъвкавостта бие строгостта! 🤸‍♀️',
    description: 'Оставете място за любимите си храни. Такъв план се спазва. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Бройте и напитките! 🥤',
    description: 'Сок, лате, бира: лесно се забравят, бързо се записват. ☕',
  },
  gpt_track_calories_18: {
    title: 'Разберете какво ви засища.',
    description: 'Дневникът ви знае. Погледнете последните няколко дни. 👀',
  },
  gpt_track_calories_19: {
    title: 'Търпение и напредък! ⏳',
    description: 'Теглото се качва и слиза. Важни са навиците ви.',
  },
  gpt_track_calories_20: {
    title: 'Всичко ли е записано? ✅',
    description: 'Добавете какво сте яли след последния запис и денят ви дотук е записан изцяло.',
  },
  features_push_1: {
    title: 'Време е да запишете храненето си 🍽️',
    description: 'Снимайте това, което ядете - готово е за секунди.',
  },
  features_push_1_test_has_log: {
    title: 'Добро начало 👌',
    description: 'Първото ви хранене е записано — запишете следващото, когато седнете на масата.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Почти готово 💪',
    description: 'Започнахте да записвате хранене. Хайде да го довършим.',
  },
  features_push_1_test_not_started_log: {
    title: 'Когато пожелаете',
    description: 'Едно-единствено хранене стига, за да задвижите плана си.',
  },
  features_push_3_test_has_log: {
    title: 'Запазете навика',
    description: 'Вчера записахте. Започнете и днешния ден така, със закуската.',
  },
  features_push_3_test_no_logs: {
    title: 'Нов ден, ново начало 🌱',
    description: 'Запишете първото хранене за деня — стига ви една снимка.',
  },
  features_push_2: {
    title: 'Планът за теглото ви е готов 🎯',
    description: 'Създаден е за вас и ви чака - погледнете го сега.',
  },
  features_push_3: {
    title: 'Мястото на днешния ден е в дневника 📝',
    description: 'Запишете какво сте яли досега, включително дребните похапвания.',
  },
  features_push_4: {
    title: 'Любопитно ли ви е гладуването? 🌙',
    description: 'Нощта върши повечето работа - докоснете, за да видите дали е за вас.',
  },
  features_push_5: {
    title: 'Вашата чиния = напредък 🥗',
    description: 'Записвайте какво има в нея - така разбирате какво работи.',
  },
  features_push_6: {
    title: 'Умно хранене 💡',
    description: 'Личните ви съвети за хранене са готови - докоснете, за да ги прочетете.',
  },
  features_push_7: {
    title: 'Вижте резултати по-скоро 📈',
    description: 'Следете калориите си и рано ще знаете какво да промените.',
  },
  features_push_8: {
    title: 'Качете се на кантара ⚖️',
    description: 'Мерете се всеки ден и от колебанията ще се види тенденция.',
  },
  features_push_9: {
    title: 'Чувствате се уморени? ⚡',
    description: 'Може да е от храната — записвайте и ще разберете.',
  },
  features_push_10: {
    title: 'Днес стига една крачка 👣',
    description: 'Направете я към целта си - планът ви показва коя е.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Нова седмица, ново мерене ⚖️',
      description: 'Запишете теглото си днес и следете напредъка си.',
    },
    friday: {
      title: 'Вижте напредъка си за седмицата 📊',
      description: 'Претеглете се сега, за да сравните с понеделник',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Запишете хранене с една снимка',
    description: 'Снимайте чинията — Dovu брои калориите вместо вас',
  },
  easyTracking_push_1_unfinished: {
    title: 'Почти стигнахте 👍',
    description: 'Направете снимката — Dovu ще пресметне',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Готови ли сте за днес?',
    description: 'Снимайте закуската и вижте плана си за {{caloriesTotal}} ккал',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Започнете със снимка 📷',
    description: 'Снимайте закуската — Dovu ще преброи калориите',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Остават {{caloriesLeft}} ккал за днес',
    description: 'Добавете обяда си — една снимка стига',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Планът ви за днес: {{caloriesTotal}} ккал',
    description: 'Снимка на обяда е добро начало',
  },
  easyTracking_push_4_active: {
    title: 'Продължавайте така',
    description: 'Снимайте закуската и вижте своите {{caloriesTotal}} ккал за днес',
  },
  easyTracking_push_4_lapsed: {
    title: 'Продължете оттам, докъдето стигнахте',
    description: 'Снимайте хранене, за да видите своите {{caloriesTotal}} ккал за днес',
  },
  easyTracking_push_4_never_logged: {
    title: 'Една снимка стига 📷',
    description: 'Без писане, без търсене — Dovu брои калориите',
  },
  easyTracking_push_5_active: {
    title: 'Закуската — с една снимка',
    description:
      'Записването вече става за секунди — снимайте и вижте своите {{caloriesTotal}} ккал',
  },
  weightLoss_push_1_not_logged: {
    title: 'Планът ви започва с едно хранене',
    description: 'Запишете хранене, за да започнете да се движите към {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Първата ви крачка е наполовина готова',
    description: 'Довършете записването на храненето, за да задвижите плана си',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'С един ден по-близо',
    description: 'Запишете храненията за днес, за да останете на път към {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Днес е добър ден за начало',
    description: 'Започнете да записвате днес, за да стигнете до {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'На прав път сте',
    description: 'Запишете обяда, за да продължите към {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Останете на път към {{goalWeight}}',
    description: 'Запишете обяда и вижте как върви денят ви',
  },
  weightLoss_push_4_active: {
    title: 'Усилията ви се трупат',
    description: 'Запишете днес, за да останете на път към {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Пропуснатият ден е само един ден',
    description: 'Запишете хранене, за да се върнете на път към {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Стига едно хранене, за да започнете',
    description: 'Запишете едно хранене и започнете напред към {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Навикът ви се оформя',
    description: 'Продължавайте да записвате, за да стигнете до {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Първата ви насока е на едно хранене разстояние',
    description: 'Запишете го и Dovu ще започне да разбира как се храните',
  },
  insights_push_1_unfinished: {
    title: 'Първата ви насока е близо',
    description: 'Довършете записа и Dovu ще може да търси модели',
  },
  insights_push_2_logged_yesterday: {
    title: 'Оформя се тенденция',
    description: 'Запишете днешните хранения, за да я видите по-ясно',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Насоките ви чакат',
    description: 'Запишете закуската си и Dovu ще се заеме с работата',
  },
  insights_push_3_has_log_today: {
    title: 'Остават {{caloriesLeft}} ккал за днес',
    description: 'Запишете обяда, за да допълните картината',
  },
  insights_push_3_no_log_today: {
    title: 'Днешният ден е още празна страница',
    description: 'Запишете обяда и Dovu ще се поучи от него',
  },
  insights_push_4_active: {
    title: 'Данни за два дни',
    description: 'Запишете днес и моделът ще стане по-ясен',
  },
  insights_push_4_lapsed: {
    title: 'Насоките ви са на пауза',
    description: 'Запишете хранене, за да ги подновите',
  },
  insights_push_4_never_logged: {
    title: 'Любопитни ли сте как всъщност се храните?',
    description: 'Запишете едно хранене и Dovu ще започне да ви разказва',
  },
  insights_push_5_active: {
    title: 'Вашият 3-дневен модел е готов',
    description: 'Елате да видите какво е открил Dovu в храненията ви',
  },
};
