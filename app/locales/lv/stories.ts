export const stories = {
  1: {
    title: 'Vai cukurs tiešām jums kaitē?',
    slides: {
      1: {
        title: 'Cukurs nav inde',
        textOne:
          'Jūsu ķermenis darbojas ar glikozi, vienkāršo cukuru. To tas iegūst gan no augļiem, maizes, rīsiem un piena, gan no konfektēm.',
        textTwo:
          'Svarīgi ir tas, cik daudz cukura apēdat, cik bieži un kas nāk līdzi. Karotīte kafijā labu dienu nesabojās.',
      },
      2: {
        title: 'Dabīgs vai pievienots?',
        text: 'Ābolā cukurs nāk kopā ar ūdeni un šķiedrvielām, tāpēc asinīs nonāk lēni un dod sāta sajūtu. Limonādē tas nāk gandrīz viens: minūtes laikā var izdzert vairāku ābolu cukuru un joprojām gribēt ēst. Tāpēc ārsti raizējas par pievienoto cukuru, nevis par augļiem.',
      },
      3: {
        title: 'Kur tas slēpjas',
        textOne:
          'Kečups, jogurts ar piedevām, granola, salātu mērce un ledus tēja bieži ir saldāki, nekā šķiet.',
        textTwo:
          'Lasiet sastāvu. Sīrups, medus, sulas koncentrāts un lielākā daļa vārdu, kas beidzas ar “-oze”, ir cukurs. Ja kāds no tiem ir saraksta sākumā, jūs turat rokās desertu.',
      },
      4: {
        title: 'Kāpēc gribas vēl',
        textOne:
          'Salds ēdiens ir ātra enerģija, un smadzenes jūs par to apbalvo. Tas noderēja, kad salds nozīmēja nogatavojušās ogas. Pie uzkodu automāta tas noder mazāk.',
        textTwo:
          'Kāre ir visspēcīgākā, kad māc nogurums vai stress vai ir izlaista maltīte. Miegs un kārtīgas pusdienas palīdz vairāk nekā gribasspēks.',
      },
      5: {
        title: 'Salds līdzsvars',
        textOne:
          'Ēdiet desertu pēc maltītes, nevis tās vietā. Pietiks ar mazāk, un cukura līmenis asinīs celsies maigāk.',
        textTwo:
          'Samaziniet pa mazam solim, katru nedēļu kafijā liekot mazliet mazāk. Garša pielāgosies, un kādu dienu agrākais daudzums šķitīs pārāk salds.',
      },
    },
  },
  2: {
    title: 'Mīti par gavēni un patiesība',
    slides: {
      1: {
        title: 'Mīts: draud bads',
        textOne:
          'Neēst pa nakti — to ķermenis dara katru dienu. Tieši tāpēc tas no maltītēm noliek enerģiju malā.',
        textTwo:
          'Izsalkums nāk viļņiem un bieži pāriet pats. Palīdzēs ūdens, tēja vai melna kafija. Ja reibst galva vai kļūst slikti, pārtrauciet un paēdiet.',
      },
      2: {
        title: 'Mīts: muskuļi izkūst',
        textOne:
          'Sešpadsmit stundu gavēnis muskuļus neatņems. Ķermenis vispirms ķeras pie cukura un tauku rezervēm.',
        textTwo:
          'Muskuļi zūd, ja nedēļām ilgi ēd par maz un gandrīz nekustas. Ēšanas laikā uzņemiet pietiekami daudz olbaltumvielu un turpiniet celt, nest un kāpt pa kāpnēm.',
      },
      3: {
        title: 'Mīts: var ēst jebko',
        textOne:
          'Gavēnis nosaka, kad ēdat, nevis ko ēdat. Astoņās stundās var apēst čipsus visai dienai.',
        textTwo:
          'Ja gavēnis palīdz zaudēt svaru, tad tāpēc, ka īsākā logā apēd mazāk. Ar dārzeņiem, olbaltumvielām un pilngraudu produktiem tas ir vieglāk.',
      },
      4: {
        title: 'Mīts: jo ilgāk, jo labāk',
        text: 'Gavēnis, ko varat atkārtot, ir vērtīgāks par varonīgu, no kura baidāties. Daudzi labi jūtas ar divpadsmit līdz sešpadsmit stundām, no kurām pusi noguļ. Ļoti garš gavēnis var novājināt un beigties ar uzbrukumu ledusskapim. Mēģiniet to tikai ar ārsta piekrišanu.',
      },
      5: {
        title: 'Fakts: der ne visiem',
        textOne:
          'Gavēnis nav domāts bērniem un pusaudžiem, grūtniecības un zīdīšanas laikam, kā arī tiem, kam ir vai ir bijuši ēšanas traucējumi.',
        textTwo:
          'Ja jums ir diabēts vai zāles jālieto ēdienreizēs, vispirms jautājiet ārstam. Un, ja gavēnis nav jums, regulāras maltītes aizvedīs līdz mērķim tikpat labi.',
      },
    },
  },
  3: {
    title: 'Kāpēc ir vērts ēst kopā ar tuviniekiem',
    slides: {
      1: {
        title: 'Vairāk nekā ēdiens',
        textOne:
          'Kopīga maltīte ir pauze, saruna un iemesls apsēsties. Kas ir uz šķīvja, ir gandrīz otršķirīgi.',
        textTwo:
          'Dzīres nav vajadzīgas. Zupa un maize kopā ar kādu, kas jums patīk, jau ir labs vakars, un neviens neatcerēsies, vai salvetes saskanēja.',
      },
      2: {
        title: 'Jūs ēdat lēnāk',
        text: 'Grūti vienlaikus sarunāties un rīt vakariņas. Starp diviem stāstiem dakšiņa atpūšas, un kuņģis paspēj pateikt smadzenēm, ka ir gana. Tas prasa brīdi, un vienatnē pie ekrāna šķīvis bieži vien ir tukšs jau ātrāk.',
      },
      3: {
        title: 'Jūs gatavojat labāk',
        textOne:
          'Retais cep veselu pannu dārzeņu tikai sev. Diviem vai četriem tam pēkšņi ir jēga.',
        textTwo:
          'Dalieties arī darbā. Viens griež, otrs maisa, trešais klāj galdu. Noskatīsiet cits cita knifus, un varbūt kas paliks arī rītdienas pusdienām.',
      },
      4: {
        title: 'Bērni skatās',
        textOne:
          'Bērni mācās ēst, vērojot citus. Vecāki, kam garšo brokoļi, pārliecina vairāk nekā jebkura runa par tiem.',
        textTwo:
          'Ļaujiet viņiem pašiem uzlikt ēdienu un izlemt, cik gribas. Jauns ēdiens bieži jāmēģina daudzas reizes, tāpēc turpiniet piedāvāt bez spiediena.',
      },
      5: {
        title: 'Telefoni nav aicināti',
        text: 'Nolieciet telefonus citā istabā vai vismaz ar ekrānu uz leju. Dažas minūtes būs dīvaini, un tad sāksies saruna. Ja vēlaties pierakstīt maltīti, nofotografējiet to, pirms sēžaties. Viss pārējais var pagaidīt, līdz šķīvji ir tukši.',
      },
      6: {
        title: 'Sāciet ar vienu maltīti',
        textOne:
          'Ja jūsu dienas nesakrīt, izvēlieties vienu pastāvīgu maltīti nedēļā. Svētdienas brokastis skaitās tikpat daudz kā vakariņas.',
        textTwo:
          'Dzīvojat vienatnē? Uzaiciniet kaimiņu, pusdienojiet ar kolēģi vai piezvaniet draugam, kamēr abi gatavojat. Kompānija ir plānošanas jautājums, tāpat kā iepirkšanās.',
      },
    },
  },
  4: {
    title: 'Kā izvēlēties gudru uzkodu?',
    slides: {
      1: {
        title: 'Vai tas ir izsalkums?',
        textOne:
          'Pirms atverat skapīti, pajautājiet sev, vai tagad ēstu vienkāršu ābolu. Ja jā, tas ir izsalkums.',
        textTwo:
          'Ja derētu tikai cepums, varbūt tas ir nogurums, garlaicība vai slāpes. Izdzeriet glāzi ūdens, dažas minūtes paelpojiet svaigu gaisu un tad skatieties, kā jūtaties.',
      },
      2: {
        title: 'Domājiet pāros',
        textOne:
          'Labai uzkodai ir divas daļas: kas ar šķiedrvielām un kas ar olbaltumvielām vai taukiem. Kopā ar tām pietiks līdz vakariņām.',
        textTwo:
          'Pamēģiniet ābolu ar zemesriekstu sviestu, burkānus ar humosu, ogas ar jogurtu vai krekerus ar sieru. Katru var pagatavot apmēram minūtē.',
      },
      3: {
        title: 'Vērojiet porciju',
        textOne:
          'Rieksti ir lielisks ēdiens, un ar tiem ir ļoti viegli pārspīlēt. Maza sauja ir uzkoda, bet puse paciņas jau ir maltīte.',
        textTwo:
          'Ieberiet porciju bļodiņā un paciņu nolieciet. Garšos labāk nekā no paciņas, jo pamanīsiet, ka ēdat.',
      },
      4: {
        title: 'Neļaujieties apmānam',
        textOne:
          'Daudzi batoniņi, smūtiji un dārzeņu čipsi izskatās veselīgi, bet ir tuvu saldumiem. Iepakojuma priekšpuse ir reklāma.',
        textTwo:
          'Apgrieziet to otrādi. Īss sastāvs ar to, ko atrastu virtuvē, ir laba zīme. Tāpat arī tas, ka šķiedrvielu un olbaltumvielu ir vairāk nekā cukura.',
      },
      5: {
        title: 'Turiet pa rokai',
        textOne:
          'Mēs ēdam to, ko ieraugām pirmo. Nolieciet augļus uz galda un sagrieztus dārzeņus ledusskapja priekšpusē. Cepumi var dzīvot augšējā plauktā.',
        textTwo:
          'Garām dienām paņemiet ko līdzi, piemēram, riekstus, banānu vai vārītu olu. Tas ir lētāk nekā maiznīcā, un laba izvēle jau ir izdarīta.',
      },
    },
  },
  5: {
    title: 'Kā saudzīgi beigt gavēni',
    slides: {
      1: {
        title: 'Nesteidzieties',
        textOne:
          'Pēc daudzām stundām bez ēdiena kuņģim patīk mierīgs sākums. Sāciet ar glāzi ūdens un nelielu porciju.',
        textTwo:
          'Ēdiet lēni un pagaidiet dažas minūtes, pirms ņemat vēl. Var izrādīties, ka vajag daudz mazāk, nekā domā izsalkušās acis.',
      },
      2: {
        title: 'Labi pirmie kumosi',
        text: 'Izvēlieties ko mīkstu un vienkāršu: jogurtu ar ogām, olu kulteni, auzu putru, dārzeņu zupu vai banānu ar dažiem riekstiem. Tie ir viegli sagremojami un dod mazliet olbaltumvielu vai šķiedrvielu. Īsta maltīte var sekot pēc stundas, kad apetīte nomierinājusies.',
      },
      3: {
        title: 'Kas var pagaidīt',
        textOne:
          'Cepts ēdiens, asas garšvielas un lielas jēlu dārzeņu kaudzes tukšā dūšā var izraisīt krampjus.',
        textTwo:
          'No saldumiem un sulas cukura līmenis asinīs strauji ceļas un atkal krīt, un drīz jūs atkal gribēsiet ēst. Arī alkohols iedarbojas spēcīgāk, tāpēc atstājiet to vēlākam laikam vai iztieciet bez tā.',
      },
      4: {
        title: 'Izplānojiet laikus',
        text: 'Sliktākais brīdis izlemt, ko ēst, ir tad, kad to jau drīkst. Sagatavojiet pirmo maltīti, kamēr vēl esat mierā: vakarā iemērciet auzas, novāriet dažas olas vai sasaldējiet zupu porcijās. Tad gavēņa beigas būs prieks, nevis glābšanas darbi.',
      },
      5: {
        title: 'Nākamās maltītes',
        textOne:
          'Izlaistās stundas nav jāatgūst. Ēdiet parastas maltītes, līdz jūtat patīkamu sātu.',
        textTwo:
          'Pusi šķīvja atvēliet dārzeņiem un pievienojiet olbaltumvielas, pilngraudu produktus un mazliet eļļas. Labāk gulēsiet, un nākamo gavēni būs vieglāk sākt.',
      },
    },
  },
  6: {
    title: 'Ēdiet labi un stipriniet pašcieņu',
    slides: {
      1: {
        title: 'Ēdiens nav eksāmens',
        textOne:
          'Salāti nepadara jūs par labu cilvēku, un frī kartupeļi — par sliktu. Ēdienam par jums nav viedokļa.',
        textTwo:
          'Tiem, kas atmet vainas sajūtu, bieži ir vieglāk ēst veselīgi. Nav pret ko dumpoties un nav ko izpirkt.',
      },
      2: {
        title: 'Kā ēdiens uzlabo garastāvokli',
        textOne:
          'Smadzenēm vajag vienmērīgu enerģijas pieplūdumu. Regulāras maltītes aiztaupa to trīcošo, īgno stundu pirms vakariņām.',
        textTwo:
          'Zivīs, riekstos, pupiņās un zaļajos lapu dārzeņos ir tas, no kā veidotas smadzenes un nervi.',
        textThree:
          'Un kārtīgas vakariņas, pagatavotas tikai sev, pasaka, ka jūsu dēļ ir vērts papūlēties.',
      },
      3: {
        title: 'Mazi solījumi skaitās',
        textOne:
          'Pārliecība aug, kad turat sev doto vārdu. Tāpēc dodiet solījumus, ko spējat turēt arī sliktā dienā.',
        textTwo:
          '“Dārzenis pie katrām vakariņām” derēs. “Nekad vairs šokolādi” ne. Katrs turēts mazs solījums atvieglo nākamo.',
      },
      4: {
        title: 'Uzmaniet vārdus',
        textOne:
          'Ieklausieties, kā runājat ar sevi pēc lielas maltītes. Vai tā jūs teiktu draugam?',
        textTwo:
          'Spriedumu vietā izmēģiniet vienkāršus faktus. “Apēdu vairāk, nekā vajadzēja, jo bija stress” — ar to jau var strādāt. “Man nav gribasspēka” pat nav taisnība.',
      },
      5: {
        title: 'Jūsu pašu mēraukla',
        textOne:
          'Ķermeņi jūsu telefonā pozē, ir izgaismoti un retušēti. Salīdzināties ar tiem ir spēle, kurā neviens neuzvar.',
        textTwo:
          'Salīdziniet sevi ar to, kā bija pirms mēneša. Vai miegs ir labāks? Vai kāpnes šķiet īsākas? Arī tie ir rezultāti, un nekādi svari tos neparādīs.',
      },
      6: {
        title: 'Esiet savā pusē',
        textOne:
          'Būs dienas, kad nekas neies pēc plāna. Tās pieder pie katras paliekošas pārmaiņas.',
        textTwo:
          'Nākamo maltīti ēdiet tā, it kā nekas nebūtu noticis. Ja domas par ēdienu vai ķermeni aizņem lielu daļu dienas, parunājiet ar kādu, kam uzticaties, vai ar ārstu. Arī tas ir spēks.',
      },
    },
  },
  7: {
    title: 'Kā veselīgi iepirkties',
    slides: {
      1: {
        title: 'Vispirms ēst, tad iepirkties',
        textOne:
          'Tukšs vēders piepilda ratiņus. Kad māc izsalkums, viss šķiet laba doma, īpaši tas, ko var apēst jau mašīnā.',
        textTwo:
          'Pirms iziešanas apēdiet kādu uzkodu. Tas ir lētākais veids, kā pārnest mājās mazāk cepumu, un gribasspēks tam nav vajadzīgs.',
      },
      2: {
        title: 'Uzrakstiet sarakstu',
        textOne:
          'Izplānojiet trīs vai četras vakariņas, apskatiet, kas jau ir ledusskapī, un pierakstiet pārējo. Saraksts domā jūsu vietā.',
        textTwo:
          'Vienu vakaru atstājiet pārpalikumiem. Izmetīsiet mazāk un priecāsieties par tiem dienā, kad viss ievelkas.',
      },
      3: {
        title: 'Sāciet ar dārzeņiem',
        textOne:
          'Sāciet augļu un dārzeņu nodaļā un piepildiet tur krietnu daļu ratiņu. Sezonas produkti garšo vislabāk un maksā mazāk.',
        textTwo:
          'Paņemiet vienu lietu, ko pērkat reti. Fenheļa bumbulis vai paciņa lēcu var atdzīvināt apnikušu ēdienkarti.',
      },
      4: {
        title: 'Saldēts arī der',
        textOne:
          'Saldētos dārzeņus novāc gatavus un drīz sasaldē, tāpēc tie saglabā lielāko daļu vitamīnu. Turklāt tie pacietīgi gaida, līdz jums vajadzēs.',
        textTwo:
          'Tas pats attiecas uz konservētām pupiņām, tomātiem un zivīm. Izvēlieties bez pievienota cukura un ar maz sāls.',
      },
      5: {
        title: 'Lasiet otru pusi',
        textOne:
          'Sastāvdaļas ir sarindotas pēc svara, sākot ar lielāko daudzumu. Pirmās trīs pasaka gandrīz visu, kas jāzina.',
        textTwo:
          'Lai salīdzinātu divus produktus, skatiet vērtības uz 100 gramiem. Uz iepakojuma norādītās porcijas bieži ir mazākas par īstajām.',
      },
      6: {
        title: 'Atvieglojiet sev dzīvi mājās',
        textOne:
          'Kā virtuvē nav, tas naktī nesauc. Ja saldējumam grūti pretoties, pērciet pa vienam, kad gribas.',
        textTwo:
          'Tiklīdz esat mājās, nomazgājiet un sagrieziet dārzeņus. Desmit minūtes tagad, un veselīgā izvēle visu nedēļu būs arī ātrākā.',
      },
    },
  },
  8: {
    title: 'Izlaist brokastis vai vakariņas?',
    slides: {
      1: {
        title: 'Īsā atbilde',
        text: 'Izlaidiet to maltīti, kuras mazāk pietrūks. Ja gavējat sešpadsmit stundas, no vienas pamatmaltītes parasti jāatsakās, un der abi varianti. Galu galā izšķir apetīte, darbs un cilvēki, ar kuriem jums patīk ēst. Jūsu dzīvei piemērots ir tas plāns, ko ievērosiet arī nākamajā mēnesī.',
      },
      2: {
        title: 'Bez brokastīm',
        textOne:
          'Tas der jums, ja no rīta nekad negribas ēst. Kafija vai tēja bez piena un cukura palīdzēs sagaidīt vēlu pirmo maltīti.',
        textTwo:
          'Jums paliek vakariņas ar ģimeni vai draugiem. Tikai parūpējieties, lai pusdienas ir īsta maltīte, citādi vakars var pārvērsties vienā garā uzkodā.',
      },
      3: {
        title: 'Bez vakariņām',
        textOne:
          'Tas der agrajiem putniem, kas pamostas izsalkuši. Jūs ēdat tad, kad esat kustībā, un ejat gulēt ar vieglu vēderu.',
        textTwo:
          'Turklāt dienas pirmajā pusē ķermenis mazliet labāk tiek galā ar ogļhidrātiem. Grūtākais ir sabiedriskā dzīve, jo lielākoties aicina vakarā.',
      },
      4: {
        title: 'Ieklausieties savā dienā',
        textOne:
          'Vai trenējaties no rīta? Tad brokastis pēc treniņa nāks par labu. Vai strādājat līdz vēlam vakaram? Tad agra pēdējā maltīte būs grūta.',
        textTwo:
          'Nedēļu vai divas izmēģiniet vienu variantu un pierakstiet, kā guļat, strādājat un jūtaties. Tad izmēģiniet otru. Jūsu pašu pieraksti ir labāki par jebkuru likumu.',
      },
      5: {
        title: 'Var neizlaist neko',
        text: 'Lai zaudētu svaru, nekas nav jāizlaiž. Trīs mazākas maltītes dienā var dot to pašu rezultātu, un daudziem ar tām ir vieglāk dzīvot. Ja izlaista maltīte liek visu dienu domāt par ēdienu, tas ir labs iemesls izvēlēties citu ceļu.',
      },
      6: {
        title: 'Lai izdotos',
        textOne:
          'Katru dienu turieties pie apmēram tām pašām stundām, arī nedēļas nogalēs. Izsalkums iemācīsies grafiku apmēram nedēļā vai divās.',
        textTwo:
          'Atlikušajās maltītēs lieciet olbaltumvielas un dārzeņus, jo tām tagad ir vairāk darba. Un dzeriet pietiekami, jo slāpēm patīk izlikties par izsalkumu.',
      },
    },
  },
  9: {
    title: 'Vai ir labi dzert ēšanas laikā?',
    slides: {
      1: {
        title: 'Sens brīdinājums',
        textOne:
          'Varbūt dzirdējāt, ka ūdens pie galda atšķaida kuņģa sulu un bojā gremošanu. Izklausās loģiski.',
        textTwo:
          'Bet kuņģis nav glāze ar nemainīgu maisījumu. Tas ražo tik daudz skābes, cik maltītei vajag, un dzēriens tam netraucēs strādāt.',
      },
      2: {
        title: 'Ko dara ūdens',
        text: 'Ūdens mīkstina ēdienu un palīdz tam ceļā. Tas dod arī pauzes: malks starp kumosiem palēnina ēšanu, un ātrāk pamanāt sātu. Ja ēdat daudz šķiedrvielu, ūdens vajag vēl vairāk, jo šķiedrvielas darbojas tikai tad, ja tām ir ko uzsūkt.',
      },
      3: {
        title: 'Pirms maltītes',
        textOne:
          'Glāze ūdens īsi pirms ēšanas var mazināt izsalkumu. Daži cilvēki tad apēd mazliet mazāk.',
        textTwo:
          'Tas ir vienkāršs triks, kam vairumam no mums nav trūkumu. Ja no liela šķidruma daudzuma pūšas vēders, dzeriet maziem malkiem visas dienas garumā.',
      },
      4: {
        title: 'Vērojiet kalorijas',
        textOne:
          'Sula, limonāde, alus un salda kafija dod kalorijas, kas gandrīz nesniedz sātu. Divas glāzes pie vakariņām var līdzināties otrai porcijai.',
        textTwo:
          'Lai ikdienas dzēriens ir ūdens, bet pārējie — tas, kas tie ir. Ja tīrs ūdens apnīk, palīdzēs citrons, piparmētra vai gurķis.',
      },
      5: {
        title: 'Kafija un tēja',
        textOne:
          'Kafija un melnā vai zaļā tēja apgrūtina dzelzs uzņemšanu no augiem. Tas ir svarīgi, ja jums ir maz dzelzs.',
        textTwo:
          'Labāk dzeriet tās apmēram stundu pēc maltītes. Mazliet apelsīnu sulas vai paprikas pie lēcām dara pretējo un palīdz dzelzi uzņemt.',
      },
      6: {
        title: 'Tad priekā!',
        text: 'Dzeriet ēšanas laikā, ja patīk, un nedzeriet, ja negribas. Parasti slāpes ir labs padomdevējs. Karstās dienās, trenējoties un ar gadiem padzerieties, vēl pirms jūtat slāpes. Ja ārsts jums noteicis robežu, tad jāievēro tā.',
      },
    },
  },
  10: {
    title: 'Ko gavēnis dod ķermenim un prātam',
    slides: {
      1: {
        title: 'Pirmās stundas',
        textOne:
          'Pēc maltītes ķermenis dzīvo no tikko apēstā un pārējo noliek malā. Insulīna, hormona, kas rūpējas par krājumiem, ir daudz.',
        textTwo:
          'Pēc dažām stundām tā kļūst mazāk, un atveras ceļš pie rezervēm. Daudz nepamanīsiet, varbūt vienīgi kurkstošu vēderu.',
      },
      2: {
        title: 'Lielā pārslēgšanās',
        textOne:
          'Kad aknās uzkrātais cukurs iet uz beigām, ķermenis dedzina vairāk tauku. Daudziem tas sākas apmēram pēc divpadsmit stundām.',
        textTwo:
          'Daļa tauku kļūst par ketoniem, ko smadzenes var izmantot kā degvielu. Cik drīz tas notiek, atkarīgs no pēdējās maltītes un no tā, cik daudz kustaties.',
      },
      3: {
        title: 'Laiks sakārtot',
        textOne:
          'Šūnas izjauc nolietotās daļas un izmanto tās no jauna. Šķiet, ka gavēnis šo tīrīšanu veicina, vismaz dzīvniekiem.',
        textTwo:
          'Cik daudz ikdienas gavēnis dod cilvēkiem, vēl tiek pētīts. Tā ir jauka doma, bet ne iemesls badoties ilgāk, nekā jums ir labi.',
      },
      4: {
        title: 'Skaidrāka galva?',
        textOne:
          'Daži gavēņa laikā jūtas moži un koncentrējušies. Citiem sāp galva un viņi ātri aizkaitinās, īpaši pirmajā nedēļā.',
        textTwo:
          'Bieži gadās gan tā, gan tā. Dzeriet pietiekami un, ja nepāriet, izvēlieties īsāku gavēni. Ja parādās trīce, reibonis vai apjukums, pārtrauciet gavēni un uzreiz apēdiet ko saldu.',
      },
      5: {
        title: 'Rāmāka apetīte',
        textOne:
          'Noteiktas stundas izbeidz mūžīgo jautājumu, vai ko neuzkost. Daudziem tā ir labākā daļa.',
        textTwo:
          'Jūs arī iemācāties, ka izsalkums nav trauksmes signāls. Tas nāk un iet, un jūs izlemjat, ko ar to darīt. Tas palīdz arī dienās bez gavēņa.',
      },
    },
  },
};
