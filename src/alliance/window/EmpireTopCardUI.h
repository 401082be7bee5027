// An alliance on the leaderboard.
#pragma once

#include "alliance/window/EmpireDetailCardUI.h"

struct GuildRankData;

class EmpireTopCardUI : public EmpireDetailCardUI {
 public:
  Ref<Label> m_Rank;
  // How it has moved: one of three.
  Ref<Image> m_RankRiseIcon;
  Ref<Label> m_RankRiseLabel;
  Ref<Image> m_RankFallIcon;
  Ref<Label> m_RankFallLabel;
  Ref<Image> m_RankKeepIcon;
  Ref<Label> m_Members;
  Ref<Image> m_Medal;
  // Init switches between these two, the second marking the player's own alliance.
  Ref<Image> m_Background, m_MyBackground;

  using EmpireDetailCardUI::Init;
  // The using-declaration above keeps the base's Init visible; this overload would otherwise hide
  // it, though it calls it.
  void Init(EmpireAndRankUI* hub, const std::shared_ptr<GuildRankData>& data);
  void OnClick();

 private:
  // Empty until Init; shared with the caller, not copied.
  std::shared_ptr<GuildRankData> mData;
  DESCRIBED(EmpireTopCardUI)
};
