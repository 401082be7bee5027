/*
 * Describes a Pvp component with two parts, three handlers and the static HasPvp.
 */
#include "modes/UIOperation.h"

namespace Pvp {

DESCRIBE(UIOperation, Component) {
  PARTS(btnChallenge, txtLeftTime);
  STATICS(HasPvp);
  HANDLERS(OnButtonClick, OnPurchaseConfirm, OnChallengeConfirm);
}

// receiver is a raw pointer and does not keep the EmpireAndRankUI alive, while data comes through
// a shared_ptr that can be held.
void UIOperation::Init(EmpireAndRankUI* /*receiver*/,
                       const std::shared_ptr<PlayerRankData>& /*data*/) {
  NOT_BUILT();
}

void UIOperation::AttachEvents() { NOT_BUILT(); }

void UIOperation::DetachEvents() { NOT_BUILT(); }

void UIOperation::SetLeftNumber() { NOT_BUILT(); }

void UIOperation::OnButtonClick(Node* /*go*/) { NOT_BUILT(); }

void UIOperation::PurchaseChallengeTime() { NOT_BUILT(); }

void UIOperation::OnPurchaseConfirm(const std::string& /*result*/) { NOT_BUILT(); }

// The event comes as the base type, so anything specific to a concrete event needs a downcast
// first.
void UIOperation::OnChallengeConfirm(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void UIOperation::onStart() { NOT_BUILT(); }

void UIOperation::onDestroy() { NOT_BUILT(); }

}  // namespace Pvp
