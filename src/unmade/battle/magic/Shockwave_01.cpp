/*
 * Fills a ball skill from its own configuration, shockwave_01, and hands its probability to the
 * trigger check as a whole number.
 */
#include "unmade/battle/magic/Shockwave_01.h"

#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"

DESCRIBE(ShockwaveBall, SkillBall) {}

DESCRIBE(Shockwave_01, BallSkill) { PARTS(ballPrefab); }

void Shockwave_01::InitWithPredefinedData() {
  Read(*Conf::HeroSkillConfManager::Instance()->shockwave_01);
}

void Shockwave_01::TriggerCheck() { RunTriggerCheck(num::toInt(probability())); }
