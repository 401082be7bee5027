// Lines of the first alliance chat.
#pragma once

#include "engine/object/Component.h"

class Button;
class Image;
class Label;
class Slider;
class UILabelEx;
class Widget;

// Base of the chat lines: the fade state lives here, and subclasses settle the height, through Fit
// or as a constant.
class MsgBase : public Component {
 public:
  Ref<Label> lblName, lblTime, lblLv;
  Ref<UILabelEx> lblJob;
  Ref<Image> sptBar;
  // Measured downward from the node, as a positive number.
  float height = 0;
  std::string MessageID, PlayerID, Name;
  int Job = 0;
  // Compared with serverNow() to tell the age of the line.
  int TimeStamp = 0;

  void onStart() override;
  void onFrame() override;
  void SetJob(int job);
  void UpdateTime();
  void OnClick();

 protected:
  void SetSender(const std::string& id, const std::string& name, const std::string& message,
                 int sendTime, int exp);
  void Fit(const Label& text);
  void Fade(bool in);
  void SetAlpha();

  std::vector<Ref<Widget>> allWidget;
  // Starts at 0, so onStart hides the line until a fade in has run.
  float currentAlpha = 0;
  // Fade sets one and clears the other; with both false, onFrame does nothing.
  bool needFadeIn = false, needFadeOut = false;
  DESCRIBED(MsgBase)
};

class MsgChat : public MsgBase {
 public:
  Ref<Label> lblMessage;

  void SetChatMessage(const std::string& text, const std::string& playerId, const std::string& name,
                      const std::string& messageId, int sendTime, int exp);
  DESCRIBED(MsgChat)
};

class MsgNotify : public MsgBase {
 public:
  Ref<Label> lblMessage;

  void SetNotifyMessage(int opType, const std::string& targetId, const std::string& targetName,
                        const std::string& messageId, int sendTime, const std::string& opName,
                        int exp);
  DESCRIBED(MsgNotify)
};

// A request for troops with a progress bar, which leaves the chat by fading out once current
// reaches max.
class MsgSendSoldier : public MsgBase {
 public:
  Ref<Slider> barStorage;
  Ref<Button> btnDonate;
  Ref<Label> lblThanks;

  void SetSoldierRequest(const std::string& playerId, const std::string& name, int current, int max,
                         const std::string& messageId, int sendTime, int exp);
  void UpdateSoldierRequest(int current, int max);
  void UpdateSoldierCloseStatus();
  void OnClickSendSoldier();

 private:
  int localSendNum = 0, leftStorage = 0;
  DESCRIBED(MsgSendSoldier)
};
