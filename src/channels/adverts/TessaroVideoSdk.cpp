/*
 * Mutes the music, asks the native SDK for a video and starts the music again when the SDK reports
 * success or failure. Success also fires evtOnVideoShowSuccess, on which the claim for the reward
 * depends. The three videoList messages are only logged.
 */
#include "channels/adverts/TessaroVideoSdk.h"

#include "channels/platform/ChannelSettings.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Scene.h"
#include "game/effects_and_sound/QuvMusicManager.h"

namespace Tessaro {

DESCRIBE(TessaroVideoSdk, Component) {
  PARTS(appKey, appUid, appChannel);
  HANDLERS(videoShowSuccess, videoShowFail, videoListWillShow, videoListWillClosed,
           videoListShowFail);
}

TessaroVideoSdk* TessaroVideoSdk::Instance() {
  // A component that is already in the scene wins; its keys are left as they are.
  if (auto* const present = Scene::first<TessaroVideoSdk>()) return present;
  auto* const made = Node::create("_TessaroVideoSdk")->add<TessaroVideoSdk>();
  made->appKey = ChannelSettings::get().videoAppKey;
  made->appUid = ChannelSettings::get().videoAppUid;
  return made;
}

// Without the SDK the video has failed: somebody must start the music again.
void TessaroVideoSdk::ShowVideoPop() {
  constexpr const char* sdk = "TessaroSdk";
  // Muting precedes the check, so that videoShowFail has something to undo.
  SetMute();
  if (!NativeBridge::has(sdk)) return videoShowFail();
  NativeBridge::call(sdk, "showVideoPop", {appKey, appUid, appChannel});
}

void TessaroVideoSdk::SetMute() {
  if (const Ref<QuvMusicManager> music = QuvMusicManager::instance()) music->StopBGM();
}

void TessaroVideoSdk::ResumeSound() {
  if (const Ref<QuvMusicManager> music = QuvMusicManager::instance()) music->ResumeBGM();
}

// Also called directly for an offer that needs no video, which then takes the same way to its
// reward.
void TessaroVideoSdk::videoShowSuccess() {
  Log::info("videoShowSuccess...");
  evtOnVideoShowSuccess();
  ResumeSound();
}

void TessaroVideoSdk::videoShowFail() {
  Log::info("videoShowFail...");
  ResumeSound();
}

void TessaroVideoSdk::videoListWillShow() { Log::info("videoListWillShow..."); }
void TessaroVideoSdk::videoListWillClosed() { Log::info("videoListWillClosed..."); }
void TessaroVideoSdk::videoListShowFail() { Log::info("videoListShowFail..."); }

}  // namespace Tessaro
