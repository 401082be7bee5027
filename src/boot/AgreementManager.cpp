/*
 * Describes the agreement component by name: its parts, statics and handlers, the fields of two
 * configuration records and the steps of AgreementSk. Apart from sInstance(), the method bodies
 * consist of NOT_BUILT() alone. LoginModeEx reaches the component through sInstance(), hides its
 * rootButtons when the progress bar replaces the server choice, and destroys its node on the way
 * into the game.
 */
#include "boot/AgreementManager.h"

#include "engine/object/Scene.h"
#include "engine/time/Routine.h"

DESCRIBE(AgreementManager::AgreementConf) { FIELDS(HasAgreement); }

DESCRIBE(AgreementManager, Component) {
  PARTS(agreementUI, announceUI, rootMask, rootAgreement, rootButtons, btnPrivacy, ckAgree);
  STATICS(sCachedAnnounce, sResult);
  HANDLERS(OnPrivacyClick, OnPrivacyAccept, OnAcceptAgreement, ShowAgreement, ShowAnnounce,
           DeclineAgreement);
}

// Searches the scene on each call instead of keeping a pointer. Callers have to test for null, as
// LoginModeEx does, because the component's node is destroyed before the game scene loads.
AgreementManager* AgreementManager::sInstance() { return Scene::first<AgreementManager>(); }

void AgreementManager::Open(const ResultHandler& /*resultHandler*/) { NOT_BUILT(); }

void AgreementManager::ShowAgreement() { NOT_BUILT(); }

void AgreementManager::ShowAnnounce() { NOT_BUILT(); }

void AgreementManager::ShowPrivacy() { NOT_BUILT(); }

void AgreementManager::OnPrivacyClick() { NOT_BUILT(); }

void AgreementManager::OnPrivacyAccept() { NOT_BUILT(); }

void AgreementManager::OnAcceptAgreement(int /*result*/) { NOT_BUILT(); }

void AgreementManager::DeclineAgreement() { NOT_BUILT(); }

void AgreementManager::SaveXmlToDocuments(const std::string& /*text*/) { NOT_BUILT(); }

bool AgreementManager::IsAgree() const { NOT_BUILT(); }

void AgreementManager::onWake() { NOT_BUILT(); }

void AgreementManager::onStart() { NOT_BUILT(); }

void AgreementManager::onFrame() { NOT_BUILT(); }

void AgreementManager::onDestroy() { NOT_BUILT(); }

Routine AgreementManager::LoadConf(std::string /*url*/) { NOT_BUILT(); }

Routine AgreementManager::LoadXml(std::string /*url*/) { NOT_BUILT(); }

void AgreementManager::GetXml() { NOT_BUILT(); }

void AgreementManager::Update() { NOT_BUILT(); }

void AgreementManager::Complete() { NOT_BUILT(); }

DESCRIBE_ENUM(AgreementManager::AgreementSk) {
  MEMBERS(None, LoadConf, GetXml, Waiting, Update, Accept, Done);
}

DESCRIBE(AgreementManager::UrlConf) { FIELDS(url, md5, code); }
