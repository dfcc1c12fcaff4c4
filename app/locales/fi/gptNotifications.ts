export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Hyvää huomenta! 🌞',
    description: 'Kirjaa aamiaisesi, kun kahvi on vielä kuumaa. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Suunnittele ajoissa! 📅',
    description: 'Mieti lounas valmiiksi nyt. 🥪 Välipala laukussa auttaa myös. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Pakkaa välipala mukaan! 🥜',
    description:
      'Pähkinät tai hedelmät voittavat välipala-automaatin. Suunnittele välipalasi nyt. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Ensin kuva, sitten ensimmäinen suupala! 📸',
    description: 'Nappaa kuva aamiaisestasi ennen kuin alat syödä. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Munia vai puuroa? 🥚',
    description:
      'Valitsit kumman tahansa, kirjaa se ja huomaa, kuinka pitkään se pitää kylläisenä. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Aamiainen maistuu paremmalta, kun on suunnitelma',
    description: 'Suunnitellaan päivän ateriat ensimmäisestä suupalasta viimeiseen. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Illallinen alkaa jo nyt',
    description: 'Ota ainekset pakastimesta ennen kuin lähdet. 🧊 Mitä tänään syödään?',
  },
  gpt_breakfast_8: {
    title: 'Hidas aloitus on ihan ok. 🐢',
    description: 'Syö, kun on nälkä, ja kirjaa se silloin. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Hei, nälkä! 👋',
    description: 'Kirjataan ensin aamiainen ja mietitään lounasta sitten. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Tekisikö mielesi jotain makeaa tänään? 🍦',
    description: 'Ota se nyt mukaan suunnitelmaan ja nauti hyvillä mielin. 😋',
  },
  gpt_breakfast_11: {
    title: 'Ylös ja kirjaamaan! 🌅',
    description: 'Aamiainen vie muutaman minuutin. Kirjaaminen vie muutaman sekunnin. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Aamun asenne kuntoon! 🤙',
    description: 'Päätä aterioistasi nyt, ennen kuin nälkä valitsee puolestasi. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Tankkaa ennen lähtöä! 🚴‍♂️',
    description: 'Kunnon aamiainen kulkee mukanasi koko aamun. Kirjaa se ensin. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Lisää väriä! 🌈',
    description: 'Marjat, tomaatit tai pinaatti tekevät jokaisesta aamiaisesta paremman. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Aloita proteiinilla! 🍳',
    description: 'Munat, jogurtti tai pavut aamiaisella pitävät kylläisenä pidempään. 💪',
  },
  gpt_breakfast_16: {
    title: 'Kiireinen päivä edessä! 💼',
    description: 'Valitse lounaasi nyt, niin päivä ei valitse sitä puolestasi. 📌',
  },
  gpt_breakfast_17: {
    title: 'Ole iltapäivää ovelampi! 🍫',
    description: 'Väliin jäänyt ateria herättää mielitekoja. Varaa välipala myöhemmäksi. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Kokeile tätä pientä kikkaa! 🪄✨',
    description: 'Kirjaa aamiainen ennen kuin syöt sen. Pieni niksi, joka jää tavaksi. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Vesi ensin! 💧🥛',
    description: 'Juo lasillinen, syö aamiainen ja kirjaa se nopeasti. ✅',
  },
  gpt_breakfast_20: {
    title: 'Muista syysi.',
    description: 'Pidä mielessä, miksi aloitit, kun suunnittelet päivän aterioita.',
  },
  gpt_track_calories_1: {
    title: 'Pienistä kirjauksista kokonaiskuva! 🧩',
    description: 'Jokainen kirjaamasi ateria kertoo vähän lisää siitä, miten syöt. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Sinä pystyt tähän! 💪',
    description: 'Kirjaa päivän ateriat, niin olet taas päivän lähempänä tavoitettasi. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Askel askeleelta, kalori kalorilta. 📊',
    description: 'Niin painotavoitteisiin päästään. Kirjaa seuraava ateriasi. 👣',
  },
  gpt_track_calories_4: {
    title: 'Jäikö ateria kirjaamatta? 🤷',
    description: 'Lisää se nyt muistin varassa. Karkea arvio on parempi kuin aukko.',
  },
  gpt_track_calories_5: {
    title: 'Lähde kävelylle! 🚶‍♀️',
    description: 'Kirjaa se sitten. Jokainen liike kuuluu päivääsi. 👟',
  },
  gpt_track_calories_6: {
    title: 'Öljykin lasketaan! 🫒',
    description: 'Lusikallinen pannulla tuntuu luvuissa. Kirjaa se aterian mukana. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Pidä rytmisi! 🥁',
    description: 'Kirjaa heti syötyäsi, niin mitään ei jää rästiin. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Päivän ei tarvitse olla täydellinen! 🙂',
    description: 'Yksi iso illallinen ei pilaa viikkoasi. Kirjaa se ja jatka eteenpäin.',
  },
  gpt_track_calories_9: {
    title: 'Niksi kiireisiin päiviin! ⚡️',
    description: 'Tallenna ateriat, joita syöt usein, ja kirjaa ne uudelleen napautuksella. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Katso, miten pitkälle olet päässyt! 🏔️',
    description: 'Avaa tilastosi ja katso kaikkia päiviä, joina olet kirjannut. 📈',
  },
  gpt_track_calories_11: {
    title: 'Syötkö tänään ulkona? 🍝',
    description: 'Nappaa lautasesta kuva ennen ensimmäistä suupalaa ja nauti sitten. 📸',
  },
  gpt_track_calories_12: {
    title: 'Kukaan ei arvostele päiväkirjaasi. 🤝',
    description: 'Rehellisestä kirjauksesta on eniten apua. Lisää keksitkin. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Onko nälkä? Syö! 🍽️',
    description: 'Jos olet vain tylsistynyt, lyhyt kävely auttaa enemmän. Kirjaa, mitä syöt.',
  },
  gpt_track_calories_14: {
    title: 'Anna pyörien pyöriä! 🚴‍♂️',
    description: 'Putkesi kasvaa jokaisena päivänä, jona kirjaat. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Pysy innostuneena! 🌈',
    description:
      'Kokeile vihannesta, jota et ole koskaan laittanut, ja kirjaa, mitä siitä syntyi. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Jousto voittaa tiukkuuden! 🤸‍♀️',
    description: 'Jätä tilaa ruoille, joita rakastat. Sellaisessa suunnitelmassa pysyy. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Laske juomatkin! 🥤',
    description: 'Mehu, latte, olut: helppo unohtaa, nopea kirjata. ☕',
  },
  gpt_track_calories_18: {
    title: 'Selvitä, mikä pitää sinut kylläisenä.',
    description: 'Kirjauksesi tietävät sen. Vilkaise viime päiviä. 👀',
  },
  gpt_track_calories_19: {
    title: 'Kärsivällisyyttä ja edistymistä! ⏳',
    description: 'Paino nousee ja laskee. Tavat ratkaisevat.',
  },
  gpt_track_calories_20: {
    title: 'Onko kaikki kirjattu? ✅',
    description:
      'Lisää, mitä olet syönyt edellisen kirjauksen jälkeen, niin päiväsi on ajan tasalla.',
  },
  features_push_1: {
    title: 'Aika kirjata ateriasi 🍽️',
    description: 'Ota kuva siitä, mitä syöt - se vie vain sekunteja.',
  },
  features_push_1_test_has_log: {
    title: 'Hyvä alku 👌',
    description: 'Ensimmäinen ateriasi on kirjattu — kirjaa seuraava, kun istut pöytään.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Melkein valmista 💪',
    description: 'Aloitit aterian kirjaamisen. Tehdään se loppuun.',
  },
  features_push_1_test_not_started_log: {
    title: 'Valmiina, kun sinä olet',
    description: 'Yksi ateria riittää panemaan suunnitelmasi liikkeelle.',
  },
  features_push_3_test_has_log: {
    title: 'Pidä tapa yllä',
    description: 'Kirjasit eilen. Aloita tämäkin päivä samoin, aamiaisella.',
  },
  features_push_3_test_no_logs: {
    title: 'Uusi päivä, uusi alku 🌱',
    description: 'Kirjaa päivän ensimmäinen ateria — pelkkä kuva riittää.',
  },
  features_push_2: {
    title: 'Painosuunnitelmasi on valmis 🎯',
    description: 'Se on tehty sinulle ja odottaa jo - katso sitä nyt.',
  },
  features_push_3: {
    title: 'Tämäkin päivä kuuluu päiväkirjaasi 📝',
    description: 'Kirjaa, mitä olet tähän asti syönyt, myös välipalat.',
  },
  features_push_4: {
    title: 'Kiinnostaako paasto? 🌙',
    description: 'Yö hoitaa suurimman osan työstä - napauta ja katso, sopiiko se sinulle.',
  },
  features_push_5: {
    title: 'Lautasellasi = edistymistä 🥗',
    description: 'Kirjaa, mitä lautasella on - niin selviää, mikä toimii.',
  },
  features_push_6: {
    title: 'Fiksua syömistä 💡',
    description: 'Omat syömisvinkkisi ovat valmiina - lue ne napauttamalla.',
  },
  features_push_7: {
    title: 'Näe tuloksia nopeammin 📈',
    description: 'Seuraa kaloreitasi, niin tiedät ajoissa, mitä säätää.',
  },
  features_push_8: {
    title: 'Astu vaa’alle ⚖️',
    description: 'Punnitse itsesi joka päivä, niin heilahteluista hahmottuu suunta.',
  },
  features_push_9: {
    title: 'Tuntuuko väsyneeltä? ⚡',
    description: 'Syy voi olla aterioissasi — kirjaa ne ja ota selvää.',
  },
  features_push_10: {
    title: 'Tänään riittää yksi askel 👣',
    description: 'Ota se kohti tavoitettasi - suunnitelmasi näyttää, mikä se on.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Uusi viikko, uusi punnitus ⚖️',
      description: 'Kirjaa painosi tänään ja seuraa edistymistäsi.',
    },
    friday: {
      title: 'Katso viikon edistyminen 📊',
      description: 'Punnitse itsesi nyt ja vertaa maanantaihin',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Kirjaa ateria yhdellä kuvalla',
    description: 'Nappaa kuva lautasesta — Dovu laskee kalorit puolestasi',
  },
  easyTracking_push_1_unfinished: {
    title: 'Melkein perillä 👍',
    description: 'Ota kuva — Dovu hoitaa laskemisen',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Valmis tähän päivään?',
    description: 'Ota kuva aamiaisesta ja näe {{caloriesTotal}} kcal -päiväsuunnitelmasi',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Aloita kuvalla 📷',
    description: 'Ota kuva aamiaisesta — Dovu laskee kalorit',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Tänään jäljellä {{caloriesLeft}} kcal',
    description: 'Lisää lounas — yksi kuva riittää',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Tämän päivän tavoite: {{caloriesTotal}} kcal',
    description: 'Kuva lounaasta on hyvä paikka aloittaa',
  },
  easyTracking_push_4_active: {
    title: 'Jatka samaan malliin',
    description: 'Ota kuva aamiaisesta ja näe tämän päivän {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Jatka siitä, mihin jäit',
    description: 'Ota kuva ateriasta ja näe tämän päivän {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Yksi kuva riittää 📷',
    description: 'Ei näppäilyä, ei etsimistä — Dovu laskee kalorit',
  },
  easyTracking_push_5_active: {
    title: 'Aamiainen, yksi kuva',
    description:
      'Kirjaaminen vie enää sekunteja — ota kuva ja näe {{caloriesTotal}} kcal -päiväsuunnitelmasi',
  },
  weightLoss_push_1_not_logged: {
    title: 'Suunnitelmasi alkaa ateriasta',
    description: 'Kirjaa ateria ja lähde kohti tavoitetta {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Ensimmäinen askel on puolivälissä',
    description: 'Kirjaa ateriasi loppuun ja pane suunnitelmasi liikkeelle',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Päivän lähempänä',
    description: 'Kirjaa päivän ateriat ja pysy matkalla kohti tavoitetta {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Tänään on hyvä päivä aloittaa',
    description: 'Aloita kirjaaminen tänään ja saavuta tavoite {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Olet matkalla',
    description: 'Kirjaa lounaasi ja jatka kohti tavoitetta {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Pysy matkalla kohti tavoitetta {{goalWeight}}',
    description: 'Kirjaa lounaasi ja katso, miten päiväsi sujuu',
  },
  weightLoss_push_4_active: {
    title: 'Vaivannäkösi kantaa hedelmää',
    description: 'Kirjaa tänäänkin ja pysy matkalla kohti tavoitetta {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Väliin jäänyt päivä on vain päivä',
    description: 'Kirjaa ateria ja palaa matkalle kohti tavoitetta {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Alkuun riittää yksi ateria',
    description: 'Kirjaa se ja ota ensimmäinen askel kohti tavoitetta {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Tapasi alkaa muotoutua',
    description: 'Jatka kirjaamista ja saavuta tavoite {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Ensimmäinen oivallus on yhden aterian päässä',
    description: 'Kirjaa se, niin Dovu alkaa oppia, miten syöt',
  },
  insights_push_1_unfinished: {
    title: 'Ensimmäinen oivalluksesi on lähellä',
    description: 'Viimeistele kirjauksesi, niin Dovu voi etsiä kaavoja',
  },
  insights_push_2_logged_yesterday: {
    title: 'Kaava alkaa hahmottua',
    description: 'Kirjaa päivän ateriat, niin näet siitä lisää',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Oivalluksesi odottavat',
    description: 'Kirjaa aamiaisesi, niin Dovu ryhtyy töihin',
  },
  insights_push_3_has_log_today: {
    title: 'Tänään jäljellä {{caloriesLeft}} kcal',
    description: 'Kirjaa lounaasi ja täydennä kuva',
  },
  insights_push_3_no_log_today: {
    title: 'Tämä päivä on vielä tyhjä sivu',
    description: 'Kirjaa lounaasi, niin Dovu voi oppia siitä',
  },
  insights_push_4_active: {
    title: 'Kahden päivän data',
    description: 'Kirjaa tänään, niin kaava tarkentuu',
  },
  insights_push_4_lapsed: {
    title: 'Oivalluksesi ovat tauolla',
    description: 'Kirjaa ateria, niin ne jatkuvat',
  },
  insights_push_4_never_logged: {
    title: 'Kiinnostaako, miten todella syöt?',
    description: 'Kirjaa yksi ateria, niin Dovu alkaa kertoa',
  },
  insights_push_5_active: {
    title: '3 päivän kaavasi on valmis',
    description: 'Tule katsomaan, mitä Dovu löysi aterioistasi',
  },
};
