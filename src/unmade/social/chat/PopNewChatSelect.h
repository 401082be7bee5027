// NewChatInfoPop does this now.
// The menu for the sender of a message, at the tapped point.
#pragma once

#include "social/chat/SenderMenu.h"

class PopNewChatSelect : public SenderMenu {
 public:
  Ref<Node> BackGroud, OverBackGroud;  // below and above the tapped point

  void init(const std::shared_ptr<GeneralMessage>& record, float x, float y, float z,
            float screenHeight);
  void SetBackGroud();
  void Clear() override;

 private:
  void CreateActions(const GeneralMessage& record);
  void SendRedPacket(const std::string& uid) override;
  void Hide();
  DESCRIBED(PopNewChatSelect)
};
