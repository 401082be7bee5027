// The overlay that is shown while the search for an opponent is repeated.
#pragma once

#include "engine/object/Component.h"

class StateAnimator;

class ReconnectViewUI : public Component {
 public:
  static void Open();
  static void Close();
  void OnCancelClick();

  void onWake() override;

 private:
  static constexpr const char* cUIKey = "NetLag/ReconnectViewUI";
  static constexpr const char* AnimSearching = "AnimSearching";

  static ReconnectViewUI* sInstance();

  Ref<StateAnimator> mAnim;
  DESCRIBED(ReconnectViewUI)
};
