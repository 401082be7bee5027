/*
 * Draws the running ladder in steps. Open stores the shared records and shows the node, and
 * SetToNewUIs asks for a rebuild. The next frame then clears the old rows, fills the level panels
 * and starts on new rows, adding at most one player and one level per frame until both lists are
 * through. The countdown is refreshed beside this whatever the state. Data must be set by Open
 * before a rebuild runs, because the row step reads mLdrData untested.
 */
#include "alliance/ladder/UpwardsNormalViewUI.h"

#include "alliance/ladder/LadderConfgData.h"
#include "alliance/ladder/LadderData.h"
#include "alliance/ladder/LadderTexts.h"
#include "alliance/ladder/UpwardPlayerRankUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(UpwardsLevelInfoUI, Component) { PARTS(sprLadderIcon, txtLevel, txtName); }

void UpwardsLevelInfoUI::Init(const LadderConfig& cfg) {
  sprLadderIcon->picture(cfg.icon_pic);
  QELUtility::SetSpritePerfectScale(sprLadderIcon.get(), PerfectSize);
  txtName->text(LadderTexts::Name(cfg));
  // This caption is the same in each row; only the icon and the name come from cfg.
  txtLevel->text(LangMappingKeys::Upwards_Promotion());
}

DESCRIBE(UpwardsNormalViewUI, Component) {
  PARTS(pfbLevelInfo, pfbPlayerRank, levelRefs, mRankRefs);
}

// Leaves mState alone, so rows from an earlier opening stay until SetToNewUIs is called. Either
// level may be null; InitBonus tests both.
void UpwardsNormalViewUI::Open(const std::shared_ptr<LadderData>& data,
                               const std::shared_ptr<LadderConfgData>& cfg,
                               const std::shared_ptr<LadderConfig>& curCfg,
                               const std::shared_ptr<LadderConfig>& nextCfg) {
  mLdrData = data;
  mLdrCfg = cfg;
  mCurCfg = curCfg;
  mNextCfg = nextCfg;
  node().active(true);
}

// Only sets the state, so the work waits for onFrame. A call while rows are still being made
// starts them again from index 0.
void UpwardsNormalViewUI::SetToNewUIs() { mState = UIState::Reload; }

void UpwardsNormalViewUI::Close() { node().active(false); }

void UpwardsNormalViewUI::onFrame() {
  if (mState == UIState::Reload) {
    mCreateIdx = 0;
    Refresh();
    mState = UIState::CreateRankUIs;
  }
  // A second test rather than an else: the first rows are made in the same frame as the reload.
  if (mState == UIState::CreateRankUIs) CreateTopRankOneByOne();
  UpdateNextTime();
}

void UpwardsNormalViewUI::Refresh() {
  InitTopPlayers();
  InitLevelInfos();
  InitBonus();
}

void UpwardsNormalViewUI::InitTopPlayers() { ClearAndDestroyUIList(mLstPlayerRanks); }

void UpwardsNormalViewUI::InitLevelInfos() { ClearAndDestroyUIList(mLstLevelInfos); }

void UpwardsNormalViewUI::InitBonus() {
  if (mCurCfg) {
    // Compares pointers, not contents: mCurCfg must be the very object held in upward_configs to
    // count as the top level. The top shows only its entry score with a plus, such as "4000+", the
    // others a range.
    const bool top = mLdrCfg && mLdrCfg->upward_configs.back() == mCurCfg;
    mRankRefs.sprLadderIcon->picture(mCurCfg->icon_pic);
    mRankRefs.sprLadderIcon->naturalSize();
    mRankRefs.txtUpwardsLv->text(LadderTexts::Name(*mCurCfg));
    mRankRefs.txtRequired->text(top ? std::to_string(mCurCfg->h_entry) + "+"
                                    : text::format(LangMappingKeys::Upwards_RequiredScores(),
                                                   {mCurCfg->h_entry, mCurCfg->h_max}));
    LadderTexts::ShowBonus(*mCurCfg, *mRankRefs.txtBonusGold, *mRankRefs.txtBonusFood);
  }
  levelRefs.rootHasPromotion->active(mNextCfg != nullptr);
  levelRefs.rootNoPromotion->active(!mNextCfg);
  // The bonus is offered only for a level not reached before. With a best level of 5 and a next
  // level of 6 it shows; with a best of 7 after a fall, 0 is passed on.
  const bool isNew = mNextCfg && mLdrData->best_upward_level < mNextCfg->level;
  LadderTexts::ShowPromotion(isNew ? mNextCfg->promotion_bonus : 0, *mRankRefs.txtPromotion);
  if (!mNextCfg) return;
  levelRefs.sprLadderIcon->picture(mNextCfg->icon_pic);
  QELUtility::SetSpritePerfectScale(levelRefs.sprLadderIcon.get(), PerfectSize);
  levelRefs.txtNextLv->text(LadderTexts::Name(*mNextCfg));
  LadderTexts::ShowBonus(*mNextCfg, *levelRefs.txtNextBonusGold, *levelRefs.txtNextBonusFood);
}

void UpwardsNormalViewUI::CreateTopRankOneByOne() {
  const auto& players = mLdrData->leaderboard_players;
  const int levels = mLdrCfg ? static_cast<int>(std::ssize(mLdrCfg->upward_configs)) : 0;
  Grid& playerGrid = *mRankRefs.rootGrid;
  Grid& levelGrid = *levelRefs.rootGrid;
  if (mCreateIdx < std::ssize(players)) {
    const auto row = QuvUIUtility::CreateInstance(pfbPlayerRank.get(), &playerGrid.node());
    row->node().active(true);
    row->Init(players[mCreateIdx]);
    mLstPlayerRanks.push_back(row);
  }
  playerGrid.layout();
  const int level = levels - mCreateIdx;  // from the top down to those that the player has passed
  // With 10 levels and the player on 6, indices 0 to 4 give levels 10 to 6 and make no row, then
  // indices 5 to 9 give 5 down to 1. Entry 0 gets no row. Without mLdrCfg, levels is 0, so the
  // test fails before the pointer is used.
  if (level > 0 && level < mLdrData->upward_level && level < levels) {
    const auto row = QuvUIUtility::CreateInstance(pfbLevelInfo.get(), &levelGrid.node());
    row->node().active(true);
    row->Init(*mLdrCfg->upward_configs[level]);
    mLstLevelInfos.push_back(row);
  }
  levelGrid.layout();
  // True only in the first step after a reload, when the index goes from 0 to 1. Later steps leave
  // the scroll position to the player.
  if (++mCreateIdx <= 1) {
    for (const Grid* const grid : {&playerGrid, &levelGrid}) {
      if (auto* const panel = grid->node().nearestAbove<ScrollPanel>()) panel->reset();
    }
  }
  // Both lists share the index, so the longer one decides: 3 players and 10 levels take 10 steps.
  if (mCreateIdx >= std::ssize(players) && mCreateIdx >= levels) mState = UIState::Done;
}

void UpwardsNormalViewUI::UpdateNextTime() {
  const int now = serverNow();
  // The data test comes first so that mLastCurTime stays untouched without data. After that, the
  // text is made once per server second, not once per frame.
  if (!mLdrData || std::exchange(mLastCurTime, now) == now) return;
  const int left = mLdrData->next_time - now;
  mRankRefs.txtNextTime->node().active(left > 0);
  if (left <= 0) return;
  mRankRefs.txtNextTime->text(
      text::format(LangMappingKeys::Upwards_LeftTime(), {QELUtility::ConvertToString(left)}));
}

void UpwardsNormalViewUI::DestroyRows(const std::vector<Ref<Component>>& rows) {
  for (const Ref<Component>& row : rows) {
    if (row) row->node().destroyNow();
  }
}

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
