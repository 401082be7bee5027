#include "net/InstructionManager.h"

namespace Sns {

DESCRIBE(InstructionManager) {}

void InstructionManager::AddBuildOrUpgradeInst(int /*act*/, int /*bid*/, int /*blv*/, int /*uid*/,
                                               int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddBuildInst(int /*bid*/, int /*blv*/, int /*uid*/, int /*res*/,
                                      int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddUpgradeInst(int /*bid*/, int /*blv*/, int /*uid*/, int /*res*/,
                                        int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddCancelBuildInst(int /*bid*/, int /*blv*/, int /*uid*/, int /*res*/,
                                            int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddCancelUpgradeInst(int /*bid*/, int /*blv*/, int /*uid*/, int /*res*/,
                                              int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddResearchInstEx(int /*act*/, int /*bid*/, int /*uid*/, int /*aid*/,
                                           int /*blv*/, int /*alv*/, int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddAccelerateInstEx(int /*act*/, int /*bid*/, int /*uid*/, int /*blv*/,
                                             int /*aid*/, int /*alv*/, int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddTrainInstEx(int /*act*/, int /*bid*/, int /*uid*/, int /*aid*/,
                                        int /*blv*/, int /*alv*/, int /*res*/, int /*num*/,
                                        bool /*canAppend*/) {
  NOT_BUILT();
}

void InstructionManager::StartTrainArmy(int /*bid*/, int /*uid*/, int /*aid*/, int /*blv*/,
                                        int /*alv*/, int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::CancelTrainArmy(int /*bid*/, int /*uid*/, int /*aid*/, int /*blv*/,
                                         int /*alv*/, int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::FromTrainListToCamp(int /*bid*/, int /*uid*/, int /*aid*/, int /*blv*/,
                                             int /*alv*/, int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::RemoveFromCamp(int /*bid*/, int /*uid*/, int /*aid*/, int /*blv*/,
                                        int /*alv*/, int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::FromCompleteListToCamp(int /*bid*/, int /*uid*/, int /*aid*/, int /*blv*/,
                                                int /*alv*/, int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::FromTrainListToCompleteList(int /*bid*/, int /*uid*/, int /*aid*/,
                                                     int /*blv*/, int /*alv*/, int /*res*/,
                                                     int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::RemoveFromCompleteList(int /*bid*/, int /*uid*/, int /*aid*/, int /*blv*/,
                                                int /*alv*/, int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddCollectInstEx(int /*act*/, int /*level*/, int /*cid*/, int /*uid*/,
                                          int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddCollectInst(int /*level*/, int /*cid*/, int /*uid*/, int /*res*/,
                                        int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AdReloadInstEx(int /*act*/, int /*level*/, int /*cid*/, int /*uid*/,
                                        int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddSearchInst(int /*res*/, int /*num*/) { NOT_BUILT(); }

void InstructionManager::AddExchangeInstEx(int /*act*/, int /*gem*/, int /*by*/, int /*uid*/,
                                           int /*res*/, int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddExchangeInst(int /*gem*/, int /*by*/, int /*uid*/, int /*res*/,
                                         int /*num*/) {
  NOT_BUILT();
}

void InstructionManager::AddInstruction(const std::shared_ptr<BsInstruction>& /*inst*/) {
  NOT_BUILT();
}

JsonList InstructionManager::Instructions() const { NOT_BUILT(); }

}  // namespace Sns
