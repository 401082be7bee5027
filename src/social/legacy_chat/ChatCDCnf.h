#pragma once

struct ChatCDCnf {
  DESCRIBED(ChatCDCnf)
};
