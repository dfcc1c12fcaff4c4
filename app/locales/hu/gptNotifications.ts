export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Jó reggelt! 🌞',
    description: 'Naplózd a reggelidet, amíg még forró a kávé. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Tervezz előre! 📅',
    description: 'Gondold át már most az ebédet. 🥪 Egy kis nasi a táskában is jól jön. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Csomagolj nasit! 🥜',
    description: 'A dió vagy a gyümölcs jobb, mint az automata. Tervezd meg most a nasidat. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Előbb a fotó, aztán az első falat! 📸',
    description: 'Fotózd le a reggelidet, mielőtt nekilátsz. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Tojás vagy zabkása? 🥚',
    description: 'Bármit választasz, naplózd, és figyeld meg, meddig laktat. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Tervvel jobb a reggeli',
    description: 'Tervezzük meg a mai étkezéseket az első falattól az utolsóig. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'A mai vacsora most kezdődik',
    description: 'Vedd ki a fagyasztóból, mielőtt elindulsz. 🧊 Mi legyen az?',
  },
  gpt_breakfast_8: {
    title: 'Nem kell rohannod. 🐢',
    description: 'Egyél, amikor éhes vagy, és naplózd, amikor eszel. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Szia, éhség! 👋',
    description: 'Naplózzuk előbb a reggelit, és utána gondoljunk az ebédre. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Valami édeset kívánsz ma? 🍦',
    description: 'Tervezd be most, és élvezd bűntudat nélkül. 😋',
  },
  gpt_breakfast_11: {
    title: 'Ébredj és naplózz! 🌅',
    description: 'A reggeli pár perc. A naplózása pár másodperc. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Jó reggeli lendület! 🤙',
    description: 'Döntsd el most, mit eszel ma, mielőtt túl éhes lennél a választáshoz. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Tankolj, mielőtt indulsz! 🚴‍♂️',
    description: 'Egy rendes reggeli egész délelőtt elkísér. Előbb naplózd. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Vigyél bele színt! 🌈',
    description: 'Bogyós gyümölccsel, paradicsommal vagy spenóttal minden reggeli jobb. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Kezdd fehérjével! 🍳',
    description: 'Reggelire tojás, joghurt vagy bab: ezekkel tovább bírod. 💪',
  },
  gpt_breakfast_16: {
    title: 'Zsúfolt nap vár rád! 💼',
    description: 'Válaszd ki most az ebédedet, hogy ne a nap válassza ki helyetted. 📌',
  },
  gpt_breakfast_17: {
    title: 'Járj túl a délután eszén! 🍫',
    description: 'A sóvárgás szereti a kihagyott étkezést. Tervezz be egy nasit későbbre. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Próbáld ki ezt az apró trükköt! 🪄✨',
    description: 'Naplózd a reggelit, mielőtt megeszed. Apróság, de beválik. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Igyál először vizet! 💧🥛',
    description: 'Egy pohár víz, aztán a reggeli, aztán egy gyors naplózás. ✅',
  },
  gpt_breakfast_20: {
    title: 'Emlékezz, miért csinálod.',
    description: 'Tartsd szem előtt, miért kezdted, amikor a mai étkezéseidet tervezed.',
  },
  gpt_track_calories_1: {
    title: 'Apró bejegyzések, teljes kép! 🧩',
    description: 'Minden naplózott étkezés egy kicsit többet mutat abból, hogyan eszel. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Menni fog! 💪',
    description: 'Naplózd a mai étkezéseidet, és egy nappal közelebb leszel a célodhoz. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Lépésről lépésre, kalóriáról kalóriára. 📊',
    description: 'Így érhető el a célsúly. Naplózd a következő étkezésed. 👣',
  },
  gpt_track_calories_4: {
    title: 'Kimaradt egy étkezés? 🤷',
    description: 'Írd be most emlékezetből. Egy hozzávetőleges becslés is jobb, mint a semmi.',
  },
  gpt_track_calories_5: {
    title: 'Menj el sétálni! 🚶‍♀️',
    description: 'Aztán naplózd. Minden mozgás a napod része. 👟',
  },
  gpt_track_calories_6: {
    title: 'Az olaj is számít! 🫒',
    description: 'Egy-egy kanál a serpenyőben is sokat számít. Naplózd az étellel együtt. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Tartsd a ritmust! 🥁',
    description: 'Naplózz rögtön evés után, és nem lesz mit pótolnod. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Nem kell tökéletes nap! 🙂',
    description: 'Egy nagy vacsora nem teszi tönkre a hetedet. Naplózd, és lépj tovább.',
  },
  gpt_track_calories_9: {
    title: 'Trükk zsúfolt napokra! ⚡️',
    description: 'Mentsd el, amit gyakran eszel, és naplózd újra egy koppintással. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Nézd, milyen messzire jutottál! 🏔️',
    description: 'Nyisd meg a statisztikádat, és nézd végig az összes naplózott napod. 📈',
  },
  gpt_track_calories_11: {
    title: 'Ma étteremben eszel? 🍝',
    description: 'Fotózd le a tányért az első falat előtt, aztán élvezd. 📸',
  },
  gpt_track_calories_12: {
    title: 'Senki sem osztályozza a naplódat. 🤝',
    description: 'Az őszinte napló segít a legtöbbet. Írd be a kekszet is. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Éhes vagy? Akkor egyél! 🍽️',
    description: 'Ha csak unatkozol, egy rövid séta többet segít. Naplózd, amit eszel.',
  },
  gpt_track_calories_14: {
    title: 'Tekerj tovább! 🚴‍♂️',
    description: 'A sorozatod minden naplózott nappal nő. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Hagyd magad inspirálni! 🌈',
    description: 'Próbálj ki egy zöldséget, amit még sosem főztél, és naplózd, mi lett belőle. 🥦',
  },
  gpt_track_calories_16: {
    title: 'A rugalmas jobb, mint a szigorú! 🤸‍♀️',
    description: 'Hagyj helyet annak, amit szeretsz. Ilyen tervet be is lehet tartani. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Számold az italokat is! 🥤',
    description: 'Gyümölcslé, latte, sör: könnyű elfelejteni, gyorsan naplózható. ☕',
  },
  gpt_track_calories_18: {
    title: 'Tudd meg, mitől laksz jól.',
    description: 'A naplód tudja. Nézz vissza az elmúlt napokra. 👀',
  },
  gpt_track_calories_19: {
    title: 'Türelem és kitartás! ⏳',
    description: 'A súlyod hol több, hol kevesebb. A szokásaid számítanak.',
  },
  gpt_track_calories_20: {
    title: 'Minden be van írva? ✅',
    description: 'Írd be, amit az utolsó naplózás óta ettél, és naprakész a naplód.',
  },
  features_push_1: {
    title: 'Ideje naplózni az étkezésed 🍽️',
    description: 'Fotózd le, amit eszel - pár másodperc az egész.',
  },
  features_push_1_test_has_log: {
    title: 'Jó kezdet 👌',
    description: 'Az első étkezésed már bent van — naplózd a következőt, amikor asztalhoz ülsz.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Majdnem kész 💪',
    description: 'Elkezdtél naplózni egy étkezést. Fejezzük be.',
  },
  features_push_1_test_not_started_log: {
    title: 'Amikor csak szeretnéd',
    description: 'Egyetlen étkezés is elég, hogy elinduljon a terved.',
  },
  features_push_3_test_has_log: {
    title: 'Tartsd meg a szokást',
    description: 'Tegnap naplóztál. Kezdd a mai napot is így, a reggelivel.',
  },
  features_push_3_test_no_logs: {
    title: 'Új nap, új kezdet 🌱',
    description: 'Naplózd a nap első étkezését — csak egy fotó kell hozzá.',
  },
  features_push_2: {
    title: 'Kész a súlyterved 🎯',
    description: 'Neked készült, és rád vár - nézd meg most.',
  },
  features_push_3: {
    title: 'A mai nap is a naplódba való 📝',
    description: 'Írd be, amit eddig ettél, a nasit is.',
  },
  features_push_4: {
    title: 'Érdekel a böjt? 🌙',
    description: 'A munka nagy részét az éjszaka végzi - koppints, és nézd meg, neked való-e.',
  },
  features_push_5: {
    title: 'A tányérod = a haladásod 🥗',
    description: 'Kövesd, mi van rajta - így derül ki, mi válik be.',
  },
  features_push_6: {
    title: 'Okos étkezés 💡',
    description: 'Készen állnak a személyes étkezési tippjeid - koppints, és olvasd el őket.',
  },
  features_push_7: {
    title: 'Láss eredményt hamarabb 📈',
    description: 'Kövesd a kalóriáidat, és korán látod, min érdemes változtatni.',
  },
  features_push_8: {
    title: 'Állj a mérlegre ⚖️',
    description: 'Mérd meg magad minden nap, és az ingadozásból kirajzolódik az irány.',
  },
  features_push_9: {
    title: 'Fáradt vagy? ⚡',
    description: 'Az étkezéseidtől is lehet — naplózd őket, és megtudod.',
  },
  features_push_10: {
    title: 'Ma egy lépés is elég 👣',
    description: 'Tedd meg a célod felé - a terved megmutatja, hogyan.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Új hét, új mérés ⚖️',
      description: 'Naplózza ma a súlyát, és kövesse a haladását.',
    },
    friday: {
      title: 'Nézze meg a heti haladását 📊',
      description: 'Mérje meg magát most, és hasonlítsa össze a hétfőivel',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Naplózzon egy étkezést egyetlen fotóval',
    description: 'Fotózza le a tányérját — a Dovu megszámolja a kalóriákat',
  },
  easyTracking_push_1_unfinished: {
    title: 'Már majdnem kész',
    description: 'Készítse el a fotót — a Dovu elvégzi a számolást',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Készen áll a mai napra?',
    description: 'Fotózza le a reggelijét, és nézze meg a tervét: {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Kezdje egy fotóval',
    description: 'Fotózza le a reggelijét — a Dovu megszámolja a kalóriákat',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Ma még {{caloriesLeft}} kcal maradt',
    description: 'Adja hozzá az ebédjét — egy fotó elég',
  },
  easyTracking_push_3_no_log_today: {
    title: 'A mai terve: {{caloriesTotal}} kcal',
    description: 'Egy fotó az ebédjéről jó kezdet',
  },
  easyTracking_push_4_active: {
    title: 'Csak így tovább',
    description: 'Fotózza le a reggelijét, és nézze meg a mai {{caloriesTotal}} kcal-t',
  },
  easyTracking_push_4_lapsed: {
    title: 'Folytassa ott, ahol abbahagyta',
    description: 'Fotózzon le egy étkezést, és nézze meg a mai {{caloriesTotal}} kcal-t',
  },
  easyTracking_push_4_never_logged: {
    title: 'Egy fotó elég 📷',
    description: 'Nincs gépelés, nincs keresés — a Dovu megszámolja a kalóriákat',
  },
  easyTracking_push_5_active: {
    title: 'Reggeli, egy fotó',
    description:
      'A naplózás már csak pár másodperc — fotózza le, és máris látja: {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'A terve egy étkezéssel kezdődik',
    description: 'Naplózzon egyet, és induljon el {{goalWeight}} felé',
  },
  weightLoss_push_1_unfinished: {
    title: 'Az első lépés félig megvan',
    description: 'Fejezze be az étkezés naplózását, és indítsa el a tervét',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Egy nappal közelebb',
    description: 'Naplózza a mai étkezéseit, és maradjon jó úton {{goalWeight}} felé',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'A mai nap jó a kezdésre',
    description: 'Kezdjen el ma naplózni, hogy elérje a célsúlyát: {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Jó úton halad',
    description: 'Naplózza az ebédjét, és haladjon tovább {{goalWeight}} felé',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Maradjon jó úton {{goalWeight}} felé',
    description: 'Naplózza az ebédjét, és nézze meg, hogyan alakul a napja',
  },
  weightLoss_push_4_active: {
    title: 'Az erőfeszítései összeadódnak',
    description: 'Naplózzon ma is, és maradjon jó úton {{goalWeight}} felé',
  },
  weightLoss_push_4_lapsed: {
    title: 'Egy kihagyott nap csak egy nap',
    description: 'Naplózzon egy étkezést, és térjen vissza az útra {{goalWeight}} felé',
  },
  weightLoss_push_4_never_logged: {
    title: 'Egy étkezés elég a kezdéshez',
    description: 'Naplózza, és tegye meg az első lépést {{goalWeight}} felé',
  },
  weightLoss_push_5_active: {
    title: 'Kezd kialakulni a szokása',
    description: 'Naplózzon tovább, hogy elérje a célsúlyát: {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Az első elemzése egy étkezésnyire van',
    description: 'Naplózza, és a Dovu tanulni kezd a szokásaiból',
  },
  insights_push_1_unfinished: {
    title: 'Már közel az első elemzése',
    description: 'Fejezze be a naplózást, és a Dovu mintákat keres',
  },
  insights_push_2_logged_yesterday: {
    title: 'Kezd kirajzolódni egy minta',
    description: 'Naplózza a mai étkezéseit, hogy többet lásson belőle',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Várják az elemzései',
    description: 'Naplózza a reggelijét, és a Dovu munkához lát',
  },
  insights_push_3_has_log_today: {
    title: 'Ma még {{caloriesLeft}} kcal maradt',
    description: 'Naplózza az ebédjét, hogy teljes legyen a kép',
  },
  insights_push_3_no_log_today: {
    title: 'A mai nap még üres lap',
    description: 'Naplózza az ebédjét, és a Dovu tanulhat belőle',
  },
  insights_push_4_active: {
    title: 'Két napnyi adat',
    description: 'Naplózzon ma is, és tisztábban látszik a minta',
  },
  insights_push_4_lapsed: {
    title: 'Az elemzései szünetelnek',
    description: 'Naplózzon egy étkezést, hogy folytatódjanak',
  },
  insights_push_4_never_logged: {
    title: 'Kíváncsi, hogyan étkezik valójában?',
    description: 'Naplózzon egy étkezést, és a Dovu mesélni kezd róla',
  },
  insights_push_5_active: {
    title: 'Kész a 3 napos mintája',
    description: 'Nézze meg, mit talált a Dovu az étkezéseiben',
  },
};
