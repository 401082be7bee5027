/*
 * Launches a ball from the skill's place in the direction the hero faces, and lets it strike the
 * targets it passes. The skill's numbers are copied into the ball at launch, so from then on the
 * ball needs only the hero. For Aurora a ProbTrigger on the same object makes the check for a
 * cast, and Init() gives it the probability, which must have been read from the config by then.
 */
#include "battle/magic/Aurora.h"

#include "battle/magic/SkillHits.h"
#include "battle/magic/TriggerBase.h"
#include "battle/units/Hero.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/QELUtility.h"
#include "game/map/MapManager.h"
#include "game/map/MapPos.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(BallSkill, QELSkill) {}

void BallSkill::Trigger() {
  // Set before the ball is made, because SkillBall::Init() copies it. The ball does not turn when
  // the hero does.
  mDir = mHero->forward();
  const Ref<SkillBall> original = Original();
  if (!original) return;
  Node* ball = Node::instantiate(&original->node(), node().position());
  Ref(ball->get<SkillBall>())->Init(mHero, *this);
}

DESCRIBE(SkillBall, Component) { PARTS(trail); }

void SkillBall::Init(Hero* hero, const BallSkill& skill) {
  mHero = hero;
  mAttackValue = skill.attackValue();
  mAttackRange = skill.attackRange();
  mSpeed = skill.speed();
  mDir = skill.dir();
}

void SkillBall::onStep() {
  if (mEnterBorder || !mHero) return;
  // Speed is per second: at speed 10 a step of 0.1 seconds moves the ball by 1.
  const Vec3 place = node().position() + mDir * (mSpeed * Clock::stepTime());
  node().position(place);
  const MapPos cell = QELUtility::WorldPosToMapPos(place, OT_Building);
  if (!MapRect{{0, 0}, MapManager::MAP_SIZE, MapManager::MAP_SIZE}.Contain(cell)) {
    // The flight ends with the first cell off the map, and nothing is struck from there.
    mEnterBorder = true;
    if (trail) trail->stop();
    return;
  }
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  for (const auto& target : scene->GetAreaAttackTargetList(mHero, place, mAttackRange)) {
    // The ball overlaps a target for several steps; insert() fails from the second time on, so the
    // target is hit just once.
    if (!target || !mAttackedList.insert(target->uID).second) continue;
    skill::hit(*mHero, *target, mAttackValue, type().name);
  }
}

void SkillBall::onLateFrame() {
  const bool over = mEnterBorder || !mHero;
  // The node stays until its trail has died away, else the trail would vanish at once.
  if (over && !(trail && trail->alive())) node().destroy();
}

DESCRIBE(AuroraBall, SkillBall) {}

DESCRIBE(Aurora, BallSkill) { PARTS(ballPrefab); }

void Aurora::Init(Hero* hero) {
  BallSkill::Init(hero);
  auto* trigger = get<ProbTrigger>();
  if (!trigger) return;
  trigger->probablility(probability());
  trigger->uID(hero->uID);
}

void Aurora::InitWithPredefinedData() { Read(*Conf::HeroSkillConfManager::Instance()->aurora); }

void Aurora::TriggerCheck() { Ref(get<ProbTrigger>())->TriggerCheck(); }
