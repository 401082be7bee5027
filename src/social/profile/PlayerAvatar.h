// The portrait of a player in its frame.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Image;

// Serves both as a plain picture and as a clickable entry; the choice is only a flag here, and
// clearing it on the others is left to the owner.
class PlayerAvatar : public NewEventDispatcher {
 public:
  Ref<Image> Icon;
  Ref<Node> ClickBorder;

  static Ref<PlayerAvatar> NewInstance(Node* root, int avatarId = 0, int frameId = 0);
  void onWake() override;
  void ChangeAvatar(int id);
  void HideAvatar();
  void ChangeAvatarFrame(int id);
  void CopyFrameProperties(const std::string& frameName);
  void HideFrame();
  void EnableClick(bool isEnable);
  void SetUnLock(bool unlocked);  // a locked one is grey
  void SetChoosedBorder();
  void onClick();
  void initListFrame();
  int AvatarId() const { return avatarID; }
  int FrameId() const { return frameID; }
  bool IsChoosed() const { return isChoosed; }
  void IsChoosed(bool chosen) { isChoosed = chosen; }

 private:
  // The children of "Border", kept only when no frame template is used.
  std::vector<Ref<Node>> ListFrame;
  // Both stay -1 until the first change.
  int avatarID = -1, frameID = -1;
  bool isChoosed = false;
  // Locked from the start, so clicks are ignored until SetUnLock(true).
  bool isUnlock = false;
  DESCRIBED(PlayerAvatar)
};
