/*
 * Ties a script table to a node and registers the component with SkrelManager, which can make it
 * let go of its script before the machine ends. mPlixEvtDict records the nodes that have a click
 * function, so that the listeners can be cleared again.
 */
#include "scripting/SkrelBehaviour.h"

#include "engine/object/Node.h"
#include "engine/script/ScriptTable.h"
#include "engine/store/Bundle.h"
#include "engine/widgets/Button.h"
#include "scripting/SkrelAssetbundleManager.h"
#include "scripting/SkrelManager.h"

namespace SkrelFramework {

DESCRIBE(SkrelBehaviour, ScriptComponent) {
  PROPERTIES(UiAb);
  FUNCTIONS(OnInit, AddClick, RemoveClick, ClearPlixListeners, ClearNativeListeners,
            ClearLuaReferences);
}

void SkrelBehaviour::OnInit(const std::shared_ptr<ScriptTable>& tbl, Bundle* uiAb) {
  mUiAb = uiAb;
  drive(tbl);
  SkrelManager::Instance()->AddSkrelBehaviour(this);
}

void SkrelBehaviour::AddClick(Node* go, const std::shared_ptr<ScriptFunction>& func,
                              const std::shared_ptr<ScriptTable>& tbl) {
  if (!go || !func || std::ranges::count(mPlixEvtDict, Ref<Node>(go)) > 0) return;
  mPlixEvtDict.push_back(go);
  // The table is chosen now and kept by the listener.
  const std::shared_ptr<ScriptTable> self = tbl ? tbl : table();
  ClickListener::of(*go).click = {this, [func, self](Node* clicked) {
                                    const ScriptResult result = func->call({self, clicked});
                                    if (!result.ok()) Log::error("{}", result.error);
                                  }};
}

void SkrelBehaviour::RemoveClick(Node* go) {
  if (go && std::erase(mPlixEvtDict, go) > 0) ClickListener::of(*go).click = nullptr;
}

void SkrelBehaviour::ClearPlixListeners() {
  // The list is emptied before the loop, and nodes that have gone since are skipped.
  for (const Ref<Node>& node : std::exchange(mPlixEvtDict, {})) {
    if (node) ClickListener::of(*node).click = nullptr;
  }
}

void SkrelBehaviour::ClearNativeListeners() {}

void SkrelBehaviour::ClearLuaReferences() {
  release();
  ClearPlixListeners();
}

void SkrelBehaviour::onDestroy() {
  // The exchange makes sure that the use of the bundle is given back only once.
  if (const Ref<Bundle> bundle = std::exchange(mUiAb, nullptr))
    SkrelAssetbundleManager::Instance()->RemoveBundle(bundle);
  ClearLuaReferences();
  // Instance() would make a new manager when there is none, so this asks first.
  if (SkrelManager::IsRunning()) SkrelManager::Instance()->RemoveSkrelBehaviour(this);
}

}  // namespace SkrelFramework
