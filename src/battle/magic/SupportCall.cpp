/*
 * Calls one weighted group of troops for a hero, at most once after each Init.
 * InitWithPredefinedData copies the groups of the skill's level into mCallData, and CallRandomArmy
 * hands them to Summon with the current position and side. Attackers get there from Init, others
 * when somebody calls CallRandomArmy.
 */
#include "battle/magic/SupportCall.h"

#include "battle/units/Hero.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(SupportCall, QELSkill) {}

// The attacker's hero calls as it comes, a defender when it is attacked.
void SupportCall::Init(Hero* hero) {
  QELSkill::Init(hero);
  friend_ = hero->friend_();
  hasCalled = false;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  // Leaving here keeps hasCalled false, so a later CallRandomArmy still works.
  if (!friend_ || dynamic_cast<const LowLimitSceneManager*>(scene.get())) return;
  hero->useSkill(true);
  CallRandomArmy();
}

void SupportCall::InitWithPredefinedData() {
  const auto& row = *Conf::HeroSkillConfManager::Instance()->supportCall;
  mInterval = row.upgradeData.level(SkillLevel())->intervalTime;
  const auto groups = Conf::HeroSkillConfManager::Instance()->GetSkillValConf(
      num::clamp(SkillLevel(), 0, row.upgradeData.highest()), type);
  // Cleared first, so that loading again without a matching row cannot leave the previous level's
  // groups behind.
  mCallData.clear();
  if (groups) mCallData = groups->upgradeData;
}

void SupportCall::CallRandomArmy() {
  if (!std::exchange(hasCalled, true)) Summon(mCallData, node().position(), friend_);
}

void SupportCall::Summon(const std::vector<std::shared_ptr<Conf::SkillValUpgradeConf>>& groups,
                         Vec3 place, bool friendly) {
  int total = 0;
  for (const auto& group : groups) total += group->probability;
  const int drawn = total * RandomManager::instance()->Get(0).Rand() / 100;
  int sum = 0;
  for (const auto& group : groups) {
    sum += group->probability;
    // Takes the first group whose running sum reaches the draw. Weights 20, 30 and 50 give sums of
    // 20, 50 and 100, so a draw of 45 takes the second.
    if (sum < drawn) continue;
    QELCamera::ActiveScene()->OnSupportCall(group->objectID, group->army_level, group->count, place,
                                            friendly);
    return;
  }
}
