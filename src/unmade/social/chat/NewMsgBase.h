// NewChatMessage does this now.
// Lines of the chat for the older commands: who and when here, the text in each class below.
#pragma once

#include "engine/object/Component.h"

// Forward declarations keep the widget and protocol headers out of files that include this one.
class Image;
class Label;
class UILabelEx;
class Widget;
struct ZVMessage;

namespace protocol::s2c {
struct Scmd11150;
struct Scmd11151;
struct Scmd31005;
struct Scmd31007;
}  // namespace protocol::s2c

// Holds what the lines share: sender, time, height and fading. The derived classes add their text
// and call the protected methods to settle the height.
class NewMsgBase : public Component {
 public:
  Ref<Label> lblPlayerName, lblEmpireName, lblTime;
  Ref<UILabelEx> lblJob;
  Ref<Image> empireIcon, sptBar;
  Ref<Node> AvatarPanel;

  void onStart() override;
  void onFrame() override;
  virtual void OnClick();
  void setPlayerInfo(const std::string& id, const std::string& name, int job);
  void SetEmpireInfo();
  void UpdateTime();
  void FadeIn();
  void FadeOut();
  void DestoryMessage();
  void SetUIAlpha(float alpha);
  void SetLadderIcons(Image* background, Image* levelIcon, int ladderLevel);

 protected:
  // Call one of FitText or TakeHeight for a line; both end with PlaceBar, which reads height.
  void FitText(const Label& label);
  void TakeHeight();  // that of its touch area
  void PlaceBar();

  // Held as the base type, so each derived class can store its own kind of record; null after
  // DestoryMessage.
  std::shared_ptr<ZVMessage> WData;
  float height = 0;
  std::string MessageID, PlayerID, Name;
  int Job = 0;
  // Compared with serverNow by UpdateTime, so both must count in the same unit.
  int TimeStamp = 0;
  // Filled in onStart; until then SetUIAlpha has nothing to change.
  std::vector<Ref<Widget>> allWidget;
  // Starts at 0, so a line is invisible until it fades in.
  float currentAlpha = 0;
  // At most one is true; onFrame clears it when the alpha reaches its end.
  bool needFadeIn = false, needFadeOut = false;
  DESCRIBED(NewMsgBase)
};

class NewMsgchat : public NewMsgBase {
 public:
  Ref<Label> lblMessage;

  void SetChatMessage(const std::shared_ptr<protocol::s2c::Scmd11150>& record);
  DESCRIBED(NewMsgchat)
};

// Who joined, left or rose.
class NewMsgNotify : public NewMsgBase {
 public:
  Ref<Label> lblMessage;

  void SetNotifyMessage(const std::shared_ptr<protocol::s2c::Scmd11151>& record);
  DESCRIBED(NewMsgNotify)
};

class NewSystemMsgChat : public NewMsgBase {
 public:
  Ref<Label> lblMessage;
  Ref<Image> ladderBg, ladderLv;

  // Empty, so a click on a system line has no effect even if the base class gains one.
  void OnClick() override {}
  void SetChatMessage(const std::shared_ptr<protocol::s2c::Scmd31005>& record);
  void SetChatMessage(const std::shared_ptr<protocol::s2c::Scmd31007>& record);

 private:
  // The common end of both setters, which deal with the icon first.
  void Show(const std::string& text);
  DESCRIBED(NewSystemMsgChat)
};
