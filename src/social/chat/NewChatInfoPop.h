// The card of a player in the chat, with all that can be done about him.
#pragma once

#include "social/chat/SenderMenu.h"

class PlayerAvatar;
struct SendUnionRedPacketEvent_RedPacketSendData;

class NewChatInfoPop : public SenderMenu {
 public:
  using Message = std::shared_ptr<GeneralMessage>;

  void init(const Message& message);
  void Clear() override;
  void CreateRedPacketButton();
  void setSendSoliderType(const Message& message);
  void OnDialogRedPacketClick(
      const std::shared_ptr<SendUnionRedPacketEvent_RedPacketSendData>& data);
  void CloudFadeInEnd(const std::string& uid);
  void OnVisitFriendFinished();

 private:
  bool Toggles(const Message& message);  // the card closes instead
  void ShowPlayer(const GeneralMessage& message);
  void CreateActions(const Message& message);
  void ActOnAlliance(const Message& message);
  void Add(SelectType type) override;
  void SendRedPacket(const std::string& uid) override;

  Ref<PlayerAvatar> playerAvatar;
  Ref<Node> infoArea;
  DESCRIBED(NewChatInfoPop)
};
