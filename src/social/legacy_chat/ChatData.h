// Something about the chat that the backend switches on or off for this player.
#pragma once

struct ChatData {
  std::string module;
  int time = 0;
  DESCRIBED(ChatData)
};
