// A script table as a component: its functions run when the component is made, started, on every
// frame and at the end, and it can be told of clicks.
#pragma once

#include "engine/script/ScriptComponent.h"

class Bundle;

namespace SkrelFramework {

class SkrelBehaviour : public ScriptComponent {
 public:
  // A bundle from SkrelAssetbundleManager is given back at the end.
  void OnInit(const std::shared_ptr<ScriptTable>& tbl, Bundle* uiAb);
  Ref<Bundle> UiAb() const { return mUiAb; }

  // Calls the function with the table, or without one with the component's own, and the clicked
  // node. The first function for a node stays.
  void AddClick(Node* go, const std::shared_ptr<ScriptFunction>& func,
                const std::shared_ptr<ScriptTable>& tbl);
  void RemoveClick(Node* go);
  void ClearPlixListeners();    // all of them
  void ClearNativeListeners();  // of buttons of the system, which this program has none of
  void ClearLuaReferences();    // no function of the script runs after that

  void onDestroy() override;

 private:
  Ref<Bundle> mUiAb;
  std::vector<Ref<Node>> mPlixEvtDict;  // nodes whose clicks go to the script
  DESCRIBED(SkrelBehaviour)
};

}  // namespace SkrelFramework
