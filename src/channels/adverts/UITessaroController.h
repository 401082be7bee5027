// A fixed row of buttons for videos that pay a reward.
#pragma once

#include "channels/adverts/TessaroDataManager.h"

namespace Tessaro {

class TessaroPromptBox;

class UITessaroController : public Component {
 public:
  Ref<TessaroPromptBox> pfbPromptBox;
  std::vector<Ref<Node>> btnTessaros;  // one for each offer, in its order

  void OnAdClick(Node* button);
  void HideAllButtons();

  void onWake() override;
  void onStart() override;
  void onFrame() override;

 private:
  void OnDataChanged(const std::shared_ptr<TessaroData>& data);
  void OnVideoShowSuccess();
  void OnPromptConfirm(bool ok);

  std::shared_ptr<TessaroData> mData;
  bool mHasAds = false;
  float mElapseTime = 0;
  std::shared_ptr<AdData> mLastAd;  // clicked last
  Ref<TessaroPromptBox> mPromptBox;
  DESCRIBED(UITessaroController)
};

}  // namespace Tessaro
