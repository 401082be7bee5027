/*
 * Describes AbstractManager to reflection as a Component without fields of its own; each method
 * body is NOT_BUILT() alone.
 */
#include "core/AbstractManager.h"

DESCRIBE(AbstractManager, Component) {}

void AbstractManager::Attach(const ZVSnsEvent::SnsDlg& /*observer*/) { NOT_BUILT(); }

// No return follows, here or in the other methods with a result, so NOT_BUILT() must not come
// back.
bool AbstractManager::Detach(const ZVSnsEvent::SnsDlg& /*observer*/) { NOT_BUILT(); }

bool AbstractManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void AbstractManager::onDestroy() { NOT_BUILT(); }

void AbstractManager::Clear() { NOT_BUILT(); }

AbstractManager* AbstractManager::Init(const Type& /*type*/) { NOT_BUILT(); }

AbstractManager* AbstractManager::Current() { NOT_BUILT(); }

void AbstractManager::SendEvent(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void AbstractManager::Notify(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }
