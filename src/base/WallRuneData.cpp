/*
 * Describes WallRuneData by two fields, the wall's uid and the rune's level.
 */
#include "base/WallRuneData.h"

namespace QuvData {

DESCRIBE(WallRuneData) { FIELDS(wall_uid, rune_level); }

std::shared_ptr<Conf::WallRuneConf> WallRuneData::RuneConf() { NOT_BUILT(); }

}  // namespace QuvData
