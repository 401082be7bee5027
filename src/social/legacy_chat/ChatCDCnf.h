// Seconds between two lines: alliance, world, recruiting.
#pragma once

struct ChatCDCnf {
  std::string chat_cd = "0|0|0";
  DESCRIBED(ChatCDCnf)
};
