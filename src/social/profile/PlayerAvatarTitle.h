// A title in the list of titles.
#pragma once

#include "api/player/SendGetAvatarListEvent.h"
#include "ui/events/NewEventDispatcher.h"

class Image;
class Label;

namespace Conf {
struct PlayerAvatarTitleData;
}  // namespace Conf

// Keeps both records so that the owner can read them back from the entry that was clicked.
class PlayerAvatarTitle : public NewEventDispatcher {
 public:
  using ServerTitle = std::shared_ptr<SendGetTitleListEvent::AvatarTitleData>;

  Ref<Label> TxtName;
  Ref<Image> BG;
  Ref<Node> ChoosedBG;

  void SetInfo(const std::shared_ptr<Conf::PlayerAvatarTitleData>& data);
  void SetServerInfo(const ServerTitle& data);
  void SetUnLock(bool unlocked);
  // Only draws the flag, so it has to be called again after each change of IsChoosed.
  void SetChoosedBorder();
  void onClick();
  const std::shared_ptr<Conf::PlayerAvatarTitleData>& TitleData() const { return titleData; }
  const ServerTitle& ServerData() const { return serverData; }
  bool IsChoosed() const { return isChoosed; }
  void IsChoosed(bool chosen) { isChoosed = chosen; }

 private:
  // Null until SetInfo, which itself needs a row that is not null.
  std::shared_ptr<Conf::PlayerAvatarTitleData> titleData;
  ServerTitle serverData;
  // Locked at first; onClick does nothing until SetUnLock(true).
  bool isChoosed = false, isUnlock = false;
  DESCRIBED(PlayerAvatarTitle)
};
