export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Labrīt! 🌞',
    description: 'Pieraksti brokastis, kamēr kafija vēl karsta. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Plāno laikus! 📅',
    description: 'Jau tagad padomā par pusdienām. 🥪 Noderēs arī uzkoda somā. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Paņem līdzi uzkodu! 🥜',
    description: 'Rieksti vai augļi ir labāki par automātu. Ieplāno uzkodas tagad. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Vispirms foto, tad kumoss! 📸',
    description: 'Nofotografē brokastis un tikai tad sāc ēst. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Olas vai auzas? 🥚',
    description: 'Lai ko izvēlētos, pieraksti to un vēro, cik ilgi jūti sātu. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Ar plānu brokastis garšo labāk',
    description: 'Saplānosim šodienas maltītes no pirmā kumosa līdz pēdējam. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Vakariņas sākas tagad',
    description: 'Izņem tās no saldētavas, pirms dodies prom. 🧊 Kas tas būs?',
  },
  gpt_breakfast_8: {
    title: 'Lēns sākums arī ir labs. 🐢',
    description: 'Ēd, kad jūti izsalkumu, un tad to pieraksti. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Sveiks, izsalkum! 👋',
    description: 'Vispirms pierakstīsim brokastis, pēc tam domāsim par pusdienām. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Šodien kārojas ko saldu? 🍦',
    description: 'Ieplāno to tagad un izbaudi bez sirdsapziņas pārmetumiem. 😋',
  },
  gpt_breakfast_11: {
    title: 'Celies un pieraksti! 🌅',
    description: 'Brokastis aizņem dažas minūtes. To pierakstīšana — dažas sekundes. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Rīta noskaņojums! 🤙',
    description: 'Izvēlies maltītes tagad, pirms izsalkums izvēlas tavā vietā. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Uzpildies pirms ceļa! 🚴‍♂️',
    description: 'Kārtīgas brokastis nes visu rītu. Vispirms tās pieraksti. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Pievieno krāsas! 🌈',
    description: 'Ogas, tomāti vai spināti padara labākas jebkuras brokastis. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Sāc ar olbaltumvielām! 🍳',
    description: 'Olas, jogurts vai pupiņas brokastīs dod ilgāku sāta sajūtu. 💪',
  },
  gpt_breakfast_16: {
    title: 'Priekšā rosīga diena! 💼',
    description: 'Izvēlies pusdienas tagad, lai diena tās neizvēlas tavā vietā. 📌',
  },
  gpt_breakfast_17: {
    title: 'Pārspēj pēcpusdienu! 🍫',
    description: 'Kārei patīk izlaistas maltītes. Ieplāno uzkodu vēlākam laikam. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Izmēģini šo mazo triku! 🪄✨',
    description: 'Pieraksti brokastis, pirms tās apēd. Sīks triks, kas pielīp. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Vispirms ūdens! 💧🥛',
    description: 'Izdzer glāzi, paēd brokastis un ātri pieraksti. ✅',
  },
  gpt_breakfast_20: {
    title: 'Atceries savu iemeslu.',
    description: 'Plānojot šodienas maltītes, paturi prātā savu “kāpēc”.',
  },
  gpt_track_calories_1: {
    title: 'Mazi pieraksti, pilna aina! 🧩',
    description: 'Katra pierakstīta maltīte mazliet vairāk parāda, kā tu ēd. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Tev izdosies! 💪',
    description: 'Pieraksti šodienas maltītes, un mērķis būs par dienu tuvāk. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Soli pa solim, kaloriju pēc kalorijas. 📊',
    description: 'Tā sasniedz svara mērķus. Pieraksti nākamo maltīti. 👣',
  },
  gpt_track_calories_4: {
    title: 'Trūkst kādas maltītes? 🤷',
    description: 'Pievieno to tagad pēc atmiņas. Labāk aptuveni nekā nemaz.',
  },
  gpt_track_calories_5: {
    title: 'Dodies pastaigā! 🚶‍♀️',
    description: 'Pēc tam pieraksti to. Katra kustība pieder tavai dienai. 👟',
  },
  gpt_track_calories_6: {
    title: 'Arī eļļa skaitās! 🫒',
    description: 'Karote pannā nav nieks. Pieraksti to kopā ar maltīti. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Turi ritmu! 🥁',
    description: 'Pieraksti uzreiz pēc ēšanas, un nekas nebūs jāpanāk. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Perfektas dienas nav vajadzīgas! 🙂',
    description: 'Vienas lielas vakariņas nesabojās nedēļu. Pieraksti tās un turpini.',
  },
  gpt_track_calories_9: {
    title: 'Triks steidzīgām dienām! ⚡️',
    description: 'Saglabā izlasē biežākās maltītes un pieraksti tās ar vienu pieskārienu. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Paskaties, cik daudz jau paveikts! 🏔️',
    description: 'Atver statistiku un apskati visas pierakstītās dienas. 📈',
  },
  gpt_track_calories_11: {
    title: 'Šovakar ēdīsi ārpus mājas? 🍝',
    description: 'Nofotografē šķīvi pirms pirmā kumosa un tad izbaudi. 📸',
  },
  gpt_track_calories_12: {
    title: 'Tavai dienasgrāmatai neliek atzīmes. 🤝',
    description: 'Visvairāk palīdz godīgs pieraksts. Ieraksti arī cepumus. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Gribas ēst? Tad ēd! 🍽️',
    description: 'Ja ir tikai garlaicīgi, vairāk palīdzēs īsa pastaiga. Pieraksti, ko ēd.',
  },
  gpt_track_calories_14: {
    title: 'Minies tālāk! 🚴‍♂️',
    description: 'Tava sērija aug ar katru dienu, ko pieraksti. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Smelies iedvesmu! 🌈',
    description: 'Pagatavo kādu vēl nezināmu dārzeni un pieraksti, kas sanāca. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Elastīgi ir labāk nekā stingri! 🤸‍♀️',
    description: 'Atstāj vietu tam, kas garšo. Pie tāda plāna var turēties. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Skaiti arī dzērienus! 🥤',
    description: 'Sula, latte, alus: viegli aizmirst, ātri pierakstīt. ☕',
  },
  gpt_track_calories_18: {
    title: 'Uzzini, kas tev dod ilgu sātu.',
    description: 'Tavi pieraksti to zina. Apskati dažas pēdējās dienas. 👀',
  },
  gpt_track_calories_19: {
    title: 'Pacietība un progress! ⏳',
    description: 'Svars gan kāpj, gan krīt. Svarīgākie ir tavi ieradumi.',
  },
  gpt_track_calories_20: {
    title: 'Viss pierakstīts? ✅',
    description: 'Pievieno visu, kas apēsts kopš pēdējā pieraksta, un pagaidām nekā netrūks.',
  },
  features_push_1: {
    title: 'Laiks pierakstīt maltīti 🍽️',
    description: 'Nofotografē, ko ēd - tas aizņem dažas sekundes.',
  },
  features_push_1_test_has_log: {
    title: 'Labs sākums 👌',
    description: 'Pirmā maltīte ir pierakstīta — nākamo pieraksti, kad sēdies pie galda.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Gandrīz gatavs 💪',
    description: 'Tu sāki pierakstīt maltīti. Pabeigsim.',
  },
  features_push_1_test_not_started_log: {
    title: 'Kad vien vēlies',
    description: 'Pietiek ar vienu maltīti, lai tavs plāns sāktos.',
  },
  features_push_3_test_has_log: {
    title: 'Turpini ieradumu',
    description: 'Vakar tu pierakstīji. Sāc šodienu tāpat, ar brokastīm.',
  },
  features_push_3_test_no_logs: {
    title: 'Jauna diena, jauns sākums 🌱',
    description: 'Pieraksti dienas pirmo maltīti — pietiek ar foto.',
  },
  features_push_2: {
    title: 'Tavs svara plāns ir gatavs 🎯',
    description: 'Tas ir veidots tev un gaida - apskati to tagad.',
  },
  features_push_3: {
    title: 'Šodienai vieta dienasgrāmatā 📝',
    description: 'Pieraksti visu, kas jau apēsts, arī uzkodas.',
  },
  features_push_4: {
    title: 'Interesē gavēnis? 🌙',
    description: 'Lielāko daļu darba paveic nakts - pieskaries un uzzini, vai tas tev der.',
  },
  features_push_5: {
    title: 'Tavs šķīvis = progress 🥗',
    description: 'Pieraksti, kas uz tā ir - tā uzzināsi, kas tev der.',
  },
  features_push_6: {
    title: 'Ēd gudri 💡',
    description: 'Tavi personīgie ēšanas padomi ir gatavi - pieskaries, lai lasītu.',
  },
  features_push_7: {
    title: 'Ieraugi rezultātus ātrāk 📈',
    description: 'Skaiti kalorijas, un laikus uzzināsi, ko mainīt.',
  },
  features_push_8: {
    title: 'Kāp uz svariem ⚖️',
    description: 'Sveries katru dienu, un svārstības kļūs par skaidru virzienu.',
  },
  features_push_9: {
    title: 'Jūti nogurumu? ⚡',
    description: 'Varbūt vainīgas maltītes — pieraksti tās un uzzini.',
  },
  features_push_10: {
    title: 'Šodien pietiek ar vienu soli 👣',
    description: 'Sper to uz mērķa pusi - plāns parādīs, kuru.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Jauna nedēļa, jauna svēršanās ⚖️',
      description: 'Pierakstiet šodien svaru un sekojiet progresam.',
    },
    friday: {
      title: 'Apskatiet nedēļas progresu 📊',
      description: 'Nosverieties tagad un salīdziniet ar pirmdienu',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Pierakstiet maltīti ar vienu foto',
    description: 'Nofotografējiet šķīvi — Dovu saskaitīs kalorijas jūsu vietā',
  },
  easyTracking_push_1_unfinished: {
    title: 'Jau gandrīz 👍',
    description: 'Uzņemiet foto — Dovu visu saskaitīs',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Sākam jaunu dienu?',
    description: 'Nofotografējiet brokastis un apskatiet savu plānu: {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Sāciet ar foto 📷',
    description: 'Nofotografējiet brokastis — Dovu saskaitīs kalorijas',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Šodien atlicis: {{caloriesLeft}} kcal',
    description: 'Pievienojiet pusdienas — pietiek ar vienu foto',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Jūsu šodienas plāns: {{caloriesTotal}} kcal',
    description: 'Pusdienu foto ir labs sākums',
  },
  easyTracking_push_4_active: {
    title: 'Tā turpināt',
    description: 'Nofotografējiet brokastis un apskatiet šodienas plānu: {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Turpiniet, kur apstājāties',
    description: 'Nofotografējiet maltīti un apskatiet šodienas plānu: {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Pietiks ar vienu foto 📷',
    description: 'Nav jāraksta un jāmeklē — Dovu saskaitīs kalorijas',
  },
  easyTracking_push_5_active: {
    title: 'Brokastis — viens foto',
    description:
      'Pieraksts tagad aizņem sekundes — nofotografējiet un apskatiet plānu: {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Jūsu plāns sākas ar maltīti',
    description: 'Pierakstiet vienu un sāciet ceļu uz {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Pirmais solis ir pusē',
    description: 'Pabeidziet maltītes pierakstu, lai jūsu plāns sāktos',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Par vienu dienu tuvāk',
    description: 'Pierakstiet šodienas maltītes un turpiniet ceļu uz {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Šodien ir laba diena, lai sāktu',
    description: 'Sāciet pierakstīt šodien, lai sasniegtu {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Jūs esat ceļā',
    description: 'Pierakstiet pusdienas un virzieties tālāk uz {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Turiet kursu: {{goalWeight}}',
    description: 'Pierakstiet pusdienas un skatiet, kā veicas šodien',
  },
  weightLoss_push_4_active: {
    title: 'Jūsu pūles atmaksājas',
    description: 'Pierakstiet arī šodien, lai sasniegtu {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Izlaista diena ir tikai diena',
    description: 'Pierakstiet maltīti un atgriezieties ceļā uz {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Sākumam pietiek ar vienu maltīti',
    description: 'Pierakstiet to un speriet pirmo soli uz {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Jūsu ieradums veidojas',
    description: 'Turpiniet pierakstīt, lai sasniegtu {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Līdz pirmajai atziņai — viena maltīte',
    description: 'Pierakstiet to, un Dovu sāks iepazīt, kā jūs ēdat',
  },
  insights_push_1_unfinished: {
    title: 'Pirmā atziņa ir tuvu',
    description: 'Pabeidziet pierakstu, un Dovu varēs meklēt likumsakarības',
  },
  insights_push_2_logged_yesterday: {
    title: 'Iezīmējas likumsakarība',
    description: 'Pierakstiet šodienas maltītes, lai redzētu vairāk',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Jūsu atziņas gaida',
    description: 'Pierakstiet brokastis, un Dovu ķersies pie darba',
  },
  insights_push_3_has_log_today: {
    title: 'Šodien atlicis: {{caloriesLeft}} kcal',
    description: 'Pierakstiet pusdienas, lai aina būtu pilnīga',
  },
  insights_push_3_no_log_today: {
    title: 'Šodienas lapa vēl ir tukša',
    description: 'Pierakstiet pusdienas, un Dovu varēs no tām mācīties',
  },
  insights_push_4_active: {
    title: 'Divu dienu dati',
    description: 'Pierakstiet arī šodien, un aina kļūs skaidrāka',
  },
  insights_push_4_lapsed: {
    title: 'Jūsu atziņas ir apstājušās',
    description: 'Pierakstiet maltīti, lai tās turpinātos',
  },
  insights_push_4_never_logged: {
    title: 'Interesē, kā jūs patiesībā ēdat?',
    description: 'Pierakstiet vienu maltīti — Dovu sāks jums stāstīt',
  },
  insights_push_5_active: {
    title: 'Jūsu 3 dienu aina ir gatava',
    description: 'Apskatiet, ko Dovu atklāja jūsu maltītēs',
  },
};
