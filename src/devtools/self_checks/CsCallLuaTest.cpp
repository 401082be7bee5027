/*
 * Calls script functions by two routes. TestCallLuaMethods uses the virtual machine directly: it
 * runs Main, loads a module and calls functions of its table, giving up at the first failure.
 * TestCallLuaModuleMethods goes through QelCsProxy instead.
 */
#include "devtools/self_checks/CsCallLuaTest.h"

#include "devtools/self_checks/People.h"
#include "engine/script/ScriptVm.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelManager.h"

using QuvLua::QelCsProxy;

namespace SkrelFramework {

DESCRIBE(CsCallLuaTest) { FUNCTIONS(TestCallLuaMethods, TestCallLuaModuleMethods); }

namespace {

// False, and a log line, when there is no such function or it fails.
bool callScript(const std::shared_ptr<ScriptTable>& table, const std::string& name,
                const ValueList& arguments = {}) {
  // A null table counts as one without the function, so callers can pass on a lookup's result
  // unchecked. A missing function and a failed call both end as an error text.
  const auto function = table ? table->function(name) : nullptr;
  const std::string error =
      function ? function->call(arguments).error : "the scripts have no function " + name;
  if (!error.empty()) Log::error("{}", error);
  return error.empty();
}

}  // namespace

// Past the gateway's switch, which QelCsProxy heeds.
void CsCallLuaTest::TestCallLuaMethods() {
  const std::shared_ptr<ScriptVm> scripts = SkrelManager::Instance()->Env();
  if (!scripts) return Log::error("the scripts have not been started");
  if (!callScript(scripts->globals(), "Main")) return;
  const ScriptResult loaded = scripts->run("require('QelLuaProxy');", "chunk");
  if (!loaded.ok()) return Log::error("{}", loaded.error);
  // Looked up after the chunk has loaded the module. If this is null, the call of Init logs it and
  // ChangedGameMode is skipped.
  const auto proxy = scripts->globals()->table("QelLuaProxy");
  if (callScript(proxy, "Init")) callScript(proxy, "ChangedGameMode", {10});
}

void CsCallLuaTest::TestCallLuaModuleMethods() {
  // The name is copied into a std::string so that "001" can be joined to it below; two plain
  // character pointers cannot be added.
  const std::string module = "UnitTest.ClassTest", name = ZVTest::sampleName;
  Log::error("CallModuleMethod...");
  QelCsProxy::Instance()->CallModuleMethod(module, "ModuleTest", {name, 26});
  Log::error("CallModuleMethodEx...");
  QelCsProxy::Instance()->CallModuleMethodEx(module, "ClassTest", "ModuleTest", {name + "001", 30});
}

}  // namespace SkrelFramework
