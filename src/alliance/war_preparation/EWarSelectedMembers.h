// The members who go to war, as a numbered list.
#pragma once

#include "engine/object/Component.h"

// Declares a window and the card that it repeats for each member. The window's card reference is
// the template from which the visible cards are copied. Each card keeps its own member and number,
// so it can redraw itself without the window.
class Grid;
class Image;
class Label;
class Node;
struct GuildMemberDetailData;

namespace EWar {

class EWarMemberCard : public Component {
 public:
  Ref<Label> txtOrder, txtNickname;
  Ref<Image> sprLadderBg, sprLadderLv;

  void InitData(const std::shared_ptr<GuildMemberDetailData>& dt, int order);
  void RefreshUI();

 private:
  std::shared_ptr<GuildMemberDetailData> mData;
  int mOrder = 0;
  DESCRIBED(EWarMemberCard)
};

class EWarSelectedMembers : public Component {
 public:
  Ref<EWarMemberCard> pfbMemberCard;
  Ref<Grid> gridMembers;

  static void Open(Node* root, const std::vector<std::shared_ptr<GuildMemberDetailData>>& members);
  void OnClosedClick();

  void onStart() override;

 private:
  void InitMembers(const std::vector<std::shared_ptr<GuildMemberDetailData>>& members);
  DESCRIBED(EWarSelectedMembers)
};

}  // namespace EWar
