export const settingsTexts = {
  settings: {
    title: 'Nustatymai',
    viewStatistics: 'Žiūrėti statistiką',
    viewAll: 'Žiūrėti viską',
    healthData: 'Sveikatos duomenys',
    appSettings: 'Programėlės nustatymai',
    beginAgain: {
      title: 'Pradėti iš naujo',
      alert: {
        title: 'Pradėti iš naujo?',
        description:
          'Bus ištrinta jūsų pažanga ir visi jūsų įrašai, o kalorijų tikslą galėsite apskaičiuoti iš naujo. Ar tikrai norite tęsti?',
        startFresh: 'Pradėti iš naujo',
      },
    },
    stopFastingTracker: {
      title: 'Sustabdyti pasninko sekimą',
      alert: {
        title: 'Sustabdyti pasninko sekimą?',
        description:
          'Aktyvus pasninko planas bus sustabdytas. Bet kada galėsite jį paleisti iš naujo.',
        stopPlan: 'Sustabdyti planą',
      },
    },
    burnedCalories: {
      title: 'Sudegintos kalorijos',
      description: 'Pridėti aktyvumą prie dienos tikslo',
    },
    metricSystem: {
      title: 'Metrinė sistema',
      switch: {
        turnOff: 'Išjunkite, kad naudotumėte imperinius vienetus',
        turnOn: 'Įjunkite, kad naudotumėte metrinius vienetus',
      },
    },
    language: 'Kalba',
    speech: 'Šnekamoji kalba',
    account: 'Paskyra',
    signIn: 'Prisijungti',
    profile: 'Profilis',
    signOut: 'Atsijungti',
    wantToSignOut: 'Norite atsijungti?',
    other: 'KITA',
    rate: 'Įvertinti programėlę',
    support: 'Susisiekti su palaikymu',
    termsConditions: 'Naudojimosi sąlygos',
    confidentiality: 'Privatumo politika',
    supportError: {
      title: 'Jūsų pašto programa nesukonfigūruota',
      openMail: 'Atidaryti paštą',
    },
    calorieGoal: {
      title: 'Kalorijų tikslas',
      description:
        'Keisdami kalorijų tikslą patys, turėkite omenyje, kad tai gali paveikti svorio metimą ar bendrus sveikatos tikslus.',
      kcalDay: 'kcal / d.',
      save: 'Išsaugoti',
      alert: {
        title: 'Tikslas per mažas',
        description:
          'Dėl sveikatos dienos kalorijų tikslas turi būti bent 1500 kcal moterims ir 1800 kcal vyrams. Norėdami tęsti, pasirinkite didesnį tikslą.',
        gotIt: 'Supratau',
      },
      unsafe: 'Su dabartiniu dienos tikslu galite numesti daugiau svorio, nei jums sveika.',
      raise: 'Padidinti iki {{value}}',
      keep: 'Palikti {{value}}',
    },
    fastingReminders: 'Pasninko priminimai',
    macrosView: {
      title: 'Makroelementų rodinys',
      description: 'Bakstelėkite talismaną, kad matytumėte makroelementus',
    },
  },
  deleteAccount: {
    title: 'Ištrinti paskyrą',
    areYouSure: 'Ar tikrai norite ištrinti savo paskyrą?',
    intro: 'Visi jūsų duomenys programėlėje bus ištrinti iš karto, ir atkurti jų nebus įmanoma.',
    deviceTitle: 'Ištrinti visus šio įrenginio duomenis?',
    accountStays: 'Jei turite paskyrą, ji liks. Norėdami ištrinti ir ją, pirma prisijunkite.',
    signedOutTitle: 'Jūsų seansas baigėsi',
    signedOutDescription:
      'Jūsų paskyra neištrinta, ir viskas tebėra čia. Prisijunkite iš naujo ir tada ją ištrinkite.',
    errorTitle: 'Trinant paskyrą įvyko klaida.',
    errorOk: 'Gerai',
    errorSupport: 'Pagalba',
    description: 'Taip pat bus ištrintos jūsų nuotraukos ir paskyra.',
  },
  catReview: 'Gal parašytumėte atsiliepimą? Miau-miau...',
  tryNewLook: 'Išbandykite naują išvaizdą!',
  customizeYourTracking: 'Pritaikykite sekimą sau',
  customizeYourTrackingFirstDescription:
    'Antytė turi naujų draugų! Pasisveikinkite su bebru, kapibara, panda, katinu ir ateiviu.',
  customizeYourTrackingDescriptionSecond2:
    'Bakstelėkite mygtuką „Letenėlė“ ir išsirinkite mėgstamą išvaizdą — pirmyn!',
};
