// The opponent of a challenge, as the backend sends it.
#pragma once

#include "core/json/JsonValue.h"

namespace Conf {

struct ChallengeMapData {
  int code = 0;
  std::string challenge_id;
  std::string nickname;
  std::string challenge_name;
  std::string unlock_stage;
  std::string pre_challenge_id;
  std::string unlock_artifact;
  int gold = 0, oil = 0, iron = 0, gem = 0;  // oil is food
  JsonValue map;                             // the buildings of the base
  JsonValue hero_list;
  DESCRIBED(ChallengeMapData)
};

}  // namespace Conf
