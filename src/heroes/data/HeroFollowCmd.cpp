/*
 * Brings a hero's follower into the running battle shortly after the hero itself. Exe finds a
 * healthy follower, gives it the master's side and position, and starts joinLater on the battle.
 */
#include "heroes/data/HeroFollowCmd.h"

#include "battle_session/scenes/BattleSceneManager.h"
#include "config/units/HeroConfManager.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/PlayerDataExtra.h"

static Routine joinLater(Ref<BattleSceneManager> battle, std::shared_ptr<HeroData> follower) {
  const auto row =
      Conf::HeroConfManager::Instance()->GetFollowRestrictionConf(QELObjectID(follower->objectID));
  // battle_delay is in hundredths of a second: 150 waits 1.5 seconds. Without a row it is one
  // second.
  co_await seconds(row ? static_cast<float>(row->battle_delay) / 100 : 1);
  // The battle can end or give way to another scene during the wait, so this is checked only
  // afterwards.
  const bool goesOn = battle && !battle->IsBattleEnd() && QELCamera::ActiveScene() == battle;
  if (!goesOn) co_return;
  battle->Join(follower);
}

namespace QuvData {

DESCRIBE(HeroFollowCmd) {}

void HeroFollowCmd::Exe() {
  // A hero that follows another brings nobody, so followers do not form chains.
  if (!mMaster || mMaster->IsFollow()) return;
  const PlayerData& player = ::player();
  const auto relation = mMaster->GetFollowData(EmFollowKey::Master, mMaster->objectID);
  const auto follower = relation ? player.GetHeroData(relation->follow_hero_id) : nullptr;
  if (!follower || !follower->IsHealth()) return;
  follower->friend_ = mMaster->friend_;
  follower->leftTopPos = mMaster->leftTopPos;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (auto* const battle = dynamic_cast<BattleSceneManager*>(scene.get())) {
    battle->run(joinLater(battle, follower));
  }
}

}  // namespace QuvData
