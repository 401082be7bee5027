// Clouds that close over the screen while the game mode changes. Whoever fades them in begins the
// change when they are closed; the next scene fades them out. Meanwhile nothing can be touched.
#pragma once

#include "engine/object/Component.h"

class ClipPlayer;
class Panel;
class UiCamera;
struct ClipState;

class CloudFadeUI : public Component {
 public:
  static constexpr float ANIM_SPEED = 1.5f;

  Action animEndDelegate;  // called once, when the present fade ends

  static Ref<CloudFadeUI> instance();

  void FadeIn();
  void FadeInWithArgs(const Delegate<void(const Value& args)>& evt, const Value& args);
  void FadeOut();
  bool IsFadeIn() const;
  bool IsPlaying() const;

  void onWake() override;
  void onFrame() override;

 private:
  void EnableInput(bool on);
  Routine InputBack(float delay);
  void End();

  Ref<Panel> mPanel;  // off while there are no clouds
  std::vector<Ref<UiCamera>> mUICameras;
  Delegate<void(const Value& args)> evtOnFadeInEnd;
  Value evtArgs;
  Ref<ClipPlayer> mAnim;
  std::shared_ptr<ClipState> mAnimState;  // from closed to open
  DESCRIBED(CloudFadeUI)
};
