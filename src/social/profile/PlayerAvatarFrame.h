// A frame in the list of frames.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Label;

// InitTitle takes finished text, while InitFrame takes text keys and translates them itself.
class PlayerAvatarFrame : public NewEventDispatcher {
 public:
  Ref<Label> TxtName, TxtInfo;
  Ref<Node> PlayerAvatarPanel;
  Ref<Node> LockIcon;
  int Height = 0;

  void InitTitle(const std::string& title);
  void InitFrame(int id, const std::string& name, const std::string& info);
  void SetUnlock(bool unlocked);
  void onClick();
  int FrameId() const { return frameID; }
  bool IsChoosed() const { return isChoosed; }
  // Changes the flag without an event, unlike onClick.
  void IsChoosed(bool chosen) { isChoosed = chosen; }

 private:
  int frameID = 0;
  // Locked until SetUnlock(true), so an entry ignores clicks at first.
  bool isUnlock = false, isChoosed = false;
  DESCRIBED(PlayerAvatarFrame)
};
