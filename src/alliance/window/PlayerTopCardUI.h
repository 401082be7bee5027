// A player on a leaderboard.
#pragma once

#include "alliance/window/EmpireDetailCardUI.h"

struct PlayerRankData;
namespace Pvp {
class UIOperation;
}

class PlayerTopCardUI : public EmpireDetailCardUI {
 public:
  Ref<Label> m_Rank;
  // How the player has moved: one of three.
  Ref<Image> m_RankRiseIcon;
  Ref<Label> m_RankRiseLabel;
  Ref<Image> m_RankFallIcon;
  Ref<Label> m_RankFallLabel;
  Ref<Image> m_RankKeepIcon;
  Ref<Image> m_MenuIcon;  // stands behind the names
  Ref<Label> m_EmpireName;
  Ref<Image> m_Medal;
  Ref<Image> m_CaesaresIcon, m_ExploiteIcon;
  Ref<Image> m_Background, m_MyBackground;
  Ref<Pvp::UIOperation> pvpUI;
  Ref<Image> sprLadderBg, sprLadderLv;

  using EmpireDetailCardUI::Init;
  void Init(EmpireAndRankUI* hub, const std::shared_ptr<PlayerRankData>& data);
  void InitPlayerAvatar();  // later than the rest: portraits take time
  void OnClick();
  void OnDrag();

 private:
  std::shared_ptr<PlayerRankData> mData;
  DESCRIBED(PlayerTopCardUI)
};
