export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Bună dimineața! 🌞',
    description: 'Înregistrează micul dejun cât cafeaua e încă fierbinte. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Planifică din timp! 📅',
    description: 'Gândește-te de acum la prânz. 🥪 Ajută și o gustare în geantă. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Ia o gustare la tine! 🥜',
    description: 'Nucile sau fructele bat automatul cu dulciuri. Planifică-ți gustările acum. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Întâi poza, apoi prima gură! 📸',
    description: 'Fotografiază micul dejun înainte să începi să mănânci. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Ouă sau ovăz? 🥚',
    description: 'Orice alegi, înregistrează și observă cât timp îți ține de foame. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Micul dejun e mai bun cu un plan',
    description: 'Hai să stabilim mesele de azi, de la prima la ultima îmbucătură. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Cina de diseară începe acum',
    description: 'Scoate-o din congelator înainte să pleci. 🧊 Ce va fi?',
  },
  gpt_breakfast_8: {
    title: 'E în regulă și un început lent. 🐢',
    description: 'Mănâncă atunci când ți-e foame și înregistrează când o faci. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Salut, ți-e foame? 👋',
    description: 'Hai să înregistrăm întâi micul dejun, iar la prânz ne gândim după aceea. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Ai poftă de ceva dulce azi? 🍦',
    description: 'Include-l de acum în plan și savurează-l fără remușcări. 😋',
  },
  gpt_breakfast_11: {
    title: 'Trezirea și la înregistrat! 🌅',
    description: 'Micul dejun durează câteva minute. Înregistrarea, câteva secunde. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Gândul de dimineață! 🤙',
    description: 'Stabilește-ți mesele acum, înainte să-ți fie prea foame ca să alegi. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Fă plinul înainte de drum! 🚴‍♂️',
    description: 'Un mic dejun consistent te duce toată dimineața. Înregistrează-l întâi. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Adaugă puțină culoare! 🌈',
    description: 'Fructele de pădure, roșiile sau spanacul fac mai bun orice mic dejun. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Începe cu proteine! 🍳',
    description: 'Ouăle, iaurtul sau fasolea la micul dejun îți țin de foame mai mult timp. 💪',
  },
  gpt_breakfast_16: {
    title: 'Te așteaptă o zi plină! 💼',
    description: 'Alege-ți prânzul acum, ca să nu-l aleagă ziua în locul tău. 📌',
  },
  gpt_breakfast_17: {
    title: 'Păcălește după-amiaza! 🍫',
    description: 'Poftele iubesc mesele sărite. Planifică o gustare pentru mai târziu. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Încearcă acest mic truc! 🪄✨',
    description:
      'Înregistrează micul dejun înainte să-l mănânci. E un truc mic care devine obicei. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Apa e prima! 💧🥛',
    description: 'Bea un pahar, apoi ia micul dejun, apoi înregistrează-l repede. ✅',
  },
  gpt_breakfast_20: {
    title: 'Amintește-ți motivul tău.',
    description: 'Nu uita de ce ai început când îți planifici mesele de azi.',
  },
  gpt_track_calories_1: {
    title: 'Înregistrări mici, imagine de ansamblu! 🧩',
    description: 'Fiecare masă înregistrată arată ceva mai mult din felul în care mănânci. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Poți s-o faci! 💪',
    description: 'Înregistrează mesele de azi și ești cu o zi mai aproape de obiectiv. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Pas cu pas, calorie cu calorie. 📊',
    description: 'Așa se ating obiectivele de greutate. Înregistrează următoarea masă. 👣',
  },
  gpt_track_calories_4: {
    title: 'Ai uitat o masă? 🤷',
    description: 'Adaug-o acum din memorie. O estimare e mai bună decât un gol.',
  },
  gpt_track_calories_5: {
    title: 'Ieși la o plimbare! 🚶‍♀️',
    description: 'Apoi înregistreaz-o. Orice mișcare face parte din ziua ta. 👟',
  },
  gpt_track_calories_6: {
    title: 'Și uleiul contează! 🫒',
    description: 'O lingură în tigaie se adună. Înregistreaz-o împreună cu masa. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Păstrează ritmul! 🥁',
    description: 'Înregistrează imediat după masă și nu mai ai nimic de recuperat. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Nu trebuie să fie zile perfecte! 🙂',
    description: 'O cină bogată nu-ți strică săptămâna. Înregistreaz-o și mergi mai departe.',
  },
  gpt_track_calories_9: {
    title: 'Un truc pentru zile pline! ⚡️',
    description:
      'Salvează mesele pe care le mănânci des și înregistrează-le din nou cu o atingere. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Uite cât de departe ai ajuns! 🏔️',
    description: 'Deschide statisticile și vezi toate zilele înregistrate. 📈',
  },
  gpt_track_calories_11: {
    title: 'Iei cina în oraș? 🍝',
    description: 'Fotografiază farfuria înainte de prima gură, apoi savurează. 📸',
  },
  gpt_track_calories_12: {
    title: 'Nimeni nu dă note jurnalului tău. 🤝',
    description: 'Te ajută cel mai mult un jurnal sincer. Trece și fursecurile. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Ți-e foame? Atunci mănâncă! 🍽️',
    description:
      'Dacă e doar plictiseală, ajută mai mult o plimbare scurtă. Înregistrează ce mănânci.',
  },
  gpt_track_calories_14: {
    title: 'Pedalează mai departe! 🚴‍♂️',
    description: 'Seria ta crește cu fiecare zi înregistrată. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Caută inspirație! 🌈',
    description: 'Încearcă o legumă pe care n-ai mai gătit-o și înregistrează ce ți-a ieșit. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Flexibil bate strict! 🤸‍♀️',
    description: 'Lasă loc pentru mâncărurile care îți plac. Un astfel de plan se poate ține. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Numără și băuturile! 🥤',
    description: 'Suc, latte, bere: ușor de uitat, rapid de înregistrat. ☕',
  },
  gpt_track_calories_18: {
    title: 'Află ce îți ține de foame.',
    description: 'Jurnalul tău știe. Uită-te la ultimele zile. 👀',
  },
  gpt_track_calories_19: {
    title: 'Răbdare și progres! ⏳',
    description: 'Greutatea urcă și coboară. Obiceiurile tale sunt cele care contează.',
  },
  gpt_track_calories_20: {
    title: 'Jurnalul e la zi? ✅',
    description: 'Adaugă ce ai mâncat de la ultima înregistrare și ziua ta e completă până acum.',
  },
  features_push_1: {
    title: 'E timpul să-ți înregistrezi masa 🍽️',
    description: 'Fă o poză la ce mănânci - durează câteva secunde.',
  },
  features_push_1_test_has_log: {
    title: 'Bun început 👌',
    description: 'Prima masă e înregistrată — notează-o pe următoarea când te așezi la masă.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Aproape gata 💪',
    description: 'Ai început să înregistrezi o masă. Hai s-o terminăm.',
  },
  features_push_1_test_not_started_log: {
    title: 'Începem când vrei tu',
    description: 'O singură masă e de ajuns ca să-ți pornești planul.',
  },
  features_push_3_test_has_log: {
    title: 'Păstrează obiceiul',
    description: 'Ieri ai înregistrat. Începe și azi la fel, cu micul dejun.',
  },
  features_push_3_test_no_logs: {
    title: 'Zi nouă, început nou 🌱',
    description: 'Înregistrează prima masă a zilei — ajunge o poză.',
  },
  features_push_2: {
    title: 'Planul tău de greutate e gata 🎯',
    description: 'E făcut pentru tine și te așteaptă - aruncă o privire acum.',
  },
  features_push_3: {
    title: 'Ziua de azi merită un loc în jurnal 📝',
    description: 'Înregistrează ce ai mâncat până acum, inclusiv gustările.',
  },
  features_push_4: {
    title: 'Te tentează postul? 🌙',
    description: 'Noaptea face mare parte din treabă - atinge ca să vezi dacă ți se potrivește.',
  },
  features_push_5: {
    title: 'Farfuria ta = progres 🥗',
    description: 'Înregistrează ce ai în ea - așa afli ce funcționează.',
  },
  features_push_6: {
    title: 'Mănâncă inteligent 💡',
    description: 'Sfaturile tale personale sunt gata - atinge ca să le citești.',
  },
  features_push_7: {
    title: 'Vezi rezultatele mai devreme 📈',
    description: 'Urmărește caloriile și vei ști din timp ce e de ajustat.',
  },
  features_push_8: {
    title: 'Urcă pe cântar ⚖️',
    description: 'Cântărește-te în fiecare zi și din urcușuri și coborâșuri se vede o tendință.',
  },
  features_push_9: {
    title: 'Simți oboseală? ⚡',
    description: 'Poate vine de la mese — înregistrează-le și află.',
  },
  features_push_10: {
    title: 'Azi ajunge un singur pas 👣',
    description: 'Fă-l spre obiectivul tău - planul îți arată care.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Săptămână nouă, o nouă verificare ⚖️',
      description: 'Înregistrează-ți greutatea azi și urmărește-ți progresul.',
    },
    friday: {
      title: 'Vezi progresul săptămânii 📊',
      description: 'Cântărește-te acum ca să compari cu luni',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'O masă înregistrată cu o singură poză',
    description: 'Fotografiază farfuria — Dovu numără caloriile pentru tine',
  },
  easyTracking_push_1_unfinished: {
    title: 'Aproape ai terminat 👍',
    description: 'Fă poza — de calcule se ocupă Dovu',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Gata pentru azi?',
    description: 'Fotografiază micul dejun și vezi planul tău de {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Începe cu o poză 📷',
    description: 'Fotografiază micul dejun — Dovu numără caloriile',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Mai ai {{caloriesLeft}} kcal azi',
    description: 'Adaugă prânzul — ajunge o singură poză',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Planul tău de azi: {{caloriesTotal}} kcal',
    description: 'O poză cu prânzul e un început bun',
  },
  easyTracking_push_4_active: {
    title: 'Ține-o tot așa',
    description: 'Fotografiază micul dejun și vezi cele {{caloriesTotal}} kcal pentru azi',
  },
  easyTracking_push_4_lapsed: {
    title: 'Continuă de unde ai rămas',
    description: 'Fotografiază o masă și vezi cele {{caloriesTotal}} kcal pentru azi',
  },
  easyTracking_push_4_never_logged: {
    title: 'Ajunge o singură poză 📷',
    description: 'Nu scrii, nu cauți — Dovu numără caloriile',
  },
  easyTracking_push_5_active: {
    title: 'Micul dejun, o singură poză',
    description:
      'Acum înregistrezi în câteva secunde — fotografiază și vezi cele {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Planul tău începe cu o masă',
    description: 'Înregistrează una și pornește spre {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Primul tău pas e pe jumătate făcut',
    description: 'Termină de înregistrat masa ca să-ți pornești planul',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Cu o zi mai aproape',
    description: 'Înregistrează mesele de azi ca să rămâi pe drumul spre {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Azi e o zi bună pentru început',
    description: 'Începe să înregistrezi azi ca să ajungi la {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Ești pe drumul cel bun',
    description: 'Înregistrează prânzul ca să înaintezi spre {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Rămâi pe drumul spre {{goalWeight}}',
    description: 'Înregistrează prânzul și vezi cum îți merge ziua',
  },
  weightLoss_push_4_active: {
    title: 'Efortul tău se adună',
    description: 'Înregistrează azi ca să rămâi pe drumul spre {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'O zi ratată e doar o zi',
    description: 'Înregistrează o masă și revino pe drumul spre {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Ajunge o masă ca să începi',
    description: 'Înregistreaz-o și fă primul progres spre {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Obiceiul tău prinde contur',
    description: 'Continuă să înregistrezi ca să ajungi la {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Mai ai o masă până la prima descoperire',
    description: 'Înregistreaz-o și Dovu începe să afle cum mănânci',
  },
  insights_push_1_unfinished: {
    title: 'Prima ta descoperire e aproape',
    description: 'Termină înregistrarea, iar Dovu poate căuta tipare',
  },
  insights_push_2_logged_yesterday: {
    title: 'Prinde contur un tipar',
    description: 'Înregistrează mesele de azi ca să-l vezi mai bine',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Descoperirile tale te așteaptă',
    description: 'Înregistrează micul dejun și Dovu se apucă de treabă',
  },
  insights_push_3_has_log_today: {
    title: 'Mai ai {{caloriesLeft}} kcal azi',
    description: 'Înregistrează prânzul ca să completezi imaginea zilei',
  },
  insights_push_3_no_log_today: {
    title: 'Ziua de azi e încă o pagină goală',
    description: 'Înregistrează prânzul, iar Dovu poate învăța din el',
  },
  insights_push_4_active: {
    title: 'Două zile de date',
    description: 'Înregistrează azi și tiparul devine mai clar',
  },
  insights_push_4_lapsed: {
    title: 'Descoperirile tale sunt în pauză',
    description: 'Înregistrează o masă ca să le reiei',
  },
  insights_push_4_never_logged: {
    title: 'Vrei să știi cum mănânci de fapt?',
    description: 'Înregistrează o masă, iar Dovu începe să-ți spună',
  },
  insights_push_5_active: {
    title: 'Tiparul tău din 3 zile e gata',
    description: 'Vino să vezi ce a descoperit Dovu în mesele tale',
  },
};
