export const stories = {
  1: {
    title: 'Kas suhkur on tõesti halb?',
    slides: {
      1: {
        title: 'Suhkur ei ole mürk',
        textOne:
          'Sinu keha töötab glükoosil, lihtsal suhkrul. Ta saab seda puuviljadest, leivast, riisist ja piimast samamoodi nagu kommidest.',
        textTwo:
          'Oluline on, kui palju sa seda sööd, kui tihti ja mida veel koos sellega. Lusikatäis kohvis ei riku head päeva.',
      },
      2: {
        title: 'Looduslik või lisatud?',
        text: 'Õunas tuleb suhkur koos vee ja kiudainetega, nii et see jõuab verre aeglaselt ja täidab kõhtu. Limonaadi suhkruga ei tule kaasa peaaegu midagi: mitme õuna suhkru võib minutiga ära juua ja ikka on kõht tühi. Seepärast teevadki arstidele muret lisatud suhkrud, mitte puuviljad.',
      },
      3: {
        title: 'Kuhu see peidab end',
        textOne:
          'Ketšup, maitsestatud jogurt, granola, salatikaste ja jäätee on tihti magusamad, kui maitse järgi arvaks.',
        textTwo:
          'Loe koostisosade loendit. Siirup, mesi, mahlakontsentraat ja enamik sõnu, mille lõpus on “oos”, tähendavad suhkrut. Kui mõni neist on loendi alguses, hoiad käes magustoitu.',
      },
      4: {
        title: 'Miks tahaks veel',
        textOne:
          'Magus toit on kiire energia ja aju premeerib sind selle leidmise eest. Sellest oli kasu, kui magus tähendas küpseid marju. Müügiautomaadi kõrval on kasu väiksem.',
        textTwo:
          'Isud on kõige tugevamad siis, kui oled väsinud, stressis või eine vahele jätnud. Uni ja korralik lõunasöök aitavad rohkem kui tahtejõud.',
      },
      5: {
        title: 'Magus tasakaal',
        textOne:
          'Söö magustoitu pärast einet, mitte eraldi. Siis piisab vähemast ja veresuhkur tõuseb leebemalt.',
        textTwo:
          'Vähenda väikeste sammudega, iga nädal kohvi sisse natuke vähem. Maitsmismeel kohaneb ja ühel päeval tundub vana kogus liiga magus.',
      },
    },
  },
  2: {
    title: 'Müüdid ja tõde paastust',
    slides: {
      1: {
        title: 'Müüt: jääd nälga',
        textOne:
          'Öö läbi söömata olemine on midagi, mida su keha teeb iga päev. Just selleks paneb ta einetest energiat kõrvale.',
        textTwo:
          'Nälg tuleb lainetena ja möödub tihti iseenesest. Vesi, tee või must kohv aitab sellest üle. Kui pea käib ringi või enesetunne on halb, lõpeta ja söö.',
      },
      2: {
        title: 'Müüt: lihased sulavad',
        textOne:
          'Kuueteisttunnine paast ei võta sinult lihaseid. Keha pöördub kõigepealt oma suhkru- ja rasvavarude poole.',
        textTwo:
          'Lihased kaovad siis, kui sööd nädalate kaupa liiga vähe ja peaaegu ei liigu. Söö söögiajal piisavalt valku ning jätka tõstmist, kandmist ja trepist käimist.',
      },
      3: {
        title: 'Müüt: söö, mida tahad',
        textOne:
          'Paast määrab einete aja, mitte selle, mis neis on. Kaheksa tundi on piisavalt pikk aeg, et süüa ära terve päeva jagu kartulikrõpse.',
        textTwo:
          'Kui paast aitab kaalu langetada, siis sellepärast, et lühema ajaga süüakse vähem. Köögiviljad, valk ja täisteraviljad teevad selle lihtsamaks.',
      },
      4: {
        title: 'Müüt: mida pikem, seda parem',
        text: 'Paast, mida suudad korrata, on rohkem väärt kui kangelaslik, mida kardad. Paljudele sobib kaksteist kuni kuusteist tundi, pool sellest magades. Väga pikk paast võib võtta jõu ja lõppeda külmkapi rüüstamisega. Proovi seda ainult siis, kui arst on nõus.',
      },
      5: {
        title: 'Fakt: ei sobi kõigile',
        textOne:
          'Paast ei sobi lastele ega noorukitele, raseduse ega rinnaga toitmise ajal ega kellelegi, kellel on olnud söömishäire.',
        textTwo:
          'Kui sul on diabeet või võtad söögi ajal ravimeid, küsi enne arstilt. Ja kui paast pole sinu jaoks, viivad korrapärased eined sind eesmärgini sama hästi.',
      },
    },
  },
  3: {
    title: 'Miks süüa koos lähedastega',
    slides: {
      1: {
        title: 'Rohkem kui toit',
        textOne:
          'Ühine eine on paus, vestlus ja põhjus maha istuda. See, mis taldrikul on, jääb peaaegu teiseks.',
        textTwo:
          'Pidusööki pole vaja. Supp ja leib kellegagi, kes sulle meeldib, teevad hea õhtu, ja keegi ei mäleta, kas salvrätikud sobisid kokku.',
      },
      2: {
        title: 'Tempo aeglustub',
        text: 'Raske on korraga rääkida ja õhtusööki kugistada. Kahe loo vahel kahvel puhkab ja kõht saab aega ajule öelda, et nüüd aitab. See võtab aega, aga üksi ekraani ees söödud taldrik on tihti tühi juba enne seda.',
      },
      3: {
        title: 'Süüa tehakse paremini',
        textOne:
          'Vähesed küpsetavad plaaditäie köögivilju ainult iseendale. Kahe või nelja jaoks tundub see äkki mõistlik.',
        textTwo:
          'Jagage ka tööd. Üks hakib, teine segab, kolmas katab laua. Õpite üksteise nippe ja võib-olla jääb homseks lõunaks ka midagi üle.',
      },
      4: {
        title: 'Lapsed vaatavad',
        textOne:
          'Lapsed õpivad sööma teisi vaadates. Vanem, kellele brokoli maitseb, on veenvam kui ükski kõne sellest.',
        textTwo:
          'Lase neil ise tõsta ja otsustada, kui palju nad tahavad. Uut toitu peab tihti mitu korda proovima, nii et paku seda edasi ilma igasuguse surveta.',
      },
      5: {
        title: 'Telefone ei kutsuta',
        text: 'Viige telefonid teise tuppa või pange vähemalt ekraan allapoole. Paar minutit tundub see veider ja siis algab jutt. Kui soovid oma einet logida, tee foto enne lauda istumist. Kõik muu võib oodata, kuni taldrikud on tühjad.',
      },
      6: {
        title: 'Alusta ühest einest',
        textOne:
          'Kui teie päevad ei klapi, valige nädalas üks kindel eine. Pühapäevahommikune söök on sama palju väärt kui õhtusöök.',
        textTwo:
          'Elad üksi? Kutsu naaber külla, söö lõunat kolleegiga või helista sõbrale, kuni mõlemad süüa teete. Seltskond on planeerimise küsimus, täpselt nagu poeskäik.',
      },
    },
  },
  4: {
    title: 'Kuidas valida nutikat vahepala?',
    slides: {
      1: {
        title: 'Kas kõht on tühi?',
        textOne:
          'Enne kui kapi avad, küsi endalt, kas sööksid praegu tavalist õuna. Kui vastus on jah, on su kõht tühi.',
        textTwo:
          'Kui sobib ainult küpsis, oled võib-olla väsinud, tüdinud või janune. Joo klaas vett, hinga mõni minut värsket õhku ja vaata siis, mis tunne on.',
      },
      2: {
        title: 'Mõtle paaridena',
        textOne:
          'Heal vahepalal on kaks osa: midagi kiudainetega ja midagi valgu või rasvaga. Koos hoiavad need kõhu õhtusöögini täis.',
        textTwo:
          'Proovi õuna ja maapähklivõid, porgandit ja hummust, marju ja jogurtit või näkileiba ja juustu. Igaüks neist valmib umbes minutiga.',
      },
      3: {
        title: 'Jälgi portsjonit',
        textOne:
          'Pähklid on suurepärane toit ja neid on väga lihtne üle süüa. Väike peotäis on vahepala, pool kotti on juba eine.',
        textTwo:
          'Pane oma portsjon kaussi ja pakk ära. Nii naudid seda rohkem kui otse kotist süües, sest märkad, et sa sööd.',
      },
      4: {
        title: 'Ära lase end petta',
        textOne:
          'Paljud batoonid, smuutid ja köögiviljakrõpsud näevad tervislikud välja, aga on lähedal kommidele. Paki esikülg on reklaam.',
        textTwo:
          'Pööra pakk ümber. Lühike loend koostisosadest, mida leiaksid ka köögist, on hea märk. Sama kehtib siis, kui kiudaineid ja valku on rohkem kui suhkrut.',
      },
      5: {
        title: 'Hoia see käepärast',
        textOne:
          'Me sööme seda, mida esimesena näeme. Pane puuviljad lauale ja lõigatud köögiviljad külmkapis ettepoole. Küpsised võivad elada kõige ülemisel riiulil.',
        textTwo:
          'Võta pikkadeks päevadeks midagi kaasa, näiteks pähkleid, banaan või keedetud muna. See on pagariärist odavam ja hea valik on juba tehtud.',
      },
    },
  },
  5: {
    title: 'Kuidas paastu õrnalt lõpetada',
    slides: {
      1: {
        title: 'Võta rahulikult',
        textOne:
          'Pärast mitut tundi ilma toiduta soovib kõht vaikset algust. Alusta klaasi vee ja väikese portsjoniga.',
        textTwo:
          'Söö aeglaselt ja oota enne juurde võtmist paar minutit. Võid avastada, et vajad palju vähem, kui näljased silmad usuvad.',
      },
      2: {
        title: 'Head esimesed suutäied',
        text: 'Vali midagi pehmet ja lihtsat: jogurt marjadega, munapuder, kaerapuder, köögiviljasupp või banaan mõne pähkliga. Need on kergesti seeditavad ja toovad kaasa natuke valku või kiudaineid. Päris eine võib tulla tunni pärast, kui söögiisu on rahunenud.',
      },
      3: {
        title: 'Mis võib oodata',
        textOne:
          'Praetud toit, teravad vürtsid ja suur hunnik tooreid köögivilju võivad tühja kõhuga krampe tekitada.',
        textTwo:
          'Maiustused ja mahl panevad veresuhkru hüppama ja siis jälle langema ning varsti on kõht uuesti tühi. Ka alkohol mõjub tugevamini, seega jäta see hilisemaks või hoopis ära.',
      },
      4: {
        title: 'Plaani see ette',
        text: 'Kõige halvem aeg otsustada, mida süüa, on hetk, mil juba tohid. Valmista esimene eine ette siis, kui oled veel rahulik: pane õhtul kaerahelbed likku, keeda paar muna või külmuta suppi portsjonitena. Siis on paastu lõpp rõõm, mitte hädaolukord.',
      },
      5: {
        title: 'Järgmised eined',
        textOne:
          'Vahele jäänud tunde ei pea tasa tegema. Söö tavalisi eineid, kuni kõht on meeldivalt täis.',
        textTwo:
          'Täida pool taldrikut köögiviljadega ning lisa valku, täisteravilja ja veidi õli. Magad paremini ja järgmist paastu on lihtsam alustada.',
      },
    },
  },
  6: {
    title: 'Söö hästi ja usu endasse',
    slides: {
      1: {
        title: 'Toit ei ole eksam',
        textOne:
          'Sa ei ole hea, sest sõid salatit, ega halb, sest sõid friikartuleid. Toidul pole sinu kohta arvamust.',
        textTwo:
          'Kes süütundest lahti laseb, sellel on tihti lihtsam hästi süüa. Pole midagi, mille vastu mässata, ega midagi, mida heastada.',
      },
      2: {
        title: 'Kuidas toit tuju tõstab',
        textOne:
          'Aju vajab ühtlast energiat. Korrapärased eined säästavad sind värisevast ja pahurast tunnist enne õhtusööki.',
        textTwo:
          'Kala, pähklid, oad ja rohelised lehtköögiviljad toovad seda, millest su aju ja närvid on ehitatud.',
        textThree:
          'Ja kui teed korraliku õhtusöögi ainult iseendale, ütled sellega, et oled seda vaeva väärt.',
      },
      3: {
        title: 'Väikesed lubadused loevad',
        textOne:
          'Enesekindlus kasvab, kui pead endale antud sõna. Anna siis lubadusi, mida suudad pidada ka halval päeval.',
        textTwo:
          '“Iga õhtusöögi juurde üks köögivili” sobib. “Ei iial enam šokolaadi” ei sobi. Iga peetud väike lubadus teeb järgmise natuke lihtsamaks.',
      },
      4: {
        title: 'Jälgi oma sõnu',
        textOne: 'Kuula, kuidas sa endaga pärast suurt einet räägid. Kas ütleksid nii ka sõbrale?',
        textTwo:
          'Proovi otsuste asemel lihtsaid fakte. “Sõin rohkem, kui vaja, ja olin stressis” on midagi, millega saab edasi minna. “Mul pole distsipliini” ei ole isegi tõsi.',
      },
      5: {
        title: 'Sinu enda mõõdupuu',
        textOne:
          'Sinu voos olevad kehad on poseeritud, valgustatud ja töödeldud. Enda võrdlemine nendega on mäng, mida keegi ei võida.',
        textTwo:
          'Võrdle end eelmise kuu endaga. Kas magad paremini? Kas trepp tundub lühem? Ka need on tulemused ja ükski kaal neid ei näita.',
      },
      6: {
        title: 'Ole enda poolel',
        textOne:
          'Tuleb päevi, mil miski ei lähe plaani järgi. Need käivad iga püsiva muutuse juurde.',
        textTwo:
          'Söö järgmine eine nii, nagu midagi poleks juhtunud. Kui mõtted toidust või oma kehast võtavad suure osa päevast, räägi kellegagi, keda usaldad, või arstiga. Ka see on tugevus.',
      },
    },
  },
  7: {
    title: 'Tervislik ostukorv',
    slides: {
      1: {
        title: 'Enne söö, siis osta',
        textOne:
          'Tühi kõht täidab ostukäru. Kui kõht on tühi, tundub kõik hea mõttena, eriti see, mida saab autos süüa.',
        textTwo:
          'Söö enne minekut vahepala. See on odavaim viis vähem küpsiseid koju tuua ja ei nõua üldse tahtejõudu.',
      },
      2: {
        title: 'Kirjuta nimekiri',
        textOne:
          'Plaani kolm või neli õhtusööki, vaata, mis on juba külmkapis, ja kirjuta ülejäänu üles. Nimekiri mõtleb sinu eest.',
        textTwo:
          'Jäta üks õhtu toidujääkide jaoks vabaks. Viskad vähem ära ja oled selle üle rõõmus päeval, mil kõik võtab kauem aega.',
      },
      3: {
        title: 'Alusta rohelisest',
        textOne:
          'Alusta puu- ja köögiviljaosakonnast ning täida seal hea osa kärust. Hooajaline maitseb kõige paremini ja maksab vähem.',
        textTwo:
          'Vali üks asi, mida ostad harva. Apteegitilli mugul või kotitäis läätsi võib väsinud menüü taas ellu äratada.',
      },
      4: {
        title: 'Külmutatud sobib hästi',
        textOne:
          'Külmutatud köögiviljad korjatakse küpsena ja külmutatakse peagi, nii et enamik vitamiine jääb alles. Samuti ootavad need kannatlikult, kuni neid vajad.',
        textTwo:
          'Sama kehtib konservubade, -tomatite ja -kala kohta. Vali need, millele pole suhkrut lisatud ja milles on vähe soola.',
      },
      5: {
        title: 'Loe tagakülge',
        textOne:
          'Koostisosad on reas kaalu järgi, suurim kogus esimesena. Kolm esimest ütlevad enamiku sellest, mida on vaja teada.',
        textTwo:
          'Kahe toote võrdlemiseks vaata väärtusi 100 grammi kohta. Pakil olevad portsjonid on tihti väiksemad kui kellegi tegelik portsjon.',
      },
      6: {
        title: 'Tee kodus lihtsaks',
        textOne:
          'Mida köögis pole, see ei saa sind öösel kutsuda. Kui jäätisele on raske vastu panna, osta üks siis, kui selle järele isu on.',
        textTwo:
          'Pese ja lõika osa köögivilju kohe, kui koju jõuad. Kümme minutit praegu ja tervislik valik on terve nädala kõige kiirem.',
      },
    },
  },
  8: {
    title: 'Hommiku- või õhtusöök vahele?',
    slides: {
      1: {
        title: 'Lühike vastus',
        text: 'Jäta vahele see eine, millest tunned vähem puudust. Kui paastud kuusteist tundi, jääb üks põhieine tavaliselt ära ja mõlemad viisid võivad toimida. Lõpuks otsustavad su söögiisu, töö ja inimesed, kellega sulle meeldib süüa. Plaani, mis sobib su eluga, järgid ka järgmisel kuul.',
      },
      2: {
        title: 'Ilma hommikusöögita',
        textOne:
          'See sobib sulle, kui hommikul pole kõht kunagi tühi. Kohv või tee ilma piima ja suhkruta aitab hilise esimese eineni välja.',
        textTwo:
          'Õhtusöök pere või sõpradega jääb alles. Jälgi vaid, et lõuna oleks päris eine, muidu võib õhtust saada üks pikk näksimine.',
      },
      3: {
        title: 'Ilma õhtusöögita',
        textOne:
          'See sobib varajastele ärkajatele, kellel on hommikul kõht tühi. Sööd siis, kui oled aktiivne, ja lähed magama kerge kõhuga.',
        textTwo:
          'Ka süsivesikutega saab keha päeva alguses veidi paremini hakkama. Raske on seltskondlik pool, sest enamik kutseid on õhtuks.',
      },
      4: {
        title: 'Kuula oma päeva',
        textOne:
          'Treenid hommikul? Siis teeb hommikusöök pärast seda head. Töötad hilja? Siis on varajane viimane eine katsumus.',
        textTwo:
          'Proovi ühte viisi nädal või kaks ja pane kirja, kuidas sa magad, töötad ja end tunned. Siis proovi teist. Sinu enda märkmed on paremad kui ükski reegel.',
      },
      5: {
        title: 'Võid ka mitte midagi vahele jätta',
        text: 'Kaalu langetamiseks ei pea midagi vahele jätma. Kolm väiksemat einet päevas võivad viia sama tulemuseni ja paljudele on nii lihtsam elada. Kui eine vahelejätmine paneb sind terve päeva toidule mõtlema, on see hea põhjus valida teine tee.',
      },
      6: {
        title: 'Pane see toimima',
        textOne:
          'Hoia söögiajad iga päev umbes samad, ka nädalavahetusel. Nälg õpib ajakava selgeks umbes nädalaga.',
        textTwo:
          'Lisa allesjäänud einetele valku ja köögivilju, sest neil on nüüd rohkem teha. Ja joo piisavalt, sest janu armastab end näljaks maskeerida.',
      },
    },
  },
  9: {
    title: 'Kas söögi kõrvale on hea juua?',
    slides: {
      1: {
        title: 'Vana hoiatus',
        textOne:
          'Võib-olla oled kuulnud, et vesi söögilauas lahjendab maomahla ja rikub seedimise. See kõlab loogiliselt.',
        textTwo:
          'Aga magu ei ole kindla seguga klaas. Ta toodab nii palju hapet, kui eine vajab, ja jook ei takista tal oma tööd teha.',
      },
      2: {
        title: 'Mida vesi teeb',
        text: 'Vesi pehmendab toitu ja aitab selle teele. See annab ka ruumi pausideks: lonks suutäite vahel võtab tempo maha ja sa märkad varem, et kõht on täis. Kui sööd palju kiudaineid, vajad vett veel rohkem, sest kiudained saavad oma tööd teha ainult siis, kui neil on midagi imada.',
      },
      3: {
        title: 'Enne einet',
        textOne:
          'Klaas vett veidi enne sööki võib suurema nälja maha võtta. Mõned söövad nii natuke vähem.',
        textTwo:
          'See on lihtne nipp, millel enamiku jaoks pole varjukülgi. Kui suur joogikogus teeb kõhu puhituks, joo väikeste lonksudena ja jaga need päeva peale.',
      },
      4: {
        title: 'Jälgi kaloreid',
        textOne:
          'Mahl, limonaad, õlu ja magus kohv annavad kaloreid, mis peaaegu ei täida kõhtu. Kaks klaasi õhtusöögi kõrvale võivad võrduda teise portsjoniga.',
        textTwo:
          'Tee veest oma igapäevane jook ja võta teisi sellena, mis nad on. Kui tavaline vesi tüütab, aitab sidrun, münt või kurk.',
      },
      5: {
        title: 'Kohv ja tee',
        textOne:
          'Kohv ning must ja roheline tee raskendavad kehal taimedest raua omastamist. See on oluline, kui su rauatase on madal.',
        textTwo:
          'Joo neid pigem umbes tund pärast sööki. Veidi apelsinimahla või paprikat läätsede kõrval teeb vastupidist ja aitab raual imenduda.',
      },
      6: {
        title: 'Niisiis, terviseks!',
        text: 'Joo söögi kõrvale, kui soovid, ja ära joo, kui ei taha. Enamikul päevadel on janu hea teejuht. Kuumadel päevadel, treenides ja vanemaks saades joo veidi enne, kui janu tunned. Kui arst on sulle piiri seadnud, siis kehtib see.',
      },
    },
  },
  10: {
    title: 'Mida paast teeb keha ja vaimuga',
    slides: {
      1: {
        title: 'Esimesed tunnid',
        textOne:
          'Pärast einet elab keha sellest, mida just sõid, ja paneb ülejäänu kõrvale. Insuliini, varumise eest vastutava hormooni tase on kõrge.',
        textTwo:
          'Mõne tunni pärast see langeb ja tee varudeni avaneb. Sa ei märka suurt midagi, välja arvatud ehk korisev kõht.',
      },
      2: {
        title: 'Suur ümberlülitus',
        textOne:
          'Kui maksa talletatud suhkur hakkab otsa saama, põletab keha rohkem rasva. Paljudel algab see umbes kaheteistkümne tunni järel.',
        textTwo:
          'Osa rasvast muutub ketokehadeks, mida aju saab kütusena kasutada. Kui kiiresti see juhtub, sõltub viimasest einest ja sellest, kui palju sa liigud.',
      },
      3: {
        title: 'Aeg koristada',
        textOne:
          'Rakud võtavad kulunud osad koost lahti ja kasutavad neid uuesti. Paast näib seda puhastust soodustavat, vähemalt loomadel.',
        textTwo:
          'Kui palju igapäevane paast inimestele annab, seda alles uuritakse. See on kena mõte, aga mitte põhjus olla näljas kauem, kui hea tundub.',
      },
      4: {
        title: 'Selgem pea?',
        textOne:
          'Mõned tunnevad end paastu ajal erksa ja keskendununa. Teised saavad peavalu ja muutuvad äkiliseks, eriti esimesel nädalal.',
        textTwo:
          'Mõlemat tuleb tihti ette. Joo piisavalt ja vali lühem paast, kui need ei möödu. Kui tekib värisemine, pearinglus või segasus, lõpeta paast ja söö kohe midagi magusat.',
      },
      5: {
        title: 'Rahulikum söögiisu',
        textOne:
          'Kindlad ajad teevad lõpu pidevale küsimusele, kas võtaks midagi väikest. Paljude jaoks on see parim osa.',
        textTwo:
          'Õpid ka, et nälg ei ole häire. Ta tuleb, ta läheb ja sina otsustad, mida sellega teha. Sellest on abi ka paastuta päevadel.',
      },
    },
  },
};
