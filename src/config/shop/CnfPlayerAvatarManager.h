#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct CnfPlayerAvatar {
  DESCRIBED(CnfPlayerAvatar)
};

struct CnfPlayerAvatarManager : Conf::BaseConf<CnfPlayerAvatarManager> {
  DESCRIBED(CnfPlayerAvatarManager)
};

struct PlayerAvatarData {
  DESCRIBED(PlayerAvatarData)
};

struct PlayerAvatarFrameData {
  DESCRIBED(PlayerAvatarFrameData)
};

struct PlayerAvatarTitleData {
  DESCRIBED(PlayerAvatarTitleData)
};

}  // namespace Conf
