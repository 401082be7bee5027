// A kind of troops that can be sent; held, it sends one after the other.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class UIDisabled2;

class SendSelectSoldier : public Component {
 public:
  Ref<Image> m_Icon;
  Ref<Label> m_Count;
  float m_SendTimeInterval = 0.3f;
  Ref<Node> pfbStar;

  void Init(int armyId, const std::string& spriteName);
  void Init(const std::string& messageId, const std::string& playerId, int level, int count);
  void UpdateLeftStorage();
  void OnPress(bool pressed);
  void onFrame() override;
  void onDisable() override;
  static bool& globalLocked();  // a reply is awaited

 private:
  void ShowCount(int count);
  void CountAgain();
  void Send();
  void OnSent(bool done);

  int mId = 0, mCount = 0;
  Ref<UIDisabled2> mDisabled2;
  bool mDisabled = false;
  bool mPressed = false;
  double mTime = 0;
  int mLeftStorage = 0, mHouseSpace = 0;
  std::string mCachedMsgID, mCachedPlayerID;
  std::vector<Ref<Node>> mLvStars;
  DESCRIBED(SendSelectSoldier)
};
