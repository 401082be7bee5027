/*
 * Describes PandoraKeyConf as a NewShopItemConfig with no listed fields.
 */
#include "pets/PandoraKeyConf.h"

namespace QelPet {

DESCRIBE(PandoraKeyConf, Conf::NewShopItemConfig) {}

}  // namespace QelPet
