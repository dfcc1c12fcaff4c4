export const onboardingTexts = {
  onboarding: {
    next: 'Volgende',
    skip: 'Slaan oor',
    pagesUpdated: {
      intro: {
        title: 'Dovu Voedingsmonitor',
        description: 'Neem ’n foto van jou maaltyd, en kos, kalorieë en makro’s is dadelik gelog.',
        subDescription: 'Jy hoef niks in te tik nie!',
        thatGood: 'Dis goed!',
        alreadyHaveAccount: 'Het jy reeds ’n rekening?',
        signIn: 'Meld aan',
      },
      gender: {
        title: 'Kies jou geslag',
        description: 'Dit help ons om jou kaloriebehoeftes akkurater te skat',
        male: 'Man',
        female: 'Vrou',
        preferNotToAnswer: 'Ek wil liewer nie antwoord nie',
      },
      activityLevel: {
        title: 'Hoe aktief is jy op ’n gewone dag?',
        description: 'Dit help ons skat hoeveel kalorieë jou liggaam daagliks verbrand',
        sedentary: {
          title: 'Sit meestal',
          description: 'Lessenaarwerk, min beweging',
        },
        lowActive: {
          title: 'Ligte beweging',
          description: 'Bietjie stap, inkopies, skoonmaak',
        },
        active: {
          title: 'Aktief',
          description: 'Die grootste deel van die dag op jou voete',
        },
        veryActive: {
          title: 'Baie aktief',
          description: 'Fisieke werk of harde oefening elke dag',
        },
      },
      before: {
        title: 'Het jy al ooit kalorieë gevolg?',
        tried: 'Ek het dit al probeer',
        never: 'Nooit',
        stillDoing: 'Ek doen dit nou',
      },
      goal: {
        title: 'Wat is jou hoofdoel?',
        loseWeight: 'Gewig verloor',
        maintainCurrentWeight: 'My gewig handhaaf',
        gainWeight: 'Gewig optel',
      },
      motivation: {
        title: 'Wat wil jy verbeter?',
        lookBetter: 'Beter lyk',
        feelMoreConfident: 'Meer selfvertroue hê',
        improveOverallHealth: 'Gesonder wees',
        haveMoreEnergy: 'Meer energie hê',
        reduceStress: 'Minder stres hê',
        supportMyImmuneHealth: 'My immuunstelsel ondersteun',
        improveFocusAndClarity: 'Beter fokus en helderheid kry',
        detoxAndReset: 'Detoks en nuut begin',
        prepareForSpecialEvent: 'Regmaak vir ’n spesiale geleentheid',
      },
      weAreHere: {
        title: 'Ons is hier vir jou!',
        soundsGreat: 'Klink goed',
        description:
          'Party dae sal maklik wees, ander nie. Ons is op almal by jou, tot by jou doel.',
      },
      longTerm: {
        title: 'Dovu gee ’n langtermyn-effek',
        subDescription: '80% van Dovu-gebruikers hou hul vordering stabiel, selfs na ses maande',
      },
      birthday: {
        title: 'In watter jaar is jy gebore?',
        description: 'Met jou ouderdom kan ons die vasplan by jou aanpas',
      },
      units: {
        title: 'Watter eenhede gebruik jy?',
        description: 'Die maatstelsel wat jy kies, word oral in die app gebruik',
        metric: 'Metriek (m, kg, ml)',
        imperial: 'Imperiaal (ft, lb, fl oz)',
      },
      height: {
        title: 'Hoe lank is jy?',
        description: '’n Benaderde syfer is heeltemal reg',
      },
      weight: {
        title: 'Hoeveel weeg jy?',
        description: '’n Benaderde syfer is heeltemal reg',
      },
      targetWeight: {
        title: 'Voer jou teikengewig in',
        description: 'Dit maak dit makliker om jou vordering te volg',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Om <highlight>{{value}}</highlight> te verloor is ’n realistiese doel — en makliker as wat jy dink',
          gainWeight:
            'Om <highlight>{{value}}</highlight> op te tel is ’n realistiese doel — en makliker as wat jy dink',
          maintainCurrentWeight:
            'Om <highlight>{{value}}</highlight> te handhaaf is makliker as wat jy dink',
        },
        description:
          '92% van gebruikers sê hul vordering is merkbaar met Dovu, en dat resultate hou',
        imReadyToStart: 'Ek is gereed om te begin',
      },
      workouts: {
        title: 'Hoe gereeld oefen jy?',
        description: 'Dit help ons om jou daaglikse kaloriebehoeftes akkurater te bereken',
        regularly: {
          title: 'Gereeld',
          description: '3–5 keer per week of meer',
        },
        sometimes: {
          title: 'Soms',
          description: '1–2 keer per week',
        },
        rarelyOrNever: {
          title: 'Selde of nooit',
          description: 'Minder as een keer per week',
        },
      },
      speed: {
        titles: {
          default: 'Hoe vinnig wil jy jou doel bereik?',
          maintainCurrentWeight: 'Dis natuurlik dat jou gewig wissel',
        },
        sliderTitles: {
          loseWeight: 'Gewigsverlies per week',
          gainWeight: 'Gewigstoename per week',
        },
        slow: 'Stadig',
        recommended: 'Aanbeveel',
        optimal: 'Optimaal',
        fast: 'Vinnig',
        dangerous: 'Gevaarlik',
        notes: {
          loseWeight:
            'Gewigsverlies van {{value}} per week is vir die meeste mense ’n veilige, volhoubare tempo',
          gainWeight:
            'Vinnige gewigstoename ({{value}}/week) kan resultate versnel, maar kan vettoename verhoog',
          maintainCurrentWeight:
            'Dit kan deur die week met {{value}} wissel. Vir gesonde mense is dit normaal en beteken dit nie dat hulle vet aansit of verloor nie',
        },
      },
      addCalories: {
        title: 'Moet ons kalorieë aanpas wanneer jy oefen?',
        description: 'So eet jy nie te min op aktiewe dae nie',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Mense verloor meer gewig met leiding as alleen',
          gainWeight: 'Mense tel meer gewig op met leiding as alleen',
          maintainCurrentWeight:
            'Met leiding is dit twee keer so maklik om gewig te handhaaf as alleen',
        },
        description:
          'Ons gebruikers sê die app het hulle gehelp om blywende gewigsverlies te bereik.',
        note: 'Dovu help jou om ’n plan te volg en daarby te bly',
        goingSoloDesc: 'Op jou eie',
        withDovuDesc: 'Met Dovu',
      },
      trackNutrition: {
        title: 'Hoeveel dae in ’n ry wil jy log?',
        description: 'Selfs kort reekse bou sterk gewoontes',
        days50: {
          title: '50 dae in ’n ry',
          description: 'Uitstekend',
        },
        days30: {
          title: '30 dae in ’n ry',
          description: 'Ongelooflik',
        },
        days14: {
          title: '14 dae in ’n ry',
          descriptionUpd: 'Wonderlik',
        },
        days7: {
          title: '7 dae in ’n ry',
          description: 'Goed',
        },
      },
      habit: {
        title: 'Gereeldheid bou gewoontes',
        description:
          'Kies ’n oomblik om te log en hou elke dag daarby. Gou voel dit so gewoon soos tande borsel.',
        gotIt: 'Reg so!',
      },
      trackMeals: {
        title: 'Hoe beplan jy om jou maaltye te volg?',
        everyMeal: {
          title: 'Elke maaltyd',
          description: 'Peuselhappies en drankies ingesluit',
        },
        onlyMainMeals: {
          title: 'Net hoofmaaltye',
          description: 'Ontbyt, middagete en aandete',
        },
        whenIRemember: {
          title: 'Wanneer ek onthou',
          description: '’n Herinnering of twee sal help',
        },
        occasionally: {
          title: 'Af en toe',
          description: 'Net om nou en dan te kyk',
        },
      },
      ultimateChoice: {
        title: 'Meer as <highlight>200 MILJOEN</highlight> koslogs dryf Dovu se KI',
        description: 'Regte gebruikerslogs help Dovu om kalorie-skatte met 92% akkuraatheid te gee',
      },
      badEatingHabits: {
        title: 'Watter gewoontes wil jy verbeter?',
        iLoveChocolateAndCandy: 'Ek is mal oor sjokolade en lekkers',
        sodaIsMyBestFriend: 'Koeldrank is my beste vriend',
        iConsumeALotOfSaltyFood: 'Ek eet baie sout kos',
        imAMidnightSnacker: 'Ek peusel in die middel van die nag',
        junkFoodIsMyGuiltyPleasure: 'Gemorskos is my sondige plesier',
        iEatWheneverIFeelBad: 'Ek eet wanneer ek sleg voel',
        iTendToOvereat: 'Ek is geneig om te veel te eet',
        iWantsSayNoToADrink: 'Ek kan nie nee sê vir ’n drankie nie',
        noneOfTheAbove: 'Nie een van hierdie nie',
      },
      dietType: {
        title: 'Wat is jou dieettipe?',
        description: 'Ons gebruik dit om jou eie plan fyn te stel',
        balanced: {
          title: 'Gebalanseerd',
          description: '’n Bietjie van alles, niks is verbode nie',
        },
        lowCarb: {
          title: 'Lae koolhidrate',
          description: 'Minder brood, pasta en suiker',
        },
        keto: {
          title: 'Keto',
          description: 'Amper geen koolhidrate nie, baie vet',
        },
        highProtein: {
          title: 'Hoë proteïen',
          description: 'Meer vleis, vis, eiers en bone',
        },
        lowFat: {
          title: 'Lae vet',
          description: 'Maer kos, min olie en botter',
        },
        vegetarian: {
          title: 'Vegetaries',
          description: 'Geen vleis of vis nie',
        },
        balancedDescription: '’n Ewe balans van koolhidrate, proteïen en vet',
        lowCarbDescription: 'Egalige energie, met minder soetgoed en stysel',
        ketoDescription: 'Baie min koolhidrate, hoog in vet',
        highProteinDescription: 'Hou jou langer versadig en ondersteun jou spiere',
        lowFatDescription: 'Minder vet, ligter etes',
      },
      dietaryRestriction: {
        title: 'Het jy enige dieetbeperkings waarvan ons moet weet?',
        lactoseFree: 'Laktosevry',
        sugarFree: 'Suikervry',
        glutenFree: 'Glutenvry',
        nutFree: 'Sonder neute en grondboontjies',
        none: 'Geen',
      },
      clock: {
        title: 'Hoe ons eet, is so belangrik soos wanneer ons eet',
        description: 'Met gereelde maaltye kom jy honger aan tafel, nie uitgehonger nie.',
        gotIt: 'Reg so!',
      },
      countMeals: {
        title: 'Hoeveel maaltye eet jy per dag?',
      },
      fasting: {
        title: 'Het jy al onderbroke vas probeer?',
        yeahIMDoingItNow: 'Ja, ek doen dit nou',
        yeahTriedItButNotAnymore: 'Ja, probeer, maar nie meer nie',
        noButSoundsCool: 'Nee, maar dit klink interessant',
        nopeNoIdeaWhatThatIs: 'Nee, geen idee wat dit is nie',
        nopeAndIMNotInterested: 'Nee, en ek stel nie belang nie',
      },
      mealRouting: {
        title: 'Wanneer eet jy gewoonlik die eerste en die laaste maaltyd van die dag?',
        firstMeal: 'Eerste maaltyd',
        lastMeal: 'Laaste maaltyd',
      },
      where: {
        title: 'Eet jy uit?',
        onlyAtHome: 'Net by die huis',
        sometimes: 'Soms',
        often: 'Dikwels',
      },
      notification: {
        title: 'Bereik jou doel vinniger en makliker 🚀',
        allowNotifications: 'Laat kennisgewings toe',
        description:
          '’n Klein stootjie by etenstyd is al wat nodig is om aan te hou log. Skakel herinneringe aan, dan stuur ons vir jou een.',
      },
      magic: {
        title: 'Ons stel jou program saam',
        customizingHealthPlan: 'Pas gesondheidsplan aan',
        applyingBmrFormula: 'Pas BMR-formule toe',
        estimatingYourMetabolicAge: 'Skat jou metaboliese ouderdom',
        finalizingResults: 'Rond resultate af',
      },
      personalPlan: {
        title: 'Baie geluk!',
        description: 'Jou persoonlike gesondheidsplan is gereed!',
        youCanReach: 'Binne jou bereik:',
        reachDate: '{{value}} teen {{date}}!',
        kcalDay: 'kcal / dag',
        carbsPercent: 'Koolhidrate ({{value}}%)',
        proteinPercent: 'Proteïen ({{value}}%)',
        fatPercent: 'Vet ({{value}}%)',
        youCanEditThisAnytime: 'Jy kan dit enige tyd wysig',
        howToReachYourGoals: 'Hoe om jou doelwitte te bereik',
        howToKeepYourWeight: 'Hoe om jou gewig te handhaaf',
        youSeePositiveEffects: 'Jy sal binnekort voel hoe goed dit vir jou gesondheid is',
        letsGetStarted: 'Kom ons begin!',
        trackYourFood: 'Volg jou kos — maak dit ’n gewoonte',
        followYourDailyCalorieRecommendation: 'Volg jou daaglikse kalorie-aanbeveling',
        balanceYourCarbs: 'Balanseer jou koolhidrate, proteïen en vet',
        reducedRiskOfDiabetes:
          'Goeie kos en meer beweging kan die risiko van tipe 2-diabetes verlaag',
      },
      cheatMeal: {
        title: 'Wil jy oor naweke ’n bietjie meer eet?',
        description:
          'Soms maak ’n afwyk-maaltyd oor naweke dit makliker om by jou doelwitte te hou. Net ’n idee <bold>— jou plan, jou reëls!</bold>',
        saturdaysSundays: 'Ja, op Saterdae en Sondae',
        fridaysSaturdaysSundays: 'Ja, op Vrydae, Saterdae en Sondae',
        fridaysSaturdays: 'Ja, op Vrydae en Saterdae',
        noIdRatherNot: 'Nee, liewer nie',
        notSureMaybe: 'Nie seker nie, dalk',
      },
      weekdays: {
        title: 'Geen stres nie—ons help jou om op koers te bly!',
        description:
          'As jou plan dit toelaat, is jou kalorie-doelwitte oor naweke hoër, so geniet jou vrye tyd! Dan neem dit langer om gewig te verloor.',
        keepingDescription:
          'As jou plan dit toelaat, is jou kalorie-doelwitte oor naweke hoër en op die ander dae ’n bietjie laer. Geniet jou vrye tyd!',
        gainingDescription: 'Oor naweke is jou kalorie-doelwitte hoër, so geniet jou vrye tyd!',
        cool: 'Lekker',
        weekendCalorieGoals: 'Kalorie-doelwitte vir naweke',
      },
      review: {
        title: 'Stuur vir ons ’n bietjie liefde',
        appRatingBadge: {
          title: 'Algehele gradering in die winkel',
          description: '100k+ app-resensies',
        },
        subtitle: 'Dovu is gemaak vir mense soos jy',
        description: 'Vertrou deur meer as 3 000 000+ gebruikers',
        textOne:
          'Ek het kosdagboeke altyd ná drie dae opgegee. Nou neem ek ’n foto 📸 en my middagete is gelog! Geen skaal, geen soekery nie. Ek is verslaaf!',
        textTwo:
          'Ek is mal oor Dovu se foto-gebaseerde logging! Vinnig, akkuraat en soveel makliker as om alles te tik. My gunsteling etespoorder!',
        textThree:
          'Om makro’s te volg was nog nooit so maklik nie. Een foto en ek’s klaar—Dovu doen al die harde werk. Sterk aanbeveel!',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Hoe dikwels het jy verlede week veselryke kos geëet?',
        everyDay: 'Elke dag',
        aFewTimes: "'n Paar keer",
        rarely: 'Selde',
        hardToRemember: 'Moeilik om te onthou',
      },
      energyDipsFrequency: {
        title: 'Kry jy dikwels energie-insinkings?',
        daily: 'Daagliks',
        fewTimesWeek: "'n Paar keer per week",
        rarely: 'Selde',
        notSure: 'Nie seker nie',
      },
      wakeRested: {
        title: 'Voel jy uitgerus wanneer jy wakker word?',
        almostAlways: 'Amper altyd',
        often: 'Dikwels',
        sometimes: 'Soms',
        rarely: 'Selde',
        never: 'Nooit',
      },
      dietAffectsSleep: {
        title: 'Beïnvloed jou dieet jou slaap?',
        yes: 'Ja',
        sometimes: 'Soms',
        no: 'Nee',
        dontKnow: 'Ek weet nie',
      },
      goalApproach: {
        title: 'Hoe wil jy jou doel bereik?',
        onMyOwn: 'Op my eie',
        withPartner: 'Saam met ’n maat',
        inGroup: 'In ’n groep',
        notSureYet: 'Nog nie seker nie',
      },
      healthData: {
        button: 'Aktiveer sinkronisering',
        later: 'Later',
        descriptionAndroid:
          'Koppel Health Connect om jou aktiwiteit, stappe en verbrande kalorieë outomaties te volg — so kry jy akkurate data, beter beheer oor wat jy eet en bereik jy jou doelwitte vinniger',
      },
      healthConditions: {
        title: 'Het jy enige van die volgende?',
        description: 'So ja, wys jou plan vir jou dokter voordat jy begin',
        depression: 'Depressie / angs',
        highBloodPressure: 'Hoë bloeddruk',
        highCholesterol: 'Hoë cholesterol',
        heartDesease: 'Hartsiekte',
        other: 'Ander',
        noneOfTheAbove: 'Nie een van hierdie nie',
      },
      diabetes: {
        title: 'Is jy met diabetes gediagnoseer?',
        type1: 'Tipe 1',
        type2: 'Tipe 2',
        preDiabetes: 'Prediabetes',
        no: 'Nee',
      },
      weightLossMedication: {
        title: 'Gebruik jy gewigsverliesmedikasie?',
        description: 'Soos Ozempic, Wegovy of soortgelyk',
        yes: 'Ja',
        no: 'Nee',
        consideringIt: 'Ek oorweeg dit',
      },
      eatingDisorder: {
        title: 'Het jy tans ’n diagnose van ’n eetversteuring?',
        description: 'Dit sluit bulimie, anoreksie of soortgelyk in',
        yes: 'Ja',
        no: 'Nee',
      },
      empathy: {
        title: 'Dankie dat jy gedeel het',
        description:
          'Jou liggaam en jou doel vorm jou plan; laat jou dokter dit ook sien. Dovu help jou om gesonder gewoontes te bou, een maaltyd op ’n slag.',
      },
      camera: {
        note: 'Kry die hele bord in die raam',
      },
      logFirstMeal: {
        title: 'Sit jou doel aan die gang!\n<green>Log jou eerste maaltyd!</green>',
        description: 'Neem ’n foto van wat jy volgende eet. Dovu doen die telwerk.',
        addFirstMeal: 'Voeg eerste maaltyd by',
      },
      magicPhotoWaiting: {
        title: 'Een oomblik, asseblief',
        settingThingsInMotion: 'Sit alles aan die gang',
        adjustingThePlan: 'Pas die plan aan',
        gettingDovuReadyForYou: 'Maak Dovu reg vir jou',
      },
    },
    mini: {
      intro: {
        title: 'Jy is in!\nKom ons finaliseer nou jou plan',
        description: 'Ons het nog ’n paar besonderhede nodig om jou profiel op te stel',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Jou kamera is nou ’n voedingsmonitor',
        },
        longTerm: {
          title: 'Vergeet handmatige tel.\nNeem net ’n foto van jou maaltyd.',
          description:
            'Geen geweeg, gesoek of getik meer nie — Dovu log kalorieë en makro’s uit ’n enkele foto',
        },
        unhealthyHealthy: {
          title: '“Ongesond” beteken nie altyd meer kalorieë nie',
          description:
            'Dovu wys wat werklik in jou kos is — sodat jy kan aanhou eet wat jy gedink het jy moet opgee',
        },
        weAreHere: {
          title: 'van Dovu-gebruikers is steeds op koers ná ses maande',
          footnote: 'Gebaseer op ’n opname onder Dovu-gebruikers, 2026',
        },
      },
    },
    goalAndFocus: 'Doel & Fokus',
    bodyData: 'Liggaamsdata',
    lifestyle: 'Leefstyl',
    eatingHabits: 'Eetgewoontes',
  },
  gotIt: 'Ek verstaan',
  custom: 'Pasmaak',
  barrierDifficulties: {
    question1: {
      title: 'Wat vind jy die moeilikste van gesond eet?',
      foodCravings: 'Drang na kos',
      lateNightSnacking: 'Laataand peusel',
      unhealthyHabits: 'Ongesonde gewoontes',
      test: 'Probeer dit',
    },
    question2: {
      title: 'Wat maak dit vir jou die moeilikste om vol te hou?',
      busySchedule: '’n Drukke skedule',
      tooManyRestrictions: 'Te veel beperkings',
      lackOfSupport: 'Te min ondersteuning',
    },
    question3: {
      title: 'Wat is jou grootste uitdaging?',
      lackOfTime: 'Te min tyd',
      cravings: 'Drang na kos',
      stayingConsistent: 'Om vol te hou',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Watter soetgoed is vir jou die moeilikste om te verminder?',
      sodaOrSweetDrinks: 'Koeldrank of ander soet drankies',
      junkFoodSnacks: 'Ongesonde peuselhappies',
      chocolateAndCandy: 'Sjokolade en lekkers',
    },
    question2: {
      title: 'Watter gewoonte klink die meeste soos jy?',
      saltySnackCravings: 'Lus vir sout happies',
      lateNightSnacking: 'Laataand peusel',
      eatingWhenStressed: 'Ek eet wanneer ek stres',
    },
    question3: {
      title: 'Wat gebeur die meeste met jou?',
      tendToOvereat: 'Ek eet dikwels meer as wat ek beplan',
      portionsGetTooBig: 'My porsies is dikwels groter as wat ek nodig het',
      snackTooOften: 'Ek peusel te dikwels',
    },
    question4: {
      title: 'Hoe gereeld drink jy alkohol?',
      alcoholOften: 'Dikwels',
      alcoholSometimes: 'Soms',
      alcoholRarelyOrNever: 'Selde of nooit',
    },
  },
  eatingOutChallenge: {
    title: 'Wat is die moeilikste wanneer jy uiteet?',
    fewHealthy: 'Min gesonde opsies',
    nothingFine: 'Niks—dit is reg',
    notKnowingCalories: 'Ek ken nie die kalorieë nie',
    portionsTooBig: 'Porsies is te groot',
  },
  calorieGuessing: {
    title: 'Hoe maklik is dit vir jou om ’n maaltyd se kalorieë te raai?',
    haveNoIdea: 'Ek het geen idee nie',
    easy: 'Maklik',
    moreOrLess: 'Min of meer',
    hard: 'Moeilik',
  },
  orderingStyle: {
    title: 'Hoe kies jy wanneer jy kos bestel?',
    balance: 'Ek balanseer smaak en gesondheid',
    healthiestOption: 'Ek kies die gesondste opsie',
    goForTaste: 'Ek gaan vir smaak',
    dependsOnMood: 'Dit hang van my bui af',
  },
  alcoholRegularity: {
    title: 'Hoe gereeld drink u alkohol?',
    moreThanOnce: 'Meer as een keer per week',
    fewAMonth: "'n Paar keer per maand",
    fewAYear: "'n Paar keer per jaar",
    doNotRemember: 'Ek onthou nie wanneer laas nie',
  },
  alcoholAmount: {
    title: 'As u drink, hoeveel is dit gewoonlik?',
    oneDrink: 'Net een drankie',
    twoToThree: 'Twee of drie',
    more: 'Meer as dit',
    doNotDrink: 'Ek drink nie alkohol nie',
  },
  alcoholInsight: {
    title: 'Alkohol tel dubbel',
    subtitle:
      'Alkohol voeg kalorieë by—op sy eie én via die maaltyd daarby. Albei is maklik om mis te kyk.',
    note: 'Bron: Kwok et al., British Journal of Nutrition (2019)',
  },
};
