/*
 * Describes the component for logins through a social account, and two events that are built from
 * JSON text. Signing in, creating a new game and rebinding the device have separate methods, and
 * the player's answers come back through four handlers that take a bool.
 */
#include "boot/SnsLoginManager.h"

// OnClickSnsLoginOK is not among these handlers, in spite of its name; it takes an id and a site,
// not a bool.
DESCRIBE(SnsLoginManager, Component) {
  HANDLERS(OnClickCreateNewGame, OnClickUseNewSnsIDGame, OnClickUseNewSnsIDGameNotBind,
           OnClickLostData);
}

Ref<SnsLoginManager> SnsLoginManager::instance() { NOT_BUILT(); }

// The site is a plain int, so a PlatformConfig_SITE_ID needs an explicit cast: GAME_CENTER, for
// example, becomes 2.
void SnsLoginManager::OnClickSnsLoginOK(const std::string& /*snsId*/, int /*siteId*/) {
  NOT_BUILT();
}

void SnsLoginManager::LoginAdvWithGameCenterID() { NOT_BUILT(); }

void SnsLoginManager::LoginWithGameCenterID() { NOT_BUILT(); }

void SnsLoginManager::CreateNewGame() { NOT_BUILT(); }

void SnsLoginManager::UpdateDeviceToken() { NOT_BUILT(); }

void SnsLoginManager::RebindDeviceID() { NOT_BUILT(); }

bool SnsLoginManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

// This and the next three share one signature, so the compiler would not notice if one were passed
// in place of another.
void SnsLoginManager::OnClickCreateNewGame(bool /*ret*/) { NOT_BUILT(); }

void SnsLoginManager::OnClickUseNewSnsIDGame(bool /*ret*/) { NOT_BUILT(); }

void SnsLoginManager::OnClickUseNewSnsIDGameNotBind(bool /*ret*/) { NOT_BUILT(); }

void SnsLoginManager::OnClickLostData(bool /*ret*/) { NOT_BUILT(); }

void SnsLoginManager::onWake() { NOT_BUILT(); }

void SnsLoginManager::onStart() { NOT_BUILT(); }

void SnsLoginManager::onDestroy() { NOT_BUILT(); }

DESCRIBE(SnsPortLoginEvent, ZVSnsEvent) { FIELDS(SnsUid); }

// The event takes its JSON in the constructor, not through a setData call as the player events do.
SnsPortLoginEvent::SnsPortLoginEvent(const std::string& /*json*/) { NOT_BUILT(); }

DESCRIBE(SnsPortFriendsEvent, ZVSnsEvent) { FIELDS(SnsFriends); }

SnsPortFriendsEvent::SnsPortFriendsEvent(const std::string& /*json*/) { NOT_BUILT(); }
