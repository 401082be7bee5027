// An alliance that the player may join, or has searched for.
#pragma once

#include "alliance/window/EmpireDetailCardUI.h"

struct GuildJoinData;

class EmpireJoinCardUI : public EmpireDetailCardUI {
 public:
  Ref<Label> m_Requirement, m_Members;

  using EmpireDetailCardUI::Init;
  void Init(EmpireAndRankUI* hub, const std::shared_ptr<GuildJoinData>& data);
  void OnClick();

 private:
  std::shared_ptr<GuildJoinData> mData;
  DESCRIBED(EmpireJoinCardUI)
};
