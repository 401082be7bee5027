/*
 * Describes the component behind the login, register and email panels, together with the network
 * events for those requests and for the binding check. The request methods take the typed text as
 * plain strings, the events take theirs through setData, and snsReceived accepts an event as the
 * shared base type. The events that list fields carry a Code beside the data that was entered.
 */
#include "boot/PlayerBindingManager.h"

DESCRIBE(PlayerBindingManager, Component) { PARTS(uiLogin, uiRegister, uiEmail); }

// Returned as a Ref and not as a raw pointer, unlike LoginTaskManager::Instance.
Ref<PlayerBindingManager> PlayerBindingManager::instance() { NOT_BUILT(); }

void PlayerBindingManager::OpenLogin() { NOT_BUILT(); }

void PlayerBindingManager::CloseLogin() { NOT_BUILT(); }

void PlayerBindingManager::OpenEmail() { NOT_BUILT(); }

void PlayerBindingManager::CloseEmail() { NOT_BUILT(); }

void PlayerBindingManager::Close() { NOT_BUILT(); }

// The three methods that begin with a small "on" are separate from OpenLogin and OpenEmail; the
// names differ by little, so check which one a call means.
void PlayerBindingManager::onOpenLogin() { NOT_BUILT(); }

void PlayerBindingManager::onOpenRegister() { NOT_BUILT(); }

void PlayerBindingManager::onOpenEmail() { NOT_BUILT(); }

// Both checks are const and take the text as an argument, so they cannot change the manager's
// ordinary fields and do not depend on which panel the text came from.
bool PlayerBindingManager::IsValidUser(const std::string& /*text*/) const { NOT_BUILT(); }

bool PlayerBindingManager::IsValidEmailOrPhone(const std::string& /*text*/) const { NOT_BUILT(); }

void PlayerBindingManager::requestLogin(const std::string& /*user*/,
                                        const std::string& /*password*/) {
  NOT_BUILT();
}

// Takes the password twice, but PlayerRegisterEvent::setData has a parameter for one, so the
// second copy has no place in the event.
void PlayerBindingManager::requestRegister(const std::string& /*user*/,
                                           const std::string& /*password*/,
                                           const std::string& /*password2*/) {
  NOT_BUILT();
}

// Here too the address comes twice, while PlayerEmailEvent::setData takes a single one.
void PlayerBindingManager::requestEmail(const std::string& /*email*/,
                                        const std::string& /*email2*/) {
  NOT_BUILT();
}

bool PlayerBindingManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void PlayerBindingManager::onWake() { NOT_BUILT(); }

void PlayerBindingManager::onStart() { NOT_BUILT(); }

// The same three fields as in PlayerLoginEvent, but listed in another order, so the two lists must
// not be matched by position.
DESCRIBE(PlayerRegisterEvent, ZVSnsEvent) {
  FIELDS(UserName, Password, Code);
  CONSTANTS(api_name);
}

// The user comes first. Both arguments are strings, so a call with the two swapped would still
// compile.
void PlayerRegisterEvent::setData(const std::string& /*user*/, const std::string& /*password*/) {
  NOT_BUILT();
}

void PlayerRegisterEvent::getData() { NOT_BUILT(); }

DESCRIBE(PlayerLoginEvent, ZVSnsEvent) {
  FIELDS(Code, UserName, Password);
  CONSTANTS(api_name);
}

void PlayerLoginEvent::setData(const std::string& /*user*/, const std::string& /*password*/) {
  NOT_BUILT();
}

void PlayerLoginEvent::getData() { NOT_BUILT(); }

// The address field is spelled with a small letter, unlike Code, and the list has to use the
// member's exact name.
DESCRIBE(PlayerEmailEvent, ZVSnsEvent) {
  FIELDS(Code, email);
  CONSTANTS(api_name);
}

void PlayerEmailEvent::setData(const std::string& /*address*/) { NOT_BUILT(); }

void PlayerEmailEvent::getData() { NOT_BUILT(); }

// No fields are listed and setData takes no arguments, so a caller has nothing to pass in for this
// check.
DESCRIBE(CheckBindingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void CheckBindingEvent::setData() { NOT_BUILT(); }

void CheckBindingEvent::getData() { NOT_BUILT(); }
