#include "engine/store/Bundle.h"
#include "engine/store/Files.h"
#include "scripting/AppConst.h"
#include "scripting/QelCsProxy.h"

namespace QuvLua {

// With scripts those count that the updater has put beside them, from the program or the server.
std::string QelCsProxy::CurrentAssetsPath(const std::string& aName) {
  using SkrelFramework::AppConst;
  return Bundle::file(IsLuaOnline() ? AppConst::AppPersistentDataPath() : Files::packaged(), aName);
}

bool QelCsProxy::HasAssetBundle(const std::string& aName) {
  return Bundle::exists(CurrentAssetsPath(aName));
}

Ref<Bundle> QelCsProxy::LoadAssetbundle(const std::string& aName) {
  return Bundle::load(CurrentAssetsPath(aName));
}

void QelCsProxy::LoadAssetBundleAsync(const std::string& aName, const BundleLoaded& dlg) {
  Bundle::loadLater(CurrentAssetsPath(aName),
                    {this, [aName, dlg](Ref<Bundle> bundle) { dlg(aName, bundle); }});
}

void QelCsProxy::LoadAssetBundleAsyncEx(const std::string& abName, const BundleLoadedEx& dlg,
                                        const std::string& args) {
  LoadAssetBundleAsync(abName, {this, [dlg, args](const std::string& name, Ref<Bundle> bundle) {
                                  dlg(name, bundle, args);
                                }});
}

}  // namespace QuvLua
