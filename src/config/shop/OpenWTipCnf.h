// Views of the gameplay constants: whether the chat shows its tips for the world channel and for
// the recruiting channel (1).
#pragma once

struct OpenWTipCnf {
  int open_world_tip = -1;
  DESCRIBED(OpenWTipCnf)
};

struct OpenRTipCnf {
  int open_recruit_tip = -1;
  DESCRIBED(OpenRTipCnf)
};
