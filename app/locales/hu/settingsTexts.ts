export const settingsTexts = {
  settings: {
    title: 'Beállítások',
    viewStatistics: 'Statisztika megtekintése',
    viewAll: 'Összes megtekintése',
    healthData: 'Egészségadatok',
    appSettings: 'App beállításai',
    beginAgain: {
      title: 'Újrakezdés',
      alert: {
        title: 'Újrakezdi?',
        description:
          'Ez törli a haladását és minden bejegyzését, és újraszámíthatja a kalóriacélját. Biztosan folytatja?',
        startFresh: 'Újrakezdés',
      },
    },
    stopFastingTracker: {
      title: 'Böjtkövető leállítása',
      alert: {
        title: 'Leállítja a böjtkövetőt?',
        description: 'Ez leállítja az aktív böjttervet. Bármikor újraindíthatja.',
        stopPlan: 'Terv leállítása',
      },
    },
    burnedCalories: {
      title: 'Elégetett kalóriák',
      description: 'Aktivitás beszámítása a napi célba',
    },
    metricSystem: {
      title: 'Metrikus rendszer',
      switch: {
        turnOff: 'Kapcsolja ki az angolszász mértékegységekhez',
        turnOn: 'Kapcsolja be a metrikus mértékegységekhez',
      },
    },
    language: 'Nyelv',
    speech: 'Beszéd',
    account: 'Fiók',
    signIn: 'Bejelentkezés',
    profile: 'Profil',
    signOut: 'Kijelentkezés',
    wantToSignOut: 'Kijelentkezel?',
    other: 'EGYÉB',
    rate: 'App értékelése',
    support: 'Kapcsolatfelvétel',
    termsConditions: 'Felhasználási feltételek',
    confidentiality: 'Adatvédelmi irányelvek',
    supportError: {
      title: 'Nincs beállítva levelezőprogram',
      openMail: 'Levelező megnyitása',
    },
    calorieGoal: {
      title: 'Kalóriacél',
      description:
        'Ha kézzel módosítja a kalóriacélját, az hatással lehet a fogyására és az egészségével kapcsolatos céljaira.',
      kcalDay: 'kcal / nap',
      save: 'Mentés',
      alert: {
        title: 'Túl alacsony cél',
        description:
          'Egészségügyi okokból a napi kalóriacél nőknél legalább 1500 kcal, férfiaknál legalább 1800 kcal. A folytatáshoz válasszon magasabb célt.',
        gotIt: 'Értem',
      },
      unsafe: 'A jelenlegi napi céljával többet fogyhat, mint amennyi jót tesz Önnek.',
      raise: 'Emelés erre: {{value}}',
      keep: 'Marad {{value}}',
    },
    fastingReminders: 'Böjtemlékeztetők',
    macrosView: {
      title: 'Makrónézet',
      description: 'Koppintson a kabalára, hogy lássa a makrói megoszlását',
    },
  },
  deleteAccount: {
    title: 'Fiók törlése',
    areYouSure: 'Biztosan törlöd a fiókodat?',
    intro: 'Ezzel az appban lévő összes adatod azonnal törlődik, és nem állítható helyre.',
    deviceTitle: 'Törlöd az összes adatot erről a készülékről?',
    accountStays: 'Ha van fiókod, az megmarad. Ha azt is törölnéd, előbb jelentkezz be.',
    signedOutTitle: 'Kijelentkeztettünk',
    signedOutDescription:
      'A fiókod nem törlődött, és itt még minden megvan. Jelentkezz be újra, és utána töröld.',
    errorTitle: 'Hiba történt a fiókod törlése közben.',
    errorOk: 'OK',
    errorSupport: 'Ügyfélszolgálat',
    description: 'A fotóid és a fiókod is törlődnek.',
  },
  catReview: 'Mit szólnál egy értékeléshez? Miau-miau…',
  tryNewLook: 'Próbálj ki új külsőt!',
  customizeYourTracking: 'Szabd magadra a követést',
  customizeYourTrackingFirstDescription:
    'A kacsának új barátai vannak! Köszönj a hódnak, a kapibarának, a pandának, a macskának és a földönkívülinek.',
  customizeYourTrackingDescriptionSecond2:
    'Koppints a „Paw” gombra, és válaszd ki a kedvenc külsőd — gyerünk!',
};
