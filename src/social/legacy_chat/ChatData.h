#pragma once

struct ChatData {
  DESCRIBED(ChatData)
};
