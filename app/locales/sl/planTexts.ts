import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Jedilnik',
    title: 'Vaš načrt je pripravljen!',
    startPlan: 'Začni načrt',
    regenerate: 'Sestavi nov načrt',
    regenerationsLeft: '(še {{count}})',
    nextPlanNotice: 'Vaš naslednji načrt bo pripravljen {{date}}',
    forecast: {
      loss: 'Pričakovana izguba ta teden ≈ {{value}} {{unit}}',
      gain: 'Pričakovano povečanje ta teden ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Zajtrk',
      lunch: 'Kosilo',
      dinner: 'Večerja',
      snack: 'Prigrizek',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Zamenjaj ta obrok',
    caloriesAndMacros: 'Kalorije in makrohranila',
    ingredients: 'Sestavine',
    instructions: 'Priprava',
    prepTime: 'Čas priprave: {{count}} min',
    toTaste: 'Po okusu',
    banner: {
      title: 'Jedilnik',
      promoTitle: 'Vaš jedilnik je pripravljen!',
      getPlan: 'Poglej načrt',
      open: 'Odpri jedilnik',
      dayComplete: 'Dan je zaključen',
      dayCompleteDescription: 'Danes ste pojedli že vse obroke',
    },
    push: {
      breakfast: 'Dobro jutro! Današnji zajtrk: {{name}}',
      lunch: 'Čas za kosilo! Danes: {{name}}. Ne pozabite ga zabeležiti 🍽️',
      dinner: 'Načrt za večerjo: {{name}}. Kakšen je bil vaš dan?',
      comeBack: 'Vaš jedilnik vas čaka',
      planEnding: 'Vaš novi načrt je pripravljen! Oglejte si obroke za ta teden',
    },
    activeTitle: 'Vaš jedilnik',
    logMeal: 'Zabeleži: {{name}}',
  },
  yoga: {
    slimmingYoga: 'Joga za hujšanje',
    warmUpsAndBreathing: 'Ogrevanje in dihanje',
    couplesForYou: 'Tečaji za vas',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Porabi {{kcalValue}} kcal',
    expectedResult: 'Pričakovan rezultat',
    startTraining: 'Začni vadbo',
    exerciseList: 'Seznam vaj',
    fullScreen: 'Videe je lažje gledati čez cel zaslon',
    gotIt: 'Razumem',
    alert: {
      title: 'Želite končati vadbo?',
      description: 'Ali res želite končati ta tečaj?',
      no: 'Ne, nazaj',
      yes: 'Da, prepričan/a sem',
    },
    warmUp: {
      title: 'Ogrevanje',
      subtitle: 'Sklop vaj za ogrevanje',
      description:
        'Nežen začetek za celo telo. Počasni raztegi in predkloni zbudijo mišice, spodbudijo pretok limfe in poženejo presnovo. Vadite zjutraj ali pred vsako daljšo vadbo.',
      results: {
        1: 'Ogrete mišice.',
        2: 'Boljši pretok limfe.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Vpotegovanje trebuha in dihalna tehnika',
      description:
        'Klasična dihalna tehnika iz hatha joge. Povsem izdihnite, zadržite dih in potegnite trebuh navznoter in navzgor pod rebra. Vadite na prazen želodec in prenehajte, ko potrebujete zrak. Izpustite jo med nosečnostjo ter pri visokem krvnem tlaku, bolezni srca, razjedah, glavkomu ali kili.',
      results: {
        1: 'Masaža trebušnih organov.',
        2: 'Boljša prekrvitev trebuha.',
        3: 'Čvrstejša trebušna stena.',
      },
    },
    agilityAndLightness: {
      title: 'Gibčnost in lahkotnost',
      subtitle: 'Krepitev mišic in čiščenje telesa',
      description:
        'Tekoči gibi, ki hrbtenico razgibajo v vse smeri. Krepijo hrbet, ramena in boke ter ohranjajo pretok limfe, zato se boste počutili lažje. Dihajte enakomerno in pustite, da vsak položaj preide v naslednjega.',
      results: {
        1: 'Bolj gibljiva hrbtenica.',
        2: 'Močnejše mišice trupa, hrbta, ramenskega obroča in bokov.',
      },
    },
    strengthAndFlexibility: {
      title: 'Moč in prožnost',
      subtitle: 'Krepitev in utrjevanje mišic',
      description:
        'Daljše zadrževanje položajev gradi moč, raztegi med njimi pa vas ohranjajo prožne. Okrepili boste trup, hrbet in noge brez vsakršnih pripomočkov. Kadar koli potrebujete, izberite lažjo različico položaja.',
      results: {
        1: 'Močnejše mišice trupa.',
        2: 'Bolj prožna hrbtenica.',
        3: 'Močnejše mišice celega telesa.',
      },
    },
    toneAndBalance: {
      title: 'Čvrstost in ravnotežje',
      subtitle: 'Izboljša koordinacijo in čvrstost',
      description:
        'Stoječi položaji, ki zahtevajo mir in miren pogled. Majhne mišice v stopalih, nogah in trebuhu se učijo sodelovati, celo telo pa postaja čvrstejše. Majanje je del vadbe.',
      results: {
        1: 'Boljše ravnotežje in koordinacija.',
        2: 'Čvrstejše mišice celega telesa.',
        3: 'Močnejše trebušne mišice in hrbet.',
      },
    },
    balanceAndEndurance: {
      title: 'Ravnotežje in vzdržljivost',
      subtitle: 'Krepitev mišic in večja vzdržljivost',
      description:
        'Najzahtevnejši med tečaji. Položaji na eni nogi in izpadni koraki si sledijo skoraj brez počitka, kar krepi vzdržljivost, odpira boke in pospešuje presnovo. Dihajte počasi in telo bo sledilo.',
      results: {
        1: 'Večja vzdržljivost.',
        2: 'Boljša koordinacija in ravnotežje.',
        3: 'Čvrstejše telo.',
        4: 'Bolj gibljivi kolčni sklepi.',
      },
    },
  },
  statistics: {
    title: 'Statistika',
    daysOfTracking: 'Dnevi beleženja kalorij',
    daysWithGoal: 'Dnevi z doseženim ciljem',
    currentStreak: 'Trenutni niz',
    longestStreak: 'Najdaljši niz',
    dailyCalorieIntake: 'Dnevni vnos kalorij',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Kalorije, porabljene z aktivnostjo',
    dailyWaterIntake: 'Dnevni vnos vode',
    waterGoal: 'Cilj vnosa vode',
    trackWater: 'Zabeleži vodo',
    trackYourFirstWater: 'Zabeležite prvi kozarec vode in spremljajte svoj napredek',
    trackActivity: 'Zabeleži aktivnost',
    trackActivityDescription: 'Zabeležite prvo aktivnost in spremljajte svoj napredek',
    streaks: {
      title: 'Nizi',
      modal: {
        title1: 'Kaj so nizi?',
        title2: 'Zakaj so nizi pomembni?',
        title3: 'Kako delujejo nizi?',
        description1:
          'Niz šteje, koliko dni zapored ste zabeležili obrok. Začne se pri nič in zraste za ena vsak dan, ko zabeležite hrano.',
        description2:
          'Nizi vam pomagajo ohranjati rutino. Čez nekaj časa bo beleženje preprosto del vašega dneva.',
        description3_1: 'Vaš niz se začne s prvim obrokom, ki ga zabeležite.',
        description3_2: 'Dovolj je fotografija: slikajte obrok in dan šteje.',
        description3_3:
          'Vsak dan z zapisom nizu doda en dan. Če dan izpustite, se niz vrne na nič.',
        description3_4: 'Ste pozabili na kakšen dan? Izpolnite ga pozneje in niz živi naprej.',
      },
    },
    yourStatsWillShow: 'Tukaj bo vaša statistika',
    trackYourFirstFood: 'Zabeležite prvi obrok in spremljajte svoj napredek',
  },
  streak: {
    title: 'dni zapored',
    titleForOneDay: 'dan v nizu',
    description: 'Izjemno! Vsak dan vas približa cilju!',
    descriptionForZero: 'Tudi to je dober začetek!',
    takeALook: 'Poglej',
    yourReward: 'Vaša nagrada',
    rewardSkin: 'Zajčkov videz za 7‑dnevni niz',
    gotIt: 'Razumem',
    notifications: {
      title: '{{dayNumber}}. dan vašega izziva!',
      body: 'Zabeležite danes obrok — vaš niz čaka',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Značka za 1. dan beleženja',
    sevenDayStreakBadge: 'Značka za 7‑dnevni niz',
    lastBadge: 'Zadnja značka',
    specialBadge: 'Posebna značka',
    infoDescription: 'Vztrajajte, beležite obroke 7 dni zapored in osvojite to posebno značko!',
    newBadgeEarned: 'Osvojili ste novo značko',
    oneDayDescription:
      'Odlično! Osvojili ste značko za 1. dan beleženja. Vztrajajte 7 dni zapored in osvojite naslednjo posebno značko!',
    completedDescription:
      'Izjemno! Osvojili ste značko za 7‑dnevni niz. Delite svoj napredek in nadaljujte!',
    oneDayModalDescription: 'To značko ste osvojili s prvim zabeleženim obrokom v Dovu',
    sevenDayModalDescription: 'To značko ste osvojili s 7‑dnevnim nizom beleženja',
    day7Badge: 'Značka za 7‑dnevni niz',
  },
  nutritionGoals: 'Prehranski cilji',
  foodPreferences: {
    title: 'Prehranske želje',
    eatingStyle: {
      title: 'Način prehranjevanja',
      whatsYourEatingStyle: 'Kako se prehranjujete?',
      Everything: 'Jem vse',
      Pescatarian: 'Pesketarijansko',
      Vegetarian: 'Vegetarijansko',
      Vegan: 'Vegansko',
    },
    allergies: {
      title: 'Alergije in intolerance',
      anyAllergies: 'Imate kakšne alergije ali intolerance?',
      selectAllThatApply: 'Izberite vse, kar velja za vas',
      Lactose: 'Laktoza',
      Gluten: 'Gluten',
      Nuts: 'Oreščki, arašidi',
      none: 'Nimam',
    },
  },
  nutritionGoalsModal: {
    title: 'Makrohranila',
    total: 'Skupaj',
    mustEqual100: 'Mora biti 100 %',
    calorieGoal: 'Cilj kalorij',
    updatedCalorieGoal: 'Posodobljen cilj kalorij',
    defaultGoal: 'Privzeti cilj: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Shrani',
    currentKcal: 'Trenutno: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Obvestila',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Na voljo je nova različica',
      description: 'Dodali smo izboljšave in nove funkcije za še boljšo izkušnjo',
    },
    hard: {
      title: 'Posodobite aplikacijo',
      description: 'Najnovejša različica je potrebna za boljšo varnost in delovanje',
    },
    buttonTitle: 'Posodobi zdaj',
  },
  socialPromise: {
    promiseYourself: 'Obljubi sebi',
    pledge: 'Obljubljam, da bom štel/štela kalorije in vztrajal/a, dokler ne dosežem želene teže',
    holdToConfirm: 'Držite za potrditev',
  },
};
