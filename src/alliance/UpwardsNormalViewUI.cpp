/*
 * Describes the regular ladder view and a small component for the information on one level. Two
 * enums keep separate kinds of status apart: DataState is about the ladder data, UIState about the
 * stages of the screen, listed from None to Done. The two reference blocks group the widgets for
 * the level information and for the player's rank.
 */
#include "alliance/UpwardsNormalViewUI.h"

DESCRIBE(UpwardsLevelInfoUI, Component) { PARTS(sprLadderIcon, txtLevel, txtName); }

// The configuration comes by reference, so the caller needs a real one; the pointers that Open
// takes could be null.
void UpwardsLevelInfoUI::Init(const LadderConfig& /*cfg*/) { NOT_BUILT(); }

DESCRIBE(UpwardsNormalViewUI, Component) {
  PARTS(pfbLevelInfo, pfbPlayerRank, levelRefs, mRankRefs);
}

// The current and the next configuration come as separate arguments beside the whole configuration
// data.
void UpwardsNormalViewUI::Open(const std::shared_ptr<LadderData>& /*data*/,
                               const std::shared_ptr<LadderConfgData>& /*cfg*/,
                               const std::shared_ptr<LadderConfig>& /*curCfg*/,
                               const std::shared_ptr<LadderConfig>& /*nextCfg*/) {
  NOT_BUILT();
}

void UpwardsNormalViewUI::SetToNewUIs() { NOT_BUILT(); }

void UpwardsNormalViewUI::Close() { NOT_BUILT(); }

void UpwardsNormalViewUI::Refresh() { NOT_BUILT(); }

void UpwardsNormalViewUI::InitBonus() { NOT_BUILT(); }

void UpwardsNormalViewUI::InitTopPlayers() { NOT_BUILT(); }

void UpwardsNormalViewUI::InitLevelInfos() { NOT_BUILT(); }

void UpwardsNormalViewUI::CreateTopRankOneByOne() { NOT_BUILT(); }

void UpwardsNormalViewUI::UpdateNextTime() { NOT_BUILT(); }

void UpwardsNormalViewUI::onFrame() { NOT_BUILT(); }

// The vector is const here, so its entries stay in the caller's list, and emptying that list is
// left to the caller.
void UpwardsNormalViewUI::DestroyRows(const std::vector<Ref<Component>>& /*rows*/) { NOT_BUILT(); }

DESCRIBE_ENUM(UpwardsNormalViewUI::DataState) {
  MEMBERS(NotStart, NotInLeaderBoard, NoChanged, NeedRefresh);
}

DESCRIBE_ENUM(UpwardsNormalViewUI::UIState) {
  MEMBERS(None, WaitData, Init, Reload, CreateRankUIs, Done);
}

DESCRIBE(UpwardsNormalViewUI::LevelInfoRefs) {
  FIELDS(rootGrid, sprLadderIcon, txtNextLv, txtNextBonusGold, txtNextBonusFood, rootHasPromotion,
         rootNoPromotion);
}

DESCRIBE(UpwardsNormalViewUI::UIPlayerRankRefs) {
  FIELDS(rootGrid, sprLadderIcon, txtUpwardsLv, txtRequired, txtPromotion, txtNextTime,
         txtBonusGold, txtBonusFood);
}
