// A row of the chat. It shows any kind of message: who, when and what, with a bar for troops, a
// button for help, or a red packet.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class Image;
class Label;
class PartRedpackPanel;
class PartSoldierPanel;
class PlayerAvatar;
class UILabelEx;
class Widget;
struct NewBaseEvent;

namespace protocol::s2c {
struct Scmd30010_NewGeneralMessage;
}  // namespace protocol::s2c

// Call SetData before relying on the getters: they speak of the last message given. The message
// must not be null, as its fields are read at once.
class NewChatMessage : public Component, public Gof::IQelObserver {
 public:
  using Message = std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage>;

  Ref<PartSoldierPanel> SoldierPanel;
  Ref<PartRedpackPanel> RedpackPanel;
  Ref<Label> lblPlayerName, lblPlayerTitle, lblEmpireName, lblTime, lblJob;
  Ref<UILabelEx> lblMessage;
  Ref<Image> ladderBg, ladderLv;
  Ref<Image> empireIcon;
  Ref<Node> SystemIcon;
  Ref<Node> msgBG;
  Ref<Node> SneerClder;
  Ref<Node> AvatarPanel;
  // NormalFrame hangs below the row itself, except for alliance system messages, where it hangs
  // below RedpackSysFrame.
  Ref<Node> NormalFrame, RedpackSysFrame;
  Ref<Image> SpecialIcon, sprMsgIcon;

  void onWake() override;
  void onStart() override;
  void onDestroy() override;
  void OnDataChanged() override;
  void SetData(const Message& message, int index);
  // Leaves the index as it was, for filling the row anew in the same place.
  void SetData(const Message& message);
  void UpdateTime();
  void UpdateUvs();
  void SetUIAlpha(float alpha);
  void Clear();
  // It is 0 until the first SetData and includes the 20 that LayOut adds below the bubble.
  float Height() const { return height; }
  const std::string& MessageId() const { return messageID; }
  const std::string& PlayerId() const { return playerID; }
  int DataIndex() const { return dataIndex; }
  bool IsOpenSneerClder();

  void OnClick();
  void OnInfoClick();
  void OnUnionHelpClick();

 private:
  void Reset();
  void StopListening();
  void ShowSender();  // what all kinds have
  void ShowMember();  // who wrote into the alliance's channel
  void ShowStranger(const std::string& text);
  void ShowAvatar();
  void ShowLadder();
  void PlaceText(const std::string& text);
  void ShowContent();
  void ShowNotice();
  void ShowSystem(const std::string& text);
  void ShowAllianceSystem(const std::string& text);
  void ShowHelp();
  void ShowHornGift();
  void ShowHornIcon(const std::string& itemCode);
  // Release the former message with StopObserving first.
  void Observe(const Message& message);
  void StopObserving();
  void LayOut();
  void onSoldierClick(const std::shared_ptr<NewBaseEvent>& evt);
  void onRedpackClick(const std::shared_ptr<NewBaseEvent>& evt);

  // Made by the first ShowAvatar and used again for later messages.
  Ref<PlayerAvatar> avatar;
  float height = 0;
  Message msgData;
  // The number from the message, cast to ::ChatType where it is compared.
  int msgType = 0;
  std::string messageID, playerID, nickName;
  // The sender's guild, or the reader's own after ShowMember.
  std::string guildID, guildName;
  int guildFlag = 0;
  std::string job;
  int avatarID = -1, avatarFrameID = -1;
  std::string avatarTitle;
  // On the same clock as serverNow(), from which UpdateTime subtracts it.
  int timeStamp = -1;
  int upward = 0;
  int dataIndex = 0;
  std::vector<Ref<Widget>> allWidget;
  // Empty means not asked yet, which a plain bool could not tell from a no.
  std::optional<bool> openSneerClder;  // what the scripts have said
  bool isLoadSpecialIcon = false;
  // Null until the first help message looks for it by name.
  Ref<Node> mGoBtnUnionHelp;
  // Kept after StopObserving and replaced by the next Observe, so it can differ from msgData.
  Message mMsg;  // that it observes
  DESCRIBED(NewChatMessage)
};
