/*
 * Deals a list of troop stacks out to the camps, unit by unit, and has each camp show the soldiers
 * it was given. InitSettings makes one share per camp of the home scene, and has to run before
 * units are added to or taken from mCampList. FillArmyToCamp does the dealing and uses leftNum of
 * an entry as its countdown, so the entry's own count stays whole. A visit works on shares of its
 * own and leaves mCampList alone.
 */
#include "base/training/IntegratedCampManager.h"

#include "base/scene/BuildSceneManager.h"
#include "base/training/MilitaryCamp.h"
#include "battle/units/ArmyData.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(IntegratedCampData) { FIELDS(camp, housingSpace, militaryList); }

// A kind without a table row counts as 0 and so adds nothing to the space sums.
int housingSpaceOf(int kind) {
  const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(kind));
  return row ? row->housingSpace : 0;
}

int IntegratedCampData::CurSpace() const {
  int space = 0;
  for (const auto& entry : militaryList) space += housingSpaceOf(entry->avatar_id) * entry->num();
  return space;
}

// The room is tested first, so a refused unit changes nothing: with 18 of 20 places taken, a unit
// of 5 is turned away.
bool IntegratedCampData::AddArmyData(const ArmyData& entry) {
  return LeftSpace() >= housingSpaceOf(entry.avatar_id) && ForceAddArmyData(entry);
}

// Keeps one stack per kind, which RemoveArmyData relies on when it stops at the first match. The
// result is true even when LeftSpace drops below 0.
bool IntegratedCampData::ForceAddArmyData(const ArmyData& entry) {
  const auto held = std::find_if(militaryList.begin(), militaryList.end(), [&](const auto& one) {
    return one->avatar_id == entry.avatar_id;
  });
  if (held != militaryList.end()) {
    (*held)->num((*held)->num() + 1);
  } else {
    militaryList.push_back(std::make_shared<ArmyData>(entry));
    // The copied entry may carry the count of a whole stack, but only one unit is added per call.
    militaryList.back()->num(1);
  }
  CreateDisplayArmys(entry.avatar_id);
  return true;
}

void IntegratedCampData::CreateDisplayArmys(int objectID) {
  if (camp) camp->CreateDisplayArmy(objectID, camp->GetPatrolPosition());
}

bool IntegratedCampData::RemoveArmyData(int objectID) {
  for (const auto& entry : militaryList) {
    if (entry->avatar_id != objectID) continue;
    entry->num(entry->num() - 1);
    if (camp) camp->DestroyDisplayArmy(objectID);
    // Erasing changes the vector that the loop runs over, so the return has to follow at once.
    std::erase_if(militaryList, [](const auto& one) { return one->num() < 1; });
    return true;
  }
  return false;
}

namespace QuvData {

DESCRIBE(IntegratedCampManager) {}

bool IntegratedCampManager::IsReleased() const {
  return Conf::GameplayConfManager::Instance()->GetConfField(cKey) > 0;
}

int IntegratedCampManager::GetOccupiedCampSpacing(const CampList& camps) {
  int space = 0;
  for (const auto& camp : camps) space += camp->CurSpace();
  return space;
}

int IntegratedCampManager::GetTotalCampSpacing(const CampList& camps) {
  int space = 0;
  for (const auto& camp : camps) space += camp->housingSpace;
  return space;
}

void IntegratedCampManager::Clear() { mCampList.clear(); }

// Known camps keep their share and its troops, and only their housingSpace is read again, as after
// a level change. The troops are not emptied here, so FillCamps adds to what the shares already
// hold; Clear starts afresh.
void IntegratedCampManager::InitSettings() {
  const Ref<QELCamera> camera = QELCamera::instance();
  if (!camera || !camera->buildSceneManager()) return;
  for (const Ref<MilitaryCamp>& camp : camera->buildSceneManager()->militaryCampList()) {
    auto share = GetCampData(camp);
    if (!share) {
      share = std::make_shared<IntegratedCampData>();
      share->camp = camp;
      mCampList.push_back(share);
    }
    share->housingSpace = camp->housingSpace();
  }
}

std::shared_ptr<IntegratedCampData> IntegratedCampManager::GetCampData(MilitaryCamp* camp) {
  for (const auto& share : mCampList) {
    if (share->camp == camp) return share;
  }
  return nullptr;
}

void IntegratedCampManager::Fill(CampList& camps, const ArmyList& entries) {
  for (const auto& entry : entries) {
    // FillArmyToCamp places leftNum units, not num, so the countdown starts at the full count.
    entry->leftNum = entry->num();
    FillArmyToCamp(camps, *entry);
  }
}

void IntegratedCampManager::FillCamps(const ArmyList& entries) {
  if (!IsReleased()) return;
  InitSettings();
  Fill(mCampList, entries);
}

// First where it fits; what is left over then goes where there is any room at all.
bool IntegratedCampManager::FillArmyToCamp(CampList& camps, ArmyData& entry) {
  const auto kind = QELObjectID(entry.avatar_id);
  if (!Conf::AvatarConfManager::Instance()->GetConf(kind)) {
    Log::error("Can not fill army to camp with aid = {}, no avatar conf!", enumText(kind));
    return false;
  }
  // The free room of all camps is taken together: two camps with 3 places each let a unit of 5
  // pass here, although it fits in neither.
  if (GetTotalCampSpacing(camps) - GetOccupiedCampSpacing(camps) < housingSpaceOf(kind))
    return false;
  // The test itself adds the unit. any_of stops at the first camp that takes it, so each round
  // places one unit and earlier camps fill up first.
  const auto place = [&](auto&& add) {
    while (entry.leftNum > 0 && std::any_of(camps.begin(), camps.end(), add)) --entry.leftNum;
  };
  place([&](const auto& camp) { return camp->AddArmyData(entry); });
  // In the example above the unit of 5 goes to the first camp, whose LeftSpace falls from 3 to -2.
  // That camp then takes no more.
  place([&](const auto& camp) { return camp->LeftSpace() > 0 && camp->ForceAddArmyData(entry); });
  return true;
}

bool IntegratedCampManager::AddArmyDataToCamp(ArmyData& entry) {
  return FillArmyToCamp(mCampList, entry);
}

// any_of stops at the first camp that holds the kind, so one unit goes at most.
bool IntegratedCampManager::RemoveArmyDataFromCamp(const ArmyData& entry) {
  return std::any_of(mCampList.begin(), mCampList.end(),
                     [&](const auto& camp) { return camp->RemoveArmyData(entry.avatar_id); });
}

void IntegratedCampManager::CreateTempCampArmys(const ArmyList& entries) {
  if (!IsReleased()) return;
  CampList camps;
  for (const Ref<MilitaryCamp>& camp : QELCamera::ActiveScene()->militaryCampList()) {
    camps.push_back(std::make_shared<IntegratedCampData>());
    camps.back()->camp = camp;
    camps.back()->housingSpace = camp->housingSpace();
  }
  Fill(camps, entries);
}

}  // namespace QuvData
