#include "battle_session/hud/ResultUI.h"

#include "engine/time/Routine.h"

DESCRIBE(ResultUI, QuvUIBase) {
  PARTS(m_LblResultText, m_LblOverallDamageText, m_ArrSprStar, m_LblNormalGotGold,
        m_LblNormalGotFood, m_LblNormalGotAchieve, m_SprNormalIcon, m_SprWorldIcon,
        m_LblSingleGotGold, m_LblSingleGotFood, m_SprECResourceGotIcon, m_LblECResourceGotValue,
        m_LblEWStar, m_GridEWLoot, m_RootMedal, sprLadderIcon, sprLadderLv, m_LblMedalGotGold,
        m_LblMedalGotFood, m_GridTroopsRoot, m_DgpnlTroopsClipPanel, m_ResultRoot, m_ProcessingMask,
        m_NormalResultElements, m_SingleResultElements, m_EmpireChallengeResultElements,
        m_EmpireWarResultElements, m_LootRoot, m_EmpireChallengeLootRoot, m_TsfBtnReturnHome,
        m_GOBtnShare, mCenterGrid, m_WorldResultElements, m_LblWorldGotFood, m_LblWorldGotGold,
        m_LblWorldWarAchieve, m_LblWorldExploitAchieve, hintRef, m_StarAnimation,
        m_AnimationDuration, txtNickname, txtLevel, chestUI);
  HANDLERS(OnReturnHomeClick);
}

void ResultUI::Init(const std::string& /*text*/, int /*damage*/, int /*stars*/, int /*gold*/,
                    int /*food*/, int /*achieve*/, const Cards& /*cards*/,
                    const std::shared_ptr<SearchOpponentEvent_MedalAward>& /*award*/) {
  NOT_BUILT();
}

void ResultUI::Init(const std::string& /*text*/, int /*damage*/, int /*stars*/, int /*gold*/,
                    int /*food*/, int /*worldPoint*/, int /*exploitPoint*/, const Cards& /*cards*/,
                    const std::shared_ptr<SearchOpponentEvent_MedalAward>& /*award*/) {
  NOT_BUILT();
}

void ResultUI::Init(const std::string& /*text*/, int /*damage*/, int /*stars*/, int /*gold*/,
                    int /*food*/, int /*startGold*/, int /*startFood*/, const Cards& /*cards*/) {
  NOT_BUILT();
}

void ResultUI::Init(const std::string& /*text*/, int /*damage*/, int /*stars*/,
                    Resource /*resource*/, int /*value*/, const Cards& /*cards*/) {
  NOT_BUILT();
}

void ResultUI::Init(const std::string& /*text*/, int /*damage*/, int /*stars*/,
                    const Cards& /*cards*/) {
  NOT_BUILT();
}

void ResultUI::ResultCome(bool /*ok*/) { NOT_BUILT(); }

void ResultUI::ResultCome(bool /*ok*/, const std::shared_ptr<Inv::Item>& /*loot*/) { NOT_BUILT(); }

void ResultUI::ResultCome(bool /*ok*/, const std::vector<std::shared_ptr<Inv::Item>>& /*loots*/) {
  NOT_BUILT();
}

void ResultUI::SetAsyncRes(bool /*flag*/) { NOT_BUILT(); }

void ResultUI::OnReturnHomeClick() { NOT_BUILT(); }

void ResultUI::SetLootItems(const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

void ResultUI::ClearLootItems() { NOT_BUILT(); }

int ResultUI::GetChestGold(int /*stars*/) const { NOT_BUILT(); }

int ResultUI::GetChestOil(int /*stars*/) const { NOT_BUILT(); }

void ResultUI::onWake() { NOT_BUILT(); }

void ResultUI::onFrame() { NOT_BUILT(); }

void ResultUI::OpenCommon(const std::string& /*text*/, int /*stars*/, const Cards& /*cards*/) {
  NOT_BUILT();
}

void ResultUI::InitAnimation(int /*stars*/, int /*damage*/, std::vector<int> /*gots*/,
                             std::vector<Ref<Label>> /*labels*/) {
  NOT_BUILT();
}

void ResultUI::ShowResult() { NOT_BUILT(); }

Routine ResultUI::ShowMaskLater() { NOT_BUILT(); }

void ResultUI::UpdateStars() { NOT_BUILT(); }

void ResultUI::UpdateTexts(float /*part*/) { NOT_BUILT(); }

void ResultUI::CloudFadeInEnd() { NOT_BUILT(); }

DESCRIBE(ResultUI::UIChestAwards) { FIELDS(uiRoot, psGlow, chestIcons, txtGold, txtOil); }

void ResultUI::UIChestAwards::RefreshUI(int /*stars*/) { NOT_BUILT(); }
