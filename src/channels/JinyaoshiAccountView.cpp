/*
 * Describes the account window with its views for login, registration and password reset. Clicks
 * arrive through the listed handlers, and answers come back as an int code in the matching
 * Received methods. Registration and reset both have two steps, sending a code and confirming,
 * with a separate answer for each step.
 */
#include "channels/JinyaoshiAccountView.h"

namespace QuvSP {

// The click methods are listed here by name; the Received methods are not, as they aren't click
// handlers.
DESCRIBE(JinyaoshiAccountView, Component) {
  PARTS(uiView, loginView, registerView, resetView, netView, MinCdTime);
  HANDLERS(OnCloseClick, OnLoginViewClick, OnLoginClick, OnRegisterClick, OnSendRegisterCodeClick,
           OnRegisterConfirmClick, OnResetClick, OnSendResetCodeClick, OnResetConfirmClick);
}

JinyaoshiAccountView* JinyaoshiAccountView::sInstance() { NOT_BUILT(); }

// lister is a raw pointer and carries no ownership, while dt is shared. The account object's
// lifetime is the caller's concern.
void JinyaoshiAccountView::SetAccountLister(ICustomAccount* /*lister*/,
                                            const std::shared_ptr<LocalUserData>& /*dt*/) {
  NOT_BUILT();
}

void JinyaoshiAccountView::OnCloseClick() { NOT_BUILT(); }

void JinyaoshiAccountView::OnLoginViewClick() { NOT_BUILT(); }

void JinyaoshiAccountView::OnLoginClick() { NOT_BUILT(); }

void JinyaoshiAccountView::OnRegisterClick() { NOT_BUILT(); }

void JinyaoshiAccountView::OnSendRegisterCodeClick() { NOT_BUILT(); }

void JinyaoshiAccountView::OnRegisterConfirmClick() { NOT_BUILT(); }

void JinyaoshiAccountView::OnResetClick() { NOT_BUILT(); }

void JinyaoshiAccountView::OnSendResetCodeClick() { NOT_BUILT(); }

void JinyaoshiAccountView::OnResetConfirmClick() { NOT_BUILT(); }

void JinyaoshiAccountView::onWake() { NOT_BUILT(); }

void JinyaoshiAccountView::onStart() { NOT_BUILT(); }

// The answers share one signature, so the method called is what tells a login answer from a
// registration or reset answer.
void JinyaoshiAccountView::OnLoginReceived(int /*code*/) { NOT_BUILT(); }

void JinyaoshiAccountView::OnSendRegisterCodeReceived(int /*code*/) { NOT_BUILT(); }

void JinyaoshiAccountView::OnRegisterReceived(int /*code*/) { NOT_BUILT(); }

void JinyaoshiAccountView::OnSendResetCodeReceived(int /*code*/) { NOT_BUILT(); }

void JinyaoshiAccountView::OnResetReceived(int /*code*/) { NOT_BUILT(); }

DESCRIBE(JinyaoshiAccountView::CustomUserView) { FIELDS(uiRoot, txtUser, txtPass, txtCode, txtCd); }

// Adds the referee field to those of CustomUserView, so registration can be handled as a user view
// too.
DESCRIBE(JinyaoshiAccountView::CustomRegisterView, JinyaoshiAccountView::CustomUserView) {
  FIELDS(txtReferee);
}

}  // namespace QuvSP
