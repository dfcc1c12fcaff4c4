export const settingsTexts = {
  settings: {
    title: 'Configuración',
    viewStatistics: 'Ver estadísticas',
    viewAll: 'Ver todo',
    healthData: 'Datos de salud',
    appSettings: 'Configuración de la app',
    beginAgain: {
      title: 'Empezar de nuevo',
      alert: {
        title: '¿Empezar de nuevo?',
        description:
          'Se borrarán tu progreso y todos tus registros, y podrás volver a calcular tu meta de calorías. ¿Seguro que quieres continuar?',
        startFresh: 'Empezar de cero',
      },
    },
    stopFastingTracker: {
      title: 'Detener el rastreador de ayuno',
      alert: {
        title: '¿Detener el rastreador de ayuno?',
        description: 'Se detendrá tu plan de ayuno activo. Puedes reanudarlo cuando quieras',
        stopPlan: 'Detener plan',
      },
    },
    burnedCalories: {
      title: 'Calorías quemadas',
      description: 'Suma tu actividad a tu meta diaria',
    },
    metricSystem: {
      title: 'Sistema métrico',
      switch: {
        turnOff: 'Desactívalo para usar unidades imperiales',
        turnOn: 'Actívalo para usar unidades métricas',
      },
    },
    language: 'Idioma',
    speech: 'Voz',
    account: 'Cuenta',
    signIn: 'Iniciar sesión',
    profile: 'Perfil',
    signOut: 'Cerrar sesión',
    wantToSignOut: '¿Quieres cerrar sesión?',
    other: 'OTROS',
    rate: 'Califica la app',
    support: 'Contactar a soporte',
    termsConditions: 'Términos y condiciones',
    confidentiality: 'Política de privacidad',
    supportError: {
      title: 'Tu app de correo no está configurada',
      openMail: 'Abrir correo',
    },
    calorieGoal: {
      title: 'Objetivo de calorías',
      description:
        'Si cambias tu objetivo de calorías a mano, ten en cuenta que puede afectar tu pérdida de peso o tus metas de salud.',
      kcalDay: 'kcal/día',
      save: 'Guardar',
      alert: {
        title: 'Objetivo demasiado bajo',
        description:
          'Por motivos de salud, el objetivo diario de calorías debe ser de al menos 1500 kcal para mujeres y 1800 kcal para hombres. Elige un objetivo más alto para continuar.',
        gotIt: 'Entendido',
      },
      unsafe: 'Con tu objetivo diario actual, podrías perder más peso del que te conviene.',
      raise: 'Subir a {{value}}',
      keep: 'Mantener {{value}}',
    },
    fastingReminders: 'Recordatorios de ayuno',
    macrosView: {
      title: 'Vista de macros',
      description: 'Toca la mascota para ver el desglose de tus macros',
    },
  },
  deleteAccount: {
    title: 'Eliminar cuenta',
    areYouSure: '¿Seguro que quieres eliminar tu cuenta?',
    intro: 'Todos tus datos en la app se eliminarán de inmediato y no será posible recuperarlos.',
    deviceTitle: '¿Eliminar todos los datos de este dispositivo?',
    accountStays:
      'Si tienes una cuenta, se conservará. Para eliminarla también, inicia sesión primero.',
    signedOutTitle: 'Se cerró tu sesión',
    signedOutDescription:
      'Tu cuenta no se eliminó y todo sigue aquí. Vuelve a iniciar sesión y elimínala después.',
    errorTitle: 'Ocurrió un error al eliminar tu cuenta.',
    errorOk: 'Aceptar',
    errorSupport: 'Soporte',
    description: 'También se eliminarán tus fotos y tu cuenta.',
  },
  catReview: '¿Nos dejas una reseña? Miau-miau...',
  tryNewLook: '¡Prueba un nuevo look!',
  customizeYourTracking: 'Personaliza tu registro',
  customizeYourTrackingFirstDescription:
    '¡El pato tiene nuevos amigos! Saluda al castor, capibara, panda, gato y alien.',
  customizeYourTrackingDescriptionSecond2:
    'Toca el botón “Patita” y elige tu skin favorita — ¡vamos a registrar juntos!',
};
