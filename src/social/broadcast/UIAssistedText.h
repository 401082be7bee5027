// A text that runs through the screen: notices of the game masters before those of players.
#pragma once

#include "engine/object/Component.h"
#include "social/broadcast/AUiPop.h"

class Label;

enum class MsgType : int { Gm = 0, Player = 1 };

struct MsgConfig {
  MsgType type = MsgType::Player;
  std::string message;
  int times = 0;  // still to run
  DESCRIBED(MsgConfig)
};

class UIAssistedText : public AUiPop {
 public:
  Ref<Label> txtMsg;
  Ref<Node> startPos;
  float speed = 2;  // UI units per frame

  static Ref<UIAssistedText> Instance();
  void onWake() override;
  void onFrame() override;
  void addGmText(const std::string& text, int times);
  void addPlayerText(const std::string& text, int times);

 private:
  using Queue = std::vector<std::shared_ptr<MsgConfig>>;
  void LoadNext();
  void add(Queue& queue, const MsgConfig& message);
  static std::shared_ptr<MsgConfig> TakeFrom(Queue& queue);

  Queue gmMessages, playerMessages;
  std::shared_ptr<MsgConfig> curMessage;
  float mMsgWidth = 0;
  Vec3 mTxtStartPos;
  DESCRIBED(UIAssistedText)
};

class UIMarqueeCreator : public Component {
 public:
  Ref<Node> rootUIMarquee;

  void onStart() override;
  DESCRIBED(UIMarqueeCreator)
};
