import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Maltīšu plāns',
    title: 'Jūsu plāns ir gatavs!',
    startPlan: 'Sākt plānu',
    regenerate: 'Izveidot plānu no jauna',
    regenerationsLeft: '(atlicis: {{count}})',
    nextPlanNotice: 'Nākamais plāns būs gatavs līdz {{date}}',
    forecast: {
      loss: 'Paredzamais svara zudums šonedēļ ≈ {{value}} {{unit}}',
      gain: 'Paredzamais svara pieaugums šonedēļ ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Brokastis',
      lunch: 'Pusdienas',
      dinner: 'Vakariņas',
      snack: 'Uzkoda',
    },
    kcalTime: '{{kcal}} kcal • {{min}} min',
    swap: 'Nomainīt šo maltīti',
    caloriesAndMacros: 'Kalorijas un uzturvielas',
    ingredients: 'Sastāvdaļas',
    instructions: 'Pagatavošana',
    prepTime: 'Pagatavošanas laiks: {{count}} min',
    toTaste: 'Pēc garšas',
    banner: {
      title: 'Maltīšu plāns',
      promoTitle: 'Jūsu maltīšu plāns ir gatavs!',
      getPlan: 'Saņemt plānu',
      open: 'Atvērt maltīšu plānu',
      dayComplete: 'Diena pabeigta',
      dayCompleteDescription: 'Visas šodienas maltītes jau apēstas',
    },
    push: {
      breakfast: 'Labrīt! Šodien brokastīs: {{name}}',
      lunch: 'Pusdienlaiks! Šodien: {{name}}. Neaizmirstiet pierakstīt 🍽️',
      dinner: 'Vakariņu plāns: {{name}}. Kā pagāja diena?',
      comeBack: 'Jūs gaida maltīšu plāns',
      planEnding: 'Jaunais plāns ir gatavs! Apskatiet nedēļas maltītes',
    },
    activeTitle: 'Jūsu maltīšu plāns',
    logMeal: 'Pierakstīt: {{name}}',
  },
  yoga: {
    slimmingYoga: 'Joga tievēšanai',
    warmUpsAndBreathing: 'Iesildīšanās un elpošana',
    couplesForYou: 'Kursi jums',
    min: '{{value}} min',
    minBurnKcal: '{{time}} min • Sadedzināsiet {{kcalValue}} kcal',
    expectedResult: 'Gaidāmais rezultāts',
    startTraining: 'Sākt treniņu',
    exerciseList: 'Vingrinājumu saraksts',
    fullScreen: 'Video ērtāk skatīties pilnekrāna režīmā',
    gotIt: 'Sapratu',
    alert: {
      title: 'Beigt nodarbību?',
      description: 'Vai tiešām vēlaties beigt šo kursu?',
      no: 'Nē, atgriezties',
      yes: 'Jā, beigt',
    },
    warmUp: {
      title: 'Iesildīšanās',
      subtitle: 'Iesildīšanās vingrinājumi',
      description:
        'Saudzīgs sākums visam ķermenim. Lēna stiepšanās un locīšanās modina muskuļus, veicina limfas plūsmu un mazliet paātrina vielmaiņu. Vingrojiet no rīta vai pirms garākas nodarbības.',
      results: {
        1: 'Iesildīti muskuļi.',
        2: 'Aktīvāka limfas plūsma.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Elpošanas tehnika ar vēdera ievilkšanu',
      description:
        'Klasiska hatha jogas elpošanas tehnika. Pilnībā izelpojiet, aizturiet elpu un ievelciet vēderu uz iekšu un augšu zem ribām. Vingrojiet tukšā dūšā, pārtrauciet, kad vajag gaisu, un neizmantojiet šo tehniku grūtniecības laikā vai ja jums ir augsts asinsspiediens, sirds slimība, čūla, glaukoma vai trūce.',
      results: {
        1: 'Vēdera orgānu masāža.',
        2: 'Labāka vēdera asinsapgāde.',
        3: 'Stiprāka vēdera siena.',
      },
    },
    agilityAndLightness: {
      title: 'Veiklība un vieglums',
      subtitle: 'Muskuļu stiprināšana un ķermeņa attīrīšana',
      description:
        'Plūstošas kustības, kas loka mugurkaulu visos virzienos. Tās stiprina muguru, plecus un gurnus un veicina limfas plūsmu, tāpēc ķermenis jūtas vieglāks. Elpojiet vienmērīgi un ļaujiet vienai pozai pāriet nākamajā.',
      results: {
        1: 'Lokanāks mugurkauls.',
        2: 'Stiprāki korpusa, muguras, plecu joslas un gurnu muskuļi.',
      },
    },
    strengthAndFlexibility: {
      title: 'Spēks un lokanība',
      subtitle: 'Muskuļu stiprināšana un nostiprināšana',
      description:
        'Ilgāk noturētas pozas vairo spēku, bet stiepšanās starp tām saglabā lokanību. Bez jebkāda aprīkojuma nodarbināsiet korpusu, muguru un kājas. Kad vajag, izvēlieties vieglāku pozas variantu.',
      results: {
        1: 'Stiprāki korpusa muskuļi.',
        2: 'Lokanāks mugurkauls.',
        3: 'Stiprāki visa ķermeņa muskuļi.',
      },
    },
    toneAndBalance: {
      title: 'Tonuss un līdzsvars',
      subtitle: 'Uzlabo koordināciju un muskuļu tonusu',
      description:
        'Stāvus pozas, kam vajag mieru un rāmu skatienu. Sīkie pēdu, kāju un vēdera muskuļi mācās strādāt kopā, un viss ķermenis kļūst tvirtāks. Grīļošanās ir daļa no nodarbības.',
      results: {
        1: 'Labāks līdzsvars un koordinācija.',
        2: 'Labāks visa ķermeņa muskuļu tonuss.',
        3: 'Stiprāki vēdera un muguras muskuļi.',
      },
    },
    balanceAndEndurance: {
      title: 'Līdzsvars un izturība',
      subtitle: 'Stiprina muskuļus un vairo izturību',
      description:
        'Prasīgākais no kursiem. Pozas uz vienas kājas un izklupieni seko cits citam gandrīz bez atpūtas — tas trenē izturību, atver gurnus un paātrina vielmaiņu. Elpojiet lēni, un ķermenis sekos.',
      results: {
        1: 'Lielāka izturība.',
        2: 'Labāka koordinācija un līdzsvars.',
        3: 'Tvirtāks ķermenis.',
        4: 'Lokanākas gūžas locītavas.',
      },
    },
  },
  statistics: {
    title: 'Statistika',
    daysOfTracking: 'Dienas ar kaloriju pierakstu',
    daysWithGoal: 'Dienas ar sasniegtu mērķi',
    currentStreak: 'Pašreizējā sērija',
    longestStreak: 'Garākā sērija',
    dailyCalorieIntake: 'Dienā apēstās kalorijas',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Aktivitātēs sadedzinātās kalorijas',
    dailyWaterIntake: 'Dienā izdzertais ūdens',
    waterGoal: 'Ūdens mērķis',
    trackWater: 'Pierakstīt ūdeni',
    trackYourFirstWater: 'Pierakstiet pirmo ūdens glāzi, lai redzētu progresu',
    trackActivity: 'Pierakstīt aktivitāti',
    trackActivityDescription: 'Pierakstiet pirmo aktivitāti, lai redzētu progresu',
    streaks: {
      title: 'Sērijas',
      modal: {
        title1: 'Kas ir sērijas?',
        title2: 'Kāpēc sērijas ir svarīgas?',
        title3: 'Kā darbojas sērijas?',
        description1:
          'Sērija ir dienas pēc kārtas, kurās pierakstījāt maltīti. Tā sākas no nulles un pieaug par vienu katru dienu, kad pierakstāt ēdienu.',
        description2:
          'Sērijas palīdz noturēt ieradumu. Pēc kāda laika pierakstīšana vienkārši kļūst par dienas daļu.',
        description3_1: 'Sērija sākas ar pirmo pierakstīto maltīti.',
        description3_2: 'Pietiek ar foto: nofotografējiet maltīti, un diena ir ieskaitīta.',
        description3_3:
          'Katra diena ar pierakstu pieskaita sērijai vienu. Ja izlaidīsiet dienu, sērija atgriezīsies pie nulles.',
        description3_4: 'Aizmirsāt kādu dienu? Aizpildiet to vēlāk, un sērija turpināsies.',
      },
    },
    yourStatsWillShow: 'Šeit būs jūsu statistika',
    trackYourFirstFood: 'Pierakstiet pirmo maltīti, lai redzētu progresu',
  },
  streak: {
    title: 'd. pēc kārtas',
    titleForOneDay: 'sērijas diena',
    description: 'Lieliski! Katra diena tuvina jūs mērķim!',
    descriptionForZero: 'Nu, tas tik un tā ir labs sākums!',
    takeALook: 'Apskatīt',
    yourReward: 'Jūsu balva',
    rewardSkin: 'Zaķa tērps par 7 dienu sēriju',
    gotIt: 'Sapratu',
    notifications: {
      title: 'Jūsu izaicinājuma {{dayNumber}}. diena!',
      body: 'Pierakstiet šodien maltīti — sērija gaida',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Pirmās dienas nozīmīte',
    sevenDayStreakBadge: '7 dienu sērijas nozīmīte',
    lastBadge: 'Pēdējā nozīmīte',
    specialBadge: 'Īpašā nozīmīte',
    infoDescription: 'Pierakstiet maltītes 7 dienas pēc kārtas un nopelniet šo īpašo nozīmīti!',
    newBadgeEarned: 'Nopelnīta jauna nozīmīte',
    oneDayDescription:
      'Lieliski! Jums ir pirmās dienas nozīmīte. Pierakstiet maltītes 7 dienas pēc kārtas, lai nopelnītu nākamo, īpašo nozīmīti!',
    completedDescription:
      'Malacis! Jums ir 7 dienu sērijas nozīmīte. Padalieties ar progresu un turpiniet ieradumu!',
    oneDayModalDescription: 'Šo nozīmīti nopelnījāt par pirmo maltīti, ko pierakstījāt ar Dovu',
    sevenDayModalDescription: 'Šo nozīmīti nopelnījāt par 7 dienu pierakstu sēriju',
    day7Badge: '7 dienu sērijas nozīmīte',
  },
  nutritionGoals: 'Uztura mērķi',
  foodPreferences: {
    title: 'Ēšanas izvēles',
    eatingStyle: {
      title: 'Ēšanas stils',
      whatsYourEatingStyle: 'Kāds ir jūsu ēšanas stils?',
      Everything: 'Ēdu visu',
      Pescatarian: 'Pesketārs',
      Vegetarian: 'Veģetārs',
      Vegan: 'Vegānisks',
    },
    allergies: {
      title: 'Alerģijas un nepanesība',
      anyAllergies: 'Vai jums ir alerģijas vai nepanesība?',
      selectAllThatApply: 'Atzīmējiet visu, kas attiecas uz jums',
      Lactose: 'Laktoze',
      Gluten: 'Glutēns',
      Nuts: 'Rieksti, zemesrieksti',
      none: 'Nav',
    },
  },
  nutritionGoalsModal: {
    title: 'Uzturvielas',
    total: 'Kopā',
    mustEqual100: 'Jābūt 100%',
    calorieGoal: 'Kaloriju mērķis',
    updatedCalorieGoal: 'Jaunais kaloriju mērķis',
    defaultGoal: 'Noklusējuma mērķis: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Saglabāt',
    currentKcal: 'Pašlaik: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Paziņojumi',
  },
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Pieejama jauna versija',
      description: 'Esam pievienojuši uzlabojumus un jaunas iespējas, lai jums būtu vēl ērtāk',
    },
    hard: {
      title: 'Lūdzu, atjauniniet lietotni',
      description: 'Jaunākā versija ir vajadzīga drošībai un raitai darbībai',
    },
    buttonTitle: 'Atjaunināt tūlīt',
  },
  socialPromise: {
    promiseYourself: 'Apsoliet sev',
    pledge: 'Apsolu skaitīt kalorijas un turēties pie plāna, līdz sasniegšu vēlamo svaru',
    holdToConfirm: 'Turiet, lai apstiprinātu',
  },
};
