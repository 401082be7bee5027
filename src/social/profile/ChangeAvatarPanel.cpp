/*
 * Fills a grid with portrait tiles and keeps track of the chosen one. Either SetAvatar clears the
 * old tiles and builds new ones, after which updateChoosedBorder turns the mark on a tile into
 * choosedID and refreshes the borders. A click on a tile runs the same step, and closing sends an
 * event before the tiles are cleared.
 */
#include "social/profile/ChangeAvatarPanel.h"

#include "config/shop/CnfPlayerAvatarManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/events/PlayerAvatarEvent.h"

using Conf::LangMappingKeys;

DESCRIBE(ChangeAvatarPanel, NewEventDispatcher) {
  PARTS(AvatarGird, DraggablePanel);
  HANDLERS(OnClickClose);
}

void ChangeAvatarPanel::onEnable() {
  if (Label* const heading = node().find<Label>("BackgroundArea/lab_title")) {
    heading->text(LangMappingKeys::GetString("PA_CHANGE_PLAYER_AVATAR"));
  }
}

void ChangeAvatarPanel::addTile(int id, bool unlocked) {
  const Ref<PlayerAvatar> tile = PlayerAvatar::NewInstance(&AvatarGird->node(), id, 0);
  if (!tile) return;
  tile->EnableClick(true);
  tile->SetUnLock(unlocked);
  tile->HideFrame();
  // A drag that begins on a tile is passed on, so the list can still be scrolled there.
  tile->add<DragForwarder>()->target = DraggablePanel;
  tile->AddEventListener(PlayerAvatarEvent::Click,
                         {this, &ChangeAvatarPanel::onChooseAvatarHandler});
  // Marks the portrait in use now, for updateChoosedBorder to pick up once the tiles are built.
  tile->IsChoosed(id == player().avatar);
  listAvatars.push_back(tile);
}

void ChangeAvatarPanel::SetAvatar(const Owned& listUnlockID) {
  Clear();
  for (const auto& row : Conf::CnfPlayerAvatarManager::Instance()->GetCnfAvatars()) {
    // Tiles follow the order of the configuration, not that of listUnlockID; an owned id without a
    // row gets no tile.
    for (const auto& owned : listUnlockID) {
      if (owned.id == row->id) addTile(row->id, true);
    }
  }
  AvatarGird->layout();
  updateChoosedBorder();
}

void ChangeAvatarPanel::SetAvatar() {
  Clear();
  for (const auto& row : Conf::CnfPlayerAvatarManager::Instance()->GetCnfAvatars()) {
    // The tiles begin locked; SetUnLockAvatar can open the owned ones later.
    addTile(row->id, false);
  }
  AvatarGird->layout();
  updateChoosedBorder();
}

void ChangeAvatarPanel::SetUnLockAvatar(const Owned& listUnlockID) {
  for (const auto& owned : listUnlockID) {
    const auto tile = std::ranges::find_if(
        listAvatars, [&](const auto& one) { return one->AvatarId() == owned.id; });
    if (tile != listAvatars.end()) (*tile)->SetUnLock(true);
  }
}

void ChangeAvatarPanel::updateChoosedBorder() {
  choosedID = -1;
  for (const Ref<PlayerAvatar>& tile : listAvatars) {
    if (tile->IsChoosed()) choosedID = tile->AvatarId();
    tile->SetChoosedBorder();
    // The mark is used up here, so that an old choice does not count again at the next click; with
    // no mark, choosedID stays -1.
    tile->IsChoosed(false);
  }
}

void ChangeAvatarPanel::onChooseAvatarHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  updateChoosedBorder();
}

void ChangeAvatarPanel::OnClickClose() {
  DispatchEvent(std::make_shared<PlayerAvatarEvent>(PlayerAvatarEvent::ChangeAvatar));
  Clear();
  node().active(false);
}

void ChangeAvatarPanel::Clear() {
  for (const Ref<PlayerAvatar>& tile : std::exchange(listAvatars, {})) {
    tile->RemoveEventListeners();
    tile->node().destroy();
  }
}
