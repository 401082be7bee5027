/*
 * Describes the shop and inventory requests, and the records that go with them, to the reflection
 * macros. The requests derive from ZVSnsEvent and list api_name among their constants; ShopData,
 * ResultData and HeroServerData are plain records with fields only.
 */
#include "api/BuyItemEvent.h"

DESCRIBE(BuyItemEvent, ZVSnsEvent) {
  FIELDS(shop_code);
  CONSTANTS(api_name);
}

const std::shared_ptr<BuyItemEvent::ShopData>& BuyItemEvent::Data() { NOT_BUILT(); }

std::vector<std::shared_ptr<Inv::Item>> BuyItemEvent::Items() { NOT_BUILT(); }

int BuyItemEvent::getBuglesByType(QELBugleID /*kind*/) const { NOT_BUILT(); }

void BuyItemEvent::reinitGem() { NOT_BUILT(); }

void BuyItemEvent::encode() { NOT_BUILT(); }

void BuyItemEvent::decode() { NOT_BUILT(); }

DESCRIBE(BuyItemEvent::ShopData) { FIELDS(code, error, gem, oil, gold); }

// This name is an alias for InvBuyHeroEvent_HeroServerData, so the fields are registered for that
// struct.
DESCRIBE(InvBuyHeroEvent::HeroServerData) {
  FIELDS(hero_id, level, slot_index, defence, hp, exp, recover_start_time, defencePos);
}

// Defined on the struct at namespace scope, the same type as InvBuyHeroEvent::HeroServerData.
std::shared_ptr<HeroData> InvBuyHeroEvent_HeroServerData::NewHeroData() const { NOT_BUILT(); }

DESCRIBE(InvBuyHeroEvent, ZVSnsEvent) {
  FIELDS(shop_code);
  CONSTANTS(api_name);
}

const std::shared_ptr<InvBuyHeroEvent::ResultData>& InvBuyHeroEvent::Data() { NOT_BUILT(); }

void InvBuyHeroEvent::encode() { NOT_BUILT(); }

void InvBuyHeroEvent::decode() { NOT_BUILT(); }

// The hero stands beside code and res, in a field of its own.
DESCRIBE(InvBuyHeroEvent::ResultData) { FIELDS(code, res, hero); }

DESCRIBE(InvBuyBagEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvBuyBagEvent::reinitGem() { NOT_BUILT(); }

DESCRIBE(GetAllItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetAllItemsEvent::getData() { NOT_BUILT(); }

DESCRIBE(SetItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetItemEvent::setData() { NOT_BUILT(); }
