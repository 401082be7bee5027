/*
 * Shows the new level and its loot bonus, in one view for a rise and another for a fall. Open
 * stores the change, looks up the level's row and calls the virtual Refresh, in which each view
 * adds its own part to the shared one. The confirm buttons close the view and go back to the
 * ladder's page.
 */
#include "alliance/ladder/UpwardsCongratulationViewUI.h"

#include "alliance/ladder/LadderConfgData.h"
#include "alliance/ladder/LadderTexts.h"
#include "alliance/ladder/SubPopupUpwardsUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(UpwardsNewLevelViewUI, Component) {
  PARTS(texName, texBg, sprLadderIcon, txtUpwardsLv, txtBonusGold, txtBonusFood);
}

void UpwardsNewLevelViewUI::Open(const std::shared_ptr<UpwardsStateData>& upData) {
  mUpData = upData;
  mCurCfg = LadderTexts::Level(upData->upward_level);
  node().active(true);
  Refresh();
}

void UpwardsNewLevelViewUI::Refresh() {
  QuvUIUtility::SetLadderIcons(sprLadderIcon.get(), txtUpwardsLv.get(), mUpData->upward_level);
  if (mCurCfg) LadderTexts::ShowBonus(*mCurCfg, *txtBonusGold, *txtBonusFood);
}

void UpwardsNewLevelViewUI::Close() { node().active(false); }

DESCRIBE(UpwardsCongratulationViewUI, UpwardsNewLevelViewUI) { HANDLERS(OnConfirmClick); }

void UpwardsCongratulationViewUI::Refresh() {
  UpwardsNewLevelViewUI::Refresh();
  // The tip needs a row, a change that carries the bonus, and gems above 0; the level is already
  // shown by then.
  if (!mCurCfg || mUpData->is_reward <= 0 || mCurCfg->promotion_bonus <= 0) return;
  const std::string reward = Conf::LangMappingKeys::Upwards_GetRewardsHint();
  showGreenTip(text::format(reward, {mCurCfg->promotion_bonus}), 3);
  SnsGameManager& session = *SnsGameManager::instance();
  session.BindAllSendData();  // what the player has spent meanwhile
  session.GetGemData();
}

void UpwardsCongratulationViewUI::OnConfirmClick() {
  Close();
  // The page has marked the change as seen by now, so this doesn't open the congratulation again.
  if (auto* const ladder = SubPopupUpwardsUI::sInstance()) ladder->Open();
}

DESCRIBE(UpwardsDemotionViewUI, UpwardsNewLevelViewUI) { HANDLERS(OnConfirmClick); }

void UpwardsDemotionViewUI::Refresh() {
  if (!mCurCfg) return;
  UpwardsNewLevelViewUI::Refresh();
  // The label is overwritten after the shared Refresh, which would otherwise replace this text.
  if (mCurCfg->level >= 1) return;
  using Conf::LangMappingKeys;  // below the first one
  txtUpwardsLv->text(LangMappingKeys::Upwards_MatchLevel() + ": " +
                     LangMappingKeys::GetString("IRT_NONE"));
}

void UpwardsDemotionViewUI::OnConfirmClick() {
  Close();
  // A plain Open could still show the data held from before the fall.
  if (auto* const ladder = SubPopupUpwardsUI::sInstance()) ladder->OpenWithRefresh();
}
