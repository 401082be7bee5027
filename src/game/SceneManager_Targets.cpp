/*
 * Holds the SceneManager methods concerned with targets, with overloads for towers, castles, rally
 * points and armies. The one that asks is passed as a raw pointer, and the answer is a single Ref
 * or an Objects list. The ByDict methods take the ObjectDict as const instead, so the caller picks
 * the dictionary and it can't be altered through that reference.
 */
#include "game/SceneManager.h"

bool SceneManager::IsTargetCanBeAttack(QELObject* /*object*/) { NOT_BUILT(); }

// The overload is picked from the pointer's declared type when compiled, so a bare nullptr would
// be ambiguous.
Ref<QELObject> SceneManager::GetTarget(Defence* /*tower*/) { NOT_BUILT(); }

// The return type stands before the class scope opens, so the nested name Objects needs its
// SceneManager:: prefix.
SceneManager::Objects SceneManager::GetTargets(Defence* /*tower*/, int /*count*/) { NOT_BUILT(); }

int SceneManager::Compare(const Ref<QELObject>& /*a*/, const Ref<QELObject>& /*b*/) const {
  NOT_BUILT();
}

Ref<QELObject> SceneManager::GetTarget(EmpireCastle* /*castle*/) { NOT_BUILT(); }

Ref<QELObject> SceneManager::GetTarget(ZVTools::DungeonCastle* /*castle*/) { NOT_BUILT(); }

Ref<QELObject> SceneManager::GetTarget(RallyPoint* /*rally*/, Hero* /*hero*/) { NOT_BUILT(); }

SceneManager::Objects SceneManager::GetTargets(RallyPoint* /*rally*/, Hero* /*hero*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetPotentialTargetList(Army* /*army*/) { NOT_BUILT(); }

// The result travels through list, passed by non-const reference, so calls with several
// dictionaries can share one list.
void SceneManager::GetPotentialTargetHelper(const ObjectDict& /*dict*/, Objects& /*list*/,
                                            Army* /*army*/) {
  NOT_BUILT();
}

void SceneManager::GetCustomFavoriteTypes(AttackComponent* /*attack*/, Objects& /*list*/,
                                          bool /*isFriend*/) {
  NOT_BUILT();
}

int SceneManager::SortTargetCompare(const Ref<QELObject>& /*a*/,
                                    const Ref<QELObject>& /*b*/) const {
  NOT_BUILT();
}

void SceneManager::TellFlamenReseek(Army* /*army*/) { NOT_BUILT(); }

void SceneManager::TellArmyToAttackEnemy(Vec3 /*position*/) { NOT_BUILT(); }

SceneManager::Objects SceneManager::GetAreaAttackTargetList(QELObject* /*owner*/, Vec3 /*position*/,
                                                            float /*range*/) {
  NOT_BUILT();
}

// Without an owner the call carries only a position and a range, so it can't say whose attack it
// is.
SceneManager::Objects SceneManager::GetAreaAttackTargetList(Vec3 /*position*/, float /*range*/) {
  NOT_BUILT();
}

// The position is passed apart from the tower, so the area need not be centred on it.
SceneManager::Objects SceneManager::GetAreaTargetsV2(QELObject* /*tower*/, Vec3 /*position*/,
                                                     float /*range*/, ArmyType /*armyType*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetAreaTargetsByDict(const ObjectDict& /*dict*/,
                                                         Vec3 /*position*/, float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetFriendTargets(Army* /*owner*/, Vec3 /*position*/,
                                                     float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetPetsByDict(const ObjectDict& /*dict*/, Vec3 /*position*/,
                                                  float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetAttackPets(Army* /*owner*/, Vec3 /*position*/,
                                                  float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetFriendPets(Army* /*owner*/, Vec3 /*position*/,
                                                  float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetArmysByDict(const ObjectDict& /*dict*/, Vec3 /*position*/,
                                                   float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetFriendArmys(Army* /*owner*/, Vec3 /*position*/,
                                                   float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetTargetPetsInBossMode(QelPet::UIQelPet* /*pet*/) {
  NOT_BUILT();
}
