/*
 * Fills one row of the leaderboard from a LadderRankData and opens the popup for the player in it.
 * Init stores the data and RefreshUI writes it part by part. The same row can be filled again for
 * another player, so the parts also hide or reset what the former one left. A click hands the data
 * to the window, and a drag hides the popup.
 */
#include "alliance/ladder/UpwardPlayerRankUI.h"

#include "alliance/ladder/LadderData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "alliance/window/EmpirePopupUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(UpwardPlayerRankUI, ZVTools::ScrollItem) {
  PARTS(selfBackColor, spriteBg, spriteMedal, txtRank, spriteFloatings, txtFloating, txtPlayerLv,
        txtNickName, empireflag, txtEmpireName, txtAttackWins, txtDefenseWins, txtPoint);
  HANDLERS(OnClick, OnDrag);
}

static bool isPlayer(const LadderRankData& row) { return row.uid == player().GUID; }

void UpwardPlayerRankUI::Init(const std::shared_ptr<LadderRankData>& data) {
  mData = data;
  RefreshUI();
}

void UpwardPlayerRankUI::RefreshUI() {
  if (!mData) return;
  SetMedal();
  SetRanks();
  SetFloatingRank();
  // With markup off, tags inside a nickname show as they are written.
  txtNickName->markup = false;
  txtNickName->text(mData->nickname);
  SetEmpires();
  AttackAndDefense();
  txtPoint->text(std::to_string(mData->achieve_point));
}

void UpwardPlayerRankUI::SetMedal() {
  // Ranks 0 to 3 have a picture; from 4 on the medal hides. The check also keeps the index within
  // the array.
  const bool has = mData->rank >= 0 && mData->rank < std::ssize(MedalSprites);
  spriteMedal->node().active(has);
  if (has) spriteMedal->picture(MedalSprites[mData->rank]);
}

void UpwardPlayerRankUI::SetRanks() {
  spriteBg->color = isPlayer(*mData) ? selfBackColor : Color::white();
  txtRank->text(std::to_string(mData->rank));
  txtPlayerLv->text(std::to_string(QELUtility::PlayerExp2Level(mData->exp)));
}

// A smaller rank is better. From 5 to 3, fall is -2 and shows mark 0 with a green 2; from 4 to 7
// it is 3 and shows mark 1 with a red 3. An equal rank shows mark 2 without a number.
void UpwardPlayerRankUI::SetFloatingRank() {
  HideFloatingSprites();
  txtFloating->text("");
  if (mData->s_rank < 0) return;
  const int fall = mData->rank - mData->s_rank;
  const std::size_t mark = fall < 0 ? 0 : fall > 0 ? 1 : 2;
  if (mark < spriteFloatings.size()) spriteFloatings[mark]->node().active(true);
  if (fall == 0) return;
  txtFloating->color = fall < 0 ? Color{0, 1, 0, 1} : Color{1, 0, 0, 1};
  txtFloating->text(std::to_string(std::abs(fall)));
}

void UpwardPlayerRankUI::HideFloatingSprites() {
  for (const Ref<Image>& mark : spriteFloatings) mark->node().active(false);
}

void UpwardPlayerRankUI::SetEmpires() {
  const bool member = !mData->union_id.empty();
  empireflag->node().active(member);
  txtEmpireName->node().active(member);
  if (!member) return;
  empireflag->picture(QuvUIUtility::cBannerPrefix + std::to_string(mData->flag));
  txtEmpireName->markup = false;
  txtEmpireName->text(mData->name);
}

void UpwardPlayerRankUI::AttackAndDefense() {
  // One number for both: 12 wins in attack and 5 in defense give 17.
  txtAttackWins->text(
      text::format(Conf::LangMappingKeys::Upwards_AttackWins(), {mData->atk_win + mData->def_win}));
}

void UpwardPlayerRankUI::OnClick() {
  if (!mData || isPlayer(*mData)) return;
  *EmpirePopupUI::sClickPosition = node().position();
  QuvGameManager::instance()->empireAndRankUI->OnShowPopup(mData);
}

void UpwardPlayerRankUI::OnDrag() { QuvGameManager::instance()->empireAndRankUI->HidePopup(); }
