/*
 * Describes the video component and defines its sound switches and the callbacks of the SDK.
 */
#include "channels/TessaroVideoSdk.h"

namespace Tessaro {

DESCRIBE(TessaroVideoSdk, Component) {
  // These are plain strings, not nodes; appChannel starts as "ios" unless it is set otherwise.
  PARTS(appKey, appUid, appChannel);
  // The SDK calls these functions, so a rename has to be made on both sides.
  HANDLERS(videoShowSuccess, videoShowFail, videoListWillShow, videoListWillClosed,
           videoListShowFail);
}

TessaroVideoSdk* TessaroVideoSdk::Instance() { NOT_BUILT(); }

void TessaroVideoSdk::SetMute() { NOT_BUILT(); }

void TessaroVideoSdk::ResumeSound() { NOT_BUILT(); }

void TessaroVideoSdk::videoShowSuccess() { NOT_BUILT(); }

void TessaroVideoSdk::videoShowFail() { NOT_BUILT(); }

void TessaroVideoSdk::videoListWillShow() { NOT_BUILT(); }

void TessaroVideoSdk::videoListWillClosed() { NOT_BUILT(); }

void TessaroVideoSdk::videoListShowFail() { NOT_BUILT(); }

}  // namespace Tessaro
