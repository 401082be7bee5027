// A place in the bracket of a championship: who holds it, whether he won, and the button for the
// battle that led there.
#pragma once

#include "engine/object/Component.h"

class Label;
class Node;
class PlayerAvatar;

namespace Championship {

struct PlayerPosition;

class UIChampionshipCard : public Component {
 public:
  int position = 0;
  std::string id;          // of the place, as the server names it
  std::string replay_uid;  // the place whose battle the button shows
  Ref<PlayerAvatar> avatar;
  Ref<Label> txtName;
  Ref<Node> btnDesc;
  std::vector<Ref<Node>> lines;  // the way of a winner

  const std::shared_ptr<PlayerPosition>& Data() const { return mData; }
  void RefreshView(const std::shared_ptr<PlayerPosition>& dt);
  void ClearView();
  void SetViewStatus(bool show);
  void SetWinView(bool show);
  void SetPlayerInfo();
  void SetDescStatus();
  void SetNobodyAvatar();

 private:
  std::shared_ptr<PlayerPosition> mData;
  DESCRIBED(UIChampionshipCard)
};

}  // namespace Championship
