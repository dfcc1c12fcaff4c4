export const onboardingTexts = {
  onboarding: {
    next: 'Даље',
    skip: 'Прескочи',
    pagesUpdated: {
      intro: {
        title: 'Dovu тракер исхране',
        description:
          'Сликајте оброк и он је одмах забележен, заједно са калоријама и макронутријентима.',
        subDescription: 'Без ручног уноса!',
        thatGood: 'Одлично!',
        alreadyHaveAccount: 'Већ имате налог?',
        signIn: 'Пријавите се',
      },
      gender: {
        title: 'Изаберите пол',
        description: 'Тако тачније процењујемо колико вам је калорија потребно',
        male: 'Мушки',
        female: 'Женски',
        preferNotToAnswer: 'Не желим да одговорим',
      },
      activityLevel: {
        title: 'Колико је активан ваш уобичајени дан?',
        description: 'Тако процењујемо колико калорија дневно сагорите',
        sedentary: {
          title: 'Углавном седим',
          description: 'Рад за столом, мало кретања',
        },
        lowActive: {
          title: 'Помало се крећем',
          description: 'Шетња, обавезе, кућни послови',
        },
        active: {
          title: 'Доста се крећем',
          description: 'Већи део дана на ногама',
        },
        veryActive: {
          title: 'Крећем се веома много',
          description: 'Физички посао или напоран тренинг сваког дана',
        },
      },
      before: {
        title: 'Да ли сте икада бројали калорије?',
        tried: 'Да, раније',
        never: 'Никада',
        stillDoing: 'Бројим их и сада',
      },
      goal: {
        title: 'Који је ваш главни циљ?',
        loseWeight: 'Мршављење',
        maintainCurrentWeight: 'Одржавање тежине',
        gainWeight: 'Добијање на тежини',
      },
      motivation: {
        title: 'Шта желите да побољшате?',
        lookBetter: 'Да боље изгледам',
        feelMoreConfident: 'Да имам више самопоуздања',
        improveOverallHealth: 'Да унапредим здравље',
        haveMoreEnergy: 'Да имам више енергије',
        reduceStress: 'Да смањим стрес',
        supportMyImmuneHealth: 'Да ојачам имунитет',
        improveFocusAndClarity: 'Да се боље концентришем',
        detoxAndReset: 'Да се прочистим и кренем изнова',
        prepareForSpecialEvent: 'Да се спремим за посебан догађај',
      },
      weAreHere: {
        title: 'Ту смо за вас!',
        soundsGreat: 'Звучи одлично',
        description:
          'Неки дани ће бити лаки, а неки неће. Бићемо уз вас и кад је тешко, све до циља.',
      },
      longTerm: {
        title: 'Dovu доноси дуготрајан ефекат',
        subDescription: '80% корисника апликације Dovu одржава напредак и после шест месеци',
      },
      birthday: {
        title: 'Које године сте рођени?',
        description: 'Према вашим годинама прилагодићемо план поста баш вама',
      },
      units: {
        title: 'Које јединице користите?',
        description: 'Изабрани систем мера важиће у целој апликацији',
        metric: 'Метричке (м, кг, мл)',
        imperial: 'Империјалне (фт, lb, fl oz)',
      },
      height: {
        title: 'Која је ваша висина?',
        description: 'Може и приближно',
      },
      weight: {
        title: 'Која је ваша тежина?',
        description: 'Може и приближно',
      },
      targetWeight: {
        title: 'Унесите циљну тежину',
        description: 'Тако ћете лакше пратити свој напредак',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Изгубити <highlight>{{value}}</highlight> је реалан циљ — и лакши него што мислите',
          gainWeight:
            'Добити <highlight>{{value}}</highlight> је реалан циљ — и лакши него што мислите',
          maintainCurrentWeight:
            'Одржати <highlight>{{value}}</highlight> је лакше него што мислите',
        },
        description: '92% корисника каже да је са Dovu напредак видљив и да резултати трају',
        imReadyToStart: 'Можемо да почнемо',
      },
      workouts: {
        title: 'Колико често тренирате?',
        description: 'Тако тачније рачунамо ваше дневне потребе за калоријама',
        regularly: {
          title: 'Редовно',
          description: '3–5 пута недељно или чешће',
        },
        sometimes: {
          title: 'Понекад',
          description: '1–2 пута недељно',
        },
        rarelyOrNever: {
          title: 'Ретко или никад',
          description: 'Ређе од једном недељно',
        },
      },
      speed: {
        titles: {
          default: 'Колико брзо желите да стигнете до циља?',
          maintainCurrentWeight: 'Тежина може природно да варира',
        },
        sliderTitles: {
          loseWeight: 'Брзина мршављења недељно',
          gainWeight: 'Брзина добијања тежине недељно',
        },
        slow: 'Споро',
        recommended: 'Препоручено',
        optimal: 'Оптимално',
        fast: 'Брзо',
        dangerous: 'Опасно',
        notes: {
          loseWeight: 'Губитак од {{value}} недељно је безбедан и одржив темпо за већину људи',
          gainWeight:
            'Брзо добијање на тежини ({{value}} недељно) може убрзати резултате, али и повећати масне наслаге',
          maintainCurrentWeight:
            'Током недеље може да варира за {{value}}. Код здравих људи то је нормално и не значи да добијате или губите масне наслаге',
        },
      },
      addCalories: {
        title: 'Да додамо калорије када вежбате?',
        description: 'Тако нећете јести премало у активним данима',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Људи изгубе више килограма уз подршку него сами',
          gainWeight: 'Људи добију више килограма уз подршку него сами',
          maintainCurrentWeight: 'Уз подршку људи двоструко лакше одржавају тежину него сами',
        },
        description:
          'Наши корисници кажу да им је апликација помогла да трајно остваре своје циљеве за тежину.',
        note: 'Dovu вам помаже да пратите план и да га се држите',
        goingSoloDesc: 'Без помоћи',
        withDovuDesc: 'Са Dovu',
      },
      trackNutrition: {
        title: 'Колико желите да будете истрајни?',
        description: 'И кратки низови граде снажне навике',
        days50: {
          title: '50 дана заредом',
          description: 'Величанствено',
        },
        days30: {
          title: '30 дана заредом',
          description: 'Невероватно',
        },
        days14: {
          title: '14 дана заредом',
          descriptionUpd: 'Одлично',
        },
        days7: {
          title: '7 дана заредом',
          description: 'Добро',
        },
      },
      habit: {
        title: 'Истрајност гради навику',
        description:
          'Изаберите тренутак за бележење и држите га се сваког дана. Ускоро ће вам бити уобичајено као прање зуба.',
        gotIt: 'Разумем!',
      },
      trackMeals: {
        title: 'Како планирате да бележите оброке?',
        everyMeal: {
          title: 'Сваки оброк',
          description: 'Заједно са ужинама и пићима',
        },
        onlyMainMeals: {
          title: 'Само главне оброке',
          description: 'Доручак, ручак и вечеру',
        },
        whenIRemember: {
          title: 'Кад се сетим',
          description: 'Помоћи ће који подсетник',
        },
        occasionally: {
          title: 'Повремено',
          description: 'Тек да понекад проверим',
        },
      },
      ultimateChoice: {
        title: 'Иза Dovu AI стоји преко <highlight>200 МИЛИОНА</highlight> уноса хране',
        description: 'Захваљујући стварним уносима Dovu процењује калорије са тачношћу од 92%',
      },
      badEatingHabits: {
        title: 'Које навике желите да промените?',
        iLoveChocolateAndCandy: 'Обожавам чоколаду и слаткише',
        sodaIsMyBestFriend: 'Газирани сок ми је најбољи друг',
        iConsumeALotOfSaltyFood: 'Једем много слане хране',
        imAMidnightSnacker: 'Грицкам ноћу',
        junkFoodIsMyGuiltyPleasure: 'Брза храна је моја слабост',
        iEatWheneverIFeelBad: 'Једем кад сам лоше воље',
        iTendToOvereat: 'Често се преједам',
        iWantsSayNoToADrink: 'Не умем да одбијем пиће',
        noneOfTheAbove: 'Ништа од наведеног',
      },
      dietType: {
        title: 'Који је ваш тип исхране?',
        description: 'Према томе ћемо подесити ваш лични план',
        balanced: {
          title: 'Уравнотежена',
          description: 'Од свега помало, без забрана',
        },
        lowCarb: {
          title: 'Мало угљених хидрата',
          description: 'Мање хлеба, тестенине и шећера',
        },
        keto: {
          title: 'Кето',
          description: 'Скоро без угљених хидрата, пуно масти',
        },
        highProtein: {
          title: 'Много протеина',
          description: 'Више меса, рибе, јаја и махунарки',
        },
        lowFat: {
          title: 'Мало масти',
          description: 'Немасна храна, мало уља и маслаца',
        },
        vegetarian: {
          title: 'Вегетаријанска',
          description: 'Без меса и рибе',
        },
        balancedDescription: 'Лако се одржава, и код куће и у ресторану',
        lowCarbDescription: 'Стабилна енергија, уз мање слаткиша и скроба',
        ketoDescription: 'Строг план за оне којима хлеб не недостаје',
        highProteinDescription: 'Дуже вас држи ситима и помаже мишићима',
        lowFatDescription: 'Лакши оброци и веће порције',
      },
      dietaryRestriction: {
        title: 'Имате ли ограничења у исхрани за која треба да знамо?',
        lactoseFree: 'Без лактозе',
        sugarFree: 'Без шећера',
        glutenFree: 'Без глутена',
        nutFree: 'Без орашастих плодова и кикирикија',
        none: 'Немам',
      },
      clock: {
        title: 'Како једемо једнако је важно као и када једемо',
        description: 'Уз редовне оброке за сто седате гладни, али не изгладнели.',
        gotIt: 'Разумем!',
      },
      countMeals: {
        title: 'Колико оброка дневно једете?',
      },
      fasting: {
        title: 'Да ли сте пробали интермитентни пост?',
        yeahIMDoingItNow: 'Да, и сада постим',
        yeahTriedItButNotAnymore: 'Да, али више не постим',
        noButSoundsCool: 'Не, али звучи занимљиво',
        nopeNoIdeaWhatThatIs: 'Не, појма немам шта је то',
        nopeAndIMNotInterested: 'Не, и не занима ме',
      },
      mealRouting: {
        title: 'Када обично једете први и последњи оброк у дану?',
        firstMeal: 'Први оброк',
        lastMeal: 'Последњи оброк',
      },
      where: {
        title: 'Да ли једете ван куће?',
        onlyAtHome: 'Само код куће',
        sometimes: 'Понекад',
        often: 'Често',
      },
      notification: {
        title: 'Стигните до циља брже и лакше 🚀',
        allowNotifications: 'Дозволи обавештења',
        description:
          'Кратак подсетник у време оброка довољан је да наставите са бележењем. Укључите подсетнике и ми ћемо вам га послати.',
      },
      magic: {
        title: 'Прилагођавамо ваш програм',
        customizingHealthPlan: 'Правимо план за здравље',
        applyingBmrFormula: 'Рачунамо базални метаболизам',
        estimatingYourMetabolicAge: 'Процењујемо метаболичку старост',
        finalizingResults: 'Завршавамо резултате',
      },
      personalPlan: {
        title: 'Честитамо!',
        description: 'Ваш лични план за здравље је спреман!',
        youCanReach: 'Можете достићи',
        reachDate: '{{value}} до {{date}}!',
        kcalDay: 'ккал / дан',
        carbsPercent: 'Угљени хидрати ({{value}}%)',
        proteinPercent: 'Протеини ({{value}}%)',
        fatPercent: 'Масти ({{value}}%)',
        youCanEditThisAnytime: 'Ово можете да измените кад год желите',
        howToReachYourGoals: 'Како да остварите циљеве',
        howToKeepYourWeight: 'Како да одржите тежину',
        youSeePositiveEffects: 'Ускоро ћете приметити позитивне ефекте на здравље',
        letsGetStarted: 'Почнимо!',
        trackYourFood: 'Бележите храну — нека вам пређе у навику',
        followYourDailyCalorieRecommendation: 'Држите се препорученог дневног броја калорија',
        balanceYourCarbs: 'Уравнотежите угљене хидрате, протеине и масти',
        reducedRiskOfDiabetes:
          'Добра исхрана и више кретања могу смањити ризик од дијабетеса типа 2',
      },
      cheatMeal: {
        title: 'Желите да викендом једете мало више?',
        description:
          'Понекад cheat оброк викендом помаже да се лакше држите циља. Али то је само идеја <bold>— ваш план, ваша правила!</bold>',
        saturdaysSundays: 'Да, суботом и недељом',
        fridaysSaturdaysSundays: 'Да, петком, суботом и недељом',
        fridaysSaturdays: 'Да, петком и суботом',
        noIdRatherNot: 'Не, радије не бих',
        notSureMaybe: 'Не знам, можда',
      },
      weekdays: {
        title: 'Без бриге, помоћи ћемо вам да истрајете!',
        description:
          'Викендом ће ваш калоријски циљ бити виши ако план то дозвољава, па уживајте у слободним данима! Мршављење тада траје дуже.',
        keepingDescription:
          'Ако план то дозвољава, ваш калоријски циљ ће бити виши викендом, а мало нижи осталим данима. Уживајте у слободним данима!',
        gainingDescription:
          'Викендом ће ваш калоријски циљ бити виши, па уживајте у слободним данима!',
        cool: 'Супер',
        weekendCalorieGoals: 'Калоријски циљеви за викенд',
      },
      review: {
        title: 'Подржите нас оценом',
        appRatingBadge: {
          title: 'Укупна оцена у продавници',
          description: '100 хиљ.+ рецензија',
        },
        subtitle: 'Dovu је направљен за људе попут вас',
        description: 'Верује нам преко 3.000.000 корисника',
        textOne:
          'Раније сам од дневника исхране одустајала после три дана. Сад само сликам 📸 и ручак је забележен! Без ваге, без претраге. Одушевљена сам!',
        textTwo:
          'Dovu са слике препозна чак и бакин паприкаш! Понекад исправим неки састојак и то је све. Сада га користи цела породица.',
        textThree:
          'Сликам тањир пре првог залогаја — и то је цела наука! Траје неколико секунди. Коначно знам шта једем.',
        authorOne: 'Марта',
        authorTwo: 'Јонас',
        authorThree: 'Лејла',
      },
      fiberIntakeFrequency: {
        title: 'Колико сте често прошле недеље јели храну богату влакнима?',
        everyDay: 'Сваког дана',
        aFewTimes: 'Неколико пута',
        rarely: 'Ретко',
        hardToRemember: 'Не сећам се тачно',
      },
      energyDipsFrequency: {
        title: 'Да ли вам често понестане енергије?',
        daily: 'Сваког дана',
        fewTimesWeek: 'Неколико пута недељно',
        rarely: 'Ретко',
        notSure: 'Не знам',
      },
      wakeRested: {
        title: 'Да ли се будите одморни?',
        almostAlways: 'Скоро увек',
        often: 'Често',
        sometimes: 'Понекад',
        rarely: 'Ретко',
        never: 'Никада',
      },
      dietAffectsSleep: {
        title: 'Да ли исхрана утиче на ваш сан?',
        yes: 'Да',
        sometimes: 'Понекад',
        no: 'Не',
        dontKnow: 'Не знам',
      },
      goalApproach: {
        title: 'Како желите да стигнете до циља?',
        onMyOwn: 'Самостално',
        withPartner: 'Са партнером',
        inGroup: 'У групи',
        notSureYet: 'Још не знам',
      },
      healthData: {
        button: 'Укључи синхронизацију',
        later: 'Касније',
        descriptionAndroid:
          'Повежите Health Connect и активност, кораци и сагореле калорије бележиће се сами — добићете тачне податке, лакше пратити исхрану и брже стићи до циља',
      },
      healthConditions: {
        title: 'Имате ли нешто од наведеног?',
        description: 'Ако имате, покажите план лекару пре него што почнете',
        depression: 'Депресија / анксиозност',
        highBloodPressure: 'Висок крвни притисак',
        highCholesterol: 'Висок холестерол',
        heartDesease: 'Болест срца',
        other: 'Друго',
        noneOfTheAbove: 'Ништа од наведеног',
      },
      diabetes: {
        title: 'Да ли вам је дијагностикован дијабетес?',
        type1: 'Тип 1',
        type2: 'Тип 2',
        preDiabetes: 'Предијабетес',
        no: 'Не',
      },
      weightLossMedication: {
        title: 'Да ли узимате лекове за мршављење?',
        description: 'На пример Оземпик, Вегови или сличне',
        yes: 'Да',
        no: 'Не',
        consideringIt: 'Размишљам о томе',
      },
      eatingDisorder: {
        title: 'Да ли тренутно имате дијагнозу поремећаја исхране?',
        description: 'На пример булимију, анорексију или слично',
        yes: 'Да',
        no: 'Не',
      },
      empathy: {
        title: 'Хвала што сте то поделили с нама',
        description:
          'План обликују ваше тело и ваш циљ; покажите га и лекару. Dovu ће вам помоћи да изградите здравије навике, оброк по оброк.',
      },
      camera: {
        note: 'Нека цео тањир стане у кадар',
      },
      logFirstMeal: {
        title: 'Направите први корак ка циљу!\n<green>Забележите први оброк!</green>',
        description: 'Сликајте оно што следеће будете јели. Dovu ће све израчунати.',
        addFirstMeal: 'Додај први оброк',
      },
      magicPhotoWaiting: {
        title: 'Само тренутак',
        settingThingsInMotion: 'Покрећемо ствари',
        adjustingThePlan: 'Прилагођавамо план',
        gettingDovuReadyForYou: 'Припремамо Dovu за вас',
      },
    },
    mini: {
      intro: {
        title: 'Добро дошли!\nСад да довршимо ваш план',
        description: 'Потребно нам је још неколико података да подесимо ваш профил',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Камера је сада тракер исхране',
        },
        longTerm: {
          title: 'Доста бројања.\nСликајте оброк.',
          description:
            'Без мерења, тражења и куцања — Dovu бележи калорије и макронутријенте са једне фотографије',
        },
        unhealthyHealthy: {
          title: '„Нездраво“ није увек више калорија',
          description:
            'Dovu показује шта је заиста у вашој храни — па и даље једете оно чега сте мислили да морате да се одрекнете',
        },
        weAreHere: {
          title: 'корисника истраје и после 6 месеци',
          footnote: 'Према анкети међу корисницима апликације Dovu, 2026.',
        },
      },
    },
    goalAndFocus: 'Циљ и фокус',
    bodyData: 'Подаци о телу',
    lifestyle: 'Начин живота',
    eatingHabits: 'Навике у исхрани',
  },
  gotIt: 'Разумем',
  custom: 'Прилагођена',
  barrierDifficulties: {
    question1: {
      title: 'Шта вам је најтеже у здравој исхрани?',
      foodCravings: 'Жеља за храном',
      lateNightSnacking: 'Ноћно грицкање',
      unhealthyHabits: 'Нездраве навике',
      test: 'Пробај',
    },
    question2: {
      title: 'Шта вам највише отежава да истрајете?',
      busySchedule: 'Пун распоред',
      tooManyRestrictions: 'Превише ограничења',
      lackOfSupport: 'Недостатак подршке',
    },
    question3: {
      title: 'Шта вам је највећи изазов?',
      lackOfTime: 'Немам довољно времена',
      cravings: 'Жеља за храном',
      stayingConsistent: 'Да истрајем',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Којих слаткиша вам је најтеже да се одрекнете?',
      sodaOrSweetDrinks: 'Газираних или слатких пића',
      junkFoodSnacks: 'Нездравих грицкалица',
      chocolateAndCandy: 'Чоколаде и бомбона',
    },
    question2: {
      title: 'Која навика највише личи на вашу?',
      saltySnackCravings: 'Жеља за сланим грицкалицама',
      lateNightSnacking: 'Ноћно грицкање',
      eatingWhenStressed: 'Једем кад сам под стресом',
    },
    question3: {
      title: 'Шта вам се најчешће догађа?',
      tendToOvereat: 'Често поједем више него што планирам',
      portionsGetTooBig: 'Порције су ми често веће него што треба',
      snackTooOften: 'Пречесто грицкам',
    },
    question4: {
      title: 'Колико често пијете алкохол?',
      alcoholOften: 'Често',
      alcoholSometimes: 'Понекад',
      alcoholRarelyOrNever: 'Ретко или никад',
    },
  },
  eatingOutChallenge: {
    title: 'Шта вам је најтеже кад једете ван куће?',
    fewHealthy: 'Мало здравих јела',
    nothingFine: 'Ништа, све је у реду',
    notKnowingCalories: 'Не знам колико има калорија',
    portionsTooBig: 'Порције су превелике',
  },
  calorieGuessing: {
    title: 'Колико лако погађате калорије у оброку?',
    haveNoIdea: 'Појма немам',
    easy: 'Лако',
    moreOrLess: 'Мање-више',
    hard: 'Тешко',
  },
  orderingStyle: {
    title: 'Како бирате кад наручујете храну?',
    balance: 'Да буде и укусно и здраво',
    healthiestOption: 'Бирам најздравије',
    goForTaste: 'Бирам по укусу',
    dependsOnMood: 'Зависи од расположења',
  },
  alcoholRegularity: {
    title: 'Колико често пијете алкохол?',
    moreThanOnce: 'Чешће од једном недељно',
    fewAMonth: 'Неколико пута месечно',
    fewAYear: 'Неколико пута годишње',
    doNotRemember: 'Не сећам се последњег пута',
  },
  alcoholAmount: {
    title: 'Кад пијете, колико је то обично?',
    oneDrink: 'Само једно пиће',
    twoToThree: 'Два или три',
    more: 'Више од тога',
    doNotDrink: 'Не пијем алкохол',
  },
  alcoholInsight: {
    title: 'Пиће се рачуна двапут',
    subtitle:
      'Алкохол додаје калорије и сам и кроз храну која иде уз њега. И једно и друго лако се превиди.',
    note: 'Извор: Kwok et al., British Journal of Nutrition (2019)',
  },
};
