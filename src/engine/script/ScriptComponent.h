// A component driven by a script table. Its functions "OnCreate", "LuaStart", "LuaUpdate" and
// "LuaOnDestroy" each take the table and run when the table is given, before the first frame, on
// every frame and at the end; one that is missing or has failed is skipped.
#pragma once

#include "engine/object/Component.h"

class ScriptFunction;
class ScriptTable;

class ScriptComponent : public Component {
 public:
  // "OnCreate" also gets this component.
  void drive(std::shared_ptr<ScriptTable> table);
  const std::shared_ptr<ScriptTable>& table() const { return table_; }
  // Calls "LuaOnDestroy" and lets go of the table; no script function runs after that.
  void release();

  void onStart() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  std::shared_ptr<ScriptTable> table_;
  std::shared_ptr<ScriptFunction> start_, update_, end_;
  DESCRIBED(ScriptComponent)
};
