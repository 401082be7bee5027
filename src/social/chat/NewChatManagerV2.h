// The chat: one list of messages for each channel, the rows that show one of them, and all that
// players do there: talk, blow horns, help each other, send troops and red packets. Live messages
// come over the link, older ones are fetched when the home scene begins.
//
// Its source is split: the lists here, _View, _Sending, _Alliance.
#pragma once

#include "engine/object/Component.h"

class ButtonEnableCD;
class Label;
class NewChatInfoPop;
class NewChatMessage;
class NewRecruitConditionPopUI;
class ScrollPanel;
class ScrollView;
class TextInput;
class ZVSnsEvent;
struct LocalHelpRef;
struct ZVMessage;

namespace Inv {
struct Item;
}  // namespace Inv

namespace QuvLua {
struct SneerClderData;
}  // namespace QuvLua

namespace QuvUI {
class UIRecruitPreview;
}  // namespace QuvUI

namespace protocol::s2c {
struct Scmd11114;
struct Scmd30001;
struct Scmd30010_NewGeneralMessage;
struct Scmd31005;
}  // namespace protocol::s2c

struct NewChatManagerV2_ChatInfoConf {
  int hasNewChatInfo = 0;  // scripts show the player's card
  DESCRIBED(NewChatManagerV2_ChatInfoConf)
};

class NewChatManagerV2 : public Component {
 public:
  enum class ChatType : int {
    EMPTY = 0,
    EMPIRE_CHANNEL = 1,
    WORLD_CHANNEL = 2,
    RECRUIT_CHANNEL = 3,
    TEMP_CHANNEL = 4
  };
  using ChatInfoConf = NewChatManagerV2_ChatInfoConf;
  using Message = std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage>;

  static constexpr const char* cHelpKey = "union_help_data_";
  static constexpr const char* TabEmpire = "TabEmpire/";
  static constexpr const char* TabWorld = "TabWorld/";
  static constexpr const char* TabRecruit = "TabRecruit/";
  static constexpr const char* LblEmpire = "Label_Empire";
  static constexpr const char* LblWorld = "Label_World";
  static constexpr const char* LblRecruit = "Label_Recruit";
  static constexpr const char* TtlEmpire = "Title_Empire";
  static constexpr const char* TtlWorld = "Title_World";
  static constexpr const char* TtlRecruit = "Title_Recruit";

  Ref<Node> GSendPanelObject, WSendPanelObject, WInputPanelObject, RSendPanelObject;
  Ref<Node> NoGuildObject;
  Ref<Label> NoGuildInfo;
  Ref<TextInput> ipMsg, WipMsg;
  Ref<Node> btnArrow;
  Ref<Node> SoldierSelect, VisitSelect, ConfirmSelect, ProvokeSelect;
  Ref<Node> ChatTip;
  Ref<Label> ChatTipNumber;
  Ref<Node> GuildTip, WorldTip, RecruitTip;
  Ref<Node> EmpireBtn;
  Ref<Node> PopRoot, StaticPoint;
  Ref<NewChatInfoPop> pfbPopSelect;
  Ref<NewChatMessage> pfbMessage;
  Ref<NewRecruitConditionPopUI> pfbRecruitCondition;
  Ref<Label> txtActivePlayers;
  Ref<Node> btnHornGift, btnPlayerPreview, recruitPreviewContainer;
  Ref<Node> btnRedPacket;

  static Ref<NewChatManagerV2> instance();  // none with a log line
  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void onDestroy() override;

  // Messages.
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& request);
  void GetNewGuildMsgRecord();
  void Open();
  void Close();
  void UpdateMessageTips();
  void SetGuildStatus(bool isOpen);
  void ExitGuild();
  void VisitPlayerOpen(const Message& message);
  void VisitPlayerClose();
  Vec3 PlaceOfCards() const;  // beside the panel, in the space of its pop-ups
  void OnClickMove();
  void updateActivePlayers(const protocol::s2c::Scmd11114& command);
  bool IsPlayerSendSolider() const { return false; }
  void OnClickEmpireHandler();
  void OnClickWorldHandler();
  void OnClickRecruitHandler();
  void OnClickTempHandler();

  // What the older commands bring is not shown here: live messages come as Scmd30010.
  void AddMessage(const auto&... /*messages*/) {}
  void AddGlobalMessage(const auto& /*messages*/) {}
  void AddSystemMessage(const protocol::s2c::Scmd31005& /*command*/, bool /*isTop*/) {}
  void SendGlobalMsgSuccess(const protocol::s2c::Scmd30001& /*command*/) {}

  // Talking, horns, and keeping others quiet.
  void OnClickSendMessage();
  void OnUseWorldHorn();
  void OnUseAskHorn();
  void OnUseInviteHorn();
  void OnClickRecruit();
  void OnHornGiftsClick();
  void OnHornPlayerViewClick();
  void goShopUI();
  void OnClickBuyHorn();
  void infoClick();
  void ComfirmProhibit();
  void ProvokePerson(const std::string& name);
  void ProvokeGuild(const std::string& name);
  void ConfirmSendProvokePerson(const std::string& name);
  void ConfirmSendProvokeGuild(const std::string& name);
  void ConfirmShield(const std::string& name);
  void ConfirmInvitation(const std::string& name);
  void OnSneerClick(const std::shared_ptr<QuvLua::SneerClderData>& data);

  // Help, troops and red packets in the alliance.
  void SelectSendSoldierPanel(const std::string& messageId, const std::string& playerId,
                              Vec3 position, float height, float offset);
  void UpdateSendSoldierNumber(const std::string& messageId);
  void NeedUpdateSoldierPanel();
  void CloseSoldierPanel();
  int GetLeftStorage(const std::string& messageId) const;
  void SendSoldier(int armyId, const std::string& playerId, const std::string& messageId);
  void OnUnionHelpClick(const Message& message);
  void LoadLocalHelpData();
  void SaveLocalHelpData();
  void CheckRedPacketSystem();
  void OnRedPacketClick();
  void OnUpdateLanguage();

 private:
  using Messages = std::vector<Message>;
  static constexpr int cRows = 10;
  static constexpr float cMinute = 60;

  // Histories and live messages.
  template <class History>
  void Ask();
  template <class History>
  void Take(History& history);
  void Subscribe();
  void onReceivedNewChat(const std::shared_ptr<ZVMessage>& command);
  void Route(int type, const Message& message);
  void RouteRecruiting(int type, const Message& message);
  void AddTo(ChatType channel, const Message& message);
  void Replace(ChatType channel, const Message& message);  // or add it
  void Sort(ChatType channel);
  void OnInvited(const std::string& name);
  Message Find(ChatType channel, const std::string& id) const;
  void Remove(ChatType channel, const std::string& id);
  int Limit(ChatType channel) const;

  // Rows and tabs.
  void RefreshChannel(ChatType channel);
  void RefreshRow(const std::string& messageId);
  void CreateRows();
  void RecycleRows();
  void ChangeChannel(ChatType channel);
  void OnTab(ChatType channel);
  void MarkTab(ChatType channel);
  void ClosePopups();
  void LightTip(ChatType channel);
  void ClearTip(ChatType channel);
  int Unread(ChatType channel) const;
  void SaveTime(ChatType channel) const;
  void ShowActivePlayers(bool shown);

  // Sending.
  void ShowSendPanel(ChatType channel);
  void ClearInputs();
  void RefreshHorns();
  void Provoke(const std::string& name, bool isPlayer);
  void CountHorns();
  void OnItemChanged(const std::shared_ptr<Inv::Item>& item);
  void RefreshHornGifts();
  void RefreshPreviewButton();
  void HidePreview();  // of those who want the gift of a horn
  void EnableSend(Node& panel, bool on);
  Ref<NewRecruitConditionPopUI> OpenRecruiting();
  void CloseRecruiting();
  void SlideAway();
  void CountBlocks();
  bool IsBlocked(const std::string& uid) const;

  // In the alliance.
  void TakeTroopRequest(const Message& message);
  void TakeHelpRequest(const Message& message);
  void TakeSpeedUp(const Message& message);
  void OnHelped(const std::string& messageId);
  bool IsFullRequest(const std::string& messageId);
  bool IsFinishedHelp(const std::string& messageId) const;
  void DropOldHelps();

  bool HasGuild = false;
  std::vector<Ref<NewChatMessage>> listMsgs;
  Dictionary<ChatType, Messages> dicMsgDatas;  // the newest is the last
  Ref<ScrollView> scrollControl;
  Ref<ScrollPanel> draggable;  // holds the rows
  Ref<ButtonEnableCD> sendBtnCD;
  Ref<NewChatInfoPop> PopSelect;
  Ref<QuvUI::UIRecruitPreview> mPlayerPreview;
  Ref<NewRecruitConditionPopUI> mRecruiting;  // the open window
  ChatType currChatChannel = ChatType::EMPTY;
  float time = 0;
  float ShieldTime = 0;
  bool showWorldTip = false, showGuildTip = false, showRecruitTip = false;
  bool isDisplay = false;
  bool openWTip = false, openRTip = false;  // they count for the badge
  int limitGuild = 90, limitWorld = 90, limitRecruit = 90;
  int townLevel = 5;  // from which the player may talk to the world
  int maxLoad = 0;    // histories that are being fetched
  bool isLive = false;
  std::shared_ptr<ChatInfoConf> mChatCnf;
  std::shared_ptr<LocalHelpRef> mLocalData;
  std::string mHelpKey;                 // of the player whose it is
  std::set<std::string> mHelpRequests;  // all that have come, finished ones too
  float draggableClippingY = 0;
  DESCRIBED(NewChatManagerV2)
};
