/*
 * Draws one battle as two sides, attacker and defender, and asks for its replay when clicked. Init
 * unpacks the battle from the list's Value, and RefreshUI gives both sides the same rate and stars
 * with opposite roles.
 */
#include "alliance/war_results/EWarBattleLogCard.h"

#include "alliance/war/EWarTexts.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarBattleLogCard, ZVTools::ScrollItem) {
  PARTS(uiPlayer, uiOppo, btnReplay);
  HANDLERS(OnReplayClick);
}

void EWarBattleLogCard::Init(const Value& dt, int idx) {
  ScrollItem::Init(dt, idx);
  mData = dt.as<std::shared_ptr<EWarData::OneBattleData>>();
  RefreshUI();
}

void EWarBattleLogCard::OnReplayClick() {
  // The button is greyed and not hidden when there is no replay, so the click is checked here too.
  if (mData && mData->is_replay_available > 0) mDlg(mData->battle_id);
}

void EWarBattleLogCard::RefreshUI() {
  if (!mData) return;
  const bool attacked = mData->is_atk > 0;
  uiPlayer.RefreshUI(attacked, mData->rate, mData->star, mData->buddy.get());
  uiOppo.RefreshUI(!attacked, mData->rate, mData->star, mData->opp.get());
  QuvUIUtility::SetGray(btnReplay.get(), mData->is_replay_available > 0 ? 0 : 1, true);
}

DESCRIBE(EWarBattleLogCard::UIPlayerRef) { FIELDS(sprResult, sprFlag, txtName, txtRate, stars); }

void EWarBattleLogCard::UIPlayerRef::RefreshUI(bool isAtk, const std::string& rate, int star,
                                               const EWarData::BattlePlayerData* player) {
  // Any star makes the attack a success. With 2 stars the attacker has true == true and won, the
  // defender false == true and lost; with 0 stars the attacker has true == false and lost, the
  // defender false == false and won.
  const bool won = isAtk == (star > 0);
  sprResult->picture(isAtk ? won ? "GWarIconAtkWin" : "GWarIconAtkLose"
                     : won ? "GWarIconDefWin"
                           : "GWarIconDefLose");
  sprResult->naturalSize();
  txtRate->text(isAtk ? rate + "%" : "");
  // Rate and stars belong to the attack, so the defender's side shows none.
  EWarTexts::ShowFirst(stars, isAtk ? star : 0);
  if (!player) return;
  EWarTexts::ShowPlayer(*txtName, player->index, player->nickname);
  EWarTexts::ShowFlag(*sprFlag, player->flag);
}

}  // namespace EWar
