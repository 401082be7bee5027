// The field on which the pets of two sides stand against each other: what the boss of the dungeon,
// battles between players and their replays have in common.
#pragma once

#include "pet_modes/battle/PetDungeonScenemanager.h"

class Routine;

namespace QelPet::PetArena {

using Places = std::shared_ptr<PetDungeonScenemanager_EmbattleConf>;
using Pets = std::vector<std::shared_ptr<PetData>>;

// Tells in any case: none when the backend has no places. Then the built-in ones are taken.
void askPlaces(const std::string& challengeId, const Delegate<void(const Places&)>& done);
int cellOf(const Places& places, const PetData& pet, bool friendly);

void behindClouds(const Action& action);  // at once where they are closing already
// Clears the view for the field. The ground is made unless there is one.
void open(HighLimitSceneManger& scene, float zoom, Ref<Node>& ground, const std::string& name);
void leave(Ref<Node>& ground);

// A pet that is on the field already only goes to its place, unless all come anew.
void place(HighLimitSceneManger& scene, const Pets& pets, bool friendly, const Places& places,
           bool anew = false);
Ref<UIQelPet> create(SceneManager& scene, const std::shared_ptr<PetData>& pet, bool friendly,
                     int cell);
void strengthen(UIQelPet& unit);  // whole again, and as large as bosses are
void refreshTargets(SceneManager& scene);
// The next pet on standby takes the place of a dead one. None when there is none, or when the dead
// one was no pet.
Ref<UIQelPet> replace(HighLimitSceneManger& scene, const Army* dead, const Places& places,
                      bool walkingOnesToo);

std::string clock(int left);  // the seconds of the battle that are left, and 0 at its end
bool isGone(const PetData& pet);
bool allGone(const Pets& pets, bool orDecoys);
Routine stopAll(Ref<SceneManager> scene);  // after the next step all units rest
void cheer(HighLimitSceneManger& scene);   // the player's pets, after a victory

}  // namespace QelPet::PetArena
