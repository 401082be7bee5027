/*
 * Adds two fields to those of a shop row.
 */
#include "pets/collection/PandoraKeyConf.h"

namespace QelPet {

DESCRIBE(PandoraKeyConf, Conf::NewShopItemConfig) { FIELDS(town_limit, vip_level); }

}  // namespace QelPet
