#include "scripting/SkrelBehaviour.h"

namespace SkrelFramework {

DESCRIBE(SkrelBehaviour, ScriptComponent) {
  PROPERTIES(UiAb);
  FUNCTIONS(OnInit, AddClick, RemoveClick, ClearPlixListeners, ClearLuaReferences);
}

void SkrelBehaviour::OnInit(const std::shared_ptr<ScriptTable>& /*tbl*/, Bundle* /*uiAb*/) {
  NOT_BUILT();
}

void SkrelBehaviour::AddClick(Node* /*go*/, const std::shared_ptr<ScriptFunction>& /*func*/,
                              const std::shared_ptr<ScriptTable>& /*tbl*/) {
  NOT_BUILT();
}

void SkrelBehaviour::RemoveClick(Node* /*go*/) { NOT_BUILT(); }

void SkrelBehaviour::ClearPlixListeners() { NOT_BUILT(); }

void SkrelBehaviour::ClearLuaReferences() { NOT_BUILT(); }

void SkrelBehaviour::onDestroy() { NOT_BUILT(); }

}  // namespace SkrelFramework
