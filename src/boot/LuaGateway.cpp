/*
 * Describes a boot component that is also a file download listener, with its scene parts, one
 * static text, two click handlers and the named states of its LuaSk enum. Results come in through
 * separate callbacks: one for a finished download, one for update notices and one for a loaded
 * asset bundle.
 */
#include "boot/LuaGateway.h"

namespace SkrelFramework {

// IFileDownload as a second base is what allows this component to be passed as the listener of
// LoadGamewayFile.
DESCRIBE(LuaGateway, Component, ZVTools::IFileDownload) {
  PARTS(btnGo, txtVersion, barBg, barVernier, goFeedBack);
  // A static belongs to the class, so its text is shared by all instances and outlasts any one of
  // them.
  STATICS(sGatewayText);
  HANDLERS(OnFeedbackClick, OnGoClick);
}

void LuaGateway::LoadGamewayFile(ZVTools::IFileDownload* /*listener*/) { NOT_BUILT(); }

// The two payloads are optional on their own: an absent one differs from an empty string and must
// be tested for before it is dereferenced.
void LuaGateway::OnFileDownloadFinished(const std::string& /*fName*/,
                                        const std::optional<std::string>& /*text*/,
                                        const std::optional<std::string>& /*bts*/,
                                        const Value& /*args*/) {
  NOT_BUILT();
}

void LuaGateway::OnFeedbackClick() { NOT_BUILT(); }

void LuaGateway::OnGoClick() { NOT_BUILT(); }

void LuaGateway::onStart() { NOT_BUILT(); }

void LuaGateway::onFrame() { NOT_BUILT(); }

void LuaGateway::SetLanguage() { NOT_BUILT(); }

bool LuaGateway::IsSdkInited() { NOT_BUILT(); }

void LuaGateway::SetGatewayData(const std::string& /*text*/) { NOT_BUILT(); }

void LuaGateway::StartLuaUpdate() { NOT_BUILT(); }

// The notice is a non-const reference, so a change made to it here is seen by the caller.
void LuaGateway::OnUpdateNotice(MsgLoadRes& /*notice*/) { NOT_BUILT(); }

void LuaGateway::UpdateNextAsset() { NOT_BUILT(); }

// The bundle is a raw pointer and its type allows null, whereas the two names are references and
// always refer to a string.
void LuaGateway::OnAssetBundleLoaded(const std::string& /*bundleName*/, Bundle* /*bundle*/,
                                     const std::string& /*assetName*/) {
  NOT_BUILT();
}

void LuaGateway::LoadPatches() { NOT_BUILT(); }

// The states are listed by name only, from None to Done; a new state in the enum needs its name
// added here too.
DESCRIBE_ENUM(LuaGateway::LuaSk) {
  MEMBERS(None, WaitSdkInited, LoadGateway, WaitGateway, StartLua, WaitLuaUpdating,
          SetPreloadAssets, UpdateAssets, Done);
}

}  // namespace SkrelFramework
