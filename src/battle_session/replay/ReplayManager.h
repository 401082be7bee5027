#pragma once

struct ReplayManager {
  struct ReplayModeCmd {
    virtual ~ReplayModeCmd() = default;
    DESCRIBED(ReplayModeCmd)
  };
  struct HeroSkillCmd : ReplayManager::ReplayModeCmd {
    DESCRIBED(HeroSkillCmd)
  };
  struct PetMoveToPosCmd : ReplayManager::ReplayModeCmd {
    DESCRIBED(PetMoveToPosCmd)
  };
  DESCRIBED(ReplayManager)
};
