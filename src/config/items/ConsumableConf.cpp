#include "config/items/ConsumableConf.h"

namespace Conf {

DESCRIBE_ENUM(CoinType) { MEMBERS(None, Coin, PandoraKey, Stardust); }

DESCRIBE(AlchemyNewConf, ItemConfig) {}

DESCRIBE(BuiltInCoinConf, ItemConfig) {}

DESCRIBE(CashConf, ItemConfig) {}

DESCRIBE(CoinConf, ItemConfig) {}

DESCRIBE(ConsumableConf, ItemConfig) {}

DESCRIBE(EnergyConf, ItemConfig) {}

DESCRIBE(FightItemConf, ItemConfig) {}

DESCRIBE(HornConf, ItemConfig) {}

DESCRIBE(NoviceShieldConf, ItemConfig) {}

DESCRIBE(RedPacketConf, ItemConfig) {}

DESCRIBE(ResExchangeConf, ItemConfig) {}

DESCRIBE(ResShieldConf, ItemConfig) {}

}  // namespace Conf
