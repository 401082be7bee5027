#include "scripting/AppConst.h"

namespace SkrelFramework {

DESCRIBE(AppConst) { STATICS(WebUrl); }

std::string AppConst::AppPersistentDataPath() { NOT_BUILT(); }

std::string AppConst::FrameworkRoot() { NOT_BUILT(); }

std::string AppConst::AppDataPath() { NOT_BUILT(); }

std::string AppConst::AppBuildLuaAbPath() { NOT_BUILT(); }

std::string AppConst::md5(const std::string& /*text*/) { NOT_BUILT(); }

std::string AppConst::md5file(const std::string& /*path*/) { NOT_BUILT(); }

}  // namespace SkrelFramework
