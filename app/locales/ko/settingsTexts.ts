export const settingsTexts = {
  settings: {
    title: '설정',
    viewStatistics: '통계 보기',
    viewAll: '모두 보기',
    healthData: '건강 데이터',
    appSettings: '앱 설정',
    beginAgain: {
      title: '처음부터 다시',
      alert: {
        title: '처음부터 다시 시작할까요?',
        description:
          '진행 상황과 모든 기록이 삭제되고, 칼로리 목표를 다시 계산하게 됩니다. 계속하시겠어요?',
        startFresh: '새로 시작하기',
      },
    },
    stopFastingTracker: {
      title: '단식 추적기 중지',
      alert: {
        title: '단식 추적기를 중지할까요?',
        description: '진행 중인 단식 플랜이 중지됩니다. 언제든지 다시 시작할 수 있어요',
        stopPlan: '플랜 중지',
      },
    },
    burnedCalories: {
      title: '소모 칼로리',
      description: '활동으로 소모한 칼로리를 하루 목표에 더하기',
    },
    metricSystem: {
      title: '미터법',
      switch: {
        turnOff: '끄면 야드·파운드법을 사용해요',
        turnOn: '켜면 미터법을 사용해요',
      },
    },
    language: '언어',
    speech: '음성',
    account: '계정',
    signIn: '로그인',
    profile: '프로필',
    signOut: '로그아웃',
    wantToSignOut: '로그아웃할까요?',
    other: '기타',
    rate: '앱 평가하기',
    support: '지원팀 문의',
    termsConditions: '이용약관',
    confidentiality: '개인정보 처리방침',
    supportError: {
      title: '메일 앱이 설정되어 있지 않아요',
      openMail: '메일 열기',
    },
    calorieGoal: {
      title: '칼로리 목표',
      description:
        '칼로리 목표를 직접 바꾸면 체중 감량이나 전반적인 건강 목표에 영향을 줄 수 있어요.',
      kcalDay: 'kcal/일',
      save: '저장',
      alert: {
        title: '목표가 너무 낮아요',
        description:
          '건강을 위해 하루 칼로리 목표는 여성 1500kcal, 남성 1800kcal 이상이어야 합니다. 더 높은 목표를 선택해 주세요.',
        gotIt: '확인',
      },
      unsafe: '지금의 하루 목표로는 체중이 필요 이상으로 줄 수 있어요.',
      raise: '{{value}}로 올리기',
      keep: '{{value}} 유지하기',
    },
    fastingReminders: '단식 리마인더',
    macrosView: {
      title: '매크로 보기',
      description: '마스코트를 탭하면 매크로 구성을 볼 수 있어요',
    },
  },
  deleteAccount: {
    title: '계정 삭제',
    areYouSure: '정말로 계정을 삭제하시겠어요?',
    intro: '앱에 있는 모든 데이터가 즉시 삭제되며 복구할 수 없습니다.',
    deviceTitle: '이 기기의 모든 데이터를 삭제할까요?',
    accountStays: '계정이 있다면 계정은 그대로 남습니다. 계정도 삭제하려면 먼저 로그인해 주세요.',
    signedOutTitle: '로그아웃되었습니다',
    signedOutDescription:
      '계정은 삭제되지 않았고, 모든 데이터가 그대로 있습니다. 다시 로그인한 뒤 삭제해 주세요.',
    errorTitle: '계정을 삭제하는 중에 문제가 발생했습니다.',
    errorOk: '확인',
    errorSupport: '고객지원',
    description: '사진과 계정도 함께 삭제됩니다.',
  },
  catReview: '앱 리뷰 남겨주실래요? 야옹~',
  tryNewLook: '새로운 모습을 만나보세요!',
  customizeYourTracking: '나만의 기록 꾸미기',
  customizeYourTrackingFirstDescription:
    '오리에게 새 친구가 생겼어요! 비버, 카피바라, 판다, 고양이, 외계인에게 인사해 보세요.',
  customizeYourTrackingDescriptionSecond2:
    '“발바닥” 버튼을 탭해서 마음에 드는 모습을 골라 보세요. 함께 시작해요!',
};
