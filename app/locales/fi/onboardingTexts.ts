export const onboardingTexts = {
  onboarding: {
    next: 'Seuraava',
    skip: 'Ohita',
    pagesUpdated: {
      intro: {
        title: 'Dovu – ravintoseuranta',
        description: 'Ota ateriastasi kuva, niin ruoat, kalorit ja makrot kirjautuvat heti.',
        subDescription: 'Mitään ei tarvitse syöttää käsin!',
        thatGood: 'Hienoa!',
        alreadyHaveAccount: 'Onko sinulla jo tili?',
        signIn: 'Kirjaudu sisään',
      },
      gender: {
        title: 'Valitse sukupuolesi',
        description: 'Tämän tiedon avulla arvioimme kaloritarpeesi tarkemmin',
        male: 'Mies',
        female: 'Nainen',
        preferNotToAnswer: 'En halua vastata',
      },
      activityLevel: {
        title: 'Kuinka aktiivinen tavallinen päiväsi on?',
        description:
          'Tämä auttaa meitä arvioimaan, kuinka paljon kaloreita kehosi kuluttaa päivässä',
        sedentary: {
          title: 'Enimmäkseen istumista',
          description: 'Toimistotyötä, vähän liikettä',
        },
        lowActive: {
          title: 'Kevyttä liikkumista',
          description: 'Vähän kävelyä, asiointia, kotitöitä',
        },
        active: {
          title: 'Aktiivinen',
          description: 'Jaloillasi suurimman osan päivästä',
        },
        veryActive: {
          title: 'Erittäin aktiivinen',
          description: 'Fyysistä työtä tai kovaa treeniä joka päivä',
        },
      },
      before: {
        title: 'Oletko koskaan seurannut kaloreita?',
        tried: 'Olen kokeillut aiemmin',
        never: 'En koskaan',
        stillDoing: 'Seuraan nyt',
      },
      goal: {
        title: 'Mikä on päätavoitteesi?',
        loseWeight: 'Pudota painoa',
        maintainCurrentWeight: 'Pitää paino ennallaan',
        gainWeight: 'Nosta painoa',
      },
      motivation: {
        title: 'Mitä haluat parantaa?',
        lookBetter: 'Näyttää paremmalta',
        feelMoreConfident: 'Tuntea itseni varmemmaksi',
        improveOverallHealth: 'Parantaa terveyttäni',
        haveMoreEnergy: 'Saada lisää energiaa',
        reduceStress: 'Vähentää stressiä',
        supportMyImmuneHealth: 'Tukea vastustuskykyäni',
        improveFocusAndClarity: 'Parantaa keskittymistä ja ajatuksen selkeyttä',
        detoxAndReset: 'Puhdistautua ja aloittaa alusta',
        prepareForSpecialEvent: 'Valmistautua erityiseen tilaisuuteen',
      },
      weAreHere: {
        title: 'Olemme tukenasi!',
        soundsGreat: 'Kuulostaa hyvältä',
        description:
          'Jotkin päivät ovat helppoja, toiset eivät. Olemme mukanasi molempina, koko matkan tavoitteeseesi.',
      },
      longTerm: {
        title: 'Dovun vaikutus on pitkäkestoinen',
        subDescription:
          '80 % Dovu-käyttäjistä pitää edistyksensä vakaana vielä 6 kuukauden jälkeen',
      },
      birthday: {
        title: 'Minä vuonna olet syntynyt?',
        description: 'Ikäsi avulla muokkaamme paastosuunnitelmastasi juuri sinulle sopivan',
      },
      units: {
        title: 'Mitä yksiköitä käytät?',
        description: 'Valitsemaasi järjestelmää käytetään kaikissa sovelluksen mitoissa',
        metric: 'Metrinen (m, kg, ml)',
        imperial: 'Imperiaalinen (ft, lb, fl oz)',
      },
      height: {
        title: 'Mikä on pituutesi?',
        description: 'Arvio riittää mainiosti',
      },
      weight: {
        title: 'Mikä on painosi?',
        description: 'Arvio riittää mainiosti',
      },
      targetWeight: {
        title: 'Syötä tavoitepainosi',
        description: 'Näin edistymistä on helpompi seurata',
      },
      greatGoal: {
        titles: {
          loseWeight:
            '<highlight>{{value}}</highlight> vähemmän on realistinen tavoite — ja helpompaa kuin luulet',
          gainWeight:
            '<highlight>{{value}}</highlight> lisää on realistinen tavoite — ja helpompaa kuin luulet',
          maintainCurrentWeight:
            'Painon <highlight>{{value}}</highlight> säilyttäminen on helpompaa kuin luulet',
        },
        description:
          '92 % käyttäjistä kertoo, että edistyminen Dovun kanssa näkyy ja tulokset kestävät',
        imReadyToStart: 'Olen valmis aloittamaan',
      },
      workouts: {
        title: 'Kuinka usein treenaat?',
        description: 'Näin voimme laskea päivittäisen kaloritarpeesi tarkemmin',
        regularly: {
          title: 'Säännöllisesti',
          description: '3–5 kertaa viikossa tai enemmän',
        },
        sometimes: {
          title: 'Joskus',
          description: '1–2 kertaa viikossa',
        },
        rarelyOrNever: {
          title: 'Harvoin tai en koskaan',
          description: 'Harvemmin kuin kerran viikossa',
        },
      },
      speed: {
        titles: {
          default: 'Kuinka nopeasti haluat saavuttaa tavoitteesi?',
          maintainCurrentWeight: 'Painosi voi vaihdella luonnostaan',
        },
        sliderTitles: {
          loseWeight: 'Painonpudotuksen viikkovauhti',
          gainWeight: 'Painonnousun viikkovauhti',
        },
        slow: 'Hidas',
        recommended: 'Suositeltu',
        optimal: 'Optimaalinen',
        fast: 'Nopea',
        dangerous: 'Vaarallinen',
        notes: {
          loseWeight: '{{value}} viikossa on useimmille turvallinen ja kestävä pudotusvauhti',
          gainWeight:
            'Nopea painonnousu ({{value}}/viikko) voi nopeuttaa tuloksia, mutta se voi myös lisätä kehon rasvaa',
          maintainCurrentWeight:
            'Paino voi vaihdella viikon aikana {{value}}. Terveillä ihmisillä se on normaalia eikä tarkoita, että rasvan määrä kasvaisi tai vähenisi',
        },
      },
      addCalories: {
        title: 'Lisätäänkö kaloreita, kun liikut?',
        description: 'Näin et syö liian vähän aktiivisina päivinä',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Ohjauksen avulla ihmiset pudottavat enemmän painoa kuin yksin',
          gainWeight: 'Ohjauksen avulla ihmiset saavat enemmän painoa kuin yksin',
          maintainCurrentWeight:
            'Ohjauksen avulla painon pitäminen ennallaan on ihmisille kaksi kertaa helpompaa kuin yksin',
        },
        description:
          'Käyttäjämme kertovat, että sovellus auttoi heitä saavuttamaan painonpudotustavoitteensa pysyvästi.',
        note: 'Dovu auttaa sinua noudattamaan suunnitelmaa ja pysymään siinä',
        goingSoloDesc: 'Yksin',
        withDovuDesc: 'Dovun kanssa',
      },
      trackNutrition: {
        title: 'Kuinka säännöllinen haluat olla?',
        description: 'Lyhyetkin putket luovat vahvoja tapoja',
        days50: {
          title: '50 päivää putkeen',
          description: 'Huikeaa',
        },
        days30: {
          title: '30 päivää putkeen',
          description: 'Uskomatonta',
        },
        days14: {
          title: '14 päivää putkeen',
          descriptionUpd: 'Hienoa',
        },
        days7: {
          title: '7 päivää putkeen',
          description: 'Hyvä',
        },
      },
      habit: {
        title: 'Säännöllisyys luo tavan',
        description:
          'Valitse kirjaamiselle hetki ja pidä siitä kiinni joka päivä. Pian se tuntuu yhtä tavalliselta kuin hampaiden pesu.',
        gotIt: 'Selvä!',
      },
      trackMeals: {
        title: 'Miten aiot kirjata ateriasi?',
        everyMeal: {
          title: 'Jokaisen aterian',
          description: 'Myös välipalat ja juomat',
        },
        onlyMainMeals: {
          title: 'Vain pääateriat',
          description: 'Aamiainen, lounas ja päivällinen',
        },
        whenIRemember: {
          title: 'Silloin kun muistan',
          description: 'Muistutus tai pari auttaa',
        },
        occasionally: {
          title: 'Satunnaisesti',
          description: 'Vain välillä tilanteen tarkistamiseksi',
        },
      },
      ultimateChoice: {
        title: 'Yli <highlight>200 MILJOONAA</highlight> ruokakirjausta Dovu-tekoälyn taustalla',
        description:
          'Aitojen käyttäjien kirjausten ansiosta Dovu arvioi kalorit 92 %:n tarkkuudella',
      },
      badEatingHabits: {
        title: 'Mitä tapoja haluat parantaa?',
        iLoveChocolateAndCandy: 'Rakastan suklaata ja karkkia',
        sodaIsMyBestFriend: 'Limsa on paras ystäväni',
        iConsumeALotOfSaltyFood: 'Syön paljon suolaista ruokaa',
        imAMidnightSnacker: 'Napostelen öisin',
        junkFoodIsMyGuiltyPleasure: 'Roskaruoka on heikkouteni',
        iEatWheneverIFeelBad: 'Syön aina, kun on paha mieli',
        iTendToOvereat: 'Syön helposti liikaa',
        iWantsSayNoToADrink: 'En osaa kieltäytyä drinkistä',
        noneOfTheAbove: 'Ei mikään näistä',
      },
      dietType: {
        title: 'Mikä on ruokavaliosi?',
        description: 'Tämän avulla sovitamme suunnitelman sinulle',
        balanced: {
          title: 'Tasapainoinen',
          description: 'Nautin monipuolisesti',
        },
        lowCarb: {
          title: 'Vähähiilihydraattinen',
          description: 'Vähemmän leipää, pastaa ja sokeria',
        },
        keto: {
          title: 'Keto',
          description: 'Tuskin lainkaan hiilihydraatteja, runsaasti rasvaa',
        },
        highProtein: {
          title: 'Runsasproteiininen',
          description: 'Enemmän lihaa, kalaa, munia ja papuja',
        },
        lowFat: {
          title: 'Vähärasvainen',
          description: 'Kevyitä ruokia, vähän öljyä ja voita',
        },
        vegetarian: {
          title: 'Kasvissyöjä',
          description: 'Ei lihaa eikä kalaa',
        },
        balancedDescription: 'Helppo noudattaa kotona ja ravintolassa',
        lowCarbDescription: 'Tasaista energiaa, vähemmän makeaa ja tärkkelystä',
        ketoDescription: 'Tiukka suunnitelma niille, jotka eivät kaipaa leipää',
        highProteinDescription: 'Pitää kylläisenä pidempään ja tukee lihaksia',
        lowFatDescription: 'Kevyempiä aterioita, isompia annoksia',
      },
      dietaryRestriction: {
        title: 'Onko sinulla ruokavaliorajoituksia, joista meidän pitäisi tietää?',
        lactoseFree: 'Laktoositon',
        sugarFree: 'Sokeriton',
        glutenFree: 'Gluteeniton',
        nutFree: 'Ei pähkinöitä eikä maapähkinöitä',
        none: 'Ei',
      },
      clock: {
        title: 'Se, miten syömme, on yhtä tärkeää kuin se, milloin syömme',
        description: 'Kun syöt säännöllisesti, tulet pöytään nälkäisenä mutta et nälkiintyneenä.',
        gotIt: 'Selvä!',
      },
      countMeals: {
        title: 'Kuinka monta ateriaa syöt päivässä?',
      },
      fasting: {
        title: 'Oletko kokeillut ajoittaista paastoa?',
        yeahIMDoingItNow: 'Joo, teen sitä nyt',
        yeahTriedItButNotAnymore: 'Kokeilin, mutta lopetin',
        noButSoundsCool: 'En, mutta kuulostaa hyvältä',
        nopeNoIdeaWhatThatIs: 'En, ei mitään käsitystä, mitä se on',
        nopeAndIMNotInterested: 'En, eikä se kiinnosta',
      },
      mealRouting: {
        title: 'Milloin syöt yleensä päivän ensimmäisen ja viimeisen aterian?',
        firstMeal: 'Ensimmäinen ateria',
        lastMeal: 'Viimeinen ateria',
      },
      where: {
        title: 'Syötkö ulkona?',
        onlyAtHome: 'Vain kotona',
        sometimes: 'Joskus',
        often: 'Usein',
      },
      notification: {
        title: 'Saavuta tavoitteesi nopeammin ja helpommin 🚀',
        allowNotifications: 'Salli ilmoitukset',
        description:
          'Pieni tönäisy ruoka-aikaan riittää, jotta kirjaaminen jatkuu. Ota muistutukset käyttöön, niin lähetämme sellaisen.',
      },
      magic: {
        title: 'Räätälöidään ohjelmaasi',
        customizingHealthPlan: 'Räätälöidään terveyssuunnitelmaa',
        applyingBmrFormula: 'Sovelletaan BMR-kaavaa',
        estimatingYourMetabolicAge: 'Arvioidaan metabolista ikääsi',
        finalizingResults: 'Viimeistellään tuloksia',
      },
      personalPlan: {
        title: 'Onnittelut!',
        description: 'Henkilökohtainen terveyssuunnitelmasi on valmis!',
        youCanReach: 'Voit saavuttaa',
        reachDate: '{{value}} {{date}} mennessä!',
        kcalDay: 'kcal / päivä',
        carbsPercent: 'Hiilihydraatit ({{value}}%)',
        proteinPercent: 'Proteiini ({{value}}%)',
        fatPercent: 'Rasva ({{value}}%)',
        youCanEditThisAnytime: 'Voit muokata tätä milloin tahansa',
        howToReachYourGoals: 'Näin saavutat tavoitteesi',
        howToKeepYourWeight: 'Näin pidät painosi ennallaan',
        youSeePositiveEffects: 'Huomaat pian myönteisiä vaikutuksia terveydessäsi',
        letsGetStarted: 'Aloitetaan!',
        trackYourFood: 'Kirjaa ruokasi — tee siitä tapa',
        followYourDailyCalorieRecommendation: 'Noudata päivittäistä kalorisuositustasi',
        balanceYourCarbs: 'Tasapainota hiilihydraatit, proteiini ja rasva',
        reducedRiskOfDiabetes:
          'Hyvä ruokavalio ja liikunta voivat pienentää tyypin 2 diabeteksen riskiä',
      },
      cheatMeal: {
        title: 'Haluatko syödä viikonloppuisin vähän enemmän?',
        description:
          'Joskus herkutteluateria viikonloppuna auttaa pysymään tavoitteissa. Se on kuitenkin vain ehdotus <bold>— sinun suunnitelmasi, sinun sääntösi!</bold>',
        saturdaysSundays: 'Kyllä, lauantaisin ja sunnuntaisin',
        fridaysSaturdaysSundays: 'Kyllä, perjantaisin, lauantaisin ja sunnuntaisin',
        fridaysSaturdays: 'Kyllä, perjantaisin ja lauantaisin',
        noIdRatherNot: 'En, mieluummin en',
        notSureMaybe: 'En ole varma, ehkä',
      },
      weekdays: {
        title: 'Ei hätää – autamme sinua pysymään suunnassa!',
        description:
          'Viikonloppuisin kaloritavoitteesi on korkeampi, jos suunnitelmasi sallii sen, joten nauti vapaa-ajastasi! Laihtuminen kestää silloin kauemmin.',
        keepingDescription:
          'Jos suunnitelmasi sallii sen, kaloritavoitteesi on viikonloppuisin korkeampi ja muina päivinä hieman matalampi. Nauti vapaa-ajastasi!',
        gainingDescription:
          'Viikonloppuisin kaloritavoitteesi on korkeampi, joten nauti vapaa-ajastasi!',
        cool: 'Siistiä',
        weekendCalorieGoals: 'Viikonlopun kaloritavoitteet',
      },
      review: {
        title: 'Antaisitko meille arvostelun?',
        appRatingBadge: {
          title: 'Kokonaisarvio kaupassa',
          description: '100k+ arvostelua',
        },
        subtitle: 'Dovu on tehty kaltaisillesi ihmisille',
        description: 'Yli 3 000 000+ käyttäjän luottama',
        textOne:
          'Ennen luovutin ruokapäiväkirjan kanssa kolmessa päivässä. Nyt otan kuvan 📸 ja lounas on kirjattu! Ei vaakaa, ei etsimistä. Olen koukussa!',
        textTwo:
          'Dovun kuvakirjaus selviää jopa mummoni muhennoksesta! Korjaan silloin tällöin jonkin ainesosan, ja siinä se. Nyt sitä käyttää koko perheeni.',
        textThree:
          'Otan lautasesta kuvan ennen ensimmäistä suupalaa – siinä koko rutiini! Siihen menee pari sekuntia. Vihdoinkin tiedän, mitä syön.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Kuinka usein söit viime viikolla runsaskuituista ruokaa?',
        everyDay: 'Joka päivä',
        aFewTimes: 'Muutaman kerran',
        rarely: 'Harvoin',
        hardToRemember: 'Vaikea muistaa',
      },
      energyDipsFrequency: {
        title: 'Iskeekö väsymys sinuun usein kesken päivän?',
        daily: 'Päivittäin',
        fewTimesWeek: 'Muutaman kerran viikossa',
        rarely: 'Harvoin',
        notSure: 'En ole varma',
      },
      wakeRested: {
        title: 'Heräätkö levänneenä?',
        almostAlways: 'Lähes aina',
        often: 'Usein',
        sometimes: 'Joskus',
        rarely: 'Harvoin',
        never: 'En koskaan',
      },
      dietAffectsSleep: {
        title: 'Vaikuttaako ruokavaliosi uneesi?',
        yes: 'Kyllä',
        sometimes: 'Joskus',
        no: 'Ei',
        dontKnow: 'En tiedä',
      },
      goalApproach: {
        title: 'Miten haluaisit saavuttaa tavoitteesi?',
        onMyOwn: 'Yksin',
        withPartner: 'Kumppanin kanssa',
        inGroup: 'Ryhmässä',
        notSureYet: 'En tiedä vielä',
      },
      healthData: {
        button: 'Ota synkronointi käyttöön',
        later: 'Myöhemmin',
        descriptionAndroid:
          'Yhdistä Health Connect, niin aktiivisuutesi, askeleesi ja poltetut kalorit kirjautuvat automaattisesti — saat tarkat tiedot, hallitset ruokavaliotasi paremmin ja saavutat tavoitteesi nopeammin',
      },
      healthConditions: {
        title: 'Onko sinulla jokin seuraavista?',
        description: 'Jos on, näytä suunnitelmasi lääkärillesi ennen kuin aloitat',
        depression: 'Masennus / ahdistus',
        highBloodPressure: 'Korkea verenpaine',
        highCholesterol: 'Korkea kolesteroli',
        heartDesease: 'Sydänsairaus',
        other: 'Muu',
        noneOfTheAbove: 'Ei mikään näistä',
      },
      diabetes: {
        title: 'Onko sinulla todettu diabetes?',
        type1: 'Tyyppi 1',
        type2: 'Tyyppi 2',
        preDiabetes: 'Esidiabetes',
        no: 'Ei',
      },
      weightLossMedication: {
        title: 'Käytätkö laihdutuslääkettä?',
        description: 'Esimerkiksi Ozempicia, Wegovya tai vastaavaa',
        yes: 'Kyllä',
        no: 'En',
        consideringIt: 'Harkitsen sitä',
      },
      eatingDisorder: {
        title: 'Onko sinulla tällä hetkellä diagnosoitu syömishäiriö?',
        description: 'Esimerkiksi bulimia, anoreksia tai vastaava',
        yes: 'Kyllä',
        no: 'Ei',
      },
      empathy: {
        title: 'Kiitos, että kerroit',
        description:
          'Kehosi ja tavoitteesi muovaavat suunnitelmasi; näytä se myös lääkärillesi. Dovu auttaa sinua luomaan terveellisempiä tapoja, ateria kerrallaan.',
      },
      camera: {
        note: 'Sovita koko lautanen kuvaan',
      },
      logFirstMeal: {
        title: 'Pane tavoitteesi liikkeelle!\n<green>Kirjaa ensimmäinen ateriasi!</green>',
        description: 'Ota kuva siitä, mitä syöt seuraavaksi. Dovu hoitaa laskemisen.',
        addFirstMeal: 'Lisää ensimmäinen ateria',
      },
      magicPhotoWaiting: {
        title: 'Hetkinen vain',
        settingThingsInMotion: 'Pannaan asiat liikkeelle',
        adjustingThePlan: 'Säädetään suunnitelmaa',
        gettingDovuReadyForYou: 'Valmistellaan Dovua sinulle',
      },
    },
    mini: {
      intro: {
        title: 'Olet mukana!\nViimeistellään nyt suunnitelmasi',
        description: 'Tarvitsemme vielä muutaman tiedon profiiliasi varten',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Kamerasi on nyt ravintopäiväkirja',
        },
        longTerm: {
          title: 'Unohda käsin laskeminen.\nOta vain kuva ateriastasi.',
          description:
            'Ei enää punnitsemista, etsimistä tai näppäilyä — Dovu kirjaa kalorit ja makrot yhdestä kuvasta',
        },
        unhealthyHealthy: {
          title: '“Epäterveellinen” ei aina tarkoita enempää kaloreita',
          description:
            'Dovu näyttää, mitä ruoassasi todella on — joten voit syödä sitäkin, mistä luulit joutuvasi luopumaan',
        },
        weAreHere: {
          title: 'Dovu-käyttäjistä on yhä oikealla tiellä kuuden kuukauden jälkeen',
          footnote: 'Perustuu Dovu-käyttäjille tehtyyn kyselyyn, 2026',
        },
      },
    },
    goalAndFocus: 'Tavoite ja painopiste',
    bodyData: 'Kehotiedot',
    lifestyle: 'Elämäntapa',
    eatingHabits: 'Ruokailutottumukset',
  },
  gotIt: 'Selvä',
  custom: 'Mukautettu',
  barrierDifficulties: {
    question1: {
      title: 'Mikä terveellisessä syömisessä on sinulle haastavinta?',
      foodCravings: 'Ruokahimot',
      lateNightSnacking: 'Napostelu myöhään illalla',
      unhealthyHabits: 'Epäterveelliset tavat',
      test: 'Kokeile',
    },
    question2: {
      title: 'Mikä vaikeuttaa rutiinissa pysymistä eniten?',
      busySchedule: 'Kiireinen aikataulu',
      tooManyRestrictions: 'Liikaa rajoituksia',
      lackOfSupport: 'Tuen puute',
    },
    question3: {
      title: 'Mikä on suurin haasteesi?',
      lackOfTime: 'Ajan puute',
      cravings: 'Mieliteot',
      stayingConsistent: 'Rutiinissa pysyminen',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Mitä herkkuja sinun on vaikeinta vähentää?',
      sodaOrSweetDrinks: 'Limsa tai sokeriset juomat',
      junkFoodSnacks: 'Epäterveelliset välipalat',
      chocolateAndCandy: 'Suklaa ja karkit',
    },
    question2: {
      title: 'Mikä tapa kuulostaa eniten sinulta?',
      saltySnackCravings: 'Suolaisten naposteltavien himo',
      lateNightSnacking: 'Napostelu myöhään illalla',
      eatingWhenStressed: 'Syöminen stressaantuneena',
    },
    question3: {
      title: 'Mitä sinulle käy useimmin?',
      tendToOvereat: 'Syön usein enemmän kuin aion',
      portionsGetTooBig: 'Annoskoot ovat usein suurempia kuin tarvitsen',
      snackTooOften: 'Syön välipaloja liian usein',
    },
    question4: {
      title: 'Kuinka usein juot alkoholia?',
      alcoholOften: 'Usein',
      alcoholSometimes: 'Joskus',
      alcoholRarelyOrNever: 'Harvoin tai en koskaan',
    },
  },
  eatingOutChallenge: {
    title: 'Mikä ulkona syömisessä on vaikeinta?',
    fewHealthy: 'Vähän terveellisiä vaihtoehtoja',
    nothingFine: 'Ei mikään, se sujuu hyvin',
    notKnowingCalories: 'Kalorimäärät eivät ole tiedossa',
    portionsTooBig: 'Annokset ovat liian suuria',
  },
  calorieGuessing: {
    title: 'Kuinka helppoa sinun on arvata aterian kalorit?',
    haveNoIdea: 'Ei aavistustakaan',
    easy: 'Helppoa',
    moreOrLess: 'Vaihtelevasti',
    hard: 'Vaikeaa',
  },
  orderingStyle: {
    title: 'Kun tilaat ruokaa, miten valitset?',
    balance: 'Otan huomioon maun ja terveellisyyden',
    healthiestOption: 'Valitsen terveellisimmän vaihtoehdon',
    goForTaste: 'Maku ratkaisee',
    dependsOnMood: 'Riippuu fiiliksestä',
  },
  alcoholRegularity: {
    title: 'Kuinka usein juot alkoholia?',
    moreThanOnce: 'Useammin kuin kerran viikossa',
    fewAMonth: 'Muutaman kerran kuussa',
    fewAYear: 'Muutaman kerran vuodessa',
    doNotRemember: 'En muista viime kertaa',
  },
  alcoholAmount: {
    title: 'Kun juot, kuinka paljon yleensä?',
    oneDrink: 'Vain yksi annos',
    twoToThree: 'Kaksi tai kolme',
    more: 'Enemmän',
    doNotDrink: 'En juo alkoholia',
  },
  alcoholInsight: {
    title: 'Juomat lasketaan kahdesti',
    subtitle:
      'Alkoholi tuo kaloreita sekä itsessään että sen kanssa syödyssä ruoassa. Kumpikin jää helposti huomaamatta.',
    note: 'Lähde: Kwok ym., British Journal of Nutrition (2019)',
  },
};
