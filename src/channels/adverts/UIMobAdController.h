// A row of buttons, one for each advertisement that the player may watch now.
#pragma once

#include "engine/object/Component.h"

namespace Tessaro {
class TessaroPromptBox;
}

namespace MobAd {

struct MobAdData;
struct MobAdSettings;

class UIMobAdController : public Component {
 public:
  Ref<Tessaro::TessaroPromptBox> pfbPromptBox;
  Ref<Node> pfbBtnAd;  // its parent may carry a grid

  void OnAdClick(Node* button);
  void HideAllButtons();
  void OnMobAdMsgReceived(const std::string& text);

  void onStart() override;
  void onFrame() override;

 private:
  struct UIBtnAdRef {
    Ref<Node> goBtn;
    std::shared_ptr<MobAdData> data;  // none while it is free
  };

  void OnDataChanged(const std::shared_ptr<MobAdSettings>& settings);
  void OnPromptConfirm(bool ok);

  std::shared_ptr<MobAdSettings> mData;
  bool mHasAds = false;
  float mElapseTime = 0;
  std::shared_ptr<MobAdData> mLastAd;  // clicked last
  Ref<Tessaro::TessaroPromptBox> mPromptBox;
  std::vector<UIBtnAdRef> mBtnAds;
  DESCRIBED(UIMobAdController)
};

}  // namespace MobAd
