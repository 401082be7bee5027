/*
 * Fills the page that shows one troop's stats, and a simpler row made of an icon, a text and a
 * bar. The page's Init looks the troop up in the configuration, takes the upgrade row of the
 * player's level for the numbers and the last row as the measure of a full bar, and writes both
 * into the widgets. It returns the title instead of showing it, so that the window around the page
 * can place it. The training time comes from a static method that needs no page.
 */
#include "base_ui/training/TrainingInfoUI.h"

#include "base/scene/HomeBase.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingToOldUI.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(TrainingInfoMessage, Component) { PARTS(m_Icon, m_Text, m_Progress); }

// The filled part of a bar: 30 of 120 gives 0.25, and a value above the maximum gives 1. A maximum
// of 0 or less gives an empty bar instead of a division by zero.
static float Share(float value, float most) {
  return most > 0 ? num::clamp(value / most, 0.f, 1.f) : 0;
}

void TrainingInfoMessage::Init(const std::string& iconName, const std::string& info,
                               float currValue, float maxValue) {
  m_Text->text(info);
  m_Progress->fill(Share(currValue, maxValue));
  m_Icon->picture(iconName);
  m_Icon->size({53, 53});
}

// An id with a building configuration gets that building's translated name; any other id goes
// through Id2Name.
static std::string NameOf(QELObjectID id) {
  const auto building = Conf::BuildingConfManager::Instance()->GetData(id);
  return building ? LangMappingKeys::GetString(building->name) : QuvUIUtility::Id2Name(id);
}

// Further types follow the general target, each after a comma. The damage factor is added only
// from 2 upwards, so an effect of 3 ends the text with "X3" in brackets.
static std::string FavoritesOf(const Conf::AvatarConf& troop) {
  std::string words = QuvUIUtility::ConvertFavoriteTarget(troop.favoriteTarget);
  for (const QELObjectID id : troop.CustomFavoriteTypes()) words += "," + NameOf(id);
  if (troop.additionalEffect >= 2) {
    words += fmt::format("({}X{})", LangMappingKeys::ITT_DAMAGE(), troop.additionalEffect);
  }
  return words;
}

// Returns an empty title for a troop that is unknown or has no upgrade rows, and then leaves the
// widgets as they were.
std::string TrainingInfoUI::Init(int id) {
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
  if (!troop || troop->upgradeData.empty()) return "";
  // A stored level of 0 is shown as level 1, both in the numbers and in the title.
  const int level = std::max(player().GetSoldierLevel(id), 1);
  const Conf::AvatarUpgradeConfig& row = *troop->upgradeData.level(level);
  const Conf::AvatarUpgradeConfig& last = *troop->upgradeData.back();
  m_Avatar->picture(troop->name + "F");
  m_Avatar->naturalSize();
  // The number is the value at the current level, the bar its share of the value at the last one:
  // 20 now and 80 at the end fill a quarter.
  const auto value = [&](const Ref<Label>& label, const Ref<Image>& bar, const char* key, int now,
                         int most) {
    label->text(labelled(textOf(key)) + std::to_string(now));
    bar->fill(Share(float(now), float(most)));
  };
  value(m_Cost, m_CostProgress, "ITT_TRAININGCOST", row.trainingCost, last.trainingCost);
  value(m_Damage, m_DamageProgress, "ITT_DAMAGE", row.attackValue, last.attackValue);
  value(m_Hp, m_HpProgress, "ITT_HP", row.hitPoints, last.hitPoints);
  value(m_Armor, m_ArmorProgress, "ITT_ARMOR", row.armorValue, last.armorValue);
  m_CostIcon->picture(QuvUIUtility::ConvertResourceType2Constant(row.trainingResource));
  const auto fact = [&](const Ref<Label>& prefix, const Ref<Label>& text, const char* key,
                        const std::string& words) {
    prefix->text(labelled(textOf(key)));
    text->text(words);
  };
  fact(m_MovementPrefix, m_Movement, "ITT_MOVEMENT", text::shown(row.movementSpeed));
  fact(m_DamageTypePrefix, m_DamageTypeValue, "ITT_DAMAGETYPE",
       QuvUIUtility::ConvertDamageType(troop->damageType));
  fact(m_TargetTypePrefix, m_TargetTypeValue, "ITT_TARGETTYPE",
       QuvUIUtility::ConvertTargetType(troop->targets));
  fact(m_FavoriteTargetPrefix, m_FavoriteTargetValue, "ITT_FAVORITETARGET", FavoritesOf(*troop));
  fact(m_HousingSpacePrefix, m_HousingSpaceValue, "ITT_HOUSINGSPACE",
       std::to_string(troop->housingSpace));
  fact(m_TrainingTimePrefix, m_TrainingTimeValue, "ITT_TRAININGTIME",
       QELUtility::ConvertToString(TrainingTimeOf(*troop)));
  m_Intro->text(LangMappingKeys::GetString("INTRO_" + enumText(troop->id)));
  if (BlessingItemManager::Instance()->IsOpen()) {
    // The component is added on first use and found again later, so showing another troop does not
    // add a second one.
    auto* blessings = get<BlessingToOldUI>();
    if (!blessings) blessings = add<BlessingToOldUI>();
    blessings->addToSoldierInfo(id);
  }
  return fmt::format("{} ({} {})", QuvUIUtility::ConvertSoldierName(troop->name),
                     LangMappingKeys::ITT_LEVEL(), level);
}

// In the shared queue, once it is loaded, it depends on how many barracks can train the troop.
int TrainingInfoUI::TrainingTimeOf(const Conf::AvatarConf& troop) {
  const auto& queue = IntegratedTrainingManager::Instance()->Data();
  // The troop's own configured time is used when sharing is off, when the queue's data is not
  // there yet, and when that data has no entry for the troop.
  const auto shared =
      IntegratedTrainingManager::IsOn() && queue ? queue->GetCArmyConf(troop.id) : nullptr;
  return shared ? shared->TrainingTime() : troop.trainingTime;
}

DESCRIBE(TrainingInfoUI, Component) {
  PARTS(m_Avatar, m_Cost, m_CostProgress, m_CostIcon, m_Damage, m_DamageProgress, m_Hp,
        m_HpProgress, m_Armor, m_ArmorProgress, m_MovementPrefix, m_Movement, m_MovementProgress,
        m_DamageTypePrefix, m_DamageTypeValue, m_TargetTypePrefix, m_TargetTypeValue,
        m_FavoriteTargetPrefix, m_FavoriteTargetValue, m_HousingSpacePrefix, m_HousingSpaceValue,
        m_TrainingTimePrefix, m_TrainingTimeValue, m_Intro);
}
