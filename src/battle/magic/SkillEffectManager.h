#pragma once

struct SkillEffectManager {
  DESCRIBED(SkillEffectManager)
};
