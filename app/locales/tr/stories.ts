export const stories = {
  1: {
    title: 'Şeker Gerçekten Zararlı mı?',
    slides: {
      1: {
        title: 'Şeker Zehir Değildir',
        textOne:
          'Vücudunuz basit bir şeker olan glikozla çalışır. Onu meyveden, ekmekten, pirinçten ve sütten de elde eder, şekerlemeden de.',
        textTwo:
          'Önemli olan ne kadar yediğiniz, ne sıklıkla yediğiniz ve yanında ne olduğudur. Kahvenizdeki bir kaşık şeker güzel bir günü bozmaz.',
      },
      2: {
        title: 'Doğal mı, Eklenmiş mi?',
        text: 'Elmadaki şeker su ve lifle birlikte gelir; bu yüzden kana yavaş karışır ve sizi doyurur. Gazozdaki şekerin yanında ise pek bir şey yoktur: birkaç elmanın şekerini bir dakikada içebilir ve yine aç kalabilirsiniz. Doktorların meyveden değil de eklenmiş şekerden endişe etmesinin nedeni budur.',
      },
      3: {
        title: 'Nerede Saklanır?',
        textOne:
          'Ketçap, aromalı yoğurt, granola, salata sosu ve soğuk çay çoğu zaman tadından belli olandan daha şekerlidir.',
        textTwo:
          'Malzeme listesini okuyun. Şurup, bal, meyve suyu konsantresi ve “oz” ile biten sözcüklerin çoğu şekerdir. Bunlardan biri listenin başındaysa elinizde bir tatlı tutuyorsunuz demektir.',
      },
      4: {
        title: 'Neden Daha Fazlasını İstersiniz?',
        textOne:
          'Tatlı yiyecek hızlı enerjidir ve beyniniz onu bulduğunuz için sizi ödüllendirir. Tatlı, olgun meyve demekken bu işe yarıyordu. Otomatın yanında o kadar da yaramıyor.',
        textTwo:
          'Tatlı isteği en çok yorgun veya stresli olduğunuzda ya da öğün atladığınızda güçlenir. Uyku ve doğru düzgün bir öğle yemeği, iradeden daha çok işe yarar.',
      },
      5: {
        title: 'Tatlı Bir Denge',
        textOne:
          'Tatlınızı tek başına değil, yemekten sonra yiyin. Daha azıyla yetinirsiniz ve kan şekeriniz daha yavaş yükselir.',
        textTwo:
          'Küçük adımlarla azaltın: kahvenize her hafta biraz daha az. Damak tadınız uyum sağlar ve bir gün eski miktar size fazlasıyla tatlı gelir.',
      },
    },
  },
  2: {
    title: 'Oruç: Efsaneler ve Gerçekler',
    slides: {
      1: {
        title: 'Efsane: Açlıktan Bitersiniz',
        textOne:
          'Gece boyunca yemeden durmak, vücudunuzun her gün yaptığı bir şeydir. Öğünlerinizden tam da bunun için enerji ayırır.',
        textTwo:
          'Açlık dalgalar hâlinde gelir ve çoğu zaman kendiliğinden geçer. Su, çay veya sade kahve size yardımcı olur. Başınız dönerse veya kendinizi iyi hissetmezseniz orucu bırakın ve yiyin.',
      },
      2: {
        title: 'Efsane: Kaslar Erir',
        textOne:
          'On altı saatlik bir oruç size kaslarınızı kaybettirmez. Vücudunuz önce şeker ve yağ depolarına yönelir.',
        textTwo:
          'Kas, haftalarca çok az yiyip neredeyse hiç hareket etmediğinizde gider. Yediğiniz saatlerde yeterince protein alın; kaldırmaya, taşımaya ve merdiven çıkmaya devam edin.',
      },
      3: {
        title: 'Efsane: Ne İsterseniz Yiyin',
        textOne:
          'Oruç öğünlerinizin saatini belirler, içinde ne olduğunu değil. Sekiz saat, bütün bir güne yetecek cipsi yemek için fazlasıyla uzundur.',
        textTwo:
          'Oruç kilo vermeye yardım ettiğinde bunun nedeni, insanların daha kısa sürede daha az yemesidir. Sebze, protein ve tam tahıl bunu kolaylaştırır.',
      },
      4: {
        title: 'Efsane: Uzun Olan İyidir',
        text: 'Tekrarlayabileceğiniz bir oruç, gözünüzde büyüyen kahramanca bir oruçtan daha değerlidir. Birçok kişi, yarısı uykuda geçen on iki ile on altı saatle kendini iyi hisseder. Çok uzun oruçlar sizi güçsüz bırakabilir ve buzdolabına bir baskınla bitebilir. Bunları yalnızca doktorunuz onaylarsa deneyin.',
      },
      5: {
        title: 'Gerçek: Herkese Uygun Değil',
        textOne:
          'Oruç; çocuklara ve ergenlere, hamilelere, emzirenlere ve yeme bozukluğu yaşamış kişilere uygun değildir.',
        textTwo:
          'Diyabetiniz varsa veya yemekle birlikte ilaç alıyorsanız önce doktorunuza danışın. Oruç size göre değilse düzenli öğünler de sizi hedefinize aynı şekilde ulaştırır.',
      },
    },
  },
  3: {
    title: 'Neden Sevdiğiniz Kişilerle Yemeli?',
    slides: {
      1: {
        title: 'Yemekten Fazlası',
        textOne:
          'Birlikte yenen yemek bir mola, bir sohbet ve oturmak için bir nedendir. Tabakta ne olduğu neredeyse ikinci planda kalır.',
        textTwo:
          'Ziyafet gerekmez. Sevdiğiniz biriyle çorba ve ekmek güzel bir akşam yapar ve peçetelerin uyumlu olup olmadığını kimse hatırlamaz.',
      },
      2: {
        title: 'Yavaşlarsınız',
        text: 'Aynı anda hem konuşup hem yemeği silip süpürmek zordur. İki hikâye arasında çatalınız dinlenir ve mideniz, beyninize doyduğunu söylemek için zaman bulur. Bu biraz sürer; ekran karşısında tek başına yenen tabak ise çoğu zaman ondan önce boşalır.',
      },
      3: {
        title: 'Daha İyi Pişirirsiniz',
        textOne:
          'Çok az kişi yalnızca kendisi için bir tepsi sebze pişirir. İki veya dört kişi olunca bu birden anlam kazanır.',
        textTwo:
          'İşi de paylaşın. Biri doğrar, biri karıştırır, biri sofrayı kurar. Birbirinizin püf noktalarını öğrenirsiniz; belki yarının öğle yemeğine de bir şeyler kalır.',
      },
      4: {
        title: 'Çocuklar İzliyor',
        textOne:
          'Çocuklar yemeyi başkalarına bakarak öğrenir. Brokoliyi keyifle yiyen bir anne baba, bu konudaki her konuşmadan daha ikna edicidir.',
        textTwo:
          'Bırakın kendileri alsınlar ve ne kadar istediklerine karar versinler. Yeni yiyecekler çoğu zaman birçok deneme ister; bu yüzden hiç baskı yapmadan sunmaya devam edin.',
      },
      5: {
        title: 'Telefonlar Davetli Değil',
        text: 'Telefonları başka bir odaya koyun veya en azından ters çevirin. Birkaç dakika tuhaf gelir, sonra sohbet başlar. Öğününüzü kaydetmek istiyorsanız fotoğrafı sofraya oturmadan çekin. İçindeki diğer her şey, tabaklar boşalana kadar bekleyebilir.',
      },
      6: {
        title: 'Tek Öğünle Başlayın',
        textOne:
          'Günleriniz birbirine uymuyorsa haftada bir sabit öğün seçin. Pazar kahvaltısı da akşam yemeği kadar değerlidir.',
        textTwo:
          'Yalnız mı yaşıyorsunuz? Bir komşunuzu davet edin, öğle yemeğini bir iş arkadaşınızla yiyin veya ikiniz de yemek yaparken bir dostunuzu arayın. Birlikte olmak da alışveriş gibi bir planlama işidir.',
      },
    },
  },
  4: {
    title: 'Akıllı Bir Atıştırmalık Nasıl Seçilir?',
    slides: {
      1: {
        title: 'Aç mısınız?',
        textOne:
          'Dolabı açmadan önce kendinize şu anda sade bir elma yiyip yemeyeceğinizi sorun. Yanıt evetse açsınız.',
        textTwo:
          'Yalnızca kurabiye işe yarayacaksa yorgun, canı sıkkın veya susamış olabilirsiniz. Bir bardak su için, birkaç dakika temiz hava alın, sonra nasıl hissettiğinize bakın.',
      },
      2: {
        title: 'İkili Düşünün',
        textOne:
          'İyi bir atıştırmalığın iki parçası vardır: lifli bir şey ve protein veya yağ içeren bir şey. Birlikte sizi akşam yemeğine kadar idare ederler.',
        textTwo:
          'Elma ile yer fıstığı ezmesini, havuç ile humusu, orman meyveleri ile yoğurdu veya kraker ile peyniri deneyin. Her biri yaklaşık bir dakikada hazır olur.',
      },
      3: {
        title: 'Porsiyona Dikkat',
        textOne:
          'Kuruyemiş harika bir besindir ve fazla kaçırması çok kolaydır. Küçük bir avuç atıştırmalıktır, yarım paket ise bir öğün.',
        textTwo:
          'Porsiyonunuzu bir kâseye koyun ve paketi kaldırın. Paketten yemekten daha çok keyif alırsınız, çünkü yediğinizi fark edersiniz.',
      },
      4: {
        title: 'Aldanmayın',
        textOne:
          'Birçok bar, smoothie ve sebze cipsi sağlıklı görünür ama şekerlemeye yakındır. Paketin önü reklamdır.',
        textTwo:
          'Paketi çevirin. Mutfakta bulabileceğiniz malzemelerden oluşan kısa bir liste iyiye işarettir. Lif ve proteinin şekerden fazla olması da öyle.',
      },
      5: {
        title: 'El Altında Bulundurun',
        textOne:
          'Önce gördüğümüzü yeriz. Meyveyi masaya, doğranmış sebzeleri buzdolabının ön tarafına koyun. Kurabiyeler en üst rafta yaşayabilir.',
        textTwo:
          'Uzun günler için yanınızda kuruyemiş, muz veya haşlanmış yumurta gibi bir şey taşıyın. Pastaneden ucuzdur ve iyi seçimi çoktan yapmış olursunuz.',
      },
    },
  },
  5: {
    title: 'Orucu Açmanın Yumuşak Yolu',
    slides: {
      1: {
        title: 'Acele Etmeyin',
        textOne:
          'Yemeksiz geçen uzun saatlerden sonra mideniz sakin bir başlangıç ister. Bir bardak su ve küçük bir porsiyonla başlayın.',
        textTwo:
          'Yavaş yiyin ve daha fazlasını almadan önce birkaç dakika bekleyin. Aç gözlerinizin sandığından çok daha azına ihtiyacınız olduğunu görebilirsiniz.',
      },
      2: {
        title: 'İyi İlk Lokmalar',
        text: 'Yumuşak ve sade bir şey seçin: meyveli yoğurt, çırpılmış yumurta, yulaf lapası, sebze çorbası veya birkaç kuruyemişle bir muz. Sindirimi kolaydır ve yanında biraz protein veya lif getirir. Asıl öğün, iştahınız yatışınca bir saat sonra gelebilir.',
      },
      3: {
        title: 'Neler Bekleyebilir?',
        textOne:
          'Kızartmalar, acı baharatlar ve büyük bir yığın çiğ sebze, mideniz boşken kramp yapabilir.',
        textTwo:
          'Tatlılar ve meyve suyu kan şekerinizi hızla yükseltip yeniden düşürür ve kısa sürede tekrar acıkırsınız. Alkol de daha sert çarpar; sonraya bırakın veya hiç almayın.',
      },
      4: {
        title: 'Önceden Planlayın',
        text: 'Ne yiyeceğinize karar vermek için en kötü an, yemeye izniniz olan andır. İlk öğününüzü hâlâ rahatken hazırlayın: akşamdan yulaf ıslatın, birkaç yumurta haşlayın veya çorbayı porsiyon porsiyon dondurun. O zaman orucunuzun sonu acil bir durum değil, bir keyif olur.',
      },
      5: {
        title: 'Sonraki Öğünler',
        textOne:
          'Kaçırdığınız saatleri telafi etmeniz gerekmez. Rahatça doyana kadar normal öğünler yiyin.',
        textTwo:
          'Tabağınızın yarısını sebzeyle doldurun; protein, tam tahıl ve biraz yağ ekleyin. Daha iyi uyur ve bir sonraki oruca daha kolay başlarsınız.',
      },
    },
  },
  6: {
    title: 'İyi Beslenin, Kendinize Güvenin',
    slides: {
      1: {
        title: 'Yemek Sınav Değildir',
        textOne:
          'Salata yediğiniz için iyi, patates kızartması yediğiniz için kötü değilsiniz. Yemeğin sizin hakkınızda bir fikri yoktur.',
        textTwo:
          'Suçluluğu bırakanlar çoğu zaman iyi beslenmeyi daha kolay bulur. Ne isyan edilecek ne de telafi edilecek bir şey kalır.',
      },
      2: {
        title: 'Yemek Moralinizi Nasıl Yükseltir?',
        textOne:
          'Beyninizin sürekli enerjiye ihtiyacı vardır. Düzenli öğünler sizi akşam yemeğinden önceki o titrek, gergin saatten korur.',
        textTwo:
          'Balık, kuruyemiş, baklagiller ve yeşil yapraklılar, beyninizin ve sinirlerinizin yapı taşlarını sağlar.',
        textThree:
          'Yalnızca kendiniz için güzel bir akşam yemeği pişirmek de bu zahmete değdiğinizi söyler.',
      },
      3: {
        title: 'Küçük Sözler Önemlidir',
        textOne:
          'Kendinize verdiğiniz sözü tuttukça güveniniz artar. Bu yüzden kötü bir günde bile tutabileceğiniz sözler verin.',
        textTwo:
          '“Her akşam yemeğinde bir sebze” olur. “Bir daha asla çikolata yok” olmaz. Tuttuğunuz her küçük söz, sonrakini biraz daha kolaylaştırır.',
      },
      4: {
        title: 'Sözlerinize Dikkat Edin',
        textOne:
          'Büyük bir yemekten sonra kendinizle nasıl konuştuğunuzu dinleyin. Bunu bir arkadaşınıza söyler miydiniz?',
        textTwo:
          'Yargılar yerine yalın gerçekleri deneyin. “İhtiyacımdan fazla yedim ve stresliydim” üzerinde çalışabileceğiniz bir şeydir. “Hiç disiplinim yok” ise doğru bile değildir.',
      },
      5: {
        title: 'Kendi Ölçünüz',
        textOne:
          'Akışınızdaki bedenler poz vermiş, ışıklandırılmış ve düzenlenmiştir. Kendinizinkini onlarla karşılaştırmak, kimsenin kazanmadığı bir oyundur.',
        textTwo:
          'Kendinizi geçen ayki hâlinizle karşılaştırın. Daha iyi uyuyor musunuz? Merdivenler daha kısa mı geliyor? Bunlar da sonuçtur ve hiçbir tartı onları göstermez.',
      },
      6: {
        title: 'Kendi Tarafınızda Olun',
        textOne:
          'Hiçbir şeyin plana göre gitmediği günler olacak. Onlar, kalıcı olan her değişimin parçasıdır.',
        textTwo:
          'Bir sonraki öğününüzü hiçbir şey olmamış gibi yiyin. Yemekle veya bedeninizle ilgili düşünceler gününüzün büyük bölümünü alıyorsa güvendiğiniz biriyle veya bir doktorla konuşun. Bu da güçtür.',
      },
    },
  },
  7: {
    title: 'Sağlıklı Alışveriş Nasıl Yapılır?',
    slides: {
      1: {
        title: 'Önce Yiyin, Sonra Alın',
        textOne:
          'Boş mide sepeti doldurur. Açken her şey iyi bir fikir gibi görünür, en çok da arabada yenebilecek olanlar.',
        textTwo:
          'Çıkmadan önce bir atıştırmalık yiyin. Eve daha az kurabiye getirmenin en ucuz yolu budur ve hiç irade gerektirmez.',
      },
      2: {
        title: 'Liste Yapın',
        textOne:
          'Üç dört akşam yemeği planlayın, buzdolabında zaten ne olduğuna bakın ve gerisini yazın. Düşünme işini liste sizin yerinize yapar.',
        textTwo:
          'Bir akşamı artan yemekler için boş bırakın. Daha az çöpe atarsınız ve her şeyin uzun sürdüğü gün buna sevinirsiniz.',
      },
      3: {
        title: 'Yeşilliklerle Başlayın',
        textOne:
          'Meyve ve sebze reyonundan başlayın ve sepetinizin büyük bölümünü orada doldurun. Mevsiminde olan hem en lezzetlisidir hem de daha ucuzdur.',
        textTwo:
          'Nadiren aldığınız bir şeyi seçin. Bir rezene veya bir paket mercimek, yorgun bir menüyü canlandırabilir.',
      },
      4: {
        title: 'Dondurulmuş da Olur',
        textOne:
          'Dondurulmuş sebzeler olgunken toplanır ve kısa süre sonra dondurulur; bu yüzden vitaminlerinin çoğunu korur. Üstelik siz ihtiyaç duyana kadar sabırla beklerler.',
        textTwo:
          'Aynısı konserve fasulye, domates ve balık için de geçerlidir. Şeker eklenmemiş ve az tuzlu olanları seçin.',
      },
      5: {
        title: 'Arkasını Okuyun',
        textOne:
          'Malzemeler ağırlığa göre, en çoktan başlayarak sıralanır. İlk üçü bilmeniz gerekenlerin çoğunu söyler.',
        textTwo:
          'İki ürünü karşılaştırmak için 100 gramdaki değerlere bakın. Paketteki porsiyonlar çoğu zaman gerçek porsiyonlardan küçüktür.',
      },
      6: {
        title: 'Evde İşinizi Kolaylaştırın',
        textOne:
          'Mutfağınızda olmayan şey sizi gece çağıramaz. Dondurmaya karşı koymak zorsa canınız istediğinde tek bir tane alın.',
        textTwo:
          'Eve gelir gelmez biraz sebze yıkayıp doğrayın. Şimdi on dakika ayırın, sağlıklı seçim bütün hafta en hızlısı olsun.',
      },
    },
  },
  8: {
    title: 'Kahvaltı mı Atlanmalı, Akşam Yemeği mi?',
    slides: {
      1: {
        title: 'Kısa Yanıt',
        text: 'Daha az özleyeceğiniz öğünü atlayın. On altı saat oruç tutuyorsanız genellikle bir ana öğün gider ve her iki yol da işe yarayabilir. Sonunda belirleyici olan iştahınız, işiniz ve birlikte yemek yemeyi sevdiğiniz insanlardır. Hayatınıza uyan plan, gelecek ay da uyacağınız plandır.',
      },
      2: {
        title: 'Kahvaltısız',
        textOne:
          'Sabahları hiç acıkmıyorsanız bu size uygundur. Sütsüz ve şekersiz kahve veya çay sizi geç bir ilk öğüne taşır.',
        textTwo:
          'Aileniz veya arkadaşlarınızla akşam yemeğiniz size kalır. Yalnızca öğle yemeğinin gerçek bir öğün olmasına dikkat edin; yoksa akşam uzun bir atıştırmaya dönüşebilir.',
      },
      3: {
        title: 'Akşam Yemeksiz',
        textOne:
          'Bu, acıkmış uyanan erkenciler için uygundur. Hareketliyken yer, hafif bir mideyle yatarsınız.',
        textTwo:
          'Vücudunuz karbonhidratları da günün erken saatlerinde biraz daha iyi işler. Zor olan sosyal yanıdır, çünkü davetlerin çoğu akşamadır.',
      },
      4: {
        title: 'Gününüzü Dinleyin',
        textOne:
          'Sabah antrenman mı yapıyorsunuz? O hâlde sonrasında kahvaltı size iyi gelir. Geç saate kadar mı çalışıyorsunuz? O hâlde erken bir son öğün zor olur.',
        textTwo:
          'Bir yolu bir iki hafta deneyin; nasıl uyuduğunuzu, çalıştığınızı ve hissettiğinizi not edin. Sonra diğerini deneyin. Kendi notlarınız her kuraldan iyidir.',
      },
      5: {
        title: 'Hiçbirini Atlamamak da Olur',
        text: 'Kilo vermek için hiçbir şey atlamanız gerekmez. Günde üç küçük öğün de aynı sonuca götürebilir ve birçok kişi için bununla yaşamak daha kolaydır. Öğün atlamak size bütün gün yemeği düşündürüyorsa bu, başka bir yol seçmek için iyi bir nedendir.',
      },
      6: {
        title: 'İşe Yaramasını Sağlayın',
        textOne:
          'Saatlerinizi hafta sonları dâhil her gün aşağı yukarı aynı tutun. Açlığınız bu programı bir hafta kadar sürede öğrenir.',
        textTwo:
          'Kalan öğünlere protein ve sebze koyun, çünkü artık daha çok işleri var. Ve yeterince su için; susuzluk açlık kılığına girmeyi sever.',
      },
    },
  },
  9: {
    title: 'Yemekle Birlikte İçmek İyi mi?',
    slides: {
      1: {
        title: 'Eski Bir Uyarı',
        textOne:
          'Sofradaki suyun mide özsuyunu seyrelttiğini ve sindirimi bozduğunu belki duymuşsunuzdur. Mantıklı geliyor.',
        textTwo:
          'Ama mideniz, içinde sabit bir karışım olan bir bardak değildir. Öğün ne kadar gerektiriyorsa o kadar asit üretir ve bir içecek işini yapmasını engellemez.',
      },
      2: {
        title: 'Su Ne Yapar?',
        text: 'Su yiyeceği yumuşatır ve yoluna devam etmesine yardımcı olur. Molalara da yer açar: lokmalar arasında bir yudum sizi yavaşlatır ve doyduğunuzu daha erken fark edersiniz. Çok lif yiyorsanız suya daha da çok ihtiyacınız vardır, çünkü lif ancak emecek bir şey bulduğunda işini yapabilir.',
      },
      3: {
        title: 'Yemekten Önce',
        textOne:
          'Yemekten kısa süre önce bir bardak su açlığınızı biraz bastırabilir. Bazı insanlar böylece biraz daha az yer.',
        textTwo:
          'Çoğumuz için zararı olmayan basit bir yöntemdir. Çok içmek sizi şişkin hissettiriyorsa küçük yudumlar alın ve güne yayın.',
      },
      4: {
        title: 'Kalorilere Dikkat',
        textOne:
          'Meyve suyu, gazoz, bira ve şekerli kahve, sizi pek doyurmayan kaloriler getirir. Akşam yemeğinde iki bardak, ikinci bir tabağa denk olabilir.',
        textTwo:
          'Suyu her günkü içeceğiniz yapın, diğerlerini ise oldukları gibi görün. Sade su sıkıcı geliyorsa limon, nane veya salatalık işe yarar.',
      },
      5: {
        title: 'Kahve ve Çay',
        textOne:
          'Kahve, siyah çay ve yeşil çay, vücudunuzun bitkilerden demir almasını zorlaştırır. Demiriniz düşükse bu önemlidir.',
        textTwo:
          'Onları yemekten bir saat kadar sonra için. Mercimeğin yanında biraz portakal suyu veya dolmalık biber tersini yapar ve demirin alınmasına yardım eder.',
      },
      6: {
        title: 'O Hâlde, Şerefe!',
        text: 'İsterseniz yemekle birlikte için, istemezseniz içmeyin. Çoğu gün susuzluğunuz iyi bir rehberdir. Sıcak günlerde, egzersiz yaparken ve yaşınız ilerledikçe susamadan biraz önce için. Doktorunuz size bir sınır koyduysa geçerli olan odur.',
      },
    },
  },
  10: {
    title: 'Oruç Beden ve Zihin İçin Ne Yapar?',
    slides: {
      1: {
        title: 'İlk Saatler',
        textOne:
          'Yemekten sonra vücudunuz az önce yediklerinizle yaşar ve gerisini bir kenara koyar. Depolamayı yapan hormon olan insülin yüksektir.',
        textTwo:
          'Birkaç saat sonra düşer ve depolarınıza giden yol açılır. Belki guruldayan bir mide dışında pek bir şey fark etmezsiniz.',
      },
      2: {
        title: 'Büyük Geçiş',
        textOne:
          'Karaciğerinizde depolanan şeker azaldığında vücudunuz daha çok yağ yakar. Birçok kişide bu, yaklaşık on iki saat sonra başlar.',
        textTwo:
          'Yağın bir bölümü, beyninizin yakıt olarak kullanabildiği ketonlara dönüşür. Bunun ne kadar çabuk olacağı son öğününüze ve ne kadar hareket ettiğinize bağlıdır.',
      },
      3: {
        title: 'Temizlik Zamanı',
        textOne:
          'Hücreler yıpranmış parçaları söküp yeniden kullanır. Oruç, en azından hayvanlarda, bu temizliği teşvik ediyor gibi görünür.',
        textTwo:
          'Günlük orucun insanlarda ne kadar etkili olduğu hâlâ araştırılıyor. Güzel bir düşünce, ama iyi hissettirdiğinden daha uzun süre aç kalmak için bir neden değil.',
      },
      4: {
        title: 'Daha Açık Bir Zihin mi?',
        textOne:
          'Bazı insanlar oruçluyken kendini uyanık ve odaklanmış hisseder. Bazılarının ise özellikle ilk hafta başı ağrır ve sinirleri gerilir.',
        textTwo:
          'İkisi de sık görülür. Yeterince su için; geçmezse daha kısa bir oruç seçin. Titrerseniz, başınız dönerse veya zihniniz bulanırsa orucu bırakın ve hemen tatlı bir şey yiyin.',
      },
      5: {
        title: 'Daha Sakin Bir İştah',
        textOne:
          'Sabit saatler, ufak bir şeyler yesem mi sorusunun sonunu getirir. Birçok kişi için en iyi yanı budur.',
        textTwo:
          'Açlığın bir alarm olmadığını da öğrenirsiniz. Gelir, geçer ve ne yapacağınıza siz karar verirsiniz. Bu, oruçsuz günlerde de işe yarar.',
      },
    },
  },
};
