/*
 * Shows one raid stage: the boss's picture, a hint about it and the items to be won. Open creates
 * the screen or reuses it, stores the stage, lets InitConf fill the view and then adds the node to
 * the UI queue. The challenge and close handlers take it out of that queue, and the challenge goes
 * on to the line-up screen.
 */
#include "pet_modes/UIPetRaidDesc.h"

#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetRaidConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QuvGameManager.h"
#include "inventory/Item.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/PetDungeonStageAssets.h"
#include "pet_modes/PetResults.h"
#include "pet_modes/UIPetPopupDesc.h"
#include "pet_modes/UIPetRaidMap.h"
#include "pet_modes/UIPetRaidPickup.h"
#include "pet_modes/UIPetSoulRef.h"
#include "ui/QuvUIUtility.h"
#include "ui/UICustomQueueManager.h"

namespace QelPet {

DESCRIBE(UIPetRaidDesc, Component) {
  PARTS(sprStageName, txtRaidBossDesc, pfbSoulRef);
  HANDLERS(OnChallegeClick, OnCloseClick, OnInfoClick);
}

// Stages name it by its number, as the rows of the dungeon do, or by its name.
std::shared_ptr<Conf::PetConf> UIPetRaidDesc::BossOf(const Conf::PetRaidConf& stage) {
  auto* const pets = Conf::PetConfManager::Instance();
  // Text that does not start with a number gives 0 and is looked up by name, while "12" is looked
  // up as id 12.
  const int id = std::atoi(stage.raid_boss.c_str());
  return id > 0 ? pets->GetConf(id, true) : pets->GetConf(stage.raid_boss, true);
}

Ref<UIPetRaidDesc> UIPetRaidDesc::Open(const std::shared_ptr<Conf::PetRaidConf>& stage) {
  // Shared by all calls, so an open screen is reused for the next stage.
  static Static<Ref<UIPetRaidDesc>> opened;
  Ref<UIPetRaidDesc>& screen = *opened;
  if (!screen) {
    screen = QuvUIUtility::OpenUI<UIPetRaidDesc>(
        nullptr, QuvGameManager::instance()->ShopUI->parent(), "pets/atlasuis", UIResName);
  }
  if (!screen) return nullptr;
  // Must come before InitConf, which reads mData and returns at once when it is null.
  screen->mData = stage;
  screen->InitConf();
  QuvUI::UICustomQueueManager::Instance()->Add(&screen->node());
  return screen;
}

void UIPetRaidDesc::InitConf() {
  if (!mData) return;
  if (const auto boss = BossOf(*mData)) {
    sprStageName->picture(boss->alias);
    // Comes after the picture is set, because the natural size is that of the current picture.
    sprStageName->naturalSize();
  }
  const auto assets = PetDungeonStageAssets::Instance();
  // Assets and hint may each be missing; the label then keeps its text and the items are still
  // shown.
  const auto hint = assets ? assets->GetBossDesc(mData->raid_boss) : nullptr;
  if (hint) txtRaidBossDesc->text(Conf::LangMappingKeys::GetStringEx(hint->raid_boss_hint));
  // Marks the stage's own item objects, not copies, before the cards are made from them.
  for (const auto& item : mData->raid_obtain_items) item->IsSample(true);
  PetResults::showItems(mObtainItemCards, pfbSoulRef, mData->raid_obtain_items);
}

void UIPetRaidDesc::OnChallegeClick() {
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, false);
  UIPetRaidPickup::Open();
}

void UIPetRaidDesc::OnCloseClick() {
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, true);
}

void UIPetRaidDesc::OnInfoClick() {
  // The popup goes under this screen's parent, as its sibling, with the raid map's layout name and
  // no callback.
  UIPetPopupDesc::Open(node().parent(), UIPetRaidMap::cUIDescName, {});
}

}  // namespace QelPet
