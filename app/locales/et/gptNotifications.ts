export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Tere hommikust! 🌞',
    description: 'Logi hommikusöök, kuni kohv on veel kuum. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Mõtle ette! 📅',
    description: 'Mõtle lõunasöök juba praegu läbi. 🥪 Abiks on ka vahepala kotis. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Paki vahepala kaasa! 🥜',
    description: 'Pähklid või puuviljad on müügiautomaadist paremad. Plaani vahepalad kohe. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Enne foto, siis esimene suutäis! 📸',
    description: 'Pildista hommikusööki enne, kui sööma hakkad. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Munad või kaerahelbed? 🥚',
    description: 'Ükskõik, kumma valid, logi see ja pane tähele, kui kaua kõht täis püsib. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Hommikusöök on parem, kui on plaan',
    description: 'Paneme paika tänased eined, esimesest suutäiest viimaseni. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Tänane õhtusöök algab kohe',
    description: 'Võta see enne lahkumist sügavkülmast välja. 🧊 Mis täna toiduks on?',
  },
  gpt_breakfast_8: {
    title: 'Aeglane algus sobib ka. 🐢',
    description: 'Söö siis, kui kõht on tühi, ja siis logi ka. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Tere, tühi kõht! 👋',
    description: 'Logime enne hommikusöögi ja mõtleme siis lõuna peale. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Kas täna on magusaisu? 🍦',
    description: 'Pane see kohe plaani ja naudi ilma süümepiinadeta. 😋',
  },
  gpt_breakfast_11: {
    title: 'Tõuse ja logi! 🌅',
    description: 'Hommikusöök võtab paar minutit. Logimine võtab paar sekundit. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Hommikune hoiak! 🤙',
    description: 'Otsusta oma eined kohe, enne kui kõht on valimiseks liiga tühi. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Tangi enne teeleasumist! 🚴‍♂️',
    description: 'Korralik hommikusöök sõidab sinuga kaasa terve hommiku. Logi see enne. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Lisa värvi! 🌈',
    description: 'Marjad, tomatid või spinat teevad iga hommikusöögi paremaks. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Alusta valguga! 🍳',
    description: 'Munad, jogurt või oad hommikul hoiavad kõhu kauem täis. 💪',
  },
  gpt_breakfast_16: {
    title: 'Ees on tihe päev! 💼',
    description: 'Vali lõunasöök kohe, et päev ei valiks seda sinu eest. 📌',
  },
  gpt_breakfast_17: {
    title: 'Kavalda pärastlõuna üle! 🍫',
    description: 'Vahele jäetud eine toob isud. Plaani hilisemaks vahepala. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Proovi seda väikest nippi! 🪄✨',
    description: 'Logi hommikusöök enne, kui selle sööd. Pisike nipp, mis jääb külge. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Kõigepealt vesi! 💧🥛',
    description: 'Joo klaas vett, söö hommikusööki ja logi see kiiresti. ✅',
  },
  gpt_breakfast_20: {
    title: 'Pea meeles, miks sa alustasid.',
    description: 'Hoia oma “miks” meeles, kui tänaseid eineid plaanid.',
  },
  gpt_track_calories_1: {
    title: 'Väikesed logid, suur pilt! 🧩',
    description: 'Iga logitud eine näitab natuke rohkem, kuidas sa sööd. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Sa saad hakkama! 💪',
    description: 'Logi tänased eined ja oled eesmärgile päeva võrra lähemal. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Samm sammult, kalor kalori haaval. 📊',
    description: 'Nii jõutakse kaalueesmärkideni. Logi järgmine eine. 👣',
  },
  gpt_track_calories_4: {
    title: 'Jäi eine logimata? 🤷',
    description: 'Lisa see nüüd mälu järgi. Umbkaudne hinnang on parem kui lünk.',
  },
  gpt_track_calories_5: {
    title: 'Mine jalutama! 🚶‍♀️',
    description: 'Ja siis logi see. Iga liigutus kuulub sinu päeva. 👟',
  },
  gpt_track_calories_6: {
    title: 'Ka õli läheb arvesse! 🫒',
    description: 'Lusikatäis pannil annab tunda. Logi see koos einega. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Hoia rütmi! 🥁',
    description: 'Logi kohe pärast söömist ja midagi ei jää tagantjärele teha. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Päev ei pea olema täiuslik! 🙂',
    description: 'Üks suur õhtusöök ei riku su nädalat. Logi see ja mine edasi.',
  },
  gpt_track_calories_9: {
    title: 'Nipp kiireteks päevadeks! ⚡️',
    description: 'Salvesta eined, mida tihti sööd, ja logi need uuesti ühe puudutusega. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Vaata, kui kaugele oled jõudnud! 🏔️',
    description: 'Ava oma statistika ja vaata kõiki päevi, mil oled loginud. 📈',
  },
  gpt_track_calories_11: {
    title: 'Sööd täna väljas? 🍝',
    description: 'Pildista taldrikut enne esimest suutäit ja siis naudi. 📸',
  },
  gpt_track_calories_12: {
    title: 'Keegi ei pane su päevikule hindeid. 🤝',
    description: 'Kõige rohkem aitab aus logi. Pane küpsised ka kirja. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Kõht tühi? Siis söö! 🍽️',
    description: 'Kui on lihtsalt igav, aitab lühike jalutuskäik rohkem. Logi, mida sööd.',
  },
  gpt_track_calories_14: {
    title: 'Hoia hoogu! 🚴‍♂️',
    description: 'Su seeria kasvab iga päevaga, mil logid. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Otsi inspiratsiooni! 🌈',
    description: 'Proovi köögivilja, mida pole kunagi valmistanud, ja logi, mis sellest sai. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Paindlik võidab range! 🤸‍♀️',
    description: 'Jäta ruumi toitudele, mida armastad. Sellisest plaanist saab kinni pidada. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Arvesta ka jooke! 🥤',
    description: 'Mahl, latte, õlu: kerge unustada, kiire logida. ☕',
  },
  gpt_track_calories_18: {
    title: 'Uuri välja, mis hoiab su kõhu täis.',
    description: 'Sinu logi teab. Vaata viimased päevad üle. 👀',
  },
  gpt_track_calories_19: {
    title: 'Kannatust ja edasiminekut! ⏳',
    description: 'Kaal tõuseb ja langeb. Loevad harjumused.',
  },
  gpt_track_calories_20: {
    title: 'Kõik kirjas? ✅',
    description: 'Lisa, mida oled pärast viimast logimist söönud, ja su päev on seni täielik.',
  },
  features_push_1: {
    title: 'Aeg eine logida 🍽️',
    description: 'Tee foto sellest, mida sööd - valmis mõne sekundiga.',
  },
  features_push_1_test_has_log: {
    title: 'Hea algus 👌',
    description: 'Esimene eine on kirjas — logi järgmine, kui lauda istud.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Peaaegu valmis 💪',
    description: 'Alustasid eine logimist. Teeme selle lõpuni.',
  },
  features_push_1_test_not_started_log: {
    title: 'Valmis siis, kui sina oled',
    description: 'Ühestainsast einest piisab, et plaan käima lükata.',
  },
  features_push_3_test_has_log: {
    title: 'Hoia harjumust',
    description: 'Eile sa logisid. Alusta tänast samamoodi, hommikusöögiga.',
  },
  features_push_3_test_no_logs: {
    title: 'Uus päev, uus algus 🌱',
    description: 'Logi päeva esimene eine — piisab ühest fotost.',
  },
  features_push_2: {
    title: 'Sinu kaaluplaan on valmis 🎯',
    description: 'See on tehtud sinule ja juba ootab - vaata seda kohe.',
  },
  features_push_3: {
    title: 'Tänane päev kuulub sinu päevikusse 📝',
    description: 'Pane kirja, mida oled seni söönud, ka vahepalad.',
  },
  features_push_4: {
    title: 'Paast pakub huvi? 🌙',
    description: 'Suurema osa tööst teeb öö - puuduta ja vaata, kas see sobib sulle.',
  },
  features_push_5: {
    title: 'Sinu taldrik = edasiminek 🥗',
    description: 'Logi, mis sellel on - nii saad teada, mis toimib.',
  },
  features_push_6: {
    title: 'Nutikas söömine 💡',
    description: 'Sinu isiklikud toitumisnipid on valmis - lugemiseks puuduta.',
  },
  features_push_7: {
    title: 'Näe tulemusi varem 📈',
    description: 'Jälgi kaloreid ja saad varakult teada, mida kohandada.',
  },
  features_push_8: {
    title: 'Astu kaalule ⚖️',
    description: 'Kaalu end iga päev ja kõikumistest kujuneb suund.',
  },
  features_push_9: {
    title: 'Tunned väsimust? ⚡',
    description: 'Põhjus võib olla toidus — logi eined ja saa teada.',
  },
  features_push_10: {
    title: 'Täna piisab ühest sammust 👣',
    description: 'Astu see oma eesmärgi poole - plaan näitab, milline.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Uus nädal, uus kaalumine ⚖️',
      description: 'Logi täna oma kaal ja jälgi edusamme.',
    },
    friday: {
      title: 'Vaata oma nädala edusamme 📊',
      description: 'Kaalu end kohe, et võrrelda esmaspäevaga',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Logi eine ühe fotoga',
    description: 'Pildista taldrikut — Dovu loeb kalorid sinu eest',
  },
  easyTracking_push_1_unfinished: {
    title: 'Peaaegu kohal 👍',
    description: 'Tee foto — Dovu loeb ise',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Valmis tänaseks?',
    description: 'Pildista hommikusööki ja vaata oma {{caloriesTotal}} kcal plaani',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Alusta fotoga 📷',
    description: 'Pildista hommikusööki — Dovu loeb kalorid',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Täna on jäänud {{caloriesLeft}} kcal',
    description: 'Lisa lõunasöök — ühest fotost piisab',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Sinu tänane plaan: {{caloriesTotal}} kcal',
    description: 'Foto lõunasöögist on hea koht alustamiseks',
  },
  easyTracking_push_4_active: {
    title: 'Jätka samas vaimus',
    description: 'Pildista hommikusööki ja vaata oma tänast {{caloriesTotal}} kcal plaani',
  },
  easyTracking_push_4_lapsed: {
    title: 'Jätka sealt, kus pooleli jäi',
    description: 'Pildista einet, et näha oma tänast {{caloriesTotal}} kcal plaani',
  },
  easyTracking_push_4_never_logged: {
    title: 'Piisab ühest fotost 📷',
    description: 'Ei mingit tippimist ega otsimist — Dovu loeb kalorid',
  },
  easyTracking_push_5_active: {
    title: 'Hommikusöök, üks foto',
    description:
      'Logimine võtab nüüd sekundeid — pildista ja vaata oma {{caloriesTotal}} kcal plaani',
  },
  weightLoss_push_1_not_logged: {
    title: 'Sinu plaan algab einest',
    description: 'Logi üks eine ja hakka liikuma {{goalWeight}} poole',
  },
  weightLoss_push_1_unfinished: {
    title: 'Esimene samm on poolel teel',
    description: 'Logi oma eine lõpuni, et plaan käima lükata',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Päeva võrra lähemal',
    description: 'Logi tänased eined, et püsida teel {{goalWeight}} poole',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Täna on hea päev alustamiseks',
    description: 'Hakka täna logima, et jõuda {{goalWeight}}-ni',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Oled teel',
    description: 'Logi lõunasöök, et liikuda edasi {{goalWeight}} poole',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Püsi teel {{goalWeight}} poole',
    description: 'Logi lõunasöök ja vaata, kuidas su päev läheb',
  },
  weightLoss_push_4_active: {
    title: 'Sinu pingutus loeb',
    description: 'Logi täna, et püsida teel {{goalWeight}} poole',
  },
  weightLoss_push_4_lapsed: {
    title: 'Vahele jäänud päev on kõigest päev',
    description: 'Logi üks eine, et jõuda tagasi teele {{goalWeight}} poole',
  },
  weightLoss_push_4_never_logged: {
    title: 'Alustamiseks piisab ühest einest',
    description: 'Logi see ja tee esimene edusamm {{goalWeight}} poole',
  },
  weightLoss_push_5_active: {
    title: 'Sinu harjumus võtab kuju',
    description: 'Jätka logimist, et jõuda {{goalWeight}}-ni',
  },
  insights_push_1_not_logged: {
    title: 'Esimene tähelepanek on ühe eine kaugusel',
    description: 'Logi see ja Dovu hakkab õppima, kuidas sa sööd',
  },
  insights_push_1_unfinished: {
    title: 'Sinu esimene tähelepanek on lähedal',
    description: 'Logi eine lõpuni ja Dovu saab mustreid otsida',
  },
  insights_push_2_logged_yesterday: {
    title: 'Muster võtab kuju',
    description: 'Logi tänased eined, et sellest rohkem näha',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Sinu tähelepanekud ootavad',
    description: 'Logi hommikusöök ja Dovu asub tööle',
  },
  insights_push_3_has_log_today: {
    title: 'Täna on jäänud {{caloriesLeft}} kcal',
    description: 'Logi lõunasöök, et pilt saaks täielik',
  },
  insights_push_3_no_log_today: {
    title: 'Tänane päev on veel tühi leht',
    description: 'Logi lõunasöök ja Dovu saab sellest õppida',
  },
  insights_push_4_active: {
    title: 'Kahe päeva andmed',
    description: 'Logi täna ja muster muutub selgemaks',
  },
  insights_push_4_lapsed: {
    title: 'Sinu tähelepanekud on pausil',
    description: 'Logi üks eine, et nendega jätkata',
  },
  insights_push_4_never_logged: {
    title: 'Tahad teada, kuidas sa tegelikult sööd?',
    description: 'Logi üks eine ja Dovu hakkab sulle rääkima',
  },
  insights_push_5_active: {
    title: 'Sinu 3 päeva muster on valmis',
    description: 'Tule vaata, mida Dovu su einetest leidis',
  },
};
