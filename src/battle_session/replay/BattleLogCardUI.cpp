#include "battle_session/replay/BattleLogCardUI.h"

DESCRIBE(BattleLogCardUI, InboxCardUI) {
  PARTS(m_EnemyLevel, m_EnemyName, m_EnemyEmpireName, m_EnemyEP, m_EnemyGotGold, m_EnemyGotFood,
        m_BattleResult, m_BattleTimeAgo, m_EPDelta, m_EnemyEmpireBanner, m_BattleResultBackground,
        m_sprEPIcon, m_sprEPIconLarge, m_sprWorldEPIcon, m_sprWorldEPIconLarge, m_MenuIcon,
        m_BtnReplay, m_BtnRevenge, m_SoldierCardGrid, m_SoldierCardTemplate, mBattleStars);
  HANDLERS(OnReplayClick, OnRevengeClick, OnClick, OnDrag);
}

void BattleLogCardUI::Init(Node* /*messageReceiver*/,
                           const std::shared_ptr<BattleLogData>& /*data*/) {
  NOT_BUILT();
}

void BattleLogCardUI::OnReplayClick() { NOT_BUILT(); }

void BattleLogCardUI::OnRevengeClick() { NOT_BUILT(); }

void BattleLogCardUI::OnClick() { NOT_BUILT(); }

void BattleLogCardUI::OnDrag() { NOT_BUILT(); }

void BattleLogCardUI::CloudFadeInEnd() { NOT_BUILT(); }

void BattleLogCardUI::Revenge() { NOT_BUILT(); }

void BattleLogCardUI::FillArmy() { NOT_BUILT(); }
