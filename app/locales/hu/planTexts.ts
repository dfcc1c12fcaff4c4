import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Étrend',
    title: 'Kész a terved!',
    startPlan: 'Terv indítása',
    regenerate: 'Új terv készítése',
    regenerationsLeft: '(még {{count}})',
    nextPlanNotice: 'A következő terved ekkor lesz kész: {{date}}.',
    forecast: {
      loss: 'Várható fogyás ezen a héten ≈ {{value}} {{unit}}',
      gain: 'Várható gyarapodás ezen a héten ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Reggeli',
      lunch: 'Ebéd',
      dinner: 'Vacsora',
      snack: 'Uzsonna',
    },
    kcalTime: '{{kcal}} kcal • {{min}} perc',
    swap: 'Étkezés cseréje',
    caloriesAndMacros: 'Kalóriák és makrók',
    ingredients: 'Hozzávalók',
    instructions: 'Elkészítés',
    prepTime: 'Elkészítési idő: {{count}} perc',
    toTaste: 'Ízlés szerint',
    banner: {
      title: 'Étrend',
      promoTitle: 'Kész a személyes étrended!',
      getPlan: 'Terv megnyitása',
      open: 'Étrend megnyitása',
      dayComplete: 'Mai nap teljesítve',
      dayCompleteDescription: 'Mára minden étkezésed megvolt',
    },
    push: {
      breakfast: 'Jó reggelt! Mai reggeli: {{name}}',
      lunch: 'Ebédidő! Ma: {{name}}. Ne felejtsd el naplózni 🍽️',
      dinner: 'Mai vacsora: {{name}}. Milyen volt a napod?',
      comeBack: 'Vár az étrended',
      planEnding: 'Kész az új terved! Nézd meg a heti étkezéseidet',
    },
    activeTitle: 'Az étrended',
    logMeal: '{{name}} naplózása',
  },
  yoga: {
    slimmingYoga: 'Karcsúsító jóga',
    warmUpsAndBreathing: 'Bemelegítés és légzés',
    couplesForYou: 'Neked ajánlott',
    min: '{{value}} perc',
    minBurnKcal: '{{time}} perc • Égess el {{kcalValue}} kcal-t',
    expectedResult: 'Várható eredmény',
    startTraining: 'Edzés indítása',
    exerciseList: 'Gyakorlatok listája',
    fullScreen: 'A videókat teljes képernyőn kényelmesebb nézni',
    gotIt: 'Értem',
    alert: {
      title: 'Abbahagyod a gyakorlást?',
      description: 'Biztosan kilépsz ebből a kurzusból?',
      no: 'Nem, vissza',
      yes: 'Igen, biztosan',
    },
    warmUp: {
      title: 'Bemelegítés',
      subtitle: 'Bemelegítő gyakorlatsor',
      description:
        'Gyengéd kezdés az egész testnek. A lassú nyújtások és hajlások felébresztik az izmokat, megmozgatják a nyirokkeringést, és lökést adnak az anyagcserének. Végezd reggel vagy egy hosszabb gyakorlás előtt.',
      results: {
        1: 'Bemelegíti az izmokat.',
        2: 'Beindítja a nyirokkeringést.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Hasbehúzás és légzéstechnika',
      description:
        'Klasszikus légzéstechnika a hatha jógából. Fújd ki teljesen a levegőt, tartsd vissza a lélegzeted, és húzd a hasad befelé és felfelé a bordák alá. Üres gyomorral gyakorolj, hagyd abba, ha levegőre van szükséged, és hagyd ki várandósan, illetve magas vérnyomás, szívbetegség, fekély, glaukóma vagy sérv esetén.',
      results: {
        1: 'Masszírozza a hasi szerveket.',
        2: 'Javítja a has vérellátását.',
        3: 'Feszesíti a hasfalat.',
      },
    },
    agilityAndLightness: {
      title: 'Mozgékonyság és könnyedség',
      subtitle: 'Izomerősítés és tisztulás',
      description:
        'Áramló mozdulatok, amelyek minden irányban átmozgatják a gerincet. Erősítik a hátat, a vállat és a csípőt, és mozgásban tartják a nyirokkeringést, így könnyebbnek érzed a tested. Lélegezz egyenletesen, és hagyd, hogy minden póz átvezessen a következőbe.',
      results: {
        1: 'Mozgékonyabbá teszi a gerincet.',
        2: 'Erősíti a törzs, a hát, a vállöv és a csípő izmait.',
      },
    },
    strengthAndFlexibility: {
      title: 'Erő és hajlékonyság',
      subtitle: 'Erősíti és edzi az izmokat',
      description:
        'A hosszabb kitartások erőt építenek, a közöttük végzett nyújtások hajlékonyan tartanak. Eszköz nélkül dolgoztatod meg a törzsed, a hátad és a lábad. Ha kell, válaszd a póz könnyebb változatát.',
      results: {
        1: 'Erősíti a törzsizmokat.',
        2: 'Hajlékonyabbá teszi a gerincet.',
        3: 'Az egész test izmait fejleszti.',
      },
    },
    toneAndBalance: {
      title: 'Tónus és egyensúly',
      subtitle: 'Javítja a koordinációt és a tónust',
      description:
        'Álló pózok, amelyek nyugalmat és rezzenéstelen tekintetet kívánnak. A lábfej, a láb és a has apró izmai megtanulnak együtt dolgozni, és az egész tested feszesebb lesz. A billegés is a gyakorlás része.',
      results: {
        1: 'Fejleszti az egyensúlyt és a koordinációt.',
        2: 'Javítja az izomtónust az egész testben.',
        3: 'Erősíti a has- és hátizmokat.',
      },
    },
    balanceAndEndurance: {
      title: 'Egyensúly és állóképesség',
      subtitle: 'Izomerősítés és állóképesség-fejlesztés',
      description:
        'A legnehezebb kurzus. Egyensúlyok és kitörések követik egymást kevés pihenővel, ami edzi az állóképességet, nyitja a csípőt és gyorsítja az anyagcserét. Lélegezz lassan, és a tested követni fog.',
      results: {
        1: 'Növeli az állóképességet.',
        2: 'Javítja a koordinációt és az egyensúlyt.',
        3: 'Feszesíti az egész testet.',
        4: 'Mozgékonyabbá teszi a csípőízületet.',
      },
    },
  },
  statistics: {
    title: 'Statisztika',
    daysOfTracking: 'Naplózott napok',
    daysWithGoal: 'Elért napi célok',
    currentStreak: 'Jelenlegi sorozat',
    longestStreak: 'Leghosszabb sorozat',
    dailyCalorieIntake: 'Napi kalóriabevitel',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Aktivitással elégetett kalóriák',
    dailyWaterIntake: 'Napi vízfogyasztás',
    waterGoal: 'Vízcél',
    trackWater: 'Víz követése',
    trackYourFirstWater: 'Rögzítsd az első pohár vizedet, és lásd, hogyan haladsz',
    trackActivity: 'Aktivitás követése',
    trackActivityDescription: 'Rögzítsd az első aktivitásodat, és lásd, hogyan haladsz',
    streaks: {
      title: 'Sorozatok',
      modal: {
        title1: 'Mi az a sorozat?',
        title2: 'Miért fontosak a sorozatok?',
        title3: 'Hogyan működnek a sorozatok?',
        description1:
          'A sorozat azt számolja, hány egymást követő napon naplóztál étkezést. Nulláról indul, és minden olyan nappal nő eggyel, amikor naplózod az ételeidet.',
        description2:
          'A sorozatok segítenek tartani a ritmust. Egy idő után a naplózás egyszerűen a napod része.',
        description3_1: 'A sorozatod az első naplózott étellel kezdődik.',
        description3_2: 'Egy fotó is elég: fotózd le az ételed, és már számít.',
        description3_3:
          'Minden naplózott nap eggyel növeli a sorozatod. Ha kimarad egy nap, újra nulláról indul.',
        description3_4: 'Kimaradt egy nap? Pótold később, és a sorozatod él tovább.',
      },
    },
    yourStatsWillShow: 'Itt jelennek meg a statisztikáid',
    trackYourFirstFood: 'Naplózd az első ételed, és lásd, hogyan haladsz',
  },
  streak: {
    title: 'napos sorozat',
    titleForOneDay: 'napos sorozat',
    description: 'Fantasztikus! Minden nap közelebb visz a célodhoz!',
    descriptionForZero: 'Ez is jó kezdet!',
    takeALook: 'Megnézem',
    yourReward: 'A jutalmad',
    rewardSkin: 'Nyuszi külső a 7 napos sorozatért',
    gotIt: 'Értem',
    notifications: {
      title: 'A kihívásod {{dayNumber}}. napja!',
      body: 'Naplózz ma egy étkezést — vár a sorozatod',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: '1. nap jelvénye',
    sevenDayStreakBadge: '7 napos sorozat jelvénye',
    lastBadge: 'Utolsó jelvény',
    specialBadge: 'Különleges jelvény',
    infoDescription:
      'Tarts ki, és naplózd az étkezéseidet 7 egymást követő napon, hogy megkapd ezt a különleges jelvényt!',
    newBadgeEarned: 'Új jelvényt szereztél',
    oneDayDescription:
      'Nagyszerű! Megszerezted az 1. nap jelvényét. Érj el 7 napos sorozatot a következő különleges jelvényért!',
    completedDescription:
      'Fantasztikus! Megszerezted a 7 napos sorozat jelvényét. Oszd meg a sikered, és tartsd meg a szokást!',
    oneDayModalDescription: 'Ezt a jelvényt az első étkezés naplózásáért kaptad a Dovu appban',
    sevenDayModalDescription: 'Ezt a jelvényt a 7 napos naplózási sorozatodért kaptad',
    day7Badge: '7 napos sorozat jelvénye',
  },
  nutritionGoals: 'Táplálkozási célok',
  foodPreferences: {
    title: 'Étkezési preferenciák',
    eatingStyle: {
      title: 'Étkezési stílus',
      whatsYourEatingStyle: 'Hogyan étkezel?',
      Everything: 'Mindent eszem',
      Pescatarian: 'Peszkatáriánus',
      Vegetarian: 'Vegetáriánus',
      Vegan: 'Vegán',
    },
    allergies: {
      title: 'Allergiák és intoleranciák',
      anyAllergies: 'Van allergiád vagy intoleranciád?',
      selectAllThatApply: 'Válaszd ki az összes rád illőt',
      Lactose: 'Laktóz',
      Gluten: 'Glutén',
      Nuts: 'Diófélék, földimogyoró',
      none: 'Nincs',
    },
  },
  nutritionGoalsModal: {
    title: 'Makrotápanyagok',
    total: 'Összesen',
    mustEqual100: '100%-ot kell kiadnia',
    calorieGoal: 'Kalóriacél',
    updatedCalorieGoal: 'Frissített kalóriacél',
    defaultGoal: 'Alapértelmezett cél: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Mentés',
    currentKcal: 'Jelenleg: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Értesítések',
  },
  minKcal: '{{min}} perc • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Új verzió érhető el',
      description: 'Fejlesztésekkel és új funkciókkal tettük még jobbá az appot',
    },
    hard: {
      title: 'Frissítsd az appot',
      description: 'A legújabb verzió a biztonság és a teljesítmény miatt szükséges',
    },
    buttonTitle: 'Frissítés most',
  },
  socialPromise: {
    promiseYourself: 'Ígérd meg magadnak',
    pledge: 'Megígérem, hogy számolom a kalóriákat, és kitartok, amíg el nem érem a célsúlyom',
    holdToConfirm: 'Tartsd lenyomva a megerősítéshez',
  },
};
