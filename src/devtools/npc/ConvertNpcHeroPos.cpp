#include "devtools/npc/ConvertNpcHeroPos.h"

#include "engine/time/Routine.h"

DESCRIBE_ENUM(ServerPlatform) { MEMBERS(V2DEV, V3DEV, QELCN2); }

DESCRIBE(ConvertNpcHeroPos, Component) { PARTS(curTownLevel); }

Ref<ConvertNpcHeroPos> ConvertNpcHeroPos::instance() { NOT_BUILT(); }

void ConvertNpcHeroPos::ConvertPos(ServerPlatform /*serverPlatform*/, int /*townLevelS*/,
                                   int /*townLevelE*/, bool /*convertHeroPosData*/,
                                   bool /*convertEmpireCastleData*/) {
  NOT_BUILT();
}

std::string ConvertNpcHeroPos::getProgress() const { NOT_BUILT(); }

float ConvertNpcHeroPos::getNoReinforceRate() const { NOT_BUILT(); }

int ConvertNpcHeroPos::getAngelOrTitanNum() const { NOT_BUILT(); }

Routine ConvertNpcHeroPos::getNpcUids(int /*townLevel*/) { NOT_BUILT(); }

void ConvertNpcHeroPos::GetNextUid() { NOT_BUILT(); }

void ConvertNpcHeroPos::CulConvertPos() { NOT_BUILT(); }

void ConvertNpcHeroPos::SaveNewRpPos() { NOT_BUILT(); }

void ConvertNpcHeroPos::SaveCastleArmy() { NOT_BUILT(); }

std::shared_ptr<ArmyData> ConvertNpcHeroPos::GetArmyData(int /*avatarId*/, int /*num*/,
                                                         int /*townLevel*/) {
  NOT_BUILT();
}

void ConvertNpcHeroPos::SendNpcCmdCallEvent() { NOT_BUILT(); }
