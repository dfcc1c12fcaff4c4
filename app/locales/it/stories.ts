export const stories = {
  1: {
    title: 'Lo zucchero fa davvero male?',
    slides: {
      1: {
        title: 'Lo zucchero non è veleno',
        textOne:
          'Il tuo corpo funziona a glucosio, uno zucchero semplice. Lo ricava dalla frutta, dal pane, dal riso e dal latte, non solo dalle caramelle.',
        textTwo:
          'Conta quanto ne mangi, quanto spesso e insieme a che cosa. Un cucchiaino nel caffè non rovina una buona giornata.',
      },
      2: {
        title: 'Naturale o aggiunto?',
        text: 'Lo zucchero di una mela arriva con acqua e fibre, quindi entra nel sangue lentamente e ti sazia. Quello di una bibita arriva quasi da solo: in un minuto puoi bere lo zucchero di qualche mela e avere ancora fame. Per questo i medici si preoccupano dello zucchero aggiunto e non della frutta.',
      },
      3: {
        title: 'Dove si nasconde',
        textOne:
          'Ketchup, yogurt alla frutta, granola, condimenti per insalata e tè freddo sono spesso più zuccherati di quanto sembri dal gusto.',
        textTwo:
          "Leggi l'elenco degli ingredienti. Sciroppo, miele, succo concentrato e quasi tutte le parole che finiscono in 'osio' sono zucchero. Se una di queste è tra le prime, hai in mano un dolce.",
      },
      4: {
        title: 'Perché ne vuoi ancora',
        textOne:
          'Il cibo dolce è energia veloce e il cervello ti premia quando lo trovi. Era utile quando dolce voleva dire frutti maturi. Lo è meno davanti a un distributore automatico.',
        textTwo:
          'Le voglie sono più forti quando hai sonno, sei sotto stress o hai saltato un pasto. Dormire e pranzare come si deve aiutano più della forza di volontà.',
      },
      5: {
        title: 'Un dolce equilibrio',
        textOne:
          'Mangia il dolce dopo un pasto, non da solo. Te ne basterà meno e la glicemia salirà più dolcemente.',
        textTwo:
          "Riduci a piccoli passi, con un po' meno zucchero nel caffè ogni settimana. Il gusto si abitua e un giorno la dose di prima ti sembrerà fin troppo dolce.",
      },
    },
  },
  2: {
    title: 'Miti sul digiuno e che cosa è vero',
    slides: {
      1: {
        title: 'Mito: morirai di fame',
        textOne:
          'Stare senza cibo durante la notte è una cosa che il corpo fa ogni giorno. È proprio per questo che mette da parte energia dai pasti.',
        textTwo:
          'La fame arriva a ondate e spesso passa da sola. Acqua, tè o caffè nero ti aiutano a superarla. Se ti gira la testa o ti senti male, fermati e mangia.',
      },
      2: {
        title: 'Mito: i muscoli spariscono',
        textOne:
          'Un digiuno di sedici ore non ti costerà i muscoli. Il corpo usa prima le sue riserve di zuccheri e grassi.',
        textTwo:
          'I muscoli si perdono quando mangi troppo poco per settimane e ti muovi appena. Quando mangi, assumi abbastanza proteine, e continua a sollevare pesi, a portare borse e a fare le scale.',
      },
      3: {
        title: 'Mito: puoi mangiare di tutto',
        textOne:
          "Il digiuno stabilisce l'orario dei pasti, non che cosa c'è dentro. In otto ore c'è tutto il tempo di mangiare patatine per una giornata intera.",
        textTwo:
          'Quando il digiuno aiuta con il peso, è perché in una finestra più breve si mangia meno. Verdure, proteine e cereali integrali lo rendono più facile.',
      },
      4: {
        title: 'Mito: più lungo è, meglio è',
        text: "Un digiuno che riesci a ripetere vale più di uno eroico che ti spaventa. Molte persone stanno bene con dodici-sedici ore, metà delle quali passate a dormire. I digiuni molto lunghi possono indebolirti e finire con un assalto al frigo. Provali solo se il tuo medico è d'accordo.",
      },
      5: {
        title: 'Fatto: non è per tutti',
        textOne:
          "Il digiuno non è adatto a bambini e adolescenti, in gravidanza o durante l'allattamento, né a chi ha avuto un disturbo alimentare.",
        textTwo:
          "Se hai il diabete o prendi medicine ai pasti, chiedi prima al tuo medico. E se il digiuno non fa per te, pasti regolari ti porteranno all'obiettivo altrettanto bene.",
      },
    },
  },
  3: {
    title: 'Perché mangiare con le persone che ami',
    slides: {
      1: {
        title: 'Più del cibo',
        textOne:
          "Un pasto insieme è una pausa, una conversazione e un motivo per sedersi. Quello che c'è nel piatto viene quasi dopo.",
        textTwo:
          'Non serve un banchetto. Zuppa e pane con qualcuno a cui vuoi bene fanno una bella serata, e nessuno ricorderà se i tovaglioli erano uguali.',
      },
      2: {
        title: 'Rallenti',
        text: "È difficile parlare e divorare la cena allo stesso tempo. Tra un racconto e l'altro la forchetta riposa e lo stomaco ha il tempo di dire al cervello che basta. Ci vuole un po', e un piatto mangiato da soli davanti a uno schermo spesso è vuoto già prima.",
      },
      3: {
        title: 'Cucini meglio',
        textOne:
          "Pochi infornano una teglia di verdure solo per sé. Per due o per quattro, all'improvviso ha senso.",
        textTwo:
          "Dividetevi anche il lavoro. Uno taglia, uno mescola, uno apparecchia. Imparerete i trucchi l'uno dell'altro e forse avanzerà qualcosa per il pranzo di domani.",
      },
      4: {
        title: 'I bambini ti guardano',
        textOne:
          'I bambini imparano a mangiare guardando gli altri. Un genitore che si gode i broccoli convince più di qualsiasi discorso.',
        textTwo:
          'Lascia che si servano da soli e decidano quanto ne vogliono. Per i cibi nuovi spesso servono molti tentativi: continua a proporli, senza insistere.',
      },
      5: {
        title: 'Telefoni non invitati',
        text: "Lasciate i telefoni in un'altra stanza, o almeno a faccia in giù. Per qualche minuto sembra strano, poi si comincia a parlare. Se vuoi registrare il pasto, scatta la foto prima di sederti. Tutto il resto può aspettare che i piatti siano vuoti.",
      },
      6: {
        title: 'Inizia con un pasto',
        textOne:
          'Se i vostri orari non coincidono, scegliete un pasto fisso a settimana. La colazione della domenica vale quanto una cena.',
        textTwo:
          'Vivi per conto tuo? Invita un vicino, pranza con un collega o chiama un amico mentre cucinate entrambi. La compagnia si organizza, come la spesa.',
      },
    },
  },
  4: {
    title: 'Come si sceglie uno spuntino intelligente?',
    slides: {
      1: {
        title: 'Hai fame?',
        textOne:
          'Prima di aprire la dispensa, chiediti se mangeresti subito una semplice mela. Se la risposta è sì, hai fame.',
        textTwo:
          "Se vuoi solo un biscotto, forse è stanchezza, noia o sete. Bevi un bicchiere d'acqua, prendi qualche minuto d'aria e poi senti come stai.",
      },
      2: {
        title: 'Pensa in coppia',
        textOne:
          'Un buono spuntino ha due parti: qualcosa con fibre e qualcosa con proteine o grassi. Insieme ti sostengono fino a cena.',
        textTwo:
          'Prova mela e burro di arachidi, carote e hummus, frutti di bosco e yogurt, cracker e formaggio. Ognuno si prepara in circa un minuto.',
      },
      3: {
        title: 'Occhio alla porzione',
        textOne:
          'La frutta a guscio è un ottimo cibo, ed è facilissimo esagerare. Una manciata è uno spuntino, mezzo sacchetto è un pasto.',
        textTwo:
          'Metti la porzione in una ciotola e riponi la confezione. Te la godrai più che mangiando dal sacchetto, perché ti accorgerai di mangiare.',
      },
      4: {
        title: 'Non farti ingannare',
        textOne:
          'Molte barrette, frullati e chips di verdure sembrano sani e sono quasi caramelle. Il davanti della confezione è pubblicità.',
        textTwo:
          'Girala. Un elenco breve di ingredienti che troveresti in una cucina è un buon segno. Lo sono anche più fibre e proteine che zuccheri.',
      },
      5: {
        title: 'Tienilo a portata di mano',
        textOne:
          'Mangiamo prima quello che vediamo. Metti la frutta sul tavolo e le verdure già tagliate davanti nel frigo. I biscotti possono stare sul ripiano più alto.',
        textTwo:
          'Per le giornate lunghe porta qualcosa con te: frutta a guscio, una banana o un uovo sodo. Costa meno del bar, e hai già scelto bene.',
      },
    },
  },
  5: {
    title: 'Il modo più dolce di interrompere il digiuno',
    slides: {
      1: {
        title: 'Fai con calma',
        textOne:
          "Dopo molte ore senza cibo, lo stomaco vorrebbe un inizio tranquillo. Comincia con un bicchiere d'acqua e una piccola porzione.",
        textTwo:
          'Mangia lentamente e aspetta qualche minuto prima di prenderne ancora. Potresti scoprire che ti serve molto meno di quanto credono i tuoi occhi affamati.',
      },
      2: {
        title: 'I primi bocconi giusti',
        text: "Scegli qualcosa di morbido e semplice: yogurt con frutti di bosco, uova strapazzate, porridge, una zuppa di verdure o una banana con frutta secca. Si digeriscono facilmente e portano un po' di proteine o fibre. Un pasto vero può seguire un'ora dopo, quando l'appetito si è calmato.",
      },
      3: {
        title: 'Che cosa può aspettare',
        textOne:
          'Fritti, spezie piccanti e montagne di verdure crude possono dare crampi a stomaco vuoto.',
        textTwo:
          "Dolci e succhi fanno salire e poi crollare la glicemia, e presto avrai di nuovo fame. Anche l'alcol colpisce di più: lascialo per dopo o lascialo perdere.",
      },
      4: {
        title: 'Pensaci prima',
        text: "Il momento peggiore per decidere che cosa mangiare è quando finalmente puoi farlo. Prepara il primo pasto finché hai ancora la calma per farlo: metti a bagno dell'avena la sera, fai bollire qualche uovo o congela la zuppa in porzioni. Così la fine del digiuno è un piacere e non un'emergenza.",
      },
      5: {
        title: 'I pasti successivi',
        textOne:
          'Non devi recuperare le ore che hai saltato. Fai pasti normali, finché la fame non è passata.',
        textTwo:
          "Riempi metà del piatto di verdure e aggiungi proteine, cereali integrali e un po' d'olio. Dormirai meglio e il prossimo digiuno sarà più facile da iniziare.",
      },
    },
  },
  6: {
    title: 'Mangia bene e rafforza la tua autostima',
    slides: {
      1: {
        title: 'Il cibo non è un esame',
        textOne:
          "Non sei una persona buona perché hai mangiato un'insalata, né cattiva perché hai mangiato le patatine. Il cibo non ti giudica.",
        textTwo:
          "Chi si libera dai sensi di colpa spesso trova più facile mangiare bene. Non c'è nulla a cui ribellarsi e nulla da farsi perdonare.",
      },
      2: {
        title: 'Come il cibo ti tira su',
        textOne:
          "Il cervello ha bisogno di energia costante. Con i pasti regolari ti risparmi l'ora nervosa e tremante prima di cena.",
        textTwo:
          'Pesce, frutta a guscio, legumi e verdure a foglia portano ciò di cui sono fatti il cervello e i nervi.',
        textThree: 'E cucinare una vera cena solo per te dice che ne vali la pena.',
      },
      3: {
        title: 'Le piccole promesse contano',
        textOne:
          'La fiducia cresce quando mantieni la parola che ti dai. Quindi fai promesse che puoi mantenere anche in una giornata storta.',
        textTwo:
          "'Una verdura a ogni cena' va bene. 'Mai più cioccolato' no. Ogni piccola promessa mantenuta rende un po' più facile la successiva.",
      },
      4: {
        title: 'Attenzione alle parole',
        textOne: 'Ascolta come ti parli dopo un pasto abbondante. Lo diresti a un amico?',
        textTwo:
          "Prova con i fatti al posto delle sentenze. 'Ho mangiato più del necessario ed ero sotto stress' è qualcosa su cui puoi lavorare. 'Non ho disciplina' non è nemmeno vero.",
      },
      5: {
        title: 'Il tuo metro di misura',
        textOne:
          'I corpi che vedi sui social sono in posa, illuminati e ritoccati. Confrontarli con il tuo è un gioco che non vince nessuno.',
        textTwo:
          "Confrontati con com'eri un mese fa. Dormi meglio? Le scale ti sembrano più corte? Anche questi sono risultati, e nessuna bilancia li mostra.",
      },
      6: {
        title: 'Stai dalla tua parte',
        textOne:
          'Ci saranno giorni in cui niente va come previsto. Fanno parte di ogni cambiamento che dura.',
        textTwo:
          'Fai il pasto successivo come se niente fosse. Se il pensiero del cibo o del tuo corpo occupa gran parte della giornata, parlane con qualcuno di cui ti fidi o con un medico. Anche questa è forza.',
      },
    },
  },
  7: {
    title: 'Come fare la spesa in modo sano',
    slides: {
      1: {
        title: 'Prima mangia, poi compra',
        textOne:
          'Uno stomaco vuoto riempie il carrello. Quando hai fame tutto sembra una buona idea, soprattutto quello che si può mangiare in auto.',
        textTwo:
          'Fai uno spuntino prima di uscire. È il modo più economico di portare a casa meno biscotti e non richiede nessuna forza di volontà.',
      },
      2: {
        title: 'Scrivi una lista',
        textOne:
          "Pianifica tre o quattro cene, guarda che cosa c'è già in frigo e scrivi il resto. La lista pensa al posto tuo.",
        textTwo:
          'Lascia libera una sera per gli avanzi. Butterai via meno e ti farà comodo il giorno in cui tutto richiede più tempo.',
      },
      3: {
        title: 'Inizia dal verde',
        textOne:
          'Comincia dal reparto frutta e verdura e riempi lì buona parte del carrello. Quello che è di stagione è più buono e costa meno.',
        textTwo:
          'Prendi una cosa che compri di rado. Un finocchio o un sacchetto di lenticchie possono ridare vita a un menu stanco.',
      },
      4: {
        title: 'Il surgelato va bene',
        textOne:
          'Le verdure surgelate vengono raccolte mature e congelate poco dopo, quindi conservano quasi tutte le vitamine. E aspettano con pazienza finché ti servono.',
        textTwo:
          'Lo stesso vale per legumi, pomodori e pesce in scatola. Scegli quelli senza zuccheri aggiunti e con poco sale.',
      },
      5: {
        title: 'Leggi il retro',
        textOne:
          'Gli ingredienti sono elencati in ordine di peso, a partire dal più abbondante. I primi tre ti dicono quasi tutto quello che serve sapere.',
        textTwo:
          'Per confrontare due prodotti, guarda i valori per 100 grammi. Le porzioni indicate sulla confezione sono spesso più piccole di quelle reali.',
      },
      6: {
        title: 'Semplificati la vita a casa',
        textOne:
          'Quello che non è in cucina non può chiamarti di notte. Se resistere al gelato è difficile, comprane uno solo quando ne hai voglia.',
        textTwo:
          "Lava e taglia un po' di verdure appena torni. Dieci minuti ora, e per tutta la settimana la scelta sana sarà quella più veloce.",
      },
    },
  },
  8: {
    title: 'Devo saltare la colazione o la cena?',
    slides: {
      1: {
        title: 'La risposta breve',
        text: "Salta il pasto che ti mancherà di meno. Se digiuni per sedici ore, di solito bisogna rinunciare a un pasto principale, e possono funzionare entrambi i modi. Alla fine decidono l'appetito, il lavoro e le persone con cui ti piace mangiare. Un piano adatto alla tua vita è quello che seguirai ancora tra un mese.",
      },
      2: {
        title: 'Senza colazione',
        textOne:
          'Fa per te se al mattino non hai mai fame. Caffè o tè senza latte né zucchero ti portano fino a un primo pasto più tardi.',
        textTwo:
          'Mantieni la cena con la famiglia o gli amici. Fai solo attenzione che il pranzo sia un pasto vero, o la sera può diventare un unico lungo spuntino.',
      },
      3: {
        title: 'Senza cena',
        textOne:
          'Fa per chi si alza presto e con appetito. Mangi quando sei in attività e vai a letto con lo stomaco leggero.',
        textTwo:
          "Inoltre il corpo gestisce un po' meglio i carboidrati nella prima parte della giornata. La parte difficile è quella sociale, perché quasi tutti gli inviti sono per la sera.",
      },
      4: {
        title: 'Ascolta la tua giornata',
        textOne:
          "Ti alleni al mattino? Allora una colazione subito dopo ti farà bene. Lavori fino a tardi? Allora anticipare l'ultimo pasto sarà una fatica.",
        textTwo:
          "Prova un modo per una o due settimane e annota come dormi, lavori e ti senti. Poi prova l'altro. I tuoi appunti valgono più di qualsiasi regola.",
      },
      5: {
        title: 'Va bene anche non saltare nulla',
        text: "Per perdere peso non devi saltare nulla. Tre pasti più piccoli al giorno possono portare allo stesso risultato, e per molte persone sono più facili da seguire. Se saltare un pasto ti fa pensare al cibo tutto il giorno, è un buon motivo per scegliere un'altra strada.",
      },
      6: {
        title: 'Fallo funzionare',
        textOne:
          'Mantieni più o meno gli stessi orari ogni giorno, anche nel weekend. La fame li impara in circa una settimana.',
        textTwo:
          'Metti proteine e verdure nei pasti che restano, perché ora hanno più da fare. E bevi abbastanza: alla sete piace travestirsi da fame.',
      },
    },
  },
  9: {
    title: 'Fa bene bere durante i pasti?',
    slides: {
      1: {
        title: 'Un vecchio avvertimento',
        textOne:
          "Forse hai sentito dire che l'acqua a tavola diluisce i succhi gastrici e rovina la digestione. Sembra logico.",
        textTwo:
          "Ma lo stomaco non è un bicchiere con una miscela fissa. Produce tutto l'acido che serve per il pasto, e una bevanda non gli impedisce di lavorare.",
      },
      2: {
        title: "Che cosa fa l'acqua",
        text: "L'acqua ammorbidisce il cibo e lo aiuta a proseguire. Crea anche delle pause: un sorso tra un boccone e l'altro ti fa rallentare e la sazietà si fa sentire prima. Se mangi molte fibre, l'acqua ti serve ancora di più, perché le fibre lavorano solo se hanno qualcosa da assorbire.",
      },
      3: {
        title: 'Prima del pasto',
        textOne:
          "Un bicchiere d'acqua poco prima di mangiare può smorzare la fame. Così alcune persone mangiano un po' meno.",
        textTwo:
          'È un trucco semplice e senza svantaggi per quasi tutti. Se bere molto in una volta ti gonfia, fai piccoli sorsi e distribuiscili durante la giornata.',
      },
      4: {
        title: 'Attenzione alle calorie',
        textOne:
          'Succhi, bibite, birra e caffè zuccherato portano calorie che saziano appena. Due bicchieri a cena possono valere quanto una seconda porzione.',
        textTwo:
          "Fai dell'acqua la tua bevanda di ogni giorno e tratta le altre per quello che sono. Se l'acqua da sola ti annoia, aiutano limone, menta o cetriolo.",
      },
      5: {
        title: 'Caffè e tè',
        textOne:
          'Il caffè e il tè nero o verde rendono più difficile assorbire il ferro dei vegetali. Conta se hai poco ferro.',
        textTwo:
          "Bevili piuttosto un'ora circa dopo il pasto. Un po' di succo d'arancia o qualche pezzetto di peperone con le lenticchie fa il contrario e aiuta ad assorbire il ferro.",
      },
      6: {
        title: 'Allora, cin cin!',
        text: "Bevi durante i pasti se ti piace, e non farlo se preferisci di no. Quasi sempre la sete è una buona guida. Nei giorni caldi, quando ti alleni e con l'avanzare dell'età, bevi un po' prima di avere sete. Se il tuo medico ti ha dato un limite, vale quello.",
      },
    },
  },
  10: {
    title: 'Che cosa fa il digiuno a corpo e mente',
    slides: {
      1: {
        title: 'Le prime ore',
        textOne:
          "Dopo un pasto il corpo vive di quello che hai appena mangiato e mette da parte il resto. L'insulina, l'ormone che si occupa delle scorte, è alta.",
        textTwo:
          'Qualche ora dopo scende e si apre la strada verso le riserve. Non noterai molto, a parte forse lo stomaco che brontola.',
      },
      2: {
        title: 'Il grande cambio',
        textOne:
          'Quando lo zucchero nel fegato scarseggia, il corpo brucia più grassi. Per molte persone succede dopo circa dodici ore.',
        textTwo:
          "Una parte del grasso diventa chetoni, che il cervello può usare come carburante. Quando succede dipende dall'ultimo pasto e da quanto ti muovi.",
      },
      3: {
        title: 'È ora di riordinare',
        textOne:
          'Le cellule smontano le parti consumate e le riutilizzano. Il digiuno sembra favorire queste pulizie, almeno negli animali.',
        textTwo:
          'Quanto faccia alle persone un digiuno quotidiano è ancora oggetto di studio. È un bel pensiero, ma non un motivo per restare senza cibo più a lungo di quanto ti senti.',
      },
      4: {
        title: 'Una mente più lucida?',
        textOne:
          'Alcune persone si sentono sveglie e concentrate mentre digiunano. Ad altre vengono mal di testa e nervosismo, soprattutto nella prima settimana.',
        textTwo:
          'Sono comuni entrambe le cose. Bevi abbastanza e scegli un digiuno più breve se non passano. Se hai tremori, capogiri o confusione, fermati e prendi subito qualcosa di dolce.',
      },
      5: {
        title: 'Un appetito più tranquillo',
        textOne:
          'Gli orari fissi mettono fine alla continua domanda se mangiare qualcosina. Per molti è la parte migliore.',
        textTwo:
          'Impari anche che la fame non è un allarme. Viene, va, e sei tu a decidere che cosa farne. Aiuta anche nei giorni senza digiuno.',
      },
    },
  },
};
