/*
 * Describes the rows of items that are used, spent or collected, and gives each its inventory type
 * through ItemType. The effects column stays text until Effects parses it into BenefitConfig
 * records, which is what ItemConfManager::GetBenefitValue searches. Classes without fields here
 * still matter, since the item type hangs on the class of the row and not on a column.
 */
#include "config/items/ConsumableConf.h"

#include "config/items/BuiltInCoin.h"
#include "config/shop/RedPacket.h"
#include "inventory/items/Consumable.h"

namespace Conf {

DESCRIBE(ConsumableConf, ItemConfig) { FIELDS(duration, buffCfs, effects); }

const Type* ConsumableConf::ItemType() const { return &typeOf<Inv::Consumable>(); }

// The order of the text counts: GetBenefitValue takes the first entry with the attribute it is
// asked for and ignores later ones.
const std::vector<BenefitConfig>& ConsumableConf::Effects() const {
  return mEffects.get([this] { return ParsedCustomJsonArray<BenefitConfig>(effects); });
}

DESCRIBE(EnergyConf, ItemConfig) { FIELDS(effects); }

const Type* EnergyConf::ItemType() const { return &typeOf<Inv::Energy>(); }

const std::vector<BenefitConfig>& EnergyConf::Effects() const {
  return mEffects.get([this] { return ParsedCustomJsonArray<BenefitConfig>(effects); });
}

DESCRIBE_ENUM(CoinType) { MEMBERS(None, Coin, PandoraKey, Stardust); }

DESCRIBE(CoinConf, ItemConfig) { FIELDS(coin_type); }

const Type* CoinConf::ItemType() const { return &typeOf<Inv::Coin>(); }

DESCRIBE(BuiltInCoinConf, ItemConfig) {}

// Names BuiltInCoin and not Inv::Coin: its CanAddToBag is false, which keeps these coins apart
// from those of the item table.
const Type* BuiltInCoinConf::ItemType() const { return &typeOf<BuiltInCoin>(); }

DESCRIBE(CashConf, ItemConfig) { FIELDS(type); }

const Type* CashConf::ItemType() const { return &typeOf<Inv::Cash>(); }

DESCRIBE(ResExchangeConf, ItemConfig) { FIELDS(exchangeType, exchangeNum); }

const Type* ResExchangeConf::ItemType() const { return &typeOf<Inv::ResExchange>(); }

DESCRIBE(AlchemyNewConf, ItemConfig) { FIELDS(recoverTime); }

const Type* AlchemyNewConf::ItemType() const { return &typeOf<Inv::Alchemy>(); }

DESCRIBE(ResShieldConf, ItemConfig) {}

const Type* ResShieldConf::ItemType() const { return &typeOf<Inv::ResShield>(); }

DESCRIBE(NoviceShieldConf, ItemConfig) {}

const Type* NoviceShieldConf::ItemType() const { return &typeOf<Inv::NoviceShield>(); }

DESCRIBE(HornConf, ItemConfig) { FIELDS(recruit_type); }

const Type* HornConf::ItemType() const { return &typeOf<Inv::Horn>(); }

DESCRIBE(FightItemConf, ItemConfig) { FIELDS(price); }

const Type* FightItemConf::ItemType() const { return &typeOf<Inv::FightItem>(); }

DESCRIBE(RedPacketConf, ItemConfig) { FIELDS(sort_weight, param_1); }

const Type* RedPacketConf::ItemType() const { return &typeOf<RedPacket>(); }

}  // namespace Conf
