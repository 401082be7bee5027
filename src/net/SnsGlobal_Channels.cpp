/*
 * Groups SnsGlobal's login-channel methods: button state, SDK setup, login and cancellation. The
 * three handlers defined here are also named in the HANDLERS list in SnsGlobal.cpp, so renaming
 * one means editing both files.
 */
#include "net/SnsGlobal.h"

void SnsGlobal::SetPlatformButtons() { NOT_BUILT(); }

void SnsGlobal::SetSdkLoginRetryButton(bool /*bShow*/) { NOT_BUILT(); }

void SnsGlobal::setLoginBtnEnable(bool /*b*/) { NOT_BUILT(); }

void SnsGlobal::OnSdkLoginRetryClick() { NOT_BUILT(); }

void SnsGlobal::OnBaiduLoginClick() { NOT_BUILT(); }

void SnsGlobal::OnYijieInitSuccess() { NOT_BUILT(); }

void SnsGlobal::Set91Login() { NOT_BUILT(); }

void SnsGlobal::InitUcSdkLogin() { NOT_BUILT(); }

void SnsGlobal::InitJPushSdk() { NOT_BUILT(); }

void SnsGlobal::LoginGP3() { NOT_BUILT(); }

void SnsGlobal::CancelLogin(const std::string& /*info*/) { NOT_BUILT(); }

// Takes its string by value, so the method owns a private copy, while CancelLogin takes a const
// reference.
void SnsGlobal::Get91PassPort(std::string /*info*/) { NOT_BUILT(); }

void SnsGlobal::AutoLoginYouXiBi(QuvSP::YijieAdapter* /*proxy*/) { NOT_BUILT(); }
