/*
 * Draws one list row for a member of an alliance and the attacks he made in a war. Init takes the
 * shared record out of the Value, keeps it and has RefreshUI copy it into the labels. The slots on
 * the card, not the record, decide how many attacks are drawn, and a slot without an attack is
 * drawn as unused.
 */
#include "alliance/war_results/EWarTeamAtkCard.h"

#include "alliance/war/EWarTexts.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace EWar {

DESCRIBE(EWarTeamAtkCard, ZVTools::ScrollItem) { PARTS(uiPlayer, txtStar); }

void EWarTeamAtkCard::Init(const Value& dt, int idx) {
  ScrollItem::Init(dt, idx);
  mData = dt.as<std::shared_ptr<EWarData::OneBaseBattleAtkData>>();
  RefreshUI();
}

void EWarTeamAtkCard::RefreshUI() {
  if (!mData) return;
  const EWarData::BattlePlayerData& member = mData->buddy;
  uiPlayer.txtOrder->text(fmt::format("{}.", mIndex + 1));
  uiPlayer.txtLevel->text(std::to_string(member.level));
  EWarTexts::ShowPlayer(*uiPlayer.txtName, member.index, member.nickname);
  uiPlayer.txtJob->text(QuvUIUtility::ConvertJob(member.role_grade));
  // With three slots and one entry in opps, slot 0 gets that attack and slots 1 and 2 get null.
  // Attacks beyond the last slot are not shown.
  for (std::size_t i = 0; i < uiPlayer.attacks.size(); ++i) {
    uiPlayer.attacks[i].RefreshUI(i < mData->opps.size() ? &mData->opps[i] : nullptr);
  }
  txtStar->text(std::to_string(mData->get_star));
}

DESCRIBE(EWarTeamAtkCard::UIAttackRef) { FIELDS(txtName, txtMult, txtTime, stars); }

// Null sets the stars and texts too, so nothing of an earlier attack stays on the slot.
void EWarTeamAtkCard::UIAttackRef::RefreshUI(const EWarData::BattleDefBaseData* dt) {
  for (int i = 0; i < std::ssize(stars); ++i) {
    // An attack with 2 stars shows images 0 and 1 and hides the rest.
    stars[i]->node().active(dt && i < dt->star);
    stars[i]->grey = dt && dt->is_best_star >= 1 ? 0 : 1;
  }
  // An attack without a star counts as lost: it keeps the opponent's name but shows neither
  // multiplier nor time.
  const bool won = dt && dt->star >= 1;
  txtMult->text(won ? fmt::format("x{}", dt->star_mult) : "");
  if (txtTime) {
    txtTime->text(won ? std::to_string(dt->battle_length) + LangMappingKeys::HM_SECOND() : "");
  }
  if (dt) return EWarTexts::ShowPlayer(*txtName, dt->opp.index, dt->opp.nickname);
  txtName->text(LangMappingKeys::EWar_BattleUnused());
}

DESCRIBE(EWarTeamAtkCard::UIPlayerRef) { FIELDS(txtOrder, txtLevel, txtName, txtJob, attacks); }

}  // namespace EWar
