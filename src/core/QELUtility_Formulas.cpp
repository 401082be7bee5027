#include "core/QELUtility.h"

int QELUtility::ConvertToSec(int /*day*/, int /*hour*/, int /*minute*/, int /*second*/) {
  NOT_BUILT();
}

std::string QELUtility::ConvertToString(int /*day*/, int /*hour*/, int /*minute*/, int /*second*/) {
  NOT_BUILT();
}

std::string QELUtility::ConvertToString(int /*sec*/) { NOT_BUILT(); }

std::string QELUtility::ConvertToStringShort(int /*sec*/) { NOT_BUILT(); }

std::string QELUtility::ConvertUnixTimestamp(int /*time*/, const std::string& /*fmt*/) {
  NOT_BUILT();
}

int QELUtility::PlayerExp2Level(int /*exp*/, float& /*ratio*/) { NOT_BUILT(); }

int QELUtility::PlayerExp2Level(int /*exp*/) { NOT_BUILT(); }

int QELUtility::CalcExp(int /*level*/) { NOT_BUILT(); }

int QELUtility::TotalExpFromlv1(int /*level*/) { NOT_BUILT(); }

int QELUtility::CalcHeroExp(int /*level*/) { NOT_BUILT(); }

int QELUtility::CalcHeroLevel(int /*curLv*/, int /*curExp*/, int /*addExp*/) { NOT_BUILT(); }

int QELUtility::BuildingUpgradeExp(int /*level*/, int /*cost*/) { NOT_BUILT(); }

int QELUtility::GetEmpireCapacity(int /*empireLevel*/) { NOT_BUILT(); }

int QELUtility::ConvertTimeToGem(int /*sec*/) { NOT_BUILT(); }

int QELUtility::ConvertTrainTimeToGem(int /*sec*/) { NOT_BUILT(); }

int QELUtility::ConvertTrainTimeToGemEx(int /*sec*/) { NOT_BUILT(); }

int QELUtility::ConvertResourceToGem(int /*num*/) { NOT_BUILT(); }

int QELUtility::ConvertResourceIronToGem(int /*num*/) { NOT_BUILT(); }

int QELUtility::GetMatchCost(int /*townCenterLevel*/) { NOT_BUILT(); }

int QELUtility::sMatchRatio() { NOT_BUILT(); }

void QELUtility::sMatchRatio(int /*ratio*/) { NOT_BUILT(); }

int QELUtility::Price4VipLevel(int /*level*/) { NOT_BUILT(); }

int QELUtility::GetTotalRobMaxCount(int /*townCenterLevel*/) { NOT_BUILT(); }

int QELUtility::GetCollectorRobMaxCount(int /*townCenterLevel*/) { NOT_BUILT(); }
