/*
 * Sells the entries of a configured shop table. ParseId turns the name in param_1 into the id that
 * the card, the placing of buildings and the pet checks go by, so it has to run after the fields
 * are filled and before those. Buildings are only handed on for placing. Other entries pass a
 * check of the bag and the price, then a question for iron and gems, and end in BuyNewShopItem,
 * whether from the prompt, from the price check's callback or straight from OnPurchase.
 */
#include "shop/catalogue/NewShopItemConfig.h"
#include "base/scene/BuildSceneManager.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "engine/object/Node.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetManager.h"
#include "shop/catalogue/NewshopBuyItem.h"
#include "shop/window/ShopItemCard.h"

namespace Conf {

using QelPet::PetManager;

DESCRIBE(NewShopItemConfig::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
  FIELDS(mData, mOutgoCount);
}

void NewShopItemConfig_CConfirmUseDiamond::Confirm() { mData->BuyNewShopItem(); }

void NewShopItemConfig::ParseId() {
  // A name that the enum does not have leaves mId as it was.
  if (const auto* named = enumOf<QELObjectID>().member(std::string_view(param_1))) {
    mId = QELObjectID(named->value);
  }
}

// Heroes are sold once, and artifacts only while the merchant's ship is in the harbour. A building
// that this version does not know cannot be built.
Ref<ShopItemCard> NewShopItemConfig::CreateCard(ShopItemCard* card) {
  if (!card) return nullptr;
  const Ref<PlayerManager> players = PlayerManager::instance();
  const bool isUnknown = category == "Building" && mId == ID_None;
  const bool isShown = !isUnknown && !players->Player->GetHeroData(mId) &&
                       (!mArtifact || players->IsVipShipOnline());
  card->Init(Shared(this));
  card->OnInited(shared_from_this());
  // Set last, so that isShown decides whatever Init and OnInited did to the node.
  card->node().active(isShown);
  return card;
}

bool NewShopItemConfig::OnPurchase() {
  // Buildings skip the checks of bag and price below; PlaceBuilding takes over.
  if (category == "Building") return BuyBuilding();
  if (!HasRoomInBag()) return true;  // before gems go for what is missing of the price
  const Delegate<void(const Value&)> buy{Shared(this), &NewShopItemConfig::OnExchargeResReceived};
  if (!ownCity()->HasEnoughResourceEx({price_type, price}, buy, {})) return true;
  if (price_type == RESOURCE_Iron || price_type == RESOURCE_Diamond) {
    const auto step = std::make_shared<CConfirmUseDiamond>();
    step->mData = Shared(this);
    step->mOutgoCount = price;
    const char* const question =
        price_type == RESOURCE_Iron ? "PM_CONFIRMUPGRADE" : "WM_USEDIAMOND";
    QuvGameManager::instance()->gemPrompUI->ConfirmUseRes(
        step, LangMappingKeys::GetString(question), price_type);
  } else {
    BuyNewShopItem();
  }
  // Reached once the question is put or the purchase is made; a failed price check returns earlier
  // and does not close the shop here.
  if (category == "Hero") CloseShop();
  return true;
}

bool NewShopItemConfig::BuyBuilding() {
  if (mId == ID_None) {
    Log::error("The shop's building \"{}\" is unknown and cannot be placed.", param_1);
  } else {
    PlaceBuilding(mId);
  }
  return true;
}

void NewShopItemConfig::BuyNewShopItem() {
  // Repeated, because the prompt or the callback may come well after the first check, when the bag
  // has filled up.
  if (!HasRoomInBag()) return;
  const auto request = std::make_shared<NewshopBuyItem>();
  request->SetSendArguments(shop_code);
  payWithArenaCoins(*request, price_type, price);
  Buy(request);
}

void NewShopItemConfig::OnExchargeResReceived(const Value& /*argument*/) { BuyNewShopItem(); }

int NewShopItemConfig::MaxWingNum() const {
  int most = 0;
  // Needs both texts: an empty param_2, or a param_3 that does not parse, gives 0. With param_2
  // filled and "5" in param_3 the result is 5.
  return !param_2.empty() && text::parse(param_3, most) ? most : 0;
}

bool NewShopItemConfig::IsPetRequired() const {
  // Asks with the same id and 0 as PetRequiredDesc, so that the answer and its text fit together.
  return PetManager::Instance()->HasPetRequired(mId, 0);
}

std::string NewShopItemConfig::PetRequiredDesc() const {
  return PetManager::Instance()->PetRequiredDesc(mId, 0);
}

DESCRIBE(NewShopItemConfig, ShopItemDatabase_ItemBase) {
  FIELDS(shop_code, price_type, enable, price, category, display_order, title, background, icon,
         desc, param_1, param_2, param_3, param_4, param_5, param_6, param_7, param_8, param_9);
}

}  // namespace Conf
