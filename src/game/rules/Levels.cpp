/*
 * Splits experience into a full level and the part of the next one that is reached.
 */
#include "game/rules/Levels.h"

namespace rules {

int levelOf(int experience, float& ratio) {
  // The two pieces nearly meet: the line gives 21 at 2000, the curve about 21.03 at 2001. Changing
  // one alone makes levels jump there.
  const float level =
      experience <= 2000 ? experience / 100.0f + 1 : std::sqrt(experience / 3.0f) - 4.8f;
  const int reached = num::toInt(level);
  ratio = level - reached;
  return reached;
}

int levelOf(int experience) {
  float ratio = 0;
  return levelOf(experience, ratio);
}

}  // namespace rules
