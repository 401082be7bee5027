// The menu for the sender of a message.
#pragma once

#include "engine/object/Component.h"

// Declares the menu that opens on a chat message. Callers use init to fill it for a message, then
// SetBackGroud to place it, and Clear to close it and forget the sender.
class Grid;
class NewChatSelect;
struct GuildInfoData;
struct NewBaseEvent;

namespace Conf {
struct RedPacket;
}  // namespace Conf

namespace protocol::s2c {
struct Scmd30010_NewGeneralMessage;
}  // namespace protocol::s2c

enum class PopNewChatSelect_SelectType : int {
  None = 0,
  VisitGuild = 1,
  VisitPlayer = 2,
  Provoke = 3,
  Shield = 4,
  Invite = 5,
  Join = 6,
  Jmpeach = 7,  // report him
  RedPacket = 8
};

class PopNewChatSelect : public Component {
 public:
  using SelectType = PopNewChatSelect_SelectType;

  Ref<NewChatSelect> pfbSelect;
  Ref<Grid> selectGrid;
  Ref<Node> ClearRoot;
  Ref<Node> BackGroud, OverBackGroud;  // below and above the tapped point

  // Tapping the same message twice hides the menu; the position and screen height are not used.
  void init(const std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage>& record, float x,
            float y, float z, float screenHeight);
  // Call after init, which leaves both backgrounds showing.
  void SetBackGroud();
  void Clear();

 private:
  void CreateActions(const protocol::s2c::Scmd30010_NewGeneralMessage& record);
  void Add(SelectType type);
  void RemoveActions();
  void Hide();
  void onClickHandler(const std::shared_ptr<NewBaseEvent>& evt);

  std::vector<Ref<NewChatSelect>> listSelects;
  // Taken from the message by init, as the click comes later; MessageID also detects the second
  // tap.
  std::string PlayerUID, Name, MessageID, Message;
  // Null for messages of the notify and chat types.
  std::shared_ptr<GuildInfoData> guildData;
  DESCRIBED(PopNewChatSelect)
};
