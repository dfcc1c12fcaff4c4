export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Dobré ráno! 🌞',
    description: 'Zaznamenaj raňajky, kým je káva ešte horúca. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Plánuj dopredu! 📅',
    description: 'Premysli si obed už teraz. 🥪 Pomôže aj niečo malé v taške. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Zbaľ si občerstvenie! 🥜',
    description: 'Orechy alebo ovocie sú lepšie než automat. Naplánuj si ich teraz. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Najprv fotka, potom prvé sústo! 📸',
    description: 'Odfoť raňajky skôr, než sa do nich pustíš. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Vajcia alebo vločky? 🥚',
    description: 'Čokoľvek si vyberieš, zaznamenaj to a všímaj si, ako dlho ťa to zasýti. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Raňajky chutia lepšie s plánom',
    description: 'Poďme si premyslieť dnešné jedlá, od prvého sústa po posledné. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Dnešná večera sa začína teraz',
    description: 'Vyber ju z mrazničky skôr, než odídeš. 🧊 Čo to bude?',
  },
  gpt_breakfast_8: {
    title: 'Pomalý začiatok je v poriadku. 🐢',
    description: 'Najedz sa, keď príde hlad, a potom to zaznamenaj. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Ahoj, hladoš! 👋',
    description: 'Najprv zaznamenaj raňajky, na obed pomyslíme potom. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Máš dnes chuť na sladké? 🍦',
    description: 'Naplánuj si ho už teraz a vychutnaj si ho bez výčitiek. 😋',
  },
  gpt_breakfast_11: {
    title: 'Vstávaj a zapisuj! 🌅',
    description: 'Raňajky trvajú pár minút. Ich zaznamenanie pár sekúnd. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Ranné nastavenie! 🤙',
    description: 'Rozhodni sa, čo budeš dnes jesť, kým nepríde veľký hlad. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Doplň energiu pred cestou! 🚴‍♂️',
    description: 'Poriadne raňajky ťa povezú celé dopoludnie. Najprv ich zaznamenaj. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Pridaj trochu farby! 🌈',
    description: 'Lesné ovocie, paradajky alebo špenát vylepšia každé raňajky. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Začni bielkovinami! 🍳',
    description: 'Vajcia, jogurt alebo fazuľa na raňajky ťa zasýtia na dlhšie. 💪',
  },
  gpt_breakfast_16: {
    title: 'Čaká ťa nabitý deň! 💼',
    description: 'Vyber si obed už teraz, nech ho nevyberie deň za teba. 📌',
  },
  gpt_breakfast_17: {
    title: 'Prekabáť popoludnie! 🍫',
    description: 'Vynechané jedlo prináša chute. Naplánuj si na neskôr niečo malé. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Vyskúšaj malý trik! 🪄✨',
    description: 'Zaznamenaj raňajky ešte pred jedlom. Drobnosť, ktorá sa ujme. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Najprv voda! 💧🥛',
    description: 'Daj si pohár vody, potom raňajky a napokon rýchly záznam. ✅',
  },
  gpt_breakfast_20: {
    title: 'Spomeň si na svoj dôvod.',
    description: 'Keď plánuješ dnešné jedlá, mysli na to, prečo to robíš.',
  },
  gpt_track_calories_1: {
    title: 'Malé záznamy, veľký obraz! 🧩',
    description: 'Každé zaznamenané jedlo ukáže trochu viac o tom, ako ješ. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Dáš to! 💪',
    description: 'Zaznamenaj dnešné jedlá a k cieľu budeš o deň bližšie. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Krok za krokom, kalória za kalóriou. 📊',
    description: 'Takto sa dosahuje vysnívaná váha. Zaznamenaj ďalšie jedlo. 👣',
  },
  gpt_track_calories_4: {
    title: 'Chýba ti niektoré jedlo? 🤷',
    description: 'Doplň ho spamäti. Hrubý odhad je lepší než medzera.',
  },
  gpt_track_calories_5: {
    title: 'Choď na prechádzku! 🚶‍♀️',
    description: 'A potom ju zaznamenaj. Každý pohyb patrí k tvojmu dňu. 👟',
  },
  gpt_track_calories_6: {
    title: 'Aj olej sa ráta! 🫒',
    description: 'Lyžica na panvici spraví svoje. Zaznamenaj ju spolu s jedlom. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Drž si rytmus! 🥁',
    description: 'Zapisuj hneď po jedle a nebudeš mať čo doháňať. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Dokonalé dni netreba! 🙂',
    description: 'Jedna veľká večera ti týždeň nepokazí. Zaznamenaj ju a pokračuj.',
  },
  gpt_track_calories_9: {
    title: 'Trik na rušné dni! ⚡️',
    description: 'Ulož si jedlá, ktoré ješ často, a zaznamenaj ich jedným ťuknutím. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Pozri, aký kus cesty máš za sebou! 🏔️',
    description: 'Otvor si štatistiky a uvidíš všetky dni so záznamom. 📈',
  },
  gpt_track_calories_11: {
    title: 'Ješ dnes večer vonku? 🍝',
    description: 'Odfoť tanier pred prvým sústom a potom si ho vychutnaj. 📸',
  },
  gpt_track_calories_12: {
    title: 'Tvoj denník nikto neznámkuje. 🤝',
    description: 'Najviac ti pomôže úprimný záznam. Zapíš aj tie sušienky. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Hlad? Tak jedz! 🍽️',
    description: 'Ak sa len nudíš, skôr pomôže krátka prechádzka. A čo zješ, to zaznamenaj.',
  },
  gpt_track_calories_14: {
    title: 'Len tak ďalej! 🚴‍♂️',
    description: 'Tvoja séria rastie každým dňom so záznamom. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Nechaj sa inšpirovať! 🌈',
    description: 'Skús zeleninu, ktorú ešte nepoznáš, a zaznamenaj, čo z nej vzniklo. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Pružnosť je viac než prísnosť! 🤸‍♀️',
    description: 'Nechaj miesto aj pre jedlá, ktoré miluješ. Taký plán sa dá dodržať. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Rátaj aj nápoje! 🥤',
    description: 'Džús, latte, pivo: ľahko sa na ne zabudne, rýchlo sa zapíšu. ☕',
  },
  gpt_track_calories_18: {
    title: 'Zisti, čo ťa zasýti.',
    description: 'Tvoje záznamy to vedia. Pozri si posledné dni. 👀',
  },
  gpt_track_calories_19: {
    title: 'Trpezlivosť a pokrok! ⏳',
    description: 'Váha stúpa a klesá. Dôležité sú tvoje návyky.',
  },
  gpt_track_calories_20: {
    title: 'Je všetko zapísané? ✅',
    description: 'Doplň, čo pribudlo od posledného záznamu, a deň je zatiaľ kompletný.',
  },
  features_push_1: {
    title: 'Čas zaznamenať jedlo 🍽️',
    description: 'Odfoť, čo práve ješ - za pár sekúnd je hotovo.',
  },
  features_push_1_test_has_log: {
    title: 'Dobrý začiatok 👌',
    description: 'Prvé jedlo máš zapísané — ďalšie zaznamenaj, keď si k nemu sadneš.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Už to skoro máš 💪',
    description: 'Jedlo máš napoly zapísané. Poďme to dokončiť.',
  },
  features_push_1_test_not_started_log: {
    title: 'Začni, keď budeš chcieť',
    description: 'Stačí jediné jedlo a tvoj plán sa rozbehne.',
  },
  features_push_3_test_has_log: {
    title: 'Udrž si návyk',
    description: 'Včerajšok máš zapísaný. Začni rovnako aj dnes, raňajkami.',
  },
  features_push_3_test_no_logs: {
    title: 'Nový deň, nový začiatok 🌱',
    description: 'Zaznamenaj prvé jedlo dňa — stačí ti fotka.',
  },
  features_push_2: {
    title: 'Tvoj osobný plán je pripravený 🎯',
    description: 'Je vytvorený pre teba a čaká - pozri si ho hneď.',
  },
  features_push_3: {
    title: 'Dnešok patrí do tvojho denníka 📝',
    description: 'Zapíš všetko dnešné jedlo, aj občerstvenie.',
  },
  features_push_4: {
    title: 'Zaujíma ťa pôst? 🌙',
    description: 'Väčšinu práce urobí noc - ťukni a zisti, či ti sadne.',
  },
  features_push_5: {
    title: 'Tvoj tanier = pokrok 🥗',
    description: 'Sleduj, čo na ňom je - tak zistíš, čo funguje.',
  },
  features_push_6: {
    title: 'Múdre jedenie 💡',
    description: 'Tvoje osobné tipy na stravovanie sú pripravené - ťukni a prečítaj si ich.',
  },
  features_push_7: {
    title: 'Výsledky uvidíš skôr 📈',
    description: 'Sleduj kalórie a včas zistíš, čo treba upraviť.',
  },
  features_push_8: {
    title: 'Postav sa na váhu ⚖️',
    description: 'Váž sa každý deň a z výkyvov sa stane trend.',
  },
  features_push_9: {
    title: 'Cítiš únavu? ⚡',
    description: 'Možno je to tým, čo ješ — zaznamenaj si jedlá a zisti to.',
  },
  features_push_10: {
    title: 'Dnes stačí jeden krok 👣',
    description: 'Urob ho smerom k cieľu - plán ti ukáže, ktorý to je.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nový týždeň, nové váženie ⚖️',
      description: 'Zaznamenajte dnes svoju hmotnosť a sledujte svoj pokrok.',
    },
    friday: {
      title: 'Pozrite si svoj týždenný pokrok 📊',
      description: 'Postavte sa teraz na váhu a porovnajte to s pondelkom',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Zaznamenajte jedlo jednou fotkou',
    description: 'Odfoťte tanier — Dovu spočíta kalórie za vás',
  },
  easyTracking_push_1_unfinished: {
    title: 'Už to skoro máte 👍',
    description: 'Urobte fotku — Dovu sa postará o počítanie',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Ste pripravení na dnešok?',
    description: 'Odfoťte raňajky a uvidíte svoj plán na {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Začnite fotkou 📷',
    description: 'Odfoťte raňajky — Dovu spočíta kalórie',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Dnes vám zostáva {{caloriesLeft}} kcal',
    description: 'Pridajte obed — stačí jedna fotka',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Váš dnešný plán: {{caloriesTotal}} kcal',
    description: 'Fotka obeda je dobrý začiatok',
  },
  easyTracking_push_4_active: {
    title: 'Len tak ďalej',
    description: 'Odfoťte raňajky a uvidíte svojich dnešných {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Pokračujte tam, kde ste prestali',
    description: 'Odfoťte jedlo a uvidíte svojich dnešných {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Stačí jedna fotka 📷',
    description: 'Žiadne písanie, žiadne hľadanie — Dovu spočíta kalórie',
  },
  easyTracking_push_5_active: {
    title: 'Raňajky, jedna fotka',
    description:
      'Záznam už trvá len pár sekúnd — odfoťte jedlo a uvidíte svojich {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Váš plán sa začína jedným jedlom',
    description: 'Zaznamenajte ho a vykročte k {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Prvý krok máte spolovice za sebou',
    description: 'Dokončite záznam jedla a rozbehnite svoj plán',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'O deň bližšie',
    description: 'Zaznamenajte dnešné jedlá a pokračujte k {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Dnes je dobrý deň začať',
    description: 'Začnite dnes zapisovať a dostaňte sa k {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Ste na dobrej ceste',
    description: 'Zaznamenajte obed a postupujte ďalej k {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Držte smer k {{goalWeight}}',
    description: 'Zaznamenajte obed a uvidíte, ako sa vám dnes darí',
  },
  weightLoss_push_4_active: {
    title: 'Vaše úsilie sa sčítava',
    description: 'Zaznamenajte aj dnešok a držte smer k {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Vynechaný deň je len jeden deň',
    description: 'Zaznamenajte jedlo a vráťte sa na cestu k {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Na začiatok stačí jedno jedlo',
    description: 'Zaznamenajte ho a urobte prvý pokrok k {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Váš návyk naberá podobu',
    description: 'Zapisujte ďalej a dostaňte sa k {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Od prvého prehľadu vás delí jedno jedlo',
    description: 'Zaznamenajte ho a Dovu začne spoznávať, ako jete',
  },
  insights_push_1_unfinished: {
    title: 'Váš prvý prehľad je blízko',
    description: 'Dokončite záznam a Dovu môže hľadať súvislosti',
  },
  insights_push_2_logged_yesterday: {
    title: 'Rysujú sa súvislosti',
    description: 'Zaznamenajte dnešné jedlá a uvidíte viac',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Vaše prehľady čakajú',
    description: 'Zaznamenajte raňajky a Dovu sa pustí do práce',
  },
  insights_push_3_has_log_today: {
    title: 'Dnes vám zostáva {{caloriesLeft}} kcal',
    description: 'Zaznamenajte obed a doplňte celkový obraz',
  },
  insights_push_3_no_log_today: {
    title: 'Dnešok je zatiaľ prázdna strana',
    description: 'Zaznamenajte obed a Dovu sa z neho môže učiť',
  },
  insights_push_4_active: {
    title: 'Dva dni údajov',
    description: 'Zaznamenajte aj dnešok a súvislosti budú jasnejšie',
  },
  insights_push_4_lapsed: {
    title: 'Vaše prehľady sú pozastavené',
    description: 'Zaznamenajte jedlo a znova sa rozbehnú',
  },
  insights_push_4_never_logged: {
    title: 'Zaujíma vás, ako naozaj jete?',
    description: 'Zaznamenajte jedno jedlo a Dovu vám o tom začne hovoriť',
  },
  insights_push_5_active: {
    title: 'Vaše návyky za 3 dni sú pripravené',
    description: 'Pozrite sa, čo Dovu zistil z vašich jedál',
  },
};
