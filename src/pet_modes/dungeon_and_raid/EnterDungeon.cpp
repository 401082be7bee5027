/*
 * Takes the player into a stage in steps that wait for each other: the backend answers for the
 * challenge, stage and battle type go into the session, clouds close, and the battle is built. The
 * callback loaded runs first after the answer, and covered runs behind the clouds just before the
 * scene is built.
 */
#include "pet_modes/dungeon_and_raid/EnterDungeon.h"

#include "config/modes/ChallengeMapData.h"
#include "config/pets/PetDungeonConf.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetDungeonStageAssets.h"
#include "pets/collection/PetManager.h"
#include "pets/requests/PetGetSingleChallengeDataEvent.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace QelPet {

static void begin(const std::string& stageId) {
  const auto game = QuvGameManager::instance();
  const auto assets = PetDungeonStageAssets::Instance();
  const auto look = assets ? assets->GetConf(stageId) : nullptr;
  // Without a look for this stage the map index stays as it was.
  if (look) game->SetMapIndex(look->mapBgId);
  game->BuildToPetBattle();
}

void enterDungeon(Component* asker, const std::shared_ptr<Conf::PetDungeonConf>& stage,
                  const Action& loaded, const Action& covered) {
  const auto request = std::make_shared<PetSingleMapEvents>();
  request->SetData(stage->challenge_id);
  askBackend(asker, request, [=](const auto& answered) {
    loaded();
    stage->Data(answered->Data());
    SnsGameManager& session = *SnsGameManager::instance();
    session.nPetDungeonCfg = stage;
    session.battleType = SnsGameManager::BattleType::PetBattle;
    PetManager::Instance()->EnterDungeon();  // a raid may have been looked at since
    const auto clouds = CloudFadeUI::instance();
    // Set before FadeIn, so that the end of the animation finds it.
    clouds->animEndDelegate = {asker, [covered, id = stage->stage_id] {
                                 covered();
                                 begin(id);
                               }};
    clouds->FadeIn();
  });
}

}  // namespace QelPet
