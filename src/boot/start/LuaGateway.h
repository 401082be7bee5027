// The first scene: it asks the gateway for the server configuration, brings the scripts up to date
// and starts them, takes newer atlases and fonts into use, and goes on to the scene "VersionCheck".
#pragma once

#include "core/files/FileDownloadManager.h"
#include "engine/object/Component.h"

class Asset;
class Bundle;
class Button;
class Form;
class Label;
class Node;
class TextureImage;
namespace SkrelFramework {
struct GatewayData;
struct MsgLoadRes;
}  // namespace SkrelFramework

namespace SkrelFramework {

class LuaGateway : public Component, public ZVTools::IFileDownload {
 public:
  enum class LuaSk : int {
    None = 0,
    WaitSdkInited = 1,
    LoadGateway = 2,
    WaitGateway = 3,
    StartLua = 4,
    WaitLuaUpdating = 5,
    SetPreloadAssets = 6,
    UpdateAssets = 7,
    Done = 8
  };

  Ref<Button> btnGo;
  Ref<Label> txtVersion;
  Ref<Label> txtWaiting;                // what it waits for
  Ref<TextureImage> barBg, barVernier;  // progress of the scripts' update
  Ref<Node> goFeedBack;                 // shown when the start takes long
  std::string sdkBridge;                // the native class of the one channel that is waited for

  // The gateway's last reply, for the next scene, which clears it.
  static inline Static<std::string> sGatewayText;

  // What the gateway wants to know.
  static std::shared_ptr<Form> GatewayForm();
  // Also for the next scene, when that is loaded again. False when there is no gateway to ask.
  static bool LoadGamewayFile(ZVTools::IFileDownload* listener);
  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;
  void OnFeedbackClick();
  void OnGoClick();

  void onStart() override;
  void onFrame() override;

 private:
  static constexpr const char* cPrefixHotfixAssetName = "HF";
  static constexpr const char* cPrefixSkinAssetName = "Skin";  // while the store reviews the game
  static constexpr int MinTolerateTime = 15;                   // seconds until goFeedBack

  void SetLanguage();
  bool IsSdkInited();
  bool TakeReply(const std::string& text);
  void SetGatewayData(const std::string& text);
  void StartLuaUpdate();
  void OnUpdateNotice(MsgLoadRes& notice);
  void UpdateNextAsset();
  void OnAssetBundleLoaded(const std::string& bundleName, Ref<Bundle> bundle,
                           const std::string& assetName);
  void LoadPatches();

  LuaSk mState = LuaSk::None;
  std::shared_ptr<GatewayData> mData;  // none while scripts are off
  int mStartTime = 0;                  // seconds since the program started
  int mPreloadIdx = 0;
  Ref<Asset> mCurAssets;  // the atlas or font whose bundle is on its way
  std::vector<Ref<Asset>> mPreloadAssets;
  float mWaitElapseTime = 0;  // seconds until the gateway is asked again
  bool mIsTold = false;       // the log names the first failed attempt
  DESCRIBED(LuaGateway)
};

}  // namespace SkrelFramework
