#include "scripting/QelCsProxy.h"

namespace QuvLua {

std::string QelCsProxy::CurrentAssetsPath(const std::string& /*aName*/) { NOT_BUILT(); }

bool QelCsProxy::HasAssetBundle(const std::string& /*aName*/) { NOT_BUILT(); }

Ref<Bundle> QelCsProxy::LoadAssetbundle(const std::string& /*aName*/) { NOT_BUILT(); }

void QelCsProxy::LoadAssetBundleAsync(const std::string& /*aName*/, const BundleLoaded& /*dlg*/) {
  NOT_BUILT();
}

void QelCsProxy::LoadAssetBundleAsyncEx(const std::string& /*abName*/,
                                        const BundleLoadedEx& /*dlg*/,
                                        const std::string& /*args*/) {
  NOT_BUILT();
}

}  // namespace QuvLua
