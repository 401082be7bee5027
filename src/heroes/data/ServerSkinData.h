#pragma once

#include "net/BaseServerData.h"

namespace QuvData {

struct PlayerSkinData {
  DESCRIBED(PlayerSkinData)
};

struct ServerSkinData : Sns::BaseServerData {
  DESCRIBED(ServerSkinData)
};

}  // namespace QuvData
