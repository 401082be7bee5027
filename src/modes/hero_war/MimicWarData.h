// The log of a mimic war battle: how the board stands at its start, and what happens then. The
// server writes it; this client only shows it.
#pragma once

#include "modes/hero_war/MimicSummaryData.h"

namespace MimicWar {

struct MimicRoad {
  int id = 0;
  int distance = 0;                                   // its length
  std::vector<std::shared_ptr<MimicAvatar>> avatars;  // of both sides
  DESCRIBED(MimicRoad)
};

struct MimicTown {
  std::string side;
  int avatar = 0;
  std::string name;
  int hp = 0;
  DESCRIBED(MimicTown)
};

struct MimicInit {
  std::shared_ptr<MimicWarBuffers> buffers;
  std::vector<std::shared_ptr<MimicTown>> towns;
  std::vector<std::shared_ptr<MimicRoad>> roads;
  DESCRIBED(MimicInit)
};

struct MimicCmd {
  float time = 0;
  std::string side;  // "oppo": the right one
  int avatar = 0;    // object id of the hero; 0: the town
  int hp = 0;
  std::string type;  // a MimicAvatarCard::ActionSk by name
  float value = 0;   // distance, damage
  std::string desc;
  std::string arg_1, arg_2, arg_3;

  int Frame(float timePerFrame) const;  // in which it plays
  std::string Name() const;             // of its kind, for players
  std::string Report() const;           // the line that tells of it
  std::string GetTypeFormat() const;    // of that line
  std::string ToString() const;
  DESCRIBED(MimicCmd)
};

struct MimicWarData {
  int code = 0;
  std::shared_ptr<MimicInit> init;
  std::shared_ptr<MimicPlayerData> player, oppo;
  std::vector<std::shared_ptr<MimicCmd>> cmds;  // by time
  DESCRIBED(MimicWarData)
};

}  // namespace MimicWar
