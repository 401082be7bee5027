/*
 * Describes a list of ladder levels, the component for one row of it, and a detail view with its
 * own block of references. LadderRefData is the record that a row's Init accepts. The list and the
 * detail view are opened with the same three pointers: the ladder data, the configuration data and
 * the current configuration.
 */
#include "alliance/UpwardsLadderListViewUI.h"

DESCRIBE(UpwardsLadderListViewUI::LadderRefData) {
  FIELDS(name, icon_pic, ladder_level, h_entry, number, promotion_bonus, in_ladder, has_promotion);
}

DESCRIBE(LadderViewUI, Component) {
  PARTS(rootData, goSplits, goMore, sprBg, sprLadderIcon, txtName, txtPoint, txtDiamond);
}

// The record goes by a namespace-level name here, which, unlike a nested type, can be declared
// ahead without the class around it.
void LadderViewUI::Init(const std::shared_ptr<UpwardsLadderListViewUI_LadderRefData>& /*data*/,
                        bool /*created*/) {
  NOT_BUILT();
}

void LadderViewUI::RefreshUI() { NOT_BUILT(); }

DESCRIBE(UpwardsLadderListViewUI, Component) { PARTS(pfbLadderUI, rootViewGrid); }

void UpwardsLadderListViewUI::Open(const std::shared_ptr<LadderData>& /*data*/,
                                   const std::shared_ptr<LadderConfgData>& /*cfg*/,
                                   const std::shared_ptr<LadderConfig>& /*curCfg*/) {
  NOT_BUILT();
}

void UpwardsLadderListViewUI::InitLadderView() { NOT_BUILT(); }

void UpwardsLadderListViewUI::Close() { NOT_BUILT(); }

void UpwardsLadderListViewUI::SetLadderViews() { NOT_BUILT(); }

// The returned vector is const, but its elements are shared pointers to mutable records, so a
// caller can still change a row through it.
const std::vector<std::shared_ptr<UpwardsLadderListViewUI::LadderRefData>>&
UpwardsLadderListViewUI::LadderRefs() {
  NOT_BUILT();
}

std::shared_ptr<UpwardsLadderListViewUI::LadderRefData> UpwardsLadderListViewUI::GetLadderRef(
    int /*level*/, int /*curUpwardsLv*/, int /*bestLv*/) const {
  NOT_BUILT();
}

DESCRIBE(UpwardsDetailUI, Component) { PARTS(ldrViewRef); }

void UpwardsDetailUI::Open(const std::shared_ptr<LadderData>& /*data*/,
                           const std::shared_ptr<LadderConfgData>& /*cfg*/,
                           const std::shared_ptr<LadderConfig>& /*curCfg*/) {
  NOT_BUILT();
}

void UpwardsDetailUI::InitLadderView() { NOT_BUILT(); }

void UpwardsDetailUI::Close() { NOT_BUILT(); }

void UpwardsDetailUI::SetGoldAndFood() { NOT_BUILT(); }

DESCRIBE(UpwardsDetailUI::LadderViewRef) {
  // The names have to be spelled as the struct spells its fields, rootListVeiw included.
  FIELDS(rootListVeiw, sprLadderIcon, txtBonusGold, txtBonusFood);
}
