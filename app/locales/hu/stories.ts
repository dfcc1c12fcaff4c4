export const stories = {
  1: {
    title: 'Tényleg olyan rossz neked a cukor?',
    slides: {
      1: {
        title: 'A cukor nem méreg',
        textOne:
          'A tested glükózzal működik, ami egy egyszerű cukor. Gyümölcsből, kenyérből, rizsből és tejből ugyanúgy előállítja, mint az édességből.',
        textTwo:
          'Az számít, mennyit eszel, milyen gyakran, és mi jár vele együtt. Egy kanálnyi a kávéban nem rontja el a jó napot.',
      },
      2: {
        title: 'Természetes vagy hozzáadott?',
        text: 'Az alma cukra vízzel és rosttal együtt érkezik, ezért lassan jut a véredbe, és jóllakat. Az üdítő cukrával alig jár más: több alma cukrát is megihatod egy perc alatt, és még mindig éhes maradsz. Ezért aggódnak az orvosok a hozzáadott cukor miatt, nem pedig a gyümölcs miatt.',
      },
      3: {
        title: 'Hol rejtőzik',
        textOne:
          'A ketchup, az ízesített joghurt, a granola, a salátaöntet és a jeges tea gyakran édesebb, mint amilyennek érződik.',
        textTwo:
          'Olvasd el az összetevőket. A szirup, a méz, a sűrített gyümölcslé és a legtöbb „óz” végű szó cukor. Ha valamelyik a lista elején áll, desszertet tartasz a kezedben.',
      },
      4: {
        title: 'Miért kívánsz még',
        textOne:
          'Az édes étel gyors energia, és az agyad megjutalmaz, ha rátalálsz. Ez hasznos volt, amikor az édes érett bogyót jelentett. Egy automata mellett már kevésbé az.',
        textTwo:
          'A sóvárgás akkor a legerősebb, ha fáradt vagy, stresszes, vagy kihagytál egy étkezést. Az alvás és egy rendes ebéd többet segít, mint az akaraterő.',
      },
      5: {
        title: 'Édes egyensúly',
        textOne:
          'A desszertet étkezés után edd, ne magában. Kevesebb is elég lesz, és a vércukrod is lassabban emelkedik.',
        textTwo:
          'Apró lépésekben csökkents, hetente egy kicsit kevesebbet a kávéba. Az ízlésed alkalmazkodik, és egy nap a régi mennyiség már túl édes lesz.',
      },
    },
  },
  2: {
    title: 'Tévhitek a böjtről, és ami valóban igaz',
    slides: {
      1: {
        title: 'Tévhit: éhezni fogsz',
        textOne:
          'Az éjszakát a tested mindig étel nélkül tölti. Pont erre tesz félre energiát az étkezéseidből.',
        textTwo:
          'Az éhség hullámokban jön, és gyakran magától elmúlik. Víz, tea vagy feketekávé átsegít rajta. Ha szédülsz vagy rosszul vagy, hagyd abba, és egyél.',
      },
      2: {
        title: 'Tévhit: elolvadnak az izmok',
        textOne:
          'Tizenhat óra böjt nem viszi el az izmaidat. A tested előbb a cukor- és zsírtartalékaihoz nyúl.',
        textTwo:
          'Izmot akkor veszítesz, ha hetekig túl keveset eszel, és alig mozogsz. Egyél elég fehérjét, és továbbra is emelj, cipelj, és járj lépcsőn.',
      },
      3: {
        title: 'Tévhit: bármit ehetsz',
        textOne:
          'A böjt azt szabja meg, mikor eszel, nem azt, hogy mit. Nyolc óra bőven elég egy egész napnyi chipsre.',
        textTwo:
          'Ha a böjt segít a fogyásban, az azért van, mert rövidebb idő alatt kevesebbet eszel. Zöldséggel, fehérjével és teljes kiőrlésű gabonával ez könnyebb.',
      },
      4: {
        title: 'Tévhit: minél hosszabb, annál jobb',
        text: 'Egy megismételhető böjt többet ér, mint egy hősies, amelytől rettegsz. Sokaknak jól megy a tizenkét–tizenhat óra, aminek a felét átalusszák. A nagyon hosszú böjt legyengíthet, és a hűtő kifosztásával érhet véget. Csak akkor próbáld ki, ha az orvosod is egyetért.',
      },
      5: {
        title: 'Tény: nem mindenkinek való',
        textOne:
          'A böjt nem való gyerekeknek és kamaszoknak, várandósság és szoptatás idejére, sem annak, akinek volt már evészavara.',
        textTwo:
          'Ha cukorbeteg vagy, vagy étkezéshez szedsz gyógyszert, előbb kérdezd meg az orvosodat. És ha a böjt nem neked való, a rendszeres étkezés ugyanúgy elvisz a célodhoz.',
      },
    },
  },
  3: {
    title: 'Miért jó együtt enni azokkal, akiket szeretsz',
    slides: {
      1: {
        title: 'Több mint étel',
        textOne:
          'A közös étkezés szünet, beszélgetés, és ok arra, hogy leüljetek. Ami a tányéron van, az szinte másodlagos.',
        textTwo:
          'Nem kell hozzá lakoma. Egy leves és kenyér valakivel, akit kedvelsz, már jó este, és senki sem fog emlékezni rá, összeillettek-e a szalvéták.',
      },
      2: {
        title: 'Lelassulsz',
        text: 'Nehéz egyszerre beszélgetni és befalni a vacsorát. Két történet között pihen a villa, és a gyomrodnak jut ideje szólni az agyadnak, hogy elég volt. Ez eltart egy ideig, és ha egyedül, képernyő előtt eszel, a tányér addigra gyakran üres.',
      },
      3: {
        title: 'Jobban főzöl',
        textOne:
          'Kevesen sütnek meg egy tepsi zöldséget csak maguknak. Kettőnek vagy négynek hirtelen megéri.',
        textTwo:
          'A munkát is osszátok meg. Az egyik vág, a másik kever, a harmadik terít. Ellesitek egymás trükkjeit, és talán marad a holnapi ebédre is.',
      },
      4: {
        title: 'A gyerekek figyelnek',
        textOne:
          'A gyerekek mások figyelésével tanulnak enni. Egy szülő, akinek ízlik a brokkoli, meggyőzőbb bármilyen szónoklatnál.',
        textTwo:
          'Hadd szedjenek maguknak, és döntsék el, mennyit kérnek. Az új ételekhez gyakran sok próba kell, ezért kínáld őket újra és újra, nyomás nélkül.',
      },
      5: {
        title: 'Telefonok nélkül',
        text: 'Tegyétek a telefonokat egy másik szobába, vagy legalább képernyővel lefelé. Pár percig furcsa, aztán elindul a beszélgetés. Ha naplóznád az ételedet, készítsd el a fotót, mielőtt leülsz. Minden más várhat, amíg ki nem ürülnek a tányérok.',
      },
      6: {
        title: 'Kezdd egy étkezéssel',
        textOne:
          'Ha a napjaitok nem férnek össze, válasszatok heti egy közös étkezést. A vasárnapi reggeli ugyanannyit ér, mint a vacsora.',
        textTwo:
          'Egyedül élsz? Hívd át a szomszédot, ebédelj egy kollégával, vagy hívj fel egy barátot, miközben mindketten főztök. A társaság is tervezés kérdése, akárcsak a bevásárlás.',
      },
    },
  },
  4: {
    title: 'Hogyan válassz okos nasit?',
    slides: {
      1: {
        title: 'Éhes vagy?',
        textOne:
          'Mielőtt kinyitod a szekrényt, kérdezd meg magadtól, ennél-e most egy sima almát. Ha igen, éhes vagy.',
        textTwo:
          'Ha csak a keksz jöhet szóba, lehet, hogy fáradt vagy, unatkozol, vagy szomjas vagy. Igyál egy pohár vizet, szívj pár percig friss levegőt, aztán figyeld meg, hogy érzed magad.',
      },
      2: {
        title: 'Gondolkodj párokban',
        textOne:
          'A jó nasi két részből áll: valami rostosból, és valami fehérjéből vagy zsírból. Együtt kitartanak vacsoráig.',
        textTwo:
          'Próbáld az almát mogyoróvajjal, a répát humusszal, a bogyós gyümölcsöt joghurttal vagy a sós kekszet sajttal. Mindegyik nagyjából egy perc alatt kész.',
      },
      3: {
        title: 'Figyelj az adagra',
        textOne:
          'A diófélék kiváló ételek, és nagyon könnyű túl sokat enni belőlük. Egy kis marék nasi, fél zacskó viszont egy étkezés.',
        textTwo:
          'Tedd az adagodat egy tálba, a csomagot pedig tedd el. Jobban fog esni, mint a zacskóból, mert észreveszed, hogy eszel.',
      },
      4: {
        title: 'Ne hagyd magad átverni',
        textOne:
          'Sok szelet, turmix és zöldségchips egészségesnek látszik, pedig közel áll az édességhez. A csomagolás eleje reklám.',
        textTwo:
          'Fordítsd meg. Jó jel a rövid lista olyan hozzávalókkal, amelyeket egy konyhában is megtalálsz. Az is jó jel, ha több a rost és a fehérje, mint a cukor.',
      },
      5: {
        title: 'Legyen kéznél',
        textOne:
          'Azt esszük meg, amit először meglátunk. Tegyél gyümölcsöt az asztalra, és felvágott zöldséget a hűtő elejére. A keksz lakhat a legfelső polcon.',
        textTwo:
          'Hosszú napokra vigyél magaddal valamit, például diót, banánt vagy főtt tojást. Olcsóbb, mint a pékség, és a jó döntést már meghoztad.',
      },
    },
  },
  5: {
    title: 'Így törd meg kíméletesen a böjtöt',
    slides: {
      1: {
        title: 'Csak lassan',
        textOne:
          'Sok étel nélkül töltött óra után a gyomrod nyugodt kezdésre vágyik. Kezdd egy pohár vízzel és egy kis adaggal.',
        textTwo:
          'Egyél lassan, és várj pár percet, mielőtt többet szedsz. Lehet, hogy sokkal kevesebb kell, mint amit az éhes szemed gondol.',
      },
      2: {
        title: 'Jó első falatok',
        text: 'Válassz valami puhát és egyszerűt: joghurtot bogyós gyümölccsel, rántottát, zabkását, zöldséglevest vagy egy banánt pár szem dióval. Könnyen emészthetők, és van bennük egy kis fehérje vagy rost. A rendes étkezés jöhet egy órával később, amikor az étvágyad megnyugodott.',
      },
      3: {
        title: 'Ami várhat',
        textOne:
          'A sült ételek, az erős fűszerek és a nagy adag nyers zöldség görcsöt okozhat üres gyomorral.',
        textTwo:
          'Az édesség és a gyümölcslé felugrasztja, majd leejti a vércukrodat, és hamar újra éhes leszel. Az alkohol is erősebben hat, ezért hagyd későbbre, vagy hagyd ki.',
      },
      4: {
        title: 'Tervezd meg előre',
        text: 'A legrosszabb akkor eldönteni, mit egyél, amikor már szabad. Készítsd elő az első étkezést, amíg nyugodt vagy: áztass be este zabot, főzz meg pár tojást, vagy fagyassz le levest adagonként. Így a böjt vége öröm lesz, nem vészhelyzet.',
      },
      5: {
        title: 'A következő étkezések',
        textOne:
          'Nem kell pótolnod a kihagyott órákat. Egyél a szokott módon, amíg kellemesen jól nem laksz.',
        textTwo:
          'Töltsd meg a tányér felét zöldséggel, és tegyél mellé fehérjét, teljes kiőrlésű gabonát és egy kis olajat. Jobban alszol majd, és a következő böjtöt is könnyebb lesz elkezdeni.',
      },
    },
  },
  6: {
    title: 'Egyél jól, és erősítsd az önbecsülésed',
    slides: {
      1: {
        title: 'Az étel nem vizsga',
        textOne:
          'Nem vagy jó, mert salátát ettél, és nem vagy rossz, mert sült krumplit ettél. Az ételnek nincs véleménye rólad.',
        textTwo:
          'Aki elengedi a bűntudatot, gyakran könnyebben eszik jól. Nincs mi ellen lázadni, és nincs mit jóvátenni.',
      },
      2: {
        title: 'Így ad erőt az étel',
        textOne:
          'Az agyadnak egyenletes energia kell. A rendszeres étkezés megkímél a vacsora előtti remegős, ingerlékeny órától.',
        textTwo:
          'A hal, a diófélék, a bab és a zöld levelek adják, amiből az agyad és az idegeid felépülnek.',
        textThree:
          'Ha pedig csak magadnak főzöl egy rendes vacsorát, az azt üzeni, hogy megéred a fáradságot.',
      },
      3: {
        title: 'Az apró ígéretek számítanak',
        textOne:
          'Az önbizalom akkor nő, ha megtartod a magadnak adott szavad. Ezért olyat ígérj, amit egy rossz napon is be tudsz tartani.',
        textTwo:
          '„Minden vacsorához egy zöldség” – ez jó. „Soha többé csoki” – ez nem. Minden betartott apró ígéret egy kicsit könnyebbé teszi a következőt.',
      },
      4: {
        title: 'Figyelj a szavaidra',
        textOne:
          'Figyeld meg, hogyan beszélsz magadhoz egy nagy étkezés után. Egy barátodnak is ezt mondanád?',
        textTwo:
          'Próbálj ítéletek helyett tényeket. „Többet ettem, mint kellett volna, és stresszes voltam” – ezzel lehet mit kezdeni. „Nincs bennem fegyelem” – ez még csak nem is igaz.',
      },
      5: {
        title: 'A saját mércéd',
        textOne:
          'A hírfolyamodban látott testek beállított, megvilágított és szerkesztett képek. Hozzájuk hasonlítani a tiédet olyan játék, amit senki sem nyer meg.',
        textTwo:
          'Az egy hónappal ezelőtti önmagadhoz hasonlítsd magad. Jobban alszol? Rövidebbnek tűnik a lépcső? Ezek is eredmények, és egyetlen mérleg sem mutatja őket.',
      },
      6: {
        title: 'Állj ki magadért',
        textOne:
          'Lesznek napok, amikor semmi sem megy terv szerint. Minden tartós változáshoz hozzátartoznak.',
        textTwo:
          'A következő étkezésnél egyél úgy, mintha mi sem történt volna. Ha az étel vagy a tested körüli gondolatok kitöltik a napod nagy részét, beszélj valakivel, akiben megbízol, vagy egy orvossal. Ez is erő.',
      },
    },
  },
  7: {
    title: 'Így vásárolj be egészségesen',
    slides: {
      1: {
        title: 'Előbb egyél, aztán vásárolj',
        textOne:
          'Az üres gyomor megtölti a kosarat. Ha éhes vagy, minden jó ötletnek tűnik, főleg az, amit már az autóban megehetsz.',
        textTwo:
          'Egyél valamit, mielőtt elindulsz. Ez a legolcsóbb módja, hogy kevesebb keksz kerüljön haza, és akaraterő sem kell hozzá.',
      },
      2: {
        title: 'Írj listát',
        textOne:
          'Tervezz meg három-négy vacsorát, nézd meg, mi van már a hűtőben, és írd fel a többit. A gondolkodást a lista végzi helyetted.',
        textTwo:
          'Hagyj egy estét szabadon a maradéknak. Kevesebbet dobsz ki, és örülni fogsz neki azon a napon, amikor minden tovább tart.',
      },
      3: {
        title: 'Kezdd a zöldséggel',
        textOne:
          'Indulj a zöldség-gyümölcs résznél, és ott töltsd meg a kosarad jó részét. Ami éppen idényben van, az a legfinomabb, és kevesebbe kerül.',
        textTwo:
          'Vegyél valamit, amit ritkán szoktál. Egy édesköménygumó vagy egy zacskó lencse életet hoz a megunt étrendbe.',
      },
      4: {
        title: 'A fagyasztott is jó',
        textOne:
          'A fagyasztott zöldséget éretten szedik, és hamar lefagyasztják, így a legtöbb vitamin megmarad benne. Ráadásul türelmesen megvárja, amíg szükséged lesz rá.',
        textTwo:
          'Ugyanez igaz a konzerv babra, paradicsomra és halra. Válaszd azt, amelyikben nincs hozzáadott cukor, és kevés a só.',
      },
      5: {
        title: 'Olvasd el a hátulját',
        textOne:
          'Az összetevőket súly szerint sorolják fel, a legnagyobb mennyiséggel az elején. Az első három szinte mindent elárul, amit tudnod kell.',
        textTwo:
          'Ha két terméket hasonlítasz össze, a 100 grammra vonatkozó értékeket nézd. A csomagoláson megadott adag gyakran kisebb bárki valódi adagjánál.',
      },
      6: {
        title: 'Könnyítsd meg a dolgod',
        textOne:
          'Ami nincs a konyhádban, az nem szólít meg éjszaka. Ha a fagyinak nehéz ellenállni, vegyél csak egyet, amikor megkívánod.',
        textTwo:
          'Moss meg és vágj fel egy kis zöldséget, amint hazaérsz. Tíz perc most, és egész héten az egészséges választás lesz a gyors.',
      },
    },
  },
  8: {
    title: 'A reggelit vagy a vacsorát hagyd ki?',
    slides: {
      1: {
        title: 'A rövid válasz',
        text: 'Azt az étkezést hagyd ki, amelyik kevésbé fog hiányozni. Ha tizenhat órát böjtölsz, általában egy főétkezés kimarad, és mindkét megoldás működhet. Végül az étvágyad, a munkád és azok döntik el, akikkel szívesen eszel. Az a terv jó, amelyik illik az életedhez, és jövő hónapban is követed.',
      },
      2: {
        title: 'Reggeli nélkül',
        textOne:
          'Ez akkor illik hozzád, ha reggel sosem vagy éhes. A tej és cukor nélküli kávé vagy tea elvisz a kései első étkezésig.',
        textTwo:
          'Megmarad a vacsora a családdal vagy a barátokkal. Csak figyelj rá, hogy az ebéd rendes étkezés legyen, különben az este egyetlen hosszú nassolás lesz.',
      },
      3: {
        title: 'Vacsora nélkül',
        textOne:
          'Ez a korán kelőknek való, akik éhesen ébrednek. Akkor eszel, amikor aktív vagy, és könnyű gyomorral fekszel le.',
        textTwo:
          'A tested a szénhidrátokkal is valamivel jobban elbánik a nap elején. A társasági élet a nehezebb, hiszen a legtöbb meghívás estére szól.',
      },
      4: {
        title: 'Hallgass a napodra',
        textOne:
          'Reggel edzel? Akkor jót fog tenni utána a reggeli. Későig dolgozol? Akkor nehéz lesz a korai utolsó étkezés.',
        textTwo:
          'Próbáld ki az egyik utat egy-két hétig, és jegyezd fel, hogyan alszol, dolgozol és érzed magad. Aztán próbáld ki a másikat. A saját jegyzeteid minden szabálynál többet érnek.',
      },
      5: {
        title: 'Ha egyiket sem, az is jó',
        text: 'Semmit sem kell kihagynod, hogy fogyj. Napi három kisebb étkezés ugyanoda vezethet, és sokaknak könnyebb együtt élni vele. Ha egy kihagyott étkezés miatt egész nap az ételre gondolsz, az jó ok arra, hogy más utat válassz.',
      },
      6: {
        title: 'Hogy működjön',
        textOne:
          'Tartsd nagyjából ugyanazokat az órákat minden nap, hétvégén is. Az éhséged úgy egy hét alatt megtanulja a menetrendet.',
        textTwo:
          'Tegyél fehérjét és zöldséget a megmaradó étkezésekbe, mert most több dolguk van. És igyál eleget, mert a szomjúság szereti éhségnek álcázni magát.',
      },
    },
  },
  9: {
    title: 'Jó étkezés közben inni?',
    slides: {
      1: {
        title: 'Egy régi figyelmeztetés',
        textOne:
          'Talán hallottad már, hogy az étkezés közben ivott víz felhígítja a gyomornedvet, és rontja az emésztést. Logikusan hangzik.',
        textTwo:
          'De a gyomrod nem egy pohár állandó keverékkel. Annyi savat termel, amennyit az étkezés kíván, és egy ital nem akadályozza a munkájában.',
      },
      2: {
        title: 'Mit tesz a víz',
        text: 'A víz puhítja az ételt, és segíti az útján. Szüneteket is hoz: egy korty a falatok között lelassít, és hamarabb észreveszed, hogy jóllaktál. Ha sok rostot eszel, még inkább kell a víz, mert a rost csak akkor végzi el a dolgát, ha van mit felszívnia.',
      },
      3: {
        title: 'Étkezés előtt',
        textOne:
          'Egy pohár víz nem sokkal evés előtt elveheti az éhség élét. Van, aki így egy kicsit kevesebbet eszik.',
        textTwo:
          'Egyszerű trükk, és a legtöbbünknek nincs hátránya. Ha sok folyadéktól felfúvódsz, igyál kis kortyokban, a nap során elosztva.',
      },
      4: {
        title: 'Figyelj a kalóriákra',
        textOne:
          'A gyümölcslé, az üdítő, a sör és az édes kávé kalóriái alig laktatnak. Vacsorához két pohár felérhet egy repetával.',
        textTwo:
          'Legyen a víz a mindennapi italod, a többit pedig kezeld annak, ami. Ha unod a sima vizet, segít a citrom, a menta vagy az uborka.',
      },
      5: {
        title: 'Kávé és tea',
        textOne:
          'A kávé és a fekete vagy zöld tea megnehezíti, hogy a tested felvegye a növényekből a vasat. Ez akkor számít, ha alacsony a vasszinted.',
        textTwo:
          'Idd őket inkább úgy egy órával étkezés után. Egy kis narancslé vagy paprika a lencse mellé épp az ellenkezőjét teszi, és segíti a vas felvételét.',
      },
      6: {
        title: 'Akkor egészségedre!',
        text: 'Igyál étkezés közben, ha jólesik, és ne igyál, ha nem. A szomjúságod a legtöbb napon jó iránytű. Forró napokon, edzéskor és ahogy idősödsz, igyál egy kicsit, mielőtt megszomjaznál. Ha az orvosod korlátot szabott, az számít.',
      },
    },
  },
  10: {
    title: 'Mit tesz a böjt a testeddel és az elméddel',
    slides: {
      1: {
        title: 'Az első órák',
        textOne:
          'Étkezés után a tested abból él, amit épp megettél, a többit pedig félreteszi. Ilyenkor magas az inzulin, a raktározás hormonja.',
        textTwo:
          'Pár óra múlva leesik, és megnyílik az út a tartalékaidhoz. Ebből nem sokat veszel észre, legfeljebb a gyomrod korog.',
      },
      2: {
        title: 'A nagy átállás',
        textOne:
          'Amikor fogytán van a májadban tárolt cukor, a tested több zsírt éget. Sokaknál ez nagyjából tizenkét óra után kezdődik.',
        textTwo:
          'A zsír egy részéből keton lesz, amit az agyad is használhat üzemanyagként. Hogy ez mikor történik meg, az az utolsó étkezésedtől és attól függ, mennyit mozogsz.',
      },
      3: {
        title: 'Ideje rendet rakni',
        textOne:
          'A sejtek szétszedik és újra felhasználják az elhasználódott részeiket. Úgy tűnik, a böjt serkenti ezt a takarítást, legalábbis állatoknál.',
        textTwo:
          'Azt, hogy a napi böjt mennyit használ az embernek, még kutatják. Szép gondolat, de nem ok arra, hogy tovább éhezz, mint ami jólesik.',
      },
      4: {
        title: 'Tisztább fej?',
        textOne:
          'Van, aki böjt közben ébernek és összeszedettnek érzi magát. Másoknak megfájdul a fejük, és ingerlékenyek lesznek, főleg az első héten.',
        textTwo:
          'Mindkettő gyakori. Igyál eleget, és válassz rövidebb böjtöt, ha nem múlnak el. Ha remegsz, szédülsz vagy összezavarodsz, hagyd abba a böjtöt, és azonnal egyél valami édeset.',
      },
      5: {
        title: 'Nyugodtabb étvágy',
        textOne:
          'A rögzített órák véget vetnek az örök kérdésnek, hogy jöhet-e egy kis valami. Sokaknak ez a legjobb része.',
        textTwo:
          'Azt is megtanulod, hogy az éhség nem vészjelzés. Jön és megy, és te döntöd el, mit kezdesz vele. Ez a böjt nélküli napokon is segít.',
      },
    },
  },
};
