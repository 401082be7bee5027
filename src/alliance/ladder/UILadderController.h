// The badge with the player's level on the ladder. After each battle it asks for the level; when
// that has changed, the ladder opens.
#pragma once

#include "engine/object/Component.h"

class Image;
class ZVSnsEvent;
struct UpwardsStateData;

class UILadderController : public Component {
 public:
  static constexpr int GetNewDataCount = 10;  // frames until it asks

  Ref<Image> sprLadderBg, sprLadderLv;

  static UILadderController* sInstance();  // none outside the home base

  void SetNewDataFlag();
  void OnUpwardsClick();
  void RefreshUI();

  bool SnsReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void onWake() override;
  void onDestroy() override;
  void onStart() override;
  void onFrame() override;

 private:
  std::shared_ptr<UpwardsStateData> mData;
  int mNeedGetNewData = -1;  // frames that are left; -1: nothing to ask
  bool mNeedRefreshUI = false;
  DESCRIBED(UILadderController)
};
