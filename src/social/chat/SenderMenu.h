// What can be done about the sender of a chat message, as a column of buttons. Which of them a
// message offers is for the menus made of this one.
#pragma once

#include "engine/object/Component.h"
#include "social/chat/NewChatSelect.h"

class Grid;
struct GuildInfoData;
struct NewBaseEvent;

namespace protocol::s2c {
struct Scmd30010_NewGeneralMessage;
}  // namespace protocol::s2c

class SenderMenu : public Component {
 public:
  using SelectType = NewChatSelect::SelectType;
  using GeneralMessage = protocol::s2c::Scmd30010_NewGeneralMessage;

  Ref<NewChatSelect> pfbSelect;
  Ref<Grid> selectGrid;
  Ref<Node> ClearRoot;

  virtual void Clear();

 protected:
  void SetSender(const GeneralMessage& message);
  void SetAlliance(const GeneralMessage& message);
  void AddJoin();  // or tells what is missing
  virtual void Add(SelectType type);
  virtual void SendRedPacket(const std::string& uid) = 0;
  void RemoveActions();

  std::vector<Ref<NewChatSelect>> listSelects;
  std::string PlayerUID, Name, MessageID, MessageText;
  std::shared_ptr<GuildInfoData> guildData;

 private:
  void onClickHandler(const std::shared_ptr<NewBaseEvent>& evt);
  DESCRIBED(SenderMenu)
};
