#pragma once

namespace QelPet {

struct RaidPlayerInfo {
  DESCRIBED(RaidPlayerInfo)
};

}  // namespace QelPet
