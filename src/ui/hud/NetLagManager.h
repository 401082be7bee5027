// Tells that the network is slow: when a request is repeated for the second time, or its first
// repetition takes too long.
#pragma once

#include "engine/object/Component.h"

class Node;

namespace QuvUI {

class NetLagManager : public Component {
 public:
  enum class NetSk : int { None = 0, Waiting = 1, Display = 2, Done = 3 };

  Ref<Node> goUis;      // what is seen
  float mDuration = 2;  // seconds to wait for a first repetition

  static NetLagManager* Instance();  // made when it is missing
  static bool IsCreated();
  void Init();  // from here on it hears of repetitions
  void OnSnsRetry(int cnt);

  void onFrame() override;
  void onDestroy() override;

 private:
  float mElapseTime = 0;
  NetSk mState = NetSk::None;
  DESCRIBED(NetLagManager)
};

}  // namespace QuvUI
