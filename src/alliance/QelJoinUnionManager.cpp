#include "alliance/QelJoinUnionManager.h"

namespace QelTut {

DESCRIBE(QelJoinUnionManager::NewbieConf) {
  FIELDS(HasNewbieSystem, NewbieUnionDelayTime, NewbieUnionMinBuildingTime);
}

DESCRIBE(QelJoinUnionManager) {}

bool QelJoinUnionManager::HasNewbieSystem() { NOT_BUILT(); }

void QelJoinUnionManager::ShowJoinUnion(int /*buildTime*/) { NOT_BUILT(); }

bool QelJoinUnionManager::CheckJionUnion() const { NOT_BUILT(); }

void QelJoinUnionManager::OpenJoinUnionDialog(const std::string& /*union_id*/, int /*flag*/,
                                              const std::string& /*msg*/) {
  NOT_BUILT();
}

void QelJoinUnionManager::OpenJoinUnionDialog(
    const protocol::s2c::Scmd30010_UnionInviteNotifyMessage& /*msg*/) {
  NOT_BUILT();
}

std::shared_ptr<HelpItemData> QelJoinUnionManager::GetHelpItem(int /*buildID*/) const {
  NOT_BUILT();
}

void QelJoinUnionManager::SendUnionHelp(int /*buildID*/) { NOT_BUILT(); }

void QelJoinUnionManager::UpdateHelpItemData(const std::shared_ptr<HelpItemData>& /*item*/) {
  NOT_BUILT();
}

void QelJoinUnionManager::InitButtonConfs() { NOT_BUILT(); }

void QelJoinUnionManager::OnDialogButtonClick(const std::string& /*name*/) { NOT_BUILT(); }

void QelJoinUnionManager::OnConfirmJoinUnion(bool /*ret*/) { NOT_BUILT(); }

void QelJoinUnionManager::OnGetNewbieUnionReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void QelJoinUnionManager::OnRequestUnionHelpReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

}  // namespace QelTut
