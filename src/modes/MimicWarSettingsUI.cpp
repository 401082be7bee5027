/*
 * Defines the screen where heroes are assigned to roads before a mimic war. Icons come in through
 * OnHeroIconDrag and road selectors through OnHeroSelectorReceived. Icons, roads and player panels
 * have separate refresh methods, and the lookup methods lead from a hero or its id to an avatar or
 * icon.
 */
#include "modes/MimicWarSettingsUI.h"

namespace MimicWar {

// The limits maxWarAvatar and maxPathAvatar and the layout value xOffset are listed as parts, next
// to the widgets.
DESCRIBE(MimicWarSettingsUI, Component, Gof::IQelObserver) {
  PARTS(paths, pfbHeroIcon, xOffset, goHint, player, oppo, maxWarAvatar, maxPathAvatar);
  HANDLERS(OnCloseClick, OnPlayerDataReceived, OnHeroSelectorReceived, OnHeroIconDrag);
  FUNCTIONS(Instance, Open, Data, RefreshIconsUI, RefreshSelectorHeros, FindAvatar,
            RefreshPlayerUIs, RefreshPlayerUI);
}

Ref<MimicWarSettingsUI> MimicWarSettingsUI::Instance() { NOT_BUILT(); }

Ref<MimicWarSettingsUI> MimicWarSettingsUI::Open() { NOT_BUILT(); }

void MimicWarSettingsUI::OnCloseClick(Node* /*go*/) { NOT_BUILT(); }

void MimicWarSettingsUI::Init() { NOT_BUILT(); }

void MimicWarSettingsUI::InitData(const SummaryDlg& /*dlg*/) { NOT_BUILT(); }

void MimicWarSettingsUI::OnPlayerDataReceived(const std::shared_ptr<MimicSummaryData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarSettingsUI::OnHeroSelectorReceived(MimicPathSelector* /*sel*/) { NOT_BUILT(); }

void MimicWarSettingsUI::OnHeroIconDrag(MimicHeroIcon* /*icon*/) { NOT_BUILT(); }

void MimicWarSettingsUI::OnDataChanged() { NOT_BUILT(); }

void MimicWarSettingsUI::InitHeros() { NOT_BUILT(); }

Ref<Node> MimicWarSettingsUI::NewHeroIcon(const std::shared_ptr<HeroData>& /*dt*/,
                                          Node* /*tRoot*/) {
  NOT_BUILT();
}

void MimicWarSettingsUI::RefreshIconsUI() { NOT_BUILT(); }

void MimicWarSettingsUI::RefreshSelectorHeros() { NOT_BUILT(); }

// Handles one road, given both as a node and as a number. The caller must keep the two matched, or
// heroes of one road would be paired with the node of another.
void MimicWarSettingsUI::RefreshRoadHeros(Node* /*pTsf*/, int /*road*/) { NOT_BUILT(); }

// The result is a shared pointer, which can be empty, so test it before use.
std::shared_ptr<MimicAvatar> MimicWarSettingsUI::FindAvatar(int /*hid*/) const { NOT_BUILT(); }

int MimicWarSettingsUI::GetPathAvatar(int /*road*/) const { NOT_BUILT(); }

// The overload below takes an id instead, so a caller that has only the id needs no HeroData.
Ref<MimicHeroIcon> MimicWarSettingsUI::FindHeroIcon(const std::shared_ptr<HeroData>& /*dt*/) const {
  NOT_BUILT();
}

Ref<MimicHeroIcon> MimicWarSettingsUI::FindHeroIcon(int /*hid*/) const { NOT_BUILT(); }

void MimicWarSettingsUI::RefreshPlayerUIs(const std::shared_ptr<MimicSummaryData>& /*dt*/) {
  NOT_BUILT();
}

// Covers one panel and one player's data, while RefreshPlayerUIs takes the summary that holds both
// player and oppo.
void MimicWarSettingsUI::RefreshPlayerUI(PlayerAvatar* /*ui*/,
                                         const std::shared_ptr<MimicPlayerData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarSettingsUI::onDestroy() { NOT_BUILT(); }

void MimicWarSettingsUI::SetupUI() { NOT_BUILT(); }

}  // namespace MimicWar
