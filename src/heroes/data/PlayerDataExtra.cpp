#include "heroes/data/PlayerDataExtra.h"

namespace QuvData {

DESCRIBE_ENUM(EmFollowKey) { MEMBERS(None, Master, Follow); }

DESCRIBE(FollowHeroData) {}

DESCRIBE(IFindFollowHero) {}

DESCRIBE(PlayerDataExtra, IFindFollowHero) {}

}  // namespace QuvData
