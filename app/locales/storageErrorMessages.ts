import { type locales } from '@/app/locales';
import { i18n } from '@/framework/i18n/i18n';

/**
 * Messages for storage errors. They are bundled separately from the translations, which may fail to
 * load for the same reason.
 */
interface StorageErrorMessages {
  unreadableTitle: string;
  unreadable: string;
  retry: string;
  notSaved: string;
  lostTitle: string;
  lost: string;
  /** Shown above all screens if the browser doesn't allow the app to store data. */
  notKept: string;
  /** Shown if the browser has lost all data since the last visit. */
  goneTitle: string;
  gone: string;
  /** Shown instead of `unreadable` in browsers, which can't open databases on a full disk. */
  unreadableInBrowser: string;
}

const en: StorageErrorMessages = {
  unreadableTitle: 'Your diary can’t be opened',
  unreadable: 'Nothing is lost: it stays on this phone as it is. Try again, or update the app.',
  retry: 'Try Again',
  notSaved: 'Your last changes aren’t saved yet. Is the phone’s storage full? Dovu keeps trying.',
  lostTitle: 'Part of your diary is missing',
  lost: 'It was damaged on this device and couldn’t be restored. Everything else is here.',
  notKept:
    'Your entries will be gone when you close this page, because your browser lets Dovu save nothing. Allow site data, or leave the private window.',
  goneTitle: 'Your diary is missing',
  gone: 'This browser has lost what Dovu had saved in it. You can start again.',
  unreadableInBrowser:
    'Your storage may be full. Free up space, restart your browser, and try again. Delete this site’s data only as a last resort: that erases your diary for good.',
};

const no: StorageErrorMessages = {
  unreadableTitle: 'Dagboken din kan ikke åpnes',
  unreadable:
    'Ingenting er tapt: Den ligger uendret på telefonen. Prøv igjen, eller oppdater appen.',
  retry: 'Prøv igjen',
  notSaved:
    'De siste endringene dine er ikke lagret ennå. Er lagringsplassen full? Dovu prøver videre.',
  lostTitle: 'En del av dagboken din mangler',
  lost: 'Den var skadet på denne enheten og kunne ikke gjenopprettes. Alt annet er her.',
  notKept:
    'Det du legger inn, er borte når du lukker denne siden, fordi nettleseren ikke lar Dovu lagre noe. Tillat nettstedsdata, eller gå ut av det private vinduet.',
  goneTitle: 'Dagboken din er borte',
  gone: 'Denne nettleseren har mistet det Dovu hadde lagret i den. Du kan begynne på nytt.',
  unreadableInBrowser:
    'Lagringsplassen kan være full. Frigjør plass, start nettleseren på nytt og prøv igjen. Slett dette nettstedets data bare som siste utvei: Da er dagboken din borte for godt.',
};

const texts: Record<keyof typeof locales, StorageErrorMessages> = {
  en,
  bg: {
    unreadableTitle: 'Дневникът ви не може да се отвори',
    unreadable:
      'Нищо не е загубено: той е непокътнат на този телефон. Опитайте отново или обновете приложението.',
    retry: 'Опитайте отново',
    notSaved:
      'Последните ви промени още не са запазени. Пълна ли е паметта на телефона? Dovu продължава да опитва.',
    lostTitle: 'Част от дневника ви липсва',
    lost: 'Тя е била повредена на това устройство и не можа да бъде възстановена. Всичко останало е тук.',
    notKept:
      'Записите ви ще изчезнат, когато затворите тази страница, защото браузърът не позволява на Dovu да запазва нищо. Разрешете данните на сайта или излезте от частния прозорец.',
    goneTitle: 'Дневникът ви липсва',
    gone: 'Този браузър е загубил всичко, което Dovu беше запазил в него. Можете да започнете отначало.',
    unreadableInBrowser:
      'Паметта може да е пълна. Освободете място, рестартирайте браузъра и опитайте отново. Изтривайте данните на този сайт само в краен случай: така дневникът ви ще се изгуби завинаги.',
  },
  cs: {
    unreadableTitle: 'Váš deník nejde otevřít',
    unreadable:
      'Nic se neztratilo: deník zůstává v telefonu beze změny. Zkuste to znovu nebo aktualizujte aplikaci.',
    retry: 'Zkusit znovu',
    notSaved: 'Vaše poslední změny ještě nejsou uložené. Nemáte plné úložiště? Dovu to zkouší dál.',
    lostTitle: 'Část vašeho deníku chybí',
    lost: 'Na tomto zařízení se poškodila a nepodařilo se ji obnovit. Všechno ostatní tu je.',
    notKept:
      'Až tuto stránku zavřete, vaše záznamy zmizí, protože prohlížeč nedovolí Dovu nic uložit. Povolte data webu, nebo opusťte anonymní okno.',
    goneTitle: 'Váš deník chybí',
    gone: 'Tento prohlížeč ztratil všechno, co v něm měl Dovu uložené. Můžete začít znovu.',
    unreadableInBrowser:
      'Možná máte plné úložiště. Uvolněte místo, restartujte prohlížeč a zkuste to znovu. Data tohoto webu smažte až v krajním případě: o deník tím nadobro přijdete.',
  },
  no,
  nb: no,
  da: {
    unreadableTitle: 'Din dagbog kan ikke åbnes',
    unreadable:
      'Intet er gået tabt: Den ligger uændret på telefonen. Prøv igen, eller opdatér appen.',
    retry: 'Prøv igen',
    notSaved: 'Dine seneste ændringer er ikke gemt endnu. Er lageret fuldt? Dovu prøver igen.',
    lostTitle: 'En del af din dagbog mangler',
    lost: 'Den var beskadiget på denne enhed og kunne ikke gendannes. Alt andet er her.',
    notKept:
      'Det, du indtaster, er væk, når du lukker siden, for din browser lader ikke Dovu gemme noget. Tillad webstedsdata, eller forlad det private vindue.',
    goneTitle: 'Din dagbog er væk',
    gone: 'Browseren har mistet det, som Dovu havde gemt i den. Du kan begynde forfra.',
    unreadableInBrowser:
      'Lageret er måske fuldt. Frigør plads, genstart din browser, og prøv igen. Slet kun dette websteds data som sidste udvej: Så er din dagbog væk for altid.',
  },
  de: {
    unreadableTitle: 'Ihr Tagebuch lässt sich nicht öffnen',
    unreadable:
      'Nichts ist verloren: Es liegt unverändert auf diesem Gerät. Versuchen Sie es erneut oder aktualisieren Sie die App.',
    retry: 'Erneut versuchen',
    notSaved:
      'Ihre letzten Änderungen sind noch nicht gespeichert. Ist der Speicher voll? Dovu versucht es weiter.',
    lostTitle: 'Ein Teil Ihres Tagebuchs fehlt',
    lost: 'Er war auf diesem Gerät beschädigt und ließ sich nicht wiederherstellen. Alles andere ist da.',
    notKept:
      'Ihre Einträge gehen verloren, wenn Sie diese Seite schließen, denn Ihr Browser lässt Dovu nichts speichern. Erlauben Sie Websitedaten oder verlassen Sie das private Fenster.',
    goneTitle: 'Ihr Tagebuch fehlt',
    gone: 'Dieser Browser hat verloren, was Dovu darin gespeichert hatte. Sie können neu beginnen.',
    unreadableInBrowser:
      'Vielleicht ist der Speicher voll. Schaffen Sie Platz, starten Sie Ihren Browser neu und versuchen Sie es noch einmal. Löschen Sie die Daten dieser Website nur, wenn nichts anderes hilft: Ihr Tagebuch ist dann endgültig verloren.',
  },
  el: {
    unreadableTitle: 'Το ημερολόγιό σας δεν ανοίγει',
    unreadable:
      'Δεν χάθηκε τίποτα: μένει όπως είναι σε αυτό το τηλέφωνο. Δοκιμάστε ξανά ή ενημερώστε την εφαρμογή.',
    retry: 'Δοκιμάστε ξανά',
    notSaved:
      'Οι τελευταίες αλλαγές σας δεν έχουν αποθηκευτεί ακόμα. Μήπως γέμισε ο χώρος του τηλεφώνου; Το Dovu συνεχίζει να προσπαθεί.',
    lostTitle: 'Λείπει ένα μέρος από το ημερολόγιό σας',
    lost: 'Είχε καταστραφεί σε αυτή τη συσκευή και δεν ήταν δυνατή η επαναφορά του. Όλα τα άλλα είναι εδώ.',
    notKept:
      'Οι καταγραφές σας θα χαθούν όταν κλείσετε αυτή τη σελίδα, γιατί το πρόγραμμα περιήγησης δεν αφήνει το Dovu να αποθηκεύσει τίποτα. Επιτρέψτε τα δεδομένα ιστοτόπων ή βγείτε από το ιδιωτικό παράθυρο.',
    goneTitle: 'Το ημερολόγιό σας λείπει',
    gone: 'Αυτό το πρόγραμμα περιήγησης έχασε ό,τι είχε αποθηκεύσει το Dovu. Μπορείτε να ξεκινήσετε ξανά.',
    unreadableInBrowser:
      'Ίσως έχει γεμίσει ο χώρος αποθήκευσης. Ελευθερώστε χώρο, επανεκκινήστε το πρόγραμμα περιήγησης και δοκιμάστε ξανά. Διαγράψτε τα δεδομένα αυτού του ιστοτόπου μόνο ως έσχατη λύση: το ημερολόγιό σας θα χαθεί οριστικά.',
  },
  es: {
    unreadableTitle: 'No se puede abrir su diario',
    unreadable:
      'No se ha perdido nada: sigue intacto en este teléfono. Inténtelo de nuevo o actualice la app.',
    retry: 'Reintentar',
    notSaved:
      'Sus últimos cambios aún no se han guardado. ¿Está lleno el almacenamiento? Dovu sigue intentándolo.',
    lostTitle: 'Falta una parte de su diario',
    lost: 'Estaba dañada en este dispositivo y no se ha podido recuperar. Todo lo demás está aquí.',
    notKept:
      'Sus registros desaparecerán al cerrar esta página, porque su navegador no permite que Dovu guarde nada. Permita los datos de sitios o salga de la ventana privada.',
    goneTitle: 'Su diario ha desaparecido',
    gone: 'Este navegador ha perdido lo que Dovu había guardado en él. Puede empezar de nuevo.',
    unreadableInBrowser:
      'Puede que el almacenamiento esté lleno. Libere espacio, reinicie el navegador e inténtelo de nuevo. Borre los datos de este sitio solo como último recurso: su diario se perderá para siempre.',
  },
  es_mx: {
    unreadableTitle: 'No se puede abrir tu diario',
    unreadable:
      'No se perdió nada: sigue intacto en este teléfono. Inténtalo de nuevo o actualiza la app.',
    retry: 'Intentar de nuevo',
    notSaved:
      'Tus últimos cambios aún no se guardan. ¿Está lleno el almacenamiento? Dovu lo sigue intentando.',
    lostTitle: 'Falta una parte de tu diario',
    lost: 'Estaba dañada en este dispositivo y no se pudo recuperar. Todo lo demás está aquí.',
    notKept:
      'Tus registros desaparecerán al cerrar esta página, porque tu navegador no permite que Dovu guarde nada. Permite los datos de sitios o sal de la ventana privada.',
    goneTitle: 'Tu diario desapareció',
    gone: 'Este navegador perdió lo que Dovu había guardado en él. Puedes empezar de nuevo.',
    unreadableInBrowser:
      'Tal vez el almacenamiento esté lleno. Libera espacio, reinicia el navegador e inténtalo de nuevo. Borra los datos de este sitio solo como último recurso: tu diario se perderá para siempre.',
  },
  et: {
    unreadableTitle: 'Sinu päevikut ei saa avada',
    unreadable:
      'Midagi pole kadunud: päevik on selles telefonis alles. Proovi uuesti või uuenda rakendust.',
    retry: 'Proovi uuesti',
    notSaved:
      'Sinu viimased muudatused pole veel salvestatud. Kas salvestusruum on täis? Dovu proovib edasi.',
    lostTitle: 'Osa sinu päevikust on puudu',
    lost: 'See oli selles seadmes kahjustatud ja seda ei saanud taastada. Kõik muu on alles.',
    notKept:
      'Sinu sissekanded kaovad, kui selle lehe sulged, sest brauser ei lase Dovul midagi salvestada. Luba saidi andmed või välju privaataknast.',
    goneTitle: 'Sinu päevik on kadunud',
    gone: 'See brauser on kaotanud selle, mille Dovu siia salvestas. Võid otsast alustada.',
    unreadableInBrowser:
      'Salvestusruum võib olla täis. Vabasta ruumi, taaskäivita brauser ja proovi uuesti. Kustuta selle saidi andmed ainult viimase abinõuna: siis kaob sinu päevik jäädavalt.',
  },
  fi: {
    unreadableTitle: 'Päiväkirjaasi ei voi avata',
    unreadable:
      'Mitään ei ole kadonnut: päiväkirja on tallessa tässä puhelimessa. Yritä uudelleen tai päivitä sovellus.',
    retry: 'Yritä uudelleen',
    notSaved:
      'Viimeisimpiä muutoksiasi ei ole vielä tallennettu. Onko tallennustila täynnä? Dovu yrittää edelleen.',
    lostTitle: 'Osa päiväkirjastasi puuttuu',
    lost: 'Se oli vioittunut tällä laitteella, eikä sitä voitu palauttaa. Kaikki muu on tallessa.',
    notKept:
      'Kirjauksesi katoavat, kun suljet tämän sivun, koska selaimesi ei anna Dovun tallentaa mitään. Salli sivuston tiedot tai poistu yksityisestä ikkunasta.',
    goneTitle: 'Päiväkirjasi on kadonnut',
    gone: 'Tämä selain on hukannut sen, mitä Dovu oli siihen tallentanut. Voit aloittaa alusta.',
    unreadableInBrowser:
      'Tallennustila voi olla täynnä. Vapauta tilaa, käynnistä selain uudelleen ja yritä uudestaan. Poista tämän sivuston tiedot vasta viimeisenä keinona: silloin päiväkirjasi katoaa lopullisesti.',
  },
  fr: {
    unreadableTitle: 'Impossible d’ouvrir votre journal',
    unreadable:
      'Rien n’est perdu : il reste intact sur ce téléphone. Réessayez ou mettez l’application à jour.',
    retry: 'Réessayer',
    notSaved:
      'Vos derniers changements ne sont pas encore enregistrés. La mémoire est-elle pleine ? Dovu réessaie.',
    lostTitle: 'Il manque une partie de votre journal',
    lost: 'Elle était endommagée sur cet appareil et n’a pas pu être restaurée. Tout le reste est là.',
    notKept:
      'Vos saisies disparaîtront à la fermeture de cette page, car votre navigateur empêche Dovu d’enregistrer quoi que ce soit. Autorisez les données de sites ou quittez la fenêtre privée.',
    goneTitle: 'Votre journal a disparu',
    gone: 'Ce navigateur a perdu ce que Dovu y avait enregistré. Vous pouvez recommencer.',
    unreadableInBrowser:
      'La mémoire est peut-être pleine. Libérez de l’espace, redémarrez votre navigateur et réessayez. Ne supprimez les données de ce site qu’en dernier recours : votre journal serait définitivement perdu.',
  },
  he: {
    unreadableTitle: 'לא ניתן לפתוח את היומן',
    unreadable: 'שום דבר לא אבד: היומן נשאר בטלפון כפי שהוא. נסו שוב או עדכנו את האפליקציה.',
    retry: 'נסו שוב',
    notSaved: 'השינויים האחרונים עדיין לא נשמרו. האם האחסון מלא? Dovu ממשיכה לנסות.',
    lostTitle: 'חלק מהיומן חסר',
    lost: 'הוא ניזוק במכשיר הזה ולא ניתן היה לשחזר אותו. כל השאר נמצא כאן.',
    notKept:
      'הרישומים שלכם ייעלמו כשתסגרו את הדף הזה, כי הדפדפן לא מאפשר ל-Dovu לשמור דבר. אפשרו נתוני אתרים, או צאו מהחלון הפרטי.',
    goneTitle: 'היומן שלכם חסר',
    gone: 'הדפדפן הזה איבד את מה ש-Dovu שמרה בו. אפשר להתחיל מחדש.',
    unreadableInBrowser:
      'ייתכן שהאחסון מלא. פנו מקום, הפעילו מחדש את הדפדפן ונסו שוב. מחקו את נתוני האתר הזה רק כמוצא אחרון: היומן שלכם יימחק לצמיתות.',
  },
  hu: {
    unreadableTitle: 'A naplód nem nyitható meg',
    unreadable:
      'Semmi sem veszett el: változatlanul a telefonodon van. Próbáld újra, vagy frissítsd az appot.',
    retry: 'Újra',
    notSaved:
      'A legutóbbi módosításaid még nincsenek elmentve. Megtelt a tárhely? A Dovu tovább próbálkozik.',
    lostTitle: 'A naplód egy része hiányzik',
    lost: 'Megsérült ezen az eszközön, és nem sikerült helyreállítani. Minden más megvan.',
    notKept:
      'A bejegyzéseid elvesznek, amikor bezárod ezt az oldalt, mert a böngésződ semmit sem enged elmenteni. Engedélyezd a webhelyadatokat, vagy lépj ki a privát ablakból.',
    goneTitle: 'Hiányzik a naplód',
    gone: 'Ez a böngésző elvesztette, amit a Dovu elmentett benne. Kezdheted elölről.',
    unreadableInBrowser:
      'Lehet, hogy megtelt a tárhely. Szabadíts fel helyet, indítsd újra a böngészőt, és próbáld meg ismét. Ennek a webhelynek az adatait csak végső esetben töröld: a naplód ezzel végleg elvész.',
  },
  ar: {
    unreadableTitle: 'تعذّر فتح يومياتك',
    unreadable: 'لم يُفقد شيء: يومياتك باقية على هذا الهاتف كما هي. حاول مجددًا أو حدّث التطبيق.',
    retry: 'حاول مرة أخرى',
    notSaved: 'لم تُحفظ تغييراتك الأخيرة بعد. هل مساحة التخزين ممتلئة؟ يواصل Dovu المحاولة.',
    lostTitle: 'جزء من يومياتك مفقود',
    lost: 'تلف على هذا الجهاز وتعذّرت استعادته. كل ما عداه موجود هنا.',
    notKept:
      'ستختفي تسجيلاتك عند إغلاق هذه الصفحة، لأن متصفحك لا يسمح لـ Dovu بحفظ أي شيء. اسمح ببيانات المواقع، أو غادر نافذة التصفح الخاص.',
    goneTitle: 'يومياتك مفقودة',
    gone: 'فقد هذا المتصفح ما حفظه Dovu فيه. يمكنك البدء من جديد.',
    unreadableInBrowser:
      'قد تكون مساحة التخزين ممتلئة. حرّر بعض المساحة، وأعد تشغيل المتصفح، ثم حاول مجددًا. لا تحذف بيانات هذا الموقع إلا كحلّ أخير: فذلك يمحو يومياتك نهائيًا.',
  },
  id: {
    unreadableTitle: 'Catatan Anda tidak bisa dibuka',
    unreadable:
      'Tidak ada yang hilang: semuanya tetap utuh di ponsel ini. Coba lagi atau perbarui aplikasi.',
    retry: 'Coba Lagi',
    notSaved:
      'Perubahan terakhir Anda belum tersimpan. Apakah penyimpanan ponsel penuh? Dovu terus mencoba.',
    lostTitle: 'Sebagian catatan Anda hilang',
    lost: 'Bagian itu rusak di perangkat ini dan tidak bisa dipulihkan. Yang lainnya masih ada.',
    notKept:
      'Catatan Anda akan hilang saat halaman ini ditutup, karena browser tidak mengizinkan Dovu menyimpan apa pun. Izinkan data situs, atau keluar dari jendela privat.',
    goneTitle: 'Catatan Anda hilang',
    gone: 'Data yang disimpan Dovu di browser ini sudah hilang. Anda bisa mulai lagi.',
    unreadableInBrowser:
      'Penyimpanan mungkin penuh. Kosongkan ruang, buka ulang browser Anda, lalu coba lagi. Hapus data situs ini hanya sebagai jalan terakhir: catatan Anda akan hilang selamanya.',
  },
  it: {
    unreadableTitle: 'Non è possibile aprire il tuo diario',
    unreadable:
      'Non hai perso nulla: è ancora intatto su questo telefono. Riprova o aggiorna l’app.',
    retry: 'Riprova',
    notSaved:
      'Le tue ultime modifiche non sono ancora salvate. La memoria è piena? Dovu continua a riprovare.',
    lostTitle: 'Manca una parte del tuo diario',
    lost: 'Era danneggiata su questo dispositivo e non è stato possibile recuperarla. Tutto il resto è qui.',
    notKept:
      'Quello che registri sparirà quando chiudi questa pagina, perché il browser non permette a Dovu di salvare nulla. Consenti i dati dei siti o esci dalla finestra privata.',
    goneTitle: 'Il tuo diario non c’è più',
    gone: 'Questo browser ha perso quello che Dovu vi aveva salvato. Puoi ricominciare da capo.',
    unreadableInBrowser:
      'La memoria potrebbe essere piena. Libera spazio, riavvia il browser e riprova. Elimina i dati di questo sito solo come ultima risorsa: perderesti per sempre il tuo diario.',
  },
  ja: {
    unreadableTitle: '記録を開けません',
    unreadable:
      'データは失われていません。この端末にそのまま残っています。もう一度試すか、アプリを更新してください。',
    retry: 'もう一度試す',
    notSaved:
      '最後の変更がまだ保存されていません。空き容量はありますか？Dovuが保存を続けて試みます。',
    lostTitle: '記録の一部が失われました',
    lost: 'この端末で破損していたため、復元できませんでした。ほかの記録はすべて残っています。',
    notKept:
      'ブラウザがDovuに保存を許可していないため、このページを閉じると記録は消えます。サイトデータを許可するか、プライベートウィンドウ以外で開いてください。',
    goneTitle: '記録が見つかりません',
    gone: 'このブラウザに保存されていたDovuのデータが失われました。もう一度始められます。',
    unreadableInBrowser:
      '空き容量が足りない可能性があります。空き容量を増やし、ブラウザを再起動して、もう一度お試しください。このサイトのデータの削除は最後の手段です。削除すると、記録は完全に失われます。',
  },
  ko: {
    unreadableTitle: '기록을 열 수 없어요',
    unreadable:
      '사라진 것은 없어요. 기록은 이 휴대폰에 그대로 있어요. 다시 시도하거나 앱을 업데이트해 주세요.',
    retry: '다시 시도',
    notSaved:
      '마지막 변경 사항이 아직 저장되지 않았어요. 저장 공간이 가득 찼나요? Dovu가 계속 저장을 시도해요.',
    lostTitle: '기록의 일부가 없어요',
    lost: '이 기기에서 손상되어 복원할 수 없었어요. 나머지 기록은 모두 그대로 있어요.',
    notKept:
      '브라우저가 Dovu의 저장을 막고 있어서, 이 페이지를 닫으면 기록이 사라져요. 사이트 데이터를 허용하거나 시크릿 창에서 나가 주세요.',
    goneTitle: '기록이 사라졌어요',
    gone: '이 브라우저에 저장되어 있던 Dovu 데이터가 없어졌어요. 다시 시작할 수 있어요.',
    unreadableInBrowser:
      '저장 공간이 가득 찼을 수 있어요. 공간을 확보하고 브라우저를 껐다 켠 뒤 다시 시도해 주세요. 이 사이트의 데이터는 다른 방법이 없을 때만 삭제하세요. 삭제하면 기록이 영구적으로 사라져요.',
  },
  lt: {
    unreadableTitle: 'Nepavyksta atidaryti jūsų dienoraščio',
    unreadable:
      'Niekas neprarasta: jis tebėra šiame telefone toks, koks buvo. Bandykite dar kartą arba atnaujinkite programėlę.',
    retry: 'Bandyti dar kartą',
    notSaved:
      'Paskutiniai pakeitimai dar neišsaugoti. Ar telefono atmintis pilna? Dovu bando toliau.',
    lostTitle: 'Trūksta dalies jūsų dienoraščio',
    lost: 'Ji buvo sugadinta šiame įrenginyje, ir atkurti jos nepavyko. Visa kita yra čia.',
    notKept:
      'Uždarius šį puslapį jūsų įrašai dings, nes naršyklė neleidžia Dovu nieko išsaugoti. Leiskite svetainių duomenis arba išeikite iš privataus lango.',
    goneTitle: 'Jūsų dienoraštis dingo',
    gone: 'Ši naršyklė prarado tai, ką Dovu joje buvo išsaugojusi. Galite pradėti iš naujo.',
    unreadableInBrowser:
      'Galbūt atmintis pilna. Atlaisvinkite vietos, paleiskite naršyklę iš naujo ir bandykite dar kartą. Šios svetainės duomenis trinkite tik kraštutiniu atveju: dienoraštį prarastumėte visam laikui.',
  },
  lv: {
    unreadableTitle: 'Jūsu dienasgrāmatu nevar atvērt',
    unreadable:
      'Nekas nav zudis: tā ir šajā tālrunī tāda, kāda bija. Mēģiniet vēlreiz vai atjauniniet lietotni.',
    retry: 'Mēģināt vēlreiz',
    notSaved:
      'Pēdējās izmaiņas vēl nav saglabātas. Vai tālruņa atmiņa ir pilna? Dovu turpina mēģināt.',
    lostTitle: 'Trūkst daļas jūsu dienasgrāmatas',
    lost: 'Tā bija bojāta šajā ierīcē, un to neizdevās atjaunot. Viss pārējais ir šeit.',
    notKept:
      'Aizverot šo lapu, jūsu pieraksti pazudīs, jo pārlūks neļauj Dovu neko saglabāt. Atļaujiet vietņu datus vai izejiet no privātā loga.',
    goneTitle: 'Jūsu dienasgrāmata ir pazudusi',
    gone: 'Šis pārlūks ir pazaudējis to, ko Dovu tajā saglabāja. Varat sākt no jauna.',
    unreadableInBrowser:
      'Iespējams, atmiņa ir pilna. Atbrīvojiet vietu, restartējiet pārlūku un mēģiniet vēlreiz. Šīs vietnes datus dzēsiet tikai galējā gadījumā: dienasgrāmata tad būs zaudēta uz visiem laikiem.',
  },
  ms: {
    unreadableTitle: 'Rekod anda tidak dapat dibuka',
    unreadable:
      'Tiada apa yang hilang: semuanya kekal dalam telefon ini. Cuba lagi atau kemas kini aplikasi.',
    retry: 'Cuba lagi',
    notSaved:
      'Perubahan terakhir anda belum disimpan. Adakah storan telefon penuh? Dovu terus mencuba.',
    lostTitle: 'Sebahagian rekod anda hilang',
    lost: 'Bahagian itu rosak pada peranti ini dan tidak dapat dipulihkan. Yang lain masih ada.',
    notKept:
      'Rekod anda akan hilang apabila halaman ini ditutup, kerana pelayar tidak membenarkan Dovu menyimpan apa-apa. Benarkan data tapak, atau keluar dari tetingkap peribadi.',
    goneTitle: 'Rekod anda hilang',
    gone: 'Data yang disimpan Dovu dalam pelayar ini sudah hilang. Anda boleh mula semula.',
    unreadableInBrowser:
      'Storan mungkin penuh. Kosongkan sedikit ruang, mulakan semula pelayar anda dan cuba lagi. Padamkan data laman ini hanya sebagai jalan terakhir: rekod anda akan hilang selama-lamanya.',
  },
  nl: {
    unreadableTitle: 'Uw dagboek kan niet worden geopend',
    unreadable:
      'Er is niets verloren: het staat ongewijzigd op deze telefoon. Probeer het opnieuw of werk de app bij.',
    retry: 'Opnieuw proberen',
    notSaved:
      'Uw laatste wijzigingen zijn nog niet opgeslagen. Is de opslag vol? Dovu blijft het proberen.',
    lostTitle: 'Een deel van uw dagboek ontbreekt',
    lost: 'Het was beschadigd op dit apparaat en kon niet worden hersteld. Al het andere is er nog.',
    notKept:
      'Wat u invoert, is weg zodra u deze pagina sluit, want uw browser laat Dovu niets opslaan. Sta sitegegevens toe of verlaat het privévenster.',
    goneTitle: 'Uw dagboek is weg',
    gone: 'Deze browser is kwijt wat Dovu erin had opgeslagen. U kunt opnieuw beginnen.',
    unreadableInBrowser:
      'Misschien is de opslag vol. Maak ruimte vrij, start uw browser opnieuw en probeer het nog eens. Verwijder de gegevens van deze site alleen als laatste redmiddel: uw dagboek is dan voorgoed weg.',
  },
  pl: {
    unreadableTitle: 'Nie można otworzyć Twojego dziennika',
    unreadable:
      'Nic nie zginęło: dziennik jest nienaruszony na tym telefonie. Spróbuj ponownie lub zaktualizuj aplikację.',
    retry: 'Spróbuj ponownie',
    notSaved:
      'Ostatnie zmiany nie są jeszcze zapisane. Czy pamięć telefonu jest pełna? Dovu próbuje dalej.',
    lostTitle: 'Brakuje części Twojego dziennika',
    lost: 'Została uszkodzona na tym urządzeniu i nie udało się jej odzyskać. Cała reszta jest tutaj.',
    notKept:
      'Twoje wpisy znikną po zamknięciu tej strony, bo przeglądarka nie pozwala Dovu niczego zapisać. Zezwól na dane witryny albo wyjdź z okna prywatnego.',
    goneTitle: 'Twój dziennik zniknął',
    gone: 'Ta przeglądarka straciła wszystko, co Dovu w niej zapisało. Możesz zacząć od nowa.',
    unreadableInBrowser:
      'Pamięć może być pełna. Zwolnij miejsce, uruchom przeglądarkę ponownie i spróbuj jeszcze raz. Dane tej witryny usuń tylko w ostateczności: Twój dziennik przepadnie wtedy na zawsze.',
  },
  pt: {
    unreadableTitle: 'Não é possível abrir o seu diário',
    unreadable:
      'Nada se perdeu: continua intacto neste telemóvel. Tente novamente ou atualize a app.',
    retry: 'Tentar novamente',
    notSaved:
      'As suas últimas alterações ainda não foram guardadas. O armazenamento está cheio? O Dovu continua a tentar.',
    lostTitle: 'Falta uma parte do seu diário',
    lost: 'Estava danificada neste dispositivo e não foi possível recuperá-la. Tudo o resto está aqui.',
    notKept:
      'Os seus registos desaparecem quando fechar esta página, porque o navegador não deixa o Dovu guardar nada. Permita os dados de sites ou saia da janela privada.',
    goneTitle: 'O seu diário desapareceu',
    gone: 'Este navegador perdeu o que o Dovu tinha guardado nele. Pode começar de novo.',
    unreadableInBrowser:
      'O armazenamento pode estar cheio. Liberte espaço, reinicie o navegador e tente novamente. Elimine os dados deste site apenas em último recurso: perderá o seu diário para sempre.',
  },
  pt_br: {
    unreadableTitle: 'Não foi possível abrir seu diário',
    unreadable:
      'Nada se perdeu: ele continua intacto neste celular. Tente novamente ou atualize o app.',
    retry: 'Tentar novamente',
    notSaved:
      'Suas últimas alterações ainda não foram salvas. O armazenamento está cheio? O Dovu continua tentando.',
    lostTitle: 'Falta uma parte do seu diário',
    lost: 'Ela estava danificada neste dispositivo e não pôde ser recuperada. Todo o resto está aqui.',
    notKept:
      'Seus registros vão sumir quando você fechar esta página, porque o navegador não deixa o Dovu salvar nada. Permita os dados de sites ou saia da janela anônima.',
    goneTitle: 'Seu diário sumiu',
    gone: 'Este navegador perdeu o que o Dovu tinha salvado nele. Você pode começar de novo.',
    unreadableInBrowser:
      'O armazenamento pode estar cheio. Libere espaço, reinicie o navegador e tente novamente. Exclua os dados deste site só em último caso: você perderá seu diário para sempre.',
  },
  ro: {
    unreadableTitle: 'Jurnalul tău nu poate fi deschis',
    unreadable:
      'Nu s-a pierdut nimic: rămâne neschimbat pe acest telefon. Încearcă din nou sau actualizează aplicația.',
    retry: 'Încearcă din nou',
    notSaved:
      'Ultimele tale modificări nu sunt încă salvate. E plin spațiul de stocare? Dovu încearcă în continuare.',
    lostTitle: 'Lipsește o parte din jurnalul tău',
    lost: 'Era deteriorată pe acest dispozitiv și nu a putut fi recuperată. Tot restul e aici.',
    notKept:
      'Ce înregistrezi va dispărea când închizi pagina, pentru că browserul nu-l lasă pe Dovu să salveze nimic. Permite datele site-urilor sau ieși din fereastra privată.',
    goneTitle: 'Jurnalul tău a dispărut',
    gone: 'Acest browser a pierdut ce salvase Dovu în el. Poți începe din nou.',
    unreadableInBrowser:
      'Poate că spațiul de stocare e plin. Eliberează spațiu, repornește browserul și încearcă din nou. Șterge datele acestui site doar ca ultimă soluție: îți vei pierde jurnalul pentru totdeauna.',
  },
  ru: {
    unreadableTitle: 'Не удаётся открыть дневник',
    unreadable:
      'Ничего не потеряно: дневник лежит на телефоне без изменений. Попробуйте ещё раз или обновите приложение.',
    retry: 'Попробовать снова',
    notSaved:
      'Последние изменения ещё не сохранены. Может, на телефоне нет места? Dovu продолжает попытки.',
    lostTitle: 'Часть дневника пропала',
    lost: 'Она повредилась на этом устройстве, и восстановить её не удалось. Всё остальное на месте.',
    notKept:
      'Когда вы закроете эту страницу, ваши записи пропадут: браузер не даёт Dovu ничего сохранять. Разрешите сайту хранить данные или выйдите из режима инкогнито.',
    goneTitle: 'Дневник пропал',
    gone: 'Этот браузер потерял всё, что Dovu в нём сохранил. Можно начать заново.',
    unreadableInBrowser:
      'Возможно, на устройстве закончилось место. Освободите его, перезапустите браузер и попробуйте ещё раз. Удаляйте данные этого сайта только в крайнем случае: дневник пропадёт навсегда.',
  },
  sk: {
    unreadableTitle: 'Váš denník sa nedá otvoriť',
    unreadable:
      'Nič sa nestratilo: denník zostáva v telefóne nezmenený. Skúste to znova alebo aktualizujte aplikáciu.',
    retry: 'Skúsiť znova',
    notSaved: 'Vaše posledné zmeny ešte nie sú uložené. Nemáte plné úložisko? Dovu to skúša ďalej.',
    lostTitle: 'Časť vášho denníka chýba',
    lost: 'Na tomto zariadení sa poškodila a nepodarilo sa ju obnoviť. Všetko ostatné tu je.',
    notKept:
      'Keď túto stránku zatvoríte, vaše záznamy zmiznú, lebo prehliadač nedovolí Dovu nič uložiť. Povoľte údaje stránky alebo opustite anonymné okno.',
    goneTitle: 'Váš denník chýba',
    gone: 'Tento prehliadač stratil všetko, čo v ňom mal Dovu uložené. Môžete začať znova.',
    unreadableInBrowser:
      'Možno máte plné úložisko. Uvoľnite miesto, reštartujte prehliadač a skúste to znova. Údaje tejto stránky vymažte až v krajnom prípade: o denník tým nadobro prídete.',
  },
  sl: {
    unreadableTitle: 'Vašega dnevnika ni mogoče odpreti',
    unreadable:
      'Nič ni izgubljeno: dnevnik ostaja v telefonu nespremenjen. Poskusite znova ali posodobite aplikacijo.',
    retry: 'Poskusi znova',
    notSaved: 'Vaše zadnje spremembe še niso shranjene. Je shramba polna? Dovu poskuša naprej.',
    lostTitle: 'Del vašega dnevnika manjka',
    lost: 'V tej napravi se je poškodoval in ga ni bilo mogoče obnoviti. Vse drugo je tukaj.',
    notKept:
      'Ko zaprete to stran, bodo vaši zapisi izginili, ker brskalnik aplikaciji Dovu ne dovoli ničesar shraniti. Dovolite podatke spletnega mesta ali zapustite zasebno okno.',
    goneTitle: 'Vaš dnevnik manjka',
    gone: 'Ta brskalnik je izgubil vse, kar je Dovu v njem shranil. Lahko začnete znova.',
    unreadableInBrowser:
      'Shramba je morda polna. Sprostite prostor, znova zaženite brskalnik in poskusite še enkrat. Podatke tega spletnega mesta izbrišite le v skrajnem primeru: dnevnik bo s tem za vedno izgubljen.',
  },
  sr: {
    unreadableTitle: 'Ваш дневник не може да се отвори',
    unreadable:
      'Ништа није изгубљено: дневник је на телефону, непромењен. Покушајте поново или ажурирајте апликацију.',
    retry: 'Покушај поново',
    notSaved:
      'Последње измене још нису сачуване. Да ли је меморија телефона пуна? Dovu и даље покушава.',
    lostTitle: 'Недостаје део вашег дневника',
    lost: 'Оштећен је на овом уређају и није могао да се врати. Све остало је ту.',
    notKept:
      'Ваши уноси ће нестати кад затворите ову страницу, јер прегледач не дозвољава да Dovu било шта сачува. Дозволите сајту да чува податке или изађите из приватног прозора.',
    goneTitle: 'Недостаје ваш дневник',
    gone: 'Овај прегледач је изгубио све што је Dovu у њему сачувао. Можете почети изнова.',
    unreadableInBrowser:
      'Меморија је можда пуна. Ослободите простор, поново покрените прегледач, па пробајте још једном. Податке овог сајта избришите само у крајњем случају: тиме ћете заувек изгубити дневник.',
  },
  sv: {
    unreadableTitle: 'Din dagbok kan inte öppnas',
    unreadable:
      'Inget har gått förlorat: den finns kvar oförändrad på telefonen. Försök igen eller uppdatera appen.',
    retry: 'Försök igen',
    notSaved:
      'Dina senaste ändringar är inte sparade än. Är lagringsutrymmet fullt? Dovu fortsätter att försöka.',
    lostTitle: 'En del av din dagbok saknas',
    lost: 'Den var skadad på den här enheten och kunde inte återställas. Allt annat finns här.',
    notKept:
      'Det du skriver in försvinner när du stänger sidan, eftersom webbläsaren inte låter Dovu spara något. Tillåt webbplatsdata eller lämna det privata fönstret.',
    goneTitle: 'Din dagbok är borta',
    gone: 'Webbläsaren har tappat det som Dovu hade sparat i den. Du kan börja om.',
    unreadableInBrowser:
      'Lagringsutrymmet kan vara fullt. Frigör utrymme, starta om webbläsaren och försök igen. Radera webbplatsens data bara som en sista utväg: då är din dagbok borta för alltid.',
  },
  th: {
    unreadableTitle: 'เปิดบันทึกของคุณไม่ได้',
    unreadable: 'ไม่มีอะไรหายไป ข้อมูลยังอยู่ในโทรศัพท์เครื่องนี้เหมือนเดิม ลองใหม่หรืออัปเดตแอป',
    retry: 'ลองใหม่',
    notSaved: 'การเปลี่ยนแปลงล่าสุดของคุณยังไม่ได้บันทึก พื้นที่ในเครื่องเต็มไหม? Dovu จะลองบันทึกต่อไป',
    lostTitle: 'บันทึกของคุณหายไปบางส่วน',
    lost: 'ส่วนนั้นเสียหายในเครื่องนี้และกู้คืนไม่ได้ ข้อมูลอื่นทั้งหมดยังอยู่',
    notKept:
      'สิ่งที่คุณบันทึกจะหายไปเมื่อปิดหน้านี้ เพราะเบราว์เซอร์ไม่ยอมให้ Dovu เก็บข้อมูล อนุญาตข้อมูลเว็บไซต์หรือออกจากหน้าต่างส่วนตัว',
    goneTitle: 'บันทึกของคุณหายไป',
    gone: 'ข้อมูลที่ Dovu เก็บไว้ในเบราว์เซอร์นี้หายไปแล้ว คุณเริ่มใหม่ได้',
    unreadableInBrowser:
      'พื้นที่ในเครื่องอาจเต็ม เพิ่มพื้นที่ว่าง ปิดแล้วเปิดเบราว์เซอร์ใหม่ จากนั้นลองอีกครั้ง ลบข้อมูลของเว็บไซต์นี้เฉพาะเมื่อไม่มีทางเลือกอื่น เพราะบันทึกของคุณจะหายไปอย่างถาวร',
  },
  tr: {
    unreadableTitle: 'Günlüğünüz açılamıyor',
    unreadable:
      'Hiçbir şey kaybolmadı: günlüğünüz bu telefonda olduğu gibi duruyor. Tekrar deneyin veya uygulamayı güncelleyin.',
    retry: 'Tekrar Dene',
    notSaved:
      'Son değişiklikleriniz henüz kaydedilmedi. Telefonun depolama alanı dolu mu? Dovu denemeye devam ediyor.',
    lostTitle: 'Günlüğünüzün bir bölümü eksik',
    lost: 'Bu cihazda hasar görmüştü ve kurtarılamadı. Diğer her şey yerinde.',
    notKept:
      'Bu sayfayı kapattığınızda kayıtlarınız kaybolur, çünkü tarayıcınız Dovu’nun hiçbir şey kaydetmesine izin vermiyor. Site verilerine izin verin veya gizli pencereden çıkın.',
    goneTitle: 'Günlüğünüz kayıp',
    gone: 'Bu tarayıcı, Dovu’nun kaydettiklerini kaybetti. Yeniden başlayabilirsiniz.',
    unreadableInBrowser:
      'Depolama alanı dolmuş olabilir. Yer açın, tarayıcınızı yeniden başlatıp tekrar deneyin. Bu sitenin verilerini yalnızca son çare olarak silin, çünkü günlüğünüz kalıcı olarak silinir.',
  },
  uk: {
    unreadableTitle: 'Не вдається відкрити щоденник',
    unreadable:
      'Нічого не втрачено: щоденник лежить на телефоні без змін. Спробуйте ще раз або оновіть застосунок.',
    retry: 'Спробувати ще раз',
    notSaved:
      'Останні зміни ще не збережено. Може, на телефоні немає місця? Dovu не полишає спроб.',
    lostTitle: 'Частина щоденника зникла',
    lost: 'Вона пошкодилася на цьому пристрої, і відновити її не вдалося. Усе інше на місці.',
    notKept:
      'Коли ви закриєте цю сторінку, ваші записи зникнуть: браузер не дає Dovu нічого зберігати. Дозвольте сайту зберігати дані або вийдіть із приватного вікна.',
    goneTitle: 'Щоденник зник',
    gone: 'Цей браузер утратив усе, що Dovu в ньому зберіг. Можна почати знову.',
    unreadableInBrowser:
      'Можливо, на пристрої закінчилося місце. Звільніть його, перезапустіть браузер і спробуйте ще раз. Видаляйте дані цього сайту лише в крайньому разі: щоденник зникне назавжди.',
  },
  vi: {
    unreadableTitle: 'Không thể mở nhật ký của bạn',
    unreadable:
      'Không mất gì cả: mọi thứ vẫn nguyên vẹn trên điện thoại này. Hãy thử lại hoặc cập nhật ứng dụng.',
    retry: 'Thử lại',
    notSaved:
      'Các thay đổi gần nhất chưa được lưu. Bộ nhớ điện thoại có đầy không? Dovu vẫn đang thử lại.',
    lostTitle: 'Một phần nhật ký của bạn bị mất',
    lost: 'Phần đó bị hỏng trên thiết bị này và không thể khôi phục. Mọi thứ khác vẫn còn.',
    notKept:
      'Những gì bạn ghi sẽ mất khi bạn đóng trang này, vì trình duyệt không cho Dovu lưu gì cả. Hãy cho phép lưu dữ liệu trang web, hoặc thoát khỏi cửa sổ riêng tư.',
    goneTitle: 'Nhật ký của bạn đã mất',
    gone: 'Trình duyệt này đã làm mất những gì Dovu lưu trong đó. Bạn có thể bắt đầu lại.',
    unreadableInBrowser:
      'Bộ nhớ có thể đã đầy. Hãy giải phóng dung lượng, khởi động lại trình duyệt rồi thử lại. Chỉ xóa dữ liệu của trang này khi không còn cách nào khác: nhật ký của bạn sẽ mất vĩnh viễn.',
  },
  af: {
    unreadableTitle: 'Jou dagboek kan nie oopgemaak word nie',
    unreadable:
      'Niks is verlore nie: dit bly onveranderd op hierdie foon. Probeer weer, of werk die app by.',
    retry: 'Probeer weer',
    notSaved:
      'Jou laaste veranderinge is nog nie gestoor nie. Is die foon se bergplek vol? Dovu hou aan probeer.',
    lostTitle: '’n Deel van jou dagboek is weg',
    lost: 'Dit was op hierdie toestel beskadig en kon nie herstel word nie. Al die res is hier.',
    notKept:
      'Jou inskrywings sal weg wees wanneer jy hierdie bladsy toemaak, want jou blaaier laat Dovu niks stoor nie. Laat werfdata toe, of verlaat die privaat venster.',
    goneTitle: 'Jou dagboek is weg',
    gone: 'Hierdie blaaier het verloor wat Dovu daarin gestoor het. Jy kan weer begin.',
    unreadableInBrowser:
      'Jou bergplek is dalk vol. Maak spasie vry, herbegin jou blaaier en probeer weer. Vee hierdie webwerf se data net as laaste uitweg uit: jou dagboek is dan vir goed weg.',
  },
};

export const getStorageTexts = (language: string): StorageErrorMessages =>
  texts[i18n.getResolvedLanguage(language) as keyof typeof locales];
