// Built-in settings that nobody asks for: the game goes by the tables.
#include "boot/start/GameDataLoader.h"
#include "game/QELUtility.h"
#include "unmade/config/AchievementPreData.h"
#include "unmade/config/DecorationPreData.h"
#include "unmade/config/MagicBasePredefinedData.h"
#include "unmade/config/NaturalPredefinedData.h"
#include "unmade/config/RecAchievementPreData.h"
#include "unmade/config/RobResourceLimitPreData.h"
#include "unmade/config/ServerStatePreData.h"
#include "unmade/config/SkillPredefinedData.h"
#include "unmade/config/TemplePreData.h"

// Like the getters below, this hands a type and an asset name to LoadOnce and passes on the
// pointer unchecked. The compiler can't match the name with the type, so a wrong name shows up
// only at run time.
AchievementPreData* QELUtility::GetAchievementPreData() {
  return GameDataLoader::LoadOnce<AchievementPreData>("Achievement");
}
RecAchievementPreData* QELUtility::GetRecAchievementPreData() {
  return GameDataLoader::LoadOnce<RecAchievementPreData>("RecAchievement");
}
NaturalPredefinedData* QELUtility::GetNaturalPreData() {
  return GameDataLoader::LoadOnce<NaturalPredefinedData>("Natural");
}
DecorationPreData* QELUtility::GetDecorationPreData() {
  return GameDataLoader::LoadOnce<DecorationPreData>("Decoration");
}
// This is the global SkillPredefinedData from unmade/config, not its namesake in QuvObsolete. The
// asset name is a plural, unlike that of the type.
SkillPredefinedData* QELUtility::GetSkillPreData() {
  return GameDataLoader::LoadOnce<SkillPredefinedData>("Skills");
}
// The asset names follow no single pattern: this one keeps the ending PreData, while Achievement
// and Natural go without it.
TemplePreData* QELUtility::GetTemplePreData() {
  return GameDataLoader::LoadOnce<TemplePreData>("TemplePreData");
}
ServerStatePreData* QELUtility::GetServerStatePreData() {
  return GameDataLoader::LoadOnce<ServerStatePreData>("ServerState");
}
RobResourceLimitPreData* QELUtility::GetRobResLimitPreData() {
  return GameDataLoader::LoadOnce<RobResourceLimitPreData>("RobResourceLimit");
}
// Here the asset name is that of the type in full.
MagicPredefinedData* QELUtility::GetMagicPreData() {
  return GameDataLoader::LoadOnce<MagicPredefinedData>("MagicPredefinedData");
}
