export const stories = {
  1: {
    title: 'Je sladkor res škodljiv?',
    slides: {
      1: {
        title: 'Sladkor ni strup',
        textOne:
          'Telo poganja glukoza, preprost sladkor. Pridobi jo iz sadja, kruha, riža in mleka prav tako kot iz bonbonov.',
        textTwo:
          'Pomembno je, koliko sladkorja pojeste, kako pogosto in kaj je ob njem. Žlička v kavi dobrega dne ne bo pokvarila.',
      },
      2: {
        title: 'Naravni ali dodani?',
        text: 'Sladkor v jabolku pride z vodo in vlakninami, zato v kri prehaja počasi in nasiti. Sladkor v gazirani pijači ne prinese skoraj ničesar drugega: v minuti popijete toliko sladkorja, kot ga je v nekaj jabolkih, in ste še vedno lačni. Zato zdravnike skrbi dodani sladkor, ne sadje.',
      },
      3: {
        title: 'Kje se skriva',
        textOne:
          'Kečap, sadni jogurt, granola, solatni preliv in ledeni čaj so pogosto slajši, kot se zdijo.',
        textTwo:
          'Preberite seznam sestavin. Sirup, med, koncentrat soka in večina besed, ki se končajo na »oza«, so sladkor. Če je katera od njih blizu vrha, držite v roki sladico.',
      },
      4: {
        title: 'Zakaj si želite še',
        textOne:
          'Sladka hrana je hitra energija in možgani vas nagradijo, ko jo najdete. To je bilo koristno, dokler je sladko pomenilo zrele jagode. Ob avtomatu s čokoladicami je koristi manj.',
        textTwo:
          'Želja po sladkem je najmočnejša, ko ste utrujeni, pod stresom ali ste izpustili obrok. Spanec in pošteno kosilo naredita več kot močna volja.',
      },
      5: {
        title: 'Sladko ravnovesje',
        textOne:
          'Sladico pojejte po obroku, ne samostojno. Zadovoljni boste z manj, krvni sladkor pa bo naraščal počasneje.',
        textTwo:
          'Zmanjšujte po malem, vsak teden malo manj v kavo. Okus se navadi in nekega dne se vam bo stara količina zdela veliko presladka.',
      },
    },
  },
  2: {
    title: 'Post: miti in dejstva',
    slides: {
      1: {
        title: 'Mit: Stradali boste',
        textOne: 'Noč brez hrane telo prestane vsak dan. Prav za to si od obrokov shrani energijo.',
        textTwo:
          'Lakota prihaja v valovih in pogosto mine sama. Pomagajo voda, čaj ali črna kava. Če se vam vrti ali vam ni dobro, prenehajte in jejte.',
      },
      2: {
        title: 'Mit: Mišice izginejo',
        textOne:
          'Šestnajsturni post vas ne bo stal mišic. Telo najprej poseže po zalogah sladkorja in maščobe.',
        textTwo:
          'Mišice izgubljate, če več tednov jeste premalo in se skoraj ne gibate. V času obrokov zaužijte dovolj beljakovin ter še naprej dvigujte, nosite in hodite po stopnicah.',
      },
      3: {
        title: 'Mit: Jejte karkoli',
        textOne:
          'Post določa čas obrokov, ne njihove vsebine. Osem ur je več kot dovolj za celodnevno zalogo čipsa.',
        textTwo:
          'Če post pomaga pri teži, je to zato, ker ljudje v krajšem oknu pojedo manj. Z zelenjavo, beljakovinami in polnozrnatimi živili je to lažje.',
      },
      4: {
        title: 'Mit: Daljši je boljši',
        text: 'Post, ki ga lahko ponovite, je vreden več kot junaški post, ki se ga bojite. Mnogim ustreza dvanajst do šestnajst ur, od tega polovico prespijo. Zelo dolgi posti vas lahko oslabijo in se končajo z napadom na hladilnik. Poskusite jih samo, če se s tem strinja vaš zdravnik.',
      },
      5: {
        title: 'Dejstvo: Ni za vsakogar',
        textOne:
          'Post ni primeren za otroke in najstnike, med nosečnostjo in dojenjem ter za vse, ki so kdaj imeli motnjo hranjenja.',
        textTwo:
          'Če imate sladkorno bolezen ali ob obrokih jemljete zdravila, se najprej posvetujte z zdravnikom. In če vam post ne ustreza, vas bodo redni obroki enako dobro pripeljali do cilja.',
      },
    },
  },
  3: {
    title: 'Zakaj jesti z bližnjimi',
    slides: {
      1: {
        title: 'Več kot hrana',
        textOne:
          'Skupni obrok je premor, pogovor in razlog, da se usedete. Kaj je na krožniku, je skoraj drugotnega pomena.',
        textTwo:
          'Ni treba pripraviti pojedine. Juha in kruh z nekom, ki ga imate radi, sta lep večer in nihče se ne bo spomnil, ali so se prtički ujemali.',
      },
      2: {
        title: 'Jeste počasneje',
        text: 'Težko je hkrati klepetati in hlastati večerjo. Med dvema zgodbama vilice počivajo, želodec pa dobi čas, da možganom sporoči, da ima dovolj. To nekaj časa traja in krožnik, ki ga izpraznite sami pred zaslonom, je pogosto prazen že prej.',
      },
      3: {
        title: 'Bolje kuhate',
        textOne:
          'Malokdo speče cel pekač zelenjave samo zase. Za dva ali štiri je to nenadoma smiselno.',
        textTwo:
          'Razdelite si tudi delo. Eden reže, drugi meša, tretji pogrne mizo. Drug od drugega se boste naučili kakšnega trika in morda bo ostalo še za jutrišnje kosilo.',
      },
      4: {
        title: 'Otroci gledajo',
        textOne:
          'Otroci se učijo jesti tako, da opazujejo druge. Starš, ki uživa v brokoliju, prepriča bolj kot vsak govor o njem.',
        textTwo:
          'Naj si postrežejo sami in odločijo, koliko želijo. Nova hrana pogosto potrebuje veliko poskusov, zato jo ponujajte naprej, brez pritiska.',
      },
      5: {
        title: 'Telefoni niso vabljeni',
        text: 'Telefone odložite v drug prostor ali jih vsaj obrnite z zaslonom navzdol. Nekaj minut bo čudno, potem pa steče pogovor. Če želite obrok zabeležiti, ga fotografirajte, preden se usedete. Vse drugo lahko počaka, da bodo krožniki prazni.',
      },
      6: {
        title: 'Začnite z enim obrokom',
        textOne:
          'Če se vaši dnevi ne ujemajo, izberite en stalen obrok na teden. Nedeljski zajtrk šteje enako kot večerja.',
        textTwo:
          'Živite sami? Povabite soseda, pojdite na kosilo s sodelavko ali pokličite prijatelja, medtem ko oba kuhata. Družbo lahko načrtujete, tako kot nakupe.',
      },
    },
  },
  4: {
    title: 'Kako izbrati pameten prigrizek?',
    slides: {
      1: {
        title: 'Ste lačni?',
        textOne:
          'Preden odprete omarico, se vprašajte, ali bi zdaj pojedli navadno jabolko. Če je odgovor da, ste lačni.',
        textTwo:
          'Če pomaga samo piškot, ste morda utrujeni, zdolgočaseni ali žejni. Popijte kozarec vode, pojdite za nekaj minut na svež zrak in potem presodite.',
      },
      2: {
        title: 'Mislite v parih',
        textOne:
          'Dober prigrizek ima dva dela: nekaj z vlakninami in nekaj z beljakovinami ali maščobami. Skupaj vas držita pokonci do večerje.',
        textTwo:
          'Poskusite jabolko in arašidovo maslo, korenje in humus, jagodičevje in jogurt ali krekerje in sir. Vsak je pripravljen v približno minuti.',
      },
      3: {
        title: 'Pazite na porcijo',
        textOne:
          'Oreščki so odlična hrana, a z njimi hitro pretiravate. Majhna pest je prigrizek, pol vrečke je že obrok.',
        textTwo:
          'Porcijo dajte v skledico, vrečko pa pospravite. Bolj boste uživali kot pri jedi iz vrečke, ker boste opazili, da jeste.',
      },
      4: {
        title: 'Ne dajte se zavesti',
        textOne:
          'Številne ploščice, smutiji in zelenjavni čipsi so videti zdravi, v resnici pa so blizu bonbonom. Sprednja stran embalaže je oglas.',
        textTwo:
          'Obrnite jo. Kratek seznam sestavin, ki jih najdete v kuhinji, je dober znak. Prav tako več vlaknin in beljakovin kot sladkorja.',
      },
      5: {
        title: 'Naj bo pri roki',
        textOne:
          'Jemo tisto, kar najprej zagledamo. Sadje dajte na mizo, narezano zelenjavo pa v ospredje hladilnika. Piškoti lahko živijo na najvišji polici.',
        textTwo:
          'Za dolge dni vzemite kaj s seboj, na primer oreščke, banano ali kuhano jajce. Ceneje je kot v pekarni, dobra izbira pa je že za vami.',
      },
    },
  },
  5: {
    title: 'Kako nežno prekiniti post',
    slides: {
      1: {
        title: 'Počasi',
        textOne:
          'Po mnogih urah brez hrane si želodec želi mirnega začetka. Začnite s kozarcem vode in majhno porcijo.',
        textTwo:
          'Jejte počasi in počakajte nekaj minut, preden si vzamete še. Morda boste ugotovili, da potrebujete precej manj, kot mislijo vaše lačne oči.',
      },
      2: {
        title: 'Dobri prvi grižljaji',
        text: 'Izberite nekaj mehkega in preprostega: jogurt z jagodičevjem, umešana jajca, ovseno kašo, zelenjavno juho ali banano z nekaj oreščki. So lahko prebavljivi in prinesejo nekaj beljakovin ali vlaknin. Pravi obrok lahko sledi čez eno uro, ko se apetit umiri.',
      },
      3: {
        title: 'Kaj lahko počaka',
        textOne:
          'Ocvrta hrana, pekoče začimbe in veliki kupi surove zelenjave vam lahko na prazen želodec povzročijo krče.',
        textTwo:
          'Po sladkarijah in soku krvni sladkor poskoči in spet pade, zato boste kmalu znova lačni. Tudi alkohol udari močneje, zato naj počaka ali pa ga izpustite.',
      },
      4: {
        title: 'Načrtujte vnaprej',
        text: 'Najslabši čas za odločitev, kaj jesti, je trenutek, ko že smete. Prvi obrok pripravite, dokler ste še sproščeni: zvečer namočite ovsene kosmiče, skuhajte nekaj jajc ali zamrznite juho po porcijah. Potem bo konec posta užitek in ne nujni primer.',
      },
      5: {
        title: 'Naslednji obroki',
        textOne:
          'Ur brez hrane vam ni treba nadoknaditi. Jejte običajne obroke, dokler niste prijetno siti.',
        textTwo:
          'Polovico krožnika napolnite z zelenjavo, dodajte beljakovine, polnozrnata živila in malo olja. Bolje boste spali in lažje začeli naslednji post.',
      },
    },
  },
  6: {
    title: 'Z dobro hrano do samozavesti',
    slides: {
      1: {
        title: 'Hrana ni preizkus',
        textOne:
          'Niste dobri, ker ste jedli solato, in niste slabi, ker ste jedli krompirček. Hrana o vas nima mnenja.',
        textTwo:
          'Ljudje, ki opustijo občutek krivde, pogosto lažje jedo zdravo. Nimajo se čemu upirati in ničesar jim ni treba popravljati.',
      },
      2: {
        title: 'Kako hrana dvigne razpoloženje',
        textOne:
          'Možgani potrebujejo stalen dotok energije. Redni obroki vam prihranijo tresočo in razdražljivo uro pred večerjo.',
        textTwo:
          'Ribe, oreščki, stročnice in listnata zelenjava prinesejo snovi, iz katerih so zgrajeni možgani in živci.',
        textThree: 'In če si skuhate pošteno večerjo samo zase, to pove, da ste vredni truda.',
      },
      3: {
        title: 'Majhne obljube štejejo',
        textOne:
          'Samozavest raste, ko držite besedo, ki ste jo dali sebi. Zato si obljubite to, kar lahko izpolnite tudi na slab dan.',
        textTwo:
          '»Zelenjava ob vsaki večerji« bo v redu. »Nikoli več čokolade« ne. Vsaka majhna izpolnjena obljuba olajša naslednjo.',
      },
      4: {
        title: 'Pazite na besede',
        textOne: 'Prisluhnite, kako govorite s seboj po obilnem obroku. Bi to rekli prijatelju?',
        textTwo:
          'Namesto sodb poskusite z golimi dejstvi. »Bilo je več, kot je treba, za mano pa je naporen dan« je nekaj, s čimer lahko delate. »Nimam discipline« pa sploh ni res.',
      },
      5: {
        title: 'Vaše lastno merilo',
        textOne:
          'Telesa na družbenih omrežjih so postavljena, osvetljena in obdelana. Primerjanje z njimi je igra, v kateri nihče ne zmaga.',
        textTwo:
          'Primerjajte se s seboj izpred enega meseca. Bolje spite? Se zdijo stopnice krajše? Tudi to so rezultati in nobena tehtnica jih ne bo pokazala.',
      },
      6: {
        title: 'Bodite na svoji strani',
        textOne:
          'Prišli bodo dnevi, ko nič ne bo šlo po načrtu. Spadajo k vsaki spremembi, ki traja.',
        textTwo:
          'Naslednji obrok pojejte, kot da se ni nič zgodilo. Če vam misli o hrani ali telesu vzamejo velik del dneva, se pogovorite z nekom, ki mu zaupate, ali z zdravnikom. Tudi to je moč.',
      },
    },
  },
  7: {
    title: 'Kako zdravo nakupovati živila',
    slides: {
      1: {
        title: 'Najprej jejte, nato kupujte',
        textOne:
          'Prazen želodec polni voziček. Ko ste lačni, se vse zdi dobra ideja, še posebej tisto, kar lahko pojeste že v avtu.',
        textTwo:
          'Pred odhodom pojejte kaj majhnega. To je najcenejši način, da domov prinesete manj piškotov, in ne zahteva nobene volje.',
      },
      2: {
        title: 'Napišite seznam',
        textOne:
          'Načrtujte tri ali štiri večerje, poglejte, kaj je že v hladilniku, in zapišite, kar manjka. Seznam bo mislil namesto vas.',
        textTwo:
          'En večer pustite prost za ostanke. Manj boste zavrgli in hvaležni boste na dan, ko bo vse trajalo dlje.',
      },
      3: {
        title: 'Začnite z zelenjavo',
        textOne:
          'Najprej pojdite k sadju in zelenjavi in tam napolnite dober del vozička. Kar je v sezoni, je najokusnejše in stane manj.',
        textTwo:
          'Izberite eno stvar, ki jo redko kupite. Gomolj koromača ali vrečka leče lahko znova oživi utrujen jedilnik.',
      },
      4: {
        title: 'Zamrznjeno je v redu',
        textOne:
          'Zamrznjeno zelenjavo poberejo zrelo in kmalu zatem zamrznejo, zato ohrani večino vitaminov. In potrpežljivo čaka, da jo potrebujete.',
        textTwo:
          'Enako velja za fižol, paradižnik in ribe v pločevinkah. Izberite tiste brez dodanega sladkorja in z malo soli.',
      },
      5: {
        title: 'Preberite hrbtno stran',
        textOne:
          'Sestavine so navedene po teži, največja količina je prva. Prve tri vam povedo večino tega, kar morate vedeti.',
        textTwo:
          'Za primerjavo dveh izdelkov poglejte vrednosti na 100 gramov. Porcije na embalaži so pogosto manjše od resničnih.',
      },
      6: {
        title: 'Olajšajte si doma',
        textOne:
          'Kar ni v vaši kuhinji, vas ponoči ne more poklicati. Če se sladoledu težko uprete, kupite enega, ko si ga zaželite.',
        textTwo:
          'Takoj ko pridete domov, operite in narežite nekaj zelenjave. Deset minut zdaj in zdrava izbira bo ves teden tudi najhitrejša.',
      },
    },
  },
  8: {
    title: 'Izpustiti zajtrk ali večerjo?',
    slides: {
      1: {
        title: 'Kratek odgovor',
        text: 'Izpustite obrok, ki ga boste manj pogrešali. Pri šestnajsturnem postu mora običajno odpasti en glavni obrok in obe možnosti lahko delujeta. Na koncu odločijo vaš apetit, služba in ljudje, s katerimi radi jeste. Načrta, ki ustreza vašemu življenju, se boste držali tudi naslednji mesec.',
      },
      2: {
        title: 'Brez zajtrka',
        textOne:
          'To vam ustreza, če zjutraj nikoli niste lačni. Kava ali čaj brez mleka in sladkorja vas pripelje do poznega prvega obroka.',
        textTwo:
          'Večerja z družino ali prijatelji vam ostane. Poskrbite le, da bo kosilo pravi obrok, sicer se lahko večer spremeni v en sam dolg prigrizek.',
      },
      3: {
        title: 'Brez večerje',
        textOne:
          'To ustreza jutranjim ljudem, ki se zbudijo lačni. Jeste, ko ste dejavni, in greste spat z lahkim želodcem.',
        textTwo:
          'Telo bolj zgodaj v dnevu tudi nekoliko bolje predela ogljikove hidrate. Težji je družabni del, saj je večina povabil za zvečer.',
      },
      4: {
        title: 'Prisluhnite svojemu dnevu',
        textOne:
          'Vadite zjutraj? Potem vam bo zajtrk po vadbi dobro del. Delate pozno? Potem bo zgodnji zadnji obrok boj.',
        textTwo:
          'Teden ali dva poskušajte en način in si zapisujte, kako spite, delate in se počutite. Nato poskusite drugega. Lastni zapiski so boljši od vsakega pravila.',
      },
      5: {
        title: 'Nobenega? Tudi to je v redu',
        text: 'Za hujšanje vam ni treba ničesar izpustiti. Trije manjši obroki na dan lahko prinesejo enak rezultat in mnogi z njimi lažje živijo. Če zaradi izpuščenega obroka ves dan mislite na hrano, je to dober razlog za drugo pot.',
      },
      6: {
        title: 'Da bo delovalo',
        textOne:
          'Jejte vsak dan ob približno istem času, tudi ob koncih tedna. Lakota se novega urnika nauči v približno tednu dni.',
        textTwo:
          'V obroke, ki ostanejo, dajte beljakovine in zelenjavo, saj imajo zdaj več dela. In pijte dovolj, ker se žeja rada preobleče v lakoto.',
      },
    },
  },
  9: {
    title: 'Je dobro piti med jedjo?',
    slides: {
      1: {
        title: 'Staro svarilo',
        textOne:
          'Morda ste slišali, da voda pri mizi redči želodčne sokove in kvari prebavo. Sliši se logično.',
        textTwo:
          'Toda želodec ni kozarec s stalno mešanico. Naredi toliko kisline, kolikor je obrok potrebuje, in pijača ga pri delu ne bo ustavila.',
      },
      2: {
        title: 'Kaj naredi voda',
        text: 'Voda zmehča hrano in ji pomaga na poti. Ustvari tudi premore: požirek med grižljaji vas upočasni in prej opazite, da ste siti. Če jeste veliko vlaknin, vodo potrebujete še bolj, saj lahko vlaknine opravijo svoje delo samo, če imajo kaj vpiti.',
      },
      3: {
        title: 'Pred obrokom',
        textOne:
          'Kozarec vode malo pred jedjo lahko omili lakoto. Nekateri tako pojedo nekoliko manj.',
        textTwo:
          'To je preprost trik, ki večini ne škodi. Če vas velike količine pijače napihnejo, pijte po majhnih požirkih in jih razporedite čez dan.',
      },
      4: {
        title: 'Pazite na kalorije',
        textOne:
          'Sok, gazirana pijača, pivo in sladkana kava prinesejo kalorije, ki skoraj ne nasitijo. Dva kozarca ob večerji sta lahko enaka dodatni porciji.',
        textTwo:
          'Vaša vsakdanja pijača naj bo voda, druge pa jemljite kot to, kar so. Če vas navadna voda dolgočasi, pomagajo limona, meta ali kumara.',
      },
      5: {
        title: 'Kava in čaj',
        textOne:
          'Kava ter črni in zeleni čaj telesu otežijo vsrkavanje železa iz rastlin. To je pomembno, če imate železa malo.',
        textTwo:
          'Raje jih popijte približno uro po obroku. Malo pomarančnega soka ali paprika ob leči naredi nasprotno in pomaga železu na poti v telo.',
      },
      6: {
        title: 'Pa na zdravje!',
        text: 'Pijte med jedjo, če vam to ustreza, in ne pijte, če vam ne. Žeja je večino dni dober vodnik. Ob vročih dneh, med vadbo in z leti popijte nekaj, še preden začutite žejo. Če vam je zdravnik določil omejitev, velja ta.',
      },
    },
  },
  10: {
    title: 'Kaj post naredi za telo in duha',
    slides: {
      1: {
        title: 'Prve ure',
        textOne:
          'Po obroku telo živi od tega, kar ste pravkar pojedli, ostalo pa shrani. Raven inzulina, hormona, ki skrbi za shranjevanje, je visoka.',
        textTwo:
          'Nekaj ur pozneje pade in odpre se pot do vaših zalog. Ne boste opazili veliko, morda le kruljenje v želodcu.',
      },
      2: {
        title: 'Velik preklop',
        textOne:
          'Ko začne zmanjkovati sladkorja, shranjenega v jetrih, telo kuri več maščobe. Pri mnogih se to začne po približno dvanajstih urah.',
        textTwo:
          'Del maščobe se spremeni v ketone, ki jih možgani lahko uporabijo kot gorivo. Kako kmalu se to zgodi, je odvisno od zadnjega obroka in od tega, koliko se gibate.',
      },
      3: {
        title: 'Čas za pospravljanje',
        textOne:
          'Celice razstavijo izrabljene dele in jih znova uporabijo. Kaže, da post to čiščenje spodbuja, vsaj pri živalih.',
        textTwo:
          'Koliko dnevni post koristi ljudem, še raziskujejo. To je lepa misel, a ne razlog, da bi bili lačni dlje, kot vam je prijetno.',
      },
      4: {
        title: 'Bolj bistra glava?',
        textOne:
          'Nekateri se med postom počutijo budne in zbrane. Druge boli glava in so hitro razdražljivi, predvsem prvi teden.',
        textTwo:
          'Oboje je pogosto. Pijte dovolj in izberite krajši post, če ne mine. Če se tresete, se vam vrti ali ste zmedeni, prekinite post in takoj pojejte kaj sladkega.',
      },
      5: {
        title: 'Mirnejši apetit',
        textOne:
          'Stalne ure obrokov končajo večno vprašanje, ali bi še malo prigriznili. Za mnoge je to najboljši del.',
        textTwo:
          'Naučite se tudi, da lakota ni alarm. Pride, mine, vi pa se lahko odločite, kaj boste z njo. To pomaga tudi na dneve brez posta.',
      },
    },
  },
};
