/*
 * Two views for a player without a running ladder: one counts down to the start above a list of
 * the levels, the other gives the reason for being left out and the bonus ahead. Both keep the
 * data given to Open and hide their node in Close. The countdown is redrawn from onFrame, while
 * the second view is filled once per Refresh.
 */
#include "alliance/ladder/UpwardsNotStartViewUI.h"

#include "alliance/ladder/LadderConfgData.h"
#include "alliance/ladder/LadderData.h"
#include "alliance/ladder/LadderTexts.h"
#include "alliance/ladder/UpwardsLadderListViewUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"

using Conf::LangMappingKeys;

DESCRIBE(UpwardsNotStartViewUI, Component) { PARTS(txtStartTime, rootLadderView); }

void UpwardsNotStartViewUI::Open(const std::shared_ptr<LadderData>& data) {
  mData = data;
  node().active(true);
  rootLadderView->Open(data, PlayerManager::instance()->mLadderCfg, LadderTexts::Level(0));
}

void UpwardsNotStartViewUI::Close() {
  rootLadderView->Close();
  node().active(false);
}

void UpwardsNotStartViewUI::UpdateLeftTime() {
  const int now = serverNow();
  // Without data the stored second stays unchanged, so the first frame with data writes the text
  // at once.
  if (!mData || std::exchange(mLastCurTime, now) == now) return;
  txtStartTime->text(text::format(LangMappingKeys::Upwards_NotStartHint(),
                                  {QELUtility::ConvertToString(mData->next_time - now)}));
}

void UpwardsNotStartViewUI::onFrame() { UpdateLeftTime(); }

DESCRIBE(UpwardsNoLadderViewUI, Component) { PARTS(texName, texBg, txtPropmption, txtDiamond); }

void UpwardsNoLadderViewUI::Open(const std::shared_ptr<LadderData>& data) {
  mData = data;
  node().active(true);
  Refresh();
}

void UpwardsNoLadderViewUI::Refresh() { SetGoldAndFood(); }

void UpwardsNoLadderViewUI::Close() { node().active(false); }

void UpwardsNoLadderViewUI::SetGoldAndFood() {
  if (!mData) return;
  // With start_h at 400, a player with 350 points is told the score needed; one with exactly 400
  // gets the hint about war instead.
  const bool tooFew = player().GetAcheivePoint() < mData->start_h;
  txtPropmption->text(
      tooFew ? text::format(LangMappingKeys::Upwards_NoLadderWithNoPoint(), {mData->start_h})
             : LangMappingKeys::Upwards_NoLadderWithNoWar());
  const auto next = LadderTexts::Level(mData->upward_level + 1);
  // There may be no level above, which gives a bonus of 0, as does a next level that was already
  // reached once.
  const bool isNew = next && mData->best_upward_level < next->level;
  LadderTexts::ShowPromotion(isNew ? next->promotion_bonus : 0, *txtDiamond);
}
