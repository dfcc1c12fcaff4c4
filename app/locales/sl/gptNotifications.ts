export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Dobro jutro! 🌞',
    description: 'Zabeleži zajtrk, dokler je kava še vroča. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Načrtuj vnaprej! 📅',
    description: 'Že zdaj premisli, kaj bo za kosilo. 🥪 Pomaga tudi prigrizek v torbi. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Spakiraj prigrizek! 🥜',
    description: 'Oreščki ali sadje so boljši kot avtomat. Načrtuj jih zdaj. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Najprej fotografija, nato prvi grižljaj! 📸',
    description: 'Fotografiraj zajtrk, preden začneš jesti. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Jajca ali kosmiči? 🥚',
    description: 'Karkoli izbereš, zabeleži in opazuj, kako dolgo te nasiti. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Zajtrk je boljši z načrtom',
    description: 'Premisliva današnje obroke, od prvega do zadnjega grižljaja. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Nocojšnja večerja se začne zdaj',
    description: 'Vzemi jo iz zamrzovalnika, preden greš. 🧊 Kaj bo?',
  },
  gpt_breakfast_8: {
    title: 'Počasen začetek je čisto v redu. 🐢',
    description: 'Jej, ko te zagrabi lakota, in takrat obrok tudi zabeleži. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Živjo, lakota! 👋',
    description: 'Najprej zabeleživa zajtrk, na kosilo pomisliva potem. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Si danes želiš kaj sladkega? 🍦',
    description: 'Načrtuj to že zdaj in uživaj brez slabe vesti. 😋',
  },
  gpt_breakfast_11: {
    title: 'Vstani in zabeleži! 🌅',
    description: 'Zajtrk traja nekaj minut. Beleženje traja nekaj sekund. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Jutranja naravnanost! 🤙',
    description: 'O obrokih odloči zdaj, preden odloči lakota. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Napolni se pred potjo! 🚴‍♂️',
    description: 'Pošten zajtrk te pelje celo dopoldne. Najprej ga zabeleži. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Dodaj malo barve! 🌈',
    description: 'Jagodičevje, paradižnik ali špinača izboljšajo vsak zajtrk. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Začni z beljakovinami! 🍳',
    description: 'Jajca, jogurt ali fižol za zajtrk te nasitijo za dlje. 💪',
  },
  gpt_breakfast_16: {
    title: 'Čaka te natrpan dan! 💼',
    description: 'Kosilo izberi zdaj, da ga ne izbere dan namesto tebe. 📌',
  },
  gpt_breakfast_17: {
    title: 'Prelisiči popoldne! 🍫',
    description: 'Izpuščen obrok prinese željo po sladkem. Načrtuj prigrizek za pozneje. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Poskusi ta mali trik! 🪄✨',
    description: 'Zajtrk zabeleži, preden ga poješ. Droben trik, ki se prime. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Najprej voda! 💧🥛',
    description: 'Kozarec vode, nato zajtrk in še hiter zapis. ✅',
  },
  gpt_breakfast_20: {
    title: 'Spomni se svojega razloga.',
    description: 'Ko načrtuješ današnje obroke, pomisli, zakaj to počneš.',
  },
  gpt_track_calories_1: {
    title: 'Majhni zapisi, velika slika! 🧩',
    description: 'Vsak zabeležen obrok pokaže malo več o tem, kako ješ. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Zmoreš! 💪',
    description: 'Zabeleži današnje obroke in cilj bo dan bližje. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Korak za korakom, kalorija za kalorijo. 📊',
    description: 'Tako se dosežejo cilji glede teže. Zabeleži naslednji obrok. 👣',
  },
  gpt_track_calories_4: {
    title: 'Manjka kakšen obrok? 🤷',
    description: 'Dodaj ga po spominu. Groba ocena je boljša kot praznina.',
  },
  gpt_track_calories_5: {
    title: 'Pojdi na sprehod! 🚶‍♀️',
    description: 'Nato ga zabeleži. Vsak gib spada v tvoj dan. 👟',
  },
  gpt_track_calories_6: {
    title: 'Tudi olje šteje! 🫒',
    description: 'Žlica v ponvi se pozna. Zabeleži jo skupaj z obrokom. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Ohrani ritem! 🥁',
    description: 'Beleži takoj po jedi in ne bo treba ničesar loviti. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Popolni dnevi niso potrebni! 🙂',
    description: 'Ena velika večerja ne pokvari tedna. Zabeleži jo in pojdi naprej.',
  },
  gpt_track_calories_9: {
    title: 'Trik za natrpane dni! ⚡️',
    description: 'Shrani obroke, ki jih pogosto ješ, in jih znova zabeleži z enim dotikom. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Poglej, kako daleč si že! 🏔️',
    description: 'Odpri statistiko in si oglej vse dneve z zapisi. 📈',
  },
  gpt_track_calories_11: {
    title: 'Ješ nocoj zunaj? 🍝',
    description: 'Fotografiraj krožnik pred prvim grižljajem, nato uživaj. 📸',
  },
  gpt_track_calories_12: {
    title: 'Tvojega dnevnika nihče ne ocenjuje. 🤝',
    description: 'Najbolj pomaga iskren zapis. Vpiši tudi piškote. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Te muči lakota? Potem jej! 🍽️',
    description: 'Če ti je le dolgčas, bolj pomaga kratek sprehod. Kar poješ, zabeleži.',
  },
  gpt_track_calories_14: {
    title: 'Kar tako naprej! 🚴‍♂️',
    description: 'Tvoj niz raste z vsakim dnem, ko beležiš. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Poišči navdih! 🌈',
    description: 'Poskusi zelenjavo, ki je še ne poznaš, in zabeleži, kaj nastane iz nje. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Prožnost je boljša od strogosti! 🤸‍♀️',
    description: 'Pusti prostor za najljubšo hrano. Takega načrta se lahko držiš. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Štej tudi pijače! 🥤',
    description: 'Sok, latte, pivo: hitro jih pozabiš, hitro jih zabeležiš. ☕',
  },
  gpt_track_calories_18: {
    title: 'Ugotovi, kaj te nasiti.',
    description: 'Tvoji zapisi to vedo. Poglej zadnjih nekaj dni. 👀',
  },
  gpt_track_calories_19: {
    title: 'Potrpežljivost in napredek! ⏳',
    description: 'Teža gre gor in dol. Štejejo tvoje navade.',
  },
  gpt_track_calories_20: {
    title: 'Je vse zabeleženo? ✅',
    description: 'Dodaj vse od zadnjega zapisa in dnevnik bo spet popoln.',
  },
  features_push_1: {
    title: 'Čas je, da zabeležiš obrok 🍽️',
    description: 'Fotografiraj, kar ješ - v nekaj sekundah je opravljeno.',
  },
  features_push_1_test_has_log: {
    title: 'Dober začetek 👌',
    description: 'Prvi obrok je zabeležen — naslednjega zabeleži, ko sedeš za mizo.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Skoraj končano 💪',
    description: 'Obrok je na pol zabeležen. Dokončajva ga.',
  },
  features_push_1_test_not_started_log: {
    title: 'Začni, ko želiš',
    description: 'En sam obrok je dovolj, da tvoj načrt steče.',
  },
  features_push_3_test_has_log: {
    title: 'Ohrani navado',
    description: 'Včerajšnji dan je zabeležen. Danes začni enako, z zajtrkom.',
  },
  features_push_3_test_no_logs: {
    title: 'Nov dan, nov začetek 🌱',
    description: 'Zabeleži prvi obrok dneva — potrebuješ samo fotografijo.',
  },
  features_push_2: {
    title: 'Tvoj načrt za težo je pripravljen 🎯',
    description: 'Narejen je zate in te čaka - oglej si ga zdaj.',
  },
  features_push_3: {
    title: 'Današnji dan spada v tvoj dnevnik 📝',
    description: 'Zabeleži vse današnje obroke, tudi prigrizke.',
  },
  features_push_4: {
    title: 'Te zanima post? 🌙',
    description: 'Večino dela opravi noč - tapni in poglej, ali ti ustreza.',
  },
  features_push_5: {
    title: 'Tvoj krožnik = napredek 🥗',
    description: 'Spremljaj, kaj je na njem - tako ugotoviš, kaj deluje.',
  },
  features_push_6: {
    title: 'Pametno prehranjevanje 💡',
    description: 'Tvoji osebni nasveti za prehrano so pripravljeni - tapni in jih preberi.',
  },
  features_push_7: {
    title: 'Prej do rezultatov 📈',
    description: 'Spremljaj kalorije in pravočasno bo jasno, kaj prilagoditi.',
  },
  features_push_8: {
    title: 'Stopi na tehtnico ⚖️',
    description: 'Tehtaj se vsak dan in iz nihanj bo nastal trend.',
  },
  features_push_9: {
    title: 'Ti zmanjkuje moči? ⚡',
    description: 'Morda je vzrok v tvojih obrokih — zabeleži jih in ugotovi.',
  },
  features_push_10: {
    title: 'Danes je dovolj en korak 👣',
    description: 'Naredi ga proti cilju - načrt ti pokaže, kateri je pravi.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nov teden, novo tehtanje ⚖️',
      description: 'Danes zabeležite svojo težo in spremljajte napredek.',
    },
    friday: {
      title: 'Oglejte si tedenski napredek 📊',
      description: 'Stehtajte se zdaj in primerjajte s ponedeljkom',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Zabeležite obrok z eno fotografijo',
    description: 'Fotografirajte krožnik — Dovu prešteje kalorije namesto vas',
  },
  easyTracking_push_1_unfinished: {
    title: 'Skoraj ste že tam 👍',
    description: 'Naredite fotografijo — za štetje poskrbi Dovu',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Ste pripravljeni na danes?',
    description: 'Fotografirajte zajtrk in si oglejte svoj načrt za {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Začnite s fotografijo 📷',
    description: 'Fotografirajte zajtrk — Dovu prešteje kalorije',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Danes vam ostane še {{caloriesLeft}} kcal',
    description: 'Dodajte kosilo — dovolj je ena fotografija',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Vaš današnji načrt: {{caloriesTotal}} kcal',
    description: 'Fotografija kosila je dober začetek',
  },
  easyTracking_push_4_active: {
    title: 'Kar tako naprej',
    description: 'Fotografirajte zajtrk in si oglejte današnjih {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Nadaljujte, kjer ste končali',
    description: 'Fotografirajte obrok in si oglejte današnjih {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Dovolj je ena fotografija 📷',
    description: 'Brez tipkanja, brez iskanja — Dovu prešteje kalorije',
  },
  easyTracking_push_5_active: {
    title: 'Zajtrk, ena fotografija',
    description:
      'Beleženje zdaj traja le nekaj sekund — fotografirajte in si oglejte svojih {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Vaš načrt se začne z obrokom',
    description: 'Zabeležite ga in se odpravite na pot do {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Prvi korak je že na pol narejen',
    description: 'Dokončajte beleženje obroka in poženite svoj načrt',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Dan bližje',
    description: 'Zabeležite današnje obroke in ostanite na poti do {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Danes je dober dan za začetek',
    description: 'Začnite danes beležiti in pridite do {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Na dobri poti ste',
    description: 'Zabeležite kosilo in nadaljujte pot do {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Ostanite na poti do {{goalWeight}}',
    description: 'Zabeležite kosilo in poglejte, kako vam gre danes',
  },
  weightLoss_push_4_active: {
    title: 'Vaš trud se sešteva',
    description: 'Zabeležite tudi danes in ostanite na poti do {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Izpuščen dan je samo en dan',
    description: 'Zabeležite obrok in se vrnite na pot do {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Za začetek je dovolj en obrok',
    description: 'Zabeležite ga in naredite prvi korak do {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Vaša navada dobiva obliko',
    description: 'Beležite naprej in pridite do {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Do prvega vpogleda vas loči en obrok',
    description: 'Zabeležite ga in Dovu bo začel spoznavati, kako jeste',
  },
  insights_push_1_unfinished: {
    title: 'Vaš prvi vpogled je blizu',
    description: 'Dokončajte zapis in Dovu bo lahko poiskal vzorce',
  },
  insights_push_2_logged_yesterday: {
    title: 'Nastaja vzorec',
    description: 'Zabeležite današnje obroke in ga boste bolje videli',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Vaši vpogledi čakajo',
    description: 'Zabeležite zajtrk in Dovu se loti dela',
  },
  insights_push_3_has_log_today: {
    title: 'Danes vam ostane še {{caloriesLeft}} kcal',
    description: 'Zabeležite kosilo in dopolnite sliko',
  },
  insights_push_3_no_log_today: {
    title: 'Današnji dan je še prazen list',
    description: 'Zabeležite kosilo in Dovu se bo lahko iz njega učil',
  },
  insights_push_4_active: {
    title: 'Dva dneva podatkov',
    description: 'Zabeležite tudi danes in vzorec bo jasnejši',
  },
  insights_push_4_lapsed: {
    title: 'Vaši vpogledi imajo premor',
    description: 'Zabeležite obrok in spet bodo stekli',
  },
  insights_push_4_never_logged: {
    title: 'Vas zanima, kako zares jeste?',
    description: 'Zabeležite en obrok in Dovu vam bo začel razkrivati',
  },
  insights_push_5_active: {
    title: 'Pregled vaših 3 dni je pripravljen',
    description: 'Oglejte si, kaj je Dovu odkril v vaših obrokih',
  },
};
