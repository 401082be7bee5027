#include "net/SnsGlobal.h"

void SnsGlobal::CreateRequestSocket() { NOT_BUILT(); }

void SnsGlobal::CloseSocket() { NOT_BUILT(); }

void SnsGlobal::JoinChatGuild() { NOT_BUILT(); }

void SnsGlobal::SendWorldChat() { NOT_BUILT(); }

void SnsGlobal::LogLevelUp(int /*oldLevel*/, int /*newLevel*/) { NOT_BUILT(); }

void SnsGlobal::RequestArmy(int /*current*/, int /*max*/) { NOT_BUILT(); }

void SnsGlobal::UpdateSoldierVal(int /*curVol*/, int /*totalVol*/) { NOT_BUILT(); }

void SnsGlobal::BuildingDeal(int /*buildingId*/, int /*level*/, int /*resourceType*/,
                             int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::SoldierDeal(int /*soldierId*/, int /*level*/, int /*resourceType*/,
                            int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::ResearchDeal(int /*researchId*/, int /*level*/, int /*resourceType*/,
                             int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::BattleLoot(int /*curGold*/, int /*curFood*/) { NOT_BUILT(); }

void SnsGlobal::ShopGot(int /*resourceType*/, int /*resourceNum*/) { NOT_BUILT(); }

void SnsGlobal::NoviceTaskGot(int /*achiId*/, int /*resourceType*/, int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::FindOpponentCost(int /*townLevel*/, int /*costGold*/) { NOT_BUILT(); }

void SnsGlobal::DailyLoginReward(int /*day*/, int /*gold*/, int /*food*/) { NOT_BUILT(); }

void SnsGlobal::ResourceCollect(int /*buildingId*/, int /*level*/, int /*resourceType*/,
                                int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::RewardInMailGot(int /*resourceType*/, int /*resourceNum*/) { NOT_BUILT(); }

void SnsGlobal::CreateEmpireCost(int /*resourceType*/, int /*resourceNum*/) { NOT_BUILT(); }
