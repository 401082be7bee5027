/*
 * Describes the building window and holds its general part: opening, backgrounds, attribute bars
 * and closing. The same class continues in separate sources for defence, economy, runes and
 * upgrades, which all work on the parts listed here. InfoMode tells the plain view from the
 * upgrade view and is passed to the methods that set up each kind of building.
 */
#include "base_ui/BuildingInfoUI.h"

// The two names are the modes that InitByKind and the methods for each building take.
DESCRIBE_ENUM(InfoMode) { MEMBERS(Normal, Upgrade); }

DESCRIBE(BuildingInfoUI, QuvUIBase) {
  PARTS(m_Title, m_Intro, m_ExTitle, m_TroopCardsGrid, m_TroopCardsGridCenter,
        m_TroopCardsRootPanel, m_CampSoldierCardPrefab, m_CastleSoldierCardPrefab, m_AttriBarPrefab,
        m_UnlockBuildingCardPrefab, m_AttrDataParent, m_BuildingIconRoot, m_BackgroundLarge,
        m_BackgroundSeperate, m_DefenceAttrNames, m_DefenceAttrValues, m_UpgradeRoot,
        m_UpgradeRootAdv, m_UpgradeTime, m_UpgradeResourceCount, m_UpgradeHeroInfo,
        m_UpgradeResourceIcon, m_UpgradeBtnBackground, m_LeftEffectRoot, m_LeftEffectTime,
        heroInfoYAxis, uiReqRuneAcc);
  // OnUpgradeClick is defined with the upgrade code, OnCloseClickV2 and OnConfirmBuyRune with the
  // rune code, so renaming one of them means changing this list as well.
  HANDLERS(OnCloseClick, OnCloseClickV2, OnUpgradeClick, OnConfirmBuyRune);
}

void BuildingInfoUI::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BuildingInfoUI::Init(QELBuilding* /*building*/, bool /*upRune*/) { NOT_BUILT(); }

Ref<Node> BuildingInfoUI::CreateBuildingIcon(int /*id*/, int /*level*/, Node* /*parent*/) {
  NOT_BUILT();
}

void BuildingInfoUI::InitLargeBackground() { NOT_BUILT(); }

void BuildingInfoUI::InitSeperateBackground(const std::string& /*exTitle*/) { NOT_BUILT(); }

void BuildingInfoUI::OnCloseClick() { NOT_BUILT(); }

void BuildingInfoUI::AdjustAttriBar(BuildingInfoAttriBar* /*bar*/) { NOT_BUILT(); }

void BuildingInfoUI::CreateAttriBar(const std::string& /*icon*/, const std::string& /*attrName*/,
                                    int /*currentValue*/, int /*maxValue*/) {
  NOT_BUILT();
}

void BuildingInfoUI::CreateAttriBar(const std::string& /*icon*/, const std::string& /*attrName*/,
                                    int /*currentValue*/, int /*maxValue*/,
                                    const std::string& /*surffix*/) {
  NOT_BUILT();
}

// Differs from the overload above only in the type of the fourth argument. A call with 50 picks
// the maximum and one with 0.5f picks the rate, but a plain 0.5 is a double, which converts
// equally well to either, so the call does not compile.
void BuildingInfoUI::CreateAttriBar(const std::string& /*icon*/, const std::string& /*attrName*/,
                                    int /*currentValue*/, float /*progressRate*/,
                                    const std::string& /*suffix*/) {
  NOT_BUILT();
}

void BuildingInfoUI::CreateUpgradeAttriBar(const std::string& /*icon*/,
                                           const std::string& /*attrName*/, int /*currentValue*/,
                                           int /*nextValue*/, int /*maxValue*/,
                                           const std::string& /*surffix*/) {
  NOT_BUILT();
}

// Returns a Ref, which callers should test before use, since an icon name need not match a bar.
Ref<BuildingInfoAttriBar> BuildingInfoUI::GetAttriBarByIcon(const std::string& /*iName*/) const {
  NOT_BUILT();
}

void BuildingInfoUI::AddInfoToOldUi(BuildingInfoAttriBar* /*bar*/, const std::string& /*exInfo*/) {
  NOT_BUILT();
}

void BuildingInfoUI::addBlessingInfo(int /*id*/) { NOT_BUILT(); }

void BuildingInfoUI::OnClose() { NOT_BUILT(); }

void BuildingInfoUI::InitByKind(InfoMode /*mode*/) { NOT_BUILT(); }

void BuildingInfoUI::ClearOpening() { NOT_BUILT(); }
