/*
 * Turns skill hits into messages: a hit names hero and target by uID and goes through the
 * MessageRouter, so nothing here changes the target itself. hitAround repeats this for the targets
 * that the active scene finds around a place.
 */
#include "battle/magic/SkillHits.h"

#include "battle/units/Hero.h"
#include "engine/object/Node.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/RAtkSk.h"

namespace skill {

void hit(const Hero& hero, const QELObject& target, int damage, const std::string& source) {
  MessageRouter::instance()->SendAttackMessage({.damage = damage,
                                                .receiver = target.uID,
                                                .sender = hero.uID,
                                                .kind = QelPet::RAtkSk::Skill,
                                                .source = source});
}

bool hitAround(Hero& hero, Vec3 place, float radius, int damage, const std::string& source) {
  const auto targets = QELCamera::ActiveScene()->GetAreaAttackTargetList(&hero, place, radius);
  for (const Ref<QELObject>& target : targets) {
    // Entries can be null and are passed over.
    if (target) hit(hero, *target, damage, source);
  }
  return !targets.empty();
}

bool hasLivingTarget(const Hero& hero) {
  // Null is checked first, since the state is read through the target.
  return hero.target() && hero.target()->State() != STATE_Destroy;
}

}  // namespace skill
