/*
 * Fills one entry with a frame's texts and a sample of the frame, and reports clicks while it is
 * unlocked. A click marks the entry first and then sends the event, so listeners can read
 * IsChoosed and FrameId.
 */
#include "social/profile/PlayerAvatarFrame.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/events/PlayerAvatarEvent.h"

DESCRIBE(PlayerAvatarFrame, NewEventDispatcher) {
  PARTS(TxtName, TxtInfo, PlayerAvatarPanel, LockIcon, Height);
  HANDLERS(onClick);
}

void PlayerAvatarFrame::InitTitle(const std::string& title) { TxtName->text(title); }

void PlayerAvatarFrame::InitFrame(int id, const std::string& name, const std::string& info) {
  TxtName->text(Conf::LangMappingKeys::GetString(name));
  TxtInfo->text(Conf::LangMappingKeys::GetString(info));
  frameID = id;
  isChoosed = false;
  // Each call adds a new sample under PlayerAvatarPanel. The portrait is hidden afterwards,
  // because NewInstance has just shown it.
  if (const Ref<PlayerAvatar> sample = PlayerAvatar::NewInstance(PlayerAvatarPanel, 0, id)) {
    sample->HideAvatar();
  }
}

void PlayerAvatarFrame::SetUnlock(bool unlocked) {
  isUnlock = unlocked;
  LockIcon->active(!unlocked);
}

void PlayerAvatarFrame::onClick() {
  if (!isUnlock) return;
  isChoosed = true;
  DispatchEvent(std::make_shared<PlayerAvatarEvent>(PlayerAvatarEvent::Click));
}
