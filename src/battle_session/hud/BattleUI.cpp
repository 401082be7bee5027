#include "battle_session/hud/BattleUI.h"

#include "core/PayByServerInterfaceAttribute.h"

DESCRIBE(BattleUI, Component, SoldierCard_Camp_ISoldierCardSelect, Gof::IQelObserver,
         SoldierCard_Camp_ISoldierCardChange) {
  PARTS(m_EnemyLevel, m_EnemyName, m_OverallDamagePercent, m_OverallDamageStars, m_TroopsGrid,
        m_Selection, m_SelectionOffset, m_SoldierCardTemplate, m_UpdateInterval,
        m_BattleStarAnimation, m_EnemyGold, m_EnemyFood, m_PointVictory, m_PointDefeat,
        m_FindNextCostText, m_FindNextCostIcon, m_FindNextButton, m_BattleRemainTimeText,
        m_BattleRemainPrefix, m_WWarPointVictory, m_WWarPointDefeat, m_WExploitPointVictory,
        m_WExploitPonitDefeat, m_NormalAndSingleBattleElements, m_NormalBattleElements,
        m_WorldBattleElements, m_EmpireChallengeElements, m_EmpireChallengeResourceBars,
        m_EmpireChallengeEnemyResourceIcon, m_EmpireChallengeEnemyResourceValue, uiChest, usedFSM,
        btnBattleCancel);
  HANDLERS(OnBattleStart, OnBattleTimeout, OnSearchOpponentComplete, OnFindNextClick,
           OnBattleEndClick);
}

void BattleUI::OnCreateSoldier(QELObjectID /*id*/, int /*count*/) { NOT_BUILT(); }

void BattleUI::SetHeroMagicCard(Hero* /*hero*/) { NOT_BUILT(); }

void BattleUI::NotifyMagicCards() { NOT_BUILT(); }

void BattleUI::UpdateOverallDamageStars(int /*count*/) { NOT_BUILT(); }

void BattleUI::UpdateOverallDamagePercent(int /*percent*/) { NOT_BUILT(); }

void BattleUI::UpdateEnemyGold(int /*n*/) { NOT_BUILT(); }

void BattleUI::UpdateEnemyFood(int /*n*/) { NOT_BUILT(); }

void BattleUI::UpdateEmpireChallengeResource(Resource /*res*/, int /*robbed*/) { NOT_BUILT(); }

void BattleUI::UpdateNextCost() { NOT_BUILT(); }

void BattleUI::SetStarUis(bool /*show*/) { NOT_BUILT(); }

void BattleUI::OnBattleStart() { NOT_BUILT(); }

void BattleUI::OnBattleTimeout() { NOT_BUILT(); }

void BattleUI::ReadyEndBattle() { NOT_BUILT(); }

void BattleUI::OnSearchOpponentComplete() { NOT_BUILT(); }

void BattleUI::HideFindNextButton() { NOT_BUILT(); }

void BattleUI::UpdateBattleRemainTime(const std::string& /*text*/) { NOT_BUILT(); }

void BattleUI::UpdateBattleRemainPrefix(const std::string& /*text*/) { NOT_BUILT(); }

void BattleUI::StarAnimationEnd(int /*star*/) { NOT_BUILT(); }

void BattleUI::OnFindNextClick() { NOT_BUILT(); }

void BattleUI::OnBattleEndClick() { NOT_BUILT(); }

void BattleUI::OnSoldierCardSelected(SoldierCard_Camp* /*card*/, Vec3 /*position*/) { NOT_BUILT(); }

void BattleUI::OnSoldierCardChanged(SoldierCard_Camp* /*card*/, int /*count*/) { NOT_BUILT(); }

void BattleUI::OnDataChanged() { NOT_BUILT(); }

void BattleUI::onEnable() { NOT_BUILT(); }

void BattleUI::onLateFrame() { NOT_BUILT(); }

void BattleUI::onDisable() { NOT_BUILT(); }

void BattleUI::onDestroy() { NOT_BUILT(); }

void BattleUI::InitNormalBattle() { NOT_BUILT(); }

void BattleUI::InitWorldBattle() { NOT_BUILT(); }

void BattleUI::InitSinglePlay() { NOT_BUILT(); }

void BattleUI::InitEmpireChallenge() { NOT_BUILT(); }

void BattleUI::InitEmpireWar() { NOT_BUILT(); }

void BattleUI::InitPetBattle(const std::string& /*enemyName*/) { NOT_BUILT(); }

void BattleUI::InitCommon(const std::string& /*enemyName*/) { NOT_BUILT(); }

void BattleUI::FillSoldierCards() { NOT_BUILT(); }

void BattleUI::ClearMagicCards() { NOT_BUILT(); }

void BattleUI::ResetCardsDraggablePanel() { NOT_BUILT(); }

void BattleUI::UpdateRemainTime() { NOT_BUILT(); }

void BattleUI::PlayStarAnimation(int /*star*/) { NOT_BUILT(); }

void BattleUI::ConfrimFind(bool /*yes*/) { NOT_BUILT(); }

void BattleUI::CloudFadeInEnd_BattleEnd() { NOT_BUILT(); }

void BattleUI::InitFSM() { NOT_BUILT(); }

void BattleUI::ClearFSM() { NOT_BUILT(); }

void BattleUI::UpdateStatus() { NOT_BUILT(); }

void BattleUI::OnEndBattleConfirm(bool /*yes*/) { NOT_BUILT(); }

void BattleUI::OnlineBattleEnd() { NOT_BUILT(); }

void BattleUI::StatisticsConsumeArmies() { NOT_BUILT(); }

void BattleUI::OnBattleEnd() { NOT_BUILT(); }

void BattleUI::ShowPetResult() { NOT_BUILT(); }

void BattleUI::ShowPetPvpResult() { NOT_BUILT(); }

void BattleUI::ShowPetChampionshipResult() { NOT_BUILT(); }

DESCRIBE(BattleUI::ArmyCardData) { FIELDS(id, num); }

DESCRIBE(BattleUI::EmpireWarChangeOpponent, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void BattleUI::EmpireWarChangeOpponent::Confirm() { NOT_BUILT(); }

DESCRIBE(BattleUI::UIChestState) { FIELDS(uiRoot, psGlow, chestIcons); }

void BattleUI::UIChestState::RefreshUI() { NOT_BUILT(); }
