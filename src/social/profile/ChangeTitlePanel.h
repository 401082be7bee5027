// Takes another title.
#pragma once

#include "api/player/SendGetAvatarListEvent.h"
#include "ui/events/NewEventDispatcher.h"

class Label;
class PlayerAvatarTitle;

namespace Conf {
struct PlayerAvatarTitleData;
}

class ChangeTitlePanel : public NewEventDispatcher {
 public:
  using Owned = std::vector<SendGetTitleListEvent::AvatarTitleData>;

  Ref<Label> Title_Info, Msg_Title_Info, Title_Obtain, Msg_Title_Obtain, Msg_Expiration_Time;
  // The model for every row; it must have a parent node, which also receives the clones.
  Ref<PlayerAvatarTitle> pfbTitle;

  void onEnable() override;
  void SetTitle(const Owned& listUnlockID);
  // Rows made here are locked and get no server data, so no expiry date is shown for them.
  void SetTitle();
  void UpdateTitleList(const Owned& listUnlockID);
  void updateChoosedBorder();
  void onChooseTitleHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void OnClickClose();
  void Clear();
  // The id found by the last updateChoosedBorder(), or -1 if no row was flagged then.
  int ChoosedId() const { return choosedID; }

 private:
  Ref<PlayerAvatarTitle> addRow(const std::shared_ptr<Conf::PlayerAvatarTitleData>& title);
  void showRows();
  // Needs a row whose title data is set, as addRow() does.
  void describe(const PlayerAvatarTitle& line);

  std::vector<Ref<PlayerAvatarTitle>> listTitles;
  int choosedID = -1;
  DESCRIBED(ChangeTitlePanel)
};
