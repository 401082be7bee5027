#include "boot/UpdateCompatUtility.h"

DESCRIBE(UpdateCompatUtility) {}

void UpdateCompatUtility::CheckIncompatData() { NOT_BUILT(); }

void UpdateCompatUtility::UpdateCompatBundleVersion() { NOT_BUILT(); }

void UpdateCompatUtility::UpdateCurrentBundleVersion() { NOT_BUILT(); }

const std::vector<UpdateCompatUtility::CompatHandler>& UpdateCompatUtility::Handlers() {
  NOT_BUILT();
}

void UpdateCompatUtility::CheckRecommendAchievements_2014_2_26() { NOT_BUILT(); }
