// A member in the list of an alliance.
#pragma once

#include "alliance/window/EmpireDetailCardUI.h"

struct GuildMemberDetailData;

class EmpireMemberCardUI : public EmpireDetailCardUI {
 public:
  Ref<Label> m_Job, m_Index;
  Ref<Image> m_MenuIcon;  // stands behind the name
  Ref<Label> m_TroopsDonate, m_StarsDonate;
  Ref<Image> m_Background, m_MyBackground;
  // Of members who have been away for days.
  Ref<Image> m_ActivityLevelIron;
  Ref<Label> m_offLineDays;
  Ref<Label> m_OriEmpirePoint;
  Ref<Image> sprLadderBg, sprLadderLv;

  using EmpireDetailCardUI::Init;
  // The first plain members are knights: each uses up one.
  void Init(EmpireAndRankUI* hub, const std::shared_ptr<GuildMemberDetailData>& data, int index,
            int& remainKnightCount);
  void OnClick();
  void OnDrag();

 private:
  std::shared_ptr<GuildMemberDetailData> mData;
  DESCRIBED(EmpireMemberCardUI)
};
