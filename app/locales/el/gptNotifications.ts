import { type TextParts } from '../textParts';

export const gptNotifications: TextParts['gptNotifications'] = {
  gpt_breakfast_1: {
    title: 'Καλημέρα! 🌞',
    description: 'Καταγράψτε το πρωινό σας όσο ο καφές είναι ακόμα ζεστός. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Σχεδιάστε από πριν! 📅',
    description: 'Σκεφτείτε τώρα το μεσημεριανό. 🥪 Βοηθά κι ένα σνακ στην τσάντα. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Πάρτε ένα σνακ μαζί! 🥜',
    description:
      'Ξηροί καρποί ή φρούτα αντί για τον αυτόματο πωλητή. Σχεδιάστε τώρα τα σνακ σας. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Πρώτα φωτογραφία, μετά μπουκιά! 📸',
    description: 'Φωτογραφίστε το πρωινό σας πριν αρχίσετε να τρώτε. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Αυγά ή βρώμη; 🥚',
    description: 'Ό,τι κι αν διαλέξετε, καταγράψτε το και δείτε πόση ώρα σας χορταίνει. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Το πρωινό είναι καλύτερο με σχέδιο',
    description: 'Ας σχεδιάσουμε τα σημερινά γεύματα, από την πρώτη μπουκιά ως την τελευταία. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Το αποψινό δείπνο αρχίζει τώρα',
    description: 'Βγάλτε το από την κατάψυξη πριν φύγετε. 🧊 Τι θα φάτε;',
  },
  gpt_breakfast_8: {
    title: 'Δεν πειράζει να αρχίσετε αργά. 🐢',
    description: 'Φάτε όταν πεινάσετε και καταγράψτε το τότε. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Γεια στην πείνα! 👋',
    description: 'Ας καταγράψουμε πρώτα το πρωινό και μετά σκεφτόμαστε το μεσημεριανό. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Θέλετε κάτι γλυκό σήμερα; 🍦',
    description: 'Βάλτε το στο πρόγραμμα τώρα και απολαύστε το χωρίς δεύτερη σκέψη. 😋',
  },
  gpt_breakfast_11: {
    title: 'Ξύπνημα και καταγραφή! 🌅',
    description: 'Το πρωινό θέλει λίγα λεπτά. Η καταγραφή του λίγα δευτερόλεπτα. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Πρωινή διάθεση! 🤙',
    description: 'Αποφασίστε τώρα για τα γεύματά σας, πριν πεινάσετε πολύ για να διαλέξετε. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Ενέργεια πριν ξεκινήσετε! 🚴‍♂️',
    description: 'Ένα σωστό πρωινό σας συνοδεύει όλο το πρωί. Καταγράψτε το πρώτα. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Βάλτε λίγο χρώμα! 🌈',
    description: 'Μούρα, ντομάτες ή σπανάκι κάνουν κάθε πρωινό καλύτερο. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Ξεκινήστε με πρωτεΐνη! 🍳',
    description: 'Αυγά, γιαούρτι ή όσπρια στο πρωινό σας χορταίνουν για περισσότερη ώρα. 💪',
  },
  gpt_breakfast_16: {
    title: 'Γεμάτη μέρα μπροστά σας! 💼',
    description: 'Διαλέξτε τώρα το μεσημεριανό σας, για να μην το διαλέξει η μέρα για εσάς. 📌',
  },
  gpt_breakfast_17: {
    title: 'Προλάβετε τις λιγούρες! 🍫',
    description: 'Έρχονται όταν χάνετε ένα γεύμα. Σχεδιάστε ένα σνακ για αργότερα. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Δοκιμάστε αυτό το μικρό κόλπο! 🪄✨',
    description: 'Καταγράψτε το πρωινό πριν το φάτε. Ένα μικρό κόλπο που γίνεται συνήθεια. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Πρώτα το νερό! 💧🥛',
    description: 'Πιείτε ένα ποτήρι, μετά το πρωινό σας, μετά μια γρήγορη καταγραφή. ✅',
  },
  gpt_breakfast_20: {
    title: 'Θυμηθείτε τον λόγο σας.',
    description: 'Έχετε στο μυαλό σας το «γιατί» όταν σχεδιάζετε τα σημερινά γεύματα.',
  },
  gpt_track_calories_1: {
    title: 'Μικρές καταγραφές, μεγάλη εικόνα! 🧩',
    description: 'Κάθε γεύμα που καταγράφετε δείχνει λίγο καλύτερα πώς τρώτε. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Μπορείτε να το κάνετε! 💪',
    description: 'Καταγράψτε τα σημερινά γεύματα και ο στόχος σας είναι μια μέρα πιο κοντά. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Βήμα βήμα, θερμίδα θερμίδα. 📊',
    description: 'Έτσι επιτυγχάνονται οι στόχοι βάρους. Καταγράψτε το επόμενο γεύμα σας. 👣',
  },
  gpt_track_calories_4: {
    title: 'Σας ξέφυγε ένα γεύμα; 🤷',
    description: 'Προσθέστε το τώρα από μνήμης. Μια πρόχειρη εκτίμηση είναι καλύτερη από ένα κενό.',
  },
  gpt_track_calories_5: {
    title: 'Βγείτε για περπάτημα! 🚶‍♀️',
    description: 'Και μετά καταγράψτε το. Κάθε κίνηση ανήκει στη μέρα σας. 👟',
  },
  gpt_track_calories_6: {
    title: 'Μετράει και το λάδι! 🫒',
    description: 'Μια κουταλιά στο τηγάνι κάνει διαφορά. Καταγράψτε τη μαζί με το γεύμα. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Κρατήστε τον ρυθμό σας! 🥁',
    description: 'Καταγράψτε αμέσως μετά το φαγητό και δεν θα μείνει τίποτα για αργότερα. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Δεν χρειάζονται τέλειες μέρες! 🙂',
    description: 'Ένα μεγάλο δείπνο δεν χαλάει την εβδομάδα σας. Καταγράψτε το και συνεχίστε.',
  },
  gpt_track_calories_9: {
    title: 'Ένα κόλπο για γεμάτες μέρες! ⚡️',
    description: 'Αποθηκεύστε τα γεύματα που τρώτε συχνά και καταγράψτε τα ξανά με ένα πάτημα. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Δείτε πόσο μακριά φτάσατε! 🏔️',
    description: 'Ανοίξτε τα στατιστικά σας και δείτε όλες τις μέρες που καταγράψατε. 📈',
  },
  gpt_track_calories_11: {
    title: 'Θα φάτε έξω απόψε; 🍝',
    description: 'Φωτογραφίστε το πιάτο πριν από την πρώτη μπουκιά και απολαύστε το. 📸',
  },
  gpt_track_calories_12: {
    title: 'Κανείς δεν βαθμολογεί το ημερολόγιό σας. 🤝',
    description: 'Η ειλικρινής καταγραφή βοηθά περισσότερο. Βάλτε και τα μπισκότα. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Hungry? Then eat! 🍽️',
    description: "If you're only bored, a short walk does more. Log what you have.",
  },
  gpt_track_calories_14: {
    title: 'Συνεχίστε έτσι! 🚴‍♂️',
    description: 'Το σερί σας μεγαλώνει με κάθε μέρα που καταγράφετε. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Μείνετε εμπνευσμένοι! 🌈',
    description:
      'Δοκιμάστε ένα λαχανικό που δεν έχετε μαγειρέψει ποτέ και καταγράψτε τι φτιάξατε. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Καλύτερα ευέλικτα παρά αυστηρά! 🤸‍♀️',
    description: 'Αφήστε χώρο για τα φαγητά που αγαπάτε. Αυτό είναι ένα πλάνο που κρατιέται. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Μετρήστε και τα ποτά σας! 🥤',
    description: 'Χυμός, καφές με γάλα, μπίρα: ξεχνιούνται εύκολα, καταγράφονται γρήγορα. ☕',
  },
  gpt_track_calories_18: {
    title: 'Μάθετε τι σας χορταίνει.',
    description: 'Η καταγραφή σας το ξέρει. Ρίξτε μια ματιά στις τελευταίες μέρες. 👀',
  },
  gpt_track_calories_19: {
    title: 'Υπομονή και πρόοδος! ⏳',
    description: 'Το βάρος σας ανεβαίνει και κατεβαίνει. Αυτό που μετράει είναι οι συνήθειές σας.',
  },
  gpt_track_calories_20: {
    title: 'All caught up? ✅',
    description: "Add what you've eaten since your last log, and your day is complete so far.",
  },
  features_push_1: {
    title: 'Ώρα να καταγράψεις το γεύμα σου 🍽️',
    description: 'Βγάλε μια φωτογραφία αυτού που τρως - σε δευτερόλεπτα είναι έτοιμο.',
  },
  features_push_1_test_has_log: {
    title: 'Καλή αρχή 👌',
    description: 'Το πρώτο σου γεύμα μπήκε — κατάγραψε το επόμενο όταν καθίσεις να φας.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Σχεδόν έτοιμο 💪',
    description: 'Ξεκίνησες να καταγράφεις ένα γεύμα. Ας το τελειώσουμε.',
  },
  features_push_1_test_not_started_log: {
    title: 'Ξεκίνα όποτε θέλεις',
    description: 'Ένα μόνο γεύμα αρκεί για να ξεκινήσει το πλάνο σου.',
  },
  features_push_3_test_has_log: {
    title: 'Η συνήθεια συνεχίζεται',
    description: 'Χθες κατέγραψες. Ξεκίνα και σήμερα έτσι, με το πρωινό.',
  },
  features_push_3_test_no_logs: {
    title: 'Νέα μέρα, νέα αρχή 🌱',
    description: 'Κατάγραψε το πρώτο σου γεύμα της ημέρας — αρκεί μια φωτογραφία.',
  },
  features_push_2: {
    title: 'Το σχέδιο βάρους σου είναι έτοιμο 🎯',
    description: 'Φτιάχτηκε για εσένα και σε περιμένει - δες το τώρα.',
  },
  features_push_3: {
    title: 'Το σήμερα ανήκει στο ημερολόγιο 📝',
    description: 'Κατάγραψε όσα έχεις φάει ως τώρα, μαζί με τα σνακ.',
  },
  features_push_4: {
    title: 'Curious about fasting? 🌙',
    description: 'The night does most of the work - tap to see if it suits you.',
  },
  features_push_5: {
    title: 'Το πιάτο σου = πρόοδος 🥗',
    description: 'Παρακολούθησε τι έχει μέσα - έτσι μαθαίνεις τι λειτουργεί.',
  },
  features_push_6: {
    title: 'Έξυπνη διατροφή 💡',
    description: 'Οι προσωπικές σου συμβουλές είναι έτοιμες - πάτα για να τις διαβάσεις.',
  },
  features_push_7: {
    title: 'Αποτελέσματα νωρίτερα 📈',
    description: 'Παρακολούθησε τις θερμίδες σου και θα ξέρεις νωρίς τι να αλλάξεις.',
  },
  features_push_8: {
    title: 'Ανέβα στη ζυγαριά ⚖️',
    description: 'Ζυγίσου κάθε μέρα και τα πάνω κάτω δείχνουν μια τάση.',
  },
  features_push_9: {
    title: 'Νιώθεις κούραση; ⚡',
    description: 'Ίσως φταίνε τα γεύματά σου — κατάγραψέ τα και μάθε.',
  },
  features_push_10: {
    title: 'Ένα βήμα σου αρκεί σήμερα 👣',
    description: 'Κάνε το προς τον στόχο σου - το σχέδιό σου δείχνει ποιο.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Νέα εβδομάδα, νέα ζύγιση ⚖️',
      description: 'Καταχωρίστε σήμερα το βάρος σας και παρακολουθήστε την πρόοδό σας.',
    },
    friday: {
      title: 'Δείτε την πρόοδο της εβδομάδας 📊',
      description: 'Ζυγιστείτε τώρα για σύγκριση με το βάρος της Δευτέρας',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Καταγράψτε ένα γεύμα με μία φωτογραφία',
    description: 'Φωτογραφίστε το πιάτο σας — το Dovu μετρά τις θερμίδες για εσάς',
  },
  easyTracking_push_1_unfinished: {
    title: 'Σχεδόν φτάσατε 👍',
    description: 'Βγάλτε τη φωτογραφία — το μέτρημα το κάνει το Dovu',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Έτοιμοι για σήμερα;',
    description: 'Φωτογραφίστε το πρωινό και δείτε το πλάνο σας: {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Ξεκινήστε με μια φωτογραφία 📷',
    description: 'Φωτογραφίστε το πρωινό σας — το Dovu μετρά τις θερμίδες',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Σας μένουν {{caloriesLeft}} kcal σήμερα',
    description: 'Προσθέστε το μεσημεριανό σας — αρκεί μία φωτογραφία',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Το σημερινό σας πλάνο: {{caloriesTotal}} kcal',
    description: 'Μια φωτογραφία του μεσημεριανού είναι μια καλή αρχή',
  },
  easyTracking_push_4_active: {
    title: 'Συνεχίστε έτσι',
    description: 'Φωτογραφίστε το πρωινό και δείτε τις {{caloriesTotal}} kcal για σήμερα',
  },
  easyTracking_push_4_lapsed: {
    title: 'Συνεχίστε από εκεί που μείνατε',
    description: 'Φωτογραφίστε ένα γεύμα για να δείτε τις {{caloriesTotal}} kcal για σήμερα',
  },
  easyTracking_push_4_never_logged: {
    title: 'Μία φωτογραφία αρκεί 📷',
    description: 'Χωρίς πληκτρολόγηση, χωρίς ψάξιμο — το Dovu μετρά τις θερμίδες',
  },
  easyTracking_push_5_active: {
    title: 'Πρωινό, μία φωτογραφία',
    description:
      'Η καταγραφή τώρα παίρνει δευτερόλεπτα — φωτογραφίστε και δείτε τις {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Το πλάνο σας αρχίζει με ένα γεύμα',
    description: 'Καταγράψτε ένα γεύμα για να ξεκινήσετε προς τα {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Το πρώτο σας βήμα είναι στα μισά',
    description: 'Ολοκληρώστε την καταγραφή του γεύματος για να ξεκινήσει το πλάνο σας',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Μία μέρα πιο κοντά',
    description: 'Καταγράψτε τα σημερινά γεύματα για να μείνετε στον στόχο των {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Σήμερα είναι μια καλή μέρα για αρχή',
    description: 'Ξεκινήστε καταγραφή σήμερα για να φτάσετε τα {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Είστε στον σωστό δρόμο',
    description: 'Καταγράψτε το μεσημεριανό για να συνεχίσετε προς τα {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Μείνετε στον στόχο για τα {{goalWeight}}',
    description: 'Καταγράψτε το μεσημεριανό σας και δείτε πώς πάει η μέρα σας',
  },
  weightLoss_push_4_active: {
    title: 'Η προσπάθειά σας αποδίδει',
    description: 'Καταγράψτε σήμερα για να μείνετε στον στόχο των {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Μια χαμένη μέρα είναι μόνο μια μέρα',
    description: 'Καταγράψτε ένα γεύμα για να επιστρέψετε στον στόχο των {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Ένα γεύμα αρκεί για να αρχίσετε',
    description: 'Καταγράψτε ένα γεύμα για να ξεκινήσει η πρόοδός σας προς τα {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Η συνήθειά σας παίρνει μορφή',
    description: 'Συνεχίστε την καταγραφή για να φτάσετε τα {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Το πρώτο σας insight απέχει ένα γεύμα',
    description: 'Καταγράψτε το και το Dovu θα αρχίσει να μαθαίνει πώς τρώτε',
  },
  insights_push_1_unfinished: {
    title: 'Το πρώτο σας insight είναι κοντά',
    description: 'Ολοκληρώστε την καταγραφή και το Dovu θα μπορεί να βρει μοτίβα',
  },
  insights_push_2_logged_yesterday: {
    title: 'Ένα μοτίβο παίρνει μορφή',
    description: 'Καταγράψτε τα σημερινά γεύματα για να το δείτε καλύτερα',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Τα insights σας περιμένουν',
    description: 'Καταγράψτε το πρωινό σας και το Dovu πιάνει δουλειά',
  },
  insights_push_3_has_log_today: {
    title: 'Σας μένουν {{caloriesLeft}} kcal σήμερα',
    description: 'Καταγράψτε το μεσημεριανό σας για να ολοκληρωθεί η εικόνα',
  },
  insights_push_3_no_log_today: {
    title: 'Το σήμερα είναι ακόμα λευκή σελίδα',
    description: 'Καταγράψτε το μεσημεριανό σας και το Dovu θα μάθει από αυτό',
  },
  insights_push_4_active: {
    title: 'Δύο ημέρες δεδομένων',
    description: 'Καταγράψτε και σήμερα και το μοτίβο ξεκαθαρίζει',
  },
  insights_push_4_lapsed: {
    title: 'Τα insights σας είναι σε παύση',
    description: 'Καταγράψτε ένα γεύμα για να συνεχίσουν',
  },
  insights_push_4_never_logged: {
    title: 'Περίεργοι να δείτε πώς τρώτε πραγματικά;',
    description: 'Καταγράψτε ένα γεύμα και το Dovu θα αρχίσει να σας λέει',
  },
  insights_push_5_active: {
    title: 'Το μοτίβο 3 ημερών σας είναι έτοιμο',
    description: 'Δείτε τι βρήκε το Dovu στα γεύματά σας',
  },
};
