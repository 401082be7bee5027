/*
 * Describes a component with no parts, whose Singleton method is given the Type at run time and
 * returns a plain Component pointer.
 */
#include "ui/UISingletonManager.h"

DESCRIBE(UISingletonManager, Component) {}

UISingletonManager* UISingletonManager::Instance() { NOT_BUILT(); }

bool UISingletonManager::IsCreated() { NOT_BUILT(); }

void UISingletonManager::onWake() { NOT_BUILT(); }

Component* UISingletonManager::Singleton(const Type& /*type*/) { NOT_BUILT(); }
