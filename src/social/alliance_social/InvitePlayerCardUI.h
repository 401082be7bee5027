// A player without an alliance who may be invited.
#pragma once

#include "alliance/window/EmpireDetailCardUI.h"

class EmpireAndRankUI;

struct InvitePlayerData {
  std::string UID, NickName;
  int ReputationPoint = 0;
  int Exp = 0;
  DESCRIBED(InvitePlayerData)
};

// The using line keeps the inherited Init callable, which the overload here would otherwise hide.
class InvitePlayerCardUI : public EmpireDetailCardUI {
 public:
  Ref<Node> m_MenuIcon;

  using EmpireDetailCardUI::Init;
  void Init(EmpireAndRankUI* window, const std::shared_ptr<InvitePlayerData>& player);
  void OnClick();
  void OnDrag(Vec2 delta);

 private:
  // Handed to the window on a click; empty until Init has run with a player.
  std::shared_ptr<InvitePlayerData> mData;
  DESCRIBED(InvitePlayerCardUI)
};
