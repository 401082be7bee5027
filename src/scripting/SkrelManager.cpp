/*
 * Connects the engine's callbacks to one script machine. InitLuaEnv creates it, gives it
 * loadModule as the source of modules and runs "Main"; onFrame then ticks it and onSceneLoaded
 * passes on the scene's index. SkrelBehaviours register in mLuaMonos, so that onDestroy can part
 * them from their scripts before it drops the machine. The two CreateCustom methods find a
 * template at once and leave the rest to CreateScreen, which runs over several frames and passes
 * on or gives back the bundle's use.
 */
#include "scripting/SkrelManager.h"

#include "core/logs/ZVGdb.h"
#include "engine/camera/Layers.h"
#include "engine/object/Scene.h"
#include "engine/script/ScriptVm.h"
#include "engine/store/Bundle.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "scripting/AppConst.h"
#include "scripting/LuaAssetbundUtil.h"
#include "scripting/SignedScripts.h"
#include "scripting/SkrelAssetbundleManager.h"
#include "scripting/SkrelBehaviour.h"

namespace SkrelFramework {

DESCRIBE(SkrelManager, Component) {
  PARTS(cTickTime);
  PROPERTIES(Env);
  FUNCTIONS(Instance, IsRunning, AddSkrelBehaviour, RemoveSkrelBehaviour, ClearXMonoReferences,
            CreateCustomResUI, CreateCustomLuaUI, Running);
}

namespace {

// A module's text: from the bundles, or in a folder that comes with the program.
std::optional<std::string> loadModule(std::string& name) {
  if (LuaAssetbundUtil::Instance()->IsLuaBundleMode())
    return LuaAssetbundUtil::Instance()->LoadLuaFromAssetbundle(name);
  // "ui.Main" becomes "ui/Main", also for the caller, as the name is a reference.
  name = text::replace(name, ".", "/");
  // The folders are tried in order, and the first that holds a properly signed file wins. The
  // signed list is read anew for each folder tried.
  for (const char* const folder : AppConst::GameSrcLuaDirs) {
    const SignedScripts scripts(Files::application() + "/" + folder);
    if (auto text = scripts.read(name + AppConst::LuaExtName)) return text;
  }
  return std::nullopt;
}

void report(const ScriptResult& result) {
  if (!result.ok()) Log::error("{}", result.error);
}

}  // namespace

SkrelManager* SkrelManager::Instance() {
  // This counts on onWake having set the live pointer by the time add returns.
  if (!*live<SkrelManager>) Node::create("_SkrelManager")->add<SkrelManager>();
  return *live<SkrelManager>;
}

bool SkrelManager::IsRunning() { return bool(*live<SkrelManager>); }

void SkrelManager::onWake() {
  *live<SkrelManager> = this;
  node().survivesScenes = true;
}

void SkrelManager::InitLuaEnv() {
  if (mEnv) return;
  mEnv = std::make_shared<ScriptVm>();
  // The loader and the script data must be in place before the require below, which looks for its
  // first module through them.
  mEnv->loader(loadModule);
  mLastTickTime = 0;
  LuaAssetbundUtil::Instance()->LoadAllLuaDatas();
  report(mEnv->run("require('Main')", "chunk"));
  // A global function "Main" is optional; the module may do its work while it loads.
  if (const auto main = mEnv->globals()->function("Main")) report(main->call());
}

void SkrelManager::onFrame() {
  const auto now = static_cast<float>(Clock::now());
  // With cTickTime at 1 and a last tick at 10.0, a frame at 10.6 is skipped and one at 11.1 ticks;
  // the next is then due at 12.1. Missed ticks are not made up for.
  if (!mEnv || now - mLastTickTime < cTickTime) return;
  mLastTickTime = now;
  mEnv->tick();
}

void SkrelManager::onSceneLoaded(const std::string& /*name*/) {
  const auto told = mEnv ? mEnv->globals()->function(cFuncOnLevelWasLoaded) : nullptr;
  if (told) report(told->call({Scene::index()}));
}

void SkrelManager::onDestroy() {
  ZVTools::ZVGdb::L("The scripts end");
  // The behaviours let go of their tables and functions while the machine still exists.
  ClearXMonoReferences();
  mEnv = nullptr;
}

void SkrelManager::AddSkrelBehaviour(SkrelBehaviour* behaviour) {
  if (std::ranges::count(mLuaMonos, Ref<SkrelBehaviour>(behaviour)) == 0)
    mLuaMonos.push_back(behaviour);
}

void SkrelManager::RemoveSkrelBehaviour(SkrelBehaviour* behaviour) {
  // References whose component has gone are swept out along with the one asked for.
  std::erase_if(mLuaMonos, [&](const auto& one) { return !one || one == behaviour; });
}

void SkrelManager::ClearXMonoReferences() {
  // The list is taken out first, so a behaviour that is added or removed meanwhile does not
  // disturb the loop.
  for (const Ref<SkrelBehaviour>& behaviour : std::exchange(mLuaMonos, {})) {
    if (behaviour) behaviour->ClearLuaReferences();
  }
}

bool SkrelManager::CreateCustomResUI(const std::string& uiName, Node* rootGo,
                                     const std::shared_ptr<ScriptTable>& luaInst) {
  const Node* const original = Resources::load<Node>(uiName);
  if (original) run(CreateScreen(original, rootGo, luaInst, nullptr));
  return original != nullptr;
}

bool SkrelManager::CreateCustomLuaUI(const std::string& abName, const std::string& uiName,
                                     Node* rootGo, const std::shared_ptr<ScriptTable>& luaInst) {
  // This takes one use of the bundle. It is given back below if the template is missing, by
  // CreateScreen if no screen comes about, or otherwise by the SkrelBehaviour when it is
  // destroyed.
  const Ref<Bundle> bundle = SkrelAssetbundleManager::Instance()->LoadBundle(abName);
  if (!bundle) return false;
  if (const Node* const original = bundle->load<Node>(uiName)) {
    run(CreateScreen(original, rootGo, luaInst, bundle));
    return true;
  }
  SkrelAssetbundleManager::Instance()->RemoveBundle(bundle);
  return false;
}

// The screen's script starts a frame after the screen, and holds the bundle from there on.
Routine SkrelManager::CreateScreen(Ref<const Node> original, Ref<Node> rootGo,
                                   std::shared_ptr<ScriptTable> luaInst, Ref<Bundle> bundle) {
  co_await endOfFrame();
  // The template may have gone during the wait, and then no screen is made.
  const Ref<Node> screen = original ? Node::instantiate(original.get(), rootGo.get()) : nullptr;
  if (screen) {
    screen->setLayer(rootGo ? rootGo->layer : Layers::Default);
    screen->localPosition({});
    screen->localScale(Vec3::one());
    co_await endOfFrame();
  }
  // Checked again, since the screen can be destroyed during the second wait.
  if (screen) {
    screen->getOrAdd<SkrelBehaviour>()->OnInit(luaInst, bundle);
    ZVTools::ZVGdb::L(fmt::format("StartCreateCustomLuaUI------>>>>{},ab={}", node().name,
                                  bundle ? bundle->name : ""));
  } else if (bundle) {
    // No behaviour took over the bundle, so its use ends here.
    SkrelAssetbundleManager::Instance()->RemoveBundle(bundle);
  }
}

}  // namespace SkrelFramework
