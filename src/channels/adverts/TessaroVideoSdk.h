// The SDK that plays videos for a reward. It answers by messages to this component, which bear the
// names of its functions; while a video plays, the music is silent.
#pragma once

#include "engine/object/Component.h"

namespace Tessaro {

class TessaroVideoSdk : public Component {
 public:
  std::string appKey, appUid;  // of the build, until the backend sends others
  std::string appChannel = "ios";
  Event<> evtOnVideoShowSuccess;

  static TessaroVideoSdk* Instance();  // made when it is missing

  void Init() { sInitSdk = true; }
  void ShowVideoList() {}
  void ShowVideoPop();
  void SetMute();
  void ResumeSound();

  void videoShowSuccess();
  void videoShowFail();
  void videoListWillShow();
  void videoListWillClosed();
  void videoListShowFail();

 private:
  bool sInitSdk = false;
  DESCRIBED(TessaroVideoSdk)
};

}  // namespace Tessaro
