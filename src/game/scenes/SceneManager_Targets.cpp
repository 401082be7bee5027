// Who can hit whom. All walks follow the order of the dictionaries and all distances are squared
// and on the ground, so that every machine finds the same targets.
#include "base/buildings/EmpireCastle.h"
#include "battle/defences/Defence.h"
#include "battle/defences/DungeonCastle.h"
#include "battle/hero_posts/RallyPoint.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"

namespace {

using Objects = SceneManager::Objects;

bool isHealer(const QELObject* object) { return object && object->objectID == AID_Flamen; }

float distance(const QELObject& a, const QELObject& b) {
  return QELUtility::Distance(a.node().position(), b.node().position());
}

bool within(const QELObject& object, Vec3 place, float range) {
  return QELUtility::InAttackRange(object.node().position(), place, range);
}

// A building counts as in range once one of its corners is; its centre is not tested.
bool cornerWithin(const QELBuilding& building, Vec3 place, float range) {
  return std::ranges::any_of(building.corners(), [&](Vec3 corner) {
    return QELUtility::InAttackRange(corner, place, range);
  });
}

// What is no unit stands on the ground, and everybody reaches it.
bool reaches(const AttackComponent* attack, const QELObject& object) {
  const auto* unit = fastCast<const QELAvatar>(&object);
  // A null attack means no limit, which the spells in GetAreaAttackTargetList rely on.
  return !attack || !unit || attack->CanReach(unit->armyType());
}

bool hidden(const QELObject& unit) {
  // A unit without buff data is visible.
  const auto buffs = unit.BufData();
  return buffs && buffs->IsStealth();
}

// Nobody who is dead can be attacked, and most of those who have fought are.
template <class T, class Fits>
Objects collect(const SceneManager::ObjectDict& dict, const Fits& fits) {
  // The result keeps the order of the dictionary, and the callers that take the first entry or
  // sort stably depend on that. The fits test runs last, so it may count on a living, attackable
  // object of type T.
  Objects found;
  dict.each([&](const Ref<QELObject>& object) {
    if (!object || !object->IsAlive()) return;
    T* const one = fastCast<T>(object.get());
    if (one && one->CanBeAttack() && fits(*one)) found.push_back(object);
  });
  return found;
}

template <class T, class Fits>
Objects collectNear(const SceneManager::ObjectDict& dict, Vec3 place, float range,
                    const Fits& fits) {
  // Range is tested before fits, which spares the costlier tests for units far away.
  return collect<T>(dict, [&](const T& one) { return within(one, place, range) && fits(one); });
}

void append(Objects& list, const Objects& more) {
  list.insert(list.end(), more.begin(), more.end());
}

// Takes the first in the order of the list, which is the nearest only if the list was sorted by
// distance.
Ref<QELObject> foremost(const Objects& list) { return list.empty() ? nullptr : list.front(); }

Objects buildingsWithin(SceneManager& scene, Vec3 place, float range, bool attackable) {
  Objects found;
  for (const Ref<QELBuilding>& building : scene.GetBattleBuildingList()) {
    // With attackable false, buildings that cannot be attacked are kept as well.
    if (attackable && !building->CanBeAttack()) continue;
    if (cornerWithin(*building, place, range)) found.emplace_back(building);
  }
  return found;
}

// A possible target, with what decides how soon a unit turns to it.
struct Candidate {
  QELObject* object;
  bool isArmy, heals;
  float away;

  Candidate(const Ref<QELObject>& target, const Army& seeker) : object(&*target) {
    // It is taken off a squared distance, so it is no fixed length: an enemy unit 6 away counts 36
    // - 25 = 11 and comes before a building 4 away, which counts 16. The result may be negative,
    // which does no harm as it is only compared.
    constexpr float closer = 25;  // by which enemy units count nearer than they are
    const auto* army = fastCast<const Army>(object);
    isArmy = army != nullptr;
    heals = isHealer(object);
    away = distance(*object, seeker);
    // The bonus is for attackers that do not heal, and only towards units of the other side.
    // Buildings keep their true distance.
    if (army && !isHealer(&seeker) && seeker.friend_() && !army->friend_()) away -= closer;
  }
};

// It never says that two are equal.
int compare(const Candidate& a, const Candidate& b, const Army& seeker) {
  // A healer prefers units to anything else, then units that do not heal to fellow healers, and
  // puts itself behind the other healers. Distance decides only between candidates that are alike
  // in all this.
  if (isHealer(&seeker)) {
    if (a.isArmy != b.isArmy) return a.isArmy ? -1 : 1;
    if (a.heals != b.heals) return b.heals ? -1 : 1;
    if (a.heals && a.object == &seeker) return 1;
    if (a.heals && b.object == &seeker) return -1;
  }
  // A tie gives 1 both ways round. Callers must therefore test for below 0, which leaves tied
  // candidates in the order they came.
  return a.away < b.away ? -1 : 1;
}

}  // namespace

bool SceneManager::IsTargetCanBeAttack(QELObject* object) {
  return object && object->CanBeAttack();
}

// The nearest attacker in the tower's ring. Kinds that it avoids are shot at only when there is
// nobody else.
Ref<QELObject> SceneManager::GetTarget(Defence* tower) {
  const Vec3 place = tower->node().position();
  const auto attack = tower->attackComponent();
  const auto& avoided = attack->AvoidObjects();
  Ref<QELObject> nearest, fallback;
  float best = std::numeric_limits<float>::infinity();
  const float range = tower->RuntimeAttackRange();
  // The ring lies between forbidRange and the attack range: whoever stands too close is left out,
  // just like hidden units and those the weapon cannot reach.
  const Objects seen = collectNear<Army>(RealArmyDict(), place, range, [&](const Army& army) {
    return !hidden(army) && reaches(attack, army) && !within(army, place, attack->forbidRange());
  });
  for (const Ref<QELObject>& army : seen) {
    const float away = distance(*army, *tower);
    // Of two equally near units the one earlier in the dictionary stays.
    if (away >= best) continue;
    if (!fallback) fallback = army;
    // An avoided unit may become the fallback but does not lower best, so it cannot shut out a
    // wanted unit farther away. If an avoided one at 4 is seen first and a wanted one at 9 after
    // it, the wanted one is chosen.
    if (std::find(avoided.begin(), avoided.end(), army->objectID) != avoided.end()) continue;
    nearest = army;
    best = away;
  }
  return nearest ? nearest : fallback;
}

Objects SceneManager::GetTargets(Defence* tower, int count) {
  // Compare measures from this field, so it has to be set before the sort.
  compareDefPos = tower->node().position();
  const auto attack = tower->attackComponent();
  const Vec3 place = compareDefPos;
  const float range = attack->range();
  Objects found = collectNear<Army>(RealArmyDict(), place, range, [&](const Army& army) {
    return !hidden(army) && reaches(attack, army) && !within(army, place, attack->forbidRange());
  });
  stableSort(found, [this](const auto& a, const auto& b) { return Compare(a, b) < 0; });
  // The nearest count units stay. A count of zero or less gives an empty list, and a count above
  // the number found changes nothing.
  if (count < static_cast<int>(found.size())) found.resize(std::max(count, 0));
  return found;
}

// Valid only while compareDefPos holds the tower in question. Unlike the comparison of candidates,
// it gives 0 for equal distances.
int SceneManager::Compare(const Ref<QELObject>& a, const Ref<QELObject>& b) const {
  const float toA = QELUtility::Distance(a->node().position(), compareDefPos);
  const float toB = QELUtility::Distance(b->node().position(), compareDefPos);
  return toA < toB ? -1 : toA > toB ? 1 : 0;
}

Ref<QELObject> SceneManager::GetTarget(EmpireCastle* castle) {
  // The castle takes whoever comes first in the dictionary within its range, not the nearest.
  return foremost(collectNear<QELAvatar>(RealArmyDict(), castle->node().position(),
                                         castle->attackRange(), [](const auto&) { return true; }));
}

Ref<QELObject> SceneManager::GetTarget(ZVTools::DungeonCastle* castle) {
  return foremost(collectNear<QELAvatar>(RealArmyDict(), castle->node().position(),
                                         castle->AttackRange(), [](const auto&) { return true; }));
}

Ref<QELObject> SceneManager::GetTarget(RallyPoint* rally, Hero* hero) {
  // The check must come first, as GetTargets reads the hero's attack component without looking for
  // null.
  return hero ? foremost(GetTargets(rally, hero)) : nullptr;
}

Objects SceneManager::GetTargets(RallyPoint* rally, Hero* hero) {
  // Range is measured from the post, not from the hero, while the hero's weapon decides who can be
  // reached. The list is neither sorted nor cut.
  return collectNear<QELAvatar>(
      RealArmyDict(), rally->node().position(), rally->attackRange(),
      [&](const QELAvatar& unit) { return reaches(hero->attackComponent(), unit); });
}

Objects SceneManager::GetPotentialTargetList(Army* army) {
  // KeepBest measures from mArmy, so it must be set before any list is built.
  mArmy = army;
  Objects list;
  // Defenders come first. A hero with a post takes everybody in the post's range, so his list may
  // be longer than POTENTIAL_TARGET_MAX. Others choose from the attackers, and healers from their
  // own side.
  if (!army->friend_()) {
    auto* hero = dynamic_cast<Hero*>(army);
    if (hero && hero->rp()) {
      return QELCamera::ActiveScene()->GetTargets(hero->rp(), hero);
    }
    GetPotentialTargetHelper(isHealer(army) ? RealEnemyArmyDict() : RealArmyDict(), list, army);
    return list;
  }
  // The unit's own favourite kinds go into the list first and then compete with its general
  // favourite; the helper cuts both together to the best three.
  GetCustomFavoriteTypes(army->attackComponent(), list, false);
  switch (army->attackComponent()->favoriteTarget()) {
    case FTT_Resource:
      GetPotentialTargetHelper(mDictResource, list, army);
      break;
    case FTT_Defense:
      GetPotentialTargetHelper(mDictDefense, list, army);
      break;
    case FTT_Wall:
      GetPotentialTargetHelper(mDictWall, list, army);
      break;
    default:
      KeepBest(list);
  }
  // As long as one favourite is left, nothing else is considered, however near it may be.
  if (!list.empty()) return list;
  if (isHealer(army)) {
    GetPotentialTargetHelper(RealArmyDict(), list, army);
    return list;
  }
  // Each pass merges one more dictionary into the list and cuts it again, so the three that remain
  // are the best of all five. Walls are not among these and are found only as a favourite.
  for (const ObjectDict* dict :
       {&RealEnemyArmyDict(), &mDictHut, &mDictResource, &mDictDefense, &mDictOther}) {
    GetPotentialTargetHelper(*dict, list, army);
  }
  return list;
}

// Adds the fitting objects of one dictionary to what the list already holds and keeps the best
// three of both. Sorting goes by mArmy and not by the argument, so both must be the same unit.
void SceneManager::GetPotentialTargetHelper(const ObjectDict& dict, Objects& list, Army* army) {
  const bool heals = isHealer(army);
  append(list, collect<QELObject>(dict, [&](const QELObject& object) {
           if (!reaches(army->attackComponent(), object)) return false;
           if (!heals) return true;
           // A healer takes only what is hurt, and neither itself nor air units.
           const auto* unit = fastCast<const QELAvatar>(&object);
           return &object != army && !(unit && unit->armyType() == AT_Air) &&
                  object.curHP() != object.totalHP();
         }));
  // Runs only if earlier passes left nothing in the list either.
  if (heals && list.empty()) {
    if (const Ref<QELObject> patient = NearestToAccompany(dict, *army)) list.push_back(patient);
  }
  KeepBest(list);
}

// A healer with nobody to heal stays with somebody.
Ref<QELObject> SceneManager::NearestToAccompany(const ObjectDict& dict, const Army& healer) const {
  Ref<QELObject> nearest;
  dict.each([&](const Ref<QELObject>& object) {
    // Health does not matter here, and nor does CanBeAttack. The healer itself, air units and what
    // is destroyed are left out, so the result may still be none.
    if (!object || object == &healer || object->State() == STATE_Destroy) return;
    const auto* unit = fastCast<const QELAvatar>(object.get());
    if (unit && unit->armyType() == AT_Air) return;
    if (!nearest || distance(*object, healer) < distance(*nearest, healer)) nearest = object;
  });
  return nearest;
}

// Inserts each object before the first one it beats and drops the last once there are four.
// Distances 9, 4, 16 and 1 grow to 4, 9, 16; then 1 goes in front and 16 falls out. An object that
// ties goes behind the one already there, so the order of the list decides.
void SceneManager::KeepBest(Objects& list) const {
  std::vector<Candidate> best;
  for (const Ref<QELObject>& object : list) {
    const Candidate one(object, *mArmy);
    const auto later = std::ranges::find_if(
        best, [&](const Candidate& other) { return compare(one, other, *mArmy) < 0; });
    best.insert(later, one);
    if (best.size() > POTENTIAL_TARGET_MAX) best.pop_back();
  }
  list.clear();
  for (const Candidate& one : best) list.emplace_back(one.object);
}

void SceneManager::GetCustomFavoriteTypes(AttackComponent* attack, Objects& list, bool isFriend) {
  for (const QELObjectID id : attack->CustomFavoriteTypes()) {
    // The order of the favourite kinds is the order in the list, which later settles ties.
    for (const Ref<QELObject>& object : GetObjectsFromType(id, isFriend)) {
      if (IsTargetCanBeAttack(object)) list.push_back(object);
    }
  }
}

int SceneManager::SortTargetCompare(const Ref<QELObject>& a, const Ref<QELObject>& b) const {
  // Needs mArmy to be set, and never gives 0.
  return compare({a, *mArmy}, {b, *mArmy}, *mArmy);
}

// Healers of that side look whether this unit needs them more than the one they are with.
void SceneManager::TellFlamenReseek(Army* army) {
  std::vector<Ref<Army>> healers;
  // The healers are gathered before any message goes out, so the walk over the dictionary is
  // finished when their states start to change. That is also why the state is tested again below.
  SideOf(*army, true).each([&](const Ref<QELObject>& object) {
    if (isHealer(object) && object->State() != STATE_Destroy)
      healers.emplace_back(dynamic_cast<Army*>(object.get()));
  });
  for (const Ref<Army>& healer : healers) {
    if (!healer || healer->State() == STATE_Destroy) continue;
    const Ref<QELObject> patient = healer->target();
    // A healer that is already seeking, has no patient or is with this very unit chooses anew from
    // the whole side.
    if (healer->State() == STATE_Seek || !patient || patient == army) {
      MessageRouter::instance()->SendSetStateMessage(STATE_Seek, healer->uID, healer->uID, 0);
      continue;
    }
    // A healer does not turn to itself or to a flying healer. Otherwise nearness alone decides: it
    // leaves its patient if this unit is strictly nearer.
    const bool unfit = army == healer || (isHealer(army) && army->armyType() == AT_Air);
    if (!unfit && distance(*army, *healer) < distance(*patient, *healer)) healer->TraceSeek(army);
  }
}

// Alerts attackers within NOTICE_RANGE of the place. Healers are left out, and so are destroyed
// units. Most simply seek again, but one that is breaking a wall is not called off so easily.
void SceneManager::TellArmyToAttackEnemy(Vec3 position) {
  constexpr int patience = 60;  // alerts until who is busy with a wall looks up
  const auto send = [](const Army& army, QELStateID state) {
    MessageRouter::instance()->SendSetStateMessage(state, army.uID, army.uID, 0);
  };
  const ObjectDict& side = RealArmyDict();
  for (const auto& [uid, object] : side) {
    auto* army = dynamic_cast<Army*>(object.get());
    if (!army || isHealer(army) || army->State() == STATE_Destroy) continue;
    if (!within(*army, position, NOTICE_RANGE)) continue;
    const Ref<QELObject> aim = army->target();
    // A wall already destroyed holds nobody back; its attacker seeks like the others.
    const bool breaksWall = aim && aim->objectID == BID_Wall && aim->State() != STATE_Destroy;
    if (!breaksWall) {
      send(*army, STATE_Seek);
    } else if (within(*army, position, army->attackComponent()->range())) {
      send(*army, STATE_Attack);
    } else if (++army->reseekRangeCount >= patience) {
      army->reseekRangeCount = 0;
      send(*army, STATE_Seek);
    }
  }
}

Objects SceneManager::GetAreaAttackTargetList(QELObject* owner, Vec3 position, float range) {
  const AttackComponent* attack = owner->attackComponent();
  // The lambda holds attack by reference, so changing it further down changes whom the lambda lets
  // through.
  const auto units = [&](const ObjectDict& dict, bool heals) {
    return collect<QELAvatar>(dict, [&](const QELAvatar& unit) {
      const bool unfit =
          heals && (&unit == owner || (isHealer(&unit) && unit.armyType() == AT_Air));
      return !unfit && reaches(attack, unit) && within(unit, position, range);
    });
  };
  if (const auto* army = dynamic_cast<const Army*>(owner)) {
    const bool heals = isHealer(army);
    // Comparing the two flags covers four cases: an attacking healer and a defending fighter both
    // get the attackers, an attacking fighter and a defending healer both get the defenders.
    Objects found = units(army->friend_() == heals ? RealArmyDict() : RealEnemyArmyDict(), heals);
    // Buildings are added for attacking fighters alone; defenders and healers get units only.
    if (army->friend_() && !heals) append(found, buildingsWithin(*this, position, range, true));
    return found;
  }
  const int id = owner->objectID;
  // What is neither a unit nor a spell, such as a tower, strikes the attackers.
  if (!isSpell(id)) return units(RealArmyDict(), false);
  attack = nullptr;  // spells reach everybody
  if (id == TMID_MagicEarthquake) return buildingsWithin(*this, position, range, true);
  // The earthquake has been dealt with above and touches buildings only. Spells other than
  // lightning and frost work on the attacker's own units; those two hit the defending units and
  // the buildings.
  if (id != TMID_MagicLighting && id != TMID_MagicFroze) return units(RealArmyDict(), false);
  Objects found = units(RealEnemyArmyDict(), false);
  append(found, buildingsWithin(*this, position, range, true));
  return found;
}

// With no owner there is no weapon to ask, and neither life nor CanBeAttack is tested: defenders
// and buildings count by place alone.
Objects SceneManager::GetAreaAttackTargetList(Vec3 position, float range) {
  Objects found;
  for (const auto& [uid, object] : RealEnemyArmyDict()) {
    if (object && within(*object, position, range)) found.push_back(object);
  }
  append(found, buildingsWithin(*this, position, range, false));
  return found;
}

Objects SceneManager::GetAreaTargetsV2(QELObject* /*tower*/, Vec3 position, float range,
                                       ArmyType armyType) {
  Objects found;
  for (const auto& [uid, object] : RealArmyDict()) {
    const auto* unit = dynamic_cast<const QELAvatar*>(object.get());
    // The kind must match exactly; reach, stealth and CanBeAttack play no part.
    if (unit && unit->armyType() == armyType && within(*unit, position, range)) {
      found.push_back(object);
    }
  }
  return found;
}

Objects SceneManager::GetAreaTargetsByDict(const ObjectDict& dict, Vec3 position, float range) {
  return collect<QELObject>(
      dict, [&](const QELObject& object) { return within(object, position, range); });
}

Objects SceneManager::GetPetsByDict(const ObjectDict& dict, Vec3 position, float range) {
  return collect<QelPet::UIQelPet>(
      dict, [&](const QELObject& pet) { return within(pet, position, range); });
}

Objects SceneManager::GetArmysByDict(const ObjectDict& dict, Vec3 position, float range) {
  return collect<Army>(dict, [&](const QELObject& army) { return within(army, position, range); });
}

SceneManager::ObjectDict& SceneManager::SideOf(const Army& unit, bool own) {
  // With own true it gives the unit's side, with false the other one. A defender asking for the
  // other side compares false with false and gets the attackers.
  return unit.friend_() == own ? RealArmyDict() : RealEnemyArmyDict();
}

Objects SceneManager::GetFriendTargets(Army* owner, Vec3 position, float range) {
  return GetAreaTargetsByDict(SideOf(*owner, true), position, range);
}

Objects SceneManager::GetFriendArmys(Army* owner, Vec3 position, float range) {
  return GetArmysByDict(SideOf(*owner, true), position, range);
}

Objects SceneManager::GetFriendPets(Army* owner, Vec3 position, float range) {
  return GetPetsByDict(SideOf(*owner, true), position, range);
}

Objects SceneManager::GetAttackPets(Army* owner, Vec3 position, float range) {
  return GetPetsByDict(SideOf(*owner, false), position, range);
}

// Pets fight those of their own place in the line-up first, then the nearest.
Objects SceneManager::GetTargetPetsInBossMode(QelPet::UIQelPet* pet) {
  // There is no limit of range here: the whole other side is considered.
  const ObjectDict& others = SideOf(*pet, false);
  const auto opposite = [&](bool samePlace) {
    return collect<QelPet::UIQelPet>(others, [&](const QelPet::UIQelPet& other) {
      return (other.Data()->eMode == pet->Data()->eMode) == samePlace;
    });
  };
  Objects found = opposite(true);
  // Pets of the same place are returned in the order of the dictionary, without sorting by
  // distance.
  if (!found.empty()) return found;
  found = opposite(false);
  // The distance is stored on the pets themselves, so each call overwrites it and it holds only
  // for the sort that follows.
  for (const Ref<QELObject>& other : found) other->TargetDist = distance(*other, *pet);
  stableSort(found, [](const auto& a, const auto& b) { return a->TargetDist < b->TargetDist; });
  return found;
}
