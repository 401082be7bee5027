// Takes another portrait.
#pragma once

#include "api/player/SendGetAvatarListEvent.h"
#include "ui/events/NewEventDispatcher.h"

class Grid;
class PlayerAvatar;
class ScrollPanel;
struct AvatarData;

class ChangeAvatarPanel : public NewEventDispatcher {
 public:
  using Owned = std::vector<SendGetAvatarListEvent::AvatarData>;

  Ref<Grid> AvatarGird;
  Ref<ScrollPanel> DraggablePanel;

  void onEnable() override;
  // Builds unlocked tiles for the owned portraits alone.
  void SetAvatar(const Owned& listUnlockID);
  // Builds locked tiles from the configured portraits.
  void SetAvatar();
  // Ids that have no tile are passed over.
  void SetUnLockAvatar(const Owned& listUnlockID);
  void updateChoosedBorder();
  void onChooseAvatarHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void OnClickClose();
  void Clear();
  // Still holds the last choice after Clear; -1 means no tile was marked.
  int ChoosedId() const { return choosedID; }

 private:
  void addTile(int id, bool unlocked);

  std::vector<Ref<PlayerAvatar>> listAvatars;
  int choosedID = -1;
  DESCRIBED(ChangeAvatarPanel)
};
