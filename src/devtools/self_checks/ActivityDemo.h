// Logs in as a fixed test user and opens script screens.
#pragma once

#include "engine/object/Component.h"

class ZVSnsEvent;

namespace QuvLua {

class ActivityDemo : public Component {
 public:
  struct ServerLoginData {
    int code = 0;
    std::string u;
    int t = 0;
    DESCRIBED(ServerLoginData)
  };

  void onStart() override;
  void OnInvokeLoginClick();
  void OnOpenActivityClick();
  void OnShowNoticClick();

 private:
  void OnSnsLuaEventReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  DESCRIBED(ActivityDemo)
};

}  // namespace QuvLua
