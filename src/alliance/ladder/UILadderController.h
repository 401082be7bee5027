// The badge with the player's level on the ladder. After each battle it asks for the level; when
// that has changed, the ladder opens.
#pragma once

#include "engine/object/Component.h"

class GetUpwardStateEvent;
class Image;
struct UpwardsStateData;

class UILadderController : public Component {
 public:
  static constexpr int GetNewDataCount = 10;  // frames until it asks

  Ref<Image> sprLadderBg, sprLadderLv;

  static UILadderController* sInstance();  // none outside the home base

  void SetNewDataFlag();
  void OnUpwardsClick();
  void RefreshUI();

  void onWake() override;
  void onStart() override;
  void onFrame() override;

 private:
  void Take(GetUpwardStateEvent& state);
  Node* TellOfChange();

  std::shared_ptr<UpwardsStateData> mData;
  int mNeedGetNewData = -1;  // frames that are left; -1: nothing to ask
  bool mNeedRefreshUI = false;
  DESCRIBED(UILadderController)
};
