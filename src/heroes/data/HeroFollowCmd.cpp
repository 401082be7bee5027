#include "heroes/data/HeroFollowCmd.h"

#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/units/HeroConfManager.h"
#include "engine/time/Routine.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/PlayerDataExtra.h"
#include "net/session/SnsGlobal.h"

static Routine joinLater(Ref<HighLimitSceneManger> battle, std::shared_ptr<HeroData> follower) {
  const auto row =
      Conf::HeroConfManager::Instance()->GetFollowRestrictionConf(QELObjectID(follower->objectID));
  co_await seconds(row ? static_cast<float>(row->battle_delay) / 100 : 1);
  const bool goesOn =
      battle && !battle->IsBattleEnd() && QELCamera::instance()->activeSceneManager() == battle;
  if (!goesOn) co_return;
  battle->OnCreate(std::static_pointer_cast<ObjectData>(follower));
  battle->RecordData(follower);
}

namespace QuvData {

DESCRIBE(HeroFollowCmd) {}

void HeroFollowCmd::Exe() {
  if (!mMaster || mMaster->IsFollow()) return;
  const PlayerData& player = *PlayerManager::instance()->Player;
  const auto relation = mMaster->GetFollowData(EmFollowKey::Master, mMaster->objectID);
  const auto follower = relation ? player.GetHeroData(relation->follow_hero_id) : nullptr;
  if (!follower || !follower->IsHealth()) return;
  follower->friend_ = mMaster->friend_;
  follower->leftTopPos = mMaster->leftTopPos;
  const Ref<SceneManager> scene = QELCamera::instance()->activeSceneManager();
  if (auto* const battle = dynamic_cast<HighLimitSceneManger*>(scene.get())) {
    SnsGlobal::instance()->run(joinLater(battle, follower));
  }
}

}  // namespace QuvData
