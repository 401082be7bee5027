/*
 * Fills the panel that shows what research does for a troop. Init takes the table rows of the
 * player's level, the next level and the last one, and writes them straight into the widgets: four
 * stats with their gain and two bars each, then plain facts, then the price and time of the
 * research. No data is kept between calls, so another troop simply overwrites the texts. An
 * unknown troop, or one without level rows, leaves the panel as it was.
 */
#include "base_ui/research/ResearchInfoUI.h"

#include "base/scene/HomeBase.h"
#include "base_ui/training/TrainingInfoUI.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "l10n/Labelled.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(ResearchInfoUI, Component) {
  PARTS(m_Avatar, m_Cost, m_CostProgress, m_ImproveCostProgress, m_CostIcon, m_Damage,
        m_DamageProgress, m_ImproveDamageProgress, m_Hp, m_HpProgress, m_ImproveHpProgress, m_Armor,
        m_ArmorProgress, m_ImproveArmorProgress, m_MovementPrefix, m_MovementValue,
        m_DamageTypePrefix, m_DamageTypeValue, m_TargetTypePrefix, m_TargetTypeValue,
        m_FavoriteTargetPrefix, m_FavoriteTargetValue, m_HousingSpacePrefix, m_HousingSpaceValue,
        m_TrainingTimePrefix, m_TrainingTimeValue, m_ResearchIcon, m_ResearchCost,
        m_UpgradeTimePrefix, m_UpgradeTimeValue);
}

// The filled part of a bar, from 0 to 1: 30 of 120 gives 0.25, and 150 of 120 is cut to 1. A
// highest value of 0 gives an empty bar instead of a division by zero.
static float Share(int value, int most) {
  return most > 0 ? num::clamp(float(value) / float(most), 0.f, 1.f) : 0;
}

void ResearchInfoUI::Init(int id, int upgradeCost) {
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
  if (!troop || troop->upgradeData.empty()) return;
  const int level = player().GetSoldierLevel(id);
  const Conf::AvatarUpgradeConfig& now = *troop->upgradeData.level(level);
  // The card that leads here opens the panel only below the troop's highest level; at that level a
  // tap shows a tip instead.
  const Conf::AvatarUpgradeConfig& next = *troop->upgradeData.level(level + 1);
  const Conf::AvatarUpgradeConfig& most = *troop->upgradeData.back();
  m_Avatar->picture(troop->name + "F");
  m_Avatar->naturalSize();
  // The member pointer names the stat, so that one lambda serves all four. With 100 now, 120 next
  // and 200 at the last level, the text ends in 100+20 and the bars stand at 0.5 and 0.6.
  const auto value = [&](const Ref<Label>& label, const Ref<Image>& bar, const Ref<Image>& better,
                         const char* key, int Conf::AvatarUpgradeConfig::*field) {
    label->text(
        fmt::format("{}{}+{}", labelled(textOf(key)), now.*field, next.*field - now.*field));
    bar->fill(Share(now.*field, most.*field));
    better->fill(Share(next.*field, most.*field));
  };
  using Row = Conf::AvatarUpgradeConfig;
  value(m_Cost, m_CostProgress, m_ImproveCostProgress, "ITT_TRAININGCOST", &Row::trainingCost);
  value(m_Damage, m_DamageProgress, m_ImproveDamageProgress, "ITT_DAMAGE", &Row::attackValue);
  value(m_Hp, m_HpProgress, m_ImproveHpProgress, "ITT_HP", &Row::hitPoints);
  value(m_Armor, m_ArmorProgress, m_ImproveArmorProgress, "ITT_ARMOR", &Row::armorValue);
  m_CostIcon->picture(QuvUIUtility::ConvertResourceType2Constant(next.trainingResource));
  // For values shown without a gain. Movement comes from the current level's row, the others from
  // the troop itself.
  const auto fact = [&](const Ref<Label>& prefix, const Ref<Label>& text, const char* key,
                        const std::string& words) {
    prefix->text(labelled(textOf(key)));
    text->text(words);
  };
  fact(m_MovementPrefix, m_MovementValue, "ITT_MOVEMENT", text::shown(now.movementSpeed));
  fact(m_DamageTypePrefix, m_DamageTypeValue, "ITT_DAMAGETYPE",
       QuvUIUtility::ConvertDamageType(troop->damageType));
  fact(m_TargetTypePrefix, m_TargetTypeValue, "ITT_TARGETTYPE",
       QuvUIUtility::ConvertTargetType(troop->targets));
  fact(m_FavoriteTargetPrefix, m_FavoriteTargetValue, "ITT_FAVORITETARGET",
       QuvUIUtility::ConvertFavoriteTarget(troop->favoriteTarget));
  fact(m_HousingSpacePrefix, m_HousingSpaceValue, "ITT_HOUSINGSPACE",
       std::to_string(troop->housingSpace));
  fact(m_TrainingTimePrefix, m_TrainingTimeValue, "ITT_TRAININGTIME",
       QELUtility::ConvertToString(TrainingInfoUI::TrainingTimeOf(*troop)));
  // Resource and time come from the current row, since a row holds what it takes to leave its
  // level.
  m_ResearchIcon->picture(QuvUIUtility::ConvertResourceType2Constant(now.upgradeResource));
  // The price is the one the caller passed in, so it agrees with the card that was tapped.
  m_ResearchCost->text(std::to_string(upgradeCost));
  m_UpgradeTimeValue->text(QELUtility::ConvertToString(now.upgradeTimeDay, now.upgradeTimeHour,
                                                       now.upgradeTimeMinute, 0));
}
