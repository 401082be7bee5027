#include "modes/GetChallengeData.h"

namespace EmpireChallengeEvents {

DESCRIBE(GetChallengeData, CommonSnsEvent) {}

void GetChallengeData::response(int /*code*/) { NOT_BUILT(); }

void GetChallengeData::SetChallengeResponse(bool /*bCheck*/, int /*code*/,
                                            const std::shared_ptr<JsonMap>& /*rcHs*/) {
  NOT_BUILT();
}

DESCRIBE(PurchaseChallenge, CommonSnsEvent) {}

PurchaseChallenge::PurchaseChallenge(int outgo)
    : CommonSnsEvent("union.buyChallenge"), mOutgo(outgo) {
  NOT_BUILT();
}

void PurchaseChallenge::response(int /*code*/) { NOT_BUILT(); }

DESCRIBE(UpdateResult, CommonSnsEvent) {}

UpdateResult::UpdateResult(int /*g*/, int /*f*/, int /*d*/, int /*s*/,
                           const std::shared_ptr<LevelSaveData_Challenge>& /*challenge*/)
    : CommonSnsEvent("union.updateEmpireChallenge") {
  NOT_BUILT();
}

void UpdateResult::response(int /*code*/) { NOT_BUILT(); }

}  // namespace EmpireChallengeEvents
