export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Günaydın! 🌞',
    description: 'Kahveniz hâlâ sıcakken kahvaltınızı kaydedin. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Önceden planlayın! 📅',
    description:
      'Öğle yemeğinizi şimdiden düşünün. 🥪 Çantanızdaki bir atıştırmalık da işe yarar. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Yanınıza atıştırmalık alın! 🥜',
    description:
      'Kuruyemiş veya meyve, otomattan iyidir. Atıştırmalıklarınızı şimdi planlayın. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Önce fotoğraf, sonra ilk lokma! 📸',
    description: 'Yemeye başlamadan önce kahvaltınızın fotoğrafını çekin. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Yumurta mı, yulaf mı? 🥚',
    description: 'Hangisini seçerseniz seçin, kaydedin ve sizi ne kadar tok tuttuğuna bakın. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Kahvaltı, planla daha güzel',
    description: 'İlk lokmadan sonuncusuna, bugünün öğünlerini birlikte planlayalım. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Bu akşamın yemeği şimdi başlıyor',
    description: 'Çıkmadan önce dondurucudan çıkarın. 🧊 Bu akşam ne var?',
  },
  gpt_breakfast_8: {
    title: 'Yavaş bir başlangıç da olur. 🐢',
    description: 'Acıktığınızda yiyin ve yediğinizde kaydedin. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Merhaba, açlık! 👋',
    description: 'Önce kahvaltıyı kaydedelim, öğle yemeğini sonra düşünürüz. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Bugün canınız tatlı mı çekiyor? 🍦',
    description: 'Şimdiden planınıza ekleyin ve içiniz rahat, tadını çıkarın. 😋',
  },
  gpt_breakfast_11: {
    title: 'Kalkın ve kaydedin! 🌅',
    description: 'Kahvaltı birkaç dakika sürer. Kaydetmek birkaç saniye. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Sabah modu! 🤙',
    description: 'Seçemeyecek kadar acıkmadan öğünlerinize şimdi karar verin. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Yola çıkmadan enerji alın! 🚴‍♂️',
    description: 'İyi bir kahvaltı bütün sabah sizinle yol alır. Önce kaydedin. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Biraz renk katın! 🌈',
    description: 'Orman meyveleri, domates veya ıspanak her kahvaltıyı güzelleştirir. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Proteinle başlayın! 🍳',
    description: 'Kahvaltıda yumurta, yoğurt veya baklagil sizi daha uzun süre tok tutar. 💪',
  },
  gpt_breakfast_16: {
    title: 'Yoğun bir gün sizi bekliyor! 💼',
    description: 'Öğle yemeğinizi şimdi seçin ki gününüz sizin yerinize seçmesin. 📌',
  },
  gpt_breakfast_17: {
    title: 'Öğleden sonrayı alt edin! 🍫',
    description:
      'Atlanan öğün tatlı krizini çağırır. Sonrası için bir atıştırmalık planlayın. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Bu küçük numarayı deneyin! 🪄✨',
    description: 'Kahvaltınızı yemeden önce kaydedin. Minik ama kalıcı bir alışkanlık. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Önce su! 💧🥛',
    description: 'Bir bardak su için, kahvaltınızı yapın, sonra hızlıca kaydedin. ✅',
  },
  gpt_breakfast_20: {
    title: 'Nedeninizi hatırlayın.',
    description: 'Bugünün öğünlerini planlarken neden başladığınızı aklınızda tutun.',
  },
  gpt_track_calories_1: {
    title: 'Küçük kayıtlar, büyük resim! 🧩',
    description: 'Kaydettiğiniz her öğün, nasıl beslendiğinizi biraz daha gösterir. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Bunu başarırsınız! 💪',
    description: 'Bugünün öğünlerini kaydedin, hedefinize bir gün daha yaklaşın. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Adım adım, kalori kalori. 📊',
    description: 'Kilo hedeflerine böyle ulaşılır. Sıradaki öğününüzü kaydedin. 👣',
  },
  gpt_track_calories_4: {
    title: 'Bir öğünü mü kaçırdınız? 🤷',
    description: 'Hatırladığınız kadarıyla şimdi ekleyin. Kaba bir tahmin, boşluktan iyidir.',
  },
  gpt_track_calories_5: {
    title: 'Yürüyüşe çıkın! 🚶‍♀️',
    description: 'Sonra da kaydedin. Her hareket gününüzün bir parçasıdır. 👟',
  },
  gpt_track_calories_6: {
    title: 'Yağ da sayılır! 🫒',
    description: 'Tavadaki bir kaşık yağ toplamı artırır. Öğünle birlikte kaydedin. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Ritminizi koruyun! 🥁',
    description: 'Yemekten hemen sonra kaydedin, geriye yapacak iş kalmasın. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Kusursuz günler gerekmez! 🙂',
    description: 'Büyük bir akşam yemeği haftanızı bozmaz. Kaydedin ve devam edin.',
  },
  gpt_track_calories_9: {
    title: 'Yoğun günler için bir ipucu! ⚡️',
    description: 'Sık yediğiniz öğünleri saklayın ve tek dokunuşla yeniden kaydedin. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Ne kadar yol aldığınıza bakın! 🏔️',
    description: 'İstatistiklerinizi açın ve takip ettiğiniz tüm günleri görün. 📈',
  },
  gpt_track_calories_11: {
    title: 'Bu akşam dışarıda mı yiyorsunuz? 🍝',
    description: 'İlk lokmadan önce tabağın fotoğrafını çekin, sonra tadını çıkarın. 📸',
  },
  gpt_track_calories_12: {
    title: 'Günlüğünüze kimse not vermiyor. 🤝',
    description: 'En çok dürüst bir kayıt işinize yarar. Kurabiyeleri de ekleyin. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Aç mısınız? O zaman yiyin! 🍽️',
    description:
      'Yalnızca canınız sıkıldıysa kısa bir yürüyüş daha iyi gelir. Ne yerseniz kaydedin.',
  },
  gpt_track_calories_14: {
    title: 'Pedal çevirmeye devam! 🚴‍♂️',
    description: 'Seriniz, kayıt yaptığınız her gün büyür. 🔥',
  },
  gpt_track_calories_15: {
    title: 'İlhamınızı koruyun! 🌈',
    description: 'Hiç pişirmediğiniz bir sebzeyi deneyin ve ondan ne yaptığınızı kaydedin. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Esneklik, katılığı yener! 🤸‍♀️',
    description: 'Sevdiğiniz yiyeceklere yer bırakın. Böyle bir plana uyulur. 🍕',
  },
  gpt_track_calories_17: {
    title: 'İçecekleri de sayın! 🥤',
    description: 'Meyve suyu, latte, bira: unutması kolay, kaydetmesi hızlı. ☕',
  },
  gpt_track_calories_18: {
    title: 'Sizi neyin tok tuttuğunu keşfedin.',
    description: 'Kayıtlarınız biliyor. Son birkaç güne göz atın. 👀',
  },
  gpt_track_calories_19: {
    title: 'Sabır ve ilerleme! ⏳',
    description: 'Kilonuz iner çıkar. Önemli olan alışkanlıklarınızdır.',
  },
  gpt_track_calories_20: {
    title: 'Her şey kayıtlı mı? ✅',
    description: 'Son kaydınızdan beri yediklerinizi ekleyin, gününüz şimdilik tamam olsun.',
  },
  features_push_1: {
    title: 'Yemeğini kaydetme zamanı 🍽️',
    description: 'Yediğinin fotoğrafını çek - birkaç saniyede tamam.',
  },
  features_push_1_test_has_log: {
    title: 'İyi başlangıç 👌',
    description: 'İlk öğünün kaydedildi — sofraya oturunca sıradakini de kaydet.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Neredeyse bitti 💪',
    description: 'Bir öğün kaydetmeye başladın. Hadi tamamlayalım.',
  },
  features_push_1_test_not_started_log: {
    title: 'Sen hazır olduğunda',
    description: 'Planını başlatmak için tek bir öğün yeter.',
  },
  features_push_3_test_has_log: {
    title: 'Alışkanlığını sürdür',
    description: 'Dün kayıt yaptın. Bugüne de aynı şekilde, kahvaltıyla başla.',
  },
  features_push_3_test_no_logs: {
    title: 'Yeni gün, yeni başlangıç 🌱',
    description: 'Günün ilk öğününü kaydet — tek gereken bir fotoğraf.',
  },
  features_push_2: {
    title: 'Kilo planın hazır 🎯',
    description: 'Sana özel hazırlandı ve seni bekliyor - şimdi göz at.',
  },
  features_push_3: {
    title: 'Bugün de günlüğünde yer almalı 📝',
    description: 'Şimdiye kadar yediklerini kaydet, atıştırmalıklar dâhil.',
  },
  features_push_4: {
    title: 'Orucu merak mı ediyorsun? 🌙',
    description: 'İşin çoğunu gece yapar - sana uyup uymadığını görmek için dokun.',
  },
  features_push_5: {
    title: 'Tabağın = ilerlemen 🥗',
    description: 'Tabağındakini takip et - neyin işe yaradığını böyle anlarsın.',
  },
  features_push_6: {
    title: 'Akıllı beslenme 💡',
    description: 'Sana özel beslenme ipuçların hazır - okumak için dokun.',
  },
  features_push_7: {
    title: 'Sonuçları daha erken gör 📈',
    description: 'Kalorilerini takip et, neyi değiştireceğini erkenden öğren.',
  },
  features_push_8: {
    title: 'Tartıya çık ⚖️',
    description: 'Her gün tartıl, iniş çıkışlar bir eğilime dönüşsün.',
  },
  features_push_9: {
    title: 'Yorgun mu hissediyorsun? ⚡',
    description: 'Nedeni yemeklerin olabilir — kaydet ve öğren.',
  },
  features_push_10: {
    title: 'Bugün tek bir adım yeter 👣',
    description: 'Onu hedefine doğru at - hangisi olduğunu planın gösterir.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Yeni hafta, yeni tartı ⚖️',
      description: 'Bugün kilonu kaydet ve ilerlemeni takip et.',
    },
    friday: {
      title: 'Haftalık ilerlemeni gör 📊',
      description: 'Pazartesiyle karşılaştırmak için şimdi tartıl',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Tek fotoğrafla bir öğün kaydedin',
    description: 'Tabağınızın fotoğrafını çekin — kalorileri Dovu saysın',
  },
  easyTracking_push_1_unfinished: {
    title: 'Az kaldı 👍',
    description: 'Fotoğrafı çekin — hesabı Dovu yapsın',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Bugüne hazır mısınız?',
    description: 'Kahvaltınızın fotoğrafını çekin ve {{caloriesTotal}} kcal’lik planınızı görün',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Bir fotoğrafla başlayın 📷',
    description: 'Kahvaltınızın fotoğrafını çekin — kalorileri Dovu saysın',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Bugün {{caloriesLeft}} kcal kaldı',
    description: 'Öğle yemeğinizi ekleyin — tek fotoğraf yeter',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Bugünkü planınız: {{caloriesTotal}} kcal',
    description: 'Öğle yemeğinizin fotoğrafı iyi bir başlangıç',
  },
  easyTracking_push_4_active: {
    title: 'Böyle devam edin',
    description: 'Kahvaltınızın fotoğrafını çekin ve bugünkü {{caloriesTotal}} kcal’nizi görün',
  },
  easyTracking_push_4_lapsed: {
    title: 'Kaldığınız yerden devam edin',
    description: 'Bugünkü {{caloriesTotal}} kcal’nizi görmek için bir öğünün fotoğrafını çekin',
  },
  easyTracking_push_4_never_logged: {
    title: 'Tek bir fotoğraf yeter 📷',
    description: 'Yazmak yok, aramak yok — kalorileri Dovu saysın',
  },
  easyTracking_push_5_active: {
    title: 'Kahvaltı, tek fotoğraf',
    description:
      'Kaydetmek artık saniyeler sürüyor — fotoğrafını çekin ve {{caloriesTotal}} kcal’nizi görün',
  },
  weightLoss_push_1_not_logged: {
    title: 'Planınız bir öğünle başlar',
    description: '{{goalWeight}} hedefine doğru yola çıkmak için bir öğün kaydedin',
  },
  weightLoss_push_1_unfinished: {
    title: 'İlk adımınızın yarısı tamam',
    description: 'Planınızı başlatmak için öğününüzü kaydetmeyi tamamlayın',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Bir gün daha yakın',
    description: '{{goalWeight}} hedefi yolunda kalmak için bugünün öğünlerini kaydedin',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Bugün başlamak için iyi bir gün',
    description: '{{goalWeight}} hedefine ulaşmak için bugün kaydetmeye başlayın',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Yoldasınız',
    description: '{{goalWeight}} hedefine ilerlemeyi sürdürmek için öğle yemeğinizi kaydedin',
  },
  weightLoss_push_3_no_log_today: {
    title: '{{goalWeight}} hedefi yolunda kalın',
    description: 'Öğle yemeğinizi kaydedin ve gününüzün nasıl gittiğini görün',
  },
  weightLoss_push_4_active: {
    title: 'Emeğiniz birikiyor',
    description: '{{goalWeight}} hedefi yolunda kalmak için bugün kaydedin',
  },
  weightLoss_push_4_lapsed: {
    title: 'Kaçan bir gün yalnızca bir gündür',
    description: '{{goalWeight}} hedefine giden yola dönmek için bir öğün kaydedin',
  },
  weightLoss_push_4_never_logged: {
    title: 'Başlamak için bir öğün yeter',
    description: '{{goalWeight}} hedefine doğru ilk ilerlemeniz için onu kaydedin',
  },
  weightLoss_push_5_active: {
    title: 'Alışkanlığınız şekilleniyor',
    description: '{{goalWeight}} hedefine ulaşmak için kaydetmeye devam edin',
  },
  insights_push_1_not_logged: {
    title: 'İlk içgörünüz bir öğün uzağınızda',
    description: 'Kaydedin, Dovu nasıl beslendiğinizi öğrenmeye başlasın',
  },
  insights_push_1_unfinished: {
    title: 'İlk içgörünüz çok yakın',
    description: 'Kaydınızı tamamlayın, Dovu düzenleri aramaya başlasın',
  },
  insights_push_2_logged_yesterday: {
    title: 'Bir düzen şekilleniyor',
    description: 'Daha fazlasını görmek için bugünün öğünlerini kaydedin',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'İçgörüleriniz sizi bekliyor',
    description: 'Kahvaltınızı kaydedin, Dovu işe koyulsun',
  },
  insights_push_3_has_log_today: {
    title: 'Bugün {{caloriesLeft}} kcal kaldı',
    description: 'Resmi tamamlamak için öğle yemeğinizi kaydedin',
  },
  insights_push_3_no_log_today: {
    title: 'Bugün henüz boş bir sayfa',
    description: 'Öğle yemeğinizi kaydedin, Dovu ondan öğrensin',
  },
  insights_push_4_active: {
    title: 'İki günlük veri',
    description: 'Bugün de kaydedin, düzen daha da netleşsin',
  },
  insights_push_4_lapsed: {
    title: 'İçgörüleriniz beklemede',
    description: 'Yeniden başlatmak için bir öğün kaydedin',
  },
  insights_push_4_never_logged: {
    title: 'Gerçekte nasıl beslendiğinizi merak ediyor musunuz?',
    description: 'Bir öğün kaydedin, Dovu size anlatmaya başlasın',
  },
  insights_push_5_active: {
    title: '3 günlük düzeniniz hazır',
    description: 'Gelin, Dovu öğünlerinizde ne bulmuş görün',
  },
};
