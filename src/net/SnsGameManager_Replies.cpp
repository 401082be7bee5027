/*
 * Defines snsReceived, which takes a shared ZVSnsEvent and reports back with a bool.
 */
#include "net/SnsGameManager.h"

bool SnsGameManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }
