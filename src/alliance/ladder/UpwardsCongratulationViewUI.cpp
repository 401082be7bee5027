#include "alliance/ladder/UpwardsCongratulationViewUI.h"

#include "alliance/ladder/LadderConfgData.h"
#include "alliance/ladder/LadderTexts.h"
#include "alliance/ladder/SubPopupUpwardsUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(UpwardsCongratulationViewUI, Component) {
  PARTS(texName, texBg, sprLadderIcon, txtUpwardsLv, txtBonusGold, txtBonusFood);
  HANDLERS(OnConfirmClick);
}

void UpwardsCongratulationViewUI::Open(const std::shared_ptr<UpwardsStateData>& upData) {
  mUpData = upData;
  mLdrCfg = PlayerManager::instance()->mLadderCfg;
  mCurCfg = LadderTexts::Level(upData->upward_level);
  node().active(true);
  Refresh();
}

void UpwardsCongratulationViewUI::Refresh() {
  QuvUIUtility::SetLadderIcons(sprLadderIcon.get(), txtUpwardsLv.get(), mUpData->upward_level);
  if (!mCurCfg) return;
  SetGoldAndFood();
  if (mUpData->is_reward <= 0 || mCurCfg->promotion_bonus <= 0) return;
  const std::string reward = Conf::LangMappingKeys::Upwards_GetRewardsHint();
  SnsGlobal::instance()->popupTips->PushTip(text::format(reward, {mCurCfg->promotion_bonus}),
                                            Color{0, 1, 0, 1}, 3);
  SnsGameManager::instance()->BindAllSendData();  // its reply brings them
}

void UpwardsCongratulationViewUI::SetGoldAndFood() {
  if (mCurCfg) LadderTexts::ShowBonus(*mCurCfg, *txtBonusGold, *txtBonusFood);
}

void UpwardsCongratulationViewUI::Close() { node().active(false); }

void UpwardsCongratulationViewUI::OnConfirmClick() {
  Close();
  if (auto* const ladder = SubPopupUpwardsUI::sInstance()) ladder->Open();
}

DESCRIBE(UpwardsDemotionViewUI, Component) {
  PARTS(texName, texBg, sprLadderIcon, txtUpwardsLv, txtBonusGold, txtBonusFood);
  HANDLERS(OnConfirmClick);
}

void UpwardsDemotionViewUI::Open(const std::shared_ptr<UpwardsStateData>& upData) {
  mUpData = upData;
  mLdrCfg = PlayerManager::instance()->mLadderCfg;
  mCurCfg = LadderTexts::Level(upData->upward_level);
  node().active(true);
  Refresh();
}

void UpwardsDemotionViewUI::Refresh() {
  if (!mCurCfg) return;
  QuvUIUtility::SetLadderIcons(sprLadderIcon.get(), txtUpwardsLv.get(), mUpData->upward_level);
  if (mCurCfg->level < 1) {  // below the first one
    using Conf::LangMappingKeys;
    txtUpwardsLv->text(LangMappingKeys::Upwards_MatchLevel() + ": " +
                       LangMappingKeys::GetString("IRT_NONE"));
  }
  SetGoldAndFood();
}

void UpwardsDemotionViewUI::SetGoldAndFood() {
  if (mCurCfg) LadderTexts::ShowBonus(*mCurCfg, *txtBonusGold, *txtBonusFood);
}

void UpwardsDemotionViewUI::Close() { node().active(false); }

void UpwardsDemotionViewUI::OnConfirmClick() {
  Close();
  if (auto* const ladder = SubPopupUpwardsUI::sInstance()) ladder->OpenWithRefresh();
}
