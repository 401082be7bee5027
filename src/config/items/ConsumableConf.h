#pragma once

#include "inventory/ItemConfig.h"

namespace Conf {

enum class CoinType : int { None = 0, Coin = 1, PandoraKey = 2, Stardust = 3 };

struct AlchemyNewConf : ItemConfig {
  DESCRIBED(AlchemyNewConf)
};

struct BuiltInCoinConf : ItemConfig {
  DESCRIBED(BuiltInCoinConf)
};

struct CashConf : ItemConfig {
  DESCRIBED(CashConf)
};

struct CoinConf : ItemConfig {
  DESCRIBED(CoinConf)
};

struct ConsumableConf : ItemConfig {
  DESCRIBED(ConsumableConf)
};

struct EnergyConf : ItemConfig {
  DESCRIBED(EnergyConf)
};

struct FightItemConf : ItemConfig {
  DESCRIBED(FightItemConf)
};

struct HornConf : ItemConfig {
  DESCRIBED(HornConf)
};

struct NoviceShieldConf : ItemConfig {
  DESCRIBED(NoviceShieldConf)
};

struct RedPacketConf : ItemConfig {
  DESCRIBED(RedPacketConf)
};

struct ResExchangeConf : ItemConfig {
  DESCRIBED(ResExchangeConf)
};

struct ResShieldConf : ItemConfig {
  DESCRIBED(ResShieldConf)
};

}  // namespace Conf
