// Rows of items that are used up, spent or collected.
#pragma once

#include "config/core/Rows.h"
#include "config/items/BenefitConfig.h"
#include "inventory/items/ItemConfig.h"

namespace Conf {

// The effects text is read through Effects. The other text, buffCfs, has no accessor here and is
// handed on as it stands.
struct ConsumableConf : ItemConfig {
  int duration = 0;
  std::string buffCfs;
  std::string effects;

  const Type* ItemType() const override;
  const std::vector<BenefitConfig>& Effects() const;

 private:
  // Owns the list that Effects returns by reference, so the row must outlive any use of it.
  Parsed<std::vector<BenefitConfig>> mEffects;
  DESCRIBED(ConsumableConf)
};

// Has effects as ConsumableConf does but doesn't derive from it, so the cast in
// ItemConfManager::GetBenefitValue fails for an energy row and the answer there is 0.
struct EnergyConf : ItemConfig {
  std::string effects;

  const Type* ItemType() const override;
  const std::vector<BenefitConfig>& Effects() const;

 private:
  Parsed<std::vector<BenefitConfig>> mEffects;
  DESCRIBED(EnergyConf)
};

// The kind of coin is a column, so CoinConf and its one item type serve all of these.
enum class CoinType : int { None = 0, Coin = 1, PandoraKey = 2, Stardust = 3 };

struct CoinConf : ItemConfig {
  CoinType coin_type = CoinType::None;

  const Type* ItemType() const override;
  DESCRIBED(CoinConf)
};

// Coins that the program brings along: see BuiltInItemAssets.
struct BuiltInCoinConf : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(BuiltInCoinConf)
};

// The resource starts as gold, while the one in ResConfig starts as food.
struct CashConf : ItemConfig {
  Resource type = RESOURCE_Gold;

  const Type* ItemType() const override;
  DESCRIBED(CashConf)
};

struct ResExchangeConf : ItemConfig {
  Resource exchangeType = RESOURCE_Gold;
  int exchangeNum = 0;

  const Type* ItemType() const override;
  DESCRIBED(ResExchangeConf)
};

struct AlchemyNewConf : ItemConfig {
  int recoverTime = 0;  // in seconds

  const Type* ItemType() const override;
  DESCRIBED(AlchemyNewConf)
};

// Adds no columns to ItemConfig: the class itself, through ItemType, sets these shields apart.
// NoviceShieldConf works the same way.
struct ResShieldConf : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(ResShieldConf)
};

struct NoviceShieldConf : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(NoviceShieldConf)
};

struct HornConf : ItemConfig {
  int recruit_type = 0;  // 3 is a horn that brings a gift

  const Type* ItemType() const override;
  DESCRIBED(HornConf)
};

struct FightItemConf : ItemConfig {
  int price = 0;

  const Type* ItemType() const override;
  DESCRIBED(FightItemConf)
};

// Of the new shop.
struct RedPacketConf : ItemConfig {
  int sort_weight = 0;
  int param_1 = 0;

  const Type* ItemType() const override;
  DESCRIBED(RedPacketConf)
};

}  // namespace Conf
