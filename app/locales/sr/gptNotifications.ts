export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Добро јутро! 🌞',
    description: 'Запиши доручак док је кафа још врућа. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Планирај унапред! 📅',
    description: 'Смисли ручак већ сада. 🥪 Добро дође и ужина у торби. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Понеси ужину! 🥜',
    description: 'Орашасти плодови или воће бољи су од аутомата. Испланирај ужине сада. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Прво слика, па залогај! 📸',
    description: 'Сликај доручак пре него што почнеш да једеш. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Јаја или овсена каша? 🥚',
    description: 'Шта год да изабереш, запиши и примети колико те дуго држи. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Доручак је бољи уз план',
    description: 'Хајде да испланирамо данашње оброке, од првог до последњег залогаја. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Вечера почиње већ сада',
    description: 'Извади је из замрзивача пре него што кренеш. 🧊 Шта ће бити?',
  },
  gpt_breakfast_8: {
    title: 'Може и полако. 🐢',
    description: 'Једи кад огладниш и одмах запиши. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Здраво, глади! 👋',
    description: 'Прво да запишемо доручак, а о ручку ћемо после. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Једе ти се нешто слатко? 🍦',
    description: 'Убаци то у план сада и уживај без гриже савести. 😋',
  },
  gpt_breakfast_11: {
    title: 'Устани и запиши! 🌅',
    description: 'Доручак траје неколико минута, а запис неколико секунди. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Јутарња одлука! 🤙',
    description: 'Изабери оброке сада, пре него што глад изабере уместо тебе. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Напуни се пре пута! 🚴‍♂️',
    description: 'Добар доручак вози с тобом цело јутро. Прво га запиши. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Додај мало боје! 🌈',
    description: 'Бобице, парадајз или спанаћ улепшају сваки доручак. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Крени са протеинима! 🍳',
    description: 'Јаја, јогурт или пасуљ за доручак засите те на дуже. 💪',
  },
  gpt_breakfast_16: {
    title: 'Чека те пун дан! 💼',
    description: 'Изабери ручак сада, да га дан не изабере уместо тебе. 📌',
  },
  gpt_breakfast_17: {
    title: 'Надмудри поподне! 🍫',
    description: 'Жеља за слатким воли прескочен оброк. Испланирај ужину за касније. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Пробај мали трик! 🪄✨',
    description: 'Запиши доручак пре него што га поједеш. Ситница која прелази у навику. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Прво вода! 💧🥛',
    description: 'Попиј чашу, па доручкуј, па брзо запиши. ✅',
  },
  gpt_breakfast_20: {
    title: 'Сети се свог разлога.',
    description: 'Имај на уму зашто ово радиш док планираш данашње оброке.',
  },
  gpt_track_calories_1: {
    title: 'Мали записи, велика слика! 🧩',
    description: 'Сваки записан оброк показује још мало о томе како једеш. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Ти то можеш! 💪',
    description: 'Запиши данашње оброке и циљ је један дан ближи. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Корак по корак, калорија по калорија. 📊',
    description: 'Тако се стиже до циља. Запиши следећи оброк. 👣',
  },
  gpt_track_calories_4: {
    title: 'Пропуштен оброк? 🤷',
    description: 'Додај га сада по сећању. Груба процена је боља од рупе.',
  },
  gpt_track_calories_5: {
    title: 'Иди у шетњу! 🚶‍♀️',
    description: 'Онда је запиши. Сваки покрет припада твом дану. 👟',
  },
  gpt_track_calories_6: {
    title: 'И уље се рачуна! 🫒',
    description: 'Кашика у тигању није мала ствар. Запиши је уз оброк. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Држи ритам! 🥁',
    description: 'Запиши одмах после јела и нећеш имати шта да надокнађујеш. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Не требају ти савршени дани! 🙂',
    description: 'Једна обилна вечера неће покварити недељу. Запиши је и иди даље.',
  },
  gpt_track_calories_9: {
    title: 'Трик за пуне дане! ⚡️',
    description: 'Сачувај оброке које често једеш и поново их запиши једним додиром. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Види колики је пут иза тебе! 🏔️',
    description: 'Отвори статистику и погледај све забележене дане. 📈',
  },
  gpt_track_calories_11: {
    title: 'Вечераш напољу? 🍝',
    description: 'Сликај тањир пре првог залогаја, па уживај. 📸',
  },
  gpt_track_calories_12: {
    title: 'Нико не оцењује твој дневник. 🤝',
    description: 'Искрен запис највише помаже. Упиши и кексе. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Глад? Онда једи! 🍽️',
    description: 'Ако ти је само досадно, кратка шетња помаже више. А шта поједеш, запиши.',
  },
  gpt_track_calories_14: {
    title: 'Само настави! 🚴‍♂️',
    description: 'Твој низ расте сваког дана кад записујеш. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Нека те нешто инспирише! 🌈',
    description: 'Пробај поврће које ти је ново и запиши шта је испало. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Гипко је боље од строгог! 🤸‍♀️',
    description: 'Остави места за храну коју волиш. Таквог плана се лако држиш. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Рачунај и пића! 🥤',
    description: 'Сок, кафа с млеком, пиво: лако се забораве, брзо се запишу. ☕',
  },
  gpt_track_calories_18: {
    title: 'Откриј шта те дуго засити.',
    description: 'Твој дневник то зна. Погледај последњих неколико дана. 👀',
  },
  gpt_track_calories_19: {
    title: 'Стрпљење и напредак! ⏳',
    description: 'Тежина иде горе-доле. Важне су твоје навике.',
  },
  gpt_track_calories_20: {
    title: 'Да ли је све записано? ✅',
    description: 'Додај оброке после последњег записа и дневник је опет потпун.',
  },
  features_push_1: {
    title: 'Време је да запишеш оброк 🍽️',
    description: 'Сликај то што једеш - готово је за неколико секунди.',
  },
  features_push_1_test_has_log: {
    title: 'Dobar početak 👌',
    description: 'Prvi obrok je zabeležen — zabeleži sledeći kad sedneš da jedeš.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Skoro gotovo 💪',
    description: 'Unos obroka je već započet. Hajde da ga završimo.',
  },
  features_push_1_test_not_started_log: {
    title: 'Kad god poželiš',
    description: 'Jedan obrok je dovoljan da pokreneš svoj plan.',
  },
  features_push_3_test_has_log: {
    title: 'Održi naviku',
    description: 'Juče je zabeleženo. Započni i danas isto tako, doručkom.',
  },
  features_push_3_test_no_logs: {
    title: 'Novi dan, novi početak 🌱',
    description: 'Zabeleži prvi današnji obrok — dovoljna je jedna slika.',
  },
  features_push_2: {
    title: 'Твој план за тежину је спреман 🎯',
    description: 'Направљен је за тебе и чека - погледај га сада.',
  },
  features_push_3: {
    title: 'И данашњи дан иде у дневник 📝',
    description: 'Запиши данашње оброке до сада, и ужине.',
  },
  features_push_4: {
    title: 'Занима те пост? 🌙',
    description: 'Ноћ обави највећи део посла - додирни и види да ли ти одговара.',
  },
  features_push_5: {
    title: 'Твој тањир = напредак 🥗',
    description: 'Запиши шта је на њему - тако откриваш шта ти прија.',
  },
  features_push_6: {
    title: 'Паметна исхрана 💡',
    description: 'Твоји лични савети за исхрану су спремни - додирни да их прочиташ.',
  },
  features_push_7: {
    title: 'Види резултате раније 📈',
    description: 'Прати калорије и брзо ћеш знати шта да промениш.',
  },
  features_push_8: {
    title: 'Стани на вагу ⚖️',
    description: 'Мери се сваког дана - успони и падови постају јасна линија.',
  },
  features_push_9: {
    title: 'Осећаш умор? ⚡',
    description: 'Можда је до оброка — запиши их и откриј.',
  },
  features_push_10: {
    title: 'Данас је довољан један корак 👣',
    description: 'Направи га ка свом циљу - план ти показује који.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Нова недеља, ново мерење ⚖️',
      description: 'Унесите данас тежину и пратите напредак.',
    },
    friday: {
      title: 'Погледајте недељни напредак 📊',
      description: 'Измерите се сада и упоредите са понедељком',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Унесите оброк једном сликом',
    description: 'Сликајте тањир — Dovu броји калорије уместо вас',
  },
  easyTracking_push_1_unfinished: {
    title: 'Још само мало 👍',
    description: 'Направите слику — Dovu рачуна остало',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Спремни за данас?',
    description: 'Сликајте доручак и погледајте свој план од {{caloriesTotal}} ккал',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Почните фотографијом 📷',
    description: 'Сликајте доручак — Dovu броји калорије',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Данас је преостало {{caloriesLeft}} ккал',
    description: 'Додајте ручак — довољна је једна слика',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Ваш план за данас: {{caloriesTotal}} ккал',
    description: 'Слика ручка је добар почетак',
  },
  easyTracking_push_4_active: {
    title: 'Само тако наставите',
    description: 'Сликајте доручак и погледајте својих {{caloriesTotal}} ккал за данас',
  },
  easyTracking_push_4_lapsed: {
    title: 'Наставите где сте стали',
    description: 'Сликајте оброк и погледајте својих {{caloriesTotal}} ккал за данас',
  },
  easyTracking_push_4_never_logged: {
    title: 'Довољна је једна слика 📷',
    description: 'Без куцања и тражења — Dovu броји калорије',
  },
  easyTracking_push_5_active: {
    title: 'Доручак — једна слика',
    description: 'Унос сада траје секунде — сликајте и погледајте својих {{caloriesTotal}} ккал',
  },
  weightLoss_push_1_not_logged: {
    title: 'Ваш план почиње оброком',
    description: 'Унесите један и крените ка {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Први корак је напола готов',
    description: 'Завршите унос оброка и покрените свој план',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Један дан ближе',
    description: 'Унесите данашње оброке и останите на путу до {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Данас је добар дан за почетак',
    description: 'Почните данас са уносом да стигнете до {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'На добром сте путу',
    description: 'Унесите ручак и наставите ка {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Останите на путу до {{goalWeight}}',
    description: 'Унесите ручак и погледајте како вам иде дан',
  },
  weightLoss_push_4_active: {
    title: 'Ваш труд се исплати',
    description: 'Унесите оброке и данас и останите на путу до {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Пропуштен дан је само један дан',
    description: 'Унесите оброк и вратите се на пут до {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'За почетак је довољан један оброк',
    description: 'Унесите га и направите први корак ка {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Навика се већ ствара',
    description: 'Наставите са уносом да стигнете до {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'До првог увида дели вас један оброк',
    description: 'Унесите га и Dovu почиње да учи како једете',
  },
  insights_push_1_unfinished: {
    title: 'Први увид је близу',
    description: 'Завршите унос и Dovu може да тражи обрасце',
  },
  insights_push_2_logged_yesterday: {
    title: 'Образац се назире',
    description: 'Унесите данашње оброке да видите више',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Увиди вас чекају',
    description: 'Унесите доручак и Dovu креће на посао',
  },
  insights_push_3_has_log_today: {
    title: 'Данас је преостало {{caloriesLeft}} ккал',
    description: 'Унесите ручак да слика буде потпуна',
  },
  insights_push_3_no_log_today: {
    title: 'Данас је још празна страница',
    description: 'Унесите ручак и Dovu може из њега да учи',
  },
  insights_push_4_active: {
    title: 'Два дана података',
    description: 'Унесите оброке и данас и образац постаје јаснији',
  },
  insights_push_4_lapsed: {
    title: 'Ваши увиди су на паузи',
    description: 'Унесите оброк да их наставите',
  },
  insights_push_4_never_logged: {
    title: 'Занима вас како заиста једете?',
    description: 'Унесите један оброк и Dovu ће почети да вам открива',
  },
  insights_push_5_active: {
    title: 'Ваше навике за 3 дана су спремне',
    description: 'Погледајте шта је Dovu открио у вашим оброцима',
  },
};
