/*
 * Adds achievements and a boost effect to the two resource collectors. Both classes let
 * ResourceCollector do its part first and differ only in the numbers that they hand to
 * countUpgrade.
 */
#include "base/resources/GoldMine.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"

namespace {

struct Progress {
  int count;                                // achievement: how many there are
  std::vector<int> levels, requiredLevels;  // recommended ones: how many of such a level
  std::vector<int> first;                   // recommended ones: one more has been built
};

void countUpgrade(const ResourceCollector& collector, const Progress& progress) {
  const Ref<BuildSceneManager> scene = collector.BuildMgr();
  if (!scene) return;
  // Sets the present number of such buildings instead of adding one, so upgrading an existing
  // building does not raise it.
  home::setAchievement(progress.count, scene->GetBuildingCount(collector.objectID));
  PlayerManager& players = *PlayerManager::instance();
  players.UpdateRecAchievements(progress.levels, progress.requiredLevels, collector.objectID);
  // The level is read after the base class has completed the work; 1 then means a new building.
  if (collector.level() == 1) players.UpdateRecAchievements(progress.first, false);
}

}  // namespace

DESCRIBE(GoldMine, ResourceCollector) { PARTS(accParticle); }

void GoldMine::CompleteUpgrade() {
  // The base call alone would not be enough of a guard, since countUpgrade must be skipped too.
  if (State() != STATE_Upgrade) return;
  ResourceCollector::CompleteUpgrade();
  countUpgrade(*this,
               {Achievement::GoldMines, {11, 27, 31, 37, 47, 60}, {3, 1, 5, 1, 1, 1}, {1, 6}});
}

void GoldMine::SetAccState(bool on) {
  ResourceCollector::SetAccState(on);
  // The particles are optional; production is refreshed with or without them.
  if (accParticle) PlayAccParticle(accParticle, on);
  RefreshProduction();
}

void GoldMine::onFrame() {
  ResourceCollector::onFrame();
  UpdateAccStatus();
}

DESCRIBE(Farm, ResourceCollector) { PARTS(accParticle); }

void Farm::CompleteUpgrade() {
  // Checked before the base call, which may change the state.
  if (State() != STATE_Upgrade) return;
  ResourceCollector::CompleteUpgrade();
  countUpgrade(*this, {Achievement::Farms, {13, 29, 33, 39, 51, 62}, {3, 1, 5, 1, 1, 1}, {3, 8}});
}

void Farm::SetAccState(bool on) {
  ResourceCollector::SetAccState(on);
  if (accParticle) PlayAccParticle(accParticle, on);
  // Comes after the base class has taken over the new boost state.
  RefreshProduction();
}

void Farm::onFrame() {
  ResourceCollector::onFrame();
  UpdateAccStatus();
}
