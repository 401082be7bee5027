/*
 * Holds the steps that shop entries share: making cards, placing buildings, checking bag and
 * resources, sending purchases and closing the shop. A card is first made from a template and then
 * handed to the entry's own CreateCard to be filled. Building entries at the end use these steps
 * by placing their building on purchase.
 */
#include "shop/catalogue/ItemBase.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapManager.h"
#include "game/player/Purse.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "shop/window/ShopItemCard.h"
#include "shop/window/ShopUI.h"
#include "ui/hud/BuildUI.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(ShopItemDatabase_ItemBase) {}

Ref<ShopItemCard> ShopItemDatabase_ItemBase::CreateCard(ShopItemCard* pfb, Node* parent,
                                                        ScrollPanel* panel) {
  const Ref<ShopItemCard> card = QuvUIUtility::CreateInstance(pfb, parent);
  card->node().active(true);  // its template is hidden
  // Passes drags that start on the card to the panel, so the list still scrolls.
  card->add<DragForwarder>()->target = panel;
  return CreateCard(card);
}

void ShopItemDatabase_ItemBase::PlaceBuilding(QELObjectID id) {
  const Ref<QELCamera> camera = QELCamera::instance();
  if (!canBuildHere()) return Log::warning("Current scene manager is not a build manager!!!");
  const Ref<BuildSceneManager> home = ownCity();
  // The qualified name calls SceneManager's version directly, even if a derived class overrides
  // it.
  const Ref<QELObject> made = home->SceneManager::OnCreate(id, camera->GetCenter());
  auto* const building = dynamic_cast<QELBuilding*>(made.get());
  if (!building) return;
  camera->MoveToBuilding(building->BuildingRect().leftTop);
  // The building has to exist before its position can be tested, so one that lies outside the map
  // is cancelled again after the tip.
  if (!MapManager::IsBuildOutOfMap(building)) return;
  showTip("There is no space for the building.");
  home->CancelBuild();
}

// Shows the tip itself when the bag is full, so callers need no message of their own.
bool ShopItemDatabase_ItemBase::HasRoomInBag() {
  if (!ItemDataManager::Instance()->IsFull()) return true;
  showTip(LangMappingKeys::ITEM_BagFullHint());
  return false;
}

bool ShopItemDatabase_ItemBase::CanPay(Resource resource, int price) {
  return ownCity()->HasEnoughResource({resource, price});
}

void ShopItemDatabase_ItemBase::Buy(const std::shared_ptr<ZVSnsEvent>& request,
                                    const Action& bought) {
  // The action runs only for code 0; with any other code nothing more happens here.
  askBackendForAnyAnswer(request, {Owner::always(), [bought](const auto& answered) {
                                     if (answered->CodeErr() == 0) bought();
                                   }});
}

void ShopItemDatabase_ItemBase::CloseShop() {
  QuvGameManager::instance()->buildUI->shopUI->OnCloseClick();
}

std::shared_ptr<ShopItemDatabase_ItemBuilding> ShopItemDatabase_ItemBuilding::NewDecoration(
    QELObjectID id) {
  const auto item = std::make_shared<ShopItemDatabase_ItemBuilding>(id);
  item->m_IsDecoration = true;
  return item;
}

// Accepts a null card and returns null for it.
Ref<ShopItemCard> ShopItemDatabase_ItemBuilding::CreateCard(ShopItemCard* card) {
  if (!card) return nullptr;
  card->Init(Shared(this), true);
  card->OnInited(shared_from_this());
  return card;
}

// Returns true even when the building could not be placed, since PlaceBuilding reports no result.
bool ShopItemDatabase_ItemBuilding::OnPurchase() {
  PlaceBuilding(mId);
  return true;
}

DESCRIBE(ShopItemDatabase_ItemBuilding, ShopItemDatabase_ItemBase) {}
