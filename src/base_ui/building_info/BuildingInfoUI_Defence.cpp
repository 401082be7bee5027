// Rows of defences and traps, and how they attack.
#include "base/scene/ZVGlobalDataManager.h"
#include "base/walls_and_items/EquipDefenseItem.h"
#include "base_ui/building_info/BuildingInfoAttriBar.h"
#include "base_ui/building_info/BuildingInfoUI.h"
#include "battle/defences/HellTower.h"
#include "battle/defences/IConsumer.h"
#include "battle/defences/TrapTime.h"
#include "battle/units/AttackComponent.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DefenseItemBombConf.h"
#include "config/buildings/HellTowerConf.h"
#include "config/pets/PetTowerConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "pets/towers_and_posts/QelPetTower.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace {

// A null tower, meaning a building that is no HellTower, counts as hitting a single target.
bool hitsMany(const HellTower* tower) {
  return tower && tower->attackMode() == HellTowerMode::MultiAttack;
}

// The traps and the defence items share this countdown, which switches its root on, runs to the
// given end time and then reads "0".
void countDown(const Ref<Node>& root, Label* label, int end) {
  root->active(true);
  auto* countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(label);
  countdown->SetEndText("0");
  countdown->SetEndTime(end);
}

}  // namespace

// Builds four lines that must keep the order of the names InitDefence puts beside them. A
// HellTower takes its damage type from its mode, not from its attack component.
std::string BuildingInfoUI::AttackLines(const Defence& building) {
  const AttackComponent& attack = *building.attackComponent();
  const auto* hell = dynamic_cast<const HellTower*>(&building);
  std::string lines =
      hitsMany(hell) ? textOf("IBI_MultiDamageType")
                     : QuvUIUtility::ConvertDamageType(hell ? DAMAGE_Single : attack.damageType());
  lines += "\n" + text::format("{0}", {attack.range()});
  const auto* petTower = dynamic_cast<const QelPet::QelPetTower*>(&building);
  // A bonus of 0.001 or less counts as none, so rounding noise does not show as "(+0.00)".
  if (petTower && petTower->ProductiveRange() > 0.001f) {
    lines += fmt::format("[00ff00](+{:.2f})[-]", petTower->ProductiveRange());
  }
  // Still the range line: a range of 6.5 with a bonus of 1.5 shows the range, a green "(+1.50)",
  // then the unit text, which is given 7, the range rounded up.
  lines += text::format(textOf("IBI_RANGEUNIT"), {std::ceil(attack.range())}) + "\n" +
           QuvUIUtility::ConvertTargetType(attack.targets()) + "\n" +
           QuvUIUtility::ConvertFavoriteTarget(attack.favoriteTarget());
  // Joins the line of the favourite target: a value of 2 adds "X2" behind the damage word, while 0
  // and 1 add nothing.
  if (attack.additionalEffect() >= 2) {
    lines += fmt::format("({}X{})", textOf("ITT_DAMAGE"), attack.additionalEffect());
  }
  return lines;
}

void BuildingInfoUI::InitDefence(Defence* building, InfoMode mode) {
  InitSeperateBackground();
  // Switched on after InitSeperateBackground, since choosing a layout hides both labels.
  m_DefenceAttrNames->node().active(true);
  m_DefenceAttrValues->node().active(true);
  std::string names;
  for (const char* key : {"IBI_DAMAGETYPE", "IBI_RANGE", "IBI_TARGETS", "IBI_FAVORITETARGET"})
    names += (names.empty() ? "" : "\n") + labelled(textOf(key));
  m_DefenceAttrNames->text(names);
  m_DefenceAttrValues->text(AttackLines(*building));
  // Appends to the description, so the text must have been set anew for this opening, as Init
  // does, or the detail would pile up. In a preview PreviewAttack hides the description again.
  if (const auto* hell = dynamic_cast<HellTower*>(building)) {
    m_Intro->text(m_Intro->text() + "\n\n" +
                  (hitsMany(hell)
                       ? text::format(textOf("IBI_MutilAttackDetail"), {hell->MultiAttackNum()})
                       : textOf("IBI_SingleAttackDetailModify")));
  }
  mode == InfoMode::Upgrade ? PreviewAttack(*building) : ShowAttack(*building);
  if (const auto* trap = dynamic_cast<TrapTime*>(building)) {
    countDown(m_LeftEffectRoot, m_LeftEffectTime, trap->EffectEndTime());
  }
  // Comes last and uses the same root and label as the trap's countdown above.
  SetDefenseItemInfo();
}

// Needs records for the current, the next and the highest level, as all three go into the damage
// row.
void BuildingInfoUI::PreviewAttack(Defence& building) {
  m_Intro->node().active(false);
  const auto* hell = dynamic_cast<HellTower*>(&building);
  // A HellTower with its own kind of record has one damage value per mode, and the current mode
  // picks it for all three levels. Other defences use the common attack value.
  const auto damageOf = [&](const std::shared_ptr<Conf::DefenceUpgradeConf>& row) {
    const auto* special = dynamic_cast<const Conf::HellTowerUpgradeConf*>(row.get());
    if (!hell || !special) return row->attackValue;
    return hitsMany(hell) ? special->multiAttackValue : special->singleAttackValue_0;
  };
  const auto data = GetUpgradeData<Conf::DefenceUpgradeConf>(building.objectID, building.level());
  CreateUpgradeAttriBar(cDamPerSecSpriteName, textOf("IBI_DAMAGE"), damageOf(data.current),
                        damageOf(data.next), damageOf(data.max));
  // Consumers get a row for the cost of reloading; for the rest the bonus of a pet tower is tried,
  // which needs the damage row made just before.
  if (const auto* consumer = dynamic_cast<IConsumer*>(&building)) {
    CreateUpgradeAttriBar(iconFor(consumer->ReloadResType()), textOf("IBI_ReloadCost"),
                          consumer->ReloadCost(), consumer->ReloadCostNext(),
                          consumer->ReloadCostMax());
  } else {
    SetPetTowerAttack();
  }
}

// Takes the damage from the attack component, not from the upgrade records as the preview does.
// The maximum shows in the bar only: 50 of 200 reads "50" with the bar at a quarter.
void BuildingInfoUI::ShowAttack(Defence& building) {
  const AttackComponent& attack = *building.attackComponent();
  CreateAttriBar(cDamPerSecSpriteName, textOf("IBI_DAMAGE"), attack.damage(),
                 BuildingInfoAttriBar::GetRate(attack.damage(), attack.damageMax()));
  SetPetTowerAttack();
  const auto* consumer = dynamic_cast<IConsumer*>(&building);
  if (!consumer) return;
  CreateAttriBar(iconFor(consumer->ReloadResType()), textOf("IBI_ReloadCost"),
                 consumer->ReloadCost(),
                 BuildingInfoAttriBar::GetRate(consumer->ReloadCost(), consumer->ReloadCostMax()));
}

// Finds the damage row by its picture, so that row must exist already. It does nothing for other
// buildings or for a bonus below 1; a bonus of 12 is added in green as "( + 12 )".
void BuildingInfoUI::SetPetTowerAttack() {
  const auto* tower = dynamic_cast<QelPet::QelPetTower*>(mBuilding.get());
  const Ref<BuildingInfoAttriBar> row = GetAttriBarByIcon(cDamPerSecSpriteName);
  if (!tower || !row || tower->ProductiveAttack() < 1) return;
  AddInfoToOldUi(row, fmt::format("    [00FF00]( + {} )[-]", tower->ProductiveAttack()));
}

void BuildingInfoUI::SetDefenseItemInfo() {
  const auto& item = mBuilding->EquipItemData();
  // The countdown of an equipped item is shown at home only, and only if the item's once_only is
  // below 1.
  if (!QuvData::ZVGlobalDataManager::Instance()->InTheHome() || !item) return;
  const auto conf = item->ItCf();
  if (conf && conf->once_only < 1) countDown(m_LeftEffectRoot, m_LeftEffectTime, item->expire_time);
}

void BuildingInfoUI::InitDefensePetCapacity(InfoMode mode) {
  const auto* tower = dynamic_cast<QelPet::QelPetTower*>(mBuilding.get());
  if (!tower) return;
  // The eye is hidden in the copy shown as icon, not in the building itself. Either the copy or
  // the eye may be missing.
  Node* eye = mBuildingIconView ? mBuildingIconView->find("BuildingRoot/AnimEye") : nullptr;
  if (eye) eye->active(false);
  const auto table = Conf::BuildingConfManager::Instance()->petTowwerConf;
  // The table is asked with the level itself for the present number and with level + 1 for the
  // next one, so both lookups have to shift together.
  const int now = table->GetNextUpConf(tower->level())->defense_pet_num;
  const int most = table->GetMaxUpConf()->defense_pet_num;
  const std::string name = LangMappingKeys::GetStringEx("驻防魔神");
  // Outside of previews the row shows the present number alone, with the highest level's number as
  // the full bar. A preview adds the gain and the second bar.
  if (mode == InfoMode::Normal) {
    return CreateAttriBar(cTotalSpaceSpriteName, name, now,
                          BuildingInfoAttriBar::GetRate(now, most));
  }
  CreateUpgradeAttriBar(cTotalSpaceSpriteName, name, now,
                        table->GetNextUpConf(tower->level() + 1)->defense_pet_num, most);
}
