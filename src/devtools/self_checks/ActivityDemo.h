// Starts the scripts without the game around them, logs in as a test user and opens script screens.
#pragma once

#include "engine/object/Component.h"

class Routine;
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

  std::string uid;  // of the test user, 32 hexadecimal digits; the scene names it

  void onStart() override;
  void OnInvokeLoginClick();
  void OnOpenActivityClick();
  void OnShowNoticClick();

 private:
  Routine LogInAndOpen();
  void OnSnsLuaEventReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  DESCRIBED(ActivityDemo)
};

}  // namespace QuvLua
