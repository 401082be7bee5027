#include "config/shop/CnfPlayerAvatarManager.h"

namespace Conf {

DESCRIBE(CnfPlayerAvatar) {}

DESCRIBE(CnfPlayerAvatarManager, Conf::AConf) {}

DESCRIBE(PlayerAvatarData) {}

DESCRIBE(PlayerAvatarFrameData) {}

DESCRIBE(PlayerAvatarTitleData) {}

}  // namespace Conf
