#include "engine/script/ScriptComponent.h"

DESCRIBE(ScriptComponent, Component) {}

void ScriptComponent::drive(std::shared_ptr<ScriptTable> /*table*/) { NOT_BUILT(); }

void ScriptComponent::release() { NOT_BUILT(); }

void ScriptComponent::onStart() { NOT_BUILT(); }

void ScriptComponent::onFrame() { NOT_BUILT(); }

void ScriptComponent::onDestroy() { NOT_BUILT(); }
