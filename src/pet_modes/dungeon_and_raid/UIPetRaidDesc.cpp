/*
 * Shows the boss of a raid stage: title, name picture, hint and the items it can give. Open stores
 * the stage, fills the screen through InitConf and puts it in the window queue; from there the
 * player goes on to the line-up or closes it. BossOf is also used by the raid cards, so both find
 * the same boss for a stage.
 */
#include "pet_modes/dungeon_and_raid/UIPetRaidDesc.h"

#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetRaidConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "inventory/items/Item.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/battle/PetDungeonStageAssets.h"
#include "pet_modes/battle_screens/PetResults.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidMap.h"
#include "pet_modes/line_up/UIPetRaidPickup.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

DESCRIBE(UIPetRaidDesc, Component) {
  PARTS(sprStageName, txtRaidBossDesc, pfbSoulRef);
  HANDLERS(OnChallegeClick, OnCloseClick, OnInfoClick);
}

// Stages name it by its number, as the rows of the dungeon do, or by its name.
std::shared_ptr<Conf::PetConf> UIPetRaidDesc::BossOf(const Conf::PetRaidConf& stage) {
  auto* const pets = Conf::PetConfManager::Instance();
  // atoi gives 0 for text that does not begin with a number, so "12" is looked up as id 12 and a
  // plain name falls through to the lookup by name. A name that began with digits would be taken
  // for an id.
  const int id = std::atoi(stage.raid_boss.c_str());
  return id > 0 ? pets->GetConf(id, true) : pets->GetConf(stage.raid_boss, true);
}

Ref<UIPetRaidDesc> UIPetRaidDesc::Open(const std::shared_ptr<Conf::PetRaidConf>& stage) {
  const auto screen = openScreen<UIPetRaidDesc>("pets/atlasuis", UIResName);
  if (!screen) return nullptr;
  // The stage must be set before InitConf, which does nothing without one.
  screen->mData = stage;
  screen->InitConf();
  QuvUI::UICustomQueueManager::Instance()->Add(&screen->node());
  return screen;
}

void UIPetRaidDesc::InitConf() {
  if (!mData) return;
  if (const auto boss = BossOf(*mData)) {
    QuvUIUtility::SetLabel(&node(), "Title", Conf::LangMappingKeys::GetStringEx(boss->alias));
    sprStageName->picture(boss->alias);
    sprStageName->naturalSize();
  }
  const auto assets = PetDungeonStageAssets::Instance();
  // The hint is looked up by the raw raid_boss text, not by the boss found above, so its table
  // must use the same spelling as the stage.
  const auto hint = assets ? assets->GetBossDesc(mData->raid_boss) : nullptr;
  if (hint) txtRaidBossDesc->text(Conf::LangMappingKeys::GetStringEx(hint->raid_boss_hint));
  // The flag is set on the stage's own items, which are held by pointer, so it stays on them after
  // this screen is gone.
  for (const auto& item : mData->raid_obtain_items) item->IsSample(true);
  PetResults::showItems(mObtainItemCards, pfbSoulRef, mData->raid_obtain_items);
}

void UIPetRaidDesc::OnChallegeClick() {
  // The last argument is false here and true in OnCloseClick: this way out leads straight to
  // another screen, the other one just closes.
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, false);
  UIPetRaidPickup::Open();
}

void UIPetRaidDesc::OnCloseClick() {
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, true);
}

void UIPetRaidDesc::OnInfoClick() {
  // It borrows the pop-up name of the raid map, so both info buttons open the same text. The empty
  // callback means that nothing here runs when it closes.
  UIPetPopupDesc::Open(node().parent(), UIPetRaidMap::cUIDescName, {});
}

}  // namespace QelPet
