/*
 * Fills the property panel of one hero from three sources: config rows for the base values, the
 * player's record for the bonuses, and managers for pets, skins and blessings. Init stores the id,
 * which the other methods use to fetch the record afresh, so it has to run first. The bonuses
 * appear twice: summed beside the values by UpdateAppendAttri, and split by source in the pop-up
 * by SetMoreProperties. While the panel is enabled, a change of equipment runs ShowBonuses alone,
 * which leaves the base values and an open pop-up as they are.
 */
#include "heroes/screens/HeroInfoUI.h"

#include "base/buildings/Arch.h"
#include "base/scene/BuildSceneManager.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/items/EquipmentConf.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroRecoverRangeAssets.h"
#include "heroes/data/RuntimeBenefitData.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingToOldUI.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using Attrs = EConfig::Attrs;

namespace {

std::string number(float value) { return text::shown(value); }

// Zero gives an empty text, so a value without a bonus has nothing beside it; 12 gives "+12".
std::string more(int value) { return value == 0 ? "" : fmt::format("+{}", value); }

void showLine(Label& name, Label& value, const char* key, const std::string& text) {
  name.text(labelled(LangMappingKeys::GetString(key)));
  value.text(text);
}

// Compared with the highest level.
void showValue(Label& line, Image& bar, const char* key, int value, int most) {
  line.text(labelled(LangMappingKeys::GetString(key), std::to_string(value)));
  // The casts keep the fraction: 120 of 480 fills the bar to 0.25, where whole numbers would give
  // 0. A highest value of 0 leaves the bar empty instead of dividing by it.
  bar.fill(most > 0 ? static_cast<float>(value) / static_cast<float>(most) : 0);
}

}  // namespace

DESCRIBE(HeroInfoUI, Component) {
  PARTS(damage, damageAppend, damagePet, damageProgress, hp, hpAppend, hpPet, hpProgress, armor,
        armorAppend, armorPet, armorPrgress, movementPrefix, movementValue, movementValueAppend,
        damageTypePrefix, damageTypeValue, targetTypePrefix, targetTypeValue, favoriteTargetPrefix,
        favoriteTargetValue, recoverPerPrefix, recoverPerValue, recoverRangePrefix,
        recoverRangeValue, PopupHeroPropertyInfo, sprType, txtPropName, txtTotal, txtEquip,
        txtBless, txtArtifact, txtPet, txtSkin, txtSmithing, txtStar);
  HANDLERS(OnMoreInfoHpOpenClick, OnMoreInfoAttackOpenClick, OnMoreInfoDefenseOpenClick,
           OnMoreInfoCloseClick);
}

void HeroInfoUI::Init(int objectID) {
  mObjectID = QELObjectID(objectID);
  const std::shared_ptr<HeroData> hero = Hero();
  auto* const heroes = Conf::HeroConfManager::Instance();
  const auto row = heroes->GetData(mObjectID);
  // Leaves before any label is written, so for a hero the player does not own, or one without
  // level rows, the panel keeps the texts it had.
  if (!hero || !row || row->upgradeData.empty()) return;
  const auto levelRow = [&](int level) -> const Conf::HeroUpgradeConf& {
    return *row->upgradeData.level(level);
  };
  // Both references reach into the config row, which the local pointer holds for as long as they
  // are used.
  const Conf::HeroUpgradeConf& now = levelRow(hero->level);
  const Conf::HeroUpgradeConf& best = levelRow(heroes->GetMaxLevel(mObjectID));
  showValue(*damage, *damageProgress, "ITT_DAMAGE", now.attackValue, best.attackValue);
  showValue(*hp, *hpProgress, "ITT_HP", now.hitPoints, best.hitPoints);
  showValue(*armor, *armorPrgress, "ITT_ARMOR", now.armorValue, best.armorValue);

  showLine(*movementPrefix, *movementValue, "ITT_MOVEMENT", number(row->movementSpeed));
  showLine(*damageTypePrefix, *damageTypeValue, "ITT_DAMAGETYPE",
           QuvUIUtility::ConvertDamageType(row->damageType));
  showLine(*targetTypePrefix, *targetTypeValue, "ITT_TARGETTYPE",
           QuvUIUtility::ConvertTargetType(row->targets));
  showLine(*favoriteTargetPrefix, *favoriteTargetValue, "ITT_FAVORITETARGET",
           QuvUIUtility::ConvertFavoriteTarget(row->favoriteTarget));
  // The share healed per step is turned into the number of steps to full health: 0.02 gives 50. A
  // share of 0 shows 0 and avoids the division.
  const float healing = row->recoverPercent;
  showLine(*recoverPerPrefix, *recoverPerValue, "ITT_REGTIME",
           QELUtility::ConvertToString(healing > 0 ? int(std::nearbyint(1 / healing)) : 0));
  const auto recovery = Conf::GameplayConfManager::Instance()->GetConfig<HeroRecoverConf>();
  // A fraction shown as a whole percentage, so 0.25 becomes "25%"; the cast drops any decimals.
  // Without the config it reads "0%".
  const float lost = recovery ? recovery->lostHpPercent : 0;
  showLine(*recoverRangePrefix, *recoverRangeValue, "ITT_RecoverRange",
           fmt::format("{}%", int(lost * 100)));

  ShowBonuses();
  UpdatePetProperties();
  // The pop-up may still hold the lines of the hero shown before; it stays closed until an opener
  // fills it again.
  PopupHeroPropertyInfo->active(false);
}

// Works for hp, hit and defense; another kind would get the hp heading and icon, but 0 from the
// sources tested here. Without the hero the numeric lines fall back to 0.
void HeroInfoUI::SetMoreProperties(EConfig::Attrs kind) {
  const std::shared_ptr<HeroData> hero = Hero();
  const bool isHit = kind == Attrs::hit;
  const bool isDefense = kind == Attrs::defense;
  txtPropName->text(LangMappingKeys::GetString(isHit       ? "ITT_AtkHint"
                                               : isDefense ? "ITT_ArmorHint"
                                                           : "ITT_HpHint"));
  sprType->picture(isHit ? "IconDamage" : isDefense ? "IconArmor" : "IconHitpoint");
  // Unlike more(), this writes "+0", so a source that gives nothing still has a readable line.
  const auto show = [](Label& line, int value) { line.text(fmt::format("+{}", value)); };
  show(*txtEquip, GetEquipsAtt(kind, 0));
  // Support from a master raises attack only. It has no line of its own and is added to the
  // artifact line, and UpdateAppendAttri adds the same value to its attack sum.
  const int support = isHit && hero && hero->MasterHero() ? hero->SkillSupportVal() : 0;
  show(*txtArtifact, GetEquipsAtt(kind, 1) + support);
  txtBless->text("+" + GetBlessVal(kind));
  show(*txtPet, GetPetAtt(kind));
  // Stars raise attack and hit points but not defense, as in UpdateAppendAttri.
  show(*txtStar, !hero ? 0 : isHit ? hero->StarAtk() : kind == Attrs::hp ? hero->StarHp() : 0);
  txtTotal->text("");
  const auto skins =
      hero ? QuvData::SkinDataManager::Instance()->CalculateSkinBenefits(mObjectID, true)
           : QuvData::RuntimeBenefitData();
  show(*txtSkin, isHit ? skins.hit : isDefense ? skins.defense : kind == Attrs::hp ? skins.hp : 0);
  // The parent is switched rather than the label, so the whole star row goes when the feature is
  // off.
  txtStar->node().parent()->active(QuvData::ZVControlCenterAssets::Instance()->fnHeroStar > 0);
}

// The three openers share one pop-up, so the lines are rewritten for the chosen kind before it is
// shown.
void HeroInfoUI::OnMoreInfoHpOpenClick() {
  SetMoreProperties(Attrs::hp);
  PopupHeroPropertyInfo->active(true);
}

void HeroInfoUI::OnMoreInfoAttackOpenClick() {
  SetMoreProperties(Attrs::hit);
  PopupHeroPropertyInfo->active(true);
}

void HeroInfoUI::OnMoreInfoDefenseOpenClick() {
  SetMoreProperties(Attrs::defense);
  PopupHeroPropertyInfo->active(true);
}

void HeroInfoUI::OnMoreInfoCloseClick() { PopupHeroPropertyInfo->active(false); }

void HeroInfoUI::onEnable() {
  // The manager holds a single delegate: assigning it here replaces any listener set before.
  ItemDataManager::Instance()->onEquipmentChanged = {this, &HeroInfoUI::ShowBonuses};
}

void HeroInfoUI::onDisable() {
  // The manager is touched only if it exists; without one there is no delegate to take back.
  if (ItemDataManager::IsCreated()) ItemDataManager::Instance()->onEquipmentChanged = nullptr;
}

std::shared_ptr<HeroData> HeroInfoUI::Hero() const { return player().heroDict.get(mObjectID); }

void HeroInfoUI::ShowBonuses() {
  // Emptied up front because UpdateAppendAttri returns without writing when the hero is missing or
  // the item system is off.
  for (const Ref<Label>& label : {damageAppend, hpAppend}) label->text("");
  UpdateAppendAttri();
  if (!BlessingItemManager::Instance()->IsOpen()) return;
  // getOrAdd keeps one component on the node, however often equipment changes.
  node().getOrAdd<BlessingToOldUI>()->addToHeroInfo(mObjectID);
}

void HeroInfoUI::UpdateAppendAttri() {
  const std::shared_ptr<HeroData> hero = Hero();
  if (!hero || !Conf::GameSettingsConfManager::Instance()->hasItemSystem()) return;
  int hpSum = 0, hitSum = 0, defenseSum = 0;
  float speedSum = 0;
  for (const auto& item : *hero->equipment_list) {
    // Items that are not equipment, or are no longer valid, add nothing; GetEquipsAtt applies the
    // same test.
    if (!std::dynamic_pointer_cast<Inv::Equipment>(item) || !item->IsValid()) continue;
    for (const auto& benefit : item->Benefits()) {
      // Decimals are cut from each benefit before adding, so two of 2.6 make 4, not 5.
      // GetEquipsAtt cuts in the same way, which keeps the two views in step. Speed is summed with
      // its decimals.
      const int value = static_cast<int>(benefit->TVal());
      if (benefit->att == EConfig::Attrs::hp) hpSum += value;
      if (benefit->att == EConfig::Attrs::hit) hitSum += value;
      if (benefit->att == EConfig::Attrs::defense) defenseSum += value;
      if (benefit->att == EConfig::Attrs::speed) speedSum += benefit->TVal();
    }
  }
  const Ref<BuildSceneManager> home = ownCity();
  const auto arches = home ? home->GetBuilding(BID_Arch) : SceneManager::Objects();
  // Outside the player's own city, or with no such building there, the list is empty and hit
  // points get no bonus from it. Only the first building counts.
  if (!arches.empty()) {
    if (auto* const arch = dynamic_cast<Arch*>(arches[0].get())) hpSum += arch->heroHpBonus();
  }
  // The pet's share goes into these sums and is also shown alone by UpdatePetProperties.
  if (const auto pet = CurPItem()) {
    hitSum += pet->HeroAttakVal();
    hpSum += pet->HeroHitPoints();
    defenseSum += pet->HeroArmorVal();
  }
  hpSum += hero->StarHp();
  hitSum += hero->StarAtk();
  if (hero->MasterHero()) hitSum += hero->SkillSupportVal();
  const auto skins = QuvData::SkinDataManager::Instance()->CalculateSkinBenefits(mObjectID, true);
  hpSum += skins.hp;
  hitSum += skins.hit;
  defenseSum += skins.defense;
  speedSum += skins.speed;

  damageAppend->text(more(hitSum));
  hpAppend->text(more(hpSum));
  armorAppend->text(more(defenseSum));
  // Speed is a float, so it does not go through more(), but zero is left empty here too.
  movementValueAppend->text(speedSum == 0 ? "" : "+" + number(speedSum));
}

void HeroInfoUI::UpdatePetProperties() {
  const auto pet = CurPItem();
  damagePet->text(pet ? more(pet->HeroAttakVal()) : "");
  hpPet->text(pet ? more(pet->HeroHitPoints()) : "");
  armorPet->text(pet ? more(pet->HeroArmorVal()) : "");
}

// Null when the player lacks the hero or pets are not released; callers take that as no bonus.
// Although const, it sets friend_ on the shared hero record before asking for the pet.
std::shared_ptr<QelPet::PetItem> HeroInfoUI::CurPItem() const {
  const std::shared_ptr<HeroData> hero = Hero();
  if (!hero || !QelPet::PetManager::IsRelease()) return nullptr;
  hero->friend_ = true;
  return hero->PItem();
}

// Adds up one attribute over valid equipment of one type; the pop-up asks for type 0 on its
// equipment line and type 1 on its artifact line. Benefits of 10.7 and 5.5 give 15.
int HeroInfoUI::GetEquipsAtt(EConfig::Attrs kind, int eqType) const {
  const std::shared_ptr<HeroData> hero = Hero();
  if (!hero || !Conf::GameSettingsConfManager::Instance()->hasItemSystem()) return 0;
  int sum = 0;
  for (const auto& item : *hero->equipment_list) {
    const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(item->ItCf());
    const bool counts = std::dynamic_pointer_cast<Inv::Equipment>(item) && item->IsValid();
    // An item without an equipment row has no type to compare, so it is skipped.
    if (!counts || !row || row->eq_type != eqType) continue;
    for (const auto& benefit : item->Benefits()) {
      if (benefit->att == kind) sum += static_cast<int>(benefit->TVal());
    }
  }
  return sum;
}

int HeroInfoUI::GetPetAtt(EConfig::Attrs kind) const {
  const auto pet = CurPItem();
  if (!pet) return 0;
  return kind == Attrs::hp        ? pet->HeroHitPoints()
         : kind == Attrs::hit     ? pet->HeroAttakVal()
         : kind == Attrs::defense ? pet->HeroArmorVal()
                                  : 0;
}

std::string HeroInfoUI::GetBlessVal(EConfig::Attrs kind) const {
  BlessingItemManager* const blessings = BlessingItemManager::Instance();
  // Only attack and hit points have a blessing number; defense asks with -1.
  const int blessing = kind == Attrs::hit ? 1 : kind == Attrs::hp ? 2 : -1;
  const std::string hero = std::to_string(mObjectID);
  constexpr auto place = BlessingItemManager::ItemPlace::InHero;
  const std::string info = blessings->IsOpen() ? blessings->GetItemInfo(hero, place, blessing) : "";
  // Closed blessings and an empty answer look the same to the player. The caller puts the plus
  // sign in front of the colour code.
  if (info.empty()) return "[00FF00](0%)";
  int isPercent = 0;
  text::parse(blessings->GetItemPre(hero, place, blessing), isPercent);
  // An info of 5 reads "(5%)" when the flag is 1 and "(5)" otherwise.
  return fmt::format("[00FF00]({}{})", info, isPercent == 1 ? "%" : "");
}
