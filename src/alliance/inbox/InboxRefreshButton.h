// The button above the mails. It asks for them again, but not too often, and turns around itself in
// any case.
#pragma once

#include "engine/object/Component.h"

class InboxRefreshButton : public Component {
 public:
  float m_RotateAngle = 1080;
  float m_Duration = 2;    // seconds of one turn
  float m_Interval = 300;  // seconds between two requests

  void OnClick();
  void OnUpdateLanguage();                    // the server writes the mails in the player's
  static void ResetInboxRefreshButton();      // the next click asks in any case
  static void AutoClickInboxRefreshButton();  // asks at once

  void onStart() override;
  void onFrame() override;

 private:
  static Ref<InboxRefreshButton>& sBtnRefrsh();

  float mTime = 0;             // since the turn began
  float mLastRefreshTime = 0;  // real time
  DESCRIBED(InboxRefreshButton)
};
