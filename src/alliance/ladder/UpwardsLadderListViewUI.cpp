/*
 * Sums up the levels into ladders and shows an entry for each. UpwardsDetailUI shows the player's
 * own level and passes its data on to the list. There LadderRefs builds the sums when it holds
 * none, with one GetLadderRef for each ladder number, and SetLadderViews puts each sum into a
 * LadderViewUI. Sums and views are kept between openings; a new upward_level discards the sums,
 * while the views are filled again.
 */
#include "alliance/ladder/UpwardsLadderListViewUI.h"

#include "alliance/ladder/LadderConfgData.h"
#include "alliance/ladder/LadderData.h"
#include "alliance/ladder/LadderTexts.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(UpwardsLadderListViewUI::LadderRefData) {
  FIELDS(name, icon_pic, ladder_level, h_entry, number, promotion_bonus, in_ladder, has_promotion);
}

DESCRIBE(LadderViewUI, Component) {
  PARTS(rootData, goSplits, goMore, sprBg, sprLadderIcon, txtName, txtPoint, txtDiamond);
}

void LadderViewUI::Init(const std::shared_ptr<UpwardsLadderListViewUI_LadderRefData>& data,
                        bool created) {
  mData = data;
  // These are the prefab's own values only until RefreshUI moves and stretches the entry. If they
  // were taken again, the background of ladder 3 would grow by 30 each time.
  if (created) {
    mCachedRootDataPos = rootData->localPosition();
    mCachedBgSize = sprBg->size();
  }
  RefreshUI();
}

void LadderViewUI::RefreshUI() {
  if (!mData) return;
  sprLadderIcon->picture(mData->icon_pic);
  sprLadderIcon->naturalSize();
  txtName->text(Conf::LangMappingKeys::GetString("Ladder_" + std::to_string(mData->ladder_level)));
  txtPoint->text(std::to_string(mData->h_entry));
  txtDiamond->node().parent()->active(mData->has_promotion >= 1);
  txtDiamond->text(std::to_string(mData->promotion_bonus));
  // Ladder 3 gives 30: the background grows by 30 and the texts go to y 30. Of the stored position
  // only x and z are used.
  const float height = static_cast<float>(mData->ladder_level) * GapVal;
  sprBg->size(mCachedBgSize + Vec2{0, height});
  rootData->localPosition({mCachedRootDataPos.x, height, mCachedRootDataPos.z});
  goSplits->active(mData->in_ladder >= 1);
  if (mData->in_ladder >= 1) goMore->active(mData->number >= 2);
}

DESCRIBE(UpwardsLadderListViewUI, Component) { PARTS(pfbLadderUI, rootViewGrid); }

void UpwardsLadderListViewUI::Open(const std::shared_ptr<LadderData>& data,
                                   const std::shared_ptr<LadderConfgData>& cfg,
                                   const std::shared_ptr<LadderConfig>& curCfg) {
  node().active(true);
  mData = data;
  mLdrCfg = cfg;
  mCurCfg = curCfg;
  // The exchange stores the new level and gives back the old one. The sums hold in_ladder, which
  // hangs on that level. The data must not be null here.
  if (std::exchange(mLastUpwardsLevel, data->upward_level) != data->upward_level) {
    mLadderRefs.clear();
  }
  InitLadderView();
}

void UpwardsLadderListViewUI::InitLadderView() { SetLadderViews(); }

void UpwardsLadderListViewUI::Close() { node().active(false); }

void UpwardsLadderListViewUI::SetLadderViews() {
  const auto& ladders = LadderRefs();
  for (std::size_t i = 0; i < ladders.size(); ++i) {
    // Only ladders beyond the views already there get a new one, which is told so and stores its
    // first layout.
    const bool created = i >= mLadderViews.size();
    if (created) {
      mLadderViews.push_back(
          QuvUIUtility::CreateInstance(pfbLadderUI.get(), &rootViewGrid->node()));
      mLadderViews[i]->node().active(true);
    }
    mLadderViews[i]->Init(ladders[i], created);
  }
  rootViewGrid->layout();
  if (auto* const panel = rootViewGrid->node().nearestAbove<ScrollPanel>()) panel->reset();
}

const std::vector<std::shared_ptr<UpwardsLadderListViewUI::LadderRefData>>&
UpwardsLadderListViewUI::LadderRefs() {
  // An empty list counts as not yet built, so it is tried again once levels and data are there.
  if (!mLadderRefs.empty() || !mLdrCfg || !mData) return mLadderRefs;
  // Ladder numbers have to run from 1 without a gap, as the first one without a level ends the
  // list.
  for (int ladder = 1; ladder < std::ssize(mLdrCfg->upward_configs); ++ladder) {
    const auto summed = GetLadderRef(ladder, mData->upward_level, mData->best_upward_level);
    if (!summed) break;
    mLadderRefs.push_back(summed);
  }
  return mLadderRefs;
}

std::shared_ptr<UpwardsLadderListViewUI::LadderRefData> UpwardsLadderListViewUI::GetLadderRef(
    int level, int curUpwardsLv, int bestLv) const {
  std::shared_ptr<LadderRefData> ladder;
  for (const auto& row : mLdrCfg->upward_configs) {
    if (row->ladder_level != level) continue;
    if (!ladder) {
      ladder = std::make_shared<LadderRefData>();
      ladder->name = row->Name();
      ladder->icon_pic = row->icon_pic;
      ladder->ladder_level = level;
      // The default of 0 would otherwise win the minimum below over positive points.
      ladder->h_entry = row->h_entry;
      // Compares with the first row found, so the rows have to be in order of level. For levels 4
      // to 6, a best level of 3 gives 1 and one of 4 gives 0.
      ladder->has_promotion = bestLv < row->level;
    }
    ladder->h_entry = std::min(ladder->h_entry, row->h_entry);
    ladder->promotion_bonus = std::max(ladder->promotion_bonus, row->promotion_bonus);
    ++ladder->number;
    if (row->level == curUpwardsLv) ladder->in_ladder = 1;
  }
  return ladder;
}

DESCRIBE(UpwardsDetailUI, Component) { PARTS(ldrViewRef); }

void UpwardsDetailUI::Open(const std::shared_ptr<LadderData>& data,
                           const std::shared_ptr<LadderConfgData>& cfg,
                           const std::shared_ptr<LadderConfig>& curCfg) {
  mData = data;
  mLdrCfg = cfg;
  mCurCfg = curCfg;
  ldrViewRef.rootListVeiw->Open(data, cfg, curCfg);
  node().active(true);
  InitLadderView();
}

void UpwardsDetailUI::InitLadderView() {
  // Without a row for the player's level, the icon and the bonus keep what they showed before.
  if (!mCurCfg) return;
  ldrViewRef.sprLadderIcon->picture(mCurCfg->icon_pic);
  ldrViewRef.sprLadderIcon->naturalSize();
  SetGoldAndFood();
}

void UpwardsDetailUI::Close() {
  ldrViewRef.rootListVeiw->Close();
  node().active(false);
}

void UpwardsDetailUI::SetGoldAndFood() {
  if (mCurCfg) LadderTexts::ShowBonus(*mCurCfg, *ldrViewRef.txtBonusGold, *ldrViewRef.txtBonusFood);
}

DESCRIBE(UpwardsDetailUI::LadderViewRef) {
  FIELDS(rootListVeiw, sprLadderIcon, txtBonusGold, txtBonusFood);
}
