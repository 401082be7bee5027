// Owns the virtual machine of the scripts: starts it, ticks it and ends it. Its node lives for the
// whole run, so routines that must outlive a scene are started here, with or without scripts.
#pragma once

#include "engine/object/Component.h"

class Bundle;
class Routine;
class ScriptTable;
class ScriptVm;

namespace SkrelFramework {

class SkrelBehaviour;

class SkrelManager : public Component {
 public:
  float cTickTime = 1;  // seconds of game time between two ticks

  static SkrelManager* Instance();  // made when it is missing
  static bool IsRunning();          // there is one, perhaps still without a machine

  const std::shared_ptr<ScriptVm>& Env() const { return mEnv; }  // none until it is started
  // Starts the machine and runs the scripts' module "Main"; once.
  void InitLuaEnv();
  void Running() { InitLuaEnv(); }

  void AddSkrelBehaviour(SkrelBehaviour* behaviour);
  void RemoveSkrelBehaviour(SkrelBehaviour* behaviour);
  void ClearXMonoReferences();  // each of them lets go of its script

  // Screens of the scripts: a template of the program or of a bundle, below a node or at the top,
  // driven by the table. False when there is no such template; the screen appears in a later frame.
  bool CreateCustomResUI(const std::string& uiName, Node* rootGo,
                         const std::shared_ptr<ScriptTable>& luaInst);
  bool CreateCustomLuaUI(const std::string& abName, const std::string& uiName, Node* rootGo,
                         const std::shared_ptr<ScriptTable>& luaInst);

  void onWake() override;
  void onFrame() override;
  void onSceneLoaded(const std::string& name) override;
  void onDestroy() override;

 private:
  static constexpr const char* cFuncOnLevelWasLoaded = "OnLevelWasLoaded";

  Routine CreateScreen(Ref<const Node> original, Ref<Node> rootGo,
                       std::shared_ptr<ScriptTable> luaInst, Ref<Bundle> bundle);

  std::shared_ptr<ScriptVm> mEnv;
  float mLastTickTime = 0;
  std::vector<Ref<SkrelBehaviour>> mLuaMonos;
  DESCRIBED(SkrelManager)
};

}  // namespace SkrelFramework
