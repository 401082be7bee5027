// How often a member of the alliance has raided.
#pragma once

namespace QelPet {
struct PlayerInfo;
}  // namespace QelPet

namespace QelPet {

struct RaidPlayerInfo {
  std::string uid;
  int current_challenge_count = 0;
  int max_challenge_count = 0;
  std::shared_ptr<PlayerInfo> player_info;
  DESCRIBED(RaidPlayerInfo)
};

}  // namespace QelPet
