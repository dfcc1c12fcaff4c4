export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Labas rytas! 🌞',
    description: 'Užregistruok pusryčius, kol kava dar karšta. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Planuok iš anksto! 📅',
    description: 'Jau dabar pagalvok apie pietus. 🥪 Pravers ir užkandis kuprinėje. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Įsidėk užkandį! 🥜',
    description: 'Riešutai ar vaisiai geriau nei automatas. Suplanuok užkandžius dabar. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Pirma nuotrauka, paskui kąsnis! 📸',
    description: 'Nufotografuok pusryčius ir tik tada valgyk. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Kiaušiniai ar avižos? 🥚',
    description: 'Kad ir ką rinktumeisi, užregistruok ir stebėk, kaip ilgai tai sotina. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Su planu pusryčiai skanesni',
    description: 'Suplanuokime šios dienos valgius nuo pirmo iki paskutinio kąsnio. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Vakarienė prasideda dabar',
    description: 'Išimk ją iš šaldiklio, kol dar neišėjai. 🧊 Kas tai bus?',
  },
  gpt_breakfast_8: {
    title: 'Lėta pradžia – irgi gerai. 🐢',
    description: 'Valgyk, kai išalksi, ir tada užregistruok. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Labas, alkanas žmogau! 👋',
    description: 'Pirma užregistruokime pusryčius, o paskui pagalvokime apie pietus. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Šiandien norisi saldumynų? 🍦',
    description: 'Įtrauk juos į planą dabar ir mėgaukis be sąžinės graužaties. 😋',
  },
  gpt_breakfast_11: {
    title: 'Kelkis ir registruok! 🌅',
    description: 'Pusryčiai trunka kelias minutes. Jų registravimas – kelias sekundes. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Ryto nusiteikimas! 🤙',
    description: 'Valgius rinkis dabar, kol alkis dar nerenka už tave. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Pasipildyk kuro prieš kelionę! 🚴‍♂️',
    description: 'Sotūs pusryčiai veža visą rytą. Pirma juos užregistruok. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Pridėk spalvų! 🌈',
    description: 'Uogos, pomidorai ar špinatai pagerins bet kokius pusryčius. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Pradėk nuo baltymų! 🍳',
    description: 'Kiaušiniai, jogurtas ar pupelės per pusryčius sotina ilgiau. 💪',
  },
  gpt_breakfast_16: {
    title: 'Laukia darbinga diena! 💼',
    description: 'Pietus išsirink dabar, kad diena jų neišrinktų už tave. 📌',
  },
  gpt_breakfast_17: {
    title: 'Pergudrauk popietę! 🍫',
    description:
      'Potraukis saldumynams mėgsta praleistus valgius. Suplanuok užkandį vėlesniam laikui. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Išbandyk šią mažą gudrybę! 🪄✨',
    description: 'Užregistruok pusryčius dar iki pirmo kąsnio. Mažas triukas, kuris prilimpa. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Pirmiausia – vanduo! 💧🥛',
    description: 'Išgerk stiklinę, papusryčiauk ir greitai užregistruok. ✅',
  },
  gpt_breakfast_20: {
    title: 'Prisimink savo priežastį.',
    description: 'Kai planuoji šios dienos valgius, nepamiršk savo „kodėl“.',
  },
  gpt_track_calories_1: {
    title: 'Maži įrašai, visas vaizdas! 🧩',
    description: 'Kiekvienas užregistruotas valgis parodo šiek tiek daugiau, kaip valgai. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Tau pavyks! 💪',
    description: 'Užregistruok šios dienos valgius, ir tikslas bus viena diena arčiau. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Žingsnis po žingsnio, kalorija po kalorijos. 📊',
    description: 'Taip pasiekiami svorio tikslai. Užregistruok kitą valgį. 👣',
  },
  gpt_track_calories_4: {
    title: 'Praleidai įrašą? 🤷',
    description: 'Pridėk valgį dabar iš atminties. Geriau apytiksliai nei niekaip.',
  },
  gpt_track_calories_5: {
    title: 'Eik pasivaikščioti! 🚶‍♀️',
    description: 'Paskui užregistruok. Kiekvienas judesys priklauso tavo dienai. 👟',
  },
  gpt_track_calories_6: {
    title: 'Aliejus irgi turi kalorijų! 🫒',
    description: 'Šaukštas keptuvėje turi savo svorį. Užregistruok jį kartu su valgiu. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Išlaikyk ritmą! 🥁',
    description: 'Registruok iškart po valgio, ir nereikės nieko vytis. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Tobulų dienų nereikia! 🙂',
    description: 'Viena gausi vakarienė nesugadins savaitės. Užregistruok ją ir judėk toliau.',
  },
  gpt_track_calories_9: {
    title: 'Triukas įtemptoms dienoms! ⚡️',
    description: 'Dažnus valgius pažymėk kaip mėgstamus ir registruok juos vienu bakstelėjimu. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Pažiūrėk, kiek jau nuėjai! 🏔️',
    description: 'Atidaryk statistiką ir peržvelk visas užregistruotas dienas. 📈',
  },
  gpt_track_calories_11: {
    title: 'Šįvakar valgai ne namie? 🍝',
    description: 'Nufotografuok lėkštę prieš pirmą kąsnį ir skanaus. 📸',
  },
  gpt_track_calories_12: {
    title: 'Niekas nevertina tavo dienoraščio. 🤝',
    description: 'Labiausiai padeda sąžiningas įrašas. Įrašyk ir sausainius. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Norisi valgyti? Tada valgyk! 🍽️',
    description:
      'Jei tik nuobodu, labiau padės trumpas pasivaikščiojimas. Užregistruok, ką valgai.',
  },
  gpt_track_calories_14: {
    title: 'Mink toliau! 🚴‍♂️',
    description: 'Tavo serija auga kiekvieną dieną, kai registruoji. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Ieškok įkvėpimo! 🌈',
    description: 'Išvirk daržovę, kurios dar negaminai, ir užregistruok, kas išėjo. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Lanksčiai geriau nei griežtai! 🤸‍♀️',
    description: 'Palik vietos tam, ką mėgsti. Tokio plano galima laikytis. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Skaičiuok ir gėrimus! 🥤',
    description: 'Sultys, latė, alus: lengva pamiršti, greita užregistruoti. ☕',
  },
  gpt_track_calories_18: {
    title: 'Sužinok, kas tave ilgiau sotina.',
    description: 'Tavo įrašai tai žino. Peržvelk kelias pastarąsias dienas. 👀',
  },
  gpt_track_calories_19: {
    title: 'Kantrybė ir pažanga! ⏳',
    description: 'Svoris tai kyla, tai krinta. Svarbiausi – tavo įpročiai.',
  },
  gpt_track_calories_20: {
    title: 'Viskas užregistruota? ✅',
    description: 'Pridėk, ką suvalgei nuo paskutinio įrašo, ir kol kas nieko netrūks.',
  },
  features_push_1: {
    title: 'Metas registruoti valgį 🍽️',
    description: 'Nufotografuok, ką valgai - tai trunka kelias sekundes.',
  },
  features_push_1_test_has_log: {
    title: 'Gera pradžia 👌',
    description: 'Pirmas valgis jau įrašytas — kitą užregistruok, kai sėsi prie stalo.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Beveik baigta 💪',
    description: 'Pradėjai registruoti valgį. Užbaikime.',
  },
  features_push_1_test_not_started_log: {
    title: 'Kada tik panorėsi',
    description: 'Užtenka vieno valgio, kad tavo planas pajudėtų.',
  },
  features_push_3_test_has_log: {
    title: 'Tęsk įprotį',
    description: 'Vakar registravai. Šiandien pradėk taip pat – nuo pusryčių.',
  },
  features_push_3_test_no_logs: {
    title: 'Nauja diena, nauja pradžia 🌱',
    description: 'Užregistruok pirmą dienos valgį — užtenka nuotraukos.',
  },
  features_push_2: {
    title: 'Tavo svorio planas paruoštas 🎯',
    description: 'Jis sukurtas tau ir laukia - pažiūrėk dabar.',
  },
  features_push_3: {
    title: 'Šiandienai vieta dienoraštyje 📝',
    description: 'Įrašyk viską, ką jau suvalgei, ir užkandžius.',
  },
  features_push_4: {
    title: 'Domina pasninkas? 🌙',
    description: 'Didžiąją darbo dalį atlieka naktis - bakstelėk ir sužinok, ar tau tai tinka.',
  },
  features_push_5: {
    title: 'Tavo lėkštė = pažanga 🥗',
    description: 'Registruok, kas joje yra - taip sužinosi, kas veikia.',
  },
  features_push_6: {
    title: 'Valgyk išmaniai 💡',
    description: 'Tavo asmeniniai mitybos patarimai paruošti - bakstelėk ir skaityk.',
  },
  features_push_7: {
    title: 'Pamatyk rezultatus greičiau 📈',
    description: 'Sek kalorijas ir anksti sužinosi, ką keisti.',
  },
  features_push_8: {
    title: 'Lipk ant svarstyklių ⚖️',
    description: 'Sverkis kasdien, ir svyravimai virs aiškia kryptimi.',
  },
  features_push_9: {
    title: 'Jauti nuovargį? ⚡',
    description: 'Gali būti, kad kaltas maistas — registruok ir sužinok.',
  },
  features_push_10: {
    title: 'Šiandien užtenka vieno žingsnio 👣',
    description: 'Ženk jį tikslo link - planas parodys, kurį.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nauja savaitė, naujas svėrimasis ⚖️',
      description: 'Šiandien užregistruokite svorį ir sekite pažangą.',
    },
    friday: {
      title: 'Pamatykite savaitės pažangą 📊',
      description: 'Pasisverkite dabar ir palyginkite su pirmadieniu',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Užregistruokite valgį viena nuotrauka',
    description: 'Nufotografuokite lėkštę — Dovu suskaičiuos kalorijas už jus',
  },
  easyTracking_push_1_unfinished: {
    title: 'Jau beveik 👍',
    description: 'Nufotografuokite — Dovu viską suskaičiuos',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Pasiruošę šiandienai?',
    description: 'Nufotografuokite pusryčius ir pamatykite savo planą: {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Pradėkite nuo nuotraukos 📷',
    description: 'Nufotografuokite pusryčius — Dovu suskaičiuos kalorijas',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Šiandien dar liko {{caloriesLeft}} kcal',
    description: 'Pridėkite pietus — užtenka vienos nuotraukos',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Jūsų šios dienos planas: {{caloriesTotal}} kcal',
    description: 'Pietų nuotrauka – gera pradžia',
  },
  easyTracking_push_4_active: {
    title: 'Taip ir toliau',
    description:
      'Nufotografuokite pusryčius ir pamatykite šios dienos planą: {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Tęskite ten, kur sustojote',
    description: 'Nufotografuokite valgį ir pamatykite šios dienos planą: {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Užteks vienos nuotraukos 📷',
    description: 'Nereikia rašyti ir ieškoti — Dovu suskaičiuos kalorijas',
  },
  easyTracking_push_5_active: {
    title: 'Pusryčiai — viena nuotrauka',
    description:
      'Dabar registruojate per kelias sekundes — nufotografuokite ir pamatykite planą: {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Jūsų planas prasideda nuo valgio',
    description: 'Užregistruokite vieną ir pajudėkite link {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Pirmas žingsnis įpusėtas',
    description: 'Baikite registruoti valgį, kad planas pajudėtų',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Viena diena arčiau',
    description: 'Užregistruokite šios dienos valgius ir judėkite link {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Šiandien gera diena pradėti',
    description: 'Pradėkite registruoti šiandien, kad pasiektumėte {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Jūs kelyje',
    description: 'Užregistruokite pietus ir toliau judėkite link {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Neišklyskite iš kelio link {{goalWeight}}',
    description: 'Užregistruokite pietus ir pažiūrėkite, kaip sekasi diena',
  },
  weightLoss_push_4_active: {
    title: 'Jūsų pastangos kaupiasi',
    description: 'Registruokite ir šiandien, kad pasiektumėte {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Praleista diena – tik diena',
    description: 'Užregistruokite valgį ir grįžkite į kelią link {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Pradžiai užtenka vieno valgio',
    description: 'Užregistruokite jį ir ženkite pirmą žingsnį link {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Jūsų įprotis formuojasi',
    description: 'Registruokite toliau, kad pasiektumėte {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Iki pirmos įžvalgos – vienas valgis',
    description: 'Užregistruokite jį — Dovu pradės pažinti, kaip valgote',
  },
  insights_push_1_unfinished: {
    title: 'Pirma įžvalga jau arti',
    description: 'Užbaikite įrašą, ir Dovu galės ieškoti dėsningumų',
  },
  insights_push_2_logged_yesterday: {
    title: 'Ryškėja dėsningumas',
    description: 'Užregistruokite šios dienos valgius ir pamatysite daugiau',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Jūsų įžvalgos laukia',
    description: 'Užregistruokite pusryčius, ir Dovu imsis darbo',
  },
  insights_push_3_has_log_today: {
    title: 'Šiandien dar liko {{caloriesLeft}} kcal',
    description: 'Užregistruokite pietus, kad vaizdas būtų pilnas',
  },
  insights_push_3_no_log_today: {
    title: 'Šios dienos puslapis dar tuščias',
    description: 'Užregistruokite pietus, ir Dovu galės iš jų mokytis',
  },
  insights_push_4_active: {
    title: 'Dviejų dienų duomenys',
    description: 'Registruokite ir šiandien, ir vaizdas taps aiškesnis',
  },
  insights_push_4_lapsed: {
    title: 'Jūsų įžvalgos sustojo',
    description: 'Užregistruokite valgį, kad jos tęstųsi',
  },
  insights_push_4_never_logged: {
    title: 'Įdomu, kaip valgote iš tikrųjų?',
    description: 'Užregistruokite vieną valgį — Dovu pradės jums pasakoti',
  },
  insights_push_5_active: {
    title: 'Jūsų 3 dienų vaizdas paruoštas',
    description: 'Pažiūrėkite, ką Dovu rado jūsų valgiuose',
  },
};
