// The card of a player in the chat, with all that can be done about him.
#pragma once

#include "engine/object/Component.h"

class Grid;
class NewChatSelect;
class PlayerAvatar;
struct GuildInfoData;
struct NewBaseEvent;
struct SendUnionRedPacketEvent_RedPacketSendData;

namespace Conf {
struct RedPacket;
}  // namespace Conf

namespace protocol::s2c {
struct Scmd30010_NewGeneralMessage;
}  // namespace protocol::s2c

enum class NewChatInfoPop_SelectType : int {
  None = 0,
  VisitGuild = 1,
  VisitPlayer = 2,
  Provoke = 3,
  Shield = 4,
  Invite = 5,
  Join = 6,
  Jmpeach = 7,
  RedPacket = 8
};

class NewChatInfoPop : public Component {
 public:
  using SelectType = NewChatInfoPop_SelectType;
  using Message = std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage>;

  Ref<NewChatSelect> pfbSelect;
  Ref<Grid> selectGrid;
  Ref<Node> ClearRoot;

  void init(const Message& message);
  void Clear();
  void CreateRedPacketButton();
  void setSendSoliderType(const Message& message);
  void OnDialogRedPacketClick(
      const std::shared_ptr<SendUnionRedPacketEvent_RedPacketSendData>& data);
  void CloudFadeInEnd(const std::string& uid);
  void OnVisitFriendFinished();

 private:
  bool Toggles(const Message& message);  // the card closes instead
  void ShowPlayer(const protocol::s2c::Scmd30010_NewGeneralMessage& message);
  void CreateActions(const Message& message);
  void ActOnAlliance(const Message& message);
  void Add(SelectType type);
  void RemoveActions();
  void onClickHandler(const std::shared_ptr<NewBaseEvent>& evt);

  std::vector<Ref<NewChatSelect>> listSelects;
  std::string PlayerUID, Name, MessageID, Message_;
  std::shared_ptr<GuildInfoData> guildData;
  Ref<PlayerAvatar> playerAvatar;
  Ref<Node> infoArea;
  DESCRIBED(NewChatInfoPop)
};
