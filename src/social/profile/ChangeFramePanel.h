// Takes another frame.
#pragma once

#include "api/player/SendGetAvatarListEvent.h"
#include "ui/events/NewEventDispatcher.h"

// A declaration is enough while the header only holds Ref handles to this type; code that uses its
// members needs the full definition.
class PlayerAvatarFrame;

namespace Conf {
// Taken by reference in this header, so its full definition isn't needed until fields are read.
struct PlayerAvatarFrameData;
}  // namespace Conf

class ChangeFramePanel : public NewEventDispatcher {
 public:
  using Owned = std::vector<SendGetFrameListEvent::AvatarFrameData>;

  static constexpr const char* cKey = "HasLockFrames";

  Ref<PlayerAvatarFrame> pfbTitle, pfbFrame;

  void onEnable() override;
  void SetFrame(const Owned& unlockLst);
  void SetFrame();
  // Const, so asking about a frame cannot change the panel's lists or its choice.
  bool IsShowlockedFrame(const Owned& unlockLst, const Conf::PlayerAvatarFrameData& dt) const;
  void UpdateFrameList(const Owned& listUnlockID);
  void createFrameList(bool isUnlcok);
  void onChooseFrameHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void OnClickClose();
  void Clear();
  int FrameId() const { return frameID; }

 private:
  void addRow(const Conf::PlayerAvatarFrameData& frame);

  std::vector<Ref<PlayerAvatarFrame>> listLockFrames, listUnlockFrames;
  float offset = 0;
  // Starts at -1, which FrameId() returns until a frame id is assigned.
  int frameID = -1;
  DESCRIBED(ChangeFramePanel)
};
