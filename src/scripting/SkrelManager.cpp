#include "scripting/SkrelManager.h"

namespace SkrelFramework {

DESCRIBE(SkrelManager, Component) {
  PARTS(cTickTime);
  FUNCTIONS(Instance, IsRunning, AddSkrelBehaviour, RemoveSkrelBehaviour, ClearXMonoReferences,
            CreateCustomResUI, CreateCustomLuaUI, Running);
}

SkrelManager* SkrelManager::Instance() { NOT_BUILT(); }

bool SkrelManager::IsRunning() { NOT_BUILT(); }

void SkrelManager::InitLuaEnv() { NOT_BUILT(); }

void SkrelManager::AddSkrelBehaviour(SkrelBehaviour* /*behaviour*/) { NOT_BUILT(); }

void SkrelManager::RemoveSkrelBehaviour(SkrelBehaviour* /*behaviour*/) { NOT_BUILT(); }

void SkrelManager::ClearXMonoReferences() { NOT_BUILT(); }

bool SkrelManager::CreateCustomResUI(const std::string& /*uiName*/, Node* /*rootGo*/,
                                     const std::shared_ptr<ScriptTable>& /*luaInst*/) {
  NOT_BUILT();
}

bool SkrelManager::CreateCustomLuaUI(const std::string& /*abName*/, const std::string& /*uiName*/,
                                     Node* /*rootGo*/,
                                     const std::shared_ptr<ScriptTable>& /*luaInst*/) {
  NOT_BUILT();
}

void SkrelManager::onWake() { NOT_BUILT(); }

void SkrelManager::onFrame() { NOT_BUILT(); }

void SkrelManager::onSceneLoaded(const std::string& /*name*/) { NOT_BUILT(); }

void SkrelManager::onDestroy() { NOT_BUILT(); }

}  // namespace SkrelFramework
