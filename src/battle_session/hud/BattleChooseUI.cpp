#include "battle_session/hud/BattleChooseUI.h"

#include "core/PayByServerInterfaceAttribute.h"

DESCRIBE(BattleChooseUI, QuvUIBase) {
  PARTS(m_LblAchievePoint, m_LblSearchCost, m_LblTotalStar1, m_LblTotalStar2, m_LblEnergy1,
        m_LblEnergy2, m_LblDungeonEnergy, m_TsfSingleMapCard, m_TsfMapSprite, m_GridChallengeCard,
        m_ChallengeCardTemplate, m_LblStageName, m_LblStageDesc, m_LblWorldSearchCost,
        m_LBLWorldAchievePoint, m_SinglePlayerRoot, m_MultiPlayerRoot, m_WorldWarRoot, m_EmpireRoot,
        m_MultiPanel, m_WorldPanel, m_SinglePanel, m_GoChoiceElements, m_GoSingleElements,
        m_GoSingleStageElements, m_GoPanelChoiceMode, m_GoPanelSingleMap, m_GoClipPanelChallenges,
        m_ReplaceShopBackground, btnHeroDungeon, pvpMultiBg);
  HANDLERS(OnClickNormalFind, OnClickWorldWar, OnClickSingle, OnStageClick,
           OnClickSingleBattleClose, OnReturnClick, OnCloseClick, OnPvpBattleClick,
           OnClickEmpireWar, OnNewStageClick);
}

void BattleChooseUI::Init() { NOT_BUILT(); }

void BattleChooseUI::OnClickNormalFind() { NOT_BUILT(); }

void BattleChooseUI::OnClickWorldWar() { NOT_BUILT(); }

void BattleChooseUI::OnClickSingle() { NOT_BUILT(); }

void BattleChooseUI::OnStageClick(Node* /*sender*/) { NOT_BUILT(); }

void BattleChooseUI::OnClickSingleBattleClose() { NOT_BUILT(); }

void BattleChooseUI::OnReturnClick() { NOT_BUILT(); }

void BattleChooseUI::OnCloseClick() { NOT_BUILT(); }

void BattleChooseUI::OnPvpBattleClick() { NOT_BUILT(); }

void BattleChooseUI::OnClickEmpireWar(Node* /*sender*/) { NOT_BUILT(); }

void BattleChooseUI::OpenDungeonsUI() { NOT_BUILT(); }

void BattleChooseUI::UpdateEnergyString(int /*count*/) { NOT_BUILT(); }

void BattleChooseUI::UpdateEnergyString(int /*count*/, const std::string& /*countdown*/) {
  NOT_BUILT();
}

void BattleChooseUI::UpdateSinglePlayStar(int /*addStar*/) { NOT_BUILT(); }

void BattleChooseUI::PopupBuyEnergyDialog() { NOT_BUILT(); }

void BattleChooseUI::RequestEnergyDataReturn() { NOT_BUILT(); }

void BattleChooseUI::OnNewStageClick(const std::shared_ptr<Conf::StageConf>& /*stage*/) {
  NOT_BUILT();
}

void BattleChooseUI::CloudFadeInEnd() { NOT_BUILT(); }

void BattleChooseUI::OnOpen() { NOT_BUILT(); }

void BattleChooseUI::OnClose() { NOT_BUILT(); }

void BattleChooseUI::OnOpenComplete() { NOT_BUILT(); }

void BattleChooseUI::OnCloseComplete() { NOT_BUILT(); }

void BattleChooseUI::InitOnce() { NOT_BUILT(); }

void BattleChooseUI::FixMapSize() { NOT_BUILT(); }

void BattleChooseUI::CountStars() { NOT_BUILT(); }

void BattleChooseUI::ShowChoice() { NOT_BUILT(); }

void BattleChooseUI::ShowStage(const std::string& /*stageId*/) { NOT_BUILT(); }

void BattleChooseUI::CheckShield(bool /*isWorldBattle*/) { NOT_BUILT(); }

void BattleChooseUI::FindOpponent(bool /*isWorldBattle*/) { NOT_BUILT(); }

void BattleChooseUI::ClearChallengeCards() { NOT_BUILT(); }

void BattleChooseUI::UnloadTextures() { NOT_BUILT(); }

DESCRIBE(BattleChooseUI::CConfirmUseDiamond_BuyEnergy, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void BattleChooseUI::CConfirmUseDiamond_BuyEnergy::Confirm() { NOT_BUILT(); }

int BattleChooseUI::CConfirmUseDiamond_BuyEnergy::payDiamondCount() const { NOT_BUILT(); }
