/*
 * Draws one list row for a member as a defender: his own data, the attack kept for him and his
 * tally of defences. Init stores the shared record and RefreshUI writes it out. Both the member
 * and the attacker may be missing from a record, so each is tested before it is read.
 */
#include "alliance/war_results/EWarTeamDefCard.h"

#include "alliance/war/EWarTexts.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarTeamDefCard, ZVTools::ScrollItem) { PARTS(uiPlayer, uiDefence); }

void EWarTeamDefCard::Init(const Value& dt, int idx) {
  ScrollItem::Init(dt, idx);
  mData = dt.as<std::shared_ptr<EWarData::OneBaseBattleDefData>>();
  RefreshUI();
}

void EWarTeamDefCard::RefreshUI() {
  if (!mData) return;
  uiPlayer.txtOrder->text(fmt::format("{}.", mIndex + 1));
  if (const auto& member = mData->buddy) {
    uiPlayer.txtLevel->text(std::to_string(member->level));
    EWarTexts::ShowPlayer(*uiPlayer.txtName, member->index, member->nickname);
    uiPlayer.txtJob->text(QuvUIUtility::ConvertJob(member->role_grade));
  }
  const auto& attacker = mData->opp;
  // Without an attacker the row shows no stars, whatever number the record holds.
  EWarTexts::ShowFirst(uiDefence.stars, attacker ? mData->star : 0);
  uiDefence.txtRate->text(fmt::format("{}%", mData->rate));
  uiDefence.txtResult->text(Conf::LangMappingKeys::IET_DEFENSERESULTWIN());
  // With succeed_def 3 and all_def 5 this reads "3/5".
  uiDefence.txtCount->text(fmt::format("{}/{}", mData->succeed_def, mData->all_def));
  // The name is blanked so that no attacker of an earlier record stays on the row.
  if (!attacker) return uiDefence.txtName->text("");
  EWarTexts::ShowPlayer(*uiDefence.txtName, attacker->index, attacker->nickname);
}

DESCRIBE(EWarTeamDefCard::UIPlayerRef) { FIELDS(txtOrder, txtLevel, txtName, txtJob); }

DESCRIBE(EWarTeamDefCard::UIDefenceRef) {
  FIELDS(txtName, txtJob, txtRate, txtResult, txtCount, stars);
}

}  // namespace EWar
