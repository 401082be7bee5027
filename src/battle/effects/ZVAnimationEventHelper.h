// Adds moments to a model's animations and tells one listener when they are reached, and when
// frames of drawn models report.
#pragma once

#include "engine/object/Component.h"

class Clip;

namespace QuvUI {

class ZVAnimationEventHelper : public Component {
 public:
  struct KeyAnimEventConf {
    std::string aName;  // of the clip
    float keyTime = 0;  // seconds into it
    DESCRIBED(KeyAnimEventConf)
  };

  Array<KeyAnimEventConf> keys;

  void SetEventDelegate(const Delegate<void(const std::string& aname)>& dlg) { mEvtDlg = dlg; }
  void OnFrameEventEnter(const std::string& aname);  // called by the animation
  static Ref<Clip> GetClip(const std::vector<Ref<Clip>>& clips, const std::string& aname);
  void onStart() override;

 private:
  void SetAnimatorEvents();

  Delegate<void(const std::string& aname)> mEvtDlg;
  DESCRIBED(ZVAnimationEventHelper)
};

}  // namespace QuvUI
