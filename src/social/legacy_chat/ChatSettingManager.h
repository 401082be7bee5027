#pragma once

struct ChatSettingManager {
  DESCRIBED(ChatSettingManager)
};
