// The first alliance chat, which is shown while the newer one is switched off.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class MsgBase;
class MsgChat;
class MsgNotify;
class MsgSendSoldier;
class Panel;
class ScrollView;
class TextInput;
class UiRoot;

namespace protocol::s2c {
struct GeneralMessage;
struct Scmd11114;
struct Scmd11150;
struct Scmd11151;
}  // namespace protocol::s2c

// A component found through instance() once onWake has run. onStart lays out the window, so calls
// that use mUIRoot or scrollControl belong after it. The cards are owned by the scene, and
// messageList holds references to them in the order in which they were placed.
class ChatManager : public Component {
 public:
  using Message = std::shared_ptr<protocol::s2c::GeneralMessage>;

  Ref<Node> msgGrid;
  // This and the next two are the originals that Create copies, one for each kind of card.
  Ref<MsgChat> pfbChat;
  Ref<MsgNotify> pfbNotify;
  Ref<MsgSendSoldier> pfbSoldierRequest;
  Ref<TextInput> ipMsg;
  // Upper, middle and lower piece; only the middle one is stretched, and its top is where new
  // cards appear.
  Ref<Node> ChatBGUp, ChatBGUCenter, ChatBGUDown;
  Ref<Node> btnArrow;
  Ref<Panel> clipArea;
  Ref<Label> GuildName, GuildLevel;
  Ref<Image> BannerIcon;
  Ref<Node> HasGuildObject, NoGuildObject;
  Ref<Label> NoGuildInfo;
  Ref<Node> SoldierSelect, VisitSelect;
  Ref<Node> ChatTip;
  Ref<Label> ChatTipNumber;
  Ref<Label> txtActivePlayers;

  static Ref<ChatManager> instance();  // none with a log line
  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void SetGuildStatus(bool isOpen);
  void AddMessage(const Message& message);
  // For history that comes in several lists: they are merged by time, then each record takes the
  // same path as a single one.
  void AddMessage(const std::vector<Message>& chat, const std::vector<Message>& notify,
                  const std::vector<Message>& army, const std::vector<Message>& money);
  Routine HandleParallelAllMessage(std::vector<Message> messages);
  // Destroys the card too, so the pointer must not be used afterwards.
  void RemoveMessage(MsgBase* widget);
  void ClearMessage();
  void UpdateMessageTips();
  void CloseChat();
  void VisitPlayerOpen(const std::string& name, const std::string& playerId, Vec3 position,
                       const std::string& messageId);
  void SelectSendSoldierPanel(const std::string& messageId, const std::string& playerId,
                              Vec3 position, float height, float offset);
  void CloseSendSolider(const std::string& messageId);
  void SendSoldier(int armyId);
  void UpdateSendSoldierNumber(const std::string& messageId);  // one more has been sent
  void SetLeftStorage(int left) { LeftStorage = left; }
  // One number for the whole chat: the message id makes no difference.
  int GetLeftStorage(const std::string& /*messageId*/) const { return LeftStorage; }
  void updateActivePlayers(const protocol::s2c::Scmd11114& command);
  void infoClick();
  void OnClickSendMessage();
  const std::vector<Ref<MsgBase>>& Messages() const { return messageList; }

 private:
  template <class T>
  T& Create(const T& original);
  void Place(MsgBase& line);
  void PlaceChat(const protocol::s2c::Scmd11150& record);
  void PlaceNotice(const protocol::s2c::Scmd11151& record);
  void PlaceRequest(const protocol::s2c::GeneralMessage& record, int current, int max);
  MsgBase* RequestOf(const std::string& playerId) const;
  MsgBase* Find(const std::string& messageId) const;
  void UpdateCloseStatus();

  // What SetGuildStatus was last told. It gates sending only; AddMessage asks the player's
  // GuildInfo instead.
  bool HasGuild = false;
  std::vector<Ref<MsgBase>> messageList;  // the oldest first
  Ref<ScrollView> scrollControl;
  // Can be null, so test it before use.
  Ref<MsgBase> SelectMessage;  // whom troops are sent to
  std::string SelectPlayerID;
  // Seconds on display since the times were last refreshed.
  float time = 0;
  int LeftStorage = 0;
  // Set in onStart; VisitPlayerOpen needs its height to place the card.
  Ref<UiRoot> mUIRoot;
  DESCRIBED(ChatManager)
};
